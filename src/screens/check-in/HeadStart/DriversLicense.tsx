/*
 * Shows the expiration date and address of a driver's license on a card, with an update button. It
 * formats nothing and keeps no state: both texts arrive ready to show, and a press goes straight
 * to the caller.
 */
import { View } from 'react-native';

import { Button, Text } from '@/design-system';
import { tx } from '@/localization';
import { driversLicenseTestIds, styles } from './styles';

interface DriversLicenseProps {
  /**
   * Shown exactly as given, so the caller decides the date format. An empty string leaves the
   * label without a value below it.
   */
  expirationDate: string;
  address: string;
  onButtonPress: () => void;
  /** "driverLicenseContainer" when absent. */
  testID?: string;
}

/** What is on file of a driver, with the way to change it. */
export function DriversLicense({
  expirationDate,
  address,
  onButtonPress,
  testID = driversLicenseTestIds.container,
}: DriversLicenseProps) {
  return (
    <View style={styles.card} testID={testID}>
      <View style={styles.titleRow}>
        <Text variant="bodyLgBold" accessibilityRole="header" flexStyle={styles.title}>
          {tx('standard_drivers_license')}
        </Text>
        <Button
          variant="secondary"
          size="small"
          containerStyle={styles.button}
          label={tx('standard_update_cta')}
          onPress={onButtonPress}
          testID={driversLicenseTestIds.update}
        />
      </View>
      <Line label={tx('standard_expiration_date')} value={expirationDate} />
      <Line label={tx('check_in_address_details_title')} value={address} />
    </View>
  );
}

/**
 * Marking the row accessible groups the two texts, so a screen reader takes label and value as one
 * element instead of two separate stops.
 */
const Line = ({ label, value }: { label: string; value: string }) => (
  <View accessible>
    <Text variant="bodySmBold">{label}</Text>
    <Text>{value}</Text>
  </View>
);
