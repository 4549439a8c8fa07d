/*
 * Lays out the page for one rental and mounts the modals that belong to it. useMyRentalDetails
 * supplies the rental, its readiness and the handler for closing; the page itself keeps no state.
 * Once ready it shows the rental's card or a text that none was found, and the ways to start a
 * reservation follow in both cases.
 */
import { ActiveRental } from '@/components/ActiveRental/ActiveRental';
import { ReturnInstructionModal } from '@/components/ActiveRental/ReturnInstructionModal';
import { ExtendRentalModal } from '@/components/ExtendRentalModal';
import { ReturnConfirmedModal } from '@/components/NoticeModals';
import { QuickStart } from '@/components/QuickStart/QuickStart';
import { QuickStartModals } from '@/components/QuickStart/QuickStartModals';
import { StartReservation } from '@/components/StartReservation/StartReservation';
import { LoadingContainer, Modal, Screen, Separator } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { CloseHeader } from '../shared/CloseHeader';
import { EmptyTrip } from '../shared/EmptyTrip';
import { KeepTrackOfRental } from './KeepTrackOfRental';
import { styles } from './styles';
import { useMyRentalDetails } from './useMyRentalDetails';

/** One rental under way, and what to do about its return. */
export function MyRentalDetails() {
  const details = useMyRentalDetails();
  // A missing rental means "not found" only once isReady is true; before that it may still be
  // loading.
  const { rental, isLookedUp } = details;
  // Wrapped so that the press event isn't handed to hideModal as an argument.
  const close = () => hideModal();
  // Shared by the card and the return instructions, so both speak of the same rental. The modals
  // are mounted without a rental too and then get an empty number. isLookedUp is passed as
  // isFromDeeplink, while the flag for how the app was opened travels in details.opening.
  const card = { rentalAgreement: rental?.ticketNumber ?? '', isFromDeeplink: isLookedUp };

  return (
    <Screen
      hasFields={false}
      header={<CloseHeader title={tx('rental_details_title')} onClose={details.onBackPressed} />}
      scrollProps={{ bounces: false }}
      contentStyle={!details.isReady && styles.waiting}
      modals={
        <>
          <Modal.Root id={ModalIds.myRentalDetailsSaveRentalInfoModal} maxHeight="90%">
            <Modal.Close onPress={close} />
            <Modal.Title closeIcon title={tx('save_rental_modal')} />
            <Modal.Description title={tx('save_rental_modal_details')} />
            <Modal.Button label={tx('save_rental_gotit_cta')} onPress={close} />
          </Modal.Root>
          <ExtendRentalModal contactUs={details.contactUs} ticketNumber={card.rentalAgreement} />
          <ReturnConfirmedModal modalId={ModalIds.myRentalDetailsReturnConfirmedModal} />
          <ReturnInstructionModal {...card} />
          <QuickStartModals />
        </>
      }
    >
      <LoadingContainer isLoading={!details.isReady}>
        {rental ? <ActiveRental {...card} /> : <EmptyTrip description={tx('lookup_rental_not_found')} />}
        {rental && !details.isLoggedIn && (
          <KeepTrackOfRental key={rental.ticketNumber} rental={rental} opening={details.opening} />
        )}
        <Separator style={styles.divider} />
        <StartReservation />
        <QuickStart />
      </LoadingContainer>
    </Screen>
  );
}
