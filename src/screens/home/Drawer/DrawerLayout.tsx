/*
 * Lays out the drawer with its screens, and beside it the modals that any of these screens can
 * need. The drawer takes its menu and header from the constants at the end, while the component
 * adds what depends on state: whether swiping is allowed, which screens load early and which help
 * modal is there. The modals stand outside the drawer, so they stay mounted when the user moves
 * from one screen to another.
 */
import { Drawer } from 'expo-router/drawer';
import { useEffect, useState, type ComponentProps } from 'react';

import { ContactUsModal } from '@/design-system/components/error-modals';
import { ScreensWithHeader } from '@/design-system/components/modal';
import { useIsCovered } from '@/design-system/components/modal-aware-view';
import { afterAnimations } from '@/foundation/after-animations';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectContactUs, selectRoadsideAssistance } from '@/state/selectors/content';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';
import { DrawerHeader } from '../DrawerHeader/DrawerHeader';
import { DrawerContent } from '../DrawerMenu/DrawerContent';
import { PromotionModal } from '../PromotionModal/PromotionModal';
import { WeekendSpecialModal } from '../WeekendSpecial/WeekendSpecialModal';
import { RoadsideAssistanceModal } from './RoadsideAssistanceModal';
import { SignOutModal } from './SignOutModal';

/** The screens that the menu leads to, and what all of them can show. */
export function DrawerLayout() {
  // Decides which help modal is mounted: roadside assistance for members, the contact details for
  // guests.
  const isSignedIn = useAppSelector(selectHasMember);
  const contactUs = useAppSelector(selectContactUs);
  const roadsideAssistance = useAppSelector(selectRoadsideAssistance);
  const isCovered = useIsCovered();
  // Some pages load before anybody opens them, but not before the first one shows.
  const [isShown, setIsShown] = useState(false);
  // Once this turns true, the rentals, rewards and profile screens stop being lazy and are built
  // in the background. The dashboard is built from the start, and the others wait until they are
  // opened.
  useEffect(() => afterAnimations(() => setIsShown(true)), []);

  return (
    <>
      <ScreensWithHeader>
        <Drawer
          initialRouteName={RouteConstants.dashboard}
          // The menu would open over the modal.
          screenOptions={{ ...screenOptions, swipeEnabled: !isCovered }}
          drawerContent={menu}
        >
          <Drawer.Screen name={RouteConstants.dashboard} options={{ lazy: false }} />
          <Drawer.Screen
            name={RouteConstants.appSettings}
            options={{ title: tx('menu_settings', 'App Settings') }}
          />
          <Drawer.Screen
            name={RouteConstants.myRentals}
            options={{ title: tx('rentals_navigation_title'), lazy: !isShown }}
          />
          <Drawer.Screen
            name={RouteConstants.aboutKovaraPlus}
            options={{ title: tx('rewards_learn_more_title', 'About Kovara Plus') }}
          />
          <Drawer.Screen
            name={RouteConstants.myRewardsAndBenefits}
            options={{ title: tx('rewards_title', 'My Rewards & Benefits'), lazy: !isShown }}
          />
          <Drawer.Screen
            name={RouteConstants.profileScreen}
            options={{ title: tx('profile_navigation_title'), lazy: !isShown }}
          />
          <Drawer.Screen
            name={RouteConstants.supportContact}
            options={{ title: tx('customer_support_navigation_title') }}
          />
        </Drawer>
      </ScreensWithHeader>
      {isSignedIn ? (
        <RoadsideAssistanceModal contactUs={contactUs} roadsideAssistance={roadsideAssistance} />
      ) : (
        <ContactUsModal contactUs={contactUs} />
      )}
      <WeekendSpecialModal />
      <SignOutModal />
      <PromotionModal />
    </>
  );
}

/**
 * Taken from the component itself, so the menu and the options below are checked against what the
 * drawer accepts.
 */
type DrawerProps = ComponentProps<typeof Drawer>;

/**
 * The drawer is closed by default, and its navigator keeps an entry of type "drawer" in the
 * history only while it is open. So isOpen follows the navigation state, and no second flag has to
 * be kept in step with it.
 */
const menu: DrawerProps['drawerContent'] = ({ navigation, state }) => (
  <DrawerContent
    isOpen={state.history.some(({ type }) => type === 'drawer')}
    closeDrawer={() => navigation.closeDrawer()}
    focusedRouteName={state.routeNames[state.index] ?? ''}
  />
);

/** The menu covers the window, but for its top: there the header shows through. */
const screenOptions = {
  drawerType: 'front',
  drawerStyle: { width: '100%', backgroundColor: 'transparent' },
  overlayColor: 'transparent',
  // Here isOpen tells whether the header belongs to the focused screen, by comparing route keys;
  // it says nothing about the menu. With the dashboard focused, its own header gets true and that
  // of the settings gets false. The layout gives the dashboard no title, so its screenName is
  // undefined unless the screen sets one.
  header: ({ navigation, route, options }) => {
    const { index, routes } = navigation.getState();
    return (
      <DrawerHeader
        screenName={options.title}
        isOpen={routes[index]?.key === route.key}
        toggleDrawer={() => navigation.toggleDrawer()}
      />
    );
  },
} satisfies DrawerProps['screenOptions'];
