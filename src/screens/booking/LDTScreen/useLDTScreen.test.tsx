/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { startSandbox } from '@/client-library/testing';
import { day } from '@/client-library/utils/day';
import { mockScreen } from '@/hooks/testing';
import {
  setRenterAge,
  setReservationDate,
  setReservationInitiateLocation,
  setReservationTimeString,
} from '@/services/booking/reservation';
import { reservationClean } from '@/services/booking/resets';
import { fetchLocationDetails } from '@/services/calls/booking';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { useLDTScreen } from './useLDTScreen';

const mockVisited: string[] = [];
let mockParams = {};
jest.mock('expo-router', () => ({ useNavigation: () => mockScreen, useIsFocused: () => true }));
jest.mock('@/navigation/useNativeBackHandler', () => ({ useNativeBackHandler: () => {} }));
jest.mock('@/navigation', () => ({
  navigateTo: ({ pathname }: { pathname: string }) => void mockVisited.push(pathname),
  useLocalRouteParams: () => mockParams,
  setRouteParams: () => {},
}));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});
beforeEach(() => {
  sandbox.reset({ HTTP_ENABLE_RETRY: false });
  reservationClean();
  hideModal();
  mockVisited.length = 0;
  mockParams = {};
});
afterAll(() => sandbox.close());

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

const monday = day().add(2, 'week').day(1);

interface Trip {
  from?: string;
  to?: string;
  age?: string;
  /** Typed as promotion or account. */
  code?: string;
}

/** Opens the screen for a trip. */
async function open({ from = '1001', to = from, age = '30', code = '' }: Trip = {}) {
  for (const [side, id, date] of [
    ['pickup', from, monday],
    ['return', to, monday.add(3, 'day')],
  ] as const) {
    await setReservationInitiateLocation((await fetchLocationDetails(id)).location, side);
    setReservationDate(date.toDate(), side);
    setReservationTimeString('10:00', side);
  }
  setRenterAge(age);
  const { result } = renderHook(useLDTScreen, { wrapper });
  await waitFor(() => expect(shownModal()).toBe(''));
  act(() => result.current.setPromoCode(code));
  return result;
}

const shownModal = () => selectModalVisible(globalState());
/** Where the user is now: on another page, or before a modal. */
const place = () => mockVisited.at(-1) ?? shownModal();

test.each<[what: string, trip: Trip, place: string]>([
  ['a trip without a discount', {}, 'vehicleClass'],
  ['a promotion, typed with blanks', { code: ' PROMO1 ' }, 'vehicleClass'],
  ['a code that is none', { code: 'BAD001' }, 'ldtAgeOrPromoCodeErrorModal'],
  ['an account with a PIN', { code: 'PIN001' }, 'cidPinAuthentication'],
  ['an account with questions before prices', { code: 'FIELD1' }, 'contractAdditionalInformation'],
  ['an account with other rates for leisure', { code: 'PURP01' }, 'ldtTravelPurposeModal'],
  ['an account for members', { code: 'LOGIN1' }, 'signIn'],
  ["somebody else's account", { code: 'OTHER1' }, 'accountNotAttachedError'],
  ['a driver who is too young', { age: '18' }, 'ldtAgeOrPromoCodeErrorModal'],
  ['a branch without cars', { from: '1013' }, 'ldtSoldOutLocationModal'],
  ['a one-way trip', { to: '1003' }, 'vehicleClass'],
  ['a one-way trip that is never possible', { to: '1011' }, 'oneWayInvalidCombination'],
  ['a one-way trip for which no car is left', { to: '1012' }, 'oneWayInvalidCombination'],
  ['a one-way trip from a branch without cars', { from: '1013', to: '1001' }, 'ldtSoldOutLocationModal'],
])('%s leads to where it goes on: %o, %s', async (_, trip, expected) => {
  const screen = await open(trip);
  await act(() => screen.current.onContinueClicked());
  expect(place()).toBe(expected);
});
