/*
 * Draws the card with the times, the places and the car of the rental, and below them the offer of
 * an upgrade when there is one. The decisions about what to show are taken in useRentalDetails,
 * and this code turns absent values into absent blocks. Block gives a part its heading, Lines
 * joins the texts that exist into one Text, and Place builds on Lines to show a branch with its
 * phone.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import type { Branch } from '@/client-library/records';
import { Icon, Text, TextButton } from '@/design-system';
import { Colors, IconSize, useTextSize } from '@/design-system/theme';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { cardStyles } from '../styles';
import { styles } from './styles';
import { UpgradeAvailable } from './UpgradeAvailable';
import { useRentalDetails } from './useRentalDetails';

/** When, where and with which car. */
export function RentalDetails() {
  const rental = useRentalDetails();
  // A customAddress replaces the branch in the pickup block, so the two are not shown together.
  const { customAddress, carClassDetails } = rental;
  // With large text the row style is left out, so the picture goes below the texts instead of
  // squeezing them. React Native ignores a style that is false.
  const { isTextLarge } = useTextSize();
  return (
    <View style={cardStyles.card}>
      <Text variant="headingMdBold" accessibilityRole="header" flexStyle={cardStyles.titleBar}>
        {tx('checkin_payment_rental_details_section_title')}
      </Text>
      <View style={cardStyles.body}>
        <Block title={tx('checkin_payment_rental_details_dates_times_title')}>
          <Lines texts={rental.times} />
        </Block>
        <Block title={tx(rental.pickupTitle)}>
          {customAddress ? (
            <Lines texts={[tx('check_in_pickup_delivery_custom_location'), ...customAddress]} />
          ) : (
            <Place branch={rental.pickupLocation} />
          )}
        </Block>
        {rental.returnLocation && (
          <Block title={tx('checkin_payment_return_location_title')}>
            <Place branch={rental.returnLocation} />
          </Block>
        )}
        <View style={!isTextLarge && styles.vehicle}>
          <View style={styles.vehicleTexts}>
            <Block title={tx('checkin_payment_rental_details_vehicle_title')}>
              <Lines
                texts={[carClassDetails?.name, describeModel(carClassDetails?.make_model_or_similar_text)]}
              />
              {Boolean(rental.transmission) && (
                <View style={styles.transmission}>
                  <Icon name="transmission2" size={IconSize.small} color={Colors.secondary1} />
                  <Text variant="bodySm">{rental.transmission}</Text>
                </View>
              )}
            </Block>
          </View>
          {Boolean(rental.image) && (
            <VehiclePicture key={rental.image} address={rental.image} style={styles.picture} />
          )}
        </View>
      </View>
      {rental.shouldShowUpgradeBanner && <UpgradeAvailable />}
    </View>
  );
}

/**
 * A missing model is returned as it is, before the text is built around it, so that Lines can drop
 * the whole line.
 */
const describeModel = (make_model: string | undefined) =>
  make_model && tx('checkin_vehicle_make', null, { make_model }, true);

const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text variant="bodyBold" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </View>
);

/** Without those that are missing. */
const Lines = ({ texts }: { texts: (string | undefined)[] }) => (
  <Text variant="bodySm">{texts.filter(Boolean).join('\n')}</Text>
);

/**
 * Without a branch the three texts are undefined, Lines renders an empty Text and the phone button
 * is left out.
 */
function Place({ branch }: { branch: Branch | undefined }) {
  // Just the first phone of the branch is offered. The button shows the formatted number but dials
  // phone_number; dialNumber runs while rendering, and what it returns is the press handler.
  const phone = branch?.phones?.[0];
  return (
    <>
      <Lines
        texts={[
          branch?.name,
          branch?.address?.street_addresses?.[0],
          branch?.additional_data?.formatted_city_state_zip,
        ]}
      />
      {phone && (
        <TextButton
          title={phone.formatted_phone_number}
          textSize="small"
          underlined
          style={styles.phone}
          onPress={dialNumber(phone.phone_number)}
        />
      )}
    </>
  );
}
