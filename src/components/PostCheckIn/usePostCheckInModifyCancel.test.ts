/** @jest-environment node */
import { renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { ModalIds } from '@/foundation/constants';
import { KNotification } from '@/notifications';
import { forgetOpenTries } from '@/services/in-doubt';
import { fetchCheckin } from '@/services/calls/booking';
import { loginService } from '@/services/calls/session';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible, selectShouldDismissToDashboard } from '@/state/selectors/app-ui';
import { setShouldDismissToDashboard } from '@/state/slices/account';
import { usePostCheckInModifyCancel } from './usePostCheckInModifyCancel';

/**
 * Collects the screens that were opened, in order, with "dashboard" standing for the way home.
 */
const seen: string[] = [];

jest.mock('@/navigation', () => ({
  navigateTo: ({ pathname }: { pathname: string }) => void seen.push(pathname),
  dismissToDashboard: () => void seen.push('dashboard'),
}));
jest.mock('@/localization', () => ({ tx: (key: string) => key }));
/**
 * Replaced so that no reminders are touched; the calls show for which booking number they were
 * taken back.
 */
const takenBack = jest.spyOn(KNotification, 'takeBackReminders').mockResolvedValue();

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

// Open tries, opened screens, counted calls and the visible modal all live outside the sandbox, so
// its reset alone would let them leak into the next test.
beforeEach(() => {
  forgetOpenTries();
  sandbox.reset();
  seen.length = 0;
  takenBack.mockClear();
  hideModal();
});

/**
 * Loads the booking before the hook is rendered. The result is spread once, so a test keeps the
 * functions of that render even if the hook renders again.
 */
async function open(confirmation_number: string) {
  await fetchCheckin({ confirmation_number, first_name: 'Ann', last_name: 'Lee' });
  // Requests made up to here belong to the opening and are cut off from `outcome`.
  const before = (await sandbox.log()).length;
  const { result } = renderHook(() => usePostCheckInModifyCancel(), { wrapper });
  return {
    ...result.current,
    /** What the server has got since, and what shows now. */
    outcome: async () => [
      ...(await sandbox.log()).slice(before).map(({ path }) => path),
      ...seen,
      selectModalVisible(globalState()),
    ],
  };
}

const cancel = { method: 'POST', path: 'ticket/cancel' };
/**
 * The server carries out the request, but its answer is lost. With `drop` alone, the request is
 * not carried out either.
 */
const lost = { drop: true, apply: true };
const question = 'reservations/retrieve';

// Each row holds a name, the booking number, the planned failures and the outcome: first requests,
// then screens, then the visible modal. When the answer is lost, the hook asks
// "reservations/retrieve" and goes home if the booking is gone. If it still stands, the ticket is
// read again and the network error shows; if that question fails too, only the error shows.
test.each<[string, string, object[], string[]]>([
  ['is done', '70010', [], ['ticket/cancel', 'dashboard', '']],
  ['gives points back', '70013', [], ['ticket/cancel', 'profile', 'dashboard', '']],
  [
    'gives points back, though the profile can not be read',
    '70013',
    [{ method: 'GET', path: 'profile', status: 500 }],
    ['ticket/cancel', 'profile', 'dashboard', ''],
  ],
  ['takes a call', '70011', [], ['ticket/cancel', ModalIds.checkedInReservationCannotBeCancelledModal]],
  ['is refused', '70012', [], ['ticket/cancel', ModalIds.defaultError]],
  [
    'is done, its answer lost',
    '70010',
    [{ ...cancel, ...lost }],
    ['ticket/cancel', question, 'dashboard', ''],
  ],
  [
    'never arrives',
    '70010',
    [{ ...cancel, drop: true }],
    ['ticket/cancel', question, 'ticket/retrieve', ModalIds.networkErrorModal],
  ],
  [
    'has an unknown outcome',
    '70020',
    [
      { ...cancel, ...lost },
      { method: 'GET', path: question, drop: true },
    ],
    ['ticket/cancel', question, ModalIds.networkErrorModal],
  ],
])('a cancellation that %s', async (_, number, plans, expected) => {
  // This booking's rows expect the profile to be read after the cancellation, which takes a member
  // who is logged in.
  if (number === '70013') {
    await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
  }
  const booking = await open(number);
  // Planned only after `open`, so that the failures meet the cancellation and not the loading of
  // the booking.
  for (const plan of plans) await sandbox.plan(plan as Parameters<typeof sandbox.plan>[0]);
  showModal(ModalIds.postCheckInCancel);
  // Two calls at once, as from a double press. The rows expect "ticket/cancel" a single time, so
  // the second call must not send another.
  await Promise.all([booking.postCheckInCancel(), booking.postCheckInCancel()]);
  expect(await booking.outcome()).toEqual(expected);
  // Reminders go exactly when the cancellation is known to be done, and once. With an unknown
  // outcome they stay.
  expect(takenBack.mock.calls).toEqual(expected.includes('dashboard') ? [[number]] : []);
});

test('a change begins at the server; after one refusal the ticket is read again', async () => {
  const booking = await open('70010');
  // Another one was finished, and left by a link.
  setShouldDismissToDashboard(true);
  await booking.postCheckInModify();
  expect(selectShouldDismissToDashboard(globalState())).toBe(false);
  expect(await booking.outcome()).toEqual(['ticket/modify/start', 'postCheckInHeadStart', '']);

  seen.length = 0;
  const refused = await open('70012');
  // Without a refusal before it, this sends nothing, as the empty outcome shows.
  await refused.refetchTicket();
  expect(await refused.outcome()).toEqual(['']);
  await refused.postCheckInCancel();
  // Takes away the error of the refusal, so that the outcome ends with no modal.
  hideModal();
  await refused.refetchTicket();
  expect(await refused.outcome()).toEqual(['ticket/cancel', 'ticket/retrieve', '']);
});

test('who has waited long for a change gives it up, and can cancel', async () => {
  const booking = await open('70010');
  // Holds the answer back long enough for the back press to come while the change is still
  // starting.
  await sandbox.plan({ method: 'POST', path: 'ticket/modify/start', delayMs: 1500 });
  const change = booking.postCheckInModify();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  DeviceEventEmitter.emit('hardwareBackPress');
  clock.mockRestore();
  showModal(ModalIds.postCheckInCancel);
  await change;
  // The late answer must neither open "postCheckInHeadStart" nor close the question that was asked
  // in the meantime.
  expect([...seen, selectModalVisible(globalState())]).toEqual([ModalIds.postCheckInCancel]);
  await booking.postCheckInCancel();
  // Checks only that these are among the outcome, since the log also holds the start of the change
  // that was given up.
  expect(await booking.outcome()).toEqual(expect.arrayContaining(['ticket/cancel', 'dashboard', '']));
});
