import { globalState } from '@/foundation/global-store';
import { modifyReturnDiscard } from '@/foundation/services/booking';
import '@/foundation/store';
import {
  isCMStarted,
  selectIsModifyReturn,
  selectNewReturnDate,
  selectNewReturnTime,
} from '../selectors/app-ui';
import { setCMFlowStart, setIsModifyReturn, setNewReturnDate, setNewReturnTime } from '../slices/account';
import { resetConfirmModify } from './unfinished-flows';

jest.mock('@/foundation/services/booking');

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
