/*
 * Runs the button, the permission check, the scanner and its help prompt together on one small
 * page. The camera module is replaced by a fake that keeps the scan listener, so a test can play
 * the camera by calling `see`, and time moves through fake timers. Every test starts closed, with
 * the camera granted, a fresh store and emptied records.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/client-library/store/make-store';
import { setPreferredLocale } from '@/foundation/preferred-locale';
import { fakeRouter } from '@/navigation/testing';
import { pressBack } from '@/platform/back-press/listeners';
import type { ScanListener } from '@/platform/camera-view';
import { getPermission, requestPermission } from '@/platform/permissions';
import { modalsReducer } from '@/state/app-slices';
import { globalState, setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { sampleLicenses } from '../../../sandbox/phone/barcode';
import { DriversLicenseScannerModal, ScanDLButton, useLicenceScanner } from '.';

/**
 * The listener of the running scan, null while none runs. Jest lets a hoisted mock factory use
 * outer variables if their names begin with "mock".
 */
let mockSee: ScanListener | null;
/**
 * Light and release calls in the order they came.
 */
const mockCalls: string[] = [];
jest.mock('@/platform/camera-view', () => ({
  CameraView: () => null,
  startScanning: async (listener: ScanListener) => {
    mockSee = listener;
  },
  stopScanning: async () => {
    mockSee = null;
  },
  setCameraLight: async (isOn: boolean) => void mockCalls.push(`light ${isOn}`),
  releaseCamera: async () => void mockCalls.push('release'),
}));
// Puts in the real listener registry, the module that `pressBack` comes from, so `pressBack()`
// reaches the scanner as the Back key would.
jest.mock('@/platform/back-press', () => ({
  onBackPress: jest.requireActual<{ addBackPressListener: unknown }>('@/platform/back-press/listeners')
    .addBackPressListener,
}));
jest.mock('@/platform/permissions');
// Texts appear as their keys, which is how the tests find the buttons.
jest.mock('@/localization', () => ({ tx: (key: string) => key, txWithComponents: (key: string) => key }));

/**
 * Licence numbers as the page received them. Emptied in place, because the page's callback pushes
 * to this very array.
 */
const read: (string | undefined)[] = [];
function Page() {
  const { scan, scannerModalControl } = useLicenceScanner(({ licenseNumber }) => read.push(licenseNumber));
  return (
    <>
      <ScanDLButton onPress={scan} />
      <DriversLicenseScannerModal {...scannerModalControl} />
    </>
  );
}

const permission = (status: 'granted' | 'denied') => ({ status, canAskAgain: true });
/**
 * The sample whose licence number reads as PAT1NL.
 */
const licence = { type: 'PDF417', data: sampleLicenses.NY };

const isOpen = () => screen.queryByTestId('dlScanner') !== null;
const shownModal = () => selectModalVisible(globalState());
/**
 * The async `act` lets the permission promises settle, so the scanner is open or refused by the
 * next line.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
/**
 * Does nothing when no scan is running.
 */
const see: ScanListener = codes => act(() => mockSee?.(codes));
const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

let leaveOrReturn: (isFocused: boolean) => void;
beforeEach(() => {
  // Takes off the `console.error` spies of earlier tests.
  jest.restoreAllMocks();
  jest.useFakeTimers();
  jest.mocked(getPermission).mockResolvedValue(permission('granted'));
  // `ScanDLButton` renders nothing outside its regions, and then there would be nothing to press.
  setPreferredLocale({ regionCode: 'US' });
  mockCalls.length = 0;
  read.length = 0;

  // The provider and the global state share one store, so `shownModal` sees the same modal as the
  // components.
  const store = makeStore({ modal: '' }, [modalsReducer]);
  setGlobalStore(store);
  const page = () => (
    <Provider store={store}>
      <Page />
    </Provider>
  );
  render(page());
  // The fake focus is a plain flag that tells nobody of a change, hence the new render. `page()`
  // builds a new element, as React may skip one that is identical to the last.
  leaveOrReturn = isFocused => {
    fakeRouter.isFocused = isFocused;
    screen.rerender(page());
  };
});

