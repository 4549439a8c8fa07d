/*
 * Holds the looks and the test names that the strip and its cards share. Both `cards` and `card`
 * grow, so that short content is centred in the whole height, while longer content can still
 * outgrow it and scroll.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const CarouselContainerTestIds = {
  container: 'Carousel',
  strip: 'CarouselStrip',
  dot: 'CarouselDot',
} as const;

export const styles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1 },
  cards: { flexGrow: 1 },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.medium,
    padding: Padding.xxSmall,
  },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Spacing.xxxSmall,
    marginTop: Spacing.xxSmall,
    marginBottom: Spacing.small,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.secondary5 },
  currentDot: { backgroundColor: Colors.primaryBlack },
});
