/*
 * Lays out the preferences screen: the notification section, the location section and, for guests,
 * a footer with links to join or sign in. `useAppPreferences` supplies the login state and the
 * handlers, `useDuplicateEmailModal` the state of the form in the duplicate email modal. The
 * modals go to `Screen` apart from the sections, each under its own id.
 */
import { BackHeader } from '@/components/BackHeader';
import { DuplicateEmailModal } from '@/components/DuplicateEmailModal/DuplicateEmailModal';
import { useDuplicateEmailModal } from '@/components/DuplicateEmailModal/useDuplicateEmailModal';
import { DefaultInfoModal, DnrErrorModal } from '@/components/NoticeModals';
import { Screen } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { AppPreferencesLocation } from '../AppPreferencesLocation/AppPreferencesLocation';
import { AppPreferencesFooter } from './AppPreferencesFooter';
import { AppPreferencesNotification } from './AppPreferencesNotification';
import { useAppPreferences } from './useAppPreferences';

/** What the app may tell the user, and where the user lives. */
export function AppPreferences() {
  const preferences = useAppPreferences();
  // Two fields are taken out because the modal wants them in another form: `disabledCTA` becomes
  // `disabled`, and the close handler needs this screen's modal id. The rest is spread first, so
  // the explicit props win over it.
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
          <DefaultInfoModal
            modalId={ModalIds.appPreferenceArrivalAssistance}
            title="rental_assistant_modal_title"
            description="notification_settings_rental_assistant_details"
          />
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
