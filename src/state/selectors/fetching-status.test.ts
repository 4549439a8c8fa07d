/*
 * Writes lists of running calls into the state and checks which exported statuses turn true.
 */
import { write } from '../create-slice';
import { key } from '../selecting';
import * as selectors from './fetching-status';
import { emptyState } from './testing';

/**
 * Leaves the statuses that `running` can call in one way: the first name taken out is a function
 * that makes selectors, the second is tested on its own. A new export joins the table by itself.
 */
const { selectNuviFetchingServices, tovoFetchingStatus, ...statuses } = selectors;

const running = (...calls: string[]) => {
  const state = write(emptyState, key('nuvi.fetching.tovo_services'), calls);
  return Object.entries(statuses).flatMap(([name, select]) => (select(state) ? [name] : []));
};

// 'profile/login/rememberme' also sets `postCheckInCancelResStatus`, because that one looks for
// just 'profile'.
test.each([
  [[], []],
  [
    ['profile/login/rememberme'],
    [
      'tovoProfileLoginServiceStatus',
      'tovoAuthenticationServicesFetchingStatus',
      'postCheckInCancelResStatus',
      'appRefreshStatus',
    ],
  ],
  [['trips/past'], ['tovoFetchingCurrentAndUpcomingRentalStatus', 'tovoFetchingPastTripsStatus']],
  // Only a look-up sends a query.
  [['reservations/retrieve'], []],
  [['reservations/retrieve?firstName=Ann'], ['tovoFetchingReservationRetrieve']],
  [['location/GB/statesorprovinces'], []],
  [['content/taxes', 'ticket/modify/start'], ['postCheckInModifyStartStatus']],
])('While %j runs, screens see it as %j', (calls, expected) => {
  expect(running(...calls).toSorted()).toEqual(expected.toSorted());
});

test('Whether anything runs is read as it is stored', () => {
  expect(tovoFetchingStatus(emptyState)).toBe(false);
  // An empty list of texts matches no call.
  expect(selectNuviFetchingServices([])(write(emptyState, key('nuvi.fetching.tovo_services'), ['a']))).toBe(
    false,
  );
});
