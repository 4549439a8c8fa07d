export { PullUpDrawer } from './PullUpDrawer';
export type { PullUpDrawerHandle, PullUpDrawerProps } from './PullUpDrawer';
