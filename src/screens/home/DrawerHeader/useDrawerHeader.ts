/*
 * Gathers what the drawer's header needs: its padding, whether the right control shows, the
 * handlers and the animated styles of the three bars. The styles follow the drawer's progress on
 * the animation thread, so they also move while a finger drags the menu.
 */
import { usePathname } from 'expo-router';
import { useDrawerProgress, useDrawerStatus } from 'expo-router/drawer';
import { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { AnalyticsAction, AnalyticsState, trackActionForAdobe, trackStateForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { showModal } from '@/state/app-slices';
import { useDynamicPadding } from './useDynamicPadding';

const screensWithNoRightIcon: readonly string[] = [RouteConstants.appSettings];

export function useDrawerHeader(toggleDrawer: () => void) {
  // Takes off the first slash only: "/a" becomes "a", but "/a/b" becomes "a/b" and would match no
  // plain route name.
  const route = usePathname().replace('/', '');
  return {
    isDrawerClosed: useDrawerStatus() === 'closed',
    paddingTop: useDynamicPadding(),
    shouldShowRightIcon: !screensWithNoRightIcon.includes(route),
    ...useMenuIcon(),
    onPressSignOut: () => showModal(ModalIds.signOut),
    onPressToggleDrawer: () => {
      trackActionForAdobe({ action: AnalyticsAction.drawerOpen });
      trackStateForAdobe({ state: AnalyticsState.drawer });
      toggleDrawer();
    },
  };
}

/** Three bars that turn into an X while the drawer opens. */
function useMenuIcon() {
  const progress = useDrawerProgress();
  const animatedTop = useAnimatedStyle(() => turned(progress.value, 1));
  const animatedMiddle = useAnimatedStyle(() => ({ transform: [{ scale: 1 - clamped(progress.value) }] }));
  const animatedBottom = useAnimatedStyle(() => turned(progress.value, -1));
  return { animatedTop, animatedMiddle, animatedBottom };
}

// The animation thread gets these as values, so each must stand above those that call it.
function clamped(progress: number): number {
  'worklet';
  // Holds the progress within 0 and 1, so 1.2 counts as 1 and the bars never turn past the X.
  return interpolate(progress, [0, 1], [0, 1], 'clamp');
}

function turned(progress: number, direction: 1 | -1) {
  'worklet';
  // The sign makes the outer bars mirror each other. At progress 0.5 the top bar has a share of
  // 0.5, which moves it by -0.75 and turns it by 22.5 degrees; the bottom bar gets 0.75 and -22.5
  // degrees. The middle bar is then at half its size, and gone at 1.
  const share = clamped(progress) * direction;
  return { transform: [{ translateY: -1.5 * share }, { rotate: `${45 * share}deg` }] };
}
