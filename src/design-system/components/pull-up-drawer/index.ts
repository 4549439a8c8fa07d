export { PullUpDrawer } from './PullUpDrawer';
export type { PullUpDrawerHandle } from './PullUpDrawer';
