/** @jest-environment node */
import { act } from '@testing-library/react-native';

import type { RouteDestination } from '@/foundation/destinations';
import { badLine } from '@/hooks/testing';
import { mockScreen } from '@/navigation/testing';
import { fetchCountries } from '@/services/calls/content';
import { logged, startAppSandbox, type AppSandbox } from '@/services/testing';
import type { StepRoute } from './steps';
import { useCheckinTermsAndConditions } from './Terms/useCheckinTermsAndConditions';
import { open, summary } from './testing';
import {
  answerStep,
  heard,
  held,
  isCompleted,
  mockRouter,
  modal,
  present,
  show,
  type Choices,
} from './testing-steps';

// Jest lifts these mocks above the imports, and lets a factory use outside variables when their
// names begin with "mock".
jest.mock('expo-router', () => ({
  useNavigation: () => mockScreen,
  useIsFocused: () => true,
  // Effects that wait for focus do not run in these tests.
  useFocusEffect: () => {},
}));
// Each entry is wrapped in a function so that mockRouter is read when a screen calls it, not while
// the modules are still loading.
jest.mock('@/navigation', () => ({
  useLocalRouteParams: () => mockRouter.useLocalRouteParams(),
  navigateTo: (step: RouteDestination) => mockRouter.navigateTo(step),
  navigateBack: () => mockRouter.navigateBack(),
  dismissToScreen: (step: RouteDestination) => mockRouter.dismissToScreen(step),
}));

/**
 * Shared by the whole file, which is why begin resets it for each case.
 */
let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

/** What each screen asks of the server; nothing, where people only read. */
const calls = {
  checkInStart: ['GET ticket/initiate', 'POST ticket/driver/confirm'],
  searchForProfile: ['POST ticket/driver/searchByDriverLicense'],
  confirmDriverDetails: ['POST ticket/driver/confirm'],
  headStart: ['POST ticket/driver/confirm'],
  confirmReservationDetails: ['POST ticket/details/confirm', 'POST ticket/upgradeCarClass'],
  protections: ['POST ticket/extras/protections', 'POST ticket/extras/protections/submit'],
  checkInConfirmExtras: ['POST ticket/extras/equipment', 'POST ticket/extras/equipment/submit'],
  checkInPaymentDetails: ['POST ticket/payment/confirm'],
  checkInAddPayment: ['POST ticket/payment/recordPaymentTransaction'],
  checkInTermsAndConditions: ['POST ticket/commit'],
  checkInPaymentMethod: ['POST ticket/payment/confirm', 'POST ticket/commit'],
} satisfies Record<StepRoute, string[]> & Record<string, string[]>;

/**
 * Turns 'GET ticket/initiate' into { method: 'GET', path: 'ticket/initiate' }. The name must be a
 * key of the table, or the map fails on undefined.
 */
const callsOf = (step: string) =>
  calls[step as keyof typeof calls].map(call => {
    const [method = '', path = ''] = call.split(' ');
    return { method, path };
  });

const { lost, lostAfterwards, refused, brokenAfterwards } = badLine;
/**
 * The delay is longer than the patience, so the answer comes after the wait is over.
 */
const late = { delayMs: 1000, patienceMs: 200 };
/**
 * The order counts: the test below picks from this list by position.
 */
const faults = [lost, lostAfterwards, refused, late, brokenAfterwards];

/**
 * The 7 stands here twice on purpose of the index: 70007 runs at index 6 with PAI and a card, and
 * again at index 19 with both protections and no card.
 */
const numbers = [1, 2, 3, 4, 5, 6, 7, 8, 9, 14, 15, 16, 17, 21, 22, 23, 24, 25, 26, 7].map(
  number => `${70000 + number}`,
);

/**
 * Clears what the previous case left in the sandbox, the heard messages and the router before it
 * opens the ticket.
 */
async function begin(number: string): Promise<void> {
  sandbox.reset();
  heard.clear();
  mockRouter.steps = [{ pathname: 'checkInStart' }];
  await fetchCountries();
  await open(number);
}

