/*
 * Checks that renewing a password changes only credentials that are already stored, and that a
 * typed name replaces the old one.
 */
import { clearStoredCredentials, getStoredCredentials, setStoredCredentials } from '@/foundation/storage';
import { renewRememberedPassword } from './remembered-credentials';

/**
 * Parsing the text 'null' gives null, so an empty storage can be told from a stored object.
 */
const stored = () => JSON.parse(getStoredCredentials() ?? 'null');

it('keeps the name beside the new password unless another one was typed, and remembers nobody new', () => {
  clearStoredCredentials();
  renewRememberedPassword('new', 'K1');
  expect(stored()).toBeNull();
  setStoredCredentials({ username: 'K1', password: 'old' });
  renewRememberedPassword('new');
  expect(stored()).toEqual({ username: 'K1', password: 'new' });
  renewRememberedPassword('newer', 'ann@example.com');
  expect(stored()).toEqual({ username: 'ann@example.com', password: 'newer' });
});
