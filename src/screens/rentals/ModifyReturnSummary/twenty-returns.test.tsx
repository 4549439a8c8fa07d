/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';

import { CONFIG } from '@/client-library/config/config';
import type { ClockText } from '@/client-library/records';
import { httpClient } from '@/client-library/request/http-client';
import { day } from '@/client-library/utils/day';
import { badLine } from '@/hooks/testing';
import { fakeRouter } from '@/navigation/testing';
import { getCurrentTripTicket, modifyReturnDiscard, modifyReturnInitiate } from '@/services/calls/booking';
import { validateDeeplink } from '@/services/calls/content';
import { invalidateUserSession, loginService } from '@/services/calls/session';
import { getCurrentTrips } from '@/services/calls/trips';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectIsReturnModified, selectModalVisible } from '@/state/selectors/app-ui';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { selectTripWithTicketNumber } from '@/state/selectors/trips';
import { setIsReturnModified, setNewReturnDate, setNewReturnTime } from '@/state/slices/account';
import { usualHeaders } from '../../../../sandbox/testing';
import { useModifyMyReturn } from '../ModifyMyReturn/useModifyMyReturn';
import { isOwnRental } from '../shared/named-rental';
import { useModifyReturnSummary } from './useModifyReturnSummary';

/**
 * Shared by all tests here. Only the silent-line group resets it before each test; the last two
 * run on what the earlier ones left.
 */
let sandbox: AppSandbox;
beforeAll(async () => {
  sandbox = await startAppSandbox();
  sandbox.reset();
});
afterAll(() => sandbox.close());

/**
 * Spread together with an outcome, as in { ...COMMIT, ...lost }, each of these makes one plan for
 * the sandbox. A plan is spent by one call, so the next press goes through.
 */
const PRICE = { method: 'POST', path: 'rentalTicket/initiate' };
const COMMIT = { method: 'POST', path: 'rentalTicket/commit' };
/**
 * The ticket number is part of the path, so the star stands for the rest of it.
 */
const ASK = { method: 'GET', path: 'rentalTicket/*' };
/**
 * In the tables the code alone decides what is shown: "NO" ends at defaultError, the others at a
 * modal of their own.
 */
const refusal = (code: string) => [{ code, message: 'No', priority: 'ERROR', display_as: 'alert' } as const];
const { lost, lostAfterwards, brokenAfterwards } = badLine;

/**
 * These have the form that submit returns: the route steps taken, then the news, joined by ": ".
 */
const DONE = 'back to dashboard: Return Modified';
const NOT_DONE = 'back to modifyMyReturn: networkErrorModal';
/**
 * No route step comes before it, because the summary stays open while nobody knows whether the
 * change was saved.
 */
const UNKNOWN = 'networkErrorModal';

/** What becomes of the first call for the new price, and what the date step says. Then people press again. */
const prices: [plan: object, said: string][] = [
  [lost, 'networkErrorModal'],
  [lostAfterwards, 'networkErrorModal'],
  [{ messages: refusal('NO') }, 'defaultError'],
  [{ messages: refusal('ZOMQPV00122') }, 'modifyMyReturnErrorContactModal'],
];

/** What becomes of the calls, and what each press says. Whoever is led back chooses again. */
const days: [plans: object[], said: string[]][] = [
  [[], [DONE]],
  [[{ ...COMMIT, ...lost }], [NOT_DONE, DONE]],
  [[{ ...COMMIT, ...lostAfterwards }], [DONE]],
  [[{ ...COMMIT, messages: refusal('NO') }], ['defaultError', DONE]],
  [[{ ...COMMIT, delayMs: 4000, patienceMs: 1500 }], [DONE]],
  [[{ ...COMMIT, ...brokenAfterwards }], [DONE]],
  [
    [
      { ...COMMIT, ...lostAfterwards },
      { ...ASK, ...lost },
    ],
    [UNKNOWN, DONE],
  ],
  [
    [
      { ...COMMIT, ...lost },
      { ...ASK, ...lost },
    ],
    [UNKNOWN, NOT_DONE, DONE],
  ],
  [[{ ...COMMIT, messages: refusal('PYMT68552') }], ['modifyReturnSummaryContactUsModal', DONE]],
  // Gives up.
  [[{ ...COMMIT, messages: refusal('NO') }], ['defaultError']],
];

