/*
 * Shows the upgrade offer held in the store: the class, its price, a picture and a button. It
 * doesn't check that there is an offer: without a vehicle the card is still drawn, with empty
 * names and no picture, so the caller decides when it appears. The press goes to the caller too,
 * and nothing is changed here.
 */
import { StyleSheet, View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import { Button, Text } from '@/design-system';
import { ArrowView } from '@/design-system/components/arrow-view';
import { BorderRadiuses, Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { formattedImage } from '@/foundation/images';
import { tx } from '@/localization';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { selectChargeType } from '@/state/selectors/reservation-session';
import { selectUpgradeOffer } from '@/state/selectors/upgrade-offer';
import { useAppSelector } from '@/state/use-app-selector';

export const RNRUpgradeCardTestIds = { container: 'rnrUpgradeCard', button: 'rnrUpgradeCardButton' } as const;

/** Offers the next better class, below the chosen one. */
export function RNRUpgradeCard({ handleUpgradeVehicle }: { handleUpgradeVehicle: () => void }) {
  // Both amounts go into the subtitle as they come, apart from the marks added to the difference.
  const { vehicle, total, difference, isConverted } = useAppSelector(selectUpgradeOffer);
  // Any other charge type, or none, counts as not paid later and so leaves off the second
  // asterisk.
  const isPaidLater = useAppSelector(selectChargeType) === ChargeTypeConsts.PAYLATER;
  // Falls back to an empty text, so that the translations below have a string to fill in.
  const name = vehicle?.name ?? '';
  const make_model = vehicle?.make_model_or_similar_text ?? '';
  // The first asterisk is fixed, and the second needs both conditions. "£10.00" becomes "£10.00**"
  // when it is converted and paid later, and "£10.00*" otherwise. The card itself draws no note
  // for these marks.
  const marked = `${difference}*${isPaidLater && isConverted ? '*' : ''}`;
  return (
    <View style={styles.margin} testID={RNRUpgradeCardTestIds.container}>
      <ArrowView arrowUp borderColor={Colors.primary1} backgroundColor={Colors.secondary3}>
        <View style={styles.card}>
          <Text variant="headingMdBold" textAlign="center" accessibilityRole="header">
            {tx('reservation_upgrade_header', null, { name }, true)}
          </Text>
          <Text textAlign="center">
            {tx('reservation_upgrade_subtitle', null, { total, difference: marked }, true)}
          </Text>
          {vehicle?.images && (
            <VehiclePicture address={formattedImage(vehicle.images)} style={styles.image} />
          )}
          <Text variant="bodyBold" textAlign="center">
            {name}
          </Text>
          <Text variant="bodySm" textAlign="center">
            ({tx('reservation_car_class_make_model_title', null, { make_model }, true)})
          </Text>
          <Button
            size="medium"
            width="100%"
            label={tx('review_reservation_upgrade_button_text')}
            onPress={handleUpgradeVehicle}
            testID={RNRUpgradeCardTestIds.button}
          />
        </View>
      </ArrowView>
    </View>
  );
}

/**
 * The card repeats the background and border colours given to ArrowView, so that the two look like
 * one shape; change them together.
 */
const styles = StyleSheet.create({
  margin: { paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.xxSmall },
  card: {
    width: '100%',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    borderWidth: Strokes.hairline,
    borderColor: Colors.primary1,
    borderRadius: BorderRadiuses.medium,
    backgroundColor: Colors.secondary3,
  },
  image: { width: 140, height: 95, marginLeft: 0 },
});
