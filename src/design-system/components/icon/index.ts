export { Icon, IconTestID } from './Icon';
export type { IconProps } from './Icon';
