/*
 * Checks where each way out of the onboarding screen leads, what it leaves in storage and in the
 * store, and which scenes are reported while swiping. Navigation, feature flags and three
 * analytics functions are mocked, so the tests read the calls made to them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { shouldShowOneTrustBanner, trackStateForAdobe } from '@/analytics';
import { CarouselContainerTestIds } from '@/components/Carousel/styles';
import { getRegionCode } from '@/foundation/locale';
import { getStorageBoolean, getStorageString, removeFromStorage } from '@/foundation/storage';
import { i18n } from '@/localization';
import { dismissToDashboard, navigateTo } from '@/navigation';
import { readFlag } from '@/platform/feature-flags';
import { wrapper } from '@/services/testing';
import { selectJoinedKPlusFrom } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { Onboarding } from './Onboarding';

jest.mock('@/navigation');
jest.mock('@/platform/feature-flags');
// The rest of the module stays real, since the hook takes its action and state names from there.
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  shouldShowOneTrustBanner: jest.fn(),
  trackActionForAdobe: jest.fn(),
  trackStateForAdobe: jest.fn(),
}));

beforeEach(() => {
  jest.clearAllMocks();
  i18n.install('en_US', {
    login_action_title: 'Sign in',
    enroll_join_action: 'Join',
    welcome_screen_action_continue: 'Continue as guest',
    terms_of_use_acknlowedge_message: 'You agree to the #{terms}.',
    terms_of_use_link: 'terms',
  });
  // Storage outlives a single test, and the last one relies on finding neither entry at its start.
  removeFromStorage('termsOfUseDate');
  removeFromStorage('hasOnboarded');
});

const notice = (nextPath: string) => [{ pathname: 'dataCollectionNotice', params: { nextPath } }];

// A row holds the button, whether the notice is due, and the expected arguments of `navigateTo`.
// Signing in ignores the notice. An empty list means that `dismissToDashboard` is called instead.
test.each([
  ['Sign in', true, [{ pathname: 'signIn', params: { lastPage: 'onboarding' } }]],
  ['Join', true, notice('enrollmentStep1')],
  ['Join', false, [{ pathname: 'enrollmentStep1' }]],
  ['Continue as guest', true, notice('dashboard')],
  ['Continue as guest', false, []],
])('"%s" agrees to the terms and goes on; notice due: %p', async (label, isNoticeDue, opened) => {
  jest.mocked(shouldShowOneTrustBanner).mockResolvedValue(isNoticeDue);
  // The list of countries holds the region of the test run itself, so the terms show wherever it
  // runs.
  jest.mocked(readFlag).mockReturnValue({
    terms_enabled: true,
    terms_allowed_countries: [getRegionCode()],
    terms_acknowledgement_updated_on: '1 May 2025',
  });
  render(<Onboarding />, { wrapper });
  expect(screen.getByText('terms')).toBeVisible();
  // The async act lets the awaited notice check settle, so the navigation has happened before it
  // is looked at.
  await act(async () => fireEvent.press(screen.getByText(label)));

  expect(jest.mocked(navigateTo).mock.calls.flat()).toEqual(opened);
  expect(dismissToDashboard).toHaveBeenCalledTimes(opened.length === 0 ? 1 : 0);
  expect(getStorageString('termsOfUseDate')).toBe('1 May 2025');
  if (label === 'Join') expect(selectJoinedKPlusFrom(store.getState())).toBe('onboarding');
});

test('reports each scene as it comes into view, and is not seen again once it was left', async () => {
  jest.mocked(readFlag).mockReturnValue({});
  const { unmount } = render(<Onboarding />, { wrapper });
  // On pages 400 wide, 100 is a quarter of the way and stays on the first scene, 230 is past the
  // middle and counts as the second, 700 (1.75) as the third, and 380 (0.95) as the second again.
  // The first '1' expected below comes from mounting.
  for (const x of [100, 230, 700, 380]) {
    fireEvent.scroll(screen.getByTestId(CarouselContainerTestIds.strip), {
      nativeEvent: { contentOffset: { x }, layoutMeasurement: { width: 400 } },
    });
  }
  const pages = jest.mocked(trackStateForAdobe).mock.calls.map(([{ state }]) => state?.at(-1));
  expect(pages).toEqual(['1', '2', '3', '2']);

  expect(screen.queryByText('terms')).toBeNull();
  await act(async () => fireEvent.press(screen.getByText('Sign in')));
  expect(getStorageString('termsOfUseDate')).toBe('');
  // With navigation mocked the press doesn't leave the screen, so the entry is still absent;
  // unmounting is what writes it.
  expect(getStorageBoolean('hasOnboarded')).toBeNull();
  unmount();
  expect(getStorageBoolean('hasOnboarded')).toBe(true);
});
