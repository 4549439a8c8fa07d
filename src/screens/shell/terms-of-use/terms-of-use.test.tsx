import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { trackActionForAdobe } from '@/analytics';
import { getRegionCode } from '@/foundation/locale';
import { getStorageString, removeFromStorage } from '@/foundation/storage';
import { i18n } from '@/localization';
import { navigateTo } from '@/navigation';
import { readFlag } from '@/platform/feature-flags';
import { selectTOUModalNeedsToBeSeen } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { TermsOfUseUpdatedModal, TermsOfUseUpdatedModalTestIDs } from './TermsOfUseUpdatedModal';
import { useShowTermsOfUseModal } from './useShowTermsOfUseModal';

let mockPath = '/';
jest.mock('expo-router', () => {
  // The factory is hoisted above the imports, so it has to fetch React by itself.
  const { useEffect } = jest.requireActual('react');
  return {
    usePathname: () => mockPath,
    useIsFocused: () => true,
    // The screen counts as focused all the time here, so a plain effect does the same.
    useFocusEffect: (effect: () => () => void) => useEffect(effect, [effect]),
  };
});
jest.mock('@/navigation');
jest.mock('@/platform/feature-flags');
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  trackActionForAdobe: jest.fn(),
  trackActionForModal: jest.fn(),
  trackStateForModal: jest.fn(),
}));

function App() {
  // The hook works outside the Provider because it reads nothing from the store through React and
  // only calls setters.
  useShowTermsOfUseModal();
  return (
    <Provider store={store}>
      <TermsOfUseUpdatedModal />
    </Provider>
  );
}

/**
 * The region of the machine that runs the test is put on the list, so the terms apply wherever it
 * runs.
 */
const publish = (version: string) =>
  jest.mocked(readFlag).mockReturnValue({
    terms_enabled: true,
    terms_allowed_countries: [getRegionCode()],
    terms_acknowledgement_updated_on: version,
  });
const isAsking = () => screen.queryByTestId(TermsOfUseUpdatedModalTestIDs.container) !== null;
/**
 * A new path has to be drawn before the hook sees it, as its effect depends on the path alone.
 */
const goTo = (path: string) => {
  mockPath = path;
  screen.rerender(<App />);
  return isAsking();
};

test('new terms are asked for on each new screen until the user agrees', () => {
  i18n.install('en_US', { terms_of_use_acknlowedge_message: 'You agree to the #{terms}.' });
  removeFromStorage('termsOfUseDate');
  publish('1 May 2025');
  render(<App />);
  // The root path becomes an empty string and is passed over, onboarding is on the list of
  // exceptions, and the dashboard is the first screen that asks.
  expect(['/', '/onboarding', '/dashboard'].map(goTo)).toEqual([false, false, true]);

  // Reading them is not agreeing.
  fireEvent.press(screen.getByTestId(TermsOfUseUpdatedModalTestIDs.link));
  expect(navigateTo).toHaveBeenCalledWith({ pathname: 'termsOfUseWebViewModal' });
  // The page with the terms does not ask. The dashboard asks again, since the link has stored no
  // agreement.
  expect(['/termsOfUseWebViewModal', '/dashboard'].map(goTo)).toEqual([false, true]);
  expect(selectTOUModalNeedsToBeSeen(store.getState())).toBe(true);

  // Newer ones come out while they are on the screen.
  publish('2 June 2025');
  fireEvent.press(screen.getByTestId(TermsOfUseUpdatedModalTestIDs.contineuCta));
  expect(isAsking()).toBe(false);
  // The modal opened for the May version, but the flag is read when the button is pressed, so the
  // June one is stored and the next screen stays quiet.
  expect(getStorageString('termsOfUseDate')).toBe('2 June 2025');
  expect(selectTOUModalNeedsToBeSeen(store.getState())).toBe(false);
  expect(goTo('/myRentals')).toBe(false);

  publish('3 July 2025');
  // Publishing alone shows nothing. The flag is looked at only when the path changes.
  expect(isAsking()).toBe(false);
  expect(goTo('/dashboard')).toBe(true);
  expect(jest.mocked(trackActionForAdobe).mock.calls.map(([{ action }]) => action)).toEqual([
    'homepage:terms of use modal:terms of use',
    'homepage:terms of use modal:continue',
  ]);
});
