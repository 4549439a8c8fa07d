import { StyleSheet } from 'react-native';

import { Colors, IconSize, Padding } from '../../theme';

export const ButtonIDs = {
  Container: 'ButtonContainer',
  Button: 'Button',
  LeftIcon: 'ButtonLeftIcon',
  RightIcon: 'ButtonRightIcon',
  Loading: 'ButtonLoading',
} as const;

export const TextButtonTestIds = {
  TextButton: 'TextButton_container',
  TextButtonWithIcon: 'TextButtonWithIcon_container',
  TextButtonLeftIcon: 'TextButtonLeftIcon',
  TextButtonRightIcon: 'TextButtonRightIcon',
} as const;

/** The sheet of the text buttons. */
export const styles = StyleSheet.create({
  container: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  innerContainer: { minWidth: 0 },
  clipped: { overflow: 'hidden' },
  // A long label leaves room for the icons.
  shrinking: { flexShrink: 1 },
  wrapping: { flexShrink: 1, textAlign: 'center' },
  noLabelMargin: { marginVertical: 0, marginHorizontal: 0 },
  touchableStyle: { paddingLeft: Padding.xxSmall, paddingRight: Padding.xxSmall },
});

/** The text style of a text button by its `textSize`. */
export const textVariants = {
  small: 'bodySmLink',
  medium: 'bodyLink',
  large: 'bodyLgLink',
  body: 'body',
  bodySmBold: 'bodySmBold',
} as const;

/** The icons beside a text button by its `textSize`. */
export const iconSize = {
  small: IconSize.small,
  medium: IconSize.medium,
  large: IconSize.large,
  body: IconSize.xSmall,
  bodySmBold: IconSize.xSmall,
} as const;

/** What a line of text lacks to a target of 48. */
export const textHitSlop = { top: 14, bottom: 14 };

export function buttonTextColor(onColor: boolean, disabled: boolean) {
  if (onColor) return disabled ? Colors.secondary5 : Colors.primaryWhite;
  return disabled ? Colors.secondary6 : Colors.primary1;
}