const openTicket = (number: string) => getCurrentTripTicket(number, isOwnRental(number), false);
/**
 * After a price this is the new time, and after opening the ticket anew it is the one that the
 * server holds. The checks below rest on that difference.
 */
const heldReturn = () => selectRentalTicket(globalState())?.return_time;

/** The first step: chooses a new return and goes on. */
async function choose(newReturn: string, trouble?: (typeof prices)[number]): Promise<void> {
  const { result, unmount } = renderHook(useModifyMyReturn, { wrapper });
  // "2030-05-04T10:30" becomes the date "2030-05-04" and the time "10:30", since the store keeps
  // the two apart.
  const [date = '', time = ''] = newReturn.split('T');
  act(() => {
    setNewReturnDate(date);
    setNewReturnTime(time);
  });
  fakeRouter.ways = [];
  if (trouble) {
    // The first press has to fail as planned and stay on this step. A route step would add an
    // entry to the array and break the comparison.
    const [plan, said] = trouble;
    await sandbox.plan({ ...PRICE, ...plan });
    await act(() => result.current.onContinueClicked());
    expect([...fakeRouter.ways, selectModalVisible(globalState())]).toEqual([said]);
    hideModal();
  }
  await act(() => result.current.onContinueClicked());
  expect(fakeRouter.ways).toEqual(['modifyReturnSummary']);
  unmount();
}

/** People press twice. */
async function submit({ onSubmitChangesClicked }: ReturnType<typeof useModifyReturnSummary>) {
  // Clears what the press before left behind, so that the returned text tells of this one only.
  hideModal();
  fakeRouter.ways = [];
  act(() => setIsReturnModified(false));
  // Both presses start before either has ended. A route taken twice would appear twice in the text
  // and fail the comparison.
  await act(() => Promise.all([onSubmitChangesClicked(), onSubmitChangesClicked()]));
  // There this covers whatever else is shown.
  const news = selectIsReturnModified(globalState()) ? 'Return Modified' : selectModalVisible(globalState());
  return [...fakeRouter.ways, news].join(': ');
}

describe('What was given up on a silent line, and comes late, is never saved', () => {
  // Keeps the real timer, because the mock below would call itself without end if it used the
  // global one.
  const { setTimeout: wait } = globalThis;
  // Counted from today so that both days lie ahead whenever the test runs. The names are mere
  // labels and needn't match the weekday.
  const FRIDAY = `${day().add(2, 'day').format('YYYY-MM-DD')}T10:00` as ClockText;
  const SATURDAY = `${day().add(3, 'day').format('YYYY-MM-DD')}T10:00`;
  // Goes straight to the http client instead of through the service calls, in place of the call
  // that was given up. With a body it is a POST, without one a GET.
  const sendLate = (path: string, body?: object) =>
    httpClient.request({
      url: `${CONFIG.TOVO_ORIGIN_URL}rentalTicket/${path}`,
      method: body ? 'POST' : 'GET',
      data: body,
      headers: usualHeaders,
    });

  beforeEach(async () => {
    sandbox.reset();
    // A second lasts 20 milliseconds for who waits.
    const quick = (delay = 0) => (delay >= 2000 && delay <= 10_000 ? delay / 50 : delay);
    // A delay of 5000 becomes 100, while one of 20,000 lies above the range and stays as long as
    // it is.
    jest.spyOn(globalThis, 'setTimeout').mockImplementation((act, delay) => wait(act, quick(delay)));
    await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
    await getCurrentTrips();
  });
  // Without this the tests after the group would run on shortened delays too.
  afterEach(() => jest.mocked(setTimeout).mockRestore());

  test('another day', async () => {
    await openTicket('RA1');
    const agreed = heldReturn();
    const location = { id: selectRentalTicket(globalState())?.return_location?.id ?? '' };
    await sandbox.plan({ ...PRICE, delayMs: 20_000 });
    const givenUp = { return_location: { ...location, date_time: FRIDAY } };
    // Not awaited, and its failure is swallowed, because this is the call that is given up. An
    // unhandled rejection could otherwise fail the test.
    modifyReturnInitiate(givenUp).catch(() => undefined);
    await choose(SATURDAY);
    const summary = renderHook(useModifyReturnSummary, { wrapper });
    // The price for the first day reaches the server after the one on the screen. Committing now
    // would save the wrong day, so the submit has to end as not done.
    await sendLate('initiate', givenUp);
    expect(await submit(summary.result.current)).toBe(NOT_DONE);
    // Opening the ticket anew shows what the server holds: neither of the two days was saved.
    await openTicket('RA1');
    expect(heldReturn()).toBe(agreed);
  });

  test('another rental', async () => {
    await sandbox.plan({ ...ASK, delayMs: 20_000 });
    openTicket('RA1').catch(() => undefined);
    await openTicket('RA2');
    const { result } = renderHook(useModifyMyReturn, { wrapper });
    // RA1 is fetched once more after RA2, as if the slow first call had come last, while the date
    // step was rendered for RA2.
    await sendLate('currentRental/retrieveAndCheckEligibility/RA1');
    fakeRouter.ways = [];
    // Who isn't led on at once presses again.
    await sandbox.plan({ ...PRICE, messages: refusal('NO') });
    await act(() => result.current.onContinueClicked());
    expect(fakeRouter.ways).toEqual([]);
    await act(() => result.current.onContinueClicked());
    expect(fakeRouter.ways).toEqual(['modifyReturnSummary']);
    // The number alone wouldn't reveal a mix of two rentals, so the return location is compared as
    // well.
    expect(selectRentalTicket(globalState())).toMatchObject({
      ticket_number: 'RA2',
      return_location: { id: '1002' },
    });
  });
});

