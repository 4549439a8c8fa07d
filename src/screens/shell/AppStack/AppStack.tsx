// Filled next.
export { Start as AppStack } from '../Start/Start';
