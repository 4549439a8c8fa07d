/*
 * Holds the style sheet of the map screen and the test ID of the map.
 */
import { StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Spacing } from '@/design-system/theme';

export const MapComponentTestIDs = { map: 'map' } as const;

/**
 * The texts of the banner and the hint have flex 1, so they take the width left in their rows and
 * wrap there instead of running over the edge.
 */
export const styles = StyleSheet.create({
  // It ends where the list begins, which would hide the pins.
  map: { flex: 1, maxHeight: '85%', marginBottom: 110 },
  moveAroundLabel: {
    position: 'absolute',
    top: Spacing.nano,
    right: Spacing.nano,
    padding: Padding.quark,
    borderRadius: BorderRadiuses.small,
    backgroundColor: Colors.primaryWhite,
  },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    backgroundColor: Colors.utilityAlert,
  },
  bannerText: { flex: 1 },
  hint: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.nano },
  hintText: { flex: 1 },
});
