/*
 * Draws the form that looks up receipts by last name and driver's licence. Both inputs are
 * controlled: their texts come from the parent, and each change goes back through the setters.
 */
import { useRef } from 'react';

import { Button, Text, TextInput, type TextInputHandle } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { SignInLink } from './SignInLink';
import { ReceiptSearchTestIDs, styles } from './styles';

interface ReceiptSearchProps {
  lastName: string;
  setLastName: (text: string) => void;
  driversLicense: string;
  setDriversLicense: (text: string) => void;
  /**
   * True while a field is empty or a search is running, as useGetAReceipt works it out.
   */
  shouldDisableCta: boolean;
  handleSearch: () => void;
  isLoading: boolean;
}

export function ReceiptSearch({
  lastName,
  setLastName,
  driversLicense,
  setDriversLicense,
  shouldDisableCta,
  handleSearch,
  isLoading,
}: ReceiptSearchProps) {
  // Null until the second field is mounted, hence the optional call on submit. The first field
  // does not blur on submit, so the keyboard stays up while the focus moves on.
  const driversLicenseRef = useRef<TextInputHandle>(null);
  return (
    <>
      <Text variant="bodySm" color={Colors.secondary7}>
        {tx('get_receipt_body_line_1')} {tx('get_receipt_body_line_2')}
      </Text>
      <SignInLink />
      <Text variant="bodyDisclaimer" color={Colors.secondary7}>
        {tx('get_receipt_required_copy')}
      </Text>
      <TextInput
        {...asTyped}
        label={tx('get_receipt_last_name')}
        value={lastName}
        onChangeText={setLastName}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => driversLicenseRef.current?.focus()}
        testID={ReceiptSearchTestIDs.lastNameInput}
      />
      <TextInput
        {...asTyped}
        ref={driversLicenseRef}
        label={tx('get_receipt_driver_license')}
        value={driversLicense}
        onChangeText={setDriversLicense}
        returnKeyType="done"
        testID={ReceiptSearchTestIDs.driversLicenseInput}
      />
      <Button
        label={tx('get_receipt_search')}
        width="100%"
        disabled={shouldDisableCta}
        loading={isLoading}
        containerStyle={styles.searchButton}
        onPress={handleSearch}
        testID={ReceiptSearchTestIDs.searchButton}
      />
    </>
  );
}

/**
 * Names and licence numbers are searched as typed, so the keyboard should not capitalise, correct
 * or fill them in. The const assertion keeps 'none' and 'off' as literal types instead of widening
 * them to string.
 */
const asTyped = { autoCapitalize: 'none', autoCorrect: false, autoComplete: 'off' } as const;
