/*
 * Holds the test ids and the styles of the support contact screen.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const SupportContactTestIDs = {
  container: 'SupportContact',
  header: 'SupportContact_Header',
} as const;

/**
 * In a row, texts takes the width that the icon leaves, so a long description wraps. The band and
 * the line under each row share one colour.
 */
export const styles = StyleSheet.create({
  header: { padding: Padding.xxSmall, paddingTop: Padding.small, backgroundColor: Colors.secondary3 },
  band: {
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
    backgroundColor: Colors.secondary4,
  },
  row: {
    flexDirection: 'row',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary4,
  },
  texts: { flex: 1, gap: Spacing.quark },
});
