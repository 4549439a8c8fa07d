/*
 * Keeps the test IDs and the styles that the header's components share. The rows of
 * ModifyCancelButton build on each other: manageRow lays out the title row and also each entry,
 * which adds the entry style for its top line.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const confirmationHeaderTestIds = {
  checkIn: 'confirmationCheckIn',
  rentalInfo: 'confirmationRentalInfo',
  pickup: 'confirmationPickup',
  checkInButton: 'confirmationCheckInButton',
  modifyCancel: 'confirmationModifyCancel',
  startAnother: 'confirmationStartAnother',
  viewCheckIn: 'confirmationViewCheckIn',
} as const;

export const ModifyCancelMenuTestIDs = {
  modify: 'confirmationMenuModify',
  cancel: 'confirmationMenuCancel',
} as const;

export const RatingBannerTestIds = {
  banner: 'ratingBanner',
  title: 'ratingBannerTitle',
  subtitle: 'ratingBannerSubtitle',
  rate: 'ratingBannerRate',
  dismiss: 'ratingBannerDismiss',
} as const;

/**
 * Spread into both manage and entry, so the frame and the lines between the entries keep one
 * colour. Each adds its own width: manage on all four sides, entry on the top only.
 */
const hairline = { borderColor: Colors.secondary3 } as const;

/**
 * A padding for one side wins over the general one, so checkIn is padded on three sides and has
 * none at the bottom.
 */
export const styles = StyleSheet.create({
  header: { paddingBottom: Padding.small, backgroundColor: Colors.primaryWhite },
  checkIn: { gap: Spacing.nano, padding: Padding.xxSmall, paddingBottom: 0 },
  besidePicture: { maxWidth: 220 },
  actions: { gap: Spacing.xxSmall, paddingHorizontal: Padding.xxSmall },
  pickup: { paddingTop: Padding.xxSmall, paddingBottom: Padding.nano },

  manage: { ...hairline, borderWidth: Strokes.hairline },
  manageRow: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxxSmall,
  },
  // A long word breaks rather than push the chevron off the row.
  manageTitle: { flex: 1, minWidth: 0 },
  entry: { ...hairline, borderTopWidth: Strokes.hairline },

  rating: { gap: Spacing.nano, padding: Padding.xxSmall, backgroundColor: Colors.secondary2 },
  menu: { gap: Spacing.nano, padding: Padding.xxSmall, backgroundColor: Colors.primaryWhite },
});
