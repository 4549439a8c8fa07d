/*
 * Holds the layout of the programme details page and of its points steps, together with the test
 * identifiers of the two ways to the terms.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const KovaraPlusProgramDetailsTestIDs = {
  termsAndConditionsButton: 'termsAndConditionsButton',
  termsAndConditionsLink: 'termsAndConditionsLink',
} as const;

export const EQUAL_SIGN = '=';

/**
 * rowText has to shrink, since a React Native child does not by default and long lines would run
 * past the edge beside the icon.
 */
export const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: Spacing.xxSmall,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.small,
  },
  grey: { backgroundColor: Colors.secondary3 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.xxSmall },
  rowText: { flexShrink: 1 },
  step: { alignItems: 'center', gap: Spacing.quark, marginTop: Spacing.nano },
  banner: { padding: Padding.xxxSmall },
});
