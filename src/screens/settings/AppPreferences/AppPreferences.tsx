import { BackHeader } from '@/components/BackHeader/BackHeader';
import { DuplicateEmailModal } from '@/components/DuplicateEmailModal/DuplicateEmailModal';
import { useDuplicateEmailModal } from '@/components/DuplicateEmailModal/useDuplicateEmailModal';
import { DnrErrorModal } from '@/components/NoticeModals';
import { Modal, Screen } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { AppPreferencesLocation } from '../AppPreferencesLocation/AppPreferencesLocation';
import { AppPreferencesFooter } from './AppPreferencesFooter';
import { AppPreferencesNotification } from './AppPreferencesNotification';
import { useAppPreferences } from './useAppPreferences';

/** What the app may tell the user, and where the user lives. */
export function AppPreferences() {
  const preferences = useAppPreferences();
  const { disabledCTA, handleCloseDupeEmailModal, ...emailForm } = useDuplicateEmailModal();

  return (
    <Screen
      header={<BackHeader title={tx('app_settings_pref')} />}
      modals={
        <>
          <DnrErrorModal
            id={ModalIds.appPreferenceDnrError}
            contactUs={preferences.contactDNR}
            onPressDnrContinueCta={preferences.onDNRContinuePressed}
            headerAdjustment={false}
          />
          <Modal.Root id={ModalIds.appPreferenceArrivalAssistance}>
            <Modal.Close onPress={preferences.hideArrivalAssistanceModal} />
            <Modal.Title closeIcon title={tx('rental_assistant_modal_title')} />
            <Modal.Description title={tx('notification_settings_rental_assistant_details')} />
            <Modal.Button
              label={tx('standard_button_gotit')}
              onPress={preferences.hideArrivalAssistanceModal}
            />
          </Modal.Root>
          <DuplicateEmailModal
            {...emailForm}
            modalId={ModalIds.dupeEmailAppSettings}
            disabled={disabledCTA}
            onDismissModal={() => void handleCloseDupeEmailModal(ModalIds.dupeEmailAppSettings)}
          />
        </>
      }
    >
      <AppPreferencesNotification />
      <AppPreferencesLocation />
      {!preferences.isLoggedIn && (
        <AppPreferencesFooter
          onJoinNowClicked={preferences.handleJoinNowClicked}
          onSignInClicked={preferences.handleSignInClicked}
        />
      )}
    </Screen>
  );
}
