import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { SupportContacts } from '@/client-library/records';
import { FALLBACK_SUPPORT_NUMBER } from '@/foundation/build-settings';
import { setPreferredLocale } from '@/foundation/preferences';
import { globalDispatch, globalState } from '@/state/global-store';
import { below, key } from '@/state/selecting';
import { selectContactUs } from '@/state/selectors/support';
import '@/state/store';
import { fetchSupportContact } from './calls/content';
import { findSupportNumber, loadSupportContacts, takeKeptSupportContacts } from './support-numbers';

jest.mock('./calls/content', () => ({ fetchSupportContact: jest.fn() }));

const contacts = key('nuvi.tovo.content.support.contact');

/** Each country has its name in its numbers. */
const answer = async (_silent: unknown, region = '') => {
  const answered: SupportContacts = {
    support_phone_numbers: [
      { phone_type: 'CONTACT_US', phone_number: `${region} 1`, priority: 1 },
      { phone_type: 'ROADSIDE_ASSISTANCE', phone_number: `${region} 2`, priority: 1 },
    ],
  };
  globalDispatch(setNuviState(below(contacts, region), answered));
  return answered as never;
};
const noNetwork = () => Promise.reject({ alternativeError: 'ERR_NETWORK' } as unknown as Error);

/** The state is gone with the app, the storage stays. */
const startAgain = () => {
  globalDispatch(setNuviState(contacts, {}));
  takeKeptSupportContacts();
};
const liveIn = (regionCode: string) => setPreferredLocale({ regionCode });

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(fetchSupportContact).mockReset().mockImplementation(answer);
  globalDispatch(setNuviState(contacts, {}));
});

test('the last numbers hold from the start on, but not in another country', async () => {
  liveIn('GB');
  await loadSupportContacts();
  startAgain();
  expect([selectContactUs(globalState()), await findSupportNumber('ROADSIDE_ASSISTANCE')]).toEqual([
    'GB 1',
    'GB 2',
  ]);
  liveIn('FR');
  startAgain();
  expect(selectContactUs(globalState())).toBe('');
});

test('who calls before any number is known has the server asked, and else the number for all', async () => {
  liveIn('DE');
  jest.mocked(fetchSupportContact).mockImplementationOnce(noNetwork);
  expect(await findSupportNumber('ROADSIDE_ASSISTANCE')).toBe(FALLBACK_SUPPORT_NUMBER);
  expect(await findSupportNumber('ROADSIDE_ASSISTANCE')).toBe('DE 2');
  expect(await findSupportNumber('KPLUS')).toBe('DE 1');
  expect(fetchSupportContact).toHaveBeenCalledTimes(2);
});

test('a silent server holds a call for ten seconds at most', async () => {
  liveIn('ES');
  jest.useFakeTimers();
  jest.mocked(fetchSupportContact).mockImplementationOnce(() => new Promise<never>(() => {}));
  const found: string[] = [];
  void findSupportNumber('CONTACT_US').then(number => found.push(number));
  await jest.advanceTimersByTimeAsync(9999);
  expect(found).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(found).toEqual([FALLBACK_SUPPORT_NUMBER]);
  jest.useRealTimers();
});
