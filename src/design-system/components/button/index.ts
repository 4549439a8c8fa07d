export { Button } from './Button';
export type { ButtonProps } from './Button';
export { ButtonInRow } from './ButtonInRow';
export { TextButton } from './TextButton';
export type { TextButtonProps, TextButtonSize } from './TextButton';
export { TextButtonWithIcon } from './TextButtonWithIcon';
