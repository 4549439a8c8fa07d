/*
 * Runs useDashboardEvents against the real store with navigation mocked. What it opened is read
 * from the pathnames given to navigateTo, and the notice from the type and trip id in the store.
 * The store is shared by the tests, so what one sets is still there for the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { ModalIds } from '@/foundation/constants';
import { getStorageString, setStorageString } from '@/foundation/storage';
import { navigateTo } from '@/navigation';
import { receiveTap } from '@/platform/geofences/taps';
import { showModal } from '@/state/app-slices';
import {
  selectJoinedKPlusFrom,
  selectModalVisible,
  selectNotificationTripId,
  selectNotificationType,
} from '@/state/selectors/app-ui';
import { setAppOpenFromNotification } from '@/state/slices/account';
import { store } from '@/state/store';
import { useDashboardEvents } from './useDashboardEvents';

/**
 * One object for all renders: a test writes to it and renders again to change the route. The
 * prefix "mock" lets the hoisted jest.mock factory refer to it.
 */
const mockParams = { joinNow: '' };
jest.mock('@/navigation', () => ({ navigateTo: jest.fn(), useLocalRouteParams: () => mockParams }));

const withStore = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const open = () => renderHook(useDashboardEvents, { wrapper: withStore });
const opened = () => jest.mocked(navigateTo).mock.calls.map(([{ pathname }]) => pathname);
const notice = () => [selectNotificationType(store.getState()), selectNotificationTripId(store.getState())];

beforeEach(() => jest.mocked(navigateTo).mockClear());

test('goes on to the notice of arrival that started the app, and to those tapped later', () => {
  // Must be stored before the hook mounts, as it is read just once then. The id is split at the
  // underscore into type and trip.
  setStorageString('GEOFENCE_NOTIFICATION_ID', 'geofenceAirportAssistance_70001');
  const { unmount } = open();
  expect([opened(), notice()]).toEqual([['localNotification'], ['geofenceAirportAssistance', '70001']]);
  expect(getStorageString('GEOFENCE_NOTIFICATION_ID')).toBe('');

  // Nor does the news of a lost booking cover it.
  act(() => showModal(ModalIds.sessionTimeout));
  act(() => receiveTap('geofenceAfterHourReturn_RA4'));
  expect([opened().length, notice()]).toEqual([2, ['geofenceAfterHourReturn', 'RA4']]);
  expect(selectModalVisible(store.getState())).toBeFalsy();
  // Ends the subscription to taps, so that this hook does not answer in later tests.
  unmount();
});

test('goes on to the notification that started the app, and to joining Kovara Plus', () => {
  setAppOpenFromNotification(true);
  const { rerender } = open();
  expect(opened()).toEqual(['localNotification']);
  act(() => setAppOpenFromNotification(false));

  mockParams.joinNow = 'true';
  rerender({});
  // With joinNow unchanged the effect does not run again, hence a single enrollmentStep1 below.
  rerender({});
  expect(opened()).toEqual(['localNotification', 'enrollmentStep1']);
  expect(selectJoinedKPlusFrom(store.getState())).toBe('dashboard');
});
