/*
 * Runs useDashboardModals against the real store and judges it by the id of the visible modal.
 * Handlers are called through dashboard.current, which gives those of the latest render, so a flag
 * set in between is taken into account.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { hideModal, setGeofenceReturnLocation } from '@/state/app-slices';
import {
  selectDisplayRedemptionCustomerModal,
  selectGeofenceReturnLocation,
  selectModalVisible,
} from '@/state/selectors/app-ui';
import { setDisplayRedemptionCustomerModal } from '@/state/slices/account';
import { store } from '@/state/store';
import { refreshDashboard } from './refresh-dashboard';
import { useDashboardModals } from './useDashboardModals';

// Keeps the tests off the server and lets them count the reloads.
jest.mock('./refresh-dashboard', () => ({ refreshDashboard: jest.fn() }));

const withStore = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const open = () => renderHook(useDashboardModals, { wrapper: withStore }).result;
const shown = () => selectModalVisible(store.getState());

beforeEach(() => {
  jest.mocked(refreshDashboard).mockClear();
  hideModal();
});

test('after a return was changed, tells about the points if they are concerned', () => {
  const dashboard = open();
  // The flag is not set yet, so no modal opens.
  act(() => dashboard.current.handleRedeemModal());
  expect(shown()).toBe('');

  act(() => setDisplayRedemptionCustomerModal(true));
  act(() => dashboard.current.handleRedeemModal());
  expect(shown()).toBe('redemptionCustomerModal');
  act(() => dashboard.current.onPressRedeemModalGotItButton());
  expect([shown(), selectDisplayRedemptionCustomerModal(store.getState())]).toEqual(['', false]);
  // Three handler calls, three reloads: the first one counts too, although it showed no modal.
  expect(refreshDashboard).toHaveBeenCalledTimes(3);
});

test('says at a closed branch how to return the car, until that was read', () => {
  const dashboard = open();
  // Setting the location in the store is enough to open the modal; no handler is called.
  act(() => setGeofenceReturnLocation('1002'));
  expect(shown()).toBe('geofenceReturnInstructionModal');
  act(() => dashboard.current.dismissGeofenceReturnInstructionModal());
  // Reading it also clears the location, which would otherwise still call for the modal.
  expect([shown(), selectGeofenceReturnLocation(store.getState())]).toEqual(['', '']);
});
