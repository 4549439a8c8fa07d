/*
 * Checks where a press on the loyalty terms leads for different answers of the call: to the page,
 * or to a modal in its place. Navigation and the call are mocked, while the modal is read from a
 * real store that holds just the modals reducer.
 */
import { act, renderHook } from '@testing-library/react-native';

import { makeStore } from '@/client-library/store/make-store';
import { navigateTo } from '@/navigation';
import { fetchKplusTermsAndConditions } from '@/services/calls/content';
import { modalsReducer } from '@/state/app-slices';
import { globalState, setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useLoyaltyTerms } from './useLoyaltyTerms';

jest.mock('@/navigation');
jest.mock('@/services/calls/content');

/**
 * A refusal resolves with messages instead of rejecting, so the code alone tells a lost network
 * from other refusals.
 */
const failure = (code: string) => async () => ({ messages: [{ code, message: 'No' }] });

test.each<[what: string, answer: () => Promise<unknown>, isOpened: boolean, modal: string]>([
  ['the terms', async () => ({ terms_and_conditions: '<p>Terms</p>' }), true, ''],
  ['a refusal, since older terms are still there', failure('TARQ_1'), true, ''],
  ['no network', failure('ERR_NETWORK'), false, 'networkErrorModal'],
  [
    'an ended session',
    () => Promise.reject({ code: 'RESERVATION_SESSION_EXPIRED' }),
    false,
    'sessionTimeout',
  ],
])('after %s the page opens: %p %p', async (_, answer, isOpened, modal) => {
  // The module mocks are shared by the rows, and a `navigateTo` counted in the first would spoil
  // the later ones.
  jest.clearAllMocks();
  setGlobalStore(makeStore({ modal: '' }, [modalsReducer]));
  jest.mocked(fetchKplusTermsAndConditions).mockImplementation(answer as never);
  const track = jest.fn();
  const { result } = renderHook(() => useLoyaltyTerms(track));
  await act(() => result.current());
  // Tracking and navigation belong together: both happen once, or neither does.
  expect([track, jest.mocked(navigateTo)].map(call => call.mock.calls.length)).toEqual(
    isOpened ? [1, 1] : [0, 0],
  );
  expect(selectModalVisible(globalState())).toBe(modal);
});
