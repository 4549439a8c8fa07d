export { ShortButton } from './ShortButton';
export type { ShortButtonProps } from './ShortButton';
