/*
 * Draws the card of one finished rental: its dates and branch, two labelled rows and a full-width
 * button. It keeps no state. The texts about the rental come ready from PastRental, only the fixed
 * labels are looked up here through tx, and a press on the button goes straight to onPress.
 */
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Button } from '@/design-system/components/button';
import { InfoRow } from '@/design-system/components/info-row';
import { Text } from '@/design-system/components/text';
import { Colors, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

/**
 * The component id ends up on the title, not on the outer View, and it is the one id that a caller
 * can replace through testID. The others are the same on every card, so in a list a query for the
 * button or a row matches once per rental.
 */
export const PastTripCardTestIds = {
  component: 'PastTripCard',
  button: 'PastTripCardButton',
  subtitle: 'PastTripCardSubtitle',
  rentalAgreementInfoRow: 'PastTripRentalAgreementInfoRow',
  vehicleModelInfoRow: 'VehicleModelInfoRow',
} as const;

interface PastTripCardProps {
  /** The dates of the rental. */
  title: string;
  /** The branch. */
  subtitle: string;
  /**
   * PastRental hands the same number to onViewReceipt as the trip id, so what is shown here is
   * also what the receipt is looked up by.
   */
  rentalAgreementNumber: string;
  vehicleModel: string;
  /** The button that shows the receipt. */
  onPress: (event: GestureResponderEvent) => void;
  /** Of the title, "PastTripCard" when absent. */
  testID?: string;
}

export function PastTripCard({
  title,
  subtitle,
  rentalAgreementNumber,
  vehicleModel,
  onPress,
  testID = PastTripCardTestIds.component,
}: PastTripCardProps) {
  return (
    <View style={styles.card}>
      <Text variant="allCaps" color={Colors.secondary7} testID={testID}>
        {title}
      </Text>
      <Text variant="headingMd" flexStyle={styles.subtitle} testID={PastTripCardTestIds.subtitle}>
        {subtitle}
      </Text>
      <InfoRow
        leftText={tx('past_rentals_agreement_number')}
        rightText={rentalAgreementNumber}
        testID={PastTripCardTestIds.rentalAgreementInfoRow}
      />
      <InfoRow
        leftText={tx('past_rentals_vehicle_driven')}
        rightText={vehicleModel}
        testID={PastTripCardTestIds.vehicleModelInfoRow}
      />
      <Button
        label={tx('past_rentals_view_receipt_title')}
        // A list of rentals has many of these buttons.
        accessibilityHint={`${subtitle}, ${title}`}
        width="100%"
        containerStyle={styles.button}
        onPress={onPress}
        testID={PastTripCardTestIds.button}
      />
    </View>
  );
}

/**
 * The space above the subtitle and the button is their own margin; the card sets no gap, so the
 * rows between them get no spacing from here.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.small,
    backgroundColor: Colors.primaryWhite,
  },
  subtitle: { marginTop: Spacing.quark },
  button: { marginTop: Spacing.small },
});
