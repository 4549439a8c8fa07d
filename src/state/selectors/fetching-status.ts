/*
 * Tells screens whether calls to the server are running. Two selectors read a stored flag; the
 * others search the list of running calls for pieces of text, through
 * `selectNuviFetchingServices`. They are made once at load, so each keeps its memory.
 */
import type { Selector } from '../selecting';
import { createSelector, key, listAt, valueAt } from '../selecting';

/** Whether any call to the mobile API is running. */
export const tovoFetchingStatus = valueAt(key('nuvi.fetching.tovo'));
/** Whether any call to the location search is running. */
export const selectFetchingSolr = valueAt(key('nuvi.fetching.solr'), false);

/** Whether a call is running whose path and query contain one of the texts. Keep the selector: it remembers. */
export const selectNuviFetchingServices = (texts: readonly string[]): Selector<boolean> =>
  createSelector([listAt(key('nuvi.fetching.tovo_services'))], running =>
    running.some(call => texts.some(text => call.includes(text))),
  );

export const tovoStateAndProvinceFetchingStatus = selectNuviFetchingServices(['/stateAndProvince']);
/**
 * A piece of text is enough, so this is also true during 'profile/login/rememberme'.
 */
export const tovoProfileLoginServiceStatus = selectNuviFetchingServices(['profile/login']);
export const tovoAuthenticationServicesFetchingStatus = selectNuviFetchingServices([
  'profile/login',
  'profile/login/rememberme',
  'profile/logout',
  'session/current',
]);
export const tovoDashboardFetchingStatus = selectNuviFetchingServices([
  'trips/current',
  'trips/upcoming',
  'trips/retrieve',
  'rentalTicket/searchTrips',
]);
/**
 * The same calls as for the dashboard, and past trips as well.
 */
export const tovoFetchingCurrentAndUpcomingRentalStatus = selectNuviFetchingServices([
  'trips/current',
  'trips/upcoming',
  'trips/past',
  'trips/retrieve',
  'rentalTicket/searchTrips',
]);
/**
 * The question mark limits this to calls with a query: 'reservations/retrieve?firstName=Ann'
 * counts, the bare 'reservations/retrieve' does not.
 */
export const tovoFetchingReservationRetrieve = selectNuviFetchingServices(['reservations/retrieve?']);
export const tovoFetchingReservationExtraUpdates = selectNuviFetchingServices(['reservations/extras/update']);
export const tovoFetchingPastTripsStatus = selectNuviFetchingServices(['trips/past']);
export const tovoFetchSearchProfileByDriverLicense = selectNuviFetchingServices([
  'profile/searchProfileByDriverLicense',
]);
export const tovoFetchTicketExtrasProtectionUpdate = selectNuviFetchingServices([
  'ticket/extras/protections',
]);
export const postCheckInModifyStartStatus = selectNuviFetchingServices(['ticket/modify/start']);
/**
 * The short 'profile' matches every call with that text in it, logins included, not only those
 * about a ticket.
 */
export const postCheckInCancelResStatus = selectNuviFetchingServices(['ticket/cancel', 'profile']);
export const selectFetchingTovoSession = selectNuviFetchingServices(['session/current']);
/**
 * True for either call, so it stays true until both have ended.
 */
export const appRefreshStatus = selectNuviFetchingServices(['session/current', 'login/rememberme']);
