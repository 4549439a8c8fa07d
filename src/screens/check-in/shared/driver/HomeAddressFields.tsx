/*
 * Renders the address part of a driver's form: country of residence, two address lines and city,
 * then a state and a postal code where the selected country calls for them. A chosen country goes
 * to home.onIssueCountrySelected, and what `home` holds afterwards decides which of the later
 * fields appear. The values live in the form behind `driver`, so nothing is stored here. While a
 * country has no list of states but home.awaitsStates is set, an AwaitedField takes the place of
 * the dropdown under a form name of its own.
 */
import { AwaitedField } from '@/components/DriverLicenceForm/AwaitedField';
import { DriverText } from '@/components/DriverLicenceForm/DriverInputs';
import type { useDriverDetailsForm } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import { FormFieldDropDown, type DropDownItem } from '@/design-system/forms';
import { tx } from '@/localization';
import { validateZipCode } from './driver-rules';
import type { DriverFormControls } from './useDriverForm';

/**
 * PersonalDetails extends these props and spreads them on as they are, so a member added here
 * becomes one of its props too.
 */
export interface HomeAddressFieldsProps {
  driver: DriverFormControls;
  /** What the country of residence asks for. */
  home: ReturnType<typeof useDriverDetailsForm>;
  /** The state of the address on file. */
  startState?: DropDownItem;
  /** That state while the server hides it. It stands there as it is until somebody takes it away. */
  maskedState?: string;
  /**
   * Reaches only the state dropdown, as its onChipStateChange. While the awaited field or no state
   * at all is rendered, nothing here calls it.
   */
  onMaskedStateChange?: (isShown: boolean) => void;
}

/** Asks for what an address in the chosen country consists of. */
export function HomeAddressFields({
  driver,
  home,
  startState,
  maskedState,
  onMaskedStateChange,
}: HomeAddressFieldsProps) {
  // The dropdowns and the awaited field take the bare control, while DriverText wants the whole
  // driver object.
  const { control } = driver;
  // Undefined until a country is selected. The three-letter code matters below: 'USA' brings up
  // the numeric keyboard for the postal code, while a two-letter code would fail that comparison.
  // As the key of the state dropdown it also makes React mount a new one when the country changes.
  const country = home.selectedCountry?.country_iso3_code;
  return (
    <>
      <FormFieldDropDown
        control={control}
        formName="countryOfResidence"
        label={tx('standard_country_of_residence_required')}
        dropDownItems={home.orderedCountriesDropdownList}
        preselectedItem={home.defaultIssueCountry}
        errorMessage={tx('check_in_country_of_residence_required_error_message')}
        onSelect={home.onIssueCountrySelected}
        useWheel
      />
      <DriverText
        form={driver}
        formName="addressOne"
        label={tx('standard_address_line_1_required')}
        fieldRequiredErrorMessage={tx('check_in_address1_required_error_message')}
        maxLength={35}
        autoComplete="street-address"
      />
      <DriverText
        form={driver}
        formName="addressTwo"
        label={`${tx('standard_address_line_2')} ${tx('standard_optional_field')}`}
        isOptional
        maxLength={35}
        autoComplete="address-line2"
      />
      <DriverText
        form={driver}
        formName="city"
        label={tx('standard_city_required')}
        fieldRequiredErrorMessage={tx('check_in_city_required_error_message')}
        maxLength={25}
        autoComplete="postal-address-locality"
      />
      {home.statesAndProvincesDropdownList.length > 0 ? (
        <FormFieldDropDown
          // Another country begins anew, with its own list or the hidden state.
          key={country}
          control={control}
          formName="state"
          label={tx('standard_state_required')}
          dropDownItems={home.statesAndProvincesDropdownList}
          preselectedItem={startState}
          errorMessage={tx('check_in_state_is_required_error_message')}
          isChipField={maskedState !== undefined}
          chipFieldContent={maskedState}
          onChipStateChange={onMaskedStateChange}
          useWheel
        />
      ) : (
        home.awaitsStates && (
          <AwaitedField
            control={control}
            formName="awaitedState"
            label={tx('standard_state_required')}
            country={home}
          />
        )
      )}
      {home.shouldShowPostalCode && (
        <DriverText
          form={driver}
          formName="zipCode"
          label={tx('standard_postal_code_required')}
          fieldRequiredErrorMessage={tx('check_in_postal_code_required_error_message')}
          validate={validateZipCode}
          maxLength={10}
          // Elsewhere they can have letters.
          keyboardType={country === 'USA' ? 'numeric' : 'default'}
          autoComplete="postal-code"
        />
      )}
    </>
  );
}
