export { FooterButton, FooterButtonTestIds } from './FooterButton';
export type { FooterButtonProps } from './FooterButton';
