/*
 * Holds the styles and test ids that the class details page, its card and its cost section share.
 * Sizes and colours come mostly from the theme, so a change there reaches these components
 * together.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

/**
 * These values must differ from one another, since a test finds a part of the page by them.
 */
export const VehicleClassDetailsTestIDs = {
  container: 'vehicleClassDetails',
  card: 'vehicleClassDetailsCard',
  costSection: 'vehicleClassDetailsCost',
  continue: 'vehicleClassDetailsContinue',
} as const;

export const VehicleCardDetailedTestIDs = {
  capacity: 'vehicleCardDetailedCapacity',
} as const;

/**
 * The divider is an empty view, so it is visible only through its height and background colour.
 */
export const vehicleClassDetailsStyle = StyleSheet.create({
  divider: { height: Spacing.nano, backgroundColor: Colors.secondary3 },
});

/**
 * The picture has a fixed size of 240 by 180, a ratio of 4 to 3, and is centred. Each capacity box
 * has a flex of 1, so two boxes in the row split the width equally after the gap.
 */
export const vehicleCardDetailedStyles = StyleSheet.create({
  picture: { width: 240, height: 180, marginLeft: 0, alignSelf: 'center' },
  features: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Spacing.xxSmall,
    rowGap: Spacing.nano,
    padding: Padding.xxSmall,
  },
  capacities: { flexDirection: 'row', gap: Spacing.xxSmall, padding: Padding.xxSmall },
  capacity: { flex: 1, borderWidth: Strokes.hairline, borderColor: Colors.secondary5 },
  capacityTitle: { padding: Padding.nano, backgroundColor: Colors.secondary8 },
  capacityValue: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.nano,
  },
  annotation: { paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.xxSmall },
});

/**
 * The total style is made to lie over the row style: it sets paddingVertical and borderBottomWidth
 * again, so it has to come later in a style array to win. A value takes at most half of its
 * parent's width, which leaves room for the title.
 */
export const costSectionStyles = StyleSheet.create({
  band: { padding: Padding.xxSmall, backgroundColor: Colors.secondary3 },
  row: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    marginHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.secondary5,
  },
  /** A large price goes below its title. */
  total: {
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingVertical: Padding.small,
    borderBottomWidth: 0,
  },
  title: { flex: 1 },
  link: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.nano },
  linkText: { textAlign: 'left' },
  shrinking: { flexShrink: 1 },
  value: { maxWidth: '50%' },
});
