/*
 * Draws the phone, e-mail, promotional mail, password and terms fields, all bound to the form that
 * the caller passes in, so no value is kept here. Each error text handed to a field is also a key
 * in step3 of useFormKeyMaps, which gives the banner the name of the field, so a text changed here
 * has to change there as well. Taps on the two boxes and on the link to the terms are reported to
 * analytics on the way.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { DriverText } from '@/components/DriverLicenceForm/DriverInputs';
import { TextLink } from '@/design-system/components/text-link';
import { FormCheckbox, isValidEmailAddress } from '@/design-system/forms';
import { FormFieldNames } from '@/foundation/error-fields';
import { useLoyaltyTerms } from '@/hooks/useLoyaltyTerms';
import { tx, txWithComponents } from '@/localization';
import { FormConfirmPasswordInput, FormPasswordInput } from '@/screens/account/NewPassword/FormPasswordInput';
import { passwordRules } from '@/screens/account/NewPassword/password-rules';
import { styles, testIds } from './styles';
import type { EnrollmentForm } from './useEnrollmentForm';

/** How to reach somebody who joins, and how they will sign in. */
export function EnrollmentFormStep3({ form }: { form: EnrollmentForm }) {
  // getValues reads a value at the moment of a press without subscribing, so ticking a box doesn't
  // draw this whole step again on its account.
  const { control, getValues } = form;
  // The hook gets the report of the tap as a callback and returns the function that the link
  // inside the checkbox label calls.
  const openKPlusTermsAndConditions = useLoyaltyTerms(() =>
    trackActionForAdobe({ action: AnalyticsAction.tapEnrollTermsAndConditions }),
  );
  // A validate function answers true or the error text, which is why the e-mail check ends in a
  // text after the `||`. The press handler of the promotional box counts on the value from before
  // the press: true there means that this press clears the box, so it reports the uncheck.
  return (
    <View style={styles.fields} testID={testIds.step3}>
      <DriverText
        form={form}
        usePhone
        formName={FormFieldNames.phoneNumber}
        label={tx('delivery_collection_phone_field_title')}
        placeholder={tx('reservation_driver_info_phone_placeholder')}
        fieldRequiredErrorMessage={tx('enrollment_required_error_message')}
      />
      <DriverText
        form={form}
        formName={FormFieldNames.emailAddress}
        label={tx('standard_email_address_required')}
        placeholder={tx('reservation_driver_info_email_placeholder')}
        fieldRequiredErrorMessage={tx('enrollment_email_required_error_message')}
        validate={email => isValidEmailAddress(email) || tx('invalid_email_inline_error')}
        maxLength={80}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
      />
      <FormCheckbox
        control={control}
        formName={FormFieldNames.promoEmails}
        isOptional
        label={tx('enroll_sign_up_title')}
        onPress={() =>
          trackActionForAdobe({
            action: getValues(FormFieldNames.promoEmails)
              ? AnalyticsAction.joinPromoEmailUnCheck
              : AnalyticsAction.joinPromoEmailCheck,
          })
        }
      />
      <NewPassword form={form} />
      <FormCheckbox
        control={control}
        formName={FormFieldNames.termsAndConditions}
        label={
          <>
            {txWithComponents('enroll_terms_and_conditions_title', null, {
              policies: (
                <TextLink
                  variant="bodySmLink"
                  text={tx('enroll_terms_and_conditions_string')}
                  onClick={openKPlusTermsAndConditions}
                />
              ),
            })}
          </>
        }
        errorMessage={tx('enrollment_terms_field_error')}
        onPress={() => {
          // A box that is ticked already is being cleared by this press, and only agreement is
          // reported: false before the press sends the action, true sends nothing.
          if (getValues(FormFieldNames.termsAndConditions)) return;
          trackActionForAdobe({ action: AnalyticsAction.agreeTermAndConditions });
        }}
      />
    </View>
  );
}

/** Apart from the other fields, since it is drawn again with each letter of a name. */
function NewPassword({ form: { control, onSubmitEditingHandler } }: { form: EnrollmentForm }) {
  // The values come back in the order of the names asked for, so the two lists must stay in step.
  const [firstName, lastName] = useWatch({
    control,
    name: [FormFieldNames.firstName, FormFieldNames.lastName],
  });
  // The rules are built anew from the present names on each draw. The two inputs point at each
  // other through confirmName and passwordName, so renaming one field means changing both. Only
  // the first has a return key handler, as confirmPassword is the last entry in the order of the
  // fields.
  return (
    <>
      <FormPasswordInput
        control={control}
        name={FormFieldNames.createPassword}
        confirmName={FormFieldNames.confirmPassword}
        label={tx('enroll_create_password_title')}
        requiredMessage={tx('enrollment_password_required_error_message')}
        validate={passwordRules({ firstName, lastName })}
        onSubmitEditing={onSubmitEditingHandler(FormFieldNames.createPassword)}
      />
      <FormConfirmPasswordInput
        control={control}
        name={FormFieldNames.confirmPassword}
        label={tx('enroll_confirm_password_title')}
        requiredMessage={tx('enrollment_confirm_password_required_error_message')}
        passwordName={FormFieldNames.createPassword}
      />
    </>
  );
}
