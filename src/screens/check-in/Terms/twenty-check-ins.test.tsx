/** @jest-environment node */
import { renderHook } from '@testing-library/react-native';

import type { PlannedAnswer } from '@/client-library/testing';
import type { RouteDestination } from '@/foundation/destinations';
import { badLine, liveThrough, pressTwice, type BadDay } from '@/hooks/testing';
import { postCheckInModifyStart } from '@/services/calls/booking';
import {
  commitCheckinDriverDetails,
  commitExtras,
  commitProtectionAddon,
  initiateCheckin,
  submitProtectionAddon,
} from '@/services/calls/check-in';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectCheckInDriverInfo } from '@/state/selectors/check-in-session';
import { useCheckInPaymentMethod } from '../PaymentMethod/useCheckInPaymentMethod';
import { inStack, open, summary } from '../testing';
import { useCheckinTermsAndConditions } from './useCheckinTermsAndConditions';

/**
 * Both ways of navigating write here, and the prefix "back to" tells a dismissal from a step
 * forward.
 */
const mockWays: string[] = [];
jest.mock('@/navigation', () => ({
  navigateTo: ({ pathname }: RouteDestination) => void mockWays.push(pathname),
  dismissToScreen: ({ pathname }: RouteDestination) => void mockWays.push(`back to ${pathname}`),
}));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

const COMMIT = { method: 'POST', path: 'ticket/commit' };
const CARD = { method: 'POST', path: 'ticket/payment/confirm' };
const { lost, lostAfterwards, late, refused, broken, brokenAfterwards } = badLine;

const offline = 'networkErrorModal';
/**
 * Builds the six days that a first check-in and a later change have in common. A day pairs the
 * planned answers with the outcomes expected press by press, so two outcomes mean that a second
 * press is needed. A commit whose answer alone is lost still ends in done at the first press. If
 * ask is lost as well, the first press ends offline and the second in done.
 */
const ofCheckIn = (ask: Pick<PlannedAnswer, 'method' | 'path'>, done: string, refusal: string): BadDay[] => [
  [[], [done]],
  [[{ ...COMMIT, ...lostAfterwards }], [done]],
  [[{ ...COMMIT, ...refused }], [refusal, done]],
  [[{ ...COMMIT, ...late }], [done]],
  [[{ ...COMMIT, ...brokenAfterwards }], [done]],
  [
    [
      { ...COMMIT, ...lostAfterwards },
      { ...ask, ...lost },
    ],
    [offline, done],
  ],
];

const ASK = { method: 'GET', path: 'session/current' };
/**
 * An outcome reads as a modal, a space and a way. Where no modal shows, it begins with the space.
 */
const completed = ' checkInCompleted';
/**
 * Six shared days and two more make eight. The length also decides below which numbers finish
 * through the terms and which through the payment.
 */
const first: BadDay[] = [
  ...ofCheckIn(ASK, completed, 'defaultError'),
  [[{ ...COMMIT, ...lost }], [offline, completed]],
  [
    [
      { ...COMMIT, ...lost },
      { ...ASK, ...lost },
      { ...ASK, ...lost },
    ],
    [offline, offline, completed],
  ],
];
/**
 * The two days that finish with a card, for the last two of the ten numbers.
 */
const withCard: BadDay[] = [
  [[{ ...CARD, ...lost }], [offline, completed]],
  [
    [
      { ...COMMIT, ...lostAfterwards },
      { ...ASK, ...lost },
    ],
    [offline, completed],
  ],
];

// Here the question gives up what is not done, so nothing is left to be sent.
const READ = { method: 'GET', path: 'ticket/retrieve' };
/**
 * One press gives both: the offline modal and the way back to the completed check-in. The test
 * also compares with this text to learn whether a change was kept.
 */
const givenUp = `${offline} back to checkInCompleted`;
/**
 * Six shared days and four more make ten, one for each number. The loop below reads them without a
 * fallback, so a new number needs a new day here.
 */
const changed: BadDay[] = [
  ...ofCheckIn(READ, ' postCheckInModifyCompleted', 'defaultError'),
  [[{ ...COMMIT, ...lost }], [givenUp]],
  [[{ ...COMMIT, ...broken }], [givenUp]],
  [
    [
      { ...COMMIT, ...lost },
      { ...READ, ...lost },
    ],
    [offline, givenUp],
  ],
  [
    [
      { ...COMMIT, ...lost },
      { ...READ, ...lostAfterwards },
    ],
    [offline, givenUp],
  ],
];

