/*
 * Test IDs and layout for the flight details form.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

/**
 * The literal types of as const let a mistyped ID fail at compile time.
 */
export const FlightDetailsInputTestIds = {
  airline: 'flightDetailsAirline',
  flightNumber: 'flightDetailsFlightNumber',
  noFlight: 'flightDetailsNoFlight',
  submit: 'flightDetailsSubmit',
} as const;

/**
 * While label and link share a row, space-between pushes them to the edges and columnGap keeps
 * them from touching.
 */
export const styles = StyleSheet.create({
  content: { gap: Spacing.small, padding: Padding.xxSmall },
  // With large text the link goes below the label.
  labels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.nano,
    marginBottom: Spacing.nano,
  },
});
