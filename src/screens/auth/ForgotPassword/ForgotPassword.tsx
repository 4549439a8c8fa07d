/*
 * Draws the help for a forgotten login as two sections that open and close independently: one
 * offers a call to support, the other lists the password rules and asks for two names and an
 * e-mail address or member number. State and actions come from `useForgotPassword`, and its
 * `control` ties the three fields to one form. A submit goes to the hook, which then leaves the
 * screen or opens the error modal drawn here. That modal and the first section both call support
 * through the same `handleCallUs`.
 */
import { View } from 'react-native';

import { Button, Header, Modal, Screen, Separator, Text } from '@/design-system';
import { Accordion, AccordionVariants } from '@/design-system/components/accordion';
import { useFormReturnKeyHandler } from '@/design-system/forms';
import { ModalIds } from '@/foundation/constants';
import { bulletPointPrefix } from '@/foundation/texts';
import { tx } from '@/localization';
import { FormInput } from '../FormInput';
import { ForgotPasswordTestIds, styles } from './styles';
import { useForgotPassword } from './useForgotPassword';

/**
 * The `rules` list stands below this function, which works because it is read only while
 * rendering, when the whole module has been evaluated.
 */
export function ForgotPassword() {
  // `control` and `setFocus` are taken out because the return-key handler needs them as well as
  // the fields. `accordionsStates` has a flag for each section, so both can be open at once, or
  // neither.
  const { control, setFocus, accordionsStates, ...forgotten } = useForgotPassword();
  // The names follow the order of the fields on the screen and have to match the `name` of each
  // `FormInput` and the keys of the hook's form. A field that is added, renamed or moved has to
  // change here too.
  const { onSubmitEditingHandler } = useFormReturnKeyHandler({
    orderedFormNames: ['first_name', 'last_name', 'email'],
    setFocus,
    control,
  });

  // The error modal is part of the screen but opens by its id: the hook calls `showModal` with
  // `ModalIds.resetPasswordError` and the server's message, so no text is passed to the
  // description here. The divider at the end is drawn only while the password section is closed,
  // since an open one ends with the submit button. That button is both disabled and loading while
  // a request runs.
  return (
    <Screen
      header={
        <Header
          title={tx('Login_reset_header')}
          rightIconProps={{
            name: 'x2',
            buttonAccessibilityLabel: 'Go Back',
            onPress: forgotten.handleGoBack,
          }}
        />
      }
      modals={
        <Modal.Root id={ModalIds.resetPasswordError}>
          <Modal.Close onPress={forgotten.hideModal} />
          <Modal.Title closeIcon title={tx('alert_service_error_callus')} />
          <Modal.Description noFocus />
          <Modal.Button label={tx('alert_service_error_callus')} onPress={forgotten.handleCallUs} />
          <Modal.Button
            variant="secondary"
            label={tx('alert_service_error_cancel')}
            onPress={forgotten.hideModal}
          />
        </Modal.Root>
      }
    >
      <Accordion
        variant={AccordionVariants.base}
        title={tx('Login_reset_section_header_one')}
        expanded={accordionsStates.emailExpandState}
        onPress={forgotten.handleUpdateAccordionState('emailExpandState')}
        testID={ForgotPasswordTestIds.emailSection}
      >
        <View style={styles.section}>
          <Text>{tx('forgot_password_helper_member_number')}</Text>
          <Button
            label={tx('rentals_footer_contact_button_text')}
            width="100%"
            disabled={forgotten.isPendingOpenUrl}
            onPress={forgotten.handleCallUs}
            testID={ForgotPasswordTestIds.callUs}
          />
        </View>
      </Accordion>
      <Separator style={styles.divider} />
      <Accordion
        variant={AccordionVariants.base}
        title={tx('Login_reset_section_header_two')}
        expanded={accordionsStates.passwordExpandState}
        onPress={forgotten.handleUpdateAccordionState('passwordExpandState')}
        testID={ForgotPasswordTestIds.passwordSection}
      >
        <View style={styles.section}>
          <View style={styles.rules}>
            <Text>{tx('Login_reset_password_reminder')}</Text>
            {rules.map(rule => (
              <Text key={rule}>{bulletPointPrefix(tx(rule))}</Text>
            ))}
          </View>
          <Text>{tx('forgot_password_instructions_message')}</Text>
          <Text variant="bodySm">{tx('gdpr_forgot_password')}</Text>
          <FormInput
            control={control}
            name="first_name"
            required
            label={tx('forgot_password_first_name_title')}
            requiredMessage={tx('login_first_name_required_error_message')}
            autoComplete="given-name"
            returnKeyType="next"
            onSubmitEditing={onSubmitEditingHandler('first_name')}
          />
          <FormInput
            control={control}
            name="last_name"
            required
            label={tx('forgot_password_last_name_title')}
            requiredMessage={tx('login_last_name_required_error_message')}
            autoComplete="family-name"
            returnKeyType="next"
            onSubmitEditing={onSubmitEditingHandler('last_name')}
          />
          <FormInput
            control={control}
            name="email"
            required
            label={tx('forgot_password_email_member_number_title')}
            requiredMessage={tx('login_email_or_member_number_required')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="email"
            returnKeyType="done"
            onSubmitEditing={onSubmitEditingHandler('email')}
          />
          <Button
            label={tx('forgot_password_submit_button_text')}
            width="100%"
            disabled={forgotten.isResetRequestPending}
            loading={forgotten.isResetRequestPending}
            onPress={forgotten.handleSubmit}
            testID={ForgotPasswordTestIds.submit}
          />
        </View>
      </Accordion>
      {!accordionsStates.passwordExpandState && <Separator style={styles.divider} />}
    </Screen>
  );
}

/** What every password has to be. */
const rules = [
  'cp_must_be_at_least_8_characters',
  'cp_must_contain_letter',
  'cp_must_contain_number',
  'cp_cannot_contain_condition',
  'cp_cannot_contain_fn_ln_condition',
  'cp_must_be_case_sensitive',
] as const;
