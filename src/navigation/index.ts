// Going somewhere and coming back: the only road to the router.
export type { RouteAddress, RouteDestination, RouteParams } from '@/foundation/destinations';
export * from './params';
export { Redirect } from './Redirect';
export * from './routes';
