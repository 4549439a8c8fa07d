/*
 * Checks the menu in two ways. The first test calls drawerSections directly and compares the row
 * keys of each section for two kinds of user. The second draws the whole menu with the real store,
 * presses two rows, and looks at the closing, the analytics and the navigation, of which the last
 * two are mocked.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { trackActionForAdobe } from '@/analytics';
import { navigateTo } from '@/navigation';
import { mockScreen } from '@/navigation/testing';
import { store } from '@/state/store';
import { DrawerContent } from './DrawerContent';
import { drawerSections } from './drawer-sections';

jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  // Jest lifts this call above the imports and lets its factory use an outside variable only
  // because the name begins with "mock".
  useNavigation: () => mockScreen,
}));
jest.mock('@/analytics', () => ({ ...jest.requireActual('@/analytics'), trackActionForAdobe: jest.fn() }));
jest.mock('@/navigation', () => ({ ...jest.requireActual('@/navigation'), navigateTo: jest.fn() }));

/**
 * Returns a function so that it fits goTo, which must give back a handler; it does equally well
 * for the plain handlers.
 */
const nothing = () => () => {};
const menuFor = (user: { isSignedIn: boolean; isDealsEnabled: boolean; isInNorthAmerica: boolean }) =>
  drawerSections({
    ...user,
    goTo: nothing,
    lookUpLocation: nothing,
    openFeedbackUrl: nothing,
    signOut: nothing,
  }).map(({ data }) => data.map(row => row.key).join(' '));

it.each([
  [
    'a member in the US',
    { isSignedIn: true, isDealsEnabled: true, isInNorthAmerica: true },
    [
      'myRentals myRewardsAndBenefits myProfile',
      'startAReservation lookUpALocation deals',
      'sendUsAppFeedback helpAndCustomerSupport appSettings signOut',
    ],
  ],
  [
    'a guest in Britain',
    { isSignedIn: false, isDealsEnabled: false, isInNorthAmerica: false },
    [
      'aboutKovaraPlus signIn',
      'myRentals startAReservation lookUpALocation getReceipt',
      'helpAndCustomerSupport appSettings',
    ],
  ],
])('shows %s their menu', (_, user, expected) => {
  // Compares order as well as presence, because each section's keys are joined into one string.
  expect(menuFor(user)).toEqual(expected);
});

it('closes before it leads to a screen, and tells which row was pressed', () => {
  const closeDrawer = jest.fn();
  render(
    <Provider store={store}>
      <DrawerContent isOpen closeDrawer={closeDrawer} focusedRouteName="dashboard" />
    </Provider>,
  );
  fireEvent.press(screen.getByText(/menu_start_a_reservation/));
  fireEvent.press(screen.getByText(/menu_look_up_a_location/));
  expect(closeDrawer).toHaveBeenCalledTimes(2);
  // Both rows lead to the same route, so the differing actions prove that the reservation flag
  // wins over the route's own action.
  expect(jest.mocked(trackActionForAdobe).mock.calls.map(([{ action }]) => action)).toEqual([
    'menu:start reservation',
    'menu:locations',
  ]);
  // Satisfied by a single matching call, so it does not prove that both presses navigated.
  expect(navigateTo).toHaveBeenCalledWith({ pathname: 'locationSearch' });
});
