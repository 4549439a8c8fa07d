/** @jest-environment node */
import { sampleTrip, startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectDeliveryCollectionInfo } from '@/state/selectors/app-ui';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import {
  setIsFromAnotherRes,
  setShouldIncludeCollection,
  setShouldIncludeDelivery,
} from '@/state/slices/booking';
import { retrieveReservation, startAnotherReservation } from '../calls/booking';
import { makeCommitBody } from './commit';
import { takeOverLogistics } from './logistics';
import { initiateReservation, modifyStart } from './reservation';
import { reservationClean } from './resets';

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(async () => {
  sandbox.reset();
  reservationClean();
  await retrieveReservation({ confirmationNumber: '70024', firstName: 'Ann', lastName: 'Lee' });
});
afterAll(() => sandbox.close());

/** Ann changes the booking that is brought to her and fetched from a depot. */
const change = () => modifyStart();

/** She takes the same trip again, with both stops. */
async function repeat() {
  await startAnotherReservation([
    'pickup_return_location',
    'dates_times',
    'corporate_account',
    'billing_number',
    'delivery',
    'collection',
  ]);
  reservationClean();
  setIsFromAnotherRes(true);
  setShouldIncludeDelivery(true);
  setShouldIncludeCollection(true);
}

const trip = { ...sampleTrip, contract_number: 'CORP1', travel_purpose: 'BUSINESS' };

/** What the review shows, and the booking is sent with. */
function review() {
  takeOverLogistics(selectReservationSession(globalState()).vehicleLogistics);
  const { delivery, collection } = makeCommitBody();
  const { isDeliveryLost = false, isCollectionLost = false } = selectDeliveryCollectionInfo(globalState());
  return {
    booked: [delivery && 'delivery', collection && 'collection'].filter(Boolean),
    told: [isDeliveryLost && 'delivery', isCollectionLost && 'collection'].filter(Boolean),
  };
}

describe.each([
  ['changed', change],
  ['repeated', repeat],
])('A booking that is %s', (_, begin) => {
  test.each([
    ['at the same branch keeps both stops', '1002', '1002', ['delivery', 'collection'], []],
    ['from another branch loses its delivery', '1001', '1002', ['collection'], ['delivery']],
    ['back to another branch loses its collection', '1002', '1001', ['delivery'], ['collection']],
    ['at another branch loses both', '1001', '1001', [], ['delivery', 'collection']],
  ])('%s', async (__, pickup_location_id, return_location_id, booked, told) => {
    await begin();
    const one_way_rental = pickup_location_id !== return_location_id;
    await initiateReservation({
      payload: { ...trip, pickup_location_id, return_location_id, one_way_rental },
    });
    expect(review()).toEqual({ booked, told });
  });
});

test('A new booking has no stops of one that was given up, though the server repeats them', async () => {
  await repeat();
  reservationClean();
  await initiateReservation({ payload: trip, fullyReset: true });
  expect(selectReservationSession(globalState()).vehicleLogistics).toBeDefined();
  expect(review()).toEqual({ booked: [], told: [] });
});
