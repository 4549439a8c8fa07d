// Going somewhere and coming back: the only road to the router.
export * from './params';
export { Redirect } from './Redirect';
export * from './routes';
