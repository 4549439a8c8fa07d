import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const DataCollectionNoticeTestIds = {
  continue: 'dataCollectionNoticeContinue',
  changeSettings: 'dataCollectionNoticeChangeSettings',
} as const;

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primaryWhite },
  content: { gap: Spacing.small, paddingHorizontal: Padding.small, paddingVertical: Padding.large },
  logo: { height: 40, width: '100%' },
  footer: { paddingHorizontal: Padding.small, paddingTop: Padding.xxSmall },
  spacer: { height: Spacing.xxSmall },
});