/**
 * The position counts: it picks the day, the extra and the summary to compare with.
 */
const numbers = ['70001', '70014', '70006', '70007', '70008', '70009', '70021', '70023', '70025', '70026'];

const chooseExtra = (code: string) => commitExtras({ extras: [{ code, quantity: 1 }] });

/** Confirms what is on file of the driver, but for what is given. */
function confirmDriver(change: { email?: string } = {}) {
  // Without driver info the fields are undefined. The change is spread last, so a given email
  // replaces the one on file.
  const { license_profile, address_profile, contact_profile } = selectCheckInDriverInfo(globalState()) ?? {};
  return commitCheckinDriverDetails({
    drivers_license: license_profile,
    address: address_profile,
    ...contact_profile,
    ...change,
  });
}

/**
 * Takes a reservation through the steps before the terms, in the order of the screens. Both
 * protections are declined with a quantity of 0, and the extra makes the summaries differ.
 */
async function fillInCheckIn(number: string, extra: string): Promise<void> {
  await open(number);
  await initiateCheckin();
  await confirmDriver();
  await commitProtectionAddon({
    extras: ['CDW', 'PAI'].map(code => ({ code, quantity: 0 })),
  });
  await submitProtectionAddon();
  await chooseExtra(extra);
}

test('Of 20 check-ins and changes on a bad line each counts once, as the screen said', async () => {
  const said: string[] = [];
  for (const [index, number] of numbers.entries()) {
    await fillInCheckIn(number, index % 2 ? 'GPS' : 'CST');
    // Taken before the commit, as the state the driver agrees to. After all presses the summary
    // must still be the same.
    const agreed = summary();
    const day = [...first, ...withCard][index] ?? first[0]!;
    const { result, unmount } = renderHook(
      () => ({ terms: useCheckinTermsAndConditions(), payment: useCheckInPaymentMethod() }),
      { wrapper },
    );
    // With eight days in first, index 7 still presses the terms button and index 8 is the first to
    // press the payment button.
    const press = () =>
      index < first.length
        ? result.current.terms.handleOnContinuePress()
        : result.current.payment.handleOnCompleteCheckInPress();
    await liveThrough(day, { sandbox, ways: mockWays, press: () => pressTwice(press) });
    unmount();
    expect(summary()).toBe(agreed);
    said.push(agreed);
  }
  // Asked after the whole loop, so a check-in that disturbed an earlier one would show as well.
  expect(await held()).toEqual(said);

  for (const [index, number] of numbers.entries()) {
    await open(number);
    await postCheckInModifyStart();
    // The new email makes the summary differ from the one before, which is checked below.
    // Otherwise a change given up would look the same as one that was kept.
    await confirmDriver({ email: 'new@example.com' });
    if (index % 2) await chooseExtra('WIF');
    const agreed = summary();
    expect(agreed).not.toBe(said[index]);
    const day = changed[index]!;
    const { result, unmount } = renderHook(() => useCheckinTermsAndConditions(), {
      wrapper: inStack(true),
    });
    const press = () => result.current.handleOnContinuePress();
    await liveThrough(day, { sandbox, ways: mockWays, press: () => pressTwice(press) });
    unmount();
    // The last expected outcome tells how the change ended. If it was given up, said keeps the
    // summary of the first check-in, and both the store and the later reading must match that one.
    const isGivenUp = day[1].at(-1) === givenUp;
    if (!isGivenUp) said[index] = agreed;
    expect(summary()).toBe(said[index]);
  }
  expect(await held()).toEqual(said);
}, 60_000);

/**
 * Opens each number anew and collects what is then in the store. A reservation that does not lead
 * to CONFIRMATION gives a sentence with its number, so a failed comparison names it.
 */
async function held(): Promise<string[]> {
  const summaries: string[] = [];
  for (const number of numbers) {
    // One after the other, since summary takes no number and describes whatever was opened last.
    const { go_to } = await open(number);
    summaries.push(go_to?.children[0] === 'CONFIRMATION' ? summary() : `${number} is not checked in`);
  }
  return summaries;
}
