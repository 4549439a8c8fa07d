/*
 * Builds the profile page from its four sections and mounts the dialogs and the toast that belong
 * to it. The sections bring their own data, while useProfileScreen supplies the scroll handling
 * and the handlers for the dialogs. Dialogs are opened by ID, so the code that opens one need not
 * be near it: useCTASection opens the one for deletion.
 */
import { Modal, Screen } from '@/design-system';
import { DnrErrorModal } from '@/components/NoticeModals';
import { ModalIds, ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import { PaymentOptionsSection } from '../PaymentOptionsSection/PaymentOptionsSection';
import { CTASection } from './CTASection';
import { DriversLicenseSection } from './DriversLicenseSection';
import { MemberDetailsSection } from './MemberDetailsSection';
import { ProfileScreenTestIds } from './styles';
import { useProfileScreen } from './useProfileScreen';

/** What the company has on file, and the ways to change it. */
export function MemberProfile() {
  // paymentsRef goes to the whole Screen as its scroll reference, and handleLayout to the payment
  // section. The hook thus has both the scroller and the layout of that section.
  const { contactUs, paymentsRef, handleLayout, onPressContinueDnRModal, onPressDeleteContinue } =
    useProfileScreen();
  // The deletion text passes through inLines, where every colon starts a new line: "You
  // lose:points" becomes "You lose:" with "points" below it.
  return (
    <Screen
      hasFields={false}
      scrollRef={paymentsRef}
      testID={ProfileScreenTestIds.screen}
      toasts={{ [ToastIds.passwordUpdated]: tx('cp_successfully_changed') }}
      modals={
        <>
          <Modal.Root id={ModalIds.deleteAccount}>
            <Modal.Close onPress={closeDeletion} />
            <Modal.Title closeIcon title={tx('profile_delete_account_title')} />
            <Modal.Description title={inLines(tx('profile_delete_account_detail'))} />
            <Modal.Button
              label={tx('profile_delete_account_continue_button')}
              leftIconName="externalLink"
              onPress={onPressDeleteContinue}
            />
            <Modal.Button
              variant="secondary"
              label={tx('profile_delete_account_cancel_button')}
              onPress={closeDeletion}
            />
          </Modal.Root>
          <DnrErrorModal
            id={ModalIds.profileDnRError}
            contactUs={contactUs}
            onPressDnrContinueCta={onPressContinueDnRModal}
          />
        </>
      }
    >
      <MemberDetailsSection />
      <DriversLicenseSection />
      <PaymentOptionsSection handleLayout={handleLayout} />
      <CTASection />
    </Screen>
  );
}

/**
 * Shared by the close icon and the cancel button. It may stand below the component, since it is
 * read only at rendering, when the module has finished loading.
 */
const closeDeletion = () => hideModalIfShown(ModalIds.deleteAccount);

/** The text has its line breaks written out, and lists what is lost after a colon. */
const inLines = (text: string) => text.replaceAll('\\n', '\n').replaceAll(':', ':\n');
