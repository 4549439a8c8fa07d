/*
 * Lays out the page where members edit their e-mail address, phones and home address. State and
 * handlers come from `useEditMemberDetails`, and the screen keeps none of its own. Text fields
 * join the form through `control` and a form name, phone fields get the whole form, and the wheels
 * for country and region work with a value and callbacks instead. The dialogs are handed to
 * `Screen` apart from the fields.
 */
import { View } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { DriversLicenseScannerModal, ScanDLButton } from '@/components/LicenceScanner';
import { Button, Screen, Text } from '@/design-system';
import { FormCheckbox, FormFieldInput } from '@/design-system/forms';
import { tx } from '@/localization';
import { selectKPlusContact } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { EditMemberDetailsFooter } from './EditMemberDetailsFooter';
import { EditMemberDetailsModals } from './EditMemberDetailsModals';
import { EmailRefusedModals } from './EmailRefusedModals';
import { MemberFacts } from './MemberFacts';
import { PhoneField } from './PhoneField';
import { EditMemberDetailsTestIDs, styles } from './styles';
import { useEditMemberDetails } from './useEditMemberDetails';
import { WheelField } from './WheelField';

/** An e-mail address can be this long. */
const LONGEST_EMAIL = 254;

/**
 * Some fields come and go with `details`. The checkbox for promotional e-mails is there only while
 * `shouldUpdateEmail` is false, and region and postal code have a flag each. In the US the code is
 * called a zip and typed on a numeric keyboard; elsewhere the default keyboard stays, because
 * postal codes can contain letters.
 */
export function EditMemberDetailsScreen() {
  // One call serves footer, dialogs and fields, so that the button judges the same form that the
  // fields fill and the scanner dialog belongs to the scan button on this page.
  const details = useEditMemberDetails();
  // It is called with the name of a field while drawing, and what it returns handles the return
  // key there. The name has to match the field's own. The postal code gets no such handler, as its
  // key says 'done'; the city's key says 'next' only when `hasRegion` is true.
  const { control, onSubmitEditingHandler } = details;
  // Both groups of dialogs get this one number.
  const contactNumber = useAppSelector(selectKPlusContact);
  // The save button still answers while it is disabled: a press then runs `showErrors` instead of
  // `onSubmit`, so members learn what is wrong. A region without a name is listed by its code, so
  // `TX` alone gives the label 'TX'. A press on the empty region wheel calls `askForRegions`. The
  // second street line has no visible label, only one for screen readers, made of the street title
  // and a 2.
  return (
    <Screen
      header={<BackHeader title={tx('profile_edit_member_info_title')} />}
      footer={
        <Button
          width="100%"
          label={tx('profile_edit_member_info_save_title')}
          disabled={!details.isValid}
          onPress={details.onSubmit}
          onDisabledPress={details.showErrors}
          testID={EditMemberDetailsTestIDs.handleSubmitButton}
        />
      }
      modals={
        <>
          <EditMemberDetailsModals contactNumber={contactNumber} />
          <EmailRefusedModals contactNumber={contactNumber} returnToEmail={details.returnToEmail} />
          <DriversLicenseScannerModal {...details.scannerModalControl} />
        </>
      }
    >
      <View style={styles.fields}>
        <Text variant="bodySm">{tx('gdpr_my_profile')}</Text>
        <MemberFacts />

        <FormFieldInput
          control={control}
          formName="email"
          label={tx('profile_edit_email_title')}
          hasClearButton
          maxLength={LONGEST_EMAIL}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          returnKeyType="next"
          onSubmitEditing={onSubmitEditingHandler('email')}
          testID={EditMemberDetailsTestIDs.email}
        />
        {!details.shouldUpdateEmail && (
          <FormCheckbox
            control={control}
            formName="receivePromotionalEmails"
            isOptional
            label={tx('profile_email_signup_toggle_title')}
            onPress={details.trackOptIn}
          />
        )}
        <PhoneField
          form={details.form}
          name="preferredPhone"
          label={tx('profile_edit_preferred_phone')}
          onSubmitEditing={onSubmitEditingHandler('preferredPhone')}
        />
        <PhoneField
          form={details.form}
          name="alternatePhone"
          label={tx('profile_edit_alternate_phone')}
          onSubmitEditing={onSubmitEditingHandler('alternatePhone')}
        />

        <ScanDLButton onPress={details.onScanButtonPressed} containerStyle={styles.scan} />

        <WheelField
          title={tx('profile_edit_country_of_residence_title')}
          options={details.countries.map(({ country_code, country_name }) => ({
            value: country_code,
            label: country_name,
          }))}
          value={details.countryCode}
          onTurned={details.onCountryTurned}
          onDone={details.handleCountrySelectionDone}
          testID={EditMemberDetailsTestIDs.country}
        />
        <View style={styles.street}>
          <FormFieldInput
            control={control}
            formName="streetAddress1"
            label={tx('profile_edit_street_title')}
            hasClearButton
            autoComplete="address-line1"
            returnKeyType="next"
            onSubmitEditing={onSubmitEditingHandler('streetAddress1')}
            testID={EditMemberDetailsTestIDs.streetAddress1}
          />
          <FormFieldInput
            control={control}
            formName="streetAddress2"
            accessibilityLabel={`${tx('profile_edit_street_title')} 2`}
            isOptional
            hasClearButton
            autoComplete="address-line2"
            returnKeyType="next"
            onSubmitEditing={onSubmitEditingHandler('streetAddress2')}
            testID={EditMemberDetailsTestIDs.streetAddress2}
          />
        </View>
        <FormFieldInput
          control={control}
          formName="city"
          label={tx('profile_edit_city_title')}
          hasClearButton
          autoComplete="postal-address-locality"
          returnKeyType={details.hasRegion ? 'next' : 'done'}
          onSubmitEditing={onSubmitEditingHandler('city')}
          testID={EditMemberDetailsTestIDs.city}
        />
        {details.isRegionShown && (
          <WheelField
            title={tx('profile_edit_member_info_general_subdivision_title')}
            options={details.regions.map(({ code, name = code }) => ({ value: code, label: name }))}
            value={details.region?.code}
            onTurned={details.onRegionTurned}
            onEmptyPress={details.askForRegions}
            errorMessage={details.regionError}
            testID={EditMemberDetailsTestIDs.state}
          />
        )}
        {details.shouldShowPostalCode && (
          <FormFieldInput
            control={control}
            formName="zipCode"
            label={tx(details.isInUS ? 'profile_edit_zip_title' : 'profile_edit_post_title')}
            hasClearButton
            keyboardType={details.isInUS ? 'numeric' : 'default'}
            autoComplete="postal-code"
            returnKeyType="done"
            testID={EditMemberDetailsTestIDs.zipCode}
          />
        )}
      </View>
      <EditMemberDetailsFooter />
    </Screen>
  );
}
