import { View } from 'react-native';

import { Text } from '@/design-system';
import { tx } from '@/localization';
import { LocationInput } from './LocationInput';
import { startReservationID, startReservationStyles } from './styles';

/** The way into a new booking: a title over the location field. */
export function StartReservation() {
  return (
    <View style={startReservationStyles.block} testID={startReservationID}>
      <Text variant="headingLgBold" accessibilityRole="header">
        {tx('dashboard_search_title')}
      </Text>
      <LocationInput />
    </View>
  );
}
