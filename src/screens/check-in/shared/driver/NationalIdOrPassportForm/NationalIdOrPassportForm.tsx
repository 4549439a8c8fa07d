/*
 * Renders the section for a second document: country of origin, a read-only kind, number and
 * expiration date. Selecting a country runs through useNationalIdOrPassportForm, which settles the
 * kind, reports it to the surrounding form by driver.setIdType and empties number and date when
 * the kind changes. Details on file are handed to the number and date fields.
 */
import { DriverDate, DriverText } from '@/components/DriverLicenceForm/DriverInputs';
import type { CountryItem } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import { FormFieldDropDown, FormFieldInput } from '@/design-system/forms';
import { tx } from '@/localization';
import { FormSection } from '../DriverFields';
import type { DriverFormControls } from '../useDriverForm';
import { styles } from './styles';
import { useNationalIdOrPassportForm } from './useNationalIdOrPassportForm';

interface NationalIdOrPassportFormProps {
  /** The form around it, which gets to know the kind of the ID. */
  driver: DriverFormControls;
  /**
   * Serves both as the dropdown's items and as the hook's lookup table, so a country that can be
   * chosen can also be matched with the branch by either of its codes.
   */
  orderedCountriesDropdownList: readonly CountryItem[];
}

/** Asks for the ID that some branches want to see beside the licence. A part of the driver's form. */
export function NationalIdOrPassportForm({
  driver,
  orderedCountriesDropdownList,
}: NationalIdOrPassportFormProps) {
  const { control, form } = driver;
  // The hook gets two functions instead of the form, which lets its test pass plain mocks.
  const id = useNationalIdOrPassportForm({
    orderedCountriesDropdownList,
    resetField: form.resetField,
    onIdTypeChange: driver.setIdType,
  });

  // The kind is displayed from id.isPassport and not from a form value. Before the first selection
  // isPassport is false, so the text is that of a national ID.
  return (
    <FormSection title={tx('check_in_national_id_passport_field_title')}>
      <FormFieldDropDown
        control={control}
        formName="nationalPassportCountryOfOrigin"
        label={tx('check_in_country_of_origin_field_label')}
        dropDownItems={orderedCountriesDropdownList}
        preselectedItem={id.defaultIssueCountryItem}
        onSelect={id.onNationalPassportCountrySelect}
        useWheel
      />
      <FormFieldInput
        control={control}
        formName="nationalPassportIDType"
        label={tx('check_in_id_type_field_label')}
        customContent={tx(id.isPassport ? 'check_in_id_type_passport' : 'check_in_id_type_national_id')}
        disabled
        style={styles.readOnly}
      />
      <DriverText
        form={driver}
        formName="nationalPassportIdNumber"
        label={tx('check_in_id_number_field_label')}
        fieldRequiredErrorMessage={tx('check_in_id_number_required_error_message')}
        validate={id.validateIdMaxChars}
        customContent={id.nationalIdDetails?.id_number}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <DriverDate
        form={driver}
        formName="nationalPassportExpirationDate"
        label={tx('standard_expiration_date_required_field')}
        validate={id.validateExpirationDate}
        preFilledDate={id.nationalIdDetails?.expiration_date}
      />
    </FormSection>
  );
}
