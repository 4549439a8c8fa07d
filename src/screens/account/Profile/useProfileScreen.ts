/*
 * Does what is due when the profile screen gains focus: it shows a modal to members with the DNR
 * error, confirms a new password with a toast, or scrolls to the payments. The last two are
 * triggered by route parameters, which are cleared once handled. The scroll relies on handleLayout
 * having stored a position before.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { appSettingsUrls } from '@/foundation/constants/web-urls';
import { openUrl } from '@/foundation/links';
import { setRouteParams, useLocalRouteParams } from '@/navigation';
import { hideModalIfShown, showModal, showToast } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/content';
import { selectDNRError } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';

export function useProfileScreen() {
  const { updatedPassword, previousScreen } = useLocalRouteParams<'profileScreen'>();
  const mayNotRent = useAppSelector(selectDNRError);
  const paymentsRef = useRef<ScrollView>(null);
  // A ref, so a new position causes no render and the scroll effect reads the latest one. It stays
  // 0, the top, until a layout with a height arrives.
  const paymentsTop = useRef(0);

  useFocusEffect(
    useCallback(() => {
      // Nothing is cleared here, so the modal comes back at every focus while the error stands.
      if (mayNotRent) showModal(ModalIds.profileDnRError);
    }, [mayNotRent]),
  );

  // The page stays in the menu, so what it was opened with counts once.
  useFocusEffect(
    useCallback(() => {
      // Route parameters are text: 'false' would pass a plain truth check.
      if (updatedPassword !== 'true') return;
      showToast(ToastIds.passwordUpdated);
      setRouteParams(RouteConstants.profileScreen, { updatedPassword: undefined });
    }, [updatedPassword]),
  );
  useFocusEffect(
    useCallback(() => {
      if (previousScreen !== RouteConstants.addPaymentMethods) return;
      // Without a mounted scroll view nothing moves, yet the parameter below is still used up.
      paymentsRef.current?.scrollTo({ y: paymentsTop.current, animated: true });
      setRouteParams(RouteConstants.profileScreen, { previousScreen: undefined });
    }, [previousScreen]),
  );

  return {
    contactUs: useAppSelector(selectContactUs),
    paymentsRef,
    handleLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // In the browser a page has no size while another one covers it, and a new card changes its height just then.
      if (layout.height > 0) paymentsTop.current = layout.y;
    },
    onPressContinueDnRModal: () => hideModalIfShown(ModalIds.profileDnRError),
    onPressDeleteContinue: () => {
      hideModalIfShown(ModalIds.deleteAccount);
      void openUrl(appSettingsUrls.dataDeletionPolicy);
    },
  };
}
