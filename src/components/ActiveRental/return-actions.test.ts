/** @jest-environment node */
import type { ServiceMessage } from '@/client-library/records';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { deleteNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { getSavedRentalDetail, setSavedRentalDetails } from '@/foundation/saved-rentals';
import { callUnderLoader } from '@/hooks/testing';
import { fakeRouter } from '@/navigation/testing';
import { validateDeeplink } from '@/services/calls/content';
import { getCurrentTrips } from '@/services/calls/trips';
import { invalidateUserSession, loginService, logout } from '@/services/calls/session';
import {
  getCurrentTripTicket,
  modifyReturnDiscard,
  searchByRentalAgreementNumber,
} from '@/services/calls/booking';
import { clearSavedRental } from '@/services/session';
import { isCMStarted, selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import { selectCurrentSummaries } from '@/state/selectors/active-rental';
import { selectLookUpRental } from '@/state/selectors/profile-session';
import { selectActiveRental } from '@/state/selectors/trips';
import { setCMFlowStart } from '@/state/slices/account';
import { handleConfirmReturnClicked } from './confirm-return';
import { handleModifyReturnClicked } from './modify-return';

// The alert does nothing here, so the row that needs a newer app ends with neither a screen nor a
// modal.
jest.mock('@/services/forced-update', () => ({ ForcedUpdateAlert: () => {} }));

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
// The sandbox and the store outlive a single test, so the flag and the kept rentals are put back
// here. A flag left at true by a row that reached `modifyMyReturn` could fail the next row, which
// expects a refusal.
beforeEach(() => {
  sandbox.reset();
  setCMFlowStart(false);
  setSavedRentalDetails([]);
});
afterAll(() => sandbox.close());

/** Presses a button of the card. Gives what the user sees then: another screen, else a modal with its message. */
async function press(
  handle: typeof handleConfirmReturnClicked,
  ticketNumber: string,
  rental = selectActiveRental(ticketNumber)(globalState()),
) {
  // Both are emptied first, so that what is read at the end comes from this press and not from an
  // earlier one in the same test.
  fakeRouter.ways = [];
  hideModal();
  await handle({
    rental,
    isFromDeeplink: false,
    underLoader: callUnderLoader(),
    returnConfirmedModal: 'dashboardReturnConfirmedModal',
  });
  // The road to the server tells of a missing network a moment later.
  await new Promise(resolve => setTimeout(resolve, 150));
  const modal = selectModalVisible(globalState());
  // A screen wins over a modal. The filter drops an empty part: a modal without a text gives its
  // id alone, as in 'extendRentalModal', and with neither modal nor text the result is an empty
  // string.
  return fakeRouter.ways[0] ?? [modal, selectModalText(globalState())].filter(Boolean).join(': ');
}

describe("A member's return", () => {
  const signIn = async (name: string) => {
    await loginService({
      username: `${name}@example.com`,
      password: 'Secret123',
      remember_credentials: false,
    });
    // `press` picks the rental out of the state by its ticket number, so the trips have to be
    // there before the first press.
    await getCurrentTrips();
  };
  // The guests' tests need a session without a member. `press` sets `isFromDeeplink` to false, so
  // `isMembersRental` depends on the member alone.
  afterEach(() => logout(true));

  const listConfirmed = () =>
    selectCurrentSummaries(globalState())
      .filter(trip => trip.rental_return_confirmed)
      .map(trip => trip.rental_agreement_number);

  // Gives a function, so that a row of the table can name the refusal without planning it yet.
  // Both methods are planned, so that reading the ticket and posting to it are refused alike.
  const refuse = (code: string) => async () => {
    const message: ServiceMessage = { code, message: 'No', priority: 'ERROR', display_as: 'alert' };
    for (const method of ['GET', 'POST'] as const) {
      await sandbox.plan({ method, path: 'rentalTicket/*', messages: [message] });
    }
  };

  // Planned for the confirming call alone. The press on the other button in the same row isn't
  // touched by it and still ends at `modifyMyReturn`.
  const loseAnswer = () =>
    sandbox.plan({ method: 'POST', path: 'rentalTicket/confirm', drop: true, apply: true });

  // Each row drives both buttons against the same obstacle. The fourth sets them apart: its code
  // leads to `extendRentalModal` from the modify button, through `offerCall`, but to the plain
  // error from the confirm button.
  test.each<[what: string, prepare: () => Promise<unknown>, onConfirm: string, onModify: string]>([
    ['has no obstacle', async () => {}, 'dashboardReturnConfirmedModal', 'modifyMyReturn'],
    ['counts although its answer is lost', loseAnswer, 'dashboardReturnConfirmedModal', 'modifyMyReturn'],
    ['is refused', refuse('NO'), 'defaultError: No', 'defaultError: No'],
    ['is a matter for a call', refuse('ZOMQPV00150'), 'defaultError: No', 'extendRentalModal'],
    ['gets no answer', () => sandbox.cutLine(), 'networkErrorModal', 'networkErrorModal'],
    ['needs a newer app', refuse('410'), '', ''],
  ])('%s', async (_, prepare, onConfirm, onModify) => {
    await signIn('ann');
    // The obstacle comes after signing in. With the line cut any earlier, neither the login nor
    // the trips would arrive.
    await prepare();
    expect(await press(handleModifyReturnClicked, 'RA1')).toBe(onModify);
    // The flag is set in the step that `modifyUnderLoader` returns for the way to the next screen,
    // so a refusal leaves it false.
    expect(isCMStarted(globalState())).toBe(onModify === 'modifyMyReturn');
    expect(await press(handleConfirmReturnClicked, 'RA1')).toBe(onConfirm);
    expect(listConfirmed()).toEqual(onConfirm === 'dashboardReturnConfirmedModal' ? ['RA1'] : []);
  });

  test('stays its own when a link has opened the ticket of another rental', async () => {
    await signIn('ann');
    // Taken before the ticket of RA2 is opened, like a card that is already on the screen, and
    // handed to `press` so that it isn't read anew.
    const shown = selectActiveRental('RA1')(globalState());
    await getCurrentTripTicket('RA2', true);
    expect(await press(handleConfirmReturnClicked, 'RA1', shown)).toBe('dashboardReturnConfirmedModal');
    // The trips are loaded again, so that the check rests on the server's list: RA1 is confirmed
    // and RA2 is not.
    await getCurrentTrips();
    expect(listConfirmed()).toEqual(['RA1']);
  });

  test('opens once the change that was given up is over, also on a slow line', async () => {
    await signIn('ann');
    await press(handleModifyReturnClicked, 'RA1');
    // The clearing takes 600 ms, well beyond the 150 ms that `press` waits at its end. So
    // `isGivenUp` turns true because the opening waited for the clearing, not because of that
    // pause.
    await sandbox.plan({ method: 'POST', path: 'rentalTicket/session/clear', delayMs: 600 });
    let isGivenUp = false;
    void modifyReturnDiscard().then(() => (isGivenUp = true));
    // Without a ticket in the state `isTicketOpen` says no, and the press has to ask the server
    // again while the clearing is still on its way.
    globalDispatch(deleteNuviState(key('nuvi.session.rental.ticket')));
    expect(await press(handleModifyReturnClicked, 'RA1')).toBe('modifyMyReturn');
    // Overtaken on the way, it would close the rental that has just been opened.
    expect(isGivenUp).toBe(true);
  });

  test('is changed without a wait for the branch that the ticket brings along', async () => {
    await signIn('ann');
    // The log already holds the login and the trips. Only what comes after this length belongs to
    // the press.
    const before = (await sandbox.log()).length;
    await press(handleModifyReturnClicked, 'RA1');
    expect((await sandbox.log()).slice(before)).toHaveLength(1);
  });

  test('that is known to be changed by phone only asks nobody', async () => {
    await signIn('fay');
    const before = (await sandbox.log()).length;
    // `shouldShowExtendRentalModal` ends the action before a loader starts, so the log keeps its
    // length.
    expect(await press(handleModifyReturnClicked, 'RA3')).toBe('extendRentalModal');
    expect(await sandbox.log()).toHaveLength(before);
  });
});

describe("A guest's return", () => {
  const ann = { confirmationNumber: 'RA5', firstName: 'Ann', lastName: 'Lee' };
  const link = { path: 'modify-rental', p1: '' };
  // `navigateToConfirmIdentity` writes its `isModifying` at the end: 'false' from the confirm
  // button, 'true' from the modify button.
  const askWho = 'confirmIdentity?ticketNumber=RA5&confirmModifyFlow=';
  beforeEach(async () => {
    clearSavedRental();
    await searchByRentalAgreementNumber({ trip_identifier: 'RA5', first_name: 'Ann', last_name: 'Lee' });
  });

  // The last column is the token that is kept after the first press. A good one stays, and a
  // missing one stays missing.
  test.each([
    [
      'by a link that is good',
      { ...ann, ...link, token: 'T-RA5' },
      'dashboardReturnConfirmedModal',
      'modifyMyReturn',
      'T-RA5',
    ],
    ['by one that is not', { ...ann, ...link, token: 'bad' }, `${askWho}false`, `${askWho}true`, ''],
    ['without a link', ann, `${askWho}false`, `${askWho}true`, undefined],
  ])('that was opened %s', async (_, saved, onConfirm, onModify, token) => {
    setSavedRentalDetails([saved]);
    expect(await press(handleConfirmReturnClicked, 'RA5')).toBe(onConfirm);
    expect(getSavedRentalDetail()).toMatchObject(ann);
    expect(getSavedRentalDetail()?.token).toBe(token);

    // Saved again because the first press can change the kept token. Otherwise the second press
    // would start from what the first one left.
    setSavedRentalDetails([saved]);
    expect(await press(handleModifyReturnClicked, 'RA5')).toBe(onModify);
  });

  test('can be confirmed by a new link when the session of the first one is over', async () => {
    await validateDeeplink({ ...link, token: 'T-RA5' });
    const shown = selectActiveRental('RA5')(globalState());
    expect(shown.hasTicket).toBe(true);
    // Now `shown` still says that there is a ticket, while the session that held it is over.
    await invalidateUserSession();
    expect(await press(handleConfirmReturnClicked, 'RA5', shown)).toBe(`${askWho}false`);
    // The rental that was looked up has to outlast the session, with its masked address. If it
    // were lost, this would be undefined.
    expect(selectLookUpRental('RA5')(globalState())?.renter.email_address).toBe('a•••@example.com');
  });
});
