/*
 * Renders the address fields: country, two street lines, city, and, where the country calls for
 * them, state and postal code. Values live in the form that the caller owns, while a hook derives
 * from it the lists, the preselected entries and which of the optional fields appear. Picking a
 * country goes back to that hook, so the fields below it can change with the choice.
 */
import { View } from 'react-native';

import { AwaitedField } from '@/components/DriverLicenceForm/AwaitedField';
import { DriverText } from '@/components/DriverLicenceForm/DriverInputs';
import { FormFieldDropDown } from '@/design-system/forms';
import { FormFieldNames } from '@/foundation/error-fields';
import { tx } from '@/localization';
import { styles, testIds } from './styles';
import type { EnrollmentForm } from './useEnrollmentForm';
import { useEnrollmentFormStep2 } from './useEnrollmentFormStep2';

/** Where somebody lives who joins. */
export function EnrollmentFormStep2({ form }: { form: EnrollmentForm }) {
  // The whole result is also handed to the awaited field as its country, so what that component
  // reads there has to stay part of what the hook returns.
  const home = useEnrollmentFormStep2(form);
  // The state has three forms: a list once there are states to choose from, a placeholder named
  // 'awaitedState' while they are awaited, and otherwise no field. The second street line is the
  // one text field that may stay empty; the others bring a message for when they are missing.
  return (
    <View style={styles.fields} testID={testIds.step2}>
      <FormFieldDropDown
        control={form.control}
        formName={FormFieldNames.country}
        label={tx('standard_country_of_residence_required')}
        dropDownItems={home.orderedCountriesDropdownList}
        preselectedItem={home.defaultIssueCountry}
        onSelect={home.onIssueCountrySelected}
        useWheel
      />
      <DriverText
        form={form}
        formName={FormFieldNames.streetAddress1}
        label={tx('standard_address_line_1_required')}
        fieldRequiredErrorMessage={tx('enrollment_address1_required_error_message')}
        maxLength={35}
        autoComplete="street-address"
      />
      <DriverText
        form={form}
        formName={FormFieldNames.streetAddress2}
        label={`${tx('standard_address_line_2')} ${tx('additional_info_header_optional')}`}
        isOptional
        maxLength={35}
        autoComplete="address-line2"
      />
      <DriverText
        form={form}
        formName={FormFieldNames.city}
        label={tx('standard_city_required')}
        fieldRequiredErrorMessage={tx('enrollment_city_required_error_message')}
        maxLength={25}
        autoComplete="postal-address-locality"
      />
      {home.showStateProvinceDropdown ? (
        <FormFieldDropDown
          control={form.control}
          formName={FormFieldNames.state}
          label={tx('profile_edit_member_info_general_subdivision_title')}
          dropDownItems={home.statesAndProvincesDropdownList}
          preselectedItem={home.preselectedState}
          useWheel
        />
      ) : (
        home.awaitsStates && (
          <AwaitedField
            control={form.control}
            formName="awaitedState"
            label={tx('profile_edit_member_info_general_subdivision_title')}
            country={home}
          />
        )
      )}
      {home.shouldShowPostalCode && (
        <DriverText
          form={form}
          formName={FormFieldNames.zipCode}
          label={tx('standard_postal_code_required')}
          fieldRequiredErrorMessage={tx('enrollment_postal_code_required_error_message')}
          maxLength={10}
          autoComplete="postal-code"
          autoCapitalize="characters"
          returnKeyType="done"
        />
      )}
    </View>
  );
}
