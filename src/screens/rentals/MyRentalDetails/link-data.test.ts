/*
 * Checks when readLinkData gives the last link for a rental and when it gives nothing. Each row
 * puts a link in the store, names how the screen was opened and says whether the two belong
 * together.
 */
import { setDeeplinkP1, setDeeplinkPath, setDeeplinkToken } from '@/state/slices/account';
import '@/state/store';
import { readLinkData } from './link-data';

/**
 * The empty number stands for a route that named no rental.
 */
const opened = { ticketNumber: '', isFromDeeplink: false };
const fromList = { ticketNumber: 'RA5', isFromDeeplink: false };
const fromLookup = { ticketNumber: 'RA5', isFromDeeplink: true };

test.each([
  ['the link to this rental', 'T-RA5', 'rental-details', opened, false, true],
  [
    'the link to this rental, but it was opened from a list',
    'T-RA5',
    'rental-details',
    fromList,
    false,
    false,
  ],
  ['the link to the rentals', 'T-RA5', 'unauth-lookup', fromLookup, false, true],
  ['the link to the rentals, which is over', 'T-RA5', 'unauth-lookup', fromList, false, false],
  ['a link to something else', 'T-70001', 'checkin', opened, false, false],
  ['no link', '', 'rental-details', opened, false, false],
  ['a link that proves nothing', 'T-RA5', 'rental-details', opened, true, false],
])('After %s', (_, token, path, opening, shouldConfirmIdentity, belongs) => {
  // Each row sets all three values, so nothing of the row before remains in the shared store.
  setDeeplinkToken(token);
  setDeeplinkPath(path);
  setDeeplinkP1('1');
  expect(readLinkData({ shouldConfirmIdentity }, opening)).toEqual(
    belongs ? { token, path, p1: '1' } : undefined,
  );
});
