/*
 * Holds the styles that the modals of this folder share, with colours and spacing from the theme.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

/**
 * linkOverlay sets both zIndex and elevation, since on Android the elevation also decides which
 * view is drawn on top.
 */
export const styles = StyleSheet.create({
  /** No header stands above these modals that they would have to leave free. */
  wholeScreen: { maxHeight: '100%' },
  clock: { alignSelf: 'center', marginBottom: Spacing.nano },
  centeredText: { textAlign: 'center' },
  linkOverlay: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 999,
    elevation: 999,
    backgroundColor: Colors.primaryWhite,
  },
  boundary: { flex: 1, justifyContent: 'center', backgroundColor: Colors.primaryBlackTransparent },
  boundaryCard: { gap: Spacing.xxSmall, padding: Padding.xxSmall, backgroundColor: Colors.primaryWhite },
});
