import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/design-system';
import {
  FormDate,
  FormFieldInput,
  FormTextField,
  type FormDateProps,
  type FormFieldInputProps,
} from '@/design-system/forms';
import { getStringDateFormat } from '@/foundation/dates';
import { tx } from '@/localization';
import type { DriverFieldName, DriverForm } from './driver-form';
import { formatBirthDate } from './driver-on-file';
import type { DriverOnFile } from './driver-payloads';
import { validateEmail, validatePhone } from './driver-rules';
import { styles } from './styles';
import type { DriverFormControls } from './useDriverForm';

interface FormSectionProps {
  title: string;
  /** Below the title, with the mark of required fields. */
  text?: string;
  children: ReactNode;
}

/** Fields that belong together. */
export function FormSection({ title, text, children }: FormSectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.sectionTop}>
        <Text variant="bodyLgBold" accessibilityRole="header">
          {title}
        </Text>
        {text ? (
          <>
            <Text>{text}</Text>
            <Text variant="bodySm">{tx('standard_required_title')}</Text>
          </>
        ) : null}
      </View>
      {children}
    </View>
  );
}

type TextName = {
  [Name in DriverFieldName]: DriverForm[Name] extends string ? Name : never;
}[DriverFieldName];

interface DriverTextProps extends Omit<FormFieldInputProps<DriverForm, TextName>, 'control'> {
  driver: DriverFormControls;
}

/** Folds around what is on file or typed. */
export function DriverText({ driver, ...settings }: DriverTextProps) {
  return (
    <FormFieldInput
      control={driver.control}
      isChipField
      hasClearButton
      returnKeyType="next"
      onSubmitEditing={driver.onSubmitEditingHandler(settings.formName)}
      {...settings}
    />
  );
}

type DateName = 'expirationDate' | 'issueDate' | 'dateOfBirth' | 'nationalPassportExpirationDate';

interface DriverDateProps
  extends Pick<FormDateProps<DriverForm, DateName>, 'formName' | 'label' | 'validate' | 'preFilledDate'> {
  driver: DriverFormControls;
}

export function DriverDate({ driver, formName, label, ...settings }: DriverDateProps) {
  const { standardDateFormat, stringForDateFormat } = getStringDateFormat();
  return (
    <FormDate
      {...settings}
      control={driver.control}
      formName={formName}
      label={`${label} ${standardDateFormat}`}
      dateFormat={stringForDateFormat}
      placeholder={{
        mm: tx('form_field_date_month_placeholder'),
        dd: tx('form_field_date_day_placeholder'),
        yyyy: tx('form_field_date_year_placeholder'),
      }}
      returnKeyType="next"
      onSubmitEditing={driver.onSubmitEditingHandler(formName)}
    />
  );
}

/** It can't be changed here. */
export function BirthDate({ driverInfo }: { driverInfo: DriverOnFile | undefined }) {
  return (
    <FormTextField
      label={`${tx('check_in_date_of_birth')} ${getStringDateFormat().standardDateFormat}`}
      content={formatBirthDate(driverInfo)}
    />
  );
}

/** How to reach the driver. */
export function ContactFields({ driver }: { driver: DriverFormControls }) {
  return (
    <>
      <DriverText
        driver={driver}
        formName="emailAddress"
        label={tx('standard_email_address_required')}
        placeholder={tx('reservation_driver_info_email_placeholder')}
        fieldRequiredErrorMessage={tx('check_in_email_required_error_message')}
        validate={validateEmail}
        maxLength={80}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <DriverText
        driver={driver}
        formName="phoneNumber"
        usePhone
        label={tx('standard_phone_number_required')}
        placeholder={tx('reservation_driver_info_phone_placeholder')}
        fieldRequiredErrorMessage={tx('check_in_phone_number_required_error_message')}
        validate={validatePhone}
        returnKeyType="done"
      />
    </>
  );
}
