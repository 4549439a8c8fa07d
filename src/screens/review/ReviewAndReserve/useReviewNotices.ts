/*
 * Runs the side effects of the review page: a page report on each focus, a dialog for a prepay
 * error, the notice of the pick-up branch, and the invitation to redeem points. The last two
 * depend on each other, because the invitation waits until the page has lost focus once if there
 * is a notice to read. Whether to invite at all is worked out from the session and loyalty state
 * in useMayInviteToRedeem.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { AnalyticsState, ReservationContext, trackStateForAdobe } from '@/analytics';
import type { VehicleRate } from '@/client-library/records';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { pointsBalanceStatus } from '@/foundation/constants/app';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { navigateTo } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { globalState } from '@/state/global-store';
import { toPlain } from '@/state/selecting';
import { selectHasSeenRedeemModal } from '@/state/selectors/app-ui';
import { selectPrepayErrorMessage } from '@/state/selectors/commit-state';
import { selectModifyReservation, selectPickupBranchNotice } from '@/state/selectors/initiate';
import { selectPointsNotRedeemable } from '@/state/selectors/loyalty';
import { selectPointsExpireBeforeReturn } from '@/state/selectors/points-expiry';
import {
  selectCurrentRates,
  selectNoRedemptionAllowed,
  selectReservationVolatileCurrencyIndicator,
  tovoLoginStatus,
} from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setHasSeenRedeemModal, unsetPrepayErrorMessage } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import { useIsTruckLocation, useShouldShowNotEnoughPoints } from './booking-facts';

/** What opens by itself on the screen, and what is reported of it. */
export function useReviewNotices(): void {
  // The empty dependency list keeps the callback the same between renders. Without it the focus
  // effect would run again, and report again, on every render in focus.
  useFocusEffect(useCallback(() => reportPage(), []));

  const prepayError = useAppSelector(selectPrepayErrorMessage) ?? '';
  // The message itself is the key, and the empty string stands for no error. Clearing it after the
  // dialog opens brings the key back to empty.
  useOnceInFocus(prepayError, () => {
    if (!prepayError) return;
    showModal(ModalIds.defaultError, prepayError);
    unsetPrepayErrorMessage();
  });

  const hasBranchNotice = useAppSelector(selectPickupBranchNotice) !== undefined;
  const [hasLeftOnce, setHasLeftOnce] = useState(false);
  // Only the cleanup does something here: it runs when focus is lost, which is what opening the
  // notice causes. That ends the wait of the invitation below.
  useFocusEffect(useCallback(() => () => setHasLeftOnce(true), []));
  useOnceInFocus(String(hasBranchNotice), () => {
    if (hasBranchNotice) navigateTo({ pathname: RouteConstants.branchInfoWebviewModal });
  });

  const mayInvite = useMayInviteToRedeem();
  const hasSeenInvitation = useAppSelector(selectHasSeenRedeemModal);
  const isReadingNotice = hasBranchNotice && !hasLeftOnce;
  useOnceInFocus(
    String(hasSeenInvitation),
    () => {
      if (hasSeenInvitation || !mayInvite) return;
      showModal(ModalIds.redeemPointsRNR);
      setHasSeenRedeemModal(true);
    },
    // That page would cover it, and hide it for good.
    isReadingNotice,
  );
}

/** Whether the member could pay days of this booking with points, and does not yet. */
function useMayInviteToRedeem(): boolean {
  // An absent maximum counts as 0 days, so a change of booking then brings no invitation.
  const {
    chargeType,
    carClassRedemptionDayCount,
    maxDaysRedeemable = 0,
    confirmationNumber,
  } = useAppSelector(selectReservationSession);
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const isModifying = useAppSelector(selectModifyReservation);
  const isTruckLocation = useIsTruckLocation();
  const balanceStatus = useAppSelector(selectPointsNotRedeemable);
  const expireBeforeReturn = useAppSelector(selectPointsExpireBeforeReturn);
  const isNothingAllowed = useAppSelector(selectNoRedemptionAllowed);
  const hasTooFew = useShouldShowNotEnoughPoints();

  const isRedeeming = carClassRedemptionDayCount > 0;
  if (!isSignedIn || isRedeeming || chargeType === ChargeTypeConsts.PREPAY || isTruckLocation) return false;
  // A change of booking is judged by redeemable days alone; the checks of balance, expiry and
  // allowance below apply to new bookings.
  if (isModifying) return maxDaysRedeemable > 0;
  return (
    // Once booked, the page only waits to be closed.
    !confirmationNumber &&
    balanceStatus === pointsBalanceStatus.Active &&
    !hasTooFew &&
    !expireBeforeReturn &&
    !isNothingAllowed
  );
}

/**
 * Reads the store directly instead of subscribing, so a later change of price does not send
 * another report.
 */
function reportPage(): void {
  const state = globalState();
  const prices = toPlain<VehicleRate>(selectCurrentRates(state))?.price_summary;
  // A payment in EUR shown in USD counts as converted and adds the volatility flag as text.
  // Without prices both codes are undefined, hence equal, and no context is sent.
  const isConverted = prices?.estimated_total_payment.code !== prices?.estimated_total_view.code;
  const isVolatile = selectReservationVolatileCurrencyIndicator(state);
  trackStateForAdobe({
    state: AnalyticsState.reviewAndReserve,
    optionalContext: isConverted
      ? { [ReservationContext.reservationVolatileCurrency]: String(isVolatile) }
      : undefined,
  });
}
