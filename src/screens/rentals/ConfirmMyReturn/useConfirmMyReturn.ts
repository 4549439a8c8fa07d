/*
 * Finds the rental named in the route and prepares what the return page shows and does. Confirming
 * and changing both pass a shared description of the rental to a helper, together with a function
 * that opens the ticket and a way to the identity page. Closing goes to the dashboard and also
 * resets the flow, while unmounting forgets a new return. The page view is reported once the
 * lookup has finished.
 */
import { useEffect, useEffectEvent } from 'react';

import {
  AnalyticsAction,
  AnalyticsState,
  getContextForRentalDetails,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import { confirmUnderLoader } from '@/components/ActiveRental/confirm-return';
import { formatRentalTime } from '@/components/ActiveRental/format-rental-time';
import { modifyUnderLoader, offerCall } from '@/components/ActiveRental/modify-return';
import { useReturnBranch } from '@/components/ActiveRental/useReturnBranch';
import { afterAnimations } from '@/foundation/after-animations';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToDashboard, navigateTo, useLocalRouteParams } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { forgetNewReturn, resetConfirmModify } from '@/services/booking/unfinished-flows';
import { defaultCatcher } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectIsAppOpenFromCMDeeplink } from '@/state/selectors/app-ui';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';
import { useNamedRental } from '../shared/named-rental';
import { openForChange, openForConfirmation } from './open-ticket';

export function useConfirmMyReturn() {
  const { tripIdentifier = '' } = useLocalRouteParams<'confirmMyReturn'>();
  const { rental, isLookedUp, isReady } = useNamedRental(tripIdentifier);
  const isFromLink = useAppSelector(selectIsAppOpenFromCMDeeplink) ?? false;
  useReturnBranch(rental);

  const underLoader = useCallUnderLoader();

  // Reads the rental at the time of the call, so the effect below needn't depend on it. Without a
  // rental the report goes out with no context.
  const trackPage = useEffectEvent(() =>
    trackStateForAdobe({
      state: AnalyticsState.confirmMyReturn,
      optionalContext: rental && getContextForRentalDetails(tripIdentifier, isLookedUp),
    }),
  );
  // Waits for the lookup, so that the report can carry the details of the rental. A later change
  // to the rental doesn't report again while isReady stays true.
  useEffect(() => {
    if (isReady) trackPage();
  }, [isReady]);

  // Returning true marks the back press as handled, so the default step back doesn't follow the
  // dismissal.
  useNativeBackHandler(true, () => {
    dismissToDashboard();
    return true;
  });
  // The effect does nothing on mounting: it returns forgetNewReturn as its cleanup, which React
  // calls when the page goes away.
  useEffect(() => forgetNewReturn, []);

  const handleCloseClicked = () => {
    // The reset is handed over before the page is dismissed and isn't awaited. A rejection goes to
    // the catcher instead of being left unhandled.
    afterAnimations(() => void resetConfirmModify().catch(defaultCatcher('resetConfirmModify')));
    dismissToDashboard();
  };
  const confirmIdentity = () =>
    navigateTo({ pathname: RouteConstants.confirmIdentity, params: { ticketNumber: tripIdentifier } });
  // Built on each render and undefined without a rental, which both handlers check. It counts as
  // coming from a link if the rental had to be looked up or if the app was opened by one.
  const card = rental && {
    rental,
    isFromDeeplink: isLookedUp || isFromLink,
    underLoader,
    // The dashboard, to which a confirmed return leads, says so.
    returnConfirmedModal: ModalIds.dashboardReturnConfirmedModal,
  };

  return {
    isReady,
    rental,
    displayTime: formatRentalTime(rental?.returnTime ?? ''),
    handleConfirmReturnClicked: () => {
      trackActionForAdobe({
        action: AnalyticsAction.rentalDetailsConfirmReturnConfirm,
        optionalContext: { 'frictionless.confirm_start': true },
      });
      // The press is already tracked here. Without a rental nothing else happens, and the check
      // narrows card for the call below.
      if (!card) return;
      // Both outcomes of onConfirmed end at the dashboard, but only a member's goes through
      // handleCloseClicked and so resets the flow as well. Whether there is a member is read from
      // the store at that moment, not when the button was pressed.
      void confirmUnderLoader(card, {
        open: openForConfirmation,
        confirmIdentity,
        // There a member's first rental has its place. A guest has no other.
        onConfirmed: () => (selectHasMember(globalState()) ? handleCloseClicked() : dismissToDashboard()),
        onFailure: offerCall,
      });
    },
    handleModifyReturnClicked: () => {
      trackActionForAdobe({
        action: AnalyticsAction.rentalDetailsConfirmReturnModify,
        optionalContext: { 'frictionless.modify_start': true },
      });
      if (!card) return;
      // The modal takes precedence: when the rental asks for it, the change isn't started from
      // here. Otherwise openForChange turns a rejected guest link into false instead of a failure.
      if (card.rental.shouldShowExtendRentalModal) showModal(ModalIds.extendRentalModal);
      else void modifyUnderLoader(card, { open: openForChange, confirmIdentity });
    },
    handleCloseClicked,
  };
}
