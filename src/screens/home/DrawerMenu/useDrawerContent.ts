/*
 * Connects the menu to the store, analytics and navigation. It reads the user's circumstances, has
 * drawerSections turn them into rows, and gives those rows their handlers. Most presses run
 * through handleDrawerItemPress, which tracks, closes the menu and then navigates, in that order.
 * Sign-out, feedback and the close button have paths of their own.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  AnalyticsAction,
  getQualtricsFeedbackUrl,
  trackActionForAdobe,
  updateQualtricsParameter,
} from '@/analytics';
import { ModalIds, RouteConstants, WebViewOptions } from '@/foundation/constants';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { useBeginBooking } from '@/hooks/useBeginBooking';
import { navigateTo, navigateToWebView, type RouteDestination } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { selectIsDealsEnabled } from '@/state/selectors/app-ui';
import { selectWeekendDeals } from '@/state/selectors/content';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { selectHasMember } from '@/state/session-gate';
import { setNavigationSource } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import { useDynamicPadding } from '../DrawerHeader/useDynamicPadding';
import { drawerSections } from './drawer-sections';

export function useDrawerContent(closeDrawer: () => void) {
  const isSignedIn = useAppSelector(selectHasMember);
  const region = useAppSelector(selectUserRegion);
  const isDealsEnabled = useAppSelector(selectIsDealsEnabled);
  const beginBooking = useBeginBooking();

  /** Leads to a screen, and closes the menu before that unless it shall stay open behind it. */
  const handleDrawerItemPress =
    (target: RouteDestination, startsReservation = false, keepsOpen = false) =>
    () => {
      // The reservation flag comes before the route because two rows share locationSearch: "start
      // a reservation" passes true and gets its own action, while "look up a location" falls
      // through to the one listed for the route.
      const action = startsReservation
        ? AnalyticsAction.drawerStartReservation
        : actionForRoute[target.pathname];
      // Signing in, for instance, has no entry in the table, so that press closes the menu and
      // navigates without being tracked.
      if (action) trackActionForAdobe({ action });
      if (!keepsOpen) closeDrawer();
      // The location search is not opened directly: the navigation is handed to beginBooking as a
      // callback, so it happens when that calls it. This holds for both rows that lead there, not
      // only for the one that starts a reservation.
      if (target.pathname !== RouteConstants.locationSearch) return navigateTo(target);
      void beginBooking(() => navigateTo(target));
    };

  // Used by the sign-out row and by the invisible button over the header. It only opens the
  // confirmation, after closing the menu; the session ends no sooner than the user agrees there.
  const onPressSignOut = () => {
    trackActionForAdobe({ action: AnalyticsAction.drawerSignOut });
    closeDrawer();
    showModal(ModalIds.signOut);
  };

  return {
    drawerMenu: drawerSections({
      isSignedIn,
      isDealsEnabled,
      isInNorthAmerica: isUserRegionInUSCA(region),
      goTo: handleDrawerItemPress,
      lookUpLocation: () => {
        // Recorded before the handler runs, so the source is already set when the search opens.
        // The trailing parentheses matter: handleDrawerItemPress returns a handler, and without
        // them the press would do nothing more.
        setNavigationSource('lookup');
        handleDrawerItemPress({ pathname: RouteConstants.locationSearch })();
      },
      openFeedbackUrl,
      signOut: onPressSignOut,
    }),
    handleDrawerItemPress,
    onPressSignOut,
    // For the button in the see-through header. Rows close the menu through closeDrawer itself, so
    // this action is not tracked for them.
    onPressCloseDrawer: () => {
      trackActionForAdobe({ action: AnalyticsAction.drawerClose });
      closeDrawer();
    },
    weekendDeals: useAppSelector(selectWeekendDeals),
    paddingTop: useDynamicPadding(),
    bottom: useSafeAreaInsets().bottom,
  };
}

/** The other routes tell nothing. */
const actionForRoute: Record<string, string | undefined> = {
  [RouteConstants.myRentals]: AnalyticsAction.drawerMyRentals,
  [RouteConstants.myRewardsAndBenefits]: AnalyticsAction.drawerMyRewards,
  [RouteConstants.aboutKovaraPlus]: AnalyticsAction.drawerMyRewards,
  [RouteConstants.profileScreen]: AnalyticsAction.drawerMyProfile,
  [RouteConstants.locationSearch]: AnalyticsAction.drawerLocations,
  [RouteConstants.localDealsScreen]: AnalyticsAction.drawerDeals,
  [RouteConstants.localDealsDetailsScreen]: AnalyticsAction.drawerLocalDeals,
  [RouteConstants.supportContact]: AnalyticsAction.drawerCustomerSupport,
  [RouteConstants.appSettings]: AnalyticsAction.drawerSettings,
};

/** The menu stays open: closing the form leads to the dashboard. */
function openFeedbackUrl(): void {
  // Both parameters are set before getQualtricsFeedbackUrl is called, so keep that order when
  // adding another. closeDrawer is out of reach here, as the function stands outside the hook.
  trackActionForAdobe({ action: AnalyticsAction.drawerFeedback });
  updateQualtricsParameter('link_name', 'Menu_Send_App_Feedback');
  updateQualtricsParameter('screen_name', 'homepage');
  navigateToWebView(getQualtricsFeedbackUrl(), WebViewOptions.sendUsAppFeedback, undefined, true, 'close');
}
