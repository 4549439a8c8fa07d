import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoyaltyPointsExpirationModal } from '@/components/LoyaltyPointsExpirationModal';
import { NoRedemptionAllowedModal } from '@/components/NoticeModals/NoRedemptionAllowedModal';
import { PrepayModal } from '@/components/Prepay/PrepayModal';
import { ExtrasModal, type ExtraExplanation } from '@/components/RentalCost/ExtrasModal';
import { Modal, Toast, ToastControl } from '@/design-system';
import { CallAboutErrorModal } from '@/design-system/components/error-modals';
import { ToastPositionOptions } from '@/design-system/components/toast';
import { Colors, Spacing } from '@/design-system/theme';
import { ModalIds, ToastIds, type ToastId } from '@/foundation/constants';
import { tx, type TextKey } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { PrepayAcceptanceTermsModal } from '../Prepay/PrepayAcceptanceTermsModal';
import { PrepayIsInvalidModal } from '../Prepay/PrepayIsInvalidModal';
import { RedeemPointsModal } from './RedeemPointsModal';
import { openPrepayTerms } from './ways';

interface ReviewModalsProps {
  extrasModal: ExtraExplanation;
  isPrepayTermsAccepted: boolean;
  onContinueFromPrepayTermModal: () => void;
  handleAcceptReservationEdit: () => Promise<void>;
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
      <Notice id={ToastIds.upgradeVehicle} textKey="review_reservation_upgrade_success" />
      <Notice id={ToastIds.additionalInfoNotProvided} textKey="review_please_enter_additional_information" />
    </>
  );
}

/** Stands above the bar with the total. */
function Notice({ id, textKey }: { id: ToastId; textKey: TextKey }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ToastControl id={id}>
      <Toast
        text={tx(textKey)}
        position={ToastPositionOptions.bottom}
        animatedViewStyles={{ bottom: bottom + Spacing.giantPlus }}
        style={{ backgroundColor: Colors.primaryBlack }}
      />
    </ToastControl>
  );
}
