/** @jest-environment node */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { trackActionForAdobe, trackStateForAdobe, updateCampaignTracking } from '@/analytics';
import { fillPorts } from '@/foundation/ports';
import { getSavedRentalDetail, setSavedRentalDetails } from '@/foundation/saved-rentals';
import { i18n } from '@/localization';
import { navigateReplace, useLocalRouteParams, type RouteParams } from '@/navigation';
import { readFlag } from '@/platform/feature-flags';
import { startAssurance } from '@/platform/web-analytics';
import { getCurrentSession, loginService } from '@/services/calls/session';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import {
  selectDeeplinkP1,
  selectDeeplinkPath,
  selectDeeplinkToken,
  selectIsAppOpenFromCMDeeplink,
  selectIsDeeplinkTriggered,
  selectIsLoadingDeeplink,
  selectModalVisible,
} from '@/state/selectors/app-ui';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import {
  setDeeplinkLoading,
  setDeeplinkP1,
  setDeeplinkPath,
  setDeeplinkToken,
  setDeeplinkURL,
  setIsDeeplinkTriggered,
} from '@/state/slices/account';
import { store } from '@/state/store';
import { DealsDeepLinkHandler } from './DealsDeepLinkHandler';
import { DeeplinkHandler } from './DeeplinkHandler';
import { ReserveDeeplinkHandler } from './ReserveDeeplinkHandler';
import { UniversalHandler } from './UniversalHandler';

// Navigation is recorded here, not carried out.
jest.mock('@/navigation', () => {
  const navigateReplace = jest.fn();
  return {
    navigateReplace,
    // Goes through the same mock as navigateReplace, so targets() lists the dashboard like any
    // other page.
    leaveOnlyDashboard: () => navigateReplace({ pathname: 'dashboard' }),
    useLocalRouteParams: jest.fn(),
    // Runs the step at once, so isRouterReady turns true as soon as the focus effect has run.
    whenNavigationReady: (step: () => void) => step(),
  };
});
// The rest of the module stays real, because the hook also takes its action and state names from
// it.
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  // With consent given throughout, the filename alone decides whether startAssurance is called.
  hasAllowedDataCollection: () => true,
  trackActionForAdobe: jest.fn(),
  trackStateForAdobe: jest.fn(),
  updateCampaignTracking: jest.fn(),
}));
jest.mock('@/platform/web-analytics');
jest.mock('@/platform/feature-flags');

let sandbox: AppSandbox;
beforeAll(async () => {
  // The tests find the buttons to press by these two texts.
  i18n.install('en_GB', { alert_service_error_okay: 'OK', reservation_does_not_match_modal_cta: 'Sign out' });
  fillPorts({ cancelAllTriggerNotification: async () => undefined });
  sandbox = await startAppSandbox();
});
afterAll(() => sandbox.close());
// The sandbox and the store are shared by all tests, so what one leaves behind is put back here.
// clearAllMocks forgets recorded calls but keeps values set with mockReturnValue, which live on
// into later tests.
beforeEach(async () => {
  jest.clearAllMocks();
  sandbox.reset();
  await getCurrentSession();
  hideModal();
  // Starts as true, so a test that reads false afterwards shows that the handler itself has
  // uncovered the app.
  setDeeplinkLoading(true);
  setIsDeeplinkTriggered(false);
});

/**
 * The mocked params stay the same for every render until the next call of open.
 */
function open(Route: () => React.JSX.Element | null, params: RouteParams) {
  jest.mocked(useLocalRouteParams).mockReturnValue(params);
  render(
    <Provider store={store}>
      <Route />
    </Provider>,
  );
}
/**
 * Where the app was sent since the mocks were last cleared, oldest first. Two links opened in one
 * test give two entries.
 */
const targets = () => jest.mocked(navigateReplace).mock.calls.map(([target]) => target);
const state = () => store.getState();
const shownModal = () => selectModalVisible(state());

