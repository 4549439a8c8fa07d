export { Icon } from './Icon';
export type { IconProps } from './Icon';
export { icons } from './icons';
export type { IconName } from './icons';