it('hands over the first licence that it sees, once', async () => {
  await press('scan_dl_cta');
  // In turn: no code at all, a wrong type, a licence that comes second where the scanner looks at
  // the first code, and a boarding pass, which parses to a single field.
  const noLicences = [
    [],
    [{ type: 'QR', data: licence.data }],
    [{ type: 'QR', data: '' }, licence],
    [{ type: 'PDF417', data: 'M1LEE/PAT  E7F2K9Q LHRJFKKV 0123' }],
  ];
  noLicences.forEach(see);
  expect([isOpen(), read]).toEqual([true, []]);

  // Kept aside because closing sets `mockSee` to null. Both calls fall within one `act`, before
  // the scan is stopped, so it is the `isTaken` flag that drops the second.
  const listener = mockSee;
  act(() => {
    listener?.([{ ...licence, type: 'org.iso.PDF417' }]);
    listener?.([licence]);
  });
  expect([isOpen(), read, mockSee]).toEqual([false, ['PAT1NL'], null]);

  // Opening again starts a new scan with a new flag, so the same licence counts again.
  await press('scan_dl_cta');
  see([licence]);
  expect(read).toEqual(['PAT1NL', 'PAT1NL']);
});

it('closes at a barcode without text, and tells only the log', async () => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  await press('scan_dl_cta');
  // The type is accepted but parsing yields nothing, so the scanner closes and `useLicenceScanner`
  // logs instead of calling the page.
  see([{ type: 'PDF417', data: '' }]);
  expect([isOpen(), read, log.mock.calls.length]).toEqual([false, [], 1]);
});

it('offers help once for each opening', async () => {
  await press('scan_dl_cta');
  // One millisecond short of the 7000 after which help appears.
  wait(6999);
  expect(shownModal()).toBe('');
  wait(1);
  expect(shownModal()).toBe('troubleScanningDL');

  await press('standard_continue_cta');
  // Longer than the first wait, yet no second offer comes, since the scanner has stayed visible
  // throughout.
  wait(10_000);
  expect([isOpen(), shownModal()]).toEqual([true, '']);

  // Closing and reopening starts the 7000 afresh. Cancelling then closes the scanner and takes the
  // help with it.
  act(() => void pressBack());
  await press('scan_dl_cta');
  wait(7000);
  await press('standard_cancel_button_title');
  expect([isOpen(), shownModal()]).toEqual([false, '']);
});

// An absent `answer` makes the request throw. That case opens nothing and prompts nothing, unlike
// a refusal.
it.each([
  { known: 'granted', answer: undefined, opens: true, prompt: '' },
  { known: 'denied', answer: 'granted', opens: true, prompt: '' },
  { known: 'denied', answer: 'denied', opens: false, prompt: 'enableCameraPermission' },
  { known: 'denied', answer: undefined, opens: false, prompt: '' },
] as const)(
  'with the camera $known, then $answer, opens: $opens',
  async ({ known, answer, opens, prompt }) => {
    const log = jest.spyOn(console, 'error').mockReturnValue();
    jest.mocked(getPermission).mockResolvedValue(permission(known));
    jest.mocked(requestPermission).mockImplementation(async () => {
      if (!answer) throw new Error('no camera');
      return permission(answer);
    });
    await press('scan_dl_cta');
    expect([isOpen(), shownModal()]).toEqual([opens, prompt]);
    // One log entry for the request that threw, none for a plain refusal.
    expect(log.mock.calls).toHaveLength(known === 'denied' && !answer ? 1 : 0);
  },
);

it('leaves no camera or light on', async () => {
  await press('scan_dl_cta');
  await act(async () => fireEvent.press(screen.getByRole('switch')));
  // Losing focus ends the scan but keeps the hook mounted, so the switch is still on after the
  // return.
  leaveOrReturn(false);
  expect([isOpen(), mockSee]).toEqual([false, null]);

  leaveOrReturn(true);
  expect(screen.getByRole('switch', { checked: true })).toBeTruthy();
  await act(async () => screen.unmount());
  // The order matters: the light goes off first, and the camera is released once that is done.
  expect([mockSee, mockCalls]).toEqual([null, ['light true', 'light false', 'release']]);
});
