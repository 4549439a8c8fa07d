import { StyleSheet } from 'react-native';

import { Colors, Spacing } from '@/design-system/theme';

export const JoinNowFooterTestIDs = {
  container: 'JoinNowFooter',
  icon: 'JoinNowFooterIcon',
  title: 'JoinNowFooterTitle',
  body: 'JoinNowFooterBody',
  button: 'JoinNowFooterButton',
} as const;

export const joinNowStyles = StyleSheet.create({
  /** In a browser a picture keeps its own size else. */
  picture: { width: '100%', height: '100%' },
  /** Darkens the picture, so that white text can be read on it. */
  card: { gap: Spacing.medium, paddingTop: Spacing.xLarge, backgroundColor: Colors.blackTransparent },
  texts: { gap: Spacing.smallest },
});
