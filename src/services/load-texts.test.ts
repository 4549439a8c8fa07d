/** @jest-environment node */
import { getLocales } from 'expo-localization';
import { startSandbox } from '@/client-library/testing';
import { getAppBuildVersion } from '@/foundation/device';
import { hideModal } from '@/state/app-slices';
import { storageInstances } from '@/foundation/storage';
import '@/state/store';
import { i18n, translationsCache, tx } from '@/localization';
import { initializeLocalizedText, isLanguageSupported, loadDictionary } from './load-texts';

jest.mock('@/platform/dialogs');

const warnings = jest.spyOn(console, 'warn').mockImplementation();
const errors = jest.spyOn(console, 'error').mockImplementation();
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => {
  jest.clearAllMocks();
  // Only the app's own clock stands still: the network goes on.
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'performance'] });
  sandbox.reset({
    DYNAMIC_CONTENT_ORIGIN_URL: `${sandbox.origin}/kovara-kwt/`,
    HTTP_ENABLE_RETRY: false,
    ERROR_HANDLING_AVOID_STATUS_CALL: true,
  });
  storageInstances.language.clear();
  i18n.install('', {});
});
afterEach(() => {
  jest.useRealTimers();
  hideModal();
});
afterAll(() => sandbox.close());

const CANCEL = 'standard_button_cancel';
const builtIn = { de: 'Abbrechen', en: 'Cancel' };
const refusal = { code: 'A', message: 'No', priority: 'ERROR', display_as: 'alert' } as const;

const plan = (answer: object) => sandbox.plan({ method: 'GET', path: 'mobile/dictionary/de_DE', ...answer });
const german = () => loadDictionary('de', 'DE');
const cancel = () => tx(CANCEL, null, undefined, true);
const stored = () =>
  ['languageRegion', 'version', 'dict'].map(entry => storageInstances.language.getString(entry));
function store(tag: string, version: string, texts: object | string, build = getAppBuildVersion()) {
  storageInstances.language.setString('appBuild', build);
  storageInstances.language.setString('languageRegion', tag);
  storageInstances.language.setString('version', version);
  storageInstances.language.setString('dict', typeof texts === 'string' ? texts : JSON.stringify(texts));
}
/** What the log was told at a level, without the time and the type. */
const told = (log: jest.SpyInstance) => log.mock.calls.map(([, , message]) => message as unknown);

test.each([
  ['en', 'IE', 'en_US'],
  ['en', 'DE', 'en_DE'],
  ['fr', 'BE', 'fr_FR'],
  ['es', 'MX', 'es_ES'],
  ['es', 'US', 'es_US'],
  ['de', 'AT', 'de_DE'],
  ['it', 'IT', 'en_US'],
])('People who speak "%s" in %s read %s', (language, region, tag) => {
  expect(isLanguageSupported(language, region)).toBe(tag);
});

test('An unchanged version costs one small request and no writing', async () => {
  store('de_DE', '43', { [CANCEL]: 'Lieber nicht' });
  const write = jest.spyOn(storageInstances.language, 'setString');
  await german();

  expect(cancel()).toBe('Lieber nicht');
  expect(write).not.toHaveBeenCalled();
  expect(await sandbox.log()).toMatchObject([
    { path: 'mobile/dictionary/de_DE', query: { versionOnly: 'true', kappDictionary: 'true' } },
  ]);
  write.mockRestore();
});

test('A newer version is downloaded and kept for the next start', async () => {
  store('de_DE', '43', { [CANCEL]: 'Lieber nicht' });
  await plan({ body: { messages: [], version: 44 } });
  await plan({ body: { messages: [], version: 44, display_detail_map: { [CANCEL]: 'Zurück' } } });
  await german();

  expect(cancel()).toBe('Zurück');
  expect(stored()).toEqual(['de_DE', '44', JSON.stringify(i18n.texts())]);
  // The server may not know yet what is new in the app.
  expect(tx('standard_button_call')).toBe('Anrufen');
  expect((await sandbox.log())[1]).toMatchObject({ query: { kappDictionary: 'true' } });
});

