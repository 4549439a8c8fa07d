/*
 * Renders the fields for the person and the driver's licence, either as a full form or, in
 * restricted mode, mostly as plain text. A hook works out from the form and settings which licence
 * fields the issuing country calls for; this component turns the answers into inputs. The
 * authority and expiry fields are built once, ahead of the branch, as both modes keep them
 * editable. Values and errors live in the form that the caller passes in.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { AwaitedField } from '@/components/DriverLicenceForm/AwaitedField';
import { DriverDate, DriverText } from '@/components/DriverLicenceForm/DriverInputs';
import { FormFieldDropDown, FormTextField, validateFormDate } from '@/design-system/forms';
import { parseFormDate } from '@/foundation/dates';
import { FormFieldNames } from '@/foundation/error-fields';
import { addRequiredToString } from '@/foundation/texts';
import { tx, type TextKey } from '@/localization';
import { styles, testIds } from './styles';
import type { EnrollmentForm } from './useEnrollmentForm';
import { useEnrollmentFormStep1, type EnrollmentFormStep1Settings } from './useEnrollmentFormStep1';

/**
 * The remaining settings go to the hook untouched, so whatever it needs beyond the form has to be
 * passed in by the page.
 */
interface EnrollmentFormStep1Props extends EnrollmentFormStep1Settings {
  /** The server knows the person: only what changes with a new licence can be edited. */
  restrictedEditMode?: boolean;
}

/** Who joins, and the driver's licence. */
export function EnrollmentFormStep1({ restrictedEditMode = false, ...settings }: EnrollmentFormStep1Props) {
  const { form } = settings;
  const licence = useEnrollmentFormStep1(settings);

  const authorityLabel = tx('standard_issuing_authority_required');
  // One of three things: a list to choose from, a placeholder field while the authorities are
  // awaited, or nothing. The placeholder has a form name of its own, 'awaitedAuthority', so it
  // does not stand in for a chosen authority.
  const authority = licence.showIssuingAuthorityDropdown ? (
    <FormFieldDropDown
      control={form.control}
      formName={FormFieldNames.issuingAuthority}
      label={authorityLabel}
      dropDownItems={licence.issuingAuthorityOptions}
      preselectedItem={licence.defaultIssuingAuthority}
      useWheel
    />
  ) : (
    licence.awaitsAuthority && (
      <AwaitedField
        control={form.control}
        formName="awaitedAuthority"
        label={authorityLabel}
        country={licence}
      />
    )
  );
  // A date in the past and an entry that is no date get the same message; a missing one gets its
  // own.
  const expirationDate = licence.shouldShowExpirationDate && (
    <DriverDate
      form={form}
      formName={FormFieldNames.expirationDate}
      label={tx('standard_expiration_date_required_field')}
      validate={validateFormDate({
        defaultErrorMessage: tx('enroll_dl_exp_date_required_error_message'),
        invalidFormType: tx('check_in_dl_exp_date_invalid_error_message'),
        dateInPast: tx('check_in_dl_exp_date_invalid_error_message'),
      })}
    />
  );

  // Name, issuing country, licence number, issue date and birth date are shown as text here. As
  // the country cannot be picked, the hook's handler for a new country is not wired up in this
  // mode.
  if (restrictedEditMode) {
    return (
      <View style={styles.fields} testID={testIds.step1}>
        <Fact form={form} name="firstName" label="standard_first_name_required_field" />
        <Fact form={form} name="lastName" label="standard_last_name_required_field" />
        <Fact form={form} name="licenseIssuedBy" label="enroll_license_issued_by" />
        {authority}
        <Fact form={form} name="driversLicense" label="standard_drivers_license_required" />
        {licence.shouldShowIssueDate && (
          <Fact form={form} name="issueDate" label="standard_issue_date_field" />
        )}
        {expirationDate}
        <Fact form={form} name="dateOfBirth" label="enroll_birth" />
      </View>
    );
  }
  // Names are measured without outer blanks: ' A ' counts as 1 and is refused, 'Li' counts as 2
  // and passes. The check yields true or the message to show. The birth date is marked as the last
  // input, so a field added below it has to take over that mark.
  return (
    <View style={styles.fields} testID={testIds.step1}>
      <DriverText
        form={form}
        formName={FormFieldNames.firstName}
        label={tx('standard_first_name_required_field')}
        fieldRequiredErrorMessage={tx('enroll_first_name_required_error_message')}
        validate={name => name.trim().length > 1 || tx('enroll_first_name_min_length_error_message')}
        maxLength={35}
        autoComplete="off"
        autoCorrect={false}
      />
      <DriverText
        form={form}
        formName={FormFieldNames.lastName}
        label={tx('standard_last_name_required_field')}
        fieldRequiredErrorMessage={tx('enroll_last_name_required_error_message')}
        validate={name => name.trim().length > 1 || tx('enroll_last_name_min_length_error_message')}
        maxLength={26}
        autoComplete="off"
        autoCorrect={false}
      />
      <FormFieldDropDown
        control={form.control}
        formName={FormFieldNames.licenseIssuedBy}
        label={addRequiredToString(tx('enroll_license_issued_by'))}
        dropDownItems={licence.orderedCountriesDropdownList}
        preselectedItem={licence.defaultIssueCountry}
        onSelect={licence.onIssueCountrySelected}
        useWheel
      />
      {authority}
      <DriverText
        form={form}
        formName={FormFieldNames.driversLicense}
        label={tx('standard_drivers_license_required')}
        fieldRequiredErrorMessage={tx('enroll_drivers_license_required_error_message')}
        maxLength={25}
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
      />
      {licence.shouldShowIssueDate && (
        <DriverDate
          form={form}
          formName={FormFieldNames.issueDate}
          label={tx('standard_issue_date_field')}
          validate={validatePastDate(
            'enroll_dl_issue_date_required_error_message',
            'check_in_dl_issue_date_invalid_error_message',
          )}
        />
      )}
      {expirationDate}
      <DriverDate
        form={form}
        formName={FormFieldNames.dateOfBirth}
        label={tx('enroll_birth')}
        validate={validatePastDate(
          'enroll_date_of_birth_required_error_message',
          'check_in_date_of_birth_invalid_error_message',
        )}
        lastFormInput
      />
    </View>
  );
}

/**
 * For dates that must lie behind us, such as birth and issue. It takes text keys and looks them up
 * when called, during render, and uses the second one both for a malformed date and for one in the
 * future.
 */
const validatePastDate = (missing: TextKey, wrong: TextKey) =>
  validateFormDate({
    shouldBeFutureDate: false,
    defaultErrorMessage: tx(missing),
    invalidFormType: tx(wrong),
    dateInFuture: tx(wrong),
  });

interface FactProps {
  form: EnrollmentForm;
  /**
   * Names of form fields, so a fact shows what the form holds and not a copy.
   */
  name: 'firstName' | 'lastName' | 'licenseIssuedBy' | 'driversLicense' | 'issueDate' | 'dateOfBirth';
  label: TextKey;
}

/** What the server knows of the person, as it came. */
function Fact({ form, name, label }: FactProps) {
  // Follows this one field, so the text changes when the form is filled or reset later. Strings
  // are shown as they are; other values are taken for dates and go through the date formatter.
  const value = useWatch({ control: form.control, name });
  return (
    <FormTextField label={tx(label)} content={typeof value === 'string' ? value : parseFormDate(value)} />
  );
}
