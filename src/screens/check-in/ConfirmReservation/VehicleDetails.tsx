/*
 * Shows the name of a car class with its picture beside it, or below it when the renter uses large
 * text. The model line and the picture are left out when their values are empty.
 */
import { StyleSheet, View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import { Text } from '@/design-system';
import { Spacing, useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';

interface VehicleDetailsProps {
  /** "Vehicle details" when absent. */
  title?: string;
  /** Of its class. */
  name: string;
  makeModel?: string;
  /** The address of its picture. */
  image: string;
}

/** The class of car that waits for the renter. */
export function VehicleDetails({
  title = tx('standard_vehicle_details_title'),
  name,
  makeModel,
  image,
}: VehicleDetailsProps) {
  // With large text the row style is dropped and the parts stack in a column, React Native's
  // default direction.
  const { isTextLarge } = useTextSize();
  return (
    <View style={!isTextLarge && styles.row}>
      <View style={styles.texts}>
        <Text variant="bodyLgBold" accessibilityRole="header">
          {title}
        </Text>
        <Text variant="headingMd">{name}</Text>
        {Boolean(makeModel) && (
          <Text variant="bodySm">
            {tx('reservation_car_class_make_model_title', null, { make_model: makeModel }, true)}
          </Text>
        )}
      </View>
      {Boolean(image) && <VehiclePicture key={image} address={image} style={styles.picture} />}
    </View>
  );
}

/**
 * The texts give way to the picture but keep 45% of the row: in a row 360 wide that is 162, which
 * fits beside the picture's 192.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexGrow: 1, flexShrink: 1, minWidth: '45%', gap: Spacing.quark },
  picture: { width: 192, height: 120, marginLeft: 0 },
});
