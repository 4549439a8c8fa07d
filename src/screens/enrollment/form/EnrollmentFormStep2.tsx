import type { Control } from 'react-hook-form';
import { View } from 'react-native';

import { FormFieldDropDown, FormFieldInput } from '@/design-system/forms';
import { FormFieldNames, type FormFieldName } from '@/foundation/error-fields';
import { tx } from '@/localization';
import type { EnrollmentFormValues } from './enrollment-form';
import { styles, testIds } from './styles';
import { useEnrollmentFormStep2, type EnrollmentFormStep2Settings } from './useEnrollmentFormStep2';

export interface EnrollmentFormStep2Props extends EnrollmentFormStep2Settings {
  control: Control<EnrollmentFormValues>;
  onSubmitEditingHandler: (name: FormFieldName) => () => void;
}

/** Where somebody lives who joins. */
export function EnrollmentFormStep2({
  control,
  onSubmitEditingHandler,
  ...settings
}: EnrollmentFormStep2Props) {
  const home = useEnrollmentFormStep2(settings);
  const text = { control, isChipField: true, hasClearFocusButton: true, returnKeyType: 'next' } as const;
  return (
    <View style={styles.fields} testID={testIds.step2}>
      <FormFieldDropDown
        control={control}
        formName={FormFieldNames.country}
        label={tx('standard_country_of_residence_required')}
        dropDownItems={home.orderedCountriesDropdownList}
        preselectedItem={home.defaultIssueCountry}
        onSelect={home.onIssueCountrySelected}
        useWheel
      />
      <FormFieldInput
        {...text}
        formName={FormFieldNames.streetAddress1}
        label={tx('standard_address_line_1_required')}
        fieldRequiredErrorMessage={tx('enrollment_address1_required_error_message')}
        maxLength={35}
        autoComplete="street-address"
        onSubmitEditing={onSubmitEditingHandler(FormFieldNames.streetAddress1)}
      />
      <FormFieldInput
        {...text}
        formName={FormFieldNames.streetAddress2}
        label={`${tx('standard_address_line_2')} ${tx('additional_info_header_optional')}`}
        isOptional
        maxLength={35}
        autoComplete="address-line2"
        onSubmitEditing={onSubmitEditingHandler(FormFieldNames.streetAddress2)}
      />
      <FormFieldInput
        {...text}
        formName={FormFieldNames.city}
        label={tx('standard_city_required')}
        fieldRequiredErrorMessage={tx('enrollment_city_required_error_message')}
        maxLength={25}
        autoComplete="postal-address-locality"
        onSubmitEditing={onSubmitEditingHandler(FormFieldNames.city)}
      />
      {home.showStateProvinceDropdown && (
        <FormFieldDropDown
          control={control}
          formName={FormFieldNames.state}
          label={tx('profile_edit_member_info_general_subdivision_title')}
          dropDownItems={home.statesAndProvincesDropdownList}
          preselectedItem={home.preselectedState}
          useWheel
        />
      )}
      {home.shouldShowPostalCode && (
        <FormFieldInput
          {...text}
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
