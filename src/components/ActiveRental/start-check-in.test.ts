/** @jest-environment node */
import { startSandbox } from '@/client-library/testing';
import { hideModal } from '@/state/app-slices';
import { ModalIds } from '@/foundation/constants';
import { globalState } from '@/state/global-store';
import { callUnderLoader } from '@/hooks/testing';
import { fakeRouter } from '@/navigation/testing';
import { loginService, logout } from '@/services/calls/session';
import '@/state/store';
import { selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import { navigateToCheckIn } from './start-check-in';

// Texts come back as their keys, so the table can expect a key whatever the language.
jest.mock('@/localization', () => ({ tx: (key: string) => key }));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox();
  sandbox.reset();
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});
afterAll(() => sandbox.close());

const alice = { username: 'alice@example.com', password: 'Secret123', remember_credentials: false };
/**
 * What is seen when the default error opens, up to the text of the modal.
 */
const refused = `${ModalIds.defaultError}: `;

// In the second row `asDriver` sends the name from the member's profile instead of Bob Lee. The
// last names don't match, and `navigateToCheckIn` swaps the server's message for its own.
test.each([
  ['A member', '70031', 'Alice Jones', true, 'checkInStart'],
  // Members check in for themselves only.
  ['A member', '70032', 'Bob Lee', true, `${refused}confirm_modify_deeplink_account_mismatch_message`],
  ['A guest', '70001', 'Ann Lee', false, 'checkInStart'],
  ['A guest who is checked in', '70010', 'Ann Lee', false, 'checkInCompleted'],
  ['A guest whose trip is gone', '70093', 'Ann Lee', false, refused],
])('%s with trip %s of %s', async (_, confirmationNumber, name, isMember, seen) => {
  if (isMember) await loginService(alice);
  hideModal();
  const [firstName = '', lastName = ''] = name.split(' ');
  await navigateToCheckIn({ confirmationNumber, firstName, lastName }, callUnderLoader());
  const state = globalState();
  const modal = selectModalVisible(state);
  const [way] = fakeRouter.ways;
  // Only a part is compared, because a way can carry parameters such as `shouldTrackState`, and
  // the last row leaves the text of the error open.
  expect(way ?? `${modal}: ${selectModalText(state)}`).toContain(seen);
  // Whoever gets to a screen must not find an error on top of it.
  if (way) expect(modal).toBe('');
  if (isMember) await logout(true);
});
