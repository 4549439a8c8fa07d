export { FooterButton, FooterButtonTestIds } from './FooterButton';
