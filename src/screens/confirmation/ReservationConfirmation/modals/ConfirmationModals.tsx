/*
 * Mounts the modals of the confirmation page side by side, without conditions. Which one is seen
 * is not decided here: other code shows a modal by its ID, as useModifyCancel does for cancelling.
 * The parent's handlers are passed down to the modals, and a few buttons that merely close are
 * wired here to hideModalIfShown.
 */
import { DnrErrorModal } from '@/components/NoticeModals';
import { PostCheckInModals, type PostCheckInModalsProps } from '@/components/PostCheckIn';
import { ExtrasModal, type ExtraExplanation } from '@/components/RentalCost/ExtrasModal';
import { Modal } from '@/design-system';
import { CallAboutErrorModal } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { CancelReservationModal, ConfirmCancelPrepayModal } from './CancelModals';
import { PrepayModifyConfirmationModal } from './PrepayModifyConfirmationModal';
import {
  ConfirmSaveReservationModal,
  SaveReservationInfoModal,
  type ConfirmSaveReservationModalProps,
} from './SaveModals';

/**
 * Extending the props of two children lets the whole object be spread into them. A prop added to
 * either becomes part of this contract as well, and the parent has to supply it if it is required.
 */
interface ConfirmationModalsProps extends ConfirmSaveReservationModalProps, PostCheckInModalsProps {
  extrasModal: ExtraExplanation;
  handleGotItPress: () => void;
  /**
   * Serves both cancel modals, so it has to handle prepaid bookings and the others alike.
   */
  handleCancelReservation: () => void;
  /**
   * Runs when the guest continues in the prepay modal. That modal does not hide itself on
   * continue, so closing it is up to this handler.
   */
  goToModify: () => void;
  /**
   * Called straight from the continue button of the leavingAppForRating modal, which is not hidden
   * on the way.
   */
  onRatePress: () => void;
  onPressPrepayTerms: () => void;
}

/** All modals of a confirmed booking. */
export function ConfirmationModals(props: ConfirmationModalsProps) {
  // Shared by three error modals. CallAboutErrorModal is mounted twice: once under its default ID,
  // and once under the ID that useModifyCancel names when loading the booking fails, with a close
  // title of its own.
  const contactUs = useAppSelector(selectContactUs);
  return (
    <>
      <PostCheckInModals {...props} />
      <ExtrasModal {...props.extrasModal} />
      <ConfirmSaveReservationModal {...props} />
      <SaveReservationInfoModal handleGotItPress={props.handleGotItPress} />
      <CancelReservationModal onCancelReservation={props.handleCancelReservation} />
      <ConfirmCancelPrepayModal
        onCancelReservation={props.handleCancelReservation}
        onPressTerms={props.onPressPrepayTerms}
      />
      <PrepayModifyConfirmationModal
        onContinue={props.goToModify}
        onCancel={() => hideModalIfShown(ModalIds.prepayModifyConfirmation)}
      />
      <CallAboutErrorModal contactUs={contactUs} />
      <CallAboutErrorModal
        modalId={ModalIds.reservationCancellationErrorModal}
        contactUs={contactUs}
        closeTitle={tx('modal_default_confirmation_title')}
      />
      <DnrErrorModal
        id={ModalIds.reservationConfirmedDnrError}
        contactUs={contactUs}
        onPressDnrContinueCta={() => hideModalIfShown(ModalIds.reservationConfirmedDnrError)}
      />
      <Modal.Root id={ModalIds.leavingAppForRating}>
        <Modal.Title title={tx('alert_open_browser_text')} />
        <Modal.Button label={tx('alert_service_error_continue')} onPress={props.onRatePress} />
        <Modal.Button
          variant="secondary"
          label={tx('alert_service_error_cancel')}
          onPress={() => hideModalIfShown(ModalIds.leavingAppForRating)}
        />
      </Modal.Root>
    </>
  );
}
