/*
 * Puts the driver's data on file before the renter, who can confirm or update it. All decisions
 * lie in useHeadStart, whose result feeds the buttons, the license card and the modals. The
 * component itself only adapts the continue label when a finished check-in is being changed.
 */
import { AnalyticsAction } from '@/analytics';
import { DeepLinkCheckinLogoutModal } from '@/components/DeepLinkCheckinLogoutModal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { CheckInStep } from '../shared/CheckInStep';
import { DnrModal } from '../shared/modals/DnrModal';
import { ExpiredDLModal } from '../shared/modals/ExpiredDLModal';
import { YoungRenterFeeModal } from '../shared/modals/YoungRenterFeeModal';
import { StepHeading } from '../shared/StepHeading';
import { useIsModify } from '../steps';
import { DriversLicense } from './DriversLicense';
import { headStartTestIds, styles } from './styles';
import { useHeadStart } from './useHeadStart';

/** The first step of a check-in whose driver is known: they confirm what is on file. */
export function HeadStart() {
  const isModify = useIsModify();
  // One call serves the whole page. The modals and the card must share this result, since a second
  // call would run the effects for tracking and sign-in again.
  const driver = useHeadStart();
  // The modals are mounted with the page, whatever the driver's state. The hooks open the expired
  // license and name mismatch ones by their ids, so those ids have to match the ones used there.
  // onBackPress is null for a change, and the continue label is then set here; otherwise undefined
  // is passed for it.
  return (
    <CheckInStep
      title={tx('check_in_head_start_nav_title')}
      step="headStart"
      closeModalId={ModalIds.checkInCloseHeadStart}
      closeTracking={{
        trackAbandonAction: AnalyticsAction.headStartExitModalExit,
        trackResumeAction: AnalyticsAction.headStartExitModalContinue,
        trackCallUsAction: AnalyticsAction.headStartExitModalCallUs,
      }}
      onBackPress={driver.onBackPress}
      hasDrawer
      hasFields={false}
      contentStyle={styles.content}
      buttons={{
        handleOnContinuePress: driver.handleOnContinuePress,
        label: isModify ? tx('post_checkin_confirm_driver_details_continue_cta') : undefined,
        analyticsAction: AnalyticsAction.headStart,
        testId: headStartTestIds.continue,
      }}
      modals={
        <>
          <DnrModal contactUs={driver.contactUs} />
          <ExpiredDLModal onPressClose={driver.onExpiredDlModalAcknowledge} />
          <YoungRenterFeeModal {...driver.feeModal} />
          <DeepLinkCheckinLogoutModal
            modalId={ModalIds.lastNameMismatchLogoutModal}
            isLoading={driver.isNameMismatchModalDismissing}
            onDismissPress={driver.onLastNameMismatchModalDismiss}
          />
        </>
      }
    >
      <StepHeading title={tx('check_in_head_start_screen_title')}>
        {tx('check_in_head_start_text_paragraph')}
      </StepHeading>
      <DriversLicense
        expirationDate={driver.expirationDate}
        address={driver.address}
        onButtonPress={driver.handleOnUpdateLicensePress}
      />
    </CheckInStep>
  );
}
