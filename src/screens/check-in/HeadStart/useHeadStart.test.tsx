/*
 * Checks where the head start page leads when no driver is on file, and that a failed call for the
 * member's details is made again on continue. The hook runs against the real store, while
 * navigation and the check-in calls are mocked. Pathnames are collected in a list, so the tests
 * can compare the exact order of steps.
 */
import { act, renderHook } from '@testing-library/react-native';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { checkInDriverAssociate } from '@/services/calls/check-in';
import { globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import { stateWithCheckIn } from '@/state/selectors/testing';
import { store } from '@/state/store';
import { inStack } from '../testing';
import { useHeadStart } from './useHeadStart';

/**
 * Jest lifts mock factories above the imports and lets them refer to outer variables only if their
 * names begin with mock.
 */
let mockParams = {};
const mockSteps: string[] = [];
jest.mock('@/navigation', () => ({
  useLocalRouteParams: () => mockParams,
  navigateTo: ({ pathname }: { pathname: string }) => mockSteps.push(pathname),
}));
jest.mock('@/services/calls/check-in');

/** Of the driver of this check-in nothing is on file. */
function openUnknown({ isModify = false, memberNumber }: { isModify?: boolean; memberNumber?: string } = {}) {
  // The list is shared by all cases, so it is emptied before each render.
  mockSteps.length = 0;
  const session = stateWithCheckIn('70002', {}, { memberNumber }).getIn(key('nuvi.session'));
  // Dispatched before rendering, so that the first render already sees this session.
  store.dispatch(setNuviState(key('nuvi.session'), session as never));
  return renderHook(() => useHeadStart(), { wrapper: inStack(isModify) }).result;
}

it.each([
  ['a check-in', false, {}, 'searchForProfile'],
  ['a change', true, {}, 'postCheckInConfirmDriverDetails'],
  ['a link for members', false, { fromScreen: 'checkInSignIn' }, 'searchForProfile'],
])('in %s an unknown driver gets to where they tell of themselves', async (_, isModify, params, step) => {
  mockParams = params;
  const { current } = openUnknown({ isModify });
  // Lets the promises started by the mount effect finish before the first press.
  await act(async () => {});
  await act(async () => current.handleOnContinuePress());
  act(() => current.handleOnUpdateLicensePress());
  // One entry for each press. A third would mean that the page had moved on by itself at mount,
  // which the sign-in case rules out.
  expect(mockSteps).toEqual([step, step]);
});

it('asks once more for the details of a member when the first call has failed', async () => {
  mockParams = { fromScreen: 'checkInSignIn' };
  // Rejects on each call, not just once. The code has no modal of its own, so the message ends up
  // in the default one.
  jest.mocked(checkInDriverAssociate).mockRejectedValue({ code: 'X', message: 'Please call us.' });
  const CARL = 'K3';
  const step = openUnknown({ memberNumber: CARL });
  await act(async () => {});
  await act(async () => step.current.handleOnContinuePress());
  // Once at mount and once for the press on continue.
  expect(checkInDriverAssociate).toHaveBeenCalledTimes(2);
  expect([selectModalText(globalState()), selectModalVisible(globalState())]).toEqual([
    'Please call us.',
    'defaultError',
  ]);
});
