/*
 * Renders the form for the driver's name, phone and e-mail address, together with its footer and
 * modals. One call of useDriverDetails supplies the form control, the flags and the handlers, and
 * the footer receives them as props, so fields and buttons work on the same form. Guests type
 * their name, are offered a sign-in and may have their details kept; others see their name as
 * plain text. The questions about text messages and offers are left out while an existing booking
 * is being modified.
 */
import { Pressable, View } from 'react-native';

import { Checkbox, Screen, Text } from '@/design-system';
import { isPhoneValid } from '@/design-system/components/phone-input';
import { FormFieldInput, isValidEmailAddress } from '@/design-system/forms';
import { ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectContractMarketingMessageIndicator } from '@/state/selectors/contract';
import { selectNeedsCard, selectPickupCountry } from '@/state/selectors/initiate';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { selectContractDetails, selectLoyaltySignUpEligibilty } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { isNonEmptyObject } from '@/client-library/utils/records';
import { SmsNotificationRadioBtn } from '../SmsNotificationRadioBtn/SmsNotificationRadioBtn';
import { DriverDetailsModals } from './DriverDetailsModals';
import { FooterActions } from './FooterActions';
import { PromotionalUpdates } from './PromotionalUpdates';
import { DriverDetailsTestIDs, styles } from './styles';
import { UnauthSignInBanner } from './UnauthSignInBanner';
import { useDriverDetails } from './useDriverDetails';

/** Who drives, and how to reach them. */
export function DriverDetails() {
  // Call this once only and hand the result down. The fields register with its control, while the
  // footer reads isValid and the handlers from the same object.
  const details = useDriverDetails();
  const { control, isGuest, isModify, onSubmitEditingHandler } = details;
  return (
    <Screen
      contentStyle={styles.content}
      footer={<DriverDetailsFooter {...details} />}
      toasts={{ [ToastIds.driverDetailSignInSuccess]: tx('reservation_driver_info_toast') }}
      modals={<DriverDetailsModals />}
      testID={DriverDetailsTestIDs.container}
    >
      {isGuest && <SignInInvitation handleSignInClicked={details.handleSignInClicked} />}
      <View style={styles.fields}>
        <Text variant="bodySm">{tx('gdpr_res_flow')}</Text>
        {isGuest ? (
          <>
            <FormFieldInput
              control={control}
              hasClearFocusButton
              formName="firstName"
              label={tx('reservation_driver_info_first_name_placeholder')}
              validate={isName}
              maxLength={35}
              autoComplete="name-given"
              returnKeyType="next"
              onSubmitEditing={onSubmitEditingHandler('firstName')}
              testID={DriverDetailsTestIDs.firstName}
            />
            <FormFieldInput
              control={control}
              hasClearFocusButton
              formName="lastName"
              label={tx('reservation_driver_info_last_name_placeholder')}
              validate={isName}
              maxLength={26}
              autoComplete="name-family"
              returnKeyType="next"
              onSubmitEditing={onSubmitEditingHandler('lastName')}
              testID={DriverDetailsTestIDs.lastName}
            />
          </>
        ) : (
          <View style={styles.name}>
            <Text variant="bodySmBold">{tx('reservation_driver_info_name_title')}</Text>
            <Text testID={DriverDetailsTestIDs.driverName}>{details.driverName}</Text>
          </View>
        )}
        <FormFieldInput
          control={control}
          hasClearFocusButton
          formName="phoneNumber"
          usePhone
          label={tx('reservation_driver_info_phone_title')}
          validate={phone => isPhoneValid(phone, details.regionCode) || tx('invalid_phone_inline_error')}
          returnKeyType="next"
          onSubmitEditing={onSubmitEditingHandler('phoneNumber')}
          testID={DriverDetailsTestIDs.phoneNumber}
        />
        <View style={styles.email}>
          <FormFieldInput
            control={control}
            hasClearFocusButton
            formName="emailAddress"
            label={tx('reservation_driver_info_email_title')}
            validate={email =>
              isValidEmailAddress(email, details.emailOnFile) || tx('invalid_email_inline_error')
            }
            maxLength={80}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            returnKeyType="done"
            testID={DriverDetailsTestIDs.emailAddress}
          />
          <Text variant="bodySm">{tx('reservation_driver_info_email_help_title')}</Text>
        </View>
      </View>
      {!isModify && <ContactOptions />}
      {isGuest && (
        <Checkbox
          title={tx('reservation_driver_info_persist_info_title')}
          status={details.checkStatus}
          onPress={details.handlePersistInfo}
          style={styles.persist}
          testID={DriverDetailsTestIDs.persistInfo}
        />
      )}
    </Screen>
  );
}

