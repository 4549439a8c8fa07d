/*
 * Drives the hook and the modal together through a real store, with only the profile update
 * mocked. `ask` renders both and then opens the modal, after which the tests type, press a button
 * by its label and look at the text shown, the calls made and the modal left in the store. They
 * cover the check while typing, the failures of the server, putting the question off, and an
 * answer that comes after that.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { fromJS } from 'immutable';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';

import type { State } from '@/client-library';
import { makeStore } from '@/client-library/store/make-store';
import { i18n } from '@/localization';
import { modalsReducer, showModal } from '@/state/app-slices';
import { setGlobalStore } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';

import { DuplicateEmailModal } from './DuplicateEmailModal';
import { useDuplicateEmailModal } from './useDuplicateEmailModal';

const mockUpdate = jest.fn();
jest.mock('@/services/calls/profile', () => ({
  updateDriverInfo: (driver: object) => mockUpdate(driver),
}));

const profile = {
  contact_profile: { phones: [{ phone_number: '7700900123' }] },
  address_profile: { city: 'Leeds', postal: 'LS1 1AA', country_code: 'GB' },
};

let store: ReturnType<typeof makeStore>;
beforeEach(() => {
  mockUpdate.mockReset().mockResolvedValue({});
  // The tests find buttons and messages by these short texts, so each has to differ from the
  // others on screen.
  i18n.install('en_GB', {
    invalid_email_inline_error: 'Invalid',
    duplicate_email_inline_error: 'In use',
    email_required_modal_save_cta: 'Save',
    email_required_modal_remind_cta: 'Later',
    error_generic_title: 'Something went wrong',
  });
  const fill = (state: State, { type }: { type: string }) =>
    type === 'fill' ? state.setIn(key('nuvi.session.prax.profile'), fromJS(profile)) : state;
  store = makeStore({ modal: '' }, [fill, modalsReducer]);
  setGlobalStore(store);
  store.dispatch({ type: 'fill' });
});
const visibleModal = () => selectModalVisible(store.getState());

const showDeals = jest.fn();
/**
 * Joins the hook to the component as a screen would: the two names that differ are mapped by hand,
 * the rest is spread.
 */
function Asking({ next }: { next?: Parameters<typeof useDuplicateEmailModal>[0] }) {
  const { disabledCTA, handleCloseDupeEmailModal, ...modal } = useDuplicateEmailModal(next);
  return (
    <DuplicateEmailModal
      {...modal}
      modalId="dupeEmailDashboard"
      disabled={disabledCTA}
      onDismissModal={() => void handleCloseDupeEmailModal('dupeEmailDashboard')}
    />
  );
}
const ask = (next?: Parameters<typeof useDuplicateEmailModal>[0]) => {
  showDeals.mockClear();
  store.dispatch({ type: 'fill' });
  render(
    <Provider store={store}>
      <Asking next={next} />
    </Provider>,
  );
  act(() => void showModal('dupeEmailDashboard'));
};
const type = (text: string) => fireEvent.changeText(screen.getByTestId('dupeEmailModal'), text);
/**
 * The async `act` waits for the promises that a press sets off, as the form checks its fields
 * asynchronously before it calls the update.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

it('judges the address while it is typed, and saves a good one with the rest of the profile', async () => {
  ask();
  // With an empty address the button counts as disabled, so this press runs `onDisabledPress` and
  // sends nothing.
  await press('Save');
  expect(screen.getByText('Invalid')).toBeTruthy();
  // One letter is already judged invalid, but an emptied field is not, so the message goes away
  // again.
  type('a');
  type('');
  expect(screen.queryByText('Invalid')).toBeNull();
  type('alex@exam');
  expect(screen.getByText('Invalid')).toBeTruthy();
  type('alex@example.com');
  expect(screen.queryByText('Invalid')).toBeNull();
  await press('Save');
  // The phone numbers come from the profile in the store; the address of the profile is not sent.
  expect(mockUpdate.mock.calls).toEqual([
    [{ email: 'alex@example.com', phones: profile.contact_profile.phones }],
  ]);
  expect(visibleModal()).toBe('');
});

it('scrolls as a whole, so that the field finds room above the keyboard', () => {
  ask();
  const scrolling = within(screen.UNSAFE_getByType(ScrollView));
  expect(scrolling.getByTestId('dupeEmailModal')).toBeTruthy();
  expect(scrolling.getByText('Save')).toBeTruthy();
});

// Known codes are shown in the app's own words, never as "E1"; an unknown code shows the server's
// message. A failure with a list is judged by its first entry.
it.each([
  [{ code: 'RNTR72003', message: 'E1' }, 'In use'],
  [{ code: 'PRAX_PROFILE_INDIVIDUAL_DUPLICATE_EMAIL', message: 'E1' }, 'In use'],
  [{ code: 'RNTR00304', message: 'E1' }, 'Invalid'],
  [{ code: 'OTHER', message: 'Not today' }, 'Not today'],
  [{ messages: [{ code: 'RNTR72003', message: 'E1' }] }, 'In use'],
  // After a forced update.
  [null, undefined],
])('stays open after the failure %j, with the text %s', async (failure, text) => {
  ask();
  mockUpdate.mockRejectedValue(failure);
  type('alex@example.com');
  await press('Save');
  expect(visibleModal()).toBe('dupeEmailDashboard');
  if (text) expect(screen.getByText(text)).toBeTruthy();
  // A second call proves that the loading state has ended and that the refused address may be sent
  // again.
  await press('Save');
  expect(mockUpdate).toHaveBeenCalledTimes(2);
});

// Without `next` nothing follows. With it, the DNR error goes before the deals, which are shown
// only when there is no such error.
it.each([
  [undefined, '', 0],
  [{ hasDnrError: true, setShowDealsModal: showDeals }, 'dashboardDnrError', 0],
  [{ hasDnrError: false, setShowDealsModal: showDeals }, '', 1],
])('is put off, and with %j the modal "%s" follows', async (next, modal, deals) => {
  ask(next);
  await press('Later');
  expect(visibleModal()).toBe(modal);
  expect(showDeals).toHaveBeenCalledTimes(deals);
});

it('leaves the next modal alone when the new address is saved after it was put off', async () => {
  let answer = () => {};
  // Keeps the update pending until `answer` is called, so that "Later" can be pressed in between.
  mockUpdate.mockReturnValue(new Promise<void>(resolve => (answer = resolve)));
  ask({ hasDnrError: true });
  type('alex@example.com');
  await press('Save');
  await press('Later');
  // The update succeeds only now, when another modal is visible, and must not hide that one.
  await act(async () => answer());
  expect(visibleModal()).toBe('dashboardDnrError');
});
