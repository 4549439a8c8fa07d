/*
 * Holds the test ids of the exit dialog and the styles of the page's title row, where the heading
 * shrinks beside a logo of fixed size.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const RemoveSCAccountTestIds = {
  container: 'RemoveSCAccountModal',
  confirm: 'signOutCta',
  close: 'closeCta',
} as const;

export const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
    paddingTop: Padding.xxSmall,
  },
  logo: { width: 72, height: 14 },
  heading: { flexShrink: 1 },
});
