/*
 * Draws the fields of a driver's licence from the form object it is given and reports every touch
 * back to it. The chosen country decides whether an issuing authority and an issue date are asked
 * for. The keyboard leads from the number to the issue date, if there is one, and on to the expiry
 * date. Both picker wheels sit at the end of the tree, and the single value openWheel lets at most
 * one of them show.
 */
import { useRef } from 'react';
import { useController } from 'react-hook-form';
import { View } from 'react-native';

import { Dropdown, Text, type TextInputHandle } from '@/design-system';
import { ClearableInput } from '@/design-system/forms/ClearableInput';
import { addRequiredToString } from '@/foundation/texts';
import { tx, type TextKey } from '@/localization';
import { DateFormField } from './DateFormField';
import { asksForIssueDate, type DateName } from './licence-form';
import { styles } from './styles';
import type { DriversLicenseForm } from './useDriversLicenseForm';

export function EditDriversLicenseForm({ form }: { form: DriversLicenseForm }) {
  const { issuer, openWheel } = form;
  // Each ref holds the first box of its date, which is the month or the day depending on the
  // region.
  const firstIssueBox = useRef<TextInputHandle>(null);
  const firstExpiryBox = useRef<TextInputHandle>(null);
  const focusExpiryDate = () => firstExpiryBox.current?.focus();
  // Decides both whether the issue date is drawn and where the number field leads. The two have to
  // agree: with the field absent its ref is null, and the focus would go nowhere.
  const hasIssueDate = asksForIssueDate(issuer);

  // The dropdowns pass their visible title through required but keep the plain text as
  // accessibility label. A missing authority shows its error without waiting for a touch, yet
  // stays quiet while missingStates is set.
  return (
    <View style={styles.fields}>
      <Text variant="bodySm">{tx('gdpr_my_profile')}</Text>
      <Dropdown
        title={required('profile_edit_country_title')}
        accessibilityLabel={tx('profile_edit_country_title')}
        label={issuer.countryName}
        width="100%"
        useExternalContainer
        open={openWheel === 'country'}
        setOpen={form.onPressCountryOpen}
      />
      {issuer.asksForAuthority && (
        <Dropdown
          title={required('profile_edit_issuing_authority_title')}
          accessibilityLabel={tx('profile_edit_issuing_authority_title')}
          label={issuer.authority?.label}
          width="100%"
          useExternalContainer
          // While the list loads, the choice may still come by itself.
          errorMessage={
            issuer.authority || issuer.missingStates ? '' : tx('check_in_state_is_required_error_message')
          }
          open={openWheel === 'authority'}
          setOpen={form.onPressAuthorityOpen}
        />
      )}
      <NumberField
        form={form}
        onSubmitEditing={() => (hasIssueDate ? firstIssueBox.current?.focus() : focusExpiryDate())}
      />
      {hasIssueDate && (
        <DateField
          form={form}
          name="licenseIssueDate"
          label="profile_edit_license_issue_date"
          firstBoxRef={firstIssueBox}
          focusNext={focusExpiryDate}
        />
      )}
      <DateField
        form={form}
        name="licenseExpirationDate"
        label="profile_edit_license_expiration_date_title"
        firstBoxRef={firstExpiryBox}
      />

      <Dropdown.WheelPickerModal
        isVisible={openWheel === 'country'}
        title={tx('profile_edit_country_title')}
        wheelProps={{
          selectedIndex: issuer.countryIndex,
          options: form.countries.map(country => ({ value: country, label: country.country_name })),
          onValueChange: form.onCountrySelected,
        }}
        onDonePress={form.onPressDoneCountry}
      />
      <Dropdown.WheelPickerModal
        isVisible={openWheel === 'authority'}
        title={tx('profile_edit_issuing_authority_title')}
        wheelProps={{
          selectedIndex: issuer.authorityIndex,
          options: issuer.authorityOptions,
          onChange: form.handleSetIssuingAuthorityValue,
        }}
        onDonePress={form.onPressDoneAuthority}
      />
    </View>
  );
}

const required = (key: TextKey) => addRequiredToString(tx(key));

/**
 * Clearing goes through field.onChange with an empty string, so the form takes it for an edit like
 * any other.
 */
function NumberField({ form, onSubmitEditing }: { form: DriversLicenseForm; onSubmitEditing: () => void }) {
  // The error needs two things: a fault in form.faults and a field that react-hook-form has marked
  // invalid. A fault alone disables the save button but does not yet mark the field.
  const { field, fieldState } = useController({ control: form.control, name: 'licenseNumber' });
  return (
    <ClearableInput
      ref={field.ref}
      label={required('profile_edit_license_number_title')}
      value={field.value}
      onChangeText={field.onChange}
      onClear={() => field.onChange('')}
      onBlur={field.onBlur}
      error={fieldState.invalid && form.faults.has('licenseNumber')}
      autoCapitalize="characters"
      autoCorrect={false}
      returnKeyType="next"
      onSubmitEditing={onSubmitEditing}
    />
  );
}

/**
 * Leaving out focusNext makes a date the last stop: the keyboard then closes after its year.
 */
interface DateFieldProps {
  form: DriversLicenseForm;
  name: DateName;
  label: TextKey;
  firstBoxRef: React.Ref<TextInputHandle>;
  focusNext?: () => void;
}

/**
 * The form hears by name which date got the focus, so it can treat a date from the profile
 * differently once the member starts on it. The focus props pass through unchanged.
 */
function DateField({ form, name, label, ...focus }: DateFieldProps) {
  // Unlike in NumberField, field.ref is not passed on; the focus reaches a date through
  // firstBoxRef.
  const { field, fieldState } = useController({ control: form.control, name });
  return (
    <DateFormField
      {...focus}
      label={required(label)}
      value={field.value}
      onChange={field.onChange}
      onFocus={() => form.startDate(name)}
      error={fieldState.invalid && form.faults.has(name)}
    />
  );
}
