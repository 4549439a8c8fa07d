/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';

import type { PlannedAnswer } from '@/client-library/testing';
import type { RouteDestination } from '@/foundation/destinations';
import { badLine } from '@/hooks/testing';
import { startCheckInChange } from '@/services/booking/check-in-commit';
import { commitExtras } from '@/services/calls/check-in';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useCheckInAddPayment } from '../AddPayment/useCheckInAddPayment';
import { useCheckinTermsAndConditions } from '../Terms/useCheckinTermsAndConditions';
import { inStack, open, summary } from '../testing';
import { useStepCall } from './useStepCall';

/**
 * Jest lets a mock factory use an outer variable only when its name starts with "mock". It is read
 * when navigateTo runs, not when the factory does.
 */
let mockWay = '';
jest.mock('@/navigation', () => ({
  navigateTo: ({ pathname }: RouteDestination) => void (mockWay = pathname),
}));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());
beforeEach(() => sandbox.reset());

/** Where a press leads: to a page, or to a modal. */
async function result(press: () => unknown): Promise<string> {
  // The page and the modal of an earlier press are cleared first, so that what is read below comes
  // from this press. A page wins over a modal when both are there.
  mockWay = '';
  act(() => hideModal());
  await act(async () => void (await press()));
  return mockWay || selectModalVisible(globalState()) || '';
}

const show = <Hook,>(use: () => Hook) => renderHook(use, { wrapper: inStack(true) }).result.current;
const commitChange = () => {
  const terms = show(() => useCheckinTermsAndConditions());
  return result(terms.handleOnContinuePress);
};

const choose = (code: string) => commitExtras({ extras: [{ code, quantity: 1 }] });

/**
 * Opens the ticket, starts a change of it and chooses one extra, but leaves the change
 * uncommitted.
 */
async function beginChange(code: string): Promise<void> {
  await open('70010');
  await startCheckInChange({ confirmationNumber: '70010', firstName: 'Ann', lastName: 'Lee' });
  await choose(code);
}

/** Of the last change nobody hears what has become. */
async function changeUnheard(commit: Partial<PlannedAnswer>): Promise<void> {
  await beginChange('GPS');
  await sandbox.plan({ method: 'POST', path: 'ticket/commit', ...commit });
  // The reading of the ticket is lost as well, so the app cannot find out whether the commit held
  // and can only show the network error.
  await sandbox.plan({ method: 'GET', path: 'ticket/retrieve', ...badLine.lost });
  expect(await commitChange()).toBe('networkErrorModal');
}

/** What people do on an earlier step. */
const chooseAnother = () => {
  // The task itself leads nowhere, so a page can only come from useStepCall, once the choice is
  // refused and the change turns out to be committed.
  const underLoader = show(() => useStepCall());
  return result(() =>
    underLoader(async () => {
      await choose('WIF');
      return undefined;
    }),
  );
};
const openCardPage = () => {
  // This way has no useStepCall around it here: the failure goes to the page's own onError, which
  // has to reach the same result.
  const page = show(() => useCheckInAddPayment());
  return result(() => page.startPaymentMethodSession().catch(page.onError));
};

test.each([
  ['an earlier step', chooseAnother],
  ['the page for a card', openCardPage],
])('who goes back to %s learns that their change holds, and can make another', async (_, goBack) => {
  await changeUnheard(badLine.lostAfterwards);
  // Taken before going back, to show that the refused attempt leaves the committed change as it
  // was.
  const agreed = summary();
  expect(await goBack()).toBe('postCheckInModifyCompleted');
  expect(summary()).toBe(agreed);

  // A second change runs the whole course with answers that arrive. The ticket is then opened
  // again, so that the last comparison is with what the server kept.
  await beginChange('CST');
  const next = summary();
  expect(await commitChange()).toBe('postCheckInModifyCompleted');
  await open('70010');
  expect(summary()).toBe(next);
});

// The counterpart of the test above: here the commit is lost before it takes effect, so the
// refusal must be told as an ended session and not as a change that holds.
test('a change that never reached the server does not seem to hold', async () => {
  await changeUnheard(badLine.lost);
  // Reading the ticket gives up what is not committed.
  await open('70010');
  expect(await chooseAnother()).toBe('sessionTimeout');
});
