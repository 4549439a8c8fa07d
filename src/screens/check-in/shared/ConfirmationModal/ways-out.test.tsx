/*
 * Opens check-in pages in a test router with the confirmation modal on top, presses its buttons,
 * and checks which server calls go out, in what order, and where the renter ends up. The recorded
 * calls write their names into `calls` and stay pending until a test settles them through
 * `answer`, so a test decides what happens while one is under way. The store is shared by all
 * tests, which is why the flags and the ticket number are set again before each one.
 */
import 'react-native-gesture-handler/jestSetup';

import { fireEvent } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import { DeviceEventEmitter } from 'react-native';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { Text } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { onScreenBackPress } from '@/navigation/back-key';
import { TestRoot } from '@/navigation/testing-root';
import { refreshSession } from '@/services/session';
import { fetchCheckin, postCheckInModifyAbort } from '@/services/calls/booking';
import { clearCurrentTicketSession } from '@/services/calls/check-in';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import {
  isPostOrCheckInStarted,
  selectModalVisible,
  selectShouldDismissToDashboard,
} from '@/state/selectors/app-ui';
import { selectConfirmationNumber } from '@/state/selectors/check-in-session';
import { setInitiatedByDeeplink, setShouldDismissToDashboard } from '@/state/slices/account';
import { store } from '@/state/store';
import { useAppSelector } from '@/state/use-app-selector';
import { CheckInStack, ModifyCheckInStack } from '../../CheckInStack/CheckInStack';
import { ConfirmationModal } from './ConfirmationModal';

// Pathnames are asserted below, so the router and the route table have to run for real.
jest.unmock('expo-router');
jest.unmock('@/navigation/routes');
// Texts come back as their own keys, so a button is found by its key whatever the language.
jest.mock('@/localization', () => ({ ...jest.requireActual('@/localization'), tx: (key: string) => key }));
jest.mock('@/design-system/components/loader', () => ({ Loader: () => null, loadingAnimations: {} }));
jest.mock('@/services/session');
jest.mock('@/services/calls/booking');
jest.mock('@/services/calls/check-in');

const id = ModalIds.checkInCloseHeadStart;
const ticket = (number: string) =>
  store.dispatch(setNuviState(key('nuvi.session.check_in.ticket.confirmation_number'), number));

/**
 * Names of the calls in the order they were made. The mocks hold on to this one array, so it is
 * emptied in place and not replaced.
 */
const calls: string[] = [];
/** Ends the running call. */
let answer: (failure?: object) => void = () => {};
function record(call: unknown, name: string) {
  // `answer` is overwritten by each call and so settles just the latest one. Calls have to be
  // answered one at a time: for "abort retrieve" the first answer ends the abort, and the retrieve
  // that follows then takes over `answer`.
  jest.mocked(call as () => Promise<unknown>).mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        calls.push(name);
        answer = failure => (failure ? reject(failure) : resolve({}));
      }),
  );
}
// Resolves by itself, unlike the recorded calls, so no test has to answer it.
jest.mocked(refreshSession).mockImplementation(async () => void calls.push('refresh'));
record(clearCurrentTicketSession, 'clear');
record(postCheckInModifyAbort, 'abort');
record(fetchCheckin, 'retrieve');

const Page = () => null;
const Step = () => (
  <>
    <Text>{`Ticket ${useAppSelector(selectConfirmationNumber)}`}</Text>
    <ConfirmationModal id={id} />
  </>
);

let app: ReturnType<typeof renderRouter>;
function open(...routes: ('reservationConfirmation' | 'checkInStart' | 'postCheckInHeadStart')[]) {
  // The layouts of check-in and of changes are the real ones, so what they do on entry and on
  // leaving is tested too. Pages that are mere destinations render nothing.
  app = renderRouter({
    _layout: TestRoot,
    index: Page,
    dashboard: Page,
    '(reservation)/_layout': () => <Stack />,
    '(reservation)/reservationConfirmation': Page,
    '(checkIn)/_layout': CheckInStack,
    '(checkIn)/checkInStart': Step,
    '(postCheckInModify)/_layout': ModifyCheckInStack,
    '(postCheckInModify)/postCheckInHeadStart': Step,
  });
  // One act for each route, so the updates of one page are flushed before the next is opened. The
  // modal comes last, when the step that renders it is there.
  for (const pathname of routes) act(() => navigateTo({ pathname }));
  act(() => showModal(id));
}
/**
 * The async act also lets promises started by the press run on, so the calls that follow are
 * recorded before the test continues.
 */
const press = (label: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name: label })));
const answered = (failure?: object) => act(async () => answer(failure));

beforeEach(() => {
  calls.length = 0;
  jest.spyOn(console, 'error').mockImplementation();
  setInitiatedByDeeplink(false);
  setShouldDismissToDashboard(false);
  ticket('70001');
});

const leave = 'check_in_abandon_modal_exit_cta';
const leaveChange = 'post_checkin_exit_without_modifying_modal_cta1';

