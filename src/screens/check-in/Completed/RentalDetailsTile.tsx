/*
 * Draws the card that sums up the rental: a coloured band, the agreement number and driver, the
 * pickup place, the two dates around the car, and the buttons for changing or cancelling. Its data
 * and handlers come from useRentalDetailsTile, which has already formatted the dates and replaced
 * missing texts with empty strings. The card therefore decides just what to leave out and how to
 * lay out the rest. PickupPlace takes the same object whole, while Moment gets a label, a date and
 * a time.
 */
import { StyleSheet, View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import { Button, Icon, Text } from '@/design-system';
import { TextButtonWithIcon } from '@/design-system/components/button';
import {
  BorderRadiuses,
  Colors,
  IconSize,
  Padding,
  Spacing,
  Strokes,
  useTextSize,
} from '@/design-system/theme';
import { titleCase } from '@/foundation/texts';
import { tx } from '@/localization';
import { useRentalDetailsTile } from './useRentalDetailsTile';

/** The rental in short: whose it is, where and when it begins, and the car. */
export function RentalDetailsTile() {
  const rental = useRentalDetailsTile();
  // With large text the pickup, car and return blocks stay stacked, because the columns style is
  // added just when this is false.
  const { isTextLarge } = useTextSize();
  // Optional texts are tested with a ternary ending in null: `'' && ...` would hand the empty
  // string itself to a View, and React Native wants text inside Text. The last section appears if
  // at least one action is open, so each button is tested again inside it: a ticket that may be
  // modified but not cancelled shows the first button alone.
  return (
    <View style={styles.card}>
      <View style={styles.band}>
        <Icon name="klogo" size={IconSize.medium} color={Colors.primaryWhite} />
        <Text variant="bodySmBold" color={Colors.primaryWhite}>
          {tx('check_in_confirmation_rental_tile_title')}
        </Text>
      </View>

      <View style={styles.section}>
        {rental.agreementNo ? (
          <Text variant="bodySm">
            {tx('check_in_confirmation_rental_tile_rental_agreement_title')} {rental.agreementNo}
          </Text>
        ) : null}
        <View>
          <Text variant="headingMdBold">{titleCase(rental.firstName)}</Text>
          <Text>{titleCase(rental.lastName)}</Text>
        </View>
      </View>

      <View style={[styles.section, styles.ruled]}>
        <PickupPlace {...rental} />
      </View>

      <View style={[styles.section, styles.ruled, !isTextLarge && styles.columns]}>
        <Moment
          label={tx('check_in_confirmation_rental_tile_pick_up')}
          date={rental.pickupDate}
          time={rental.pickupTime}
        />
        <View style={styles.car}>
          {rental.imageUrl ? <VehiclePicture address={rental.imageUrl} style={styles.picture} /> : null}
          <Text variant="bodySm" textAlign="center">
            {rental.carClass}
          </Text>
        </View>
        <Moment
          label={tx('check_in_confirmation_rental_tile_drop_off')}
          date={rental.returnDate}
          time={rental.returnTime}
        />
      </View>

      {rental.postCheckInActions && (
        <View style={[styles.section, styles.ruled]}>
          {rental.eligibleToModify && (
            <Button
              label={tx('post_checkin_confirmation_modify_res_cta')}
              width="100%"
              onPress={rental.onPostCheckInModifyClicked}
            />
          )}
          {rental.eligibleToCancel && (
            <Button
              variant="secondary"
              label={tx('post_checkin_confirmation_cancel_res_cta')}
              width="100%"
              onPress={rental.onPostCheckInCancelClicked}
            />
          )}
        </View>
      )}
    </View>
  );
}

/** A branch, or the address to which the car or the driver comes. */
function PickupPlace(rental: ReturnType<typeof useRentalDetailsTile>) {
  // A branch gets a link to its details and one for directions. For a delivery or a collection
  // both are left out, since their handlers lead to the branch and not to the address shown here.
  // The second address line is often empty and is skipped then, so that it leaves no gap.
  return (
    <>
      <Text variant="allCaps">{rental.methodOfPickup.toUpperCase()}</Text>
      {rental.isDeliveryOrPickup ? (
        <Text variant="bodyBold">{tx('check_in_pickup_delivery_custom_location')}</Text>
      ) : (
        <TextButtonWithIcon
          title={rental.location}
          textSize="medium"
          rightIconName="externalLink"
          style={styles.link}
          onPress={rental.navigateToLocationDetails}
        />
      )}
      <View>
        <Text>{rental.locationAddress}</Text>
        {rental.locationAddressTwo ? <Text>{rental.locationAddressTwo}</Text> : null}
        <Text>{rental.locationAddressThree}</Text>
      </View>
      {!rental.isDeliveryOrPickup && (
        <TextButtonWithIcon
          title={tx('check_in_confirmation_get_directions')}
          textSize="medium"
          rightIconName="externalLink"
          style={styles.link}
          onPress={() => void rental.handleGetDirections()}
        />
      )}
    </>
  );
}

/**
 * One accessible element, so that a screen reader ties the date and time to their label instead of
 * reading three loose texts.
 */
const Moment = ({ label, date, time }: { label: string; date: string; time: string }) => (
  <View accessible>
    <Text variant="allCaps" flexStyle={styles.label}>
      {label}
    </Text>
    <Text variant="bodyLgBold">{date}</Text>
    <Text variant="bodyLg">{time}</Text>
  </View>
);

/**
 * Hidden overflow clips the coloured band to the card's rounded corners. The ruled style draws a
 * line at the top of a section, so it belongs to those that follow another one. In columns, the
 * car takes the width left between the two moments, and its picture fills that width at a fixed
 * height.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: Spacing.nano,
    overflow: 'hidden',
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary5,
    borderRadius: BorderRadiuses.small,
    backgroundColor: Colors.primaryWhite,
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
    backgroundColor: Colors.primary1,
  },
  section: { gap: Spacing.xxxSmall, padding: Padding.xxSmall },
  ruled: { borderTopWidth: Strokes.hairline, borderColor: Colors.secondary4 },
  link: { alignSelf: 'flex-start' },
  columns: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { marginBottom: Spacing.quark },
  car: { flex: 1, alignItems: 'center' },
  picture: { width: '100%', height: 64, marginLeft: 0 },
});
