/*
 * Holds the checkbox's test ids and the styles that don't depend on the theme; `Checkbox` takes
 * the others from `useAppTheme`.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '../../theme';

export const CheckboxTestID = {
  Checked_Icon: 'Checked_Icon',
  UnChecked_Icon: 'UnChecked_Icon',
  Disabled_Icon: 'Disabled_Icon',
  Error_Icon: 'Error_Icon',
  Label: 'Checkbox_Label',
  Error_Message: 'Error_Message',
  Checkbox_Pressable: 'Checkbox_Pressable',
  LabelTwo: 'Checkbox_Label_Two',
} as const;

/**
 * `label` and `textTwo` share the top padding that `Checkbox` gives the box's `FirstLine`; change
 * them together to keep the row level.
 */
export const checkboxStyles = StyleSheet.create({
  errorText: { marginTop: Spacing.nano, marginLeft: Spacing.nano },
  // Shrinks, so that a long title wraps within the row.
  textContainer: { flexDirection: 'row', flexShrink: 1 },
  label: { paddingTop: Padding.quark, flexShrink: 1, flexWrap: 'wrap', marginLeft: Spacing.nano },
  textTwo: { paddingTop: Padding.quark, flexShrink: 1, flexWrap: 'wrap' },
  errorContainer: { flexDirection: 'row' },
  errorIcon: { marginTop: Spacing.nano },
});
