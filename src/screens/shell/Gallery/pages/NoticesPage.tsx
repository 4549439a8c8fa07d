/*
 * Opens the app's ready-made notices by id and mounts the modals that answer. Buttons made from
 * the id list show a modal until it is dismissed, while the two loading buttons go through load,
 * which hides it again on a timer. The dismiss and continue callbacks of the modals lead to the
 * same close function.
 */
import { View } from 'react-native';

import {
  BackgroundLocationPermissionModal,
  DnrErrorModal,
  ReturnConfirmedModal,
} from '@/components/NoticeModals';
import { Button } from '@/design-system';
import {
  CallAboutErrorModal,
  ContactUsModal,
  ReCaptchaErrorModal,
} from '@/design-system/components/error-modals';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { Padding, Spacing } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal, showModal } from '@/state/app-slices';

/**
 * Used both as the button label and as the React key, so an id may appear just once.
 */
const ids = [
  ModalIds.defaultError,
  ModalIds.callSupport,
  ModalIds.reservationCancellationErrorModal,
  ModalIds.enrollReCaptchaErrorModal,
  ModalIds.dashboardLocationPermission,
  ModalIds.dnrError,
  ModalIds.dashboardReturnConfirmedModal,
] as const;

const phone = '+44 20 7946 0000';
/**
 * Sent along with every id in the list, whichever modal it opens.
 */
const refusal = 'This booking can only be cancelled by phone.';
/**
 * Takes no arguments, so whatever a modal's callback or the timer passes does not reach hideModal.
 */
const close = () => hideModal();

/** The ready-made modals, each behind a button. */
export function NoticesPage() {
  // For modals that offer no way out by themselves. The timer calls close without an id, so it
  // isn't tied to the modal that load opened.
  const load = (id: ModalId) => {
    showModal(id);
    setTimeout(close, 2000);
  };
  return (
    <View style={{ padding: Padding.xxSmall, gap: Spacing.nano }}>
      {ids.map(id => (
        <Button key={id} label={id} width="100%" variant="secondary" onPress={() => showModal(id, refusal)} />
      ))}
      <Button label="Load for two seconds" width="100%" onPress={() => load(ModalIds.loadingModal)} />
      <Button
        label="Load in place of the page"
        width="100%"
        onPress={() => load(ModalIds.fullScreenKLoaderModal)}
      />

      <ContactUsModal contactUs={phone} />
      <CallAboutErrorModal modalId={ModalIds.reservationCancellationErrorModal} contactUs={phone} />
      <ReCaptchaErrorModal
        id={ModalIds.enrollReCaptchaErrorModal}
        description={tx('recaptcha_error')}
        contactUs={phone}
        onModalDismissed={close}
      />
      <BackgroundLocationPermissionModal
        id={ModalIds.dashboardLocationPermission}
        onContinueClicked={close}
      />
      <DnrErrorModal contactUs={phone} onPressDnrContinueCta={close} />
      <ReturnConfirmedModal />
      <LoadingModal id={ModalIds.fullScreenKLoaderModal} fullScreen />
    </View>
  );
}
