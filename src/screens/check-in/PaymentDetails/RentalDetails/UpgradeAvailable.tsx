/*
 * Shows one of two boxes under an upward arrow: the offer of a better car with its price, or, once
 * it is taken, a short confirmation with a link to undo it. The state and both actions come from
 * useCheckInVehicleUpgrade, so a press changes nothing here directly; the box switches when
 * isUpgraded changes. RentalDetails decides whether this is mounted at all.
 */
import { View } from 'react-native';

import { Button, Icon, Text, TextButton } from '@/design-system';
import { ArrowView } from '@/design-system/components/arrow-view';
import { BorderRadiuses, Colors, Sizes } from '@/design-system/theme';
import { upgradeSourcePage } from '@/foundation/constants/app';
import { tx } from '@/localization';
import { useCheckInVehicleUpgrade } from '../../shared/useCheckInVehicleUpgrade';
import { styles } from './styles';

/** Offers the next better class, below the picture of the booked one. */
export function UpgradeAvailable() {
  // The argument tells the shared hook from which page the upgrade is handled.
  const upgrade = useCheckInVehicleUpgrade(upgradeSourcePage.PAYMENT_DETAILS);
  // The short names double as the placeholders of the translated texts: name goes into the header,
  // difference and total into the line about the price. Renaming one here also changes the key
  // that is handed to tx.
  const { upgradedCarName: name, priceDifference: difference, priceTotal: total } = upgrade;
  return (
    <View style={styles.upgrade}>
      <ArrowView
        arrowUp
        translatePercent={75}
        borderColor={Colors.secondary5}
        backgroundColor={Colors.primaryWhite}
      >
        {upgrade.isUpgraded ? (
          <View style={[styles.offer, styles.taken]}>
            <Text variant="bodySmBold">{tx('checkin_vehicle_upgraded_callout')}</Text>
            <TextButton
              title={tx('checkin_vehicle_upgraded_undo_cta')}
              textSize="small"
              underlined
              onPress={() => void upgrade.handleUndoPress()}
            />
          </View>
        ) : (
          <View style={styles.offer}>
            <View style={styles.offerTitle}>
              <Icon name="star2" size={Sizes.large} color={Colors.primaryBlack} />
              <Text variant="bodySmBold" flexStyle={styles.offerName}>
                {tx('checkin_payment_vehicle_upgrade_header', null, { name }, true)}
              </Text>
            </View>
            <Text variant="bodySm" textAlign="center">
              {tx('checkin_payment_vehicle_upgrade_price_callout', null, { difference, total }, true)}
            </Text>
            <Button
              size="medium"
              label={tx('checkin_payment_vehicle_upgrade_cta')}
              width="100%"
              borderRadius={BorderRadiuses.xxLarge}
              onPress={() => void upgrade.handleUpgradePress()}
            />
          </View>
        )}
      </ArrowView>
    </View>
  );
}
