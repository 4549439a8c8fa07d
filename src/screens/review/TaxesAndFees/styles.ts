import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const taxesAndFeesTestIDs = {
  fee: 'taxesAndFeesFee',
  text: 'taxesAndFeesText',
  learnMore: 'taxesAndFeesLearnMore',
} as const;

export const taxesAndFeesStyle = StyleSheet.create({
  content: { padding: Padding.xxSmall, gap: Spacing.nano },
  learnMore: { alignSelf: 'flex-start', marginTop: Spacing.xxSmall },
});
