/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { startSandbox } from '@/client-library/testing';
import { mockScreen } from '@/hooks/testing';
import { fillInTrip } from '@/screens/booking/testing';
import { priceChosenExtras } from '@/services/booking/car-changes';
import {
  commitDriverPhoneInformation,
  initiateReservation,
  setDriverEmail,
  setDriverFirstName,
  setDriverLastName,
  updateExtras,
} from '@/services/booking/reservation';
import { retrieveReservation, selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { loginService } from '@/services/calls/session';
import { hideModal } from '@/state/app-slices';
import { getFormattedExtrasData } from '@/state/formatters/extras-sections';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectBookingDriver } from '@/state/selectors/booking-driver';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { store } from '@/state/store';
import { useReviewAndReserve } from './useReviewAndReserve';

let mockConfirmations = 0;
jest.mock('expo-router', () => ({
  useNavigation: () => mockScreen,
  useIsFocused: () => true,
  useFocusEffect: () => {},
}));
jest.mock('@/navigation', () => ({
  useLocalRouteParams: () => ({ lastPage: 'vehicleExtras' }),
  resetStack: () => void (mockConfirmations += 1),
}));
jest.mock('@/navigation/useNativeBackHandler', () => ({ useNativeBackHandler: () => {} }));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  sandbox.reset({
    HTTP_ENABLE_RETRY: false,
    ERROR_HANDLING_AVOID_STATUS_CALL: true,
    SERVICE_REQUEST_TIMEOUT: 1500,
  });
});
afterAll(() => sandbox.close());

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

const BOOK = { method: 'POST', path: 'reservations/commit' };
const ASK = { method: 'GET', path: 'session/current' };
const messages = [{ code: 'NO', message: 'Not today', priority: 'ERROR', display_as: 'alert' } as const];
const lost = { drop: true };
const lostAfterwards = { drop: true, apply: true };

/** What becomes of the calls, and what each press says: a modal, or nothing but the confirmation. */
const days: [plans: object[], said: string[]][] = [
  [[], ['']],
  [[{ ...BOOK, ...lost }], ['networkErrorModal', '']],
  [[{ ...BOOK, ...lostAfterwards }], ['']],
  [[{ ...BOOK, messages }], ['defaultError', '']],
  [[{ ...BOOK, delayMs: 4000 }], ['']],
  [[{ ...BOOK, status: 502, apply: true }], ['']],
  [[{ ...BOOK, status: 502 }], ['networkErrorModal', '']],
  [
    [
      { ...BOOK, ...lostAfterwards },
      { ...ASK, ...lost },
    ],
    ['networkErrorModal', ''],
  ],
  [
    [
      { ...BOOK, ...lost },
      { ...ASK, ...lost },
      { ...ASK, ...lost },
    ],
    ['networkErrorModal', 'networkErrorModal', ''],
  ],
  [
    [
      { ...BOOK, messages },
      { ...BOOK, ...lostAfterwards },
    ],
    ['defaultError', ''],
  ],
];

async function choose(index: number): Promise<void> {
  await fillInTrip();
  await initiateReservation({ fullyReset: true });
  await selectVehicleAndUpdateRes({ code: ['ECAR', 'ICAR', 'NCAR'][index % 3] ?? '' }, false);
  updateExtras({ code: ['CDW', 'PAI', 'GPS', 'CST'][index % 4] ?? '', quantity: 1 });
  await priceChosenExtras();
}

function enterDriver(index: number): void {
  setDriverFirstName('Gil');
  setDriverLastName(`Guest${index}`);
  setDriverEmail(`gil${index}@example.com`);
  commitDriverPhoneInformation('7700900123', 'GB', 'HOME');
}

/** Class, extras, total and driver, as the page shows them or as the server has them. */
function summary({ firstName, lastName }: { firstName?: string; lastName?: string }): string {
  const session = selectReservationSession(globalState());
  const extras = getFormattedExtrasData(session.formattedExtras).flatMap(({ data }) => data);
  const names = extras.map(({ name }) => name).join();
  return [session.carClassDetails?.name, names, session.reservationTotalAmount, firstName, lastName].join(
    ' ',
  );
}

test('Of 20 bookings on a bad line each is made once, as the screen said', async () => {
  const said: string[] = [];
  for (let index = 0; index < 20; index += 1) {
    // The second half is booked by a member.
    if (index === 10) {
      await loginService({
        username: 'alice@example.com',
        password: 'Secret123',
        remember_credentials: false,
      });
    }
    await choose(index);
    if (index < 10) enterDriver(index);
    const shown = summary(selectBookingDriver(globalState()));
    const { result, unmount } = renderHook(useReviewAndReserve, { wrapper });
    const [plans, expected] = days[index % days.length] ?? [[], []];
    for (const plan of plans) await sandbox.plan(plan as Parameters<typeof sandbox.plan>[0]);

    for (const modal of expected) {
      act(() => hideModal());
      const before = mockConfirmations;
      const { handleOnPressButton } = result.current;
      // People press twice.
      await act(() => Promise.all([handleOnPressButton(), handleOnPressButton()]));
      const isConfirmed = mockConfirmations > before;
      expect([index, selectModalVisible(globalState()), isConfirmed]).toEqual([index, modal, modal === '']);
    }
    said.push(`${selectReservationSession(globalState()).confirmationNumber} ${shown}`);
    unmount();
  }
  expect(mockConfirmations).toBe(20);

  const held: string[] = [];
  for (const entry of said) {
    const [confirmationNumber = ''] = entry.split(' ');
    const [firstName = '', lastName = ''] = entry.split(' ').slice(-2);
    await retrieveReservation({ confirmationNumber, firstName, lastName });
    const { driverInfo } = selectReservationSession(globalState());
    held.push(
      `${confirmationNumber} ${summary({ firstName: driverInfo.first_name, lastName: driverInfo.last_name })}`,
    );
  }
  expect(held).toEqual(said);
  // The server counts on with each booking, also with one that nobody was told of.
  expect(held.map(entry => Number(entry.split(' ')[0]))).toEqual(held.map((_, index) => 80001 + index));
  const oneMore = { confirmationNumber: '80021', firstName: 'Alice', lastName: 'Jones' };
  await expect(retrieveReservation(oneMore)).rejects.toMatchObject({ code: 'RENTAL60040' });
}, 60_000);
