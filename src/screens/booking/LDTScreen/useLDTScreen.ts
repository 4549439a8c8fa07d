/*
 * Joins the hooks behind the first booking screen into the one object that it draws from. The trip
 * and the contract code are read first, and the code's state goes into useContinue, whose
 * onContinueClicked makes the attempt to go on. Modals opened along the way come back through
 * handlers made here: they hide the modal, put down the answer, and call onContinueClicked again.
 * The attempt is thus repeated from the start after each answer, not resumed.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { TravelPurpose } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { setTravelPurpose } from '@/services/booking/reservation';
import { hideModal, showModal } from '@/state/app-slices';
import { FilterCount, TravelPurposeConstants } from '@/state/constants/booking';
import { globalState } from '@/state/global-store';
import { selectContactUs, selectLdtActiveCarClassFilters } from '@/state/selectors/content';
import { selectModifyReservation, selectPickupCountry } from '@/state/selectors/initiate';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';
import { openMapAround } from './map-around';
import { useBranchRecords } from './useBranchRecords';
import { useContinue } from './useContinue';
import { useContractCode } from './useContractCode';
import { useTrip } from './useTrip';

export function useLDTScreen() {
  // These two are kept out of the spread below: the ids only serve to load the branch records, and
  // isComplete reaches the screen turned round, as shouldDisableContinueButton.
  const { branchIds, isComplete, ...trip } = useTrip();
  const contract = useContractCode();
  const { onContinueClicked } = useContinue(contract);
  const chosenClasses = useAppSelector(selectLdtActiveCarClassFilters);

  useBranchRecords(branchIds);
  useNativeBackHandler(true, askToDiscard);

  // Makes the handler for one answer. The purpose has to be stored before the next attempt, or
  // that would go without it.
  const travelFor = (purpose: TravelPurpose, action: string) => () => {
    trackActionForAdobe({ action });
    hideModal(ModalIds.ldtTravelPurposeModal);
    setTravelPurpose(purpose);
    return onContinueClicked();
  };

  return {
    ...trip,
    ...contract,
    isUserLoggedIn: useAppSelector(selectHasMember),
    isModify: useAppSelector(selectModifyReservation),
    contactUs: useAppSelector(selectContactUs),
    countryCode: useAppSelector(selectPickupCountry),
    totalSelected: chosenClasses.length,
    firstFilterName: chosenClasses.length === FilterCount.SINGLE_FILTER_COUNT ? chosenClasses[0] : undefined,
    locationSectionTitle: tx(
      trip.isOneWay
        ? 'reservation_location_selection_pickup_header_title'
        : 'reservation_ldt_roundtrip_location_title',
    ),
    ldtVehicleClassInfoModalTitle: tx(
      trip.isOneWay ? 'vehicle_class_filter_not_avail' : 'vehicle_class_info',
    ),
    shouldDisableContinueButton: !isComplete,
    // Wrapped so that the press event is not passed on, as onContinueClicked takes a code for its
    // first argument.
    onContinueClicked: () => onContinueClicked(),
    onPressDnrContinueCta: () => {
      hideModal(ModalIds.ldtDnrError);
      return onContinueClicked();
    },
    handleBusinessTravel: travelFor(
      TravelPurposeConstants.BUSINESS,
      AnalyticsAction.ldtTravelPurposeBusiness,
    ),
    handleLeisureTravel: travelFor(TravelPurposeConstants.LEISURE, AnalyticsAction.ldtTravelPurposeLeisure),
    handleVehicleModalSecondButton: () => {
      if (!contract.typedCode) return openMapAround('return');
      contract.handleClearPromoCode();
      hideModal(ModalIds.ldtVehicleClassNotAvailableModal);
      // The empty code is passed by hand: this handler belongs to a render in which the old code
      // was still typed, and the contract given to useContinue still holds it.
      return onContinueClicked('');
    },
    handleNavigateToMap: openMapAround,
    showOneWayRentalInfoModal: () => showModal(ModalIds.oneWayRentalInfo),
  };
}

/** On the first page of a booking there is no way back but to give it up. */
function askToDiscard(): boolean {
  // Read from the store when back is pressed, so the question fits the booking as it is then.
  const isModifying = selectModifyReservation(globalState());
  showModal(isModifying ? ModalIds.modifyDiscardReservation : ModalIds.discardReservation);
  // As with React Native's own back handler, true means that the press has been dealt with and the
  // app stays on the page.
  return true;
}
