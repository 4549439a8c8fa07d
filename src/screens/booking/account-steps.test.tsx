/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';

import type { RouteDestination } from '@/foundation/destinations';
import { mockScreen } from '@/navigation/testing';
import { commitAdditionalInfo } from '@/services/booking/commit-state-setters';
import {
  initiateReservation,
  setResAdditionalInfo,
  setResInitialCoupon,
  setResInitiateContractNumber,
} from '@/services/booking/reservation';
import { reservationClean } from '@/services/booking/resets';
import { fetchContractDetails } from '@/services/calls/booking';
import { getCurrentSession } from '@/services/calls/session';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectCommitAdditionalInformation } from '@/state/selectors/commit-state';
import { selectInitiateAdditionalInfo } from '@/state/selectors/initiate';
import { usePinAuthentication } from './CidPinAuthentication/usePinAuthentication';
import { useContractAdditionalInformation } from './ContractAdditionalInformation/useContractAdditionalInformation';
import { fillInTrip } from './testing';

/**
 * Collects page names and dialog messages in one list, in the order in which they come.
 */
const mockVisited: string[] = [];
let mockParams = {};
/**
 * The listener that the page registers for its removal, kept so that a test can call it with an
 * action of its own.
 */
let mockLeave: (event: object) => void;
jest.mock('expo-router', () => ({
  useNavigation: () => ({
    ...mockScreen,
    addListener: (event: string, listener: typeof mockLeave) => {
      if (event === 'beforeRemove') mockLeave = listener;
      return () => {};
    },
  }),
}));
jest.mock('@/navigation', () => {
  // Both ways of navigating record only the path name, so the tests see where the user lands, not
  // by which call.
  const mockGo = ({ pathname }: RouteDestination) => void mockVisited.push(pathname);
  return { navigateTo: mockGo, dismissToScreen: mockGo, useLocalRouteParams: () => mockParams };
});
jest.mock('@/platform/dialogs', () => ({
  showDialog: ({ message }: { message: string }) => void mockVisited.push(message),
}));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(async () => {
  // The order matters: the sandbox is reset before the session is fetched from it, and the
  // booking, modal and visited list of the test before are cleared afterwards.
  sandbox.reset();
  await getCurrentSession(true);
  reservationClean();
  hideModal();
  mockVisited.length = 0;
});
afterAll(async () => {
  // What was loaded in the background has had its answer by then.
  await sandbox.log();
  sandbox.close();
});

/** A booking as its first screen leaves it when the account wants to know more. */
async function bookWith(code: string): Promise<void> {
  await fillInTrip();
  setResInitiateContractNumber(code);
  setResInitialCoupon(code);
  await fetchContractDetails(code);
}

async function openPin() {
  await bookWith('PIN001');
  const { result } = renderHook(usePinAuthentication, { wrapper });
  // Types a PIN through the hook itself, so that the page is ready to submit.
  act(() => result.current.handleChangePin('ABC'));
  return result;
}

function openQuestions(step?: string) {
  // The parameters must be set before the hook renders, as it reads the step from them. No step at
  // all is a case of its own below.
  mockParams = { step };
  return renderHook(useContractAdditionalInformation, { wrapper }).result;
}

async function openQuestionsBeforeRates() {
  await bookWith('FIELD1');
  const screen = openQuestions('PRE_RATE');
  act(() => screen.current.onChangeInput(0, 'P-7'));
  return screen;
}

/** Pages and modals that the user has seen since. */
const places = () => [...mockVisited, selectModalVisible(globalState())].filter(Boolean);

