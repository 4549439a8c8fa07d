/*
 * Test ids and styles for the block that starts a booking and for its location field, where a
 * square icon button lies over the right end.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const startReservationID = 'StartReservation';
export const LocationInputContainerTestID = 'LocationInputContainer';
export const locationPermissionBtnID = 'LocationPermission';

export const startReservationStyles = StyleSheet.create({
  // Other cards scroll under it.
  block: {
    gap: Spacing.xxxSmall,
    paddingHorizontal: Padding.xxSmall,
    paddingTop: Padding.xxSmall,
    paddingBottom: Padding.nano,
    backgroundColor: Colors.primaryWhite,
  },
});

/**
 * One size for the field's height, the icon's sides and the field's right padding. They must stay
 * equal, or the placeholder could run under the icon.
 */
export const LOCATION_INPUT_HEIGHT = Sizes.xxLarge;

export const locationInputStyles = StyleSheet.create({
  field: {
    paddingRight: LOCATION_INPUT_HEIGHT,
    borderBottomWidth: Strokes.thick,
    borderBottomColor: Colors.primary1,
  },
  icon: {
    position: 'absolute',
    right: 0,
    width: LOCATION_INPUT_HEIGHT,
    height: LOCATION_INPUT_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
