import { makeStore } from '@/client-library/store/make-store';
import { clearBackgroundedTimeStamp, setBackgroundedTimeStamp } from '@/foundation/preferences';
import { setGlobalStore } from '@/state/global-store';
import { profileTimeoutReducer, setRenderConfirmPassword } from '@/state/slices/account';
import { isProfileLocked } from './profile-lock';

beforeEach(() => {
  setGlobalStore(makeStore({ profile: { renderConfirmPassword: false } }, [profileTimeoutReducer]));
  jest.useFakeTimers({ now: new Date('2025-06-10T12:00:00.700') });
});
afterEach(() => {
  jest.useRealTimers();
  clearBackgroundedTimeStamp();
});

it.each([
  ['five minutes away', new Date('2025-06-10T11:55:00').toString(), true],
  ['just less', new Date('2025-06-10T11:55:01').toString(), false],
  ['the clock set back meanwhile', new Date('2025-06-10T12:00:01').toString(), true],
  ['never away', '', false],
  ['a time that nobody can read', 'yesterday', false],
])('after a restart the time alone locks: %s', (_, leftAt, isLocked) => {
  setBackgroundedTimeStamp(leftAt);
  expect(isProfileLocked()).toBe(isLocked);
});

it('stays locked until the member has signed in again', () => {
  setRenderConfirmPassword(true);
  expect(isProfileLocked()).toBe(true);
  setRenderConfirmPassword(false);
  expect(isProfileLocked()).toBe(false);
});
