/*
 * Checks how an unfinished change of a return and an unfinished check-in are given up, on the real
 * store but with the server calls and the session module mocked. Each test fills the state through
 * setters, runs the flow and reads the state back. The two flows take a refusal differently: the
 * new return is forgotten before the server is asked, the check-in only after it has agreed.
 */
import type { CardDetailsAnswer } from '@/client-library/records';
import { setNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { modifyReturnDiscard } from '../calls/booking';
import '@/state/store';
import {
  isCheckInStartedWithDeeplink,
  isCMStarted,
  selectBlockModifyCancel,
  selectIsModifyReturn,
  selectNewReturnDate,
  selectNewReturnTime,
} from '@/state/selectors/app-ui';
import {
  setBlockModifyCancel,
  setCMFlowStart,
  setInitiatedByDeeplink,
  setIsModifyReturn,
  setNewReturnDate,
  setNewReturnTime,
} from '@/state/slices/account';
import { clearCurrentTicketSession } from '../calls/check-in';
import { refreshSession } from '../session';
import { clearCheckInSession, resetConfirmModify } from './unfinished-flows';

jest.mock('../calls/booking');
jest.mock('../calls/check-in');
jest.mock('../session');

test('the change of a return ends before the server answers, and the caller hears of a refusal', async () => {
  setNewReturnDate('2030-05-01');
  setNewReturnTime('10:00');
  setIsModifyReturn(true);
  setCMFlowStart(true);
  // As after a forced update.
  jest.mocked(modifyReturnDiscard).mockRejectedValueOnce(null);

  // Not awaited yet: the setters run synchronously, before the first await inside, so the state
  // can be read while the refusal is still pending. Awaiting here would throw before the state was
  // looked at.
  const ended = resetConfirmModify();
  const left = [selectNewReturnDate, selectNewReturnTime, selectIsModifyReturn, isCMStarted];
  expect(left.map(select => select(globalState()))).toEqual(['', '', false, false]);
  await expect(ended).rejects.toBeNull();
});

test.each([
  ['a guest', {}, undefined, 'cleared', 1],
  ['a member', { logged_in: true }, undefined, 'cleared', 0],
  ['a guest whom the server refuses', {}, { code: 'X', message: 'No' }, 'kept', 0],
] as const)('the check-in of %s', async (_, session, refusal, outcome, refreshes) => {
  // Calls add up from row to row otherwise: the one refresh of the first guest would still count
  // for the member, who expects none.
  jest.mocked(refreshSession).mockClear();
  const card = key('nuvi.tovo.ticket.payment.card_details');
  globalDispatch(setNuviState(key('nuvi.session.tovo'), session));
  globalDispatch(setNuviState(card, { vri_failed: true } as CardDetailsAnswer));
  setInitiatedByDeeplink(true);
  setBlockModifyCancel('70010');
  if (refusal) jest.mocked(clearCurrentTicketSession).mockRejectedValueOnce(refusal);

  await clearCheckInSession().catch(failure => expect(failure).toBe(refusal));
  const state = globalState();
  const left = [
    isCheckInStartedWithDeeplink(state),
    selectBlockModifyCancel(state) !== '',
    state.hasIn([...card, 'vri_failed']),
  ];
  // The three marks stand or fall together: all true when kept, all false when cleared, so a
  // half-forgotten check-in fails in either case.
  expect(left).toEqual(left.map(() => outcome === 'kept'));
  expect(refreshSession).toHaveBeenCalledTimes(refreshes);
});
