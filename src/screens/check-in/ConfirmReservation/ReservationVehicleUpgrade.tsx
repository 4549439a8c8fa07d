/*
 * Shows a box, with an arrow pointing up at the car above it, that either offers an upgrade or
 * confirms one. The hook tells which state holds and supplies both handlers. Taking the offer or
 * undoing it goes through the hook, and the box follows `isUpgraded` rather than keeping its own
 * record of what was pressed.
 */
import { StyleSheet, View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import { Button, Text, TextButton } from '@/design-system';
import { ArrowView } from '@/design-system/components/arrow-view';
import { BorderRadiuses, Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { upgradeSourcePage } from '@/foundation/constants/app';
import { tx } from '@/localization';
import { useCheckInVehicleUpgrade } from '../shared/useCheckInVehicleUpgrade';

/** Offers the next better class, below the chosen one. Once that is taken, it can be given back. */
export function ReservationVehicleUpgrade() {
  // The argument tells the shared hook from which page the upgrade is handled. Its whole result is
  // spread into `Offer`, whose props are typed as that result, so a renamed field in the hook
  // shows up here as a type error.
  const upgrade = useCheckInVehicleUpgrade(upgradeSourcePage.RESERVATION);
  return (
    <ArrowView arrowUp borderColor={Colors.primary1} backgroundColor={Colors.secondary3}>
      <View style={styles.box}>
        {upgrade.isUpgraded ? (
          <>
            <Text variant="headingMdBold" textAlign="center" accessibilityRole="header">
              {tx('checkin_vehicle_upgraded_callout')}
            </Text>
            <TextButton
              title={tx('checkin_vehicle_upgraded_undo_cta')}
              textSize="medium"
              underlined
              onPress={() => void upgrade.handleUndoPress()}
            />
          </>
        ) : (
          <Offer {...upgrade} />
        )}
      </View>
    </ArrowView>
  );
}

/**
 * The new names `name`, `total` and `difference` are also the keys handed to `tx`, so they have to
 * match the placeholders in the texts. The picture is left out when there is no address for it.
 * The press handler drops the promise, so nothing here waits for the upgrade or shows that it
 * failed.
 */
const Offer = ({
  upgradedCarName: name,
  priceTotal: total,
  priceDifference: difference,
  upgradeImage,
  orSimilarText,
  handleUpgradePress,
}: ReturnType<typeof useCheckInVehicleUpgrade>) => (
  <>
    <Text variant="headingMdBold" textAlign="center" accessibilityRole="header">
      {tx('checkin_vehicle_upgrade_header', null, { name }, true)}
    </Text>
    <Text variant="bodySm" textAlign="center">
      {tx('checkin_vehicle_upgrade_price_callout', null, { total, difference }, true)}
    </Text>
    {Boolean(upgradeImage) && <VehiclePicture address={upgradeImage} style={styles.picture} />}
    <View>
      <Text variant="bodyBold" textAlign="center">
        {name}
      </Text>
      <Text variant="bodySm" textAlign="center">
        {orSimilarText}
      </Text>
    </View>
    <Button
      size="medium"
      label={tx('checkin_vehicle_upgrade_cta')}
      width="100%"
      borderRadius={BorderRadiuses.pill}
      onPress={() => void handleUpgradePress()}
    />
  </>
);

/**
 * Border and background use the same colours as the arrow above, so that the two look like one
 * shape. Changing one of them means changing the props of `ArrowView` too.
 */
const styles = StyleSheet.create({
  box: {
    // The arrow lies over its edge.
    zIndex: -1,
    width: '100%',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    borderTopWidth: Strokes.hairline,
    borderBottomWidth: Strokes.hairline,
    borderColor: Colors.primary1,
    backgroundColor: Colors.secondary3,
  },
  picture: { width: 140, height: 95, marginLeft: 0 },
});
