/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { RouteDestination } from '@/foundation/destinations';
import { modifyStart, setDriverEmail } from '@/services/booking/reservation';
import { reservationClean } from '@/services/booking/resets';
import { retrieveReservation, selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectDeliveryCollectionInfo, selectModalVisible } from '@/state/selectors/app-ui';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setDelivery } from '@/state/slices/booking';
import { useReviewAndReserve } from './useReviewAndReserve';

/**
 * Keeps whole destinations, since the params matter here too. Both dismissToScreen and resetStack
 * add to it, so a test sees where the way led but not by which of them.
 */
const mockWays: RouteDestination[] = [];
/**
 * Set anew on each render of the hook to its current back handler. Calling it stands for a press
 * of the system's back button.
 */
let mockPressBack: () => boolean;
jest.mock('@/navigation', () => ({
  useLocalRouteParams: () => ({ lastPage: 'reservationConfirmation', hideProgressBar: 'true' }),
  dismissToScreen: (destination: RouteDestination) => void mockWays.push(destination),
  resetStack: (_: unknown, routes: RouteDestination[]) => void mockWays.push(...routes),
}));
jest.mock('@/navigation/useNativeBackHandler', () => ({
  useNativeBackHandler: (_: boolean, onGoBack: () => boolean) => void (mockPressBack = onGoBack),
}));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(() => {
  sandbox.reset();
  reservationClean();
  mockWays.length = 0;
});
afterAll(() => sandbox.close());

const ann = { firstName: 'Ann', lastName: 'Lee' };

/** Begins to change a booking, as its confirmation does. */
async function change(confirmationNumber: string) {
  // The booking must be in the store before the change begins, and the hook renders after both, so
  // it starts out in the middle of a change.
  await retrieveReservation({ confirmationNumber, ...ann });
  await modifyStart();
  return renderHook(useReviewAndReserve, { wrapper });
}

/** As the server has it. */
async function find(confirmationNumber: string) {
  // Asks the server again, so that what comes back is what was saved there and not what the change
  // left in the store.
  await retrieveReservation({ confirmationNumber, ...ann });
  const session = selectReservationSession(globalState());
  return {
    car: session.carClassDetails?.name,
    total: session.reservationTotalAmount,
    email: session.driverInfo.email_address,
    logistics: session.vehicleLogistics,
  };
}

test('A changed booking keeps its number, and its confirmation says what the change costs', async () => {
  const { result } = await change('70001');
  await act(async () => {
    await selectVehicleAndUpdateRes({ code: 'ICAR' });
    setDriverEmail('new@example.com');
  });
  // Taken before the press, as the total the renter agreed to. The server has to name the same one
  // afterwards.
  const total = selectReservationSession(globalState()).reservationTotalAmount;
  await act(async () => result.current.handleOnPressButton());
  // Compares the whole list, so a second way taken would fail as well. The difference is a string
  // with two decimals, as it travels in the params of a route.
  expect(mockWays).toEqual([
    {
      pathname: 'reservationConfirmation',
      params: {
        lastScreen: 'reviewAndReserve',
        isModify: 'true',
        modifiedResPriceDifferenceAmount: '15.00',
      },
    },
  ]);
  expect(await find('70001')).toMatchObject({ car: 'Intermediate', total, email: 'n•••@example.com' });
});

// Paid later, the change goes straight to its confirmation with no modal. Paid now, it stops at
// the terms, and as no way was taken, mockWays[0] is undefined. The second column only serves the
// title.
test.each([
  ['70021', 'later', { prepay_selected: false }, '', 'reservationConfirmation'],
  ['70001', 'now', { prepay_selected: true }, 'prepayAcceptanceTerms', undefined],
])('Booking %s, changed to be paid %s, asks for a card only then', async (number, _, payment, modal, way) => {
  const { result } = await change(number);
  await act(() => selectVehicleAndUpdateRes({ code: 'ICAR', ...payment }));
  await act(async () => result.current.handleOnPressButton());
  expect([selectModalVisible(globalState()), mockWays[0]?.pathname]).toEqual([modal, way]);
  // Needed because beforeEach doesn't hide modals here, and the next test expects none to be open.
  act(() => hideModal());
});

test('A change that is given up leaves the old booking, and nothing of it here', async () => {
  const before = await find('70024');
  const { unmount } = await change('70024');
  await act(async () => {
    await selectVehicleAndUpdateRes({ code: 'ICAR' });
    setDelivery(null);
  });

  // True tells the system that the press was dealt with, so it doesn't go back by itself.
  await act(async () => expect(mockPressBack()).toBe(true));
  // The handler answers at once while giving up the change goes on, so the test waits for the way
  // it leads to.
  await waitFor(() => expect(mockWays).toHaveLength(1));
  expect([selectModalVisible(globalState()), selectModifyReservation(globalState())]).toEqual(['', false]);
  // The delivery is checked after this, so that what the hook clears on leaving counts too. An
  // empty object means that neither a stop nor a note of a lost one remains.
  unmount();
  expect(selectDeliveryCollectionInfo(globalState())).toEqual({});
  expect(await find('70024')).toEqual(before);
});

test.each(['70008', '70024'])('Booking %s keeps its addresses when something else changes', async number => {
  const before = await find(number);
  // Without this the test could prove nothing: for a booking with no addresses, undefined would
  // equal undefined at the end.
  expect(before.logistics).toBeDefined();
  const { result } = await change(number);
  // Pressed with nothing changed, so any difference the server shows afterwards comes from the
  // saving itself.
  await act(async () => result.current.handleOnPressButton());
  expect(selectModalVisible(globalState())).toBe('');
  expect(await find(number)).toEqual(before);
});
