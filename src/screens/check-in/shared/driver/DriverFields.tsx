/*
 * Supplies parts of the driver form: a titled section, a date of birth to read, and the inputs for
 * email and phone. The inputs hold no form state here but work on the controls passed in as
 * `driver`, the same object whose `formState` feeds the error banner of the driver step. The date
 * of birth comes from the driver on file instead and is not connected to those controls.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { DriverText } from '@/components/DriverLicenceForm/DriverInputs';
import { Text } from '@/design-system';
import { FormTextField } from '@/design-system/forms';
import { getStringDateFormat } from '@/foundation/dates';
import { tx } from '@/localization';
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
  // An empty `text` counts as absent, and the note on required fields goes with it. A section
  // without a text therefore relies on that note being shown elsewhere.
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

/** It can't be changed here. */
export function BirthDate({ driverInfo }: { driverInfo: DriverOnFile | undefined }) {
  // The label names the expected date format, so that day and month can't be mixed up. Without a
  // driver on file, `formatBirthDate` is handed undefined.
  return (
    <FormTextField
      label={`${tx('check_in_date_of_birth')} ${getStringDateFormat().standardDateFormat}`}
      content={formatBirthDate(driverInfo)}
    />
  );
}

/** How to reach the driver. */
export function ContactFields({ driver }: { driver: DriverFormControls }) {
  // `formName` ties an input to its entry in the form, so a field renamed there has to be renamed
  // here as well. Capitals are switched off for the email, since a keyboard might otherwise start
  // the address with one.
  return (
    <>
      <DriverText
        form={driver}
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
        form={driver}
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
