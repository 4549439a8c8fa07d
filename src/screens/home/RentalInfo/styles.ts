/*
 * Holds the looks and test IDs of the rental part of home: the room kept while loading, the card
 * of the next trip and the request for permissions below it.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const LoaderTestID = 'Loader';
export const UpcomingReservationTestID = 'UpcomingReservation';
export const ViewDetailsButtonTestID = 'ViewDetailsButton';
export const GetDirectionsButtonTestID = 'GetDirectionsButton';
export const DirectionsToTerminalButtonTestID = 'DirectionsToTerminalButton';
export const CheckInTitleTestID = 'CheckInTitle';
/**
 * Since this button and the next one lead to the same handler, tests tell the two states of
 * check-in apart by these IDs.
 */
export const CheckInButtonTestID = 'CheckInButton';
export const CheckedInButtonTestID = 'CheckedInButton';

/**
 * The room gets its height from useCardRoom, which can be 0. Clipping then hides the loader
 * instead of drawing it over what follows.
 */
export const rentalInfoStyles = StyleSheet.create({
  room: { overflow: 'hidden' },
  loading: { alignItems: 'center', paddingVertical: Padding.xlarge },
});

/**
 * Each part has its own side padding, so that parts without it can use the full width.
 */
export const styles = StyleSheet.create({
  checkInTitle: { gap: Spacing.nano, paddingHorizontal: Padding.xxSmall, paddingTop: Padding.small },
  pickUp: { paddingHorizontal: Padding.xxSmall, marginTop: Spacing.xxSmall, marginBottom: Spacing.medium },
  badge: { paddingHorizontal: Padding.xxSmall, paddingTop: Padding.small },
  buttons: { gap: Spacing.xxSmall, paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.small },
});

/**
 * The rules have no side padding and run from edge to edge.
 */
export const GetUpdateSectionStyles = StyleSheet.create({
  topRule: { width: '100%', height: Strokes.hairline, backgroundColor: Colors.secondary5 },
  content: { gap: Spacing.xxSmall, paddingHorizontal: Padding.xxSmall, paddingVertical: Padding.small },
  bottomRule: { height: Strokes.heavy, backgroundColor: Colors.secondary3 },
});
