export { IconButton, iconButtonHitSlop, IconButtonTestID } from './IconButton';
export type { IconButtonProps } from './IconButton';
