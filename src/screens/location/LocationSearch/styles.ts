/*
 * Holds the test ids and the style sheets that this folder's components share, grouped by header,
 * card, list and the message for an empty result. Measures and colours come mostly from the theme.
 */
import { StyleSheet } from 'react-native';

import { Colors, IconSize, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const LocationTestHeaderIDs = {
  header: 'LocationSearchHeaderTestID',
  leftIcon: 'LeftIconTestID',
  rightIcon: 'RightIconTestID',
} as const;
export const SearchResultTestId = 'SearchResultTestId';
export const RecentActivityId = 'RecentActivityId';
// Tests look for it with the blank.
export const SearchResultListTestId = 'SearchResultListTestId ';
export const SearchResultLoadingTestId = 'SearchResultLoadingTestId';
export const NoLocationFoundId = 'NoLocationFound';
export const locationPermissionBtnId = 'LocationPermissionBtnId';
export const LocationSearchCardTestID = 'LocationSearchCard';
export const SelectCtaTestID = 'SelectCta';
export const RightIconTestID = 'Icon_ChevronRight';

/**
 * `field` takes the width that the back icon leaves free: `flex` decides it, and the undefined
 * width keeps a fixed one from standing in the way. Only the right side of the row is padded, so
 * the icon's box begins at the edge.
 */
export const headerStyles = StyleSheet.create({
  area: { backgroundColor: Colors.primary1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: Padding.xxSmall,
    paddingBottom: Padding.nano,
  },
  icon: { width: Sizes.xxLarge, height: Sizes.xxLarge, alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1, width: undefined },
});

/**
 * Heights are minimums, so a row grows with its text. `texts` and `lines` take the remaining
 * width, which makes long names wrap instead of pushing the button out. `wrapping` must come after
 * `row` in a style array, because it overrides the direction, alignment and gap.
 */
export const cardStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    minHeight: Sizes.xxxLarge,
    paddingHorizontal: Padding.xxSmall,
    backgroundColor: Colors.primaryWhite,
  },
  /** A row of large text has its button below. */
  wrapping: {
    flexDirection: 'column',
    alignItems: 'stretch',
    gap: Spacing.zero,
    paddingBottom: Padding.xxSmall,
  },
  texts: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    minHeight: Sizes.xxLarge,
    paddingVertical: Padding.xxxSmall,
  },
  lines: { flex: 1, gap: Spacing.quark },
  select: {
    minWidth: Sizes.xxxxLarge,
    minHeight: Spacing.large,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Padding.xxSmall,
    backgroundColor: Colors.primary1,
  },
});

/**
 * `band` may wrap, so it needs `alignContent` as well as `alignItems` to centre a single line
 * within its minimum height. `title` must be allowed to shrink, since React Native doesn't shrink
 * items by default. `loader` takes no touches, so the rows beneath it still work.
 */
export const listStyles = StyleSheet.create({
  fill: { flex: 1 },
  separator: { height: Strokes.hairline, marginLeft: Padding.xxSmall, backgroundColor: Colors.secondary4 },
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.xxSmall,
    minHeight: Spacing.large,
    paddingHorizontal: Padding.xxSmall,
    backgroundColor: Colors.secondary3,
  },
  title: { flexShrink: 1 },
  /** Above the results and not among them, so that they keep their place. */
  loader: {
    position: 'absolute',
    top: Spacing.nano,
    alignSelf: 'center',
    padding: Padding.nano,
    borderRadius: IconSize.xxLarge,
    backgroundColor: Colors.primaryWhite,
    boxShadow: `0 1px 4px ${Colors.primaryBlackTransparent}`,
    pointerEvents: 'none',
  },
  country: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
  nearby: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    minHeight: Sizes.xxxLarge,
    paddingHorizontal: Padding.xxSmall,
  },
});

/**
 * `texts` fills the space beside the icon, so the message wraps there. The margin of `block` also
 * keeps `ways` at a distance, which therefore pads only its sides.
 */
export const noneFoundStyles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    gap: Spacing.xxxSmall,
    margin: Padding.xxSmall,
    padding: Padding.xxSmall,
    backgroundColor: Colors.utilityErrorWithTransparency,
  },
  texts: { flex: 1, gap: Spacing.nano },
  ways: { gap: Spacing.xxSmall, paddingHorizontal: Padding.xxSmall },
});
