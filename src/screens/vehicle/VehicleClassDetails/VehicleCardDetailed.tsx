/*
 * Draws the card with a picture, the features and two capacity boxes for one vehicle class. The
 * class comes in as a prop, while two selectors on the app state decide, along with the class
 * itself, whether a points row stands between the features and the capacities. CapacityCard is a
 * private helper that gives passengers and luggage the same box.
 */
import { View } from 'react-native';

import type { VehicleClass } from '@/client-library/records';
import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import { VehicleFeatures } from '@/components/VehicleFeatures';
import { Icon, Text, type IconName } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { formattedImage } from '@/foundation/images';
import { tx } from '@/localization';
import { offersRedemption } from '@/state/formatters/vehicle-class';
import { selectShowRedemptionPoints } from '@/state/selectors/app-ui';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { RedemptionDaysAndPoints } from '../RedemptionDaysAndPoints';
import { VehicleCardDetailedTestIDs, vehicleCardDetailedStyles as styles } from './styles';

interface VehicleCardDetailedProps {
  vehicle: VehicleClass;
  testID?: string;
}

/** What a car of the class looks like, and who and what fits into it. */
export function VehicleCardDetailed({ vehicle, testID }: VehicleCardDetailedProps) {
  // The points row needs three things at once: a signed-in member, the setting that shows points,
  // and a class that offers redemption. A guest with that setting on still gets no row.
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const isShowingPoints = useAppSelector(selectShowRedemptionPoints);
  return (
    <View testID={testID}>
      <VehiclePicture address={formattedImage(vehicle.images)} style={styles.picture} />
      <View style={styles.features}>
        <VehicleFeatures vehicle={vehicle} />
      </View>
      {isSignedIn && isShowingPoints && offersRedemption(vehicle) && (
        <RedemptionDaysAndPoints item={vehicle} bottomBorder />
      )}
      <View style={styles.capacities}>
        <CapacityCard
          title={tx('class_select_details_passengers_title')}
          value={vehicle.people_capacity}
          icon="passenger1"
        />
        <CapacityCard
          title={tx('class_select_details_luggage_title')}
          value={vehicle.luggage_capacity}
          icon="luggage1"
        />
      </View>
      <Text variant="bodyDisclaimer" flexStyle={styles.annotation}>
        {tx('class_details_make_model_annotation')}
      </Text>
    </View>
  );
}

/**
 * The value is a plain number, shown without a unit; the title has to say what is counted.
 */
interface CapacityCardProps {
  title: string;
  value: number;
  icon: IconName;
}

/**
 * The box is one accessible element, so a screen reader reads a single label instead of title,
 * icon and number apart. With the title "Passengers" and the value 5 it reads "Passengers: 5".
 * Both boxes carry the same test id, so a test that looks for it finds two.
 */
const CapacityCard = ({ title, value, icon }: CapacityCardProps) => (
  <View
    accessible
    accessibilityLabel={`${title}: ${value}`}
    style={styles.capacity}
    testID={VehicleCardDetailedTestIDs.capacity}
  >
    <View style={styles.capacityTitle}>
      <Text variant="bodySmBold" color={Colors.primaryWhite} textAlign="center">
        {title}
      </Text>
    </View>
    <View style={styles.capacityValue}>
      <Icon name={icon} size={IconSize.medium} color={Colors.primaryBlack} />
      <Text>{value}</Text>
    </View>
  </View>
);
