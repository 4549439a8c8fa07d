import {
  getSavedRentalDetail,
  removeTokenAndPathFromSavedRental,
  type SavedRentalDetail,
} from '@/foundation/saved-rentals';
import { validateDeeplink } from '@/services/calls/content';
import { searchByRentalAgreementNumber } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { hasDeeplinkError } from './has-deeplink-error';

/** The rental that a guest keeps on the phone, if it is this one and the link that opened it was kept too. */
export function findTripWithToken(ticketNumber: string): SavedRentalDetail | undefined {
  if (tovoLoginStatus(globalState())) return undefined;
  const saved = getSavedRentalDetail();
  return saved?.confirmationNumber === ticketNumber && saved.token && saved.path ? saved : undefined;
}

/**
 * Opens a guest's rental by its link. When the server no longer accepts that, the rental is looked up by name instead,
 * the link is forgotten, and the answer is false: the renter has to say who they are. Fails as its calls do.
 */
export async function openByToken(trip: SavedRentalDetail): Promise<boolean> {
  const { token = '', path = '', p1 = '' } = trip;
  if (!hasDeeplinkError(await validateDeeplink({ token, path, p1 }))) return true;
  await searchByRentalAgreementNumber({
    trip_identifier: trip.confirmationNumber,
    first_name: trip.firstName,
    last_name: trip.lastName,
  });
  removeTokenAndPathFromSavedRental();
  return false;
}
