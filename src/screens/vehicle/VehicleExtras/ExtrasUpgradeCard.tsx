/*
 * Sets the chosen class and the offered one side by side, with an arrow between them and a button
 * to accept. Both classes and the prices come from the store; the upgrade itself is left to
 * handleUpgradeVehicle. ClassColumn draws either side, so the two differ only in what they are
 * given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import type { VehicleClass } from '@/client-library/records';
import { Button, Icon, Text } from '@/design-system';
import { Colors, IconSize, Spacing, useTextSize } from '@/design-system/theme';
import { formattedImage } from '@/foundation/images';
import { tx } from '@/localization';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectUpgradeOffer } from '@/state/selectors/upgrade-offer';
import { useAppSelector } from '@/state/use-app-selector';
import { cardStyles } from './styles';

export const VehicleUpgradeCardTestIDs = {
  container: 'vehicleUpgradeCard',
  upgradeButton: 'vehicleUpgradeCardButton',
} as const;

/** Offers the next better class, beside the chosen one. */
export function ExtrasUpgradeCard({ handleUpgradeVehicle }: { handleUpgradeVehicle: () => void }) {
  const { carClassDetails } = useAppSelector(selectReservationSession);
  // The offer can be without a vehicle. Name and model then become empty texts, but the card and
  // its button still show, so the parent has to decide whether the card belongs on the page.
  // VehicleExtras does so with hasUpgradeClass.
  const { vehicle: upgrade, total, difference } = useAppSelector(selectUpgradeOffer);
  // Large text leaves too little room for two columns in a row. The columns are then stacked and
  // the arrow points down; the two have to change together.
  const { isTextLarge } = useTextSize();
  return (
    <View style={cardStyles.offer} testID={VehicleUpgradeCardTestIDs.container}>
      <View style={styles.texts}>
        <Text variant="headingMdBold" accessibilityRole="header">
          {tx('reservation_upgrade_header', null, { name: upgrade?.name ?? '' }, true)}
        </Text>
        <Text>{tx('reservation_upgrade_subtitle', null, { difference, total }, true)}</Text>
      </View>
      <View style={[styles.classes, isTextLarge && styles.stacked]}>
        <ClassColumn vehicle={carClassDetails} name={carClassDetails?.sub_category?.name}>
          ({tx('reservation_upgrade_current_selection')})
        </ClassColumn>
        <Icon name={isTextLarge ? 'arrowDown' : 'arrow1'} size={IconSize.large} color={Colors.primary1} />
        <ClassColumn vehicle={upgrade} name={upgrade?.name}>
          {tx(
            'reservation_car_class_make_model_title',
            null,
            { make_model: upgrade?.make_model_or_similar_text ?? '' },
            true,
          )}
        </ClassColumn>
      </View>
      <Button
        size="medium"
        label={tx('extras_upgrade_button_text')}
        width="100%"
        onPress={handleUpgradeVehicle}
        testID={VehicleUpgradeCardTestIDs.upgradeButton}
      />
    </View>
  );
}

interface ClassColumnProps {
  /**
   * Partial, since it takes the chosen class as well as the offered one. Without images the
   * picture is left out and the texts remain.
   */
  vehicle: Partial<Pick<VehicleClass, 'images' | 'make_model_or_similar_text'>> | undefined;
  name: string | undefined;
  /**
   * The small line under the name: the note in brackets for the chosen class, the model for the
   * offered one.
   */
  children: ReactNode;
}

/**
 * The View around the picture makes it a single element for screen readers, which read the model
 * as its label.
 */
const ClassColumn = ({ vehicle, name, children }: ClassColumnProps) => (
  <View style={styles.column}>
    {vehicle?.images && (
      <View accessible accessibilityRole="image" accessibilityLabel={vehicle.make_model_or_similar_text}>
        <VehiclePicture address={formattedImage(vehicle.images)} style={styles.picture} />
      </View>
    )}
    <Text variant="bodySmBold" textAlign="center">
      {name}
    </Text>
    <Text variant="bodyDisclaimer" textAlign="center">
      {children}
    </Text>
  </View>
);

/**
 * The columns start from the size of their content, then grow or shrink alike. With a basis of
 * auto this also works when they are stacked, where the basis is a height and not a width.
 */
const styles = StyleSheet.create({
  texts: { gap: Spacing.quark },
  classes: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  stacked: { flexDirection: 'column' },
  column: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', alignItems: 'center', gap: Spacing.quark },
  picture: { width: 121, height: 80, marginLeft: 0 },
});
