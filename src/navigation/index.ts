// Going somewhere and coming back: the only road to the router.
export type { RouteAddress, RouteDestination, RouteParams } from '@/foundation/destinations';
export * from './params';
export { FirstRedirect, OnlyWith, Redirect } from './Redirect';
export * from './routes';
