/*
 * Gathers the modals that belong to the review, so that the parent can mount or leave out all of
 * them with one element. The question before a change of the booking is built here, and the rest
 * are components that get their texts and handlers passed in. Opening one is left to others, who
 * name it by its id, as the parent does for the extras.
 */
import { LoyaltyPointsExpirationModal } from '@/components/LoyaltyPointsExpirationModal';
import { NoRedemptionAllowedModal } from '@/components/NoticeModals/NoRedemptionAllowedModal';
import { PrepayModal } from '@/components/Prepay/PrepayModal';
import { ExtrasModal, type ExtraExplanation } from '@/components/RentalCost/ExtrasModal';
import { Modal } from '@/design-system';
import { CallAboutErrorModal } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { PrepayAcceptanceTermsModal } from '../Prepay/PrepayAcceptanceTermsModal';
import { PrepayIsInvalidModal } from '../Prepay/PrepayIsInvalidModal';
import { RedeemPointsModal } from './RedeemPointsModal';
import { openPrepayTerms } from './ways';

/**
 * The parent spreads the result of useReviewAndReserve, which holds more than is named here, and
 * adds extrasModal from its own state.
 */
interface ReviewModalsProps {
  extrasModal: ExtraExplanation;
  isPrepayTermsAccepted: boolean;
  /**
   * Goes on with the booking that the terms held up: the test of the button sees it lead to the
   * driver's details when no email is known.
   */
  onContinueFromPrepayTermModal: () => void;
  handleAcceptReservationEdit: () => Promise<void>;
  /**
   * Serves the close icon and the cancel button alike, so both ways of declining end the same.
   */
  handleCancelReservationEdit: () => void;
}

export function ReviewModals(props: ReviewModalsProps) {
  const contactUs = useAppSelector(selectContactUs);
  const { handleCancelReservationEdit } = props;
  return (
    <>
      <Modal.Root id={ModalIds.reservationEdit} maxHeight="90%">
        <Modal.Close noTitle onPress={handleCancelReservationEdit} />
        <Modal.Description takesFocus title={tx('reservation_edit_confirmation_alert_title')} />
        <Modal.Button
          label={tx('modify_return_continue_cta')}
          onPress={() => void props.handleAcceptReservationEdit()}
        />
        <Modal.Button
          variant="secondary"
          label={tx('standard_cancel_button_title')}
          onPress={handleCancelReservationEdit}
        />
      </Modal.Root>
      <CallAboutErrorModal contactUs={contactUs} />
      <ExtrasModal {...props.extrasModal} />
      <PrepayModal onPressTerms={openPrepayTerms} />
      <PrepayAcceptanceTermsModal
        isTermsAccepted={props.isPrepayTermsAccepted}
        onContinue={props.onContinueFromPrepayTermModal}
        onPressTerms={openPrepayTerms}
      />
      <PrepayIsInvalidModal />
      <RedeemPointsModal modalId={ModalIds.redeemPointsRNR} />
      <LoyaltyPointsExpirationModal
        modalId={ModalIds.loyaltyPointsExpirationRNR}
        dismissModal={() => hideModal(ModalIds.loyaltyPointsExpirationRNR)}
      />
      <NoRedemptionAllowedModal />
    </>
  );
}
