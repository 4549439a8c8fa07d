/*
 * Renders what identifies a licence: the issuing country, the issuing authority and the number.
 * The chosen country goes to licence.onIssueCountrySelected, and `licence` then tells whether the
 * authority is a dropdown, a field that waits for its list, or not shown at all. The number is
 * there in each of these cases and comes last.
 */
import type { Control } from 'react-hook-form';

import { AwaitedField } from '@/components/DriverLicenceForm/AwaitedField';
import type { useDriverDetailsForm } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import { FormFieldDropDown, FormFieldInput, type FormFieldInputProps } from '@/design-system/forms';
import { tx } from '@/localization';
import type { DriverForm } from './driver-form';

/**
 * Both picked props end up on the number input, the one field here that is typed into, so the
 * screen around it decides what the return key does.
 */
interface LicenceFieldsProps
  extends Pick<FormFieldInputProps<DriverForm>, 'returnKeyType' | 'onSubmitEditing'> {
  control: Control<DriverForm>;
  /** What the country of the licence asks for. */
  licence: ReturnType<typeof useDriverDetailsForm>;
  /** Where the licence was issued, when that is known. */
  issuingState?: string;
}

/** Asks whose licence it is: a country, an authority and a number name one driver. */
export function LicenceFields({ control, licence, issuingState, ...returnKey }: LicenceFieldsProps) {
  // The preselected authority is looked up among these by its exact value. With issuingState 'NY'
  // an option of value 'NY' is found; an unknown or missing state preselects nothing.
  const authorities = licence.issuingAuthorityOptions;
  // Shared by the dropdown and the awaited field, so that the label stays the same when one
  // replaces the other.
  const authorityLabel = tx('standard_issuing_authority_required');
  return (
    <>
      <FormFieldDropDown
        control={control}
        formName="issuingCountry"
        label={tx('standard_issuing_country_required')}
        dropDownItems={licence.orderedCountriesDropdownList}
        preselectedItem={licence.defaultIssueCountry}
        errorMessage={tx('check_in_country_of_residence_required_error_message')}
        onSelect={licence.onIssueCountrySelected}
        useWheel
      />
      {licence.showIssuingAuthorityDropdown ? (
        <FormFieldDropDown
          control={control}
          formName="issuingAuthority"
          label={authorityLabel}
          dropDownItems={authorities}
          preselectedItem={authorities.find(({ value }) => value === issuingState)}
          errorMessage={tx('check_in_state_is_required_error_message')}
          useWheel
        />
      ) : (
        licence.awaitsAuthority && (
          <AwaitedField
            control={control}
            formName="awaitedAuthority"
            label={authorityLabel}
            country={licence}
          />
        )
      )}
      <FormFieldInput
        {...returnKey}
        control={control}
        formName="driverLicenseNumber"
        label={tx('standard_drivers_license_required')}
        fieldRequiredErrorMessage={tx('check_in_drivers_license_required_error_message')}
        maxLength={25}
        isChipField
        hasClearButton
        autoCapitalize="characters"
        autoCorrect={false}
      />
    </>
  );
}
