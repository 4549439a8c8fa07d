/*
 * Holds the test IDs of the extras page and two style sheets, one for the page around the list and
 * one for its cards. Measures and colours come from the theme.
 */
import { StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const VehicleExtrasTestIDs = {
  container: 'vehicleExtras',
  modifyLink: 'vehicleExtrasModifyLink',
  onRequestContinue: 'vehicleExtrasOnRequestContinue',
  adaptiveContinue: 'vehicleExtrasAdaptiveContinue',
} as const;

/**
 * The modify link aligns itself to the start, so it is only as wide as its text and padding and
 * does not stretch over the row.
 */
export const styles = StyleSheet.create({
  summaryTitle: { paddingTop: Padding.xxSmall, paddingHorizontal: Padding.xxSmall },
  summaryItem: { paddingHorizontal: Padding.xxSmall, paddingVertical: Padding.nano },
  modifyLink: {
    alignSelf: 'flex-start',
    minHeight: Sizes.xxLarge,
    justifyContent: 'center',
    paddingHorizontal: Padding.xxSmall,
  },
  spacer: { height: Spacing.xxSmall },
  footer: { borderTopWidth: Strokes.heavy, borderTopColor: Colors.secondary3 },
});

/**
 * The border is apart from the card, so a card can be drawn without a line below it.
 */
export const cardStyles = StyleSheet.create({
  card: { gap: Spacing.nano, padding: Padding.xxSmall },
  border: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary5 },
  offer: {
    gap: Spacing.xxSmall,
    margin: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary5,
    borderRadius: BorderRadiuses.medium,
  },
});