// A row holds the name, the routes opened in order, the flags, the button, the expected calls and
// the final page. The second and third rows differ just in the link flag: without it the way out
// is "retrieve" and the confirmation, with it "clear refresh" and the dashboard.
it.each([
  ['from the dashboard', ['checkInStart'], {}, leave, 'clear refresh', '/dashboard'],
  [
    'from the confirmation',
    ['reservationConfirmation', 'checkInStart'],
    {},
    leave,
    'retrieve',
    '/reservationConfirmation',
  ],
  [
    'from a link',
    ['reservationConfirmation', 'checkInStart'],
    { link: true },
    leave,
    'clear refresh',
    '/dashboard',
  ],
  [
    'as a change',
    ['reservationConfirmation', 'postCheckInHeadStart'],
    {},
    leaveChange,
    'abort retrieve',
    '/reservationConfirmation',
  ],
  [
    'as a change after it was done here',
    ['reservationConfirmation', 'postCheckInHeadStart'],
    { done: true },
    leaveChange,
    'clear refresh',
    '/dashboard',
  ],
] as const)(
  'a check-in that was opened %s',
  async (
    _,
    routes,
    { link = false, done = false }: { link?: boolean; done?: boolean },
    button,
    sent,
    end,
  ) => {
    open(...routes);
    setInitiatedByDeeplink(link);
    setShouldDismissToDashboard(done);
    // On its first page nothing is half done.
    expect(isPostOrCheckInStarted(globalState())).toBe(button === leaveChange);
    await press(button);
    // A second press, and a change of mind that comes too late.
    await press(button);
    await press('{close icon}');
    // The modal stays up while the call is pending. That the second press sent nothing shows
    // later, when the joined list must equal `sent` exactly.
    expect(selectModalVisible(globalState())).toBe(id);
    // The refresh is taken out because it needs no answer. "clear refresh" leaves one round, for
    // "clear"; "abort retrieve" takes two, and "retrieve" is the last call only once "abort" has
    // been answered.
    for (const call of sent.replace(' refresh', '').split(' ')) {
      expect(calls.at(-1)).toBe(call);
      await answered();
    }
    expect(calls.join(' ')).toBe(sent);
    expect(app.getPathname()).toBe(end);
    expect(isPostOrCheckInStarted(globalState())).toBe(false);
    expect(selectShouldDismissToDashboard(globalState())).toBe(false);
    // Where they are now, the back key works again.
    const onBack = jest.fn(() => true);
    const stop = onScreenBackPress(onBack);
    DeviceEventEmitter.emit('hardwareBackPress');
    // A handler left behind by the step that swallowed the key would keep this one from being
    // called.
    expect(onBack).toHaveBeenCalled();
    stop();
  },
);

it.each([
  ['of the reservation', 'P1', 'P1'],
  ['of another reservation', 'P0', undefined],
])('begins with the card %s, or with none', (_, entered, kept) => {
  // An entered card is kept only if its reference equals the one of the check-in session, set
  // below: P1 against P1 stays, while P0 against P1 is gone once the step has opened.
  const card = key('nuvi.tovo.ticket.payment.card_details.payment_detail.payment_reference_id');
  store.dispatch(setNuviState(card, entered));
  const own = key('nuvi.session.check_in.available_payment_method.payment_detail.payment_reference_id');
  store.dispatch(setNuviState(own, 'P1'));
  open('checkInStart');
  expect(globalState().getIn(card)).toBe(kept);
});

it('leaves although the server refuses', async () => {
  open('checkInStart');
  await press(leave);
  await answered({ code: 'X', message: 'No' });
  expect(app.getPathname()).toBe('/dashboard');
  // No refresh follows a clear that failed, unlike the way out that succeeds.
  expect(calls).toEqual(['clear']);
});

it('leads home who has waited ten seconds and presses back', async () => {
  store.dispatch(setNuviState(key('nuvi.session.prax.reservation.confirmation_number'), '70001'));
  open('reservationConfirmation', 'checkInStart');
  await press(leave);
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  // Pressed right after leaving, the key changes nothing, so the renter is still on the step.
  pressBack();
  expect(app.getPathname()).toBe('/checkInStart');
  // Moves the clock ahead instead of waiting: the press at 0 ms was held back, the one at 10,000
  // ms gets through.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  // The call is broken off by it, before the page is gone.
  await act(async () => {
    DeviceEventEmitter.emit('hardwareBackPress');
    answer({ code: 'ERR_CANCELED' });
  });
  // Restored before the assertion, so that a failure there doesn't leave later tests with a fixed
  // clock.
  clock.mockRestore();
  expect(app.getPathname()).toBe('/dashboard');
});

it('goes on showing the ticket while its session is cleared', async () => {
  open('checkInStart');
  await press(leave);
  // Empties the number in the store while the clear is still pending; the page has to keep the one
  // it showed before.
  act(() => void ticket(''));
  expect(screen.getByText('Ticket 70001')).toBeTruthy();
  await answered();
});

it('leads home from a step that a link opens without a check-in', () => {
  // Removes the whole check-in session, so the step has to lead away by itself, without any press.
  store.dispatch(setNuviState(key('nuvi.session.check_in'), undefined));
  open('reservationConfirmation', 'postCheckInHeadStart');
  expect(app.getPathname()).toBe('/dashboard');
});