test.each(numbers.map((number, index) => ({ number, index })))(
  'the ticket $number holds what the screens showed, although calls fail',
  async ({ number, index }) => {
    await begin(number);
    // The index spreads the choices: 70002 at index 1 accepts CDW, takes one GPS, is not later and
    // gives no card. At index 4, 70005 would get no card either, so it is named.
    const choices: Choices = {
      accepted: [[], ['CDW'], ['PAI'], ['CDW', 'PAI']][index % 4]!,
      extras: index % 3 ? { GPS: 1 } : { CST: 2, WIF: 1 },
      isLater: index % 2 === 0,
      isUpgraded: number === '70007',
      ...((index % 3 === 0 || number === '70005') && { card: '4444' }),
    };
    // Counts rounds, not steps, so a step that has to be answered again meets the next faults. At
    // index 1 the first round gives ticket/initiate faults[1] and ticket/driver/confirm faults[2].
    for (let count = index; !isCompleted(); count++) {
      for (const [place, call] of callsOf(present().pathname).entries()) {
        await sandbox.plan({ ...call, ...faults[(count + place) % faults.length] });
      }
      await answerStep(choices);
    }
    // Taken before the ticket is opened again, to compare what the screens showed with what comes
    // back.
    const shown = { ...held(), summary: summary() };
    expect(shown).toMatchObject(choices);
    const { go_to } = await open(number);
    expect(go_to?.children).toEqual(['CONFIRMATION']);
    expect({ ...held(), summary: summary() }).toEqual(shown);
    // Shows that calls did fail on the way; the next line checks that personal details stayed out
    // of the log.
    expect(logged()).toContain('Request Errors');
    expect(logged()).not.toMatch(/@example\.com|Canterbury|N2KP/);
  },
);

test('who is checked in without having heard of it learns it on each step they go back to', async () => {
  await begin('70007');
  const choices: Choices = { accepted: ['CDW'], extras: { GPS: 1 }, isLater: true, isUpgraded: false };
  // Reaches the terms without planned faults, so the commit is the first call to go wrong.
  while (present().pathname !== 'checkInTermsAndConditions') await answerStep(choices);
  // The commit is applied but its answer dropped, and the question about the session is dropped
  // too, so the phone can't find out that it is checked in.
  await sandbox.plan({ method: 'POST', path: 'ticket/commit', drop: true, apply: true });
  await sandbox.plan({ method: 'GET', path: 'session/current', drop: true });
  const terms = show(() => useCheckinTermsAndConditions());
  await act(async () => terms.current.handleOnContinuePress());
  expect(modal()).toBe('networkErrorModal');

  // Differs from the first choices in protection, extras and upgrade, so a step that still sent
  // something would show in the last check.
  const others: Choices = { accepted: ['PAI'], extras: { GPS: 1, WIF: 1 }, isLater: true, isUpgraded: true };
  const found: string[] = [];
  // Steps that ask nothing of the server can't learn anything from it, so they are left out.
  const visited = mockRouter.steps.filter(({ pathname }) => callsOf(pathname).length > 0);
  for (const step of visited) {
    for (const wishes of [choices, others]) {
      // Puts the step back on top, since the answer before has led to the completed screen.
      mockRouter.steps = [step];
      await answerStep(wishes);
      found.push(`${step.pathname} ${present().pathname}`);
    }
  }
  // Two entries for each step, one for the old wishes and one for the others.
  expect(found).toEqual(visited.flatMap(({ pathname }) => Array(2).fill(`${pathname} checkInCompleted`)));
  expect(held()).toMatchObject(choices);
});

test.each(['70002', '70003'])('in %s each step tells that the session has ended', async number => {
  await begin(number);
  const choices: Choices = { accepted: [], extras: { GPS: 1 }, isLater: false, isUpgraded: false };
  const ended = new Set<string>();
  while (!isCompleted()) {
    const { pathname } = present();
    const [call] = callsOf(pathname);
    // Steps without calls have nothing to fail and are simply answered.
    if (call) {
      const messages = [{ code: '409', message: '', priority: 'ERROR' as const }];
      await sandbox.plan({ ...call, times: 2, messages });
      ended.add(`${pathname} sessionTimeout`);
    }
    await answerStep(choices);
  }
  // Compared as sets: a step answered more than once counts once, while a missing or an additional
  // message fails.
  expect(heard).toEqual(ended);
});
