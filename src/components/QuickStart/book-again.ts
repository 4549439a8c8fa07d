/*
 * Turns a remembered entry into a filled-in booking. Under the loader it tracks the press, fetches
 * the branches afresh, and writes locations, dates and trip type. The navigation is returned as
 * the next step and not called within the task.
 */
import { AnalyticsAction, ReservationContext, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import type { SearchActivityItem } from '@/hooks/search-activity';
import type { CallUnderLoader, WhileHere } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { fetchBranchToBook } from '@/services/booking/branch-records';
import {
  setReservationDate,
  setReservationInitiateLocation,
  setReservationTime,
} from '@/services/booking/reservation';
import { TripTypesList } from '@/state/constants/action-keys';
import { setReservationTripType } from '@/state/slices/booking';

/** Fills in a booking with what the entry holds, and opens its first screen. */
export const bookAgain = (entry: SearchActivityItem, underLoader: CallUnderLoader): Promise<void> =>
  underLoader(async whileHere => {
    trackActionForAdobe({
      action: AnalyticsAction.homeUsedLocationCTA,
      optionalContext: { [ReservationContext.locationType]: entry.location_type?.toLowerCase() },
    });
    // Awaited before the next step is returned, so the screen opens on a filled booking, and a
    // failed fetch opens no screen.
    await fillIn(entry, whileHere);
    return () =>
      navigateTo({ pathname: RouteConstants.ldtScreen, params: { lastPage: RouteConstants.dashboard } });
  });

async function fillIn(
  { id, address, pickupDate, returnDate, returnLocation }: SearchActivityItem,
  whileHere: WhileHere,
): Promise<void> {
  // Both fetches run side by side and finish before the booking is touched. `elsewhere` is
  // undefined if the entry has no return branch with an id.
  const [pickup, elsewhere] = await whileHere(
    Promise.all([
      fetchBranchToBook(id, address?.country_code),
      returnLocation?.id ? fetchBranchToBook(returnLocation.id) : undefined,
    ]),
  );
  const pickupBranch = pickup.location;
  await setReservationInitiateLocation(pickupBranch, 'pickup');

  // Dates count only as a pair. Each string goes in twice, once for the day and once for the time.
  if (pickupDate && returnDate) {
    setReservationDate(pickupDate, 'pickup');
    setReservationDate(returnDate, 'return');
    setReservationTime(pickupDate, 'pickup');
    setReservationTime(returnDate, 'return');
  }

  if (elsewhere) setReservationTripType(TripTypesList.ONE_WAY);
  // With pickup 1001 and return 1003 the booking ends at 1003; without a return branch it ends at
  // 1001 again.
  return setReservationInitiateLocation((elsewhere ?? pickup).location, 'return');
}
