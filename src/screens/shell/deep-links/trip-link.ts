/*
 * Turns the server's answer to a link into a place in the app. The caller first asks
 * isOfAnotherAccount, and only when that is false and the answer holds no error does openTrip
 * choose the target, from the link's action and the parent route in the answer. On the way it can
 * mark a check-in as begun by a link, update a saved rental and fetch a location, so it is more
 * than a look-up.
 */
import type { SessionAnswer } from '@/client-library/records';
import { goToRoutes, responseParentScreens, RouteConstants, type RouteName } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { addTokenAndPathToSavedRental, isRentalSavedLocally } from '@/foundation/saved-rentals';
import type { RouteDestination } from '@/navigation';
import { fetchLocationDetails } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import { getMemberLastName } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setInitiatedByDeeplink } from '@/state/slices/account';

/** What a link to a trip or an account brings along. */
interface TripLink {
  /** The key of what the user wants to do. */
  action: string;
  token: string;
  p1: string;
}

const {
  checkInCompleted,
  checkInStart,
  confirmMyReturn,
  dashboard,
  myRentalDetails,
  myRentals,
  resetPassword,
} = RouteConstants;

/**
 * An action that is not listed gives undefined. The parent in the answer can then still lead to a
 * check-in.
 */
const routes = new Map<string, RouteName>([
  ['modify-rental', confirmMyReturn],
  ['unauth-lookup', myRentals],
  ['return-reminder', confirmMyReturn],
  ['rental-details', myRentalDetails],
  ['ticket-check-in-flow', checkInStart],
  ['checkin', checkInStart],
  ['ResetPassword', resetPassword],
  ['modify-check-in-flow', checkInCompleted],
]);

/** Whether a link belongs to somebody else than the member who is signed in. The server's own answer decides. */
export function isOfAnotherAccount({ action }: TripLink, { session, go_to }: SessionAnswer): boolean {
  // Only the first message is looked at.
  const [message] = session.tovo.reservation.pre_selected?.reservation?.messages ?? [];
  // The action or the parent can show that the link is about a check-in. The mismatch code counts
  // only when the answer names no parent.
  const isAboutDriver =
    [checkInStart, checkInCompleted].some(route => route === routes.get(action)) ||
    [responseParentScreens.checkIn, responseParentScreens.modifyCheckIn].some(
      parent => parent === go_to?.parent,
    ) ||
    (!go_to?.parent && message?.code === TOVOErrorCode.TOVO_RENTAL_AUTH_MISMATCH_ERROR);
  const member = getMemberLastName(globalState());
  // One matching name is enough: for member "Lee", the drivers "Lee" and undefined are no
  // mismatch. Without a check-in both are undefined, so neither matches "Lee".
  const drivers = [session.check_in?.driver_info, session.check_in?.ticket.driver_info];
  return (
    isAboutDriver && tovoLoginStatus(globalState()) && drivers.every(driver => driver?.last_name !== member)
  );
}

/** Readies the app for what the link is about, and tells where that goes on. The first rule that fits counts. */
export async function openTrip(link: TripLink, answer: SessionAnswer): Promise<RouteDestination> {
  const route = routes.get(link.action);
  const parent = answer.go_to?.parent;
  // The order decides when action and parent disagree: "unauth-lookup" goes to My rentals whatever
  // the parent is, while "return-reminder" with the check-in parent opens the check-in.
  if (route === myRentals) return { pathname: myRentals };
  if (route === checkInStart || parent === responseParentScreens.checkIn) return openCheckIn(answer);
  if (route === resetPassword) return { pathname: resetPassword };
  if (route === checkInCompleted || parent === responseParentScreens.modifyCheckIn)
    return openCheckIn(answer);
  if (route === confirmMyReturn) return openReturn(link, answer);
  // "rental-details" ends here with its own route, an unknown action with the dashboard.
  return { pathname: route ?? dashboard };
}

function openCheckIn({ go_to }: SessionAnswer): RouteDestination {
  // No go_to, or an empty list of children, leads to the start of the check-in.
  if (go_to?.children[0] === goToRoutes.CONFIRMATION) {
    return { pathname: checkInCompleted, params: { shouldTrackState: 'false' } };
  }
  setInitiatedByDeeplink(true);
  return { pathname: checkInStart };
}

async function openReturn({ action, token, p1 }: TripLink, answer: SessionAnswer): Promise<RouteDestination> {
  const ticket = answer.session.rental?.ticket;
  const tripIdentifier = ticket?.ticket_number ?? '';
  // Next time the rental opens without a link.
  if (isRentalSavedLocally(tripIdentifier)) addTokenAndPathToSavedRental(token, action, p1);
  // Awaited, so the target is given only afterwards. A rejection goes up to the caller, and there
  // is no target.
  if (ticket?.return_location.id) await fetchLocationDetails(ticket.return_location.id);
  return { pathname: confirmMyReturn, params: { tripIdentifier } };
}