describe('links to pages of the web site', () => {
  // The last column is the campaign after its split at the first colon: "sms:9:1" gives "sms" and
  // "9:1", and "newsletter" gives an empty code. An empty mcid gives way to mmc.
  test.each([
    [DeeplinkHandler, { filename: 'home.html', mcid: 'email:123' }, 'dashboard', ['email', '123']],
    [DeeplinkHandler, { filename: 'contact.html', mmc: 'sms:9:1' }, 'dashboard', ['sms', '9:1']],
    [
      DeeplinkHandler,
      { filename: 'account.html', mcid: '', mmc: 'newsletter' },
      'signIn',
      ['newsletter', ''],
    ],
    [DealsDeepLinkHandler, {}, 'localDealsDetailsScreen', ['', '']],
    [ReserveDeeplinkHandler, { filename: 'a.html' }, 'lookUpUpcomingRental', ['', '']],
  ])('%p with %j lead to %s', (Route, params, pathname, campaign) => {
    open(Route, params);
    expect(targets()).toEqual([expect.objectContaining({ pathname })]);
    expect(updateCampaignTracking).toHaveBeenCalledWith(...campaign);
    expect(selectIsLoadingDeeplink(state())).toBe(false);
    expect(startAssurance).not.toHaveBeenCalled();
  });

  test('members get to their profile, and the new look-up where it is switched on', async () => {
    await signIn('alice');
    open(DeeplinkHandler, { filename: 'account.html' });
    // Set between the two links, as only the second handler reads a flag.
    jest.mocked(readFlag).mockReturnValue(true);
    open(ReserveDeeplinkHandler, {});
    expect(targets()).toEqual([{ pathname: 'profileScreen' }, { pathname: 'lookUpRental' }]);
  });

  test('the test tool of web analytics gets the address that started the app', () => {
    // Has to be in the store before the page opens, because the focus effect reads it from there.
    setDeeplinkURL('https://www.kovara.example/en/assurance.html?session=1');
    open(DeeplinkHandler, { filename: 'assurance.html' });
    expect(startAssurance).toHaveBeenCalledWith('https://www.kovara.example/en/assurance.html?session=1');
    // Starting the tool does not hold the link back. It still goes on to the default target.
    expect(targets()).toEqual([{ pathname: 'dashboard' }]);
  });
});

