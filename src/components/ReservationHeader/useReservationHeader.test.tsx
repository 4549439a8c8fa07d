import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch } from '@/foundation/global-store';
import { key } from '@/foundation/selecting';
import { store } from '@/foundation/store';
import { NavigationHistoryContext } from '@/hooks/navigation-history';
import * as navigation from '@/navigation';
import { driverDataClean, modifyReservationDiscard, reservationClean, selectModalVisible } from '@/state';
import { useReservationHeader } from './useReservationHeader';

let mockRoute = '';
let mockParams: Record<string, string> = {};
jest.mock('expo-router', () => ({ usePathname: () => `/${mockRoute}` }));
jest.mock('@/navigation', () => ({
  dismissToDashboard: jest.fn(),
  dismissToScreen: jest.fn(),
  navigateBack: jest.fn(),
  navigateBackTwice: jest.fn(),
  useGlobalRouteParams: () => mockParams,
}));
jest.mock('@/state', () => ({
  ...jest.requireActual<object>('@/state'),
  modifyReservationDiscard: jest.fn(),
  driverDataClean: jest.fn(),
  reservationClean: jest.fn(),
}));

function headerOn(route: string, { before = '', ...params }: Record<string, string> = {}) {
  mockRoute = route;
  mockParams = params;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationHistoryContext value={{ history: [before, route] }}>{children}</NavigationHistoryContext>
    </Provider>
  );
  return renderHook(useReservationHeader, { wrapper }).result;
}

const setModifying = (isModifying: boolean) =>
  act(() => void globalDispatch(setNuviState(key('nuvi.session.tovo.reservation.modify'), isModifying)));

afterEach(() => {
  setModifying(false);
  jest.clearAllMocks();
});

it.each([
  ['vehicleClass', {}, 'navigateBack'],
  ['vehicleExtras', { lastPage: 'sippPolicyRequirement' }, 'navigateBackTwice'],
  ['reservationPaymentMethodWebview', { before: 'reservationPaymentMethod' }, 'navigateBackTwice'],
  ['reservationPaymentMethodWebview', { before: 'reviewAndReserve' }, 'navigateBack'],
  ['reviewAndReserve', { lastPage: 'regionMandatedCoverage' }, 'dismissToScreen'],
  ['startAnotherReservation', {}, 'dismissToDashboard'],
] as const)('the way back from %s, %j, is %s', async (route, circumstances, way) => {
  await act(headerOn(route, circumstances).current.handleLeftButtonPress);
  const taken = Object.entries(navigation).filter(
    ([, go]) => jest.isMockFunction(go) && go.mock.calls.length,
  );
  expect(taken.map(([name]) => name)).toEqual([way]);
});

it('returns to the booking when its change is given up, also when the server refuses, and passes that on', async () => {
  setModifying(true);
  const refusal = new Error('refused');
  jest.mocked(modifyReservationDiscard).mockRejectedValueOnce(refusal);
  const header = headerOn('vehicleClass');
  await act(() => expect(header.current.discardReservation()).rejects.toBe(refusal));
  expect([driverDataClean, reservationClean].map(clean => jest.mocked(clean).mock.calls.length)).toEqual([
    1, 1,
  ]);
  expect(navigation.dismissToScreen).toHaveBeenCalledWith({ pathname: 'reservationConfirmation' });
  expect(selectModalVisible(store.getState())).toBe('');
});