// Each row gives the page, the server's code and the places that follow. The same code can lead
// elsewhere from another page: a required field sends the PIN page to the questions, but the
// questions page, being there already, shows the default error. The modal stands last because
// places() appends it after the visited pages.
test.each([
  [openPin, 'TARQ_CONTRACT_PIN_INVALID', ['No.']],
  [openPin, 'TARQ_RES_PRE_RATE_ADDITIONAL_FIELD_REQUIRED', ['contractAdditionalInformation']],
  [openPin, 'TARQ_TRAVEL_PURPOSE_NOT_SPECIFIED', ['ldtScreen', 'ldtTravelPurposeModal']],
  [openPin, 'SOMETHING_ELSE', ['defaultError']],
  [openQuestionsBeforeRates, 'TARQ_CONTRACT_PIN_REQUIRED', ['cidPinAuthentication']],
  [openQuestionsBeforeRates, 'TARQ_TRAVEL_PURPOSE_NOT_SPECIFIED', ['ldtScreen', 'ldtTravelPurposeModal']],
  [openQuestionsBeforeRates, 'TARQ_RES_INVALID_ADDITIONAL_FIELD', ['defaultError']],
  [openQuestionsBeforeRates, 'TARQ_RES_PRE_RATE_ADDITIONAL_FIELD_REQUIRED', ['defaultError']],
])('%p, refused with %s, leads to %j, and the next try to the cars', async (open, code, expected) => {
  const screen = await open();
  const messages = [{ code, message: 'No.' }];
  // The planned refusal serves one request; the second submit below gets the sandbox's usual
  // answer and goes through.
  await sandbox.plan({ method: 'POST', path: 'reservations/initiate', messages });
  await act(async () => void (await screen.current.onSubmit()));
  expect(places()).toEqual(expected);

  // Both are cleared so that the last check sees only what the second try brings.
  hideModal();
  mockVisited.length = 0;
  await act(async () => void (await screen.current.onSubmit()));
  expect(places()).toEqual(['vehicleClass']);
});

test('answers from before the PIN go on with the booking', async () => {
  const screen = await openPin();
  // Changes the account under the PIN page that is already open, then stores an answer with the
  // booking's start. Submitting must carry that answer over to the data for the commit.
  await bookWith('FIELD1');
  setResAdditionalInfo({ id: '1', value: 'P-7' });
  await act(async () => void (await screen.current.onSubmit()));
  expect(selectCommitAdditionalInformation(globalState())).toMatchObject([{ id: '1', value: 'P-7' }]);
});

test('before prices are known only what decides about them is asked, of the account that is booked now', async () => {
  // Leaves a started reservation of another account in the store. The questions must nevertheless
  // come from FIELD1, which is entered after it.
  await bookWith('CORP1');
  await initiateReservation({});
  await bookWith('FIELD1');
  const screen = openQuestions('PRE_RATE');
  expect(screen.current.inputs.map(({ name }) => name)).toEqual(['Project code', 'Department']);
  // Two spaces count as no answer, so submitting stays disabled until there is real text.
  for (const [value, isDisabled] of [
    ['  ', true],
    ['P-7', false],
  ] as const) {
    act(() => screen.current.onChangeInput(0, value));
    expect(screen.current.isSubmitDisabled).toBe(isDisabled);
  }
});

// Only going back from the questions before the rates drops the answers. The same step left by
// POP_TO keeps them, and so do the other steps, even on going back.
test.each([
  ['PRE_RATE', 'GO_BACK', 0],
  ['PRE_RATE', 'POP_TO', 1],
  ['REVIEW', 'GO_BACK', 1],
  [undefined, 'GO_BACK', 1],
])('in the step %s, %s leaves %i answers', (step, type, count) => {
  // The answer is put in both places where it is kept, as the two must be cleared or kept
  // together.
  commitAdditionalInfo({ id: '1', value: 'P-7' });
  setResAdditionalInfo({ id: '1', value: 'P-7' });
  openQuestions(step);
  act(() => mockLeave({ data: { action: { type } } }));
  const state = globalState();
  expect(selectCommitAdditionalInformation(state)).toHaveLength(count);
  expect(selectInitiateAdditionalInfo(state) ?? []).toHaveLength(count);
});
