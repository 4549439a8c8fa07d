/*
 * Holds the looks of the invitation for guests and the IDs by which tests find its parts.
 */
import { StyleSheet } from 'react-native';

import { Colors, Spacing } from '@/design-system/theme';

export const JoinNowFooterTestIDs = {
  container: 'JoinNowFooter',
  icon: 'JoinNowFooterIcon',
  title: 'JoinNowFooterTitle',
  body: 'JoinNowFooterBody',
  button: 'JoinNowFooterButton',
} as const;

/**
 * The picture's height follows from its width: 360 points across make about 175 down.
 */
export const joinNowStyles = StyleSheet.create({
  /** Goes on above the picture, where the texts stand. */
  sky: { backgroundColor: Colors.primary2 },
  picture: { width: '100%', height: 'auto', aspectRatio: 412 / 200 },
  card: { gap: Spacing.medium, paddingTop: Spacing.xLarge },
  texts: { gap: Spacing.smallest },
});
