/*
 * Turns the type and trip id of a notification into a route, or into undefined for home. A return
 * reminder has to find the rental and its return branch first, while the geofence types start from
 * the branch registered for them. Branch details are awaited before a page is returned, so that
 * page need not wait for them. Errors thrown on the way are left to useLocalNotification.
 */
import { isSuccess } from '@/client-library/request/is-success';
import { forgetIfGone } from '@/components/ActiveRental/find-saved-rental';
import { RouteConstants } from '@/foundation/constants';
import type { RouteDestination } from '@/foundation/destinations';
import { getSavedRentalDetail } from '@/foundation/saved-rentals';
import { findGeofenceBranch, NotificationIdType } from '@/notifications';
import { fetchLocationDetails, searchByRentalAgreementNumber } from '@/services/calls/booking';
import { getCurrentTrips } from '@/services/calls/trips';
import { setGeofenceReturnLocation } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectHasMember } from '@/state/session-gate';
import { selectNamedRental } from '../shared/named-rental';

type Page = RouteDestination | undefined;

/** Where a notification leads; nowhere but home when there is none. Loads the branch that the page shows. */
export async function findPage(type: string, tripId: string): Promise<Page> {
  switch (type) {
    case NotificationIdType.cmReturnReminder:
      return findReturn(tripId);
    case NotificationIdType.geofenceAirportAssistance:
      return findDirections(findGeofenceBranch(type, tripId));
    case NotificationIdType.geofenceAfterHourReturn:
      return prepareInstructions(findGeofenceBranch(type, tripId));
    default:
      return undefined;
  }
}

async function findReturn(ticketNumber: string): Promise<Page> {
  if (!ticketNumber) return undefined;
  // A function and not a value, because the store has to be read again after getCurrentTrips.
  const readRental = () => selectNamedRental(ticketNumber)(globalState()).rental;
  const isMember = selectHasMember(globalState());
  // The app may have just started.
  if (isMember && !readRental()) await getCurrentTrips();

  const rental = readRental();
  // The condition groups as (isMember || hasTicket). Members, and guests whose rental has its
  // ticket, get the branch from the store; other guests need the server. A member whose rental is
  // not among the current trips ends with undefined here and goes home, without the guest lookup.
  const branchId =
    isMember || rental?.hasTicket ? rental?.returnLocationId : await lookUpReturn(ticketNumber);
  if (!branchId) return undefined;
  await fetchLocationDetails(branchId);
  return { pathname: RouteConstants.confirmMyReturn, params: { tripIdentifier: ticketNumber } };
}

/** Loads a guest's rental by the names that the phone keeps. Returns the branch that gets the car back. */
async function lookUpReturn(ticketNumber: string): Promise<string | undefined> {
  // The names come from whichever rental is saved, the number from the notification. With nothing
  // saved, both names are '' and the request still goes out.
  const { firstName = '', lastName = '' } = getSavedRentalDetail() ?? {};
  const answer = await searchByRentalAgreementNumber(
    { trip_identifier: ticketNumber, first_name: firstName, last_name: lastName },
    true,
  );
  const rentals = isSuccess(answer) ? answer.session.rental?.lookup_rentals : undefined;
  // Only an exact match counts: when RA6 comes back for RA5, its branch is not used.
  const rental = rentals?.find(({ rental_agreement_identifier: number }) => number === ticketNumber);
  const branchId = rental?.length_of_rental?.receiving_location?.branch;
  // The number goes along because the saved rental may be a different one, which has to stay.
  if (!branchId) forgetIfGone(ticketNumber, answer.messages);
  return branchId;
}

async function findDirections(locationId: string | undefined): Promise<Page> {
  if (!locationId) return undefined;
  await fetchLocationDetails(locationId);
  // Route params are text, so the flag is the string 'true'. useDirectionsFromTerminal compares
  // with it to make back lead to the dashboard.
  return {
    pathname: RouteConstants.directionsFromTerminal,
    params: { locationId, navigateFromGeofence: 'true' },
  };
}

/** The dashboard itself tells how to return a car to a closed branch. */
async function prepareInstructions(locationId: string | undefined): Promise<Page> {
  if (!locationId) return undefined;
  await fetchLocationDetails(locationId);
  // Set only after the details are loaded, so whoever reacts to the location can already read
  // them.
  setGeofenceReturnLocation(locationId);
  return undefined;
}
