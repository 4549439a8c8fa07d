/*
 * Shows a picture of the car beside a title and a line of text, all in one row. It takes no props
 * and has nothing to tap: the picture is looked up in the store, and the parent decides when the
 * card appears.
 */
import { StyleSheet, View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import { Text } from '@/design-system';
import { Spacing } from '@/design-system/theme';
import { formattedImage } from '@/foundation/images';
import { tx } from '@/localization';
import { selectUpgradeCarClassDetails } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { cardStyles } from './styles';

export const UpgradedVehicleCardTestIds = { container: 'upgradedVehicleCard' } as const;

/** Confirms an upgrade. The chosen class is the better one by then. */
export function UpgradedExtrasCard() {
  const { carClassDetails } = useAppSelector(selectReservationSession);
  // Only the first entry counts. An empty list leaves upgrade undefined, which the next step
  // allows for.
  const [upgrade] = useAppSelector(selectUpgradeCarClassDetails);
  // With || an empty address falls through too, which ?? would let stand. The picture of the
  // upgrade comes first, then that of the chosen class; with neither, the texts take the whole
  // row.
  const picture = formattedImage(upgrade?.images) || formattedImage(carClassDetails?.images);
  return (
    <View style={[cardStyles.offer, styles.row]} testID={UpgradedVehicleCardTestIds.container}>
      {Boolean(picture) && <VehiclePicture address={picture} style={styles.picture} />}
      <View style={styles.texts}>
        <Text variant="headingMdBold" accessibilityRole="header">
          {tx('reservation_upgraded_header')}
        </Text>
        <Text variant="bodySm">{tx('reservation_upgraded_subtitle')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 120, height: 73, marginLeft: 0 },
  texts: { flex: 1, gap: Spacing.quark },
});
