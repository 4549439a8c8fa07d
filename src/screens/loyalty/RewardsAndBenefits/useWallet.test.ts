/*
 * Checks what a press on the wallet button leads to: the pass opens, an error modal appears, or
 * nothing happens. The service call and the links are mocked, while the modal state runs through a
 * real reducer, so the tests read the modal that a user would see.
 */
import { renderHook } from '@testing-library/react-native';

import { makeStore } from '@/client-library/store/make-store';
import { canOpenLink, openLink } from '@/platform/links';
import { getWalletLoyaltyCard } from '@/services/calls/content';
import { modalsReducer } from '@/state/app-slices';
import { globalState, setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useWallet } from './useWallet';

jest.mock('@/services/calls/content');
jest.mock('@/platform/links');

const PASS = 'https://wallet.example/K1';
const visibleModal = () => selectModalVisible(globalState());

beforeEach(() => {
  // Drops the answers set by the case before, which would otherwise carry over.
  jest.resetAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  // A new store for each case, so no modal is left over from the last one.
  setGlobalStore(makeStore({ modal: '' }, [modalsReducer]));
});

async function press(card: { saveToWalletUrl?: string }) {
  let modalMeanwhile: string | undefined;
  jest.mocked(getWalletLoyaltyCard).mockImplementation((async () => {
    // Read while the card is being fetched, the only moment at which the loader can be observed.
    modalMeanwhile = visibleModal();
    return card;
  }) as unknown as typeof getWalletLoyaltyCard);
  await renderHook(useWallet).result.current.onAddToWalletPress();
  // The link is opened by a follow-up step that the press may not wait for; this lets pending
  // promises settle first.
  await new Promise(resolve => setImmediate(resolve));
  expect(modalMeanwhile).toBe('loadingModal');
}

it.each([
  ['opens the pass', { saveToWalletUrl: PASS }, true, undefined, [[PASS]], ''],
  ['says that the phone has no wallet', { saveToWalletUrl: PASS }, false, undefined, [], 'defaultError'],
  ['says that the wallet fails', { saveToWalletUrl: PASS }, true, new Error('No'), [[PASS]], 'defaultError'],
  ['opens nothing without a pass', {}, true, undefined, [], ''],
])('%s, once the card has loaded', async (_, card, canOpen, failure, opened, modal) => {
  jest.mocked(canOpenLink).mockResolvedValue(canOpen);
  if (failure) jest.mocked(openLink).mockRejectedValue(failure);
  await press(card);
  expect(jest.mocked(openLink).mock.calls).toEqual(opened);
  expect(visibleModal()).toBe(modal);
});

// The request itself fails here, so openWallet is never reached and the error modal comes from the
// loader hook.
it('tells of a refusal', async () => {
  const refusal = { code: 'A1', message: 'No card' };
  jest.mocked(getWalletLoyaltyCard).mockRejectedValue(refusal);
  await renderHook(useWallet).result.current.onAddToWalletPress();
  expect(visibleModal()).toBe('defaultError');
});
