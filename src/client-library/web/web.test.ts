/** @jest-environment ./jest/page-environment.js */
import { setNuviState } from '../actions/nuvi-state';
import { CONFIG } from '../config/config';
import { STATE } from '../constants';
import type { NuviSession } from '../records';
import { httpClient } from '../request/http-client';
import { tovoProfileServices } from '../services/profile';
import { tovoSessionServices } from '../services/session';
import { makeStore } from '../store/make-store';
import type { Store } from '../store/types';
import { crossBrandDeepLink } from './cross-brand';
import { loadGoogleMapsApi } from './google-maps';
import { initIdVerifySdk } from './id-verify';
import { generateBrowserTabId } from './page';
import { recaptchaRequest } from './recaptcha';
import { selectors } from './selectors';

const { googleMaps, idVerify } = selectors;
/** What the scripts of others leave in the page. */
const page = globalThis as unknown as Record<string, unknown>;

/**
 * Replaced so that no test leaves the page. The form itself stays in the document, where `posted`
 * reads it.
 */
const submit = jest.spyOn(HTMLFormElement.prototype, 'submit').mockReturnValue();
const send = jest.spyOn(httpClient, 'request');
let store: Store;

beforeEach(() => {
  // The object is changed in place because the modules under test import the same one. The deep
  // link tests build on these values: without a `country` or `locale` of their own they expect the
  // GB site for en_GB.
  Object.assign(CONFIG, { TOVO_ORIGIN_URL: 'https://api/', BRAND: 'KOVARA', COUNTRY: 'GB', LOCALE: 'en_GB' });
  // One script is there from the start, so a count of 1 means that nothing was added. It also
  // shows the order: the maps script is expected ahead of it.
  document.head.innerHTML = '<script src="https://page/first.js"></script>';
  document.body.innerHTML = '';
  store = makeStore();
  // `mockClear` forgets the calls but keeps the replacement. `mockReset` on the next line also
  // drops queued answers, so none that a test left over reaches the next one.
  submit.mockClear();
  send.mockReset();
});

const scripts = () => Array.from(document.scripts, ({ src }) => src);
/**
 * Looks the function up at the moment of the call, since the loaders put it on the global object
 * only once they have run.
 */
const call = (name: string) => (page[name] as () => void)();

test('numbers the tabs of a site', () => {
  const first = generateBrowserTabId();
  expect(first).toMatch(/^\d+_1$/);
  expect(generateBrowserTabId()).toBe(first);
  // Clearing the session storage stands for a new tab. The number before the underscore survives
  // that and the count goes up: 17_1 becomes 17_2.
  sessionStorage.clear();
  expect(generateBrowserTabId()).toBe(first.replace('_1', '_2'));
});

test('loads the maps once', () => {
  const callback = jest.fn();
  const load = () =>
    store.dispatch(loadGoogleMapsApi({ key: 'K', libraries: ['places', 'geometry'], callback }));
  load();
  const query = 'key=K&language=en&libraries=places,geometry&callback=onMapsApiLoaded';
  expect(scripts()).toEqual([`https://maps.googleapis.com/maps/api/js?${query}`, 'https://page/first.js']);

  // The first call comes while the page has no `google.maps`: the flag stays false and `callback`
  // is not run. Only the second call, after `page.google` is set, counts as loaded.
  call('onMapsApiLoaded');
  expect(googleMaps.apiLoaded(store.getState())).toBe(false);
  page.google = { maps: {} };
  call('onMapsApiLoaded');
  expect(callback).toHaveBeenCalledTimes(1);
  expect(googleMaps.apiLoaded(store.getState())).toBe(true);
  expect(googleMaps.libraries(store.getState())?.toJS()).toEqual(['places', 'geometry']);
  // Loading again adds nothing: the two scripts are the one from the setup and the one for the
  // maps.
  load();
  expect(scripts()).toHaveLength(2);
});

