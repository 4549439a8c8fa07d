import type { Express, RequestHandler } from 'express';
import express from 'express';
import { calls } from './calls';
import { api } from './core/api';
import { control } from './core/control';
import { webBuild } from './core/web-build';
import { Worlds } from './core/worlds';
import { pages } from './pages';
import { pictures } from './pictures';

export interface SandboxOptions {
  /** The folder of the exported web build. Without it, requests for the app's pages are left to others. */
  webBuild?: string;
}

/** Everything outside the app, in one request handler: back end, hosted pages, pictures and the simulated phone. */
export function createSandbox({ webBuild: folder }: SandboxOptions = {}): Express {
  const worlds = new Worlds();
  const sandbox = express().disable('x-powered-by').disable('etag');

  sandbox.use((_request, response, next) => {
    // Browsers repeat a request when a connection breaks that they used before. A dropped call would come twice.
    response.set('Connection', 'close');
    next();
  });
  sandbox.use('/sandbox', control(worlds));
  sandbox.use(api(worlds, calls));
  sandbox.use(['/web', '/images', '/maps'], cutLine(worlds));
  sandbox.use(pages(worlds));
  sandbox.use(pictures());
  if (folder !== undefined) sandbox.use(webBuild(folder, worlds));
  return sandbox;
}

/** A phone without a network gets no web pages and pictures either. */
function cutLine(worlds: Worlds): RequestHandler {
  return (request, response, next) => {
    if (worlds.of(request, response).phone.network.isConnected) next();
    else response.destroy();
  };
}
