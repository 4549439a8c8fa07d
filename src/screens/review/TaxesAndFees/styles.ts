/*
 * Holds the test IDs and styles of the taxes and fees page.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const taxesAndFeesTestIDs = {
  container: 'taxesAndFees',
  fee: 'taxesAndFeesFee',
  text: 'taxesAndFeesText',
  learnMore: 'taxesAndFeesLearnMore',
} as const;

/**
 * The padding of text is subtracted again in the screen to get the width of the HTML.
 */
export const taxesAndFeesStyle = StyleSheet.create({
  fees: { paddingHorizontal: Padding.xxSmall },
  learnMore: { alignSelf: 'flex-start', marginHorizontal: Spacing.xxSmall },
  apart: { marginTop: Spacing.small },
  learnMoreLabel: { textAlign: 'left' },
  text: { padding: Padding.xxSmall },
});
