/*
 * Shows a standing booking with its costs, driver, payment and the actions still open to it. The
 * outer component settles which booking the page is about and keys the inner one by it, so another
 * booking gets a fresh page. The inner one calls useReservationConfirmation once and hands its
 * result to the header, the sections and the modals, which thus work on the same state. The text
 * of the extras modal is the one piece of state kept here.
 */
import { useState } from 'react';

import { AboutRentalFooter } from '@/components/AboutRentalFooter';
import { AdditionalInformationSection } from '@/components/AdditionalInformationSection/AdditionalInformationSection';
import { KeepTrackOfReservation } from '@/components/KeepTrackOfReservation';
import { RentalCost } from '@/components/RentalCost/RentalCost';
import { Screen } from '@/design-system';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { HoldsRecords } from '@/hooks/held-records';
import { tx } from '@/localization';
import { useLocalRouteParams } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { getFormattedExtrasData } from '@/state/formatters/extras-sections';
import { selectStandingBooking } from '@/state/selectors/commit-state';
import { selectContractDetails } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { ConfirmationHeader } from './header/ConfirmationHeader';
import { ModifyCancelMenu } from './header/ModifyCancelMenu';
import { ConfirmationModals } from './modals/ConfirmationModals';
import { BookedRentalSection } from './BookedRentalSection';
import { DriverDetails } from './sections/DriverDetails';
import { ExtrasSection } from './sections/ExtrasSection';
import { PaymentSection } from './sections/PaymentSection';
import { RentalChecklist } from './sections/RentalChecklist';
import { ReservationConfirmationTestIDs } from './styles';
import { useWhenOpen } from './useBookingInSight';
import { useReservationConfirmation } from './useReservationConfirmation';
import { openKeyFacts, openPrepayTerms, openRentalPolicies, openRentalTerms, openTaxesAndFees } from './ways';

/**
 * A booking that stands, and all that can still be done with it. Whoever is led back here for another one, by its
 * number, finds a new page.
 */
export function ReservationConfirmation() {
  const { confirmationNumber } = useLocalRouteParams<'reservationConfirmation'>();
  const present = useAppSelector(selectStandingBooking);
  // The standing booking counts only for the first render, when the route has no number. If the
  // store's booking changes later, the key stays as it is and the page is not remounted.
  const [sought, setSought] = useState(confirmationNumber ?? present);
  // Setting state during render makes React render again at once, before the children, so the old
  // page never appears under the new number. The comparison is what stops this from looping, and a
  // route without a number keeps the page as it is.
  if (confirmationNumber && confirmationNumber !== sought) setSought(confirmationNumber);
  // The key ties local state to one booking: going from number 7 to 8 unmounts the page for 7, and
  // the extras text and the state of its hooks start anew.
  return (
    <HoldsRecords key={sought} about={selectStandingBooking}>
      <BookedReservation />
    </HoldsRecords>
  );
}

function BookedReservation() {
  // The hook is called in this one place and its result spread into the header and the modals. A
  // second call in a child would have local state of its own and could drift from what the page
  // shows.
  const confirmation = useReservationConfirmation();
  const { confirmationNumber, locationDetails } = useAppSelector(selectReservationSession);
  const isUSCanada = isUserRegionInUSCA(useAppSelector(selectUserRegion));
  // RentalCost writes this text and ConfirmationModals displays it. They are siblings, so the
  // state sits in their common parent; the modal itself is opened separately, through its id.
  const [extrasModal, setExtrasModal] = useState({ title: '', body: '' });
  const { rental } = confirmation;
  // Handlers for taxes, key facts, policies and rental terms go through this wrapper, whereas
  // openPrepayTerms is handed over as it is, both to the modals and to the footer.
  const whenOpen = useWhenOpen();
  // The default keeps the word undefined out of the toast about messaging a third party when the
  // booking has no contract.
  const { contract_name = '' } = useAppSelector(selectContractDetails);
  // The checklist and the rental policies both take this id; it is empty while the session has no
  // location.
  const locationId = locationDetails?.id ?? '';
  // Closing an error on this screen runs refetchTicket. The booking number is added to the rental
  // data for the header, because it comes from the session and not from the hook's rental.
  return (
    <Screen
      hasFields={false}
      testID={ReservationConfirmationTestIDs.screen}
      toasts={{
        [ToastIds.addedEventToCalendar]: tx('confirmation_header_calendar_toast_success'),
        [ToastIds.willMessageThirdParty]: tx(
          'confirmation_cancel_contract_success_message',
          null,
          { contract_name },
          true,
        ),
      }}
      modals={
        <ConfirmationModals
          {...confirmation}
          extrasModal={extrasModal}
          onPressPrepayTerms={openPrepayTerms}
        />
      }
      onErrorClosed={confirmation.refetchTicket}
    >
      <ConfirmationHeader {...confirmation} reservationData={{ ...rental, confirmationNumber }} />
      {confirmation.shouldShowSaveResCheckbox && (
        <KeepTrackOfReservation
          title={tx('save_res_locally_title')}
          label={tx('save_res_locally_content')}
          checkBoxStatus={confirmation.checkBoxStatus}
          handleSwitchCheckBoxStatus={confirmation.handleSwitchCheckBoxStatus}
          onIconPressed={confirmation.showSaveReservationInfoModal}
        />
      )}
      <RentalChecklist locationId={locationId} />
      <BookedRentalSection {...rental} />
      <ExtrasSection formattedExtrasData={getFormattedExtrasData(rental.formattedExtras)} />
      <RentalCost
        chargeType={rental.chargeType}
        screenName={RouteConstants.reservationConfirmation}
        carClassDetails={rental.carClassDetails}
        extras={rental.formattedExtras}
        handleNavigateToTaxAndFees={whenOpen(openTaxesAndFees)}
        showExtrasModal={() => showModal(ModalIds.reviewAndReserveExtrasModal)}
        updateExtrasModalContent={(title, body) => setExtrasModal({ title, body })}
        isPromotionApplicable={rental.isPromotionApplicable}
      />
      <DriverDetails />
      <AdditionalInformationSection enableEdition={false} />
      <PaymentSection chargeType={rental.chargeType} />
      <ModifyCancelMenu onReturnToDashboardPress={() => void confirmation.handleNavigation(true)} />
      <AboutRentalFooter
        isUSCanada={isUSCanada}
        handleNavigateToKeyFacts={whenOpen(openKeyFacts)}
        handleNavigateToRentalPolicies={whenOpen(() => openRentalPolicies(locationId))}
        handleNavigateToTC={whenOpen(openRentalTerms)}
        handleNavigateToPrepayTerms={openPrepayTerms}
      />
    </Screen>
  );
}
