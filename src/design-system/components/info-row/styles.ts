import { StyleSheet } from 'react-native';

import { Spacing } from '../../theme';

export const InfoRowTestID = 'InfoRow';
export const InfoLeftRowTestID = 'InfoLeftRow';
export const InfoRightRowTestID = 'InfoRightRow';

export const infoRowStyles = StyleSheet.create({
  container: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.xxSmall,
    marginTop: Spacing.xxxSmall,
  },
  // Long texts share the row.
  text: { flexShrink: 1 },
  // Else it would break behind its minus.
  price: { flexShrink: 0, maxWidth: '75%' },
  /** What has no room beside a large text stands below it. */
  wrapping: { flexWrap: 'wrap' },
  atEnd: { marginLeft: 'auto' },
});
