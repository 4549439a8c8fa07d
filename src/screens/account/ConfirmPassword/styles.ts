/*
 * Test ids and styles for the form that asks for the password once more.
 */
import { StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const ConfirmPasswordTestIds = {
  password: 'ConfirmPasswordInput',
  forgotten: 'ConfirmPasswordForgotten',
  continue: 'ConfirmPasswordContinue',
  cancel: 'ConfirmPasswordCancel',
} as const;

/**
 * Equal width and height together with the pill radius make a circle around the lock icon;
 * changing just one of the two sides would stretch it.
 */
export const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.small, padding: Padding.xxSmall, paddingTop: Padding.large },
  circle: {
    width: Sizes.xxxxLarge,
    height: Sizes.xxxxLarge,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: Strokes.hairline,
    borderColor: Colors.primary1,
    borderRadius: BorderRadiuses.pill,
  },
  texts: { gap: Spacing.nano },
});
