/*
 * Holds the test ids of the notice's two buttons and the layout of its content and logo.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const DataCollectionNoticeTestIds = {
  continue: 'dataCollectionNoticeContinue',
  changeSettings: 'dataCollectionNoticeChangeSettings',
} as const;

export const styles = StyleSheet.create({
  content: { gap: Spacing.small, paddingHorizontal: Padding.small, paddingVertical: Padding.large },
  logo: { height: 40, width: '100%' },
});
