// Filled next.
import type { ButtonProps } from '../button';

/** A button over the full width of the card. */
export type ModalButtonProps = Pick<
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

export function ModalButton(_props: ModalButtonProps) {
  return null;
}
