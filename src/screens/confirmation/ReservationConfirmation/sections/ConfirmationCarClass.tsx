/*
 * Shows the booked car class with its name, an example model and its features, all read from the
 * reservation session.
 */
import { View } from 'react-native';

import { VehicleFeatures } from '@/components/VehicleFeatures';
import { Text } from '@/design-system';
import { tx } from '@/localization';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { styles } from './styles';

/** The class as it was booked. */
export function ConfirmationCarClass() {
  const { carClassDetails: vehicle } = useAppSelector(selectReservationSession);
  // The session may have no car class. The text then gets an empty string to fill in, and the
  // feature list an empty object, so the block still renders.
  const make_model = vehicle?.make_model_or_similar_text ?? '';
  return (
    <View style={styles.block}>
      <Text variant="allCaps">{tx('reservation_review_car_class_section_title')}</Text>
      <Text variant="headingLg">{vehicle?.name}</Text>
      <Text>{tx('reservation_car_class_make_model_title', null, { make_model }, true)}</Text>
      <View style={[styles.row, { flexWrap: 'wrap' }]}>
        <VehicleFeatures vehicle={vehicle ?? {}} />
      </View>
    </View>
  );
}
