export * from './names';
export { STATE } from './state-paths';