describe('links to a trip or an account', () => {
  beforeEach(() => {
    setDeeplinkPath('');
    setDeeplinkToken('');
    // A leftover on purpose: the empty p1 expected below shows that a link without one overwrites
    // the old value.
    setDeeplinkP1('of the last link');
  });

  /** Waits until the link has led somewhere, or asks something. */
  async function follow(params: RouteParams) {
    open(UniversalHandler, { lang: 'en', ...params });
    // The hook sets the loading flag when it mounts and clears it once it has a target, a question
    // or a failure, so polling the flag covers all three. Inside act, the state changes made
    // meanwhile are drawn before the checks run.
    await act(async () => {
      while (selectIsLoadingDeeplink(state())) await new Promise(resolve => setTimeout(resolve, 5));
    });
  }
  // The queries of the calls that asked the server what a link means, without any other traffic.
  const sentLinks = async () =>
    (await sandbox.log()).filter(({ path }) => path === 'deeplink/v3').map(({ query }) => query);

  // The answer counts beside the path: "checkin" leads to checkInStart for one token and to
  // checkInCompleted for the other, whose answer names the confirmation as first child. With an
  // empty path, stop takes its place.
  test.each([
    [{ path: 'return-reminder', token: 'T-RA1' }, 'confirmMyReturn', { tripIdentifier: 'RA1' }],
    [{ path: 'rental-details', token: 'T-RA5' }, 'myRentalDetails', undefined],
    [{ path: 'unauth-lookup', token: 'T-RA5' }, 'myRentals', undefined],
    [{ path: '', stop: 'checkin', token: 'T-70001' }, 'checkInStart', undefined],
    [{ path: 'checkin', token: 'T-70010' }, 'checkInCompleted', { shouldTrackState: 'false' }],
    [{ path: 'modify-check-in-flow', token: 'T-70010' }, 'checkInCompleted', { shouldTrackState: 'false' }],
    [{ path: 'ResetPassword', token: 'T-K2' }, 'resetPassword', undefined],
  ])('%j lead to %s, and are kept', async (params, pathname, targetParams) => {
    await follow(params);
    expect(targets()).toEqual([{ pathname, ...(targetParams && { params: targetParams }) }]);
    const kept = [selectDeeplinkPath, selectDeeplinkToken, selectDeeplinkP1].map(select => select(state()));
    // What is kept is the action, not the raw path, so the row with only a stop expects "checkin".
    expect(kept).toEqual([params.path || 'checkin', params.token, '']);
    expect(shownModal()).toBe('');
  });

  test('only a link to My rentals marks what stands there as found by a link', async () => {
    const marks: unknown[] = [];
    // The order matters: the second link has to take back the mark that the first one has set.
    for (const path of ['unauth-lookup', 'rental-details']) {
      await follow({ path, token: 'T-RA5' });
      marks.push(selectIsAppOpenFromCMDeeplink(state()));
    }
    expect(marks).toEqual([true, false]);
  });

  test('a rental that is kept on the phone opens by its link from now on', async () => {
    const rental = { confirmationNumber: 'RA5', firstName: 'Ann', lastName: 'Lee' };
    setSavedRentalDetails([rental]);
    await follow({ path: 'modify-rental', token: 'T-RA5', p1: 'x' });
    expect(getSavedRentalDetail()).toEqual({ ...rental, token: 'T-RA5', path: 'modify-rental', p1: 'x' });
    // The last call is for the return location, which openReturn fetches before it gives a target.
    expect((await sandbox.log()).at(-1)?.path).toBe('location/1001');
  });

  // The flag in the last column also tells whether the server was asked. The campaign is one of
  // those without a trip and has no p1, so no call goes out.
  test.each([
    ['an expired link', { path: 'checkin', token: 'bad' }, true],
    ['a campaign without a trip', { mcid: 'email:42164690' }, false],
  ])('%s leads to the dashboard with nothing kept', async (_, params, isTold) => {
    await follow(params);
    expect(targets()).toEqual([{ pathname: 'dashboard' }]);
    expect(selectDeeplinkPath(state())).toBe('');
    expect(selectIsDeeplinkTriggered(state())).toBe(isTold);
    expect(await sentLinks()).toHaveLength(isTold ? 1 : 0);
  });

  test('a refusal is told first. Nothing else happens when it is closed', async () => {
    // This campaign alone would only open the app. The p1 beside it makes the hook ask the server
    // after all.
    await follow({ path: 'checkin', token: 'refused', mcid: 'email:42164690', p1: 'x' });
    expect(screen.getByText('Link expired')).toBeVisible();
    // While the error stands, the hook gives no href. Closing it releases the one set from the
    // start, the dashboard.
    expect([shownModal(), targets()]).toEqual(['defaultError', []]);
    fireEvent.press(screen.getByText('OK'));
    expect([shownModal(), targets()]).toEqual(['', [{ pathname: 'dashboard' }]]);
    // Closing a refusal must not run the sign-out that belongs to the other modal.
    expect(trackActionForAdobe).not.toHaveBeenCalled();
    expect((await sandbox.log()).map(({ path }) => path)).not.toContain('profile/logout');
  });

  test.each([
    ['without a network', { drop: true }],
    ['that needs a newer app', { messages: [{ code: '410', message: 'Update' }] }],
  ])('a link %s leads to the dashboard, under what the app has told already', async (_, answer) => {
    // The fake clock moves on with real time. Without that, the setTimeout in follow would never
    // fire and the test would hang.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'], advanceTimers: true });
    await sandbox.plan({ method: 'GET', path: 'deeplink/v3', ...answer } as Parameters<
      typeof sandbox.plan
    >[0]);
    await follow({ path: 'checkin', token: 'T1' });
    jest.useRealTimers();
    expect(targets()).toEqual([{ pathname: 'dashboard' }]);
    // For these failures messageOf gives nothing, so no error is raised and the default target is
    // followed at once.
    expect(shownModal()).not.toBe('defaultError');
  });

  test.each([
    ['when the server hears of it', 200],
    ['when it can not be told', 500],
  ])('who opens the check-in of somebody else is signed out %s', async (_, status) => {
    // Has to come before the link, since nobody signed in means no mismatch.
    await signIn('alice');
    await follow({ path: 'checkin', token: 'T-70001' });
    expect([shownModal(), targets()]).toEqual(['deepLinkCheckinLogout', []]);
    expect(trackStateForAdobe).toHaveBeenCalledWith({
      state: 'homepage/reservation_does_not_match_account_modal',
    });

    // Planned only now, so that it meets the logout sent by the press below.
    if (status === 500) await sandbox.plan({ method: 'POST', path: 'profile/logout', status });
    fireEvent.press(screen.getByText('Sign out'));
    await waitFor(() => expect(targets()).toEqual([{ pathname: 'dashboard' }]));
    expect([tovoLoginStatus(state()), shownModal()]).toEqual([false, '']);
  });

  test('who leaves a link before it has led on finds the app uncovered', () => {
    // Not follow, which would wait until the link is done.
    open(UniversalHandler, { path: 'checkin', token: 'T-70001' });
    expect(selectIsLoadingDeeplink(state())).toBe(true);
    screen.unmount();
    expect(selectIsLoadingDeeplink(state())).toBe(false);
  });

  // The counterpart to the test with alice: a last name that matches a driver's is enough to go
  // on.
  test("a link of one's own asks nothing", async () => {
    await signIn('ann');
    await follow({ path: 'checkin', token: 'T-70001' });
    expect(targets()).toEqual([{ pathname: 'checkInStart' }]);
  });
});

/**
 * Can stand below its uses, because the tests run only after the whole module has been evaluated.
 */
const signIn = (name: string) =>
  loginService({ username: `${name}@example.com`, password: 'Secret123', remember_credentials: false });