test('starts the identity check once, and again after a failure', () => {
  const initialize = jest.fn();
  const [onInitFail, onInitSuccess] = [jest.fn(), jest.fn()];
  const account = { sdkEndpoint: 'https://check', sdkUsername: 'user', sdkPassword: 'secret' };
  const start = (sdkFolderPath?: string) =>
    store.dispatch(
      initIdVerifySdk({ ...account, sdkFolderPath, sdkFileName: 'sdk.js', onInitFail, onInitSuccess }),
    );
  const flags = () => [idVerify.sdkLoading, idVerify.sdkInitialized].map(read => read(store.getState()));

  // Without a folder there is no address to load from, so the script of the setup remains the only
  // one.
  start();
  expect(scripts()).toHaveLength(1);
  start('https://page/sdk/');
  expect(scripts()).toContain('https://page/sdk/sdk.js');
  expect(page.acuantConfig).toEqual({ path: 'https://page/sdk/' });

  page.AcuantJavascriptWebSdk = { initialize };
  call('onAcuantSdkLoaded');
  // The script may report twice. `initialize` must still run once, which the single entry in
  // `mock.calls` below proves.
  call('onAcuantSdkLoaded');
  expect(flags()).toEqual([true, false]);
  expect(initialize.mock.calls).toEqual([['dXNlcjpzZWNyZXQ=', 'https://check', expect.anything()]]);
  // The third argument holds the callbacks of the SDK, called by hand here. A failure has to clear
  // the loading flag, or the next `start` would be taken for a repeat.
  initialize.mock.calls[0][2].onFail();
  expect(flags()).toEqual([false, false]);

  // The SDK is on the page by now, so this start initializes at once: `calls[1]` exists without
  // another `onAcuantSdkLoaded`.
  start('https://page/sdk/');
  initialize.mock.calls[1][2].onSuccess();
  // After a success a further start does nothing, so `initialize` stays at two calls.
  start('https://page/sdk/');
  expect(flags()).toEqual([false, true]);
  expect(initialize).toHaveBeenCalledTimes(2);
  expect([onInitFail, onInitSuccess].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

/**
 * Queues one answer. They are used up in the order of the requests, so a test has to queue the
 * sites before the token.
 */
const answer = (data: unknown) => send.mockResolvedValueOnce({ data });
const signIn = () => {
  const profile = { profile: { basic_profile: { loyalty_data: { loyalty_code: 'KP' } } } };
  const session = { tovo: { logged_in: true }, prax: { profile } };
  store.dispatch(setNuviState(STATE.SESSION, session as NuviSession));
};
const posted = () => {
  const [form] = document.forms;
  return form && { to: form.action, ...Object.fromEntries(new FormData(form)) };
};

/**
 * Sites by country, then by locale in lower case. The addresses come bare, with http or with
 * https, and all are expected to be posted to as https.
 */
const SITES = {
  GB: { en_gb: { url: 'gb.test' }, cy_gb: { url: 'http://cy.gb.test' } },
  FR: { en_fr: { url: 'en.fr.test' }, fr_fr: { url: 'https://fr.test', is_default: true } },
};
/**
 * The older shape is a flat list. It has en_GB twice, to show that the first match wins.
 */
const LEGACY = [
  { countryCode: 'GB', locale: 'cy_GB', url: 'cy.gb.test' },
  { countryCode: 'GB', locale: 'en_GB', url: 'en.gb.test' },
  { countryCode: 'GB', locale: 'en_GB', url: 'other.gb.test' },
];

// For FR the locale en_GB has no entry, so the site marked `is_default` is taken, although en_fr
// stands before it. In the older list de_GB matches nothing and the first entry, cy.gb.test, is
// taken.
test.each([
  ['https://gb.test/', {}, SITES],
  ['https://cy.gb.test/deals?x=1', { locale: 'cy_GB', qs: '/deals?x=1' }, SITES],
  ['https://fr.test/', { country: 'FR' }, SITES],
  ['https://en.gb.test/', { legacy: true }, LEGACY],
  ['https://cy.gb.test/', { legacy: true, locale: 'de_GB' }, LEGACY],
])('leads to %s with %j', async (to, settings, sites) => {
  answer(sites);
  await store.dispatch(crossBrandDeepLink({ brand: 'SOLVANE', ...settings }));
  expect(submit).toHaveBeenCalledTimes(1);
  expect(posted()).toEqual({ to, authToken: '', loyaltyType: '' });
  // Nobody is signed in here, so the sites are all that is asked for, and no token is requested.
  expect(send).toHaveBeenCalledTimes(1);
});

test('takes a member along', async () => {
  signIn();
  answer(SITES);
  answer({ sc: 'TOKEN' });
  const result = await store.dispatch(crossBrandDeepLink({ qs: '/x' }));
  expect(result).toEqual({ action: 'gb.test/x', token: 'TOKEN', loyaltyType: 'KP' });
  expect(posted()).toEqual({ to: 'https://gb.test/x', authToken: 'TOKEN', loyaltyType: 'KP' });

  // The form is used again, also when there is no token.
  answer(SITES);
  // A failed token request does not stop the way to the other site: the form goes out with an
  // empty token but still with the loyalty type.
  send.mockRejectedValueOnce(new Error('No network'));
  await store.dispatch(crossBrandDeepLink());
  expect(posted()).toEqual({ to: 'https://gb.test/', authToken: '', loyaltyType: 'KP' });
  expect(document.forms).toHaveLength(1);

  answer(SITES);
  // With both switched off no further form is sent: the count of 2 comes from the two calls above.
  await store.dispatch(crossBrandDeepLink({ doSso: false, doFormPost: false }));
  expect(submit).toHaveBeenCalledTimes(2);
});

// Not every entry is an array, so Jest hands each over as the single argument, and `[]` and
// `[null]` arrive as they are.
test.each([{}, { GB: {} }, { GB: { en_gb: {} } }, [], [null], null, '<html>'])(
  'stays when there is no site to go to: %j',
  async sites => {
    answer(sites);
    const result = await store.dispatch(crossBrandDeepLink());
    // A failure is a resolved answer with messages, not a rejection.
    expect(result).toMatchObject({ messages: [{ message: CONFIG.ERROR_DEFAULT }] });
    expect(submit).not.toHaveBeenCalled();
  },
);

test('proves that a person sends a request', async () => {
  const execute = jest.fn(async () => 'PROOF');
  page.grecaptcha = { enterprise: { execute } };
  CONFIG.RECAPTCHA_SITE_KEY = 'SITE';
  // The `process` is the action name from `opts`, the same that `execute` gets as `action`.
  const verification = { token: 'PROOF', key: 'SITE', process: 'login' };
  const opts = { actionName: 'login' };

  answer({});
  const data = { payload: { username: 'alice' } };
  await store.dispatch(recaptchaRequest({ service: tovoProfileServices.login, data, opts }));
  expect(send).toHaveBeenLastCalledWith(
    expect.objectContaining({ data: { username: 'alice', verification } }),
  );
  expect(execute).toHaveBeenCalledWith('SITE', { action: 'login' });

  answer({});
  // Wrapped so that the test sees what the service is handed: the proof is put beside `params` and
  // replaces nothing.
  const service = jest.fn(tovoSessionServices.current);
  await store.dispatch(recaptchaRequest({ service, data: { params: { a: 1 } }, opts }));
  expect(service).toHaveBeenCalledWith({ params: { a: 1 }, verification });

  // When no proof can be had, the error reaches the caller and the service is not run: `send`
  // stays at the two requests made before.
  execute.mockRejectedValueOnce(new Error('Blocked'));
  await expect(store.dispatch(recaptchaRequest({ service, opts }))).rejects.toThrow('Blocked');
  expect(send).toHaveBeenCalledTimes(2);
});
