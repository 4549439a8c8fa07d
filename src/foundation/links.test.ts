/*
 * Checks how addresses are handed to the phone and which loyalty page a user gets, with spies in
 * place of the phone's link and alert calls. The module remembers the last address and its time
 * across tests, so the tests use different addresses; a repeated one could be dropped as a double
 * press.
 */
import { getLocales } from 'expo-localization';
import { Alert, Linking } from 'react-native';
import { i18n } from '@/localization';
import { dialNumber, getKPlusLink, openUrl } from './links';

const canOpen = jest.spyOn(Linking, 'canOpenURL');
const open = jest.spyOn(Linking, 'openURL');
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const log = jest.spyOn(console, 'log').mockImplementation();

// Clearing forgets the calls but keeps the answers, so both are set again after a test that made
// them refuse or fail.
beforeEach(() => {
  jest.clearAllMocks();
  canOpen.mockResolvedValue(true);
  open.mockResolvedValue(true);
});

test('hands an address to the phone', async () => {
  await dialNumber('+44 20')();
  expect(open).toHaveBeenCalledWith('tel:+44 20');
  expect(log.mock.calls[0]?.slice(2)).toEqual(['open:', '"tel:+44 20"']);
  expect(alert).not.toHaveBeenCalled();
});

test('opens an address once for a double press, and again later', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  // The press at 10,300 comes 300 ms after the first and is dropped; the one at 12,000 is 2,000 ms
  // after it, beyond the limit of 1,000.
  for (const time of [10_000, 10_300, 12_000]) {
    now.mockReturnValue(time);
    await openUrl('geo:1,2');
  }
  now.mockRestore();
  expect(open).toHaveBeenCalledTimes(2);
});

test('says so when no app can open it', async () => {
  i18n.install('en_GB', { error_generic_title: 'Something went wrong' });
  canOpen.mockResolvedValue(false);
  await openUrl('odd:1');
  // The same address again at once, yet not taken for a double press: a refusal forgets the
  // address, so the second dialog appears.
  await openUrl('odd:1', 'No map');
  expect(alert.mock.calls.map(([title, message]) => [title, message])).toEqual([
    ['Something went wrong', undefined],
    ['No map', undefined],
  ]);
  expect(open).not.toHaveBeenCalled();
});

test('never fails', async () => {
  open.mockRejectedValue(new Error('gone'));
  await openUrl('https://a.example');
  expect(log.mock.calls[0]?.slice(2)).toEqual(['error:', '"gone"']);
});

// The last two tags have no pages of their own and fall back to American English, even "de_GB",
// whose region and language each occur in other tags.
test.each([
  ['fr_CA', 'https://ca.kovara.example/fr/activate.html'],
  ['en_DE', 'https://de.kovara.example/en/activate.html'],
  ['en_GB', 'https://gb.kovara.example/en/activate.html'],
  ['es_US', 'https://www.kovara.example/es/activate.html'],
  ['en_IE', 'https://www.kovara.example/en/activate.html'],
  ['de_GB', 'https://www.kovara.example/en/activate.html'],
])('members in %s activate their account at %s', (tag, url) => {
  const [languageCode, regionCode] = tag.split('_');
  jest.mocked(getLocales).mockReturnValue([{ languageCode, regionCode }] as never);
  expect(getKPlusLink('activate.html')).toBe(url);
});
