/** @jest-environment node */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { fetchCheckin } from '@/services/calls/booking';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { noteUnreadChange } from '@/state/session-gate';
import { PostCheckInModals } from './PostCheckInModals';
import { usePostCheckInModifyCancel } from './usePostCheckInModifyCancel';

// Texts become their keys, so buttons can be found by key; the rest of the module stays real, as
// the modify modal also needs `txWithComponents`.
jest.mock('@/localization', () => ({ ...jest.requireActual('@/localization'), tx: (key: string) => key }));

/**
 * One sandbox serves all rows and is reset before each, so a delay planned in one does not reach
 * the next.
 */
let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());
beforeEach(() => sandbox.reset());

/**
 * Joins the hook to the modals as a screen does, so that `busyQuestion` really changes with a
 * press.
 */
const Page = () => <PostCheckInModals {...usePostCheckInModifyCancel()} />;

it.each([
  ['postCheckInCancel', 'post_checkin_cancel_modal'],
  ['postCheckInModify', 'post_checkin_modify_modal'],
] as const)('"%s" can be closed until it is answered with yes, and after a long wait', async (id, texts) => {
  await fetchCheckin({ confirmation_number: '70010', first_name: 'Ann', last_name: 'Lee' });
  render(<Page />, { wrapper });
  const ask = () => act(() => showModal(id));
  const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
  const visible = () => selectModalVisible(globalState());

  for (const no of ['{close icon}', `${texts}_cta2`]) {
    ask();
    press(no);
    expect(visible()).toBe('');
  }
  // The ticket has to be opened again first.
  noteUnreadChange();
  // With a minute's delay, the question is still busy when the next presses come.
  await sandbox.plan({ method: 'GET', path: 'ticket/retrieve', delayMs: 60_000 });
  ask();
  press(`${texts}_cta1`);
  for (const no of ['{close icon}', `${texts}_cta2`]) press(no);
  expect(visible()).toBe(id);
  // The argument is worked out while the spy still calls through, so the clock stands at the real
  // time plus ten seconds. The back press then counts as one after a long wait, without the test
  // waiting.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  clock.mockRestore();
  expect(visible()).toBe('');
});
