/*
 * Runs the context builders of pages and actions against two extremes: a state filled with
 * personal details, none of which may turn up in a context, and an empty state, which must not
 * leave broken texts behind. Both tests share one list of builders, so a new entry in either map
 * is covered without a change here.
 */
import { write } from '@/state/create-slice';
import { key } from '@/state/selecting';
import '@/state/store';
import { emptyState, stateWith, world } from '@/state/selectors/testing';
import { startCheckIn } from '../../sandbox/data/reservations';
import { normalizeContext } from './helpers';
import { AnalyticsState } from './pages';
import { getContextForRentalDetails, getReservationContextForCancel } from './reservation-contexts';
import { getConfirmArrivalContext, getConfirmExtrasContext } from './step-contexts';
import { contextForAction, contextForState, type ActionContextBuilder } from './tracking-maps';

/**
 * The maps are Partial, so flatMap drops entries without a builder. The four added by hand are not
 * in the maps.
 */
const builders: [name: string, build: ActionContextBuilder][] = [
  ...Object.entries({ ...contextForState, ...contextForAction }).flatMap(([name, build]) =>
    build ? [[name, build] as [string, ActionContextBuilder]] : [],
  ),
  ['a cancelled booking', getReservationContextForCancel],
  ['arrival', getConfirmArrivalContext],
  ['extras of the check-in', getConfirmExtrasContext],
  ['a rental', ({ globalState }) => getContextForRentalDetails('RA5', false, globalState)],
];

/** Everything at once: a member with a booking, a check-in and a rental, who fills in who drives. */
function busyState() {
  const reservation = world.reservations[70021];
  if (!reservation) throw new Error('The sandbox has no such reservation.');
  const state = stateWith({
    memberNumber: 'K2',
    reservation: {
      booking: reservation.booking,
      confirmationNumber: '70021',
      modifying: true,
      upgradesShown: true,
    },
    checkIn: { confirmationNumber: '70021', progress: startCheckIn(reservation) },
    rental: { verified: true, found: ['RA5'], ticket: 'RA5' },
  });
  return write(state, key('nuvi.ui.reservations.commit'), {
    driver_info: { first_name: 'Dora', last_name: 'Driver', email_address: 'dora@mail.test' },
    payment_method: { payment_session_id: 'SESSION-1' },
  });
}

test('no page and no action tells who rents, or what they pay with', () => {
  const state = busyState();
  /** All texts below members with these names, wherever they stand in the state. */
  const secrets = new Set<string>();
  // Matches whole member names: "home_phone_number" counts, "phone_number_type" doesn't.
  const personal =
    /^(first_name|last_name|.*email.*|.*phone_number|license_number|payment_session_id|token)$/;
  const collect = (value: unknown, name = '') => {
    // Texts of one or two letters are skipped, since they would turn up inside harmless words by
    // chance.
    if (typeof value === 'string' && value.length > 2 && personal.test(name)) secrets.add(value);
    if (value && typeof value === 'object') {
      for (const [member, inner] of Object.entries(value)) collect(inner, member);
    }
  };
  collect(state.toJS());
  // Guards against an empty search: if the members were renamed, nothing would be collected and
  // the checks below would pass without testing anything.
  expect([...secrets]).toEqual(expect.arrayContaining(['Ann', 'dora@mail.test', 'SESSION-1']));

  for (const currentState of [AnalyticsState.reviewAndReserve, AnalyticsState.deliveryAndCollection]) {
    for (const [name, build] of builders) {
      const context = normalizeContext(
        build({ globalState: state, currentState, params: { isModify: true } }),
      );
      const told = Object.values(context).filter(text => [...secrets].some(secret => text.includes(secret)));
      // The name is compared too, so that a failure shows which builder told something.
      expect([name, told]).toEqual([name, []]);
    }
  }
});

test.each(builders)('"%s" tells what it can where there is nothing', (_, build) => {
  const context = build({ globalState: emptyState });
  // Finds missing values that were built into a text, as in "undefined:x". The match is on parts
  // of words, so "annulled" would fail as well.
  expect(Object.values(normalizeContext(context)).join()).not.toMatch(/undefined|null|NaN|\[object/);
});
