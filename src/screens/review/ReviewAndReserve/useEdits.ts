/*
 * Supplies the handlers behind the editable rows of the review page. During a change a tap opens
 * its step at once. In a new booking the tap is remembered and a modal asks first; accepting opens
 * the remembered step, and cancelling just closes the modal.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { ClockText } from '@/client-library/records';
import { navigateToLdt } from '@/components/BookingRoutes/booking-routes';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { dismissToScreen, navigateTo } from '@/navigation';
import { setReservationDate, setReservationTimeString } from '@/services/booking/reservation';
import { asyncHideModal, hideModal, showModal } from '@/state/app-slices';
import { TripTypesList } from '@/state/constants/action-keys';
import { ExchangeOptions } from '@/state/constants/booking';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setReservationTripType } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

type Step = 'start' | 'vehicle' | 'extras';

/** The ways back into earlier steps. In a new booking they lie below this screen, and what follows them is done anew. */
export function useEdits() {
  const navigation = useNavigation();
  const isModifying = useAppSelector(selectModifyReservation);
  const { oneWayRental, pickUpTime, returnTime } = useAppSelector(selectReservationSession);
  // Holds the tapped step while the modal is open. It is set before the modal is shown, so the
  // initial value is not what gets opened.
  const [pending, setPending] = useState<Step>('start');

  // Typed as a record over all steps, so a new step without a way to open it does not compile.
  const open: Record<Step, () => void> = {
    start: () => {
      // The trip type is set from the reservation first, so the start page opens with the kind of
      // trip that is booked.
      setReservationTripType(oneWayRental ? TripTypesList.ONE_WAY : TripTypesList.ROUND_TRIP);
      const lastPage = RouteConstants.reviewAndReserve;
      // A new booking leaves here. The times below are taken over for a change alone.
      if (!isModifying) return navigateToLdt(navigation, lastPage);
      takeTime(pickUpTime, ExchangeOptions.pickup);
      takeTime(returnTime, ExchangeOptions.return);
      navigateTo({ pathname: RouteConstants.ldtScreen, params: { lastPage } });
    },
    // A change lays the page on top of this one, which keeps the review below it; a new booking
    // goes back to the page it came through.
    vehicle: () => (isModifying ? navigateTo : dismissToScreen)({ pathname: RouteConstants.vehicleClass }),
    extras: () => {
      if (isModifying) return navigateTo({ pathname: RouteConstants.vehicleExtras });
      // The page may still stand at a later step from the first visit, so the param asks it for
      // the first one. It is a string because route params are.
      dismissToScreen({ pathname: RouteConstants.vehicleExtras, params: { shouldGoToFirstStep: 'true' } });
    },
  };

  // Called while rendering, it returns the handler for one row. The tap is tracked in both cases,
  // before it is known whether the renter goes through with the edit.
  const edit = (step: Step, action: string) => () => {
    trackActionForAdobe({ action });
    if (isModifying) return open[step]();
    setPending(step);
    showModal(ModalIds.reservationEdit);
  };

  return {
    handlePressLocationPicker: edit('start', AnalyticsAction.rnrTapLocation),
    handlePressDateTimePicker: edit('start', AnalyticsAction.rnrTapPickupReturnDetail),
    handleEditCarClass: edit('vehicle', AnalyticsAction.rnrTapVhclDetail),
    handleEditVehicleExtras: edit('extras', AnalyticsAction.rnrTapAddedExtras),
    handleAcceptReservationEdit: async () => {
      trackActionForAdobe({ action: AnalyticsAction.rnrEditModalContinue });
      // Waits until the modal is gone before navigating, so the next page does not open beneath
      // it.
      await asyncHideModal(ModalIds.reservationEdit);
      open[pending]();
    },
    handleCancelReservationEdit: () => {
      trackActionForAdobe({ action: AnalyticsAction.rnrEditModalCancel });
      hideModal(ModalIds.reservationEdit);
    },
  };
}

/** "2026-07-06T10:00" */
function takeTime(dateTime: ClockText | undefined, side: keyof typeof ExchangeOptions): void {
  // Without a time in the reservation, the date and time already set for that side stay as they
  // are.
  if (!dateTime) return;
  setReservationDate(dateTime, side);
  // The date setter receives the whole text, the time setter the part after the T:
  // "2026-07-06T10:00" gives "10:00".
  setReservationTimeString(dateTime.split('T')[1] ?? '', side);
}
