/*
 * Holds the test ids of the four pictures and the layout of the cards' benefits and of the footer.
 */
import { StyleSheet } from 'react-native';

import { Sizes, Spacing } from '@/design-system/theme';

export const AboutKPlusTestIds = {
  image1: 'AboutKPlusImage1',
  image2: 'AboutKPlusImage2',
  image3: 'AboutKPlusImage3',
  image4: 'AboutKPlusImage4',
} as const;

/**
 * `flex: 1` on the benefit text bounds it to the row, without which long text could run past the
 * edge.
 */
export const styles = StyleSheet.create({
  benefits: { alignSelf: 'stretch', gap: Spacing.xxSmall },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxSmall },
  benefitText: { flex: 1 },
  buttons: { flexDirection: 'row', gap: Spacing.nano },
  /** Keeps its room, so that the buttons stay where they are. */
  link: { minHeight: Sizes.xxLarge, justifyContent: 'center' },
  linkLabel: { textAlign: 'center' },
});
