/*
 * Fits the shared button into a modal, with a fixed width and the modal's button style.
 */
import { Button, type ButtonProps } from '../button';
import { styles } from './styles';

/** A button over the full width of the card. */
type ModalButtonProps = Pick<
  ButtonProps,
  | 'onPress'
  | 'label'
  | 'testID'
  | 'containerStyle'
  | 'leftIconName'
  | 'variant'
  | 'loading'
  | 'borderRadius'
  | 'disabled'
>;

/**
 * The width follows the spread, so it holds whatever is passed in. The caller's container style
 * comes last and wins.
 */
export function ModalButton({ containerStyle, ...button }: ModalButtonProps) {
  return <Button {...button} width="100%" containerStyle={[styles.button, containerStyle]} />;
}
