/*
 * Sends pages and actions through the real tracker and store, and examines the name and context
 * that reach the mocked web analytics. Most checks go through `page` or `act`, which send one hit
 * and take it out of the mocks again. The modules are loaded once, so page history, campaigns and
 * sign-in carry over from test to test; a test that depends on the page before visits it first.
 */
import { REQUEST } from '@/client-library/constants';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { globalDispatch } from '@/state/global-store';
import '@/state/store';
import * as crashReports from '@/platform/crash-reports';
import * as webAnalytics from '@/platform/web-analytics';
import { setExtraValue } from '@/state/slices/booking';
import { addToNextTrackingOnly, getSignInType, setSignInType, updateCampaignTracking } from './base-context';
import { hasAllowedDataCollection } from './consent';
import { AnalyticsState } from './pages';
import { createAnalyticsProductItem } from './products-and-events';
import * as tracker from './tracker';
import { contextForAction, contextForState } from './tracking-maps';
import {
  trackActionForModal,
  trackScreenForAdobe,
  trackStateForModal,
  trackStateForToast,
} from './view-tracking';

jest.mock('@/platform/crash-reports');
jest.mock('@/platform/web-analytics');
// The rest of the consent module stays real; only the decision and the profile id are fixed.
jest.mock('./consent', () => ({
  ...jest.requireActual('./consent'),
  hasAllowedDataCollection: jest.fn(),
  getOneTrustProfileId: () => 'P1',
}));

const { home, reviewAndReserve, vehicleClass } = AnalyticsState;
const action = 'review:flight details:tap';

/**
 * Kept in a constant because the last test reads what was logged.
 */
const log = jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(hasAllowedDataCollection).mockReturnValue(true);
  jest.mocked(webAnalytics.getVisitorId).mockResolvedValue('V1');
});

/** The hits since the last look: name and context. */
function takeHits() {
  const { trackState, trackAction } = webAnalytics;
  // Pages are listed before actions, whatever the order in which they were sent.
  const hits = [trackState, trackAction].flatMap(track => jest.mocked(track).mock.calls);
  // Clears the calls of all mocks, those of the crash reports included. Stubbed return values
  // stay.
  jest.clearAllMocks();
  return hits;
}

/**
 * Fails when more than one hit was sent. With none, the name is undefined and the context empty.
 */
function takeHit() {
  const [hit, ...others] = takeHits();
  expect(others).toEqual([]);
  return { name: hit?.[0], context: hit?.[1] ?? {} };
}

/**
 * `setImmediate` fires after the waiting promise callbacks, so a visitor id that was asked for has
 * arrived or failed by then.
 */
const settle = () => new Promise(resolve => setImmediate(resolve));

const page = (state: string, options = {}) => {
  tracker.trackStateForAdobe({ state, ...options });
  return takeHit();
};

/**
 * The options come after the default action, so a test can replace it.
 */
const act = (options: Partial<Parameters<typeof tracker.trackActionForAdobe>[0]> = {}) => {
  tracker.trackActionForAdobe({ action, ...options });
  return takeHit();
};

/**
 * With loyalty data the profile also gets a first and last name, which the last test looks for in
 * hits and logs. Without it there is no profile at all.
 */
function signIn(loggedIn: boolean, loyalty?: Record<string, string>) {
  const profile = loyalty && {
    profile: { basic_profile: { first_name: 'Alice', last_name: 'Jones', loyalty_data: loyalty } },
  };
  globalDispatch({
    type: REQUEST.UPDATE_SESSION,
    session: { tovo: { logged_in: loggedIn }, prax: profile ? { profile } : {} },
  });
}

test('a page tells where the user came from, and is noted for crash reports as it is sent', async () => {
  // Only the first lookup fails. The third page still tells V1, so one failure must not end the
  // attempts.
  jest.mocked(webAnalytics.getVisitorId).mockRejectedValueOnce(new Error('No network'));
  page(vehicleClass);
  await settle();
  page(home);
  await settle();
  const { name, context } = page(reviewAndReserve);
  expect(name).toBe(reviewAndReserve);
  expect(context).toMatchObject({
    'page.page_name': reviewAndReserve,
    'previous.page_name': home,
    [`a.state.${reviewAndReserve}`]: reviewAndReserve,
    'app.platform': 'kovaraapp.gb',
    'app.version': '8.1.0.1',
    'analytics.visitor_id': 'V1',
    'user.consent_value': 'GB-_-',
    'user.onetrust_consent_id': 'P1',
  });
  // Called directly, since `page` would clear the crash report calls before they are checked.
  tracker.trackStateForAdobe({ state: vehicleClass });
  expect(crashReports.logBreadcrumb).toHaveBeenCalledWith(`state: ${vehicleClass}`);
  const [sent] = jest.mocked(webAnalytics.trackState).mock.calls;
  expect(crashReports.setCrashAttributes).toHaveBeenCalledWith(sent?.[1]);
});

