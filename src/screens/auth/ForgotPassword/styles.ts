/*
 * Holds the test ids of the two sections and their buttons, with the spacing of a section, its
 * password rules and the hairline between sections.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const ForgotPasswordTestIds = {
  emailSection: 'forgotPasswordEmailSection',
  passwordSection: 'forgotPasswordPasswordSection',
  callUs: 'forgotPasswordCallUs',
  submit: 'forgotPasswordSubmit',
} as const;

export const styles = StyleSheet.create({
  section: { gap: Spacing.small, paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.small },
  rules: { gap: Spacing.quark },
  divider: { height: Strokes.hairline, backgroundColor: Colors.secondary5 },
});
