import type { RouteNode } from 'expo-router/build/Route';
import type { RequireContext } from 'expo-router/build/types';

/** Written by the bundler, without the pages themselves. */
declare const routeTree: RouteNode;

/** Stands in a release for the router's own function of this name, which reads the tree from the names of all files. */
export function getRoutes(pages: RequireContext): RouteNode {
  const connect = (node: RouteNode) => {
    node.loadRoute = () => pages(node.contextKey);
    node.children.forEach(connect);
  };
  connect(routeTree);
  return routeTree;
}