test('a refused hit leaves the page history and the facts for the next hit as they are', () => {
  page(home);
  page(vehicleClass);
  addToNextTrackingOnly({ fact: 'kept' });
  // Adding nothing must not wipe the fact added just before.
  addToNextTrackingOnly({});
  jest.mocked(hasAllowedDataCollection).mockReturnValue(false);
  tracker.trackStateForAdobe({ state: reviewAndReserve });
  tracker.trackActionForAdobe({ action });
  expect(takeHits()).toEqual([]);
  // The refused page was not noted: home is still the previous page and vehicleClass the current
  // one.
  expect([tracker.getAdobePreviousState(), tracker.getAdobeCurrentState()]).toEqual([home, vehicleClass]);

  jest.mocked(hasAllowedDataCollection).mockReturnValue(true);
  expect(act().context.fact).toBe('kept');
  // The fact was used up by the action before.
  expect(act().context).not.toHaveProperty('fact');
});

test('sends nothing without a name', () => {
  page(home);
  tracker.trackStateForAdobe({ state: undefined });
  // This state needs a `customState` to supply the name, as the last check shows.
  tracker.trackStateForAdobe({ state: 'custom' });
  tracker.trackActionForAdobe({ action: '' });
  // Plain objects inherit a property of this name, so a careless lookup would find something; it
  // must count as an unknown route.
  trackScreenForAdobe('constructor');
  expect(takeHits()).toEqual([]);
  expect(tracker.getAdobeCurrentState()).toBe(home);
  expect(page('custom', { customState: 'get_receipt' }).name).toBe('get_receipt');
});

// The columns are the options, the name of the hit, its base action and its value. A placeholder
// without a parameter vanishes, so '#{other}add' ends as 'add', while a template without any
// params keeps its text unchanged.
test.each([
  [{}, action, action, action],
  [{ prependStateInAction: true }, ...sameThrice(`reservationpage/review${action}`)],
  [{ prependAlternateStateInAction: true }, ...sameThrice(`review${action}`)],
  [{ customBaseAction: 'base', value: 'plain' }, action, 'base', 'plain'],
  [
    { value: { template: 'extras:#{item}:#{other}add', params: { item: 'GPS' } } },
    action,
    action,
    'extras:GPS:add',
  ],
  [{ action: { template: 'extras:#{item}' }, value: '' }, 'extras:#{item}', 'extras:#{item}', ''],
])('an action with %j', (options, name, baseAction, value) => {
  // The prefixes come from the current page, so it has to be visited first.
  page(reviewAndReserve);
  const hit = act(options);
  expect([hit.name, hit.context['a.action'], hit.context['action.value']]).toEqual([name, baseAction, value]);
});

/**
 * For rows whose name, base action and value are alike. As a function declaration it is hoisted,
 * so the table above can already call it.
 */
function sameThrice(text: string): [string, string, string] {
  return [text, text, text];
}

test('what is nearer to the hit wins, and only texts are sent', () => {
  const build = () => ({ a: 'own', b: 'own', c: 'own', no: false, one: 1 });
  // The builders are added to the real maps and stay there for the tests that follow.
  Object.assign(contextForState, { ownPage: build });
  Object.assign(contextForAction, { ownAction: build });
  const options = { optionalContext: { a: 'caller' }, excludeFromContext: ['c'] };
  for (const send of [() => page('ownPage', options), () => act({ action: 'ownAction', ...options })]) {
    // Inside the loop, because the first hit uses these facts up.
    addToNextTrackingOnly({ a: 'once', b: 'once' });
    const { context } = send();
    // `a` is set by all three sources and the caller wins; `b` is set by the builder and the
    // one-time facts, and the latter win. The number 1 arrives as the text '1'.
    expect(context).toMatchObject({ a: 'caller', b: 'once', one: '1' });
    expect(context).not.toHaveProperty('c');
    expect(context).not.toHaveProperty('no');
  }
});

