/*
 * Holds the test ids and the layout shared by the sections of the branch's details. The components
 * take both from here, so a changed id or style reaches each place that uses it.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

/**
 * Tests find elements by these texts, so renaming a value breaks lookups that spell it out.
 */
export const locationDetailsSectionTestIds = {
  locationDetailsSectionContainer: 'locationDetailsSectionContainer',
  locationDetailsSectionFavorites: 'locationDetailsSectionFavorites',
  locationDetailsSectionPhoneNumber: 'locationDetailsSectionPhoneNumber',
  locationDetailsSectionDrivingDirections: 'locationDetailsSectionDrivingDirections',
  locationDetailsSectionDirectionsFromTerminal: 'locationDetailsSectionDirectionsFromTerminal',
  locationDetailsSectionAfterHours: 'locationDetailsSectionAfterHours',
} as const;

export const locationHourDetailsTestID = {
  locationOpenClosedHours: 'locationHourDetails_locationOpenClosedHours',
} as const;

export const TestIds = { policyDetails: 'policyDetails' } as const;

export const NeedPickUpIds = { iconId: 'iconId', titleId: 'titleId', textId: 'textId' } as const;

/**
 * In a row, branchTexts and favoriteInRow share the width 4 to 1. The shrinking hours and the
 * flexible pick-up title keep long texts inside their row, where they wrap instead of pushing past
 * the edge.
 */
export const styles = StyleSheet.create({
  section: { gap: Spacing.xxSmall, padding: Padding.xxSmall },
  branch: { flexDirection: 'row', gap: Spacing.xxSmall },
  branchInColumn: { flexDirection: 'column' },
  branchTexts: { flex: 4, gap: Spacing.quark },
  phone: { alignSelf: 'flex-start' },
  afterHours: { paddingVertical: Padding.nano },
  favorite: { minHeight: 118 },
  favoriteInRow: { flex: 1, alignSelf: 'flex-start' },

  days: { gap: Spacing.nano, padding: Padding.xxSmall },
  day: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.xxSmall },
  hours: { alignItems: 'flex-end', flexShrink: 1 },

  pickUpTitle: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxSmall },
  pickUpTitleText: { flex: 1 },
});
