/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { deleteNuviState, setNuviState } from '@/client-library/actions/nuvi-state';
import type { ExchangeType, ResInitiateRecord } from '@/client-library/records';
import { startSandbox } from '@/client-library/testing';
import { TripTypesList } from '@/state/constants/action-keys';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectInitiateReservation } from '@/state/selectors/initiate';
import { setReservationTripType } from '@/state/slices/booking';
import { store } from '@/state/store';
import { useSetReservationLocation } from './useSetReservationLocation';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

// One sandbox serves all tests here, and `start` resets it before each use.
beforeAll(async () => (sandbox = await startSandbox()));
afterAll(() => sandbox.close());

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/**
 * Puts a trip and a booking into the app's own store, which outlives each test, and gives the
 * setter from the hook's first render.
 */
function start(trip: keyof typeof TripTypesList, booking: ResInitiateRecord) {
  sandbox.reset();
  // Each branch has to load its hours first.
  globalDispatch(deleteNuviState(key('nuvi.solr.hours')));
  // Both times are there from the start, so one that is missing afterwards was cleared by the
  // choice.
  const times = { pickup_time: '2025-06-12T10:00', return_time: '2025-06-14T10:00' };
  globalDispatch(setNuviState(key('nuvi.ui.reservations.initiate'), { ...times, ...booking }));
  setReservationTripType(trip);
  return renderHook(useSetReservationLocation, { wrapper }).result.current.setReservationLocation;
}

/**
 * Reduces the times to whether they exist, because a choice either keeps or clears them.
 */
function booked() {
  const { pickup_location_id, return_location_id, pickup_time, return_time, one_way_rental } =
    selectInitiateReservation(globalState());
  return {
    branches: [pickup_location_id, return_location_id],
    hasTimes: [!!pickup_time, !!return_time],
    isOneWay: one_way_rental,
  };
}

const at = (pickup_location_id?: string, return_location_id?: string): ResInitiateRecord => ({
  pickup_location_id,
  return_location_id,
});
/**
 * Each pair tells whether the pick-up time and the return time are left. `pickup` means that only
 * the pick-up time is, and `end` that only the return time is.
 */
const [all, none, pickup, end] = [
  [true, true],
  [false, false],
  [true, false],
  [false, true],
];

// On a round trip the return follows the pick-up while it is the same branch or absent, and one
// chosen apart stays. A time is cleared when the branch of its side changes: from 1001 and 1003, a
// new pick-up 1002 clears the pick-up time alone. For a repeated pick-up 1001 without a return,
// the return becomes 1001, so only the return time goes. A `false` as third part of the choice
// keeps both times.
test.each<
  [
    what: string,
    trip: keyof typeof TripTypesList,
    before: ResInitiateRecord,
    choice: [string, ExchangeType, boolean?],
    after: [string | undefined, string | undefined],
    hasTimes: boolean[] | undefined,
  ]
>([
  ['the first branch', 'ROUND_TRIP', at(), ['1001', 'pickup'], ['1001', '1001'], none],
  ['a return that follows', 'ROUND_TRIP', at('1001', '1001'), ['1002', 'pickup'], ['1002', '1002'], none],
  ['a return chosen apart', 'ROUND_TRIP', at('1001', '1003'), ['1002', 'pickup'], ['1002', '1003'], end],
  ['a one-way trip', 'ONE_WAY', at('1001', '1001'), ['1002', 'pickup'], ['1002', '1001'], end],
  [
    'the same pick-up without a return',
    'ROUND_TRIP',
    at('1001'),
    ['1001', 'pickup'],
    ['1001', '1001'],
    pickup,
  ],
  ['the same pick-up of a one-way trip', 'ONE_WAY', at('1001'), ['1001', 'pickup'], ['1001', undefined], all],
  ['another return', 'ONE_WAY', at('1001', '1002'), ['1003', 'return'], ['1001', '1003'], pickup],
  ['the same return', 'ONE_WAY', at('1001', '1002'), ['1002', 'return'], ['1001', '1002'], all],
  ['times that stay', 'ROUND_TRIP', at('1001', '1001'), ['1002', 'pickup', false], ['1002', '1002'], all],
])('a chosen branch is written: %s', async (_, trip, before, [id, side, clearDates], branches, hasTimes) => {
  const setReservationLocation = start(trip, before);
  // Waits for the promise of the setter, so that the booking is read only after the choice has
  // been written.
  await act(() => setReservationLocation({ id }, side, clearDates));
  // Leaves `isOneWay` out of the comparison, as the rows say nothing of it.
  expect(booked()).toMatchObject({ branches, hasTimes });
});

test('a one-way trip becomes a round trip with one press', async () => {
  const setReservationLocation = start('ONE_WAY', at('1001', '1002'));
  await act(async () => {
    setReservationTripType(TripTypesList.ROUND_TRIP);
    // Both calls start before either has finished, and they must not undo each other. The return
    // goes from 1002 to 1003 and loses its time. The pick-up goes from 1001 to 1003 but keeps its
    // time through the `false`, which leaves the `pickup` pair.
    await Promise.all([
      setReservationLocation({ id: '1003' }, 'return'),
      setReservationLocation({ id: '1003' }, 'pickup', false),
    ]);
  });
  expect(booked()).toEqual({ branches: ['1003', '1003'], hasTimes: pickup, isOneWay: false });
});
