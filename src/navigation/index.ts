// Going somewhere and coming back: the only road to the router.
export * from './params';
export * from './routes';
