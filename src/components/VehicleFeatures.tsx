import { StyleSheet, View } from 'react-native';

import type { VehicleClass } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import type { IconName } from '@/design-system/icons';
import { IconSize, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { isElectric } from '@/state/formatters/vehicle-class';

/** How a class is driven. */
export function VehicleFeatures({
  vehicle,
}: {
  vehicle: Partial<Pick<VehicleClass, 'features' | 'filters'>>;
}) {
  const transmission = vehicle.filters?.TRANSMISSION?.filter_description;
  return (
    <>
      {isElectric(vehicle) && <Feature icon="electricPlug" text={tx('electric_vehicle')} />}
      {!!transmission && <Feature icon="transmission2" text={transmission} />}
    </>
  );
}

const Feature = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.feature}>
    <Icon name={icon} size={IconSize.small} />
    <Text variant="allCaps">{text.toUpperCase()}</Text>
  </View>
);

const styles = StyleSheet.create({
  feature: { flexDirection: 'row', alignItems: 'center', gap: Spacing.quark },
});
