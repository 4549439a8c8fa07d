/*
 * Styles and test IDs for the rows of the airline list.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Strokes } from '@/design-system/theme';

/**
 * All rows share these IDs, so a query by one of them matches as many elements as there are rows
 * rendered.
 */
export const FlightDescriptionButtonId = 'flightDescriptionButton';
export const FlightDescriptionTextId = 'flightDescriptionText';

/**
 * A minimum height instead of a fixed one lets a long name wrap.
 */
export const styles = StyleSheet.create({
  row: {
    minHeight: Sizes.xxLarge,
    justifyContent: 'center',
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary4,
  },
});
