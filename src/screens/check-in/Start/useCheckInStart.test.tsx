/*
 * Checks which calls the continue button of the check-in start makes, in which order, and where it
 * leads. The mocked calls and the mocked navigation write to one shared list, so a case compares a
 * single joined string. The store is the real one: a case replaces the session, renders the hook,
 * lets its effects settle, empties the list and then presses.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { ServiceMessage } from '@/client-library/records';
import { globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { stateWithCheckIn } from '@/state/selectors/testing';
import { store } from '@/state/store';
import { useCheckInStart } from './useCheckInStart';

/**
 * The mock prefix lets Jest's hoisted mock factories refer to this list.
 */
const mockSteps: string[] = [];
jest.mock('@/navigation', () => ({
  useLocalRouteParams: () => ({}),
  // Notes the path and then the values of its parameters in their order, such as
  // "confirmDriverDetails true false" for a missing ID without a reported expiry.
  navigateTo: ({ pathname, params }: { pathname: string; params?: object }) =>
    mockSteps.push([pathname, ...Object.values(params ?? {})].join(' ')),
}));
// A slow line: nobody waits for them here.
jest.mock('@/services/calls/content', () => ({ getCountryStatesOrProvinces: () => new Promise(() => {}) }));

let mockMessages: Record<string, string[]>;
/**
 * Makes a call that notes its name and answers with a ticket holding the message codes planned
 * under that name, or with no messages where none are planned.
 */
const mockCall = (name: string) => async () => {
  mockSteps.push(name);
  const messages = (mockMessages[name] ?? []).map(code => ({ code }) as ServiceMessage);
  return { session: { check_in: { ticket: { messages } } } };
};
jest.mock('@/services/calls/check-in', () => ({
  initiateCheckin: async () => {
    // The late licence reaches the store before the answer does. If the hook read the licence
    // after this call, it would send LATE and the list would show it.
    mockBringLicence();
    return mockCall('initiate')();
  },
  checkInDriverAssociate: () => mockCall('associate')(),
  commitCheckinDriverDetails: ({ drivers_license }: { drivers_license: { license_number: string } }) => {
    // The number goes into the list before the name of the call, so the cases also prove which
    // licence was sent.
    mockSteps.push(drivers_license.license_number);
    return mockCall('confirm')();
  },
}));

/** The answer changes the ticket, which must not change where this check-in goes. */
function mockBringLicence() {
  // As this licence counts as expired, using it would also turn an expected headStart into
  // confirmDriverDetails.
  const licence = { license_number: 'LATE', country_code: 'GB', expired: true };
  store.dispatch(setNuviState(key('nuvi.session.check_in.driver_info.license_profile'), licence));
  store.dispatch(setNuviState(key('nuvi.session.check_in.ticket.driver_info.license_profile'), licence));
}

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

const ANN = 'K2';
const CARL = 'K3';
const [idMissing, expired] = ['TOVO_NATIONAL_ID_MISSING', 'TOVO_PROFILE_LICENSE_IS_EXPIRED'];

// The columns are the name of the case, the reservation number, the member number if there is one,
// the messages by call, and the expected steps. A reported expiry alone leaves the way at
// headStart. Together with a missing ID it becomes the second "true" of confirmDriverDetails.
it.each<[string, string, string | undefined, Record<string, string[]>, string]>([
  ['a known driver', '70001', undefined, {}, 'initiate, •••••N2KP, confirm, headStart'],
  ['an unknown one', '70002', undefined, {}, 'initiate, searchForProfile'],
  ['a member', '70002', ANN, {}, 'initiate, associate, •••••N2KP, confirm, headStart'],
  ['a member of another name', '70002', CARL, {}, 'initiate, associate, searchForProfile'],
  [
    'a licence that has ended',
    '70003',
    undefined,
    {},
    'initiate, •••••N2KP, confirm, confirmDriverDetails false false',
  ],
  [
    'a licence that only the server thinks has ended',
    '70001',
    undefined,
    { initiate: [expired] },
    'initiate, •••••N2KP, confirm, headStart',
  ],
  [
    'a missing ID',
    '70001',
    undefined,
    { initiate: [expired, idMissing] },
    'initiate, confirmDriverDetails true true',
  ],
  [
    'an ID that a member lacks',
    '70002',
    ANN,
    { associate: [idMissing] },
    'initiate, associate, confirmDriverDetails true false',
  ],
])('finds the first step for %s', async (_, number, memberNumber, messages, steps) => {
  mockMessages = messages;
  const session = stateWithCheckIn(number, {}, { memberNumber }).getIn(key('nuvi.session'));
  // Replaces the whole session, and with it the LATE licence that the case before has left there.
  store.dispatch(setNuviState(key('nuvi.session'), session as never));
  const { result } = renderHook(useCheckInStart, { wrapper });
  // Lets the effects of the first render finish before the list is emptied.
  await act(async () => {});
  expect(selectModalVisible(globalState())).toBe('');
  mockSteps.length = 0;
  await act(async () => result.current.handleContinueButton());
  expect(mockSteps.join(', ')).toBe(steps);
  expect(selectModalVisible(globalState())).toBe('');
});
