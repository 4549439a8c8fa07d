/*
 * Renders one tappable row that hands the press to the location hook, which checks the permission
 * and leads on to the map.
 */
import { TouchableOpacity } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { useMyCurrentLocation } from '@/hooks/useMyCurrentLocation';
import { tx } from '@/localization';
import { listStyles as styles, locationPermissionBtnId } from './styles';

/** Opens the map around the user. */
export function CurrentLocationCTA({ isOneWayReturn }: { isOneWayReturn: boolean }) {
  // The hook gets the flag for the end of the trip, so the row itself decides nothing; `void`
  // drops what the call returns.
  const { checkFGLocationPermissionAndGoToMap } = useMyCurrentLocation(isOneWayReturn);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => void checkFGLocationPermissionAndGoToMap()}
      style={styles.nearby}
      testID={locationPermissionBtnId}
    >
      <Icon name="sendLocation" size={IconSize.medium} color={Colors.primaryBlack} />
      <Text flexStyle={styles.title}>{tx('locations_empty_query_nearby_title')}</Text>
    </TouchableOpacity>
  );
}
