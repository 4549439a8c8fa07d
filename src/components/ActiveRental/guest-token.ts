import {
  getSavedRentalDetail,
  removeTokenAndPathFromSavedRental,
  type SavedRentalDetail,
} from '@/foundation/saved-rentals';
import { validateDeeplink } from '@/services/calls/content';
import { searchByRentalAgreementNumber } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import { selectHasMember } from '@/state/session-gate';
import type { ActiveRentalSummary } from '@/state/selectors/trips';
import { hasDeeplinkError } from './has-deeplink-error';
import type { RentalCard } from './rental-card';

/** The rental that a guest keeps on the phone, if it is this one and the link that opened it was kept too. */
export function findTripWithToken(ticketNumber: string): SavedRentalDetail | undefined {
  if (selectHasMember(globalState())) return undefined;
  const saved = getSavedRentalDetail();
  return saved?.confirmationNumber === ticketNumber && saved.token && saved.path ? saved : undefined;
}

/** Whether the renter has to say who they are, since no link does. */
export const mustConfirmIdentity = ({ shouldConfirmIdentity, ticketNumber }: ActiveRentalSummary): boolean =>
  shouldConfirmIdentity && !findTripWithToken(ticketNumber);

/** Opens a rental by its link where one was kept. Others need nothing. */
export async function openByKeptLink({ rental }: RentalCard): Promise<boolean> {
  const trip = findTripWithToken(rental.ticketNumber);
  return !trip || openByToken(trip);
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