test('A guest whose session has ended meanwhile hears so', async () => {
  await validateDeeplink({ token: 'T-RA5', path: 'rental-details', p1: '' });
  const { result, unmount } = renderHook(useModifyMyReturn, { wrapper });
  // The session ends after the date step has rendered, so the press is what finds out.
  await act(() => invalidateUserSession());
  await act(() => result.current.onContinueClicked());
  expect(selectModalVisible(globalState())).toBe('sessionTimeout');
  unmount();
  // The store outlives this test, and the modal would still be open in the next one.
  hideModal();
});

test('Of 20 changes on a bad line each holds at the server as the screen said', async () => {
  await validateDeeplink({ token: 'T-RA5', path: 'unauth-lookup', p1: '' });
  let number = 'RA5';
  let agreed: ClockText | undefined;
  for (let index = 0; index < 20; index += 1) {
    // The second half is changed by a member.
    if (index === 10) {
      await loginService({
        username: 'ann@example.com',
        password: 'Secret123',
        remember_credentials: false,
      });
      await getCurrentTrips();
      number = 'RA1';
    }
    await openTicket(number);
    agreed = heldReturn();
    // Index 0 gives 10:30 in 2 days, index 1 gives 11:30 in 3 days and index 11 gives 23:30 in 3
    // days. Within each half the days differ, so a change that was lost can't pass for an earlier
    // one.
    const newReturn = `${day()
      .add(2 + (index % 10), 'day')
      .format('YYYY-MM-DD')}T${['10', '11', '23'][index % 3]}:30`;
    // With ten rows and 20 changes each row runs twice, once for the guest and once for the
    // member.
    const [plans, expected] = days[index % days.length] ?? [[], []];

    // Every fifth change gets its price at once.
    await choose(newReturn, prices[index % 5]);
    let summary = renderHook(useModifyReturnSummary, { wrapper });
    for (const plan of plans) await sandbox.plan(plan as Parameters<typeof sandbox.plan>[0]);
    for (const said of expected) {
      // The index stands on both sides only to name the change when the comparison fails.
      expect([index, await submit(summary.result.current)]).toEqual([index, said]);
      // Follows what the screen said, not what the server did. The last check of the loop compares
      // the two.
      if (said === DONE) agreed = newReturn;
      // Only this outcome leads back to the date step. After a refusal or an unknown outcome the
      // same summary is pressed again.
      if (said !== NOT_DONE) continue;
      summary.unmount();
      expect(heldReturn()).toBe(agreed);
      await choose(newReturn);
      summary = renderHook(useModifyReturnSummary, { wrapper });
    }
    summary.unmount();

    await modifyReturnDiscard();
    // Home shows it by the list that stands.
    if (index >= 10) {
      // Taken before the list is loaded again, so the app must have brought it up to date by
      // itself.
      const shown = selectTripWithTicketNumber(number)(globalState());
      await getCurrentTrips();
      expect([index, shown]).toEqual([index, selectTripWithTicketNumber(number)(globalState())]);
    }
    await openTicket(number);
    expect([index, heldReturn()]).toEqual([index, agreed]);
  }
}, 60_000);
