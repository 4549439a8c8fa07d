import { useFocusEffect, useIsFocused, useNavigation } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  AnalyticsAction,
  AnalyticsState,
  BaseContext,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import type { SessionAnswer } from '@/client-library/records';
import { hasDeeplinkError } from '@/components/ActiveRental/has-deeplink-error';
import { ModalIds } from '@/foundation/constants';
import { useIsMounted } from '@/hooks/useIsMounted';
import { tx } from '@/localization';
import { canGoBack, navigateBack, useLocalRouteParams } from '@/navigation';
import { holdWhileWaiting } from '@/navigation/back-key';
import { giveUpChange, isChangingCheckIn } from '@/services/booking/check-in-commit';
import { clearCurrentTicketSession } from '@/services/calls/check-in';
import { isCheckInLink, validateDeeplink } from '@/services/calls/content';
import { defaultCatcher, isApiError, isCancelFunctionError } from '@/services/errors';
import { handleSignOut, renewSession } from '@/services/session';
import { hideModal, showModal } from '@/state/app-slices';
import { refuseCheckIn } from '@/state/session-gate';
import {
  setDeeplinkLoading,
  setDeeplinkP1,
  setDeeplinkPath,
  setDeeplinkToken,
  setIsDeeplinkTriggered,
} from '@/state/slices/account';
import { isOfAnotherAccount, openTrip } from './trip-link';
import { useDeeplink } from './useDeeplink';

/** Campaigns whose links only open the app. */
const campaignsWithoutTrip = ['42164693', '42164690', '42164691', '42164696', '42164698'];

/** Asks the server what a link means, and readies the app for it. */
export function useUniversalHandler() {
  const params = useLocalRouteParams<'(deeplink)/en/universal-deeplink.html'>();
  const { path, stop, token = '', p1 = '' } = params;
  const { isRouterReady, href, setHref, mcid } = useDeeplink({
    unformattedMcid: params.mcid,
    mmc: params.mmc,
  });
  const [isBusy, setIsBusy] = useState(true);
  /** A modal has to be answered first. */
  const [hasError, setHasError] = useState(false);
  const isMounted = useIsMounted();

  const openLink = async () => {
    const answer = await validateDeeplink(params);
    if (!isMounted.current) return;
    const link = { action: path || stop || '', token, p1 };
    if (isOfAnotherAccount(link, answer)) {
      setHasError(true);
      dropCheckIn(answer);
      trackStateForAdobe({ state: AnalyticsState.deeplinkAccountDoesNotMatch });
      showModal(ModalIds.deepLinkCheckinLogout);
    } else if (hasDeeplinkError(answer)) {
      // The dashboard tells why.
      setIsDeeplinkTriggered(true);
    } else {
      setDeeplinkPath(link.action);
      setDeeplinkToken(token);
      setDeeplinkP1(p1);
      setHref(await openTrip(link, answer));
    }
  };

  const tellFailure = (error: unknown) => {
    const message = messageOf(error);
    if (!isMounted.current || message === undefined) return;
    setHasError(true);
    showModal(ModalIds.defaultError, message);
  };

  const stopWaiting = () => {
    setIsBusy(false);
    setDeeplinkLoading(false);
  };

  const open = async () => {
    if (!campaignsWithoutTrip.includes(mcid) || p1) {
      setDeeplinkLoading(true);
      // Below may lie what the link takes the place of.
      const releaseBackKey = holdWhileWaiting(() => {
        if (canGoBack()) navigateBack();
        else setIsBusy(false);
      });
      await openLink().catch(tellFailure);
      releaseBackKey();
    }
    stopWaiting();
  };

  const start = useEffectEvent(async () => {
    if (!isCheckInLink(params) || !isChangingCheckIn()) return open();
    setHasError(true);
    stopWaiting();
    showModal(ModalIds.deepLinkEndsChange);
  });

  useEffect(() => {
    setDeeplinkLoading(true);
    // People can go back before the link has begun.
    return () => void setDeeplinkLoading(false);
  }, []);

  const screen = useNavigation();
  const isFocused = useIsFocused();
  const hasStarted = useRef(false);
  useEffect(() => {
    if (!isFocused) return;
    const startOnce = async () => {
      // The silent sign-in comes first: it decides whose link this is, or ends with this page anew.
      await renewSession();
      if (hasStarted.current || !screen.isFocused()) return;
      hasStarted.current = true;
      await start();
    };
    void startOnce();
  }, [isFocused, screen]);

  // The modal is gone when another link was opened above. Whoever comes back from there goes on to the dashboard.
  useFocusEffect(useCallback(() => () => setHasError(false), []));

  const onSignOutPress = () => {
    trackActionForAdobe({
      action: AnalyticsAction.deeplinkAccountMismatchLogout,
      optionalContext: { [BaseContext.screenName]: AnalyticsState.deeplinkAccountDoesNotMatch },
    });
    hideModal(ModalIds.deepLinkCheckinLogout);
    void handleSignOut();
    setHasError(false);
  };

  return {
    href: isRouterReady && !isBusy && !hasError ? href : undefined,
    onSignOutPress,
    /** The link would end the change of a check-in. */
    onEndChangePress: () => {
      hideModal(ModalIds.deepLinkEndsChange);
      giveUpChange();
      setIsBusy(true);
      setHasError(false);
      void open();
    },
    onKeepChangePress: () => {
      hideModal(ModalIds.deepLinkEndsChange);
      navigateBack();
    },
    onErrorClosed: () => setHasError(false),
  };
}

/** None when the app tells by itself: of a missing network, an update that it needs, a booking that stands already. */
function messageOf(error: unknown): string | undefined {
  if (isCancelFunctionError(error)) return undefined;
  if (isApiError(error)) return error.message;
  if (!(error instanceof Error)) return undefined;
  defaultCatcher('useUniversalHandler')(error);
  return tx('error_generic_title');
}

/** The check-in that the link has opened is somebody else's. */
function dropCheckIn({ session }: SessionAnswer): void {
  if (!session.check_in) return;
  refuseCheckIn(session.check_in.ticket.confirmation_number);
  clearCurrentTicketSession({ skipShowNetworkErrorModal: true }).catch(defaultCatcher('dropCheckIn'));
}
