/** @jest-environment node */
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { key, toPlain } from '@/state/selecting';
import { callUnderLoader } from '@/hooks/testing';
import { toSearchActivityItem, type SearchActivityItem } from '@/hooks/search-activity';
import { fakeRouter } from '@/navigation/testing';
import { reservationClean } from '@/services/booking/resets';
import { selectModalVisible, selectReservationTripType } from '@/state/selectors/app-ui';
import { bookAgain } from './book-again';

/**
 * Started once for all the tests here, reset before each, and closed at the end.
 */
let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
// The cases share one global store, so the booking is emptied too. Otherwise the one-way case
// would begin with the branches that the favourite had filled in.
beforeEach(() => {
  sandbox.reset();
  reservationClean();
});
afterAll(() => sandbox.close());

const press = (entry: SearchActivityItem) => bookAgain(entry, callUnderLoader());

/**
 * Turns this part of the store into a plain object, which `toMatchObject` can compare field by
 * field.
 */
const filledIn = () => toPlain<object>(globalState().getIn(key('nuvi.ui.reservations.initiate')));

// The favourite names no return branch, so 1001 serves for both ends and the trip is a round trip.
// The second case returns to 1003 and is one way, and its times must arrive with date and hour
// together, as in 2030-01-05T10:00.
test.each<[what: string, more: Partial<SearchActivityItem>, expected: object, tripType: string]>([
  ['a favourite', {}, { pickup_location_id: '1001', return_location_id: '1001' }, 'ROUND_TRIP'],
  [
    'a one-way search',
    {
      returnLocation: { id: '1003' },
      pickupDate: '2030-01-05T10:00',
      returnDate: '2030-01-09T18:30',
    },
    {
      pickup_location_id: '1001',
      return_location_id: '1003',
      one_way_rental: true,
      pickup_time: '2030-01-05T10:00',
      return_time: '2030-01-09T18:30',
    },
    'ONE_WAY',
  ],
])('%s fills in the booking before its first screen opens', async (_, more, expected, tripType) => {
  // `more` is spread last, so its return branch and dates are added to the basic entry.
  await press({ ...toSearchActivityItem({ id: '1001' }, 'search'), ...more });
  expect(fakeRouter.ways).toEqual(['ldtScreen?lastPage=dashboard']);
  expect(filledIn()).toMatchObject(expected);
  expect(selectReservationTripType(globalState())).toBe(tripType);
  expect(selectModalVisible(globalState())).toBe('');
});

// The branch cannot be fetched, so the task fails before the step that navigates. The list of
// routes stays empty and the error modal is shown.
test('a branch that is gone opens nothing but the error', async () => {
  await press(toSearchActivityItem({ id: 'gone' }, 'favorite'));
  expect(fakeRouter.ways).toEqual([]);
  expect(selectModalVisible(globalState())).toBe('defaultError');
});