test('an action tells no products and events but its own', () => {
  const products = [createAnalyticsProductItem({ product: 'GPS', quantity: 1 })];
  const productsAndEvents = { products, events: ['event1' as const] };
  expect(page(home, { productsAndEvents }).context).toMatchObject({
    '&&products': expect.stringContaining('GPS'),
    '&&events': expect.anything(),
  });
  // Follows a page that had both, so this shows they don't carry over.
  const { context } = act();
  expect(context).not.toHaveProperty('&&products');
  expect(context).not.toHaveProperty('&&events');
  expect(act({ productsAndEvents }).context).toHaveProperty('&&events');
});

test('tells how a member is signed in, and forgets it with the sign-out', () => {
  const data = { loyalty_number: 'K1', loyalty_code: 'KP', loyalty_program: 'Signature' };
  const state = 'user.loyaltyState:user.loyaltyTier';
  signIn(true, data);
  setSignInType('manual');
  expect(page(home).context).toMatchObject({
    [state]: 'KP-full login::SC Signature',
    'user.loginType': 'manual',
    'user.loyalty_number': 'K1',
    'user.loyalty_information': 'KP:K1',
  });
  // Another inherited property name, here as a loyalty program: it must fall back to 'Plus' and
  // not find a function.
  signIn(true, { loyalty_program: 'toString' });
  expect(page(home).context).toMatchObject({ [state]: 'KP-full login::Plus' });

  // The loyalty data is still there after the sign-out, so the number is told all the same; only
  // the type of sign-in is forgotten.
  signIn(false, data);
  tracker.trackStateForAdobe({ state: home });
  expect(crashReports.setCrashUserId).toHaveBeenCalledWith('K1');
  expect(takeHit().context).toMatchObject({ [state]: 'KP-not logged in', 'user.loyalty_number': 'K1' });
  expect(getSignInType()).toBeUndefined();
});

test('the first campaign is told once as that of the session, the last one with every hit', () => {
  // A campaign without a vendor must not count as the first, or 'email' would no longer be told as
  // that of the session.
  updateCampaignTracking('', '0');
  updateCampaignTracking('email', '123');
  const first = { 'referring.vendor': 'email', 'referring.trackingCode': 'email:123' };
  const session = { 'session.referring.vendor': 'email', '&&campaign': 'email:123' };
  expect(page(home).context).toMatchObject({ ...first, ...session });
  updateCampaignTracking('sms', '9');
  const { context } = page(home);
  expect(context).toMatchObject({ 'referring.vendor': 'sms', 'referring.trackingCode': 'sms:9' });
  // The second hit has the newer campaign, but the session's campaign is not repeated.
  expect(context).not.toHaveProperty('&&campaign');
});

test('finds the pages of routes, modals and toasts', () => {
  trackScreenForAdobe(RouteConstants.dashboard);
  expect(takeHit().name).toBe('homepage');
  // The page name of the extra depends on this stored value: 'INCLUDED' leads to the complimentary
  // variant.
  setExtraValue('INCLUDED');
  trackScreenForAdobe(RouteConstants.extraInfo);
  expect(takeHit().name).toBe('reservationpage/extras:complimentary:information');

  trackActionForModal(ModalIds.redemptionCustomerModal);
  expect(takeHit().context['page.page_name']).toBe('reservationpage/redeem_points');
  trackStateForModal(ModalIds.promotionModal);
  expect(takeHit().context['page.page_name']).toBe('promo_modal_');
  trackStateForToast(ToastIds.reservationCancelled);
  expect(takeHit().context['reservation.cancellation']).toBe('true');

  // No page belongs to this modal, so neither an action nor a state is sent.
  trackActionForModal(ModalIds.networkErrorModal);
  trackStateForModal(ModalIds.networkErrorModal);
  expect(takeHits()).toEqual([]);
});

test('neither hits nor the log tell names or the values of route parameters', () => {
  signIn(true, { loyalty_number: 'K1', loyalty_program: 'Kovara Plus' });
  // Drops what the sign-in may have logged, so that only the output of the tracking is judged.
  log.mockClear();
  tracker.trackStateForAdobe({ state: home, params: { licence: 'JONES123' } });
  // Read straight from the mocks, as `takeHit` would leave out the log.
  const told = JSON.stringify([log.mock.calls, jest.mocked(webAnalytics.trackState).mock.calls]);
  // The name of the parameter may be told, its value not. This also proves that the text searched
  // below isn't simply empty.
  expect(told).toContain('licence');
  expect(told).not.toMatch(/JONES123|Alice|Jones/);
});
