/*
 * Lays out the step in which the driver confirms licence dates, birth date and personal details.
 * State and rules live in useConfirmDriverDetails; this component passes its form controls to the
 * shared DriverStep and to the fields, so they all edit one form. An expired licence shows in two
 * ways, as a banner above the form and as a modal.
 */
import { View } from 'react-native';

import { DriverDate } from '@/components/DriverLicenceForm/DriverInputs';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { BirthDate, FormSection } from '../shared/driver/DriverFields';
import { validateIssueDate } from '../shared/driver/driver-rules';
import { DriverStep } from '../shared/driver/DriverStep';
import { PersonalDetails } from '../shared/driver/PersonalDetails';
import { ExpiredDLModal } from '../shared/modals/ExpiredDLModal';
import { styles } from './styles';
import { useConfirmDriverDetails } from './useConfirmDriverDetails';

/** Shows what is on file of the driver, to be confirmed or put right. */
export function ConfirmDriverDetails() {
  const screen = useConfirmDriverDetails();
  const { driver, driverInfo, home } = screen;
  // The issue date is asked for just when the profile already has one, so a driver without it
  // isn't held up by a required field. The double negation makes an empty string false, so no bare
  // text reaches the view. The expiry date is checked by the hook's own rule, which knows whether
  // the licence counts as expired, while the issue date uses the shared one.
  return (
    <DriverStep
      driver={driver}
      onContinue={screen.onContinueSubmit}
      title={tx('check_in_confirm_driver_details_nav_title')}
      heading={tx('check_in_confirm_driver_details_screen_title')}
      closeModalId={ModalIds.checkInCloseConfirmDriverDetails}
      notice={
        screen.showExpiredDLBannerError && <GeneralError message={tx('check_in_dl_expiry_error_message')} />
      }
      modals={<ExpiredDLModal onPressClose={screen.onExpiredModalClose} />}
    >
      <FormSection title={tx('standard_drivers_license')}>
        <DriverDate
          form={driver}
          formName="expirationDate"
          label={tx('standard_expiration_date_required_field')}
          validate={screen.validateExpirationDate}
        />
        {!!driverInfo?.license_profile?.license_issue_date && (
          <DriverDate
            form={driver}
            formName="issueDate"
            label={tx('standard_issue_date_required_field')}
            validate={validateIssueDate}
          />
        )}
        <BirthDate driverInfo={driverInfo} />
      </FormSection>
      <PersonalDetails
        driver={driver}
        nationalIdRequired={screen.nationalIdRequired}
        home={home}
        startState={screen.startState}
        maskedState={screen.maskedState}
        onMaskedStateChange={screen.onMaskedStateChange}
      />
    </DriverStep>
  );
}

/** Tells of something that stands in the way of the whole form. */
function GeneralError({ message }: { message: string }) {
  // The polite live region lets Android's screen reader announce the message when it appears,
  // without cutting off what it is saying.
  return (
    <View accessibilityLiveRegion="polite" style={styles.notice}>
      <Icon name="caution2" size={IconSize.xLarge} color={Colors.utilityError} />
      <Text color={Colors.utilityError} flexStyle={styles.noticeText}>
        {message}
      </Text>
    </View>
  );
}
