/*
 * Reads the exported selectors of several modules before and after an unrelated write, and expects
 * the same value or object both times. A selector that built a new object on each read would be
 * listed by name, as would one that depends on the written place.
 */
import type { State } from '@/client-library';
import { write } from '../create-slice';
import { key } from '../selecting';
import * as app from './app-ui';
import * as checkIn from './check-in-session';
import * as commit from './commit-state';
import * as content from './content';
import * as initiate from './initiate';
import * as loyalty from './loyalty';
import * as session from './session';
import { emptyState, stateWith, stateWithCheckIn, stateWithReservation } from './testing';
import * as trips from './trips';

const everything = {
  ...app,
  ...checkIn,
  ...commit,
  ...content,
  ...initiate,
  ...loyalty,
  ...session,
  ...trips,
};

const rental = { verified: true, found: ['RA1'], ticket: 'RA1' };

/**
 * Called with a state, the functions behind these only return another selector, which the test
 * skips. They are given an argument here so that their results are compared too.
 */
const selectorsForArguments = {
  branch: content.selectLocationDetails('1001'),
  support: content.selectSupportNumbers('GB'),
  prices: content.selectVehicleClassDetails('ICAR'),
  vehicle: session.selectSingleVehicle('ICAR'),
  policy: session.selectKeyFactsPolicy('CDW'),
  paymentMethod: session.selectPaymentMethodById('K2-1'),
  rental: trips.selectActiveRental('RA1'),
};

test.each([
  ['an empty state', emptyState],
  ['a member with a rental', stateWith({ memberNumber: 'K2', rental })],
  ['a booking', stateWithReservation('70001')],
  ['a check-in', stateWithCheckIn('70001', {}, { memberNumber: 'K2' })],
])('In %s, nothing looks new when another part of the session changes', (_, before) => {
  const after = write(before, key('nuvi.session.tovo.timeout'), 42);
  const all = Object.entries<unknown>({ ...everything, ...selectorsForArguments });
  // The modules may export other things than functions. Both reads go through the same selector,
  // so one that remembers its last result can return it.
  const changed = all.filter(([, select]) => {
    if (typeof select !== 'function') return false;
    const read = select as (state: State) => unknown;
    const first = read(before);
    // Functions for an argument give a selector, a new one each time.
    return typeof first !== 'function' && !Object.is(first, read(after));
  });
  // The timeout is part of the session, so the selector of the whole session is the one that has
  // to change.
  expect(changed.map(([name]) => name)).toEqual(['selectSession']);
});