/**
 * Surrounding spaces do not count: ' A ' trims to one character and fails, 'Al' has two and
 * passes. Failure is a plain false, without a message of its own, unlike the phone and e-mail
 * checks.
 */
const isName = (text: string): boolean => text.trim().length >= 2;

/** Some accounts are not for members. */
function SignInInvitation({ handleSignInClicked }: { handleSignInClicked: () => void }) {
  // Both selectors are read before the condition below. Moved into it, the second hook would be
  // skipped whenever the first half decides, and React needs the same hooks in each render.
  const hasContract = isNonEmptyObject(useAppSelector(selectContractDetails));
  const isForMembers = useAppSelector(selectLoyaltySignUpEligibilty);
  // Without a contract the banner shows whatever the eligibility says; with one it shows only if
  // that contract allows sign-up.
  return (!hasContract || isForMembers) && <UnauthSignInBanner handleSignInClicked={handleSignInClicked} />;
}

/**
 * The caller renders this only for bookings that are not being modified, so neither question
 * appears during a change.
 */
function ContactOptions() {
  const mayAskForPromotions = useAppSelector(selectContractMarketingMessageIndicator);
  // A pending e-mail update suppresses the offers question even where the contract allows it.
  // PromotionalUpdates may still render nothing, since its own hook has the last word.
  const { shouldUpdateEmail } = useAppSelector(selectContactInformation);
  return (
    <>
      <SmsNotificationRadioBtn isDriverDetails />
      {mayAskForPromotions && !shouldUpdateEmail && <PromotionalUpdates />}
    </>
  );
}

/**
 * Taken from the hook's return type, so renaming or retyping one of these values there is reported
 * here by the compiler. The caller spreads the whole result, of which the footer uses these five.
 */
type DriverDetailsFooterProps = Pick<
  ReturnType<typeof useDriverDetails>,
  'isGuest' | 'isValid' | 'savesChange' | 'handleContinueClicked' | 'onContinueToPaymentSelection'
>;

function DriverDetailsFooter({
  isGuest,
  isValid,
  savesChange,
  handleContinueClicked,
  onContinueToPaymentSelection,
}: DriverDetailsFooterProps) {
  // The identity message depends on the pickup country, not on the phone's region, and is meant
  // for guests only.
  const isInBritain = useAppSelector(selectPickupCountry) === 'GB';
  // The wrapper is pressable too, so a tap beside the buttons runs the same handler as the
  // continue button. It is neither accessible nor focusable, which leaves the buttons as separate
  // targets for assistive technology. The selector inside the props is a hook as well and must not
  // move behind a condition.
  return (
    <Pressable accessible={false} focusable={false} onPress={handleContinueClicked} style={styles.footer}>
      <FooterActions
        disabled={!isValid}
        label={tx(
          savesChange
            ? 'reservation_driver_info_done_button_title'
            : 'reservation_class_details_select_button_title',
        )}
        paymentMethodNeedsToBeAdded={useAppSelector(selectNeedsCard)}
        onPressContinue={handleContinueClicked}
        onPressContinueToPayment={onContinueToPaymentSelection}
      />
      {isGuest && isInBritain && (
        <Text variant="bodySm" textAlign="center">
          {tx('reservation_driver_info_uk_identity_message')}
        </Text>
      )}
    </Pressable>
  );
}
