/*
 * Opens the receipt with the date and number of the rental, the account if there is one, the
 * number to call and the button that saves the picture. It keeps no state: texts and handlers come
 * from useRentalReceipt by way of RentalReceipt.
 */
import { View } from 'react-native';

import { Button, Icon, Text, TextButton } from '@/design-system';
import { IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import type { CustomerDetails } from './receipt-view';
import { styles } from './styles';

interface ReceiptHeaderProps {
  /**
   * Narrowed to the three fields that are shown, though the caller passes the whole object.
   */
  customerDetails: Pick<CustomerDetails, 'agreementNumber' | 'contractName' | 'rentalDate'>;
  /** The number to call. */
  contactUs: string;
  handleDialNumber: () => void;
  /**
   * False until the invoice is in the store; the button stands there disabled meanwhile.
   */
  canSave: boolean;
  handleSaveToPhotos: () => void;
}

/** Which rental it was, and what can be done with the receipt. */
export function ReceiptHeader({
  customerDetails: { agreementNumber, contractName, rentalDate },
  contactUs,
  handleDialNumber,
  canSave,
  handleSaveToPhotos,
}: ReceiptHeaderProps) {
  // The account name goes through Boolean() because a bare '' would itself become a child of the
  // View, and React Native wants strings inside a Text.
  return (
    <View style={[styles.block, styles.spaced, styles.heavyLineBelow]}>
      <Text variant="headingMdBold" accessibilityRole="header">
        {tx('invoice_rental_date', null, { date: rentalDate }, true)}
      </Text>
      <Text variant="bodyLg">
        {tx('invoice_rental_number', null, { rental_number: agreementNumber }, true)}
      </Text>
      {Boolean(contractName) && (
        <Text variant="bodyLg">
          {tx('rental_receipt_account_name')} {contractName}
        </Text>
      )}
      <View style={styles.line}>
        <Icon name="phone1" size={IconSize.medium} />
        <Text variant="bodyLg">{tx('rental_receipt_customer_service')}</Text>
        <TextButton title={contactUs} onPress={handleDialNumber} />
      </View>
      <Button
        variant="secondary"
        label={tx('trip_summary_save_photo_button')}
        width="100%"
        disabled={!canSave}
        containerStyle={styles.saveButton}
        onPress={handleSaveToPhotos}
      />
    </View>
  );
}
