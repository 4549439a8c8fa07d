import { AnalyticsAction, ReservationContext, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import type { SearchActivityItem } from '@/hooks/search-activity';
import { navigateTo } from '@/navigation';
import {
  setReservationDate,
  setReservationInitiateLocation,
  setReservationTime,
} from '@/services/booking/reservation';
import { fetchLocationDetails } from '@/services/calls/booking';
import { hideModal, showModal } from '@/state/app-slices';
import { TripTypesList } from '@/state/constants/action-keys';
import { setReservationTripType } from '@/state/slices/booking';

/** Fills in a booking with what the entry holds, and opens its first screen. */
export async function bookAgain(entry: SearchActivityItem): Promise<void> {
  trackActionForAdobe({
    action: AnalyticsAction.homeUsedLocationCTA,
    optionalContext: { [ReservationContext.locationType]: entry.location_type?.toLowerCase() },
  });
  showModal(ModalIds.dashboardLoadingModal);
  try {
    await fillIn(entry);
  } finally {
    // What went wrong shows in a modal of its own, and there is room for only one.
    hideModal(ModalIds.dashboardLoadingModal);
  }
  navigateTo({ pathname: RouteConstants.ldtScreen, params: { lastPage: RouteConstants.dashboard } });
}

async function fillIn({ id, pickupDate, returnDate, returnLocation }: SearchActivityItem): Promise<void> {
  const { location: pickupBranch } = await fetchLocationDetails(id);
  await setReservationInitiateLocation(pickupBranch, 'pickup');

  if (pickupDate && returnDate) {
    setReservationDate(pickupDate, 'pickup');
    setReservationDate(returnDate, 'return');
    setReservationTime(pickupDate, 'pickup');
    setReservationTime(returnDate, 'return');
  }

  if (!returnLocation?.id) return setReservationInitiateLocation(pickupBranch, 'return');
  const { location: returnBranch } = await fetchLocationDetails(returnLocation.id);
  setReservationTripType(TripTypesList.ONE_WAY);
  return setReservationInitiateLocation(returnBranch, 'return');
}
