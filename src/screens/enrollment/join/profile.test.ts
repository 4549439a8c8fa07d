/*
 * Checks how sendProfile settles when the answer to the request is lost: it asks for the session
 * and compares the loyalty number with the one from before.
 */
import type { Session } from '@/client-library/records';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { createProfile } from '@/services/calls/profile';
import { getCurrentSession } from '@/services/calls/session';
import { sendProfile } from './profile';

jest.mock('@/services/calls/profile', () => ({ createProfile: jest.fn() }));
jest.mock('@/services/calls/session', () => ({ getCurrentSession: jest.fn() }));

/**
 * Without a number the session is logged out and has no profile. Its undefined number differs from
 * an empty one, so only logged_in keeps that guest from counting as joined.
 */
const sessionOf = (loyalty_number?: string) =>
  ({
    tovo: { logged_in: Boolean(loyalty_number) },
    prax: loyalty_number
      ? { profile: { profile: { basic_profile: { loyalty_data: { loyalty_number } } } } }
      : {},
  }) as Session;

// In the third row K1 equals K1 and the error stands; in the fourth K101 differs from K1, so it
// resolves.
it.each<[string, string, string | undefined, boolean]>([
  ['a guest who is a member now', '', 'K101', true],
  ['a guest who still is one', '', undefined, false],
  ['a member who was signed in all along', 'K1', 'K1', false],
  ['a member in whose place somebody new is signed in', 'K1', 'K101', true],
])('after a lost answer, %s: %s, then %s', async (_, before, after, hasJoined) => {
  jest.mocked(createProfile).mockRejectedValueOnce({ alternativeError: TOVOErrorCode.ERR_NETWORK });
  jest.mocked(getCurrentSession).mockResolvedValue(sessionOf(after));
  // No individual_id is given, so the request goes through createProfile, the call that was made
  // to fail.
  const joining = sendProfile({ email: 'robin@example.com', password: 'Secret123' }, before);
  await (hasJoined ? expect(joining).resolves.toBeUndefined() : expect(joining).rejects.toBeTruthy());
});
