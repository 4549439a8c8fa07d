/*
 * Draws the first field of the lookup form, whose label, hint, keyboard and test id depend on the
 * chosen way to search. Props are spread from general to specific: shared defaults, then the
 * settings of the variant, then what the caller passes. Later ones win, so the caller can override
 * any setting.
 */
import { PhoneInput } from '@/design-system';
import { ClearableInput, type ClearableInputProps } from '@/design-system/forms/ClearableInput';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import type { LookUpVariant } from './find-rental';
import { LookUpCurrentRentalTestIDs } from './styles';

interface IdentifierFieldProps extends ClearableInputProps {
  variant: LookUpVariant;
}

/** The field for what the rental is found by. */
export const IdentifierField = ({ variant, ...field }: IdentifierFieldProps) => (
  <ClearableInput
    returnKeyType="next"
    clearIcon={{ name: 'x2', size: IconSize.large, color: Colors.primary1 }}
    {...settingsOf(variant)}
    {...field}
  />
);

/**
 * There is no default case, so under strict checks a new variant without settings fails to
 * compile.
 */
function settingsOf(variant: LookUpVariant): ClearableInputProps {
  switch (variant) {
    case 'phone':
      // Only this variant replaces the input component; the other two leave that choice to
      // ClearableInput.
      return {
        input: PhoneInput,
        label: tx('lookup_rental_phone'),
        helperMessage: tx('lookup_rental_phone_disclaimer'),
        testID: LookUpCurrentRentalTestIDs.phoneInput,
      };
    case 'email':
      return {
        label: tx('lookup_rental_email'),
        helperMessage: tx('lookup_rental_email_disclaimer'),
        keyboardType: 'email-address',
        autoCapitalize: 'none',
        autoCorrect: false,
        // As long as an address can be.
        maxLength: 254,
        testID: LookUpCurrentRentalTestIDs.emailInput,
      };
    case 'rentalAgreementNumber':
      return {
        label: tx('lookup_rental_confirmation'),
        autoCapitalize: 'none',
        autoCorrect: false,
        testID: LookUpCurrentRentalTestIDs.raInput,
      };
  }
}
