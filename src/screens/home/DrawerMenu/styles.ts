/*
 * Holds the looks and test ids of the menu's list, section bands and banner. Rows and bands share
 * one top line, so the list has a single rule between neighbours.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const DrawerContentTestID = 'DrawerContent';
export const DrawerMenuSectionTestID = 'DrawerMenuSection';
export const drawerBannerTestIDs = {
  DrawerBannerTestID: 'DrawerBanner',
  ImageBackgroundTestID: 'DrawerBannerImage',
  DrawerButtonTestID: 'DrawerBannerButton',
  DrawerContentTestID: 'DrawerBannerContent',
} as const;

/**
 * A plain object, spread into both style sheets, so a change here alters rows and section bands
 * together.
 */
const rowLine = { borderTopWidth: 1, borderTopColor: Colors.primary4 } as const;

/**
 * selectedRow sets the background alone and relies on being listed after row, whose background it
 * replaces while the line stays.
 */
export const drawerContentStyles = StyleSheet.create({
  panel: { flex: 1 },
  list: { flex: 1, backgroundColor: Colors.primary1 },
  row: { ...rowLine, borderBottomWidth: 0, backgroundColor: Colors.primary1 },
  selectedRow: { backgroundColor: Colors.primary2 },
});

export const drawerSectionStyle = StyleSheet.create({
  band: {
    ...rowLine,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
    backgroundColor: Colors.primary2,
  },
});

export const drawerBannerStyles = StyleSheet.create({
  image: { alignItems: 'center', gap: Spacing.nano, padding: Padding.xxSmall },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
});
