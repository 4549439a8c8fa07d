import { useState } from 'react';

import { AboutRentalFooter } from '@/components/AboutRentalFooter';
import { AdditionalInformationSection } from '@/components/AdditionalInformationSection/AdditionalInformationSection';
import { KeepTrackOfReservation } from '@/components/KeepTrackOfReservation';
import { RentalCost } from '@/components/RentalCost/RentalCost';
import { Screen, Toast, ToastControl } from '@/design-system';
import { ToastPositionOptions } from '@/design-system/components/toast';
import { Colors } from '@/design-system/theme';
import { ModalIds, RouteConstants, ToastIds, type ToastId } from '@/foundation/constants';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { HoldsRecords } from '@/hooks/held-records';
import { tx } from '@/localization';
import { useLocalRouteParams } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { getFormattedExtrasData } from '@/state/formatters/extras-sections';
import type { Selector } from '@/state/selecting';
import { selectContractDetails, selectThirdPartyEmailNotify } from '@/state/selectors/reservation-session';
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
import { useReservationConfirmation } from './useReservationConfirmation';
import { openKeyFacts, openPrepayTerms, openRentalPolicies, openRentalTerms, openTaxesAndFees } from './ways';

const selectNumber: Selector<string> = state => selectReservationSession(state).confirmationNumber ?? '';

/**
 * A booking that stands, and all that can still be done with it. Whoever is led back here for another one, by its
 * number, finds a new page.
 */
export function ReservationConfirmation() {
  const { confirmationNumber } = useLocalRouteParams<'reservationConfirmation'>();
  const [sought, setSought] = useState(confirmationNumber);
  if (confirmationNumber && confirmationNumber !== sought) setSought(confirmationNumber);
  return (
    <HoldsRecords key={sought} about={selectNumber}>
      <BookedReservation />
    </HoldsRecords>
  );
}

function BookedReservation() {
  const confirmation = useReservationConfirmation();
  const { confirmationNumber, locationDetails } = useAppSelector(selectReservationSession);
  const isUSCanada = isUserRegionInUSCA(useAppSelector(selectUserRegion));
  const [extrasModal, setExtrasModal] = useState({ title: '', body: '' });
  const { rental } = confirmation;
  const locationId = locationDetails?.id ?? '';
  return (
    <Screen
      hasFields={false}
      testID={ReservationConfirmationTestIDs.screen}
      modals={
        <>
          <ConfirmationModals
            {...confirmation}
            extrasModal={extrasModal}
            onPressPrepayTerms={openPrepayTerms}
          />
          <ConfirmationToasts />
        </>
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
        handleNavigateToTaxAndFees={openTaxesAndFees}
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
        handleNavigateToKeyFacts={openKeyFacts}
        handleNavigateToRentalPolicies={() => openRentalPolicies(locationId)}
        handleNavigateToTC={openRentalTerms}
        handleNavigateToPrepayTerms={openPrepayTerms}
      />
    </Screen>
  );
}

function ConfirmationToasts() {
  const { contract_name = '' } = useAppSelector(selectContractDetails);
  const isCompanyTold = useAppSelector(selectThirdPartyEmailNotify);
  return (
    <>
      <Notice id={ToastIds.addedEventToCalendar} text={tx('confirmation_header_calendar_toast_success')} />
      {isCompanyTold && (
        <Notice
          id={ToastIds.willMessageThirdParty}
          text={tx('confirmation_cancel_contract_success_message', null, { contract_name }, true)}
        />
      )}
    </>
  );
}

const Notice = ({ id, text }: { id: ToastId; text: string }) => (
  <ToastControl id={id}>
    <Toast
      text={text}
      position={ToastPositionOptions.bottom}
      style={{ backgroundColor: Colors.primaryBlack }}
    />
  </ToastControl>
);
