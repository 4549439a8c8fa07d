import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const LocalDealsTestIDs = { image: 'LocalDealsImage' } as const;

export const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.small,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.thick,
    borderBottomColor: Colors.primaryWhite,
  },
  /** In a browser a picture keeps its own size else. */
  picture: { width: '100%', height: '100%' },
});