test.each([
  ['reached', {}],
  ['cut off', { drop: true, times: 2 }],
])('After an update of the app people read its new texts, while the server is %s', async (_, answer) => {
  store('de_DE', '43', { [CANCEL]: 'Lieber nicht' }, 'an older build');
  if ('drop' in answer) await plan(answer);
  await german();
  expect([cancel(), tx('standard_button_call')]).toEqual([builtIn.de, 'Anrufen']);
});

const warning = (reason: string) => `The server gives no texts: ${reason}`;

describe.each<[string, object, unknown[]]>([
  ['refuses', { messages: [refusal] }, ['No', 'No'].map(warning)],
  ['wants a newer app', { messages: [{ ...refusal, code: '410' }] }, ['null', 'null'].map(warning)],
  ['breaks off', { drop: true }, ['ERR_NETWORK', 'ERR_NETWORK'].map(warning)],
  ['sends an empty dictionary', { body: { messages: [], version: 44, display_detail_map: {} } }, []],
  ['sends texts without a version', { body: { messages: [], display_detail_map: { [CANCEL]: 'X' } } }, []],
  ['sends texts that are none', { body: { messages: [], version: 44, display_detail_map: 'X' } }, []],
])('When the server %s', (_, answer, warned) => {
  beforeEach(() => plan({ ...answer, times: 2 }));

  it('shows the texts of the last start', async () => {
    store('de_DE', '42', { [CANCEL]: 'Lieber nicht' });
    await german();
    expect(cancel()).toBe('Lieber nicht');
    expect(stored().slice(0, 2)).toEqual(['de_DE', '42']);
    expect(told(warnings)).toEqual(warned);
  });

  it.each([
    ['nothing is stored', '', ''],
    ['another language is stored', 'en_GB', { [CANCEL]: 'Never mind' }],
    ['what is stored was cut off', 'de_DE', '{"standard_but'],
  ])('shows its own texts if %s', async (__, tag, texts) => {
    store(tag, tag && '42', texts);
    await german();
    expect(cancel()).toBe(builtIn.de);
    expect(stored()).toEqual(['de_DE', '43', JSON.stringify(i18n.texts())]);
    const isCutOff = typeof texts === 'string' && texts !== '';
    expect(told(errors).includes('Unable to parse during update localization')).toBe(isCutOff);
  });
});

test('A silent server holds each request for ten seconds, and its late answer changes nothing', async () => {
  const late = { messages: [], version: 44, display_detail_map: { [CANCEL]: 'Zu spät' } };
  await plan({ body: late, delayMs: 15_000, times: 2 });
  const onceLogged = async (count: number) => {
    while ((await sandbox.log()).length < count) await new Promise(setImmediate);
  };

  const start = german();
  await onceLogged(1);
  await jest.advanceTimersByTimeAsync(10_000);
  await onceLogged(2);
  await jest.advanceTimersByTimeAsync(9_999);
  expect(i18n.tag()).toBe('');
  await jest.advanceTimersByTimeAsync(1);
  await start;
  expect(cancel()).toBe(builtIn.de);

  await jest.advanceTimersByTimeAsync(10_000);
  await sandbox.log();
  expect(cancel()).toBe(builtIn.de);
  expect(stored()[1]).toBe('43');
});

describe.each([1, 2, 3])('After a change of language that was killed after %i writes', writes => {
  it.each(['de', 'en'] as const)('the next start in "%s" shows no other language', async language => {
    await loadDictionary('de', 'DE');
    const setString = storageInstances.language.setString;
    let left = writes;
    const write = jest.spyOn(storageInstances.language, 'setString').mockImplementation((...entry) => {
      if (left === 0) throw new Error('killed');
      left -= 1;
      setString(...entry);
    });
    await expect(loadDictionary('en', 'GB')).rejects.toThrow('killed');
    write.mockRestore();

    await loadDictionary(language, language === 'de' ? 'DE' : 'GB');
    expect(cancel()).toBe(builtIn[language]);
  });
});

test('The start takes the language of the phone and forgets what was looked up before', async () => {
  jest.mocked(getLocales).mockReturnValue([{ languageCode: 'de', regionCode: 'AT' }] as never);
  expect(tx(CANCEL, 'Not yet')).toBe('Not yet');
  await initializeLocalizedText();
  expect(translationsCache.size).toBe(0);
  expect(tx(CANCEL)).toBe(builtIn.de);
});
