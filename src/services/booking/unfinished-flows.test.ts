import { globalState } from '@/state/global-store';
import { modifyReturnDiscard } from '../calls/booking';
import '@/state/store';
import {
  isCMStarted,
  selectIsModifyReturn,
  selectNewReturnDate,
  selectNewReturnTime,
} from '@/state/selectors/app-ui';
import {
  setCMFlowStart,
  setIsModifyReturn,
  setNewReturnDate,
  setNewReturnTime,
} from '@/state/slices/account';
import { resetConfirmModify } from './unfinished-flows';

jest.mock('../calls/booking');

test('the change of a return ends also when the server refuses, and the caller hears of that', async () => {
  setNewReturnDate('2030-05-01');
  setNewReturnTime('10:00');
  setIsModifyReturn(true);
  setCMFlowStart(true);
  // As after a forced update.
  jest.mocked(modifyReturnDiscard).mockRejectedValueOnce(null);

  await expect(resetConfirmModify()).rejects.toBeNull();
  const left = [selectNewReturnDate, selectNewReturnTime, selectIsModifyReturn, isCMStarted];
  expect(left.map(select => select(globalState()))).toEqual(['', '', false, false]);
});
