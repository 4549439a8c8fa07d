import { View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import { VehicleCardHeader } from '@/components/VehicleCardHeader/VehicleCardHeader';
import type { VehicleClass } from '@/client-library/records';
import { formattedImage } from '@/foundation/images';
import { styles } from './styles';

/** The class that is about to be booked. */
export const VehicleDisplay = ({ vehicle }: { vehicle: VehicleClass }) => (
  <View>
    <VehicleCardHeader titleOnly item={vehicle} />
    <VehiclePicture address={formattedImage(vehicle.images)} style={styles.picture} />
  </View>
);
