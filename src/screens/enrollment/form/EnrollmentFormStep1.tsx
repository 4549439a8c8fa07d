import { useWatch, type Control, type UseFormResetField } from 'react-hook-form';
import { View } from 'react-native';

import {
  FormDate,
  FormFieldDropDown,
  FormFieldInput,
  FormTextField,
  validateFormDate,
} from '@/design-system/forms';
import { getStringDateFormat, parseFormDate } from '@/foundation/dates';
import { FormFieldNames, type FormFieldName } from '@/foundation/error-fields';
import { addRequiredToString } from '@/foundation/texts';
import { tx, type TextKey } from '@/localization';
import type { EnrollmentFormValues } from './enrollment-form';
import { styles, testIds } from './styles';
import { useEnrollmentFormStep1, type EnrollmentFormStep1Settings } from './useEnrollmentFormStep1';

export interface EnrollmentFormStep1Props extends EnrollmentFormStep1Settings {
  control: Control<EnrollmentFormValues>;
  resetField: UseFormResetField<EnrollmentFormValues>;
  onSubmitEditingHandler: (name: FormFieldName) => () => void;
  /** The server knows the person: only what changes with a new licence can be edited. */
  restrictedEditMode?: boolean;
}

/** Who joins, and the driver's licence. */
export function EnrollmentFormStep1({
  control,
  onSubmitEditingHandler,
  restrictedEditMode = false,
  ...settings
}: EnrollmentFormStep1Props) {
  const licence = useEnrollmentFormStep1(settings);
  const text = {
    control,
    isChipField: true,
    hasClearFocusButton: true,
    autoComplete: 'off',
    autoCorrect: false,
    returnKeyType: 'next',
  } as const;

  const authority = licence.showIssuingAuthorityDropdown && (
    <FormFieldDropDown
      control={control}
      formName={FormFieldNames.issuingAuthority}
      label={tx('standard_issuing_authority_required')}
      dropDownItems={licence.issuingAuthorityOptions}
      preselectedItem={licence.defaultIssuingAuthority}
      useWheel
    />
  );
  const expirationDate = licence.shouldShowExpirationDate && (
    <DateField
      control={control}
      name={FormFieldNames.expirationDate}
      label="standard_expiration_date_required_field"
      missing="enroll_dl_exp_date_required_error_message"
      wrong="check_in_dl_exp_date_invalid_error_message"
      isInFuture
      onSubmitEditing={onSubmitEditingHandler(FormFieldNames.expirationDate)}
    />
  );

  if (restrictedEditMode) {
    return (
      <View style={styles.fields} testID={testIds.step1}>
        <Fact control={control} name="firstName" label="standard_first_name_required_field" />
        <Fact control={control} name="lastName" label="standard_last_name_required_field" />
        <Fact control={control} name="licenseIssuedBy" label="enroll_license_issued_by" />
        {authority}
        <Fact control={control} name="driversLicense" label="standard_drivers_license_required" />
        {licence.shouldShowIssueDate && (
          <Fact control={control} name="issueDate" label="standard_issue_date_field" />
        )}
        {expirationDate}
        <Fact control={control} name="dateOfBirth" label="enroll_birth" />
      </View>
    );
  }
  return (
    <View style={styles.fields} testID={testIds.step1}>
      <FormFieldInput
        {...text}
        formName={FormFieldNames.firstName}
        label={tx('standard_first_name_required_field')}
        fieldRequiredErrorMessage={tx('enroll_first_name_required_error_message')}
        validate={name => name.trim().length > 1 || tx('enroll_first_name_min_length_error_message')}
        maxLength={35}
        onSubmitEditing={onSubmitEditingHandler(FormFieldNames.firstName)}
      />
      <FormFieldInput
        {...text}
        formName={FormFieldNames.lastName}
        label={tx('standard_last_name_required_field')}
        fieldRequiredErrorMessage={tx('enroll_last_name_required_error_message')}
        validate={name => name.trim().length > 1 || tx('enroll_last_name_min_length_error_message')}
        maxLength={26}
        onSubmitEditing={onSubmitEditingHandler(FormFieldNames.lastName)}
      />
      <FormFieldDropDown
        control={control}
        formName={FormFieldNames.licenseIssuedBy}
        label={addRequiredToString(tx('enroll_license_issued_by'))}
        dropDownItems={licence.orderedCountriesDropdownList}
        preselectedItem={licence.defaultIssueCountry}
        onSelect={licence.onIssueCountrySelected}
        useWheel
      />
      {authority}
      <FormFieldInput
        {...text}
        formName={FormFieldNames.driversLicense}
        label={tx('standard_drivers_license_required')}
        fieldRequiredErrorMessage={tx('enroll_drivers_license_required_error_message')}
        maxLength={25}
        autoCapitalize="characters"
        onSubmitEditing={onSubmitEditingHandler(FormFieldNames.driversLicense)}
      />
      {licence.shouldShowIssueDate && (
        <DateField
          control={control}
          name={FormFieldNames.issueDate}
          label="standard_issue_date_field"
          missing="enroll_dl_issue_date_required_error_message"
          wrong="check_in_dl_issue_date_invalid_error_message"
          onSubmitEditing={onSubmitEditingHandler(FormFieldNames.issueDate)}
        />
      )}
      {expirationDate}
      <DateField
        control={control}
        name={FormFieldNames.dateOfBirth}
        label="enroll_birth"
        missing="enroll_date_of_birth_required_error_message"
        wrong="check_in_date_of_birth_invalid_error_message"
      />
    </View>
  );
}

interface DateFieldProps {
  control: Control<EnrollmentFormValues>;
  name: 'issueDate' | 'expirationDate' | 'dateOfBirth';
  label: TextKey;
  missing: TextKey;
  wrong: TextKey;
  isInFuture?: boolean;
  /** Leads on to the next field. The last one closes the keyboard. */
  onSubmitEditing?: () => void;
}

function DateField({
  control,
  name,
  label,
  missing,
  wrong,
  isInFuture = false,
  onSubmitEditing,
}: DateFieldProps) {
  return (
    <FormDate
      control={control}
      formName={name}
      label={`${tx(label)} ${tx('standard_date_required_format')}`}
      dateFormat={getStringDateFormat().stringForDateFormat}
      placeholder={{
        mm: tx('form_field_date_month_placeholder'),
        dd: tx('form_field_date_day_placeholder'),
        yyyy: tx('form_field_date_year_placeholder'),
      }}
      validate={validateFormDate({
        shouldBeFutureDate: isInFuture,
        defaultErrorMessage: tx(missing),
        invalidFormType: tx(wrong),
        dateInPast: tx(wrong),
        dateInFuture: tx(wrong),
      })}
      returnKeyType="next"
      lastFormInput={!onSubmitEditing}
      onSubmitEditing={onSubmitEditing}
    />
  );
}

interface FactProps {
  control: Control<EnrollmentFormValues>;
  name: 'firstName' | 'lastName' | 'licenseIssuedBy' | 'driversLicense' | 'issueDate' | 'dateOfBirth';
  label: TextKey;
}

/** What the server knows of the person, as it came. */
function Fact({ control, name, label }: FactProps) {
  const value = useWatch({ control, name });
  return (
    <FormTextField label={tx(label)} content={typeof value === 'string' ? value : parseFormDate(value)} />
  );
}
