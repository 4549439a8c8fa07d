// Filled next.
import type { ReactElement } from 'react';
import type { GestureResponderEvent, Insets, StyleProp, ViewStyle } from 'react-native';

import type { IconName } from '../../icons';

export type CheckboxStatus = 'checked' | 'unchecked' | 'disabled' | 'error';

export interface CheckboxProps {
  /** Right of the box. Its words are the label for screen readers. */
  title?: string | ReactElement;
  /** The look, "unchecked" when absent. A "disabled" box still reports presses. */
  status?: CheckboxStatus;
  /** A press on the box, on the title or on a plain `appendableElement`. */
  onPress?: (event: GestureResponderEvent) => void;
  /** Takes the place of `onPress` for the title. */
  secondaryPressFunction?: (event: GestureResponderEvent) => void;
  /** Follows the title in its row, such as a link. */
  appendableElement?: string | ReactElement;
  /** An icon at the end of the row. */
  rightIconName?: IconName;
  /** The line under the row while the status is "error". */
  errorMessage?: string;
  /** More room to touch around the box. */
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  /** "Checkbox_Pressable" when absent. */
  testID?: string;
}

export function Checkbox(_props: CheckboxProps) {
  return null;
}
