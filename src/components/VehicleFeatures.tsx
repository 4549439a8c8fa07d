/*
 * Draws a short row of icon and text for each feature that can be told from a vehicle class. The
 * list is built by a plain function apart from the drawing, so it can be used without rendering.
 */
import { StyleSheet, View } from 'react-native';

import type { VehicleClass } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import type { IconName } from '@/design-system/icons';
import { IconSize, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { isElectric } from '@/state/formatters/vehicle-class';

type DrivenClass = Partial<Pick<VehicleClass, 'features' | 'filters'>>;

/** How a class is driven. */
export const VehicleFeatures = ({ vehicle }: { vehicle: DrivenClass }) =>
  getFeatures(vehicle).map(feature => <Feature key={feature.icon} {...feature} />);

export function getFeatures(vehicle: DrivenClass): FeatureProps[] {
  // The filters and the entry for the transmission may both be absent; the text is then undefined
  // and its row is left out, as it is for an empty description.
  const transmission = vehicle.filters?.TRANSMISSION?.filter_description;
  // The electric row comes before the transmission, and a class with neither gives an empty list,
  // which draws nothing. Each icon occurs at most once, which lets the component use it as the
  // key.
  return [
    ...(isElectric(vehicle) ? [{ icon: 'electricPlug', text: tx('electric_vehicle') } as const] : []),
    ...(transmission ? [{ icon: 'transmission2', text: transmission } as const] : []),
  ];
}

interface FeatureProps {
  icon: IconName;
  text: string;
}

const Feature = ({ icon, text }: FeatureProps) => (
  <View style={styles.feature}>
    <Icon name={icon} size={IconSize.small} />
    <Text variant="allCaps">{text.toUpperCase()}</Text>
  </View>
);

const styles = StyleSheet.create({
  feature: { flexDirection: 'row', alignItems: 'center', gap: Spacing.quark },
});
