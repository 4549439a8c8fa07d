/*
 * Keeps the layout of a centred, padded screen block with a fixed-size badge, along with the test
 * identifiers of its buttons, which stay literal types so that a misspelt one fails to compile.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const AboutPointsTestIDs = {
  startReservationButton: 'startReservationButton',
  callUsButton: 'callUsButton',
  kovaraPlusDetailsButton: 'kovaraPlusDetailsButton',
} as const;

export const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: Spacing.xxxSmall,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.small,
  },
  grey: { backgroundColor: Colors.secondary3 },
  badge: { width: 120, height: 120 },
  button: { marginTop: Spacing.nano },
});
