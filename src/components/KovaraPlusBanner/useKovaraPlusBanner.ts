/*
 * Works out what the points banner shows and what its button does, from the route name, the
 * session and a flag in the store. That flag, which says whether points are shown, is shared
 * beyond the banner, so it is changed through setShowRedemptionPoints and not kept locally. On the
 * review screen the button redeems or removes points; elsewhere it switches the flag.
 */
import { useIsFocused, useRoute } from 'expo-router';
import { useEffect } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { showModal } from '@/state/app-slices';
import { isBalanceBlocked, withRedeemedDays } from '@/state/formatters/points';
import { selectShowRedemptionPoints } from '@/state/selectors/app-ui';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectLoyaltyPointsText, selectPointsNotRedeemable } from '@/state/selectors/loyalty';
import { selectPointsExpireBeforeReturn } from '@/state/selectors/points-expiry';
import { getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { selectNoRedemptionAllowed } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setShowRedemptionPoints } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

export function useKovaraPlusBanner(shouldShowNotEnoughPoints: boolean) {
  // Not the page on top: the banner would change in sight while the next page slides over it.
  const screen = useRoute().name;
  const isReview = screen === RouteConstants.reviewAndReserve;
  const isShowingPoints = useAppSelector(selectShowRedemptionPoints);
  const isNothingAllowed = useAppSelector(selectNoRedemptionAllowed);
  const points = useAppSelector(getMemberLoyaltyPoints);
  // Counts on the review screen alone: elsewhere a blocked member can still look at the points.
  const isBlocked = isBalanceBlocked(useAppSelector(selectPointsNotRedeemable));
  const expireBeforeReturn = useAppSelector(selectPointsExpireBeforeReturn);
  const { carClassDetails, carClassRedemptionDayCount, pointsRedeemed } =
    useAppSelector(selectReservationSession);
  const showHasRedeemedPoints = isReview && carClassRedemptionDayCount > 0;
  const underLoader = useCallUnderLoader();
  useShownWhileModifying();

  // Without the flag the balance isn't compared at all. With it, 5000 points against 1000 pass. If
  // the class details are missing, Number(undefined) is NaN, the comparison fails and the button
  // goes.
  const hasEnough = !shouldShowNotEnoughPoints || points > Number(carClassDetails?.redemption_points);
  const openRedemption = () => navigateTo({ pathname: RouteConstants.redeemPointsScreen });

  // Books the same class again with zero redeemed days. Without class details nothing is sent.
  const removePoints = () => {
    trackActionForAdobe({ action: AnalyticsAction.removeRedeemedPoints });
    return underLoader(async () => {
      if (carClassDetails) await selectVehicleAndUpdateRes(withRedeemedDays(carClassDetails, 0));
    });
  };

  // The order matters: where nothing is allowed, even a booking with a redeemed day gets the modal
  // and no call is made. Removal comes before redemption, as both belong to the review screen.
  const toggleShowPoints = () => {
    if (isNothingAllowed) return showModal(ModalIds.noRedemptionAllowed);
    if (showHasRedeemedPoints) return removePoints();
    if (isReview) {
      trackActionForAdobe({ action: AnalyticsAction.redeemPoints });
      return openRedemption();
    }
    const { show, hide } = screen === RouteConstants.vehicleClassDetails ? actions.details : actions.list;
    // isShowingPoints is still the value from before the press, so true means that this press
    // hides them.
    trackActionForAdobe({ action: isShowingPoints ? hide : show });
    setShowRedemptionPoints(!isShowingPoints);
  };

  // Tests the cases in the same order as toggleShowPoints, so that the label matches what a press
  // does.
  const getButtonTitle = (): string => {
    if (showHasRedeemedPoints) return tx('redemption_remove_point_button_title');
    if (isReview) return tx('redemption_redeem_points');
    return tx(
      isShowingPoints ? 'redemption_header_points_hide_label' : 'redemption_header_points_show_label',
    );
  };

  return {
    memberLoyaltyPoints: useAppSelector(selectLoyaltyPointsText),
    /** Says why there is no button. */
    getTitle: () =>
      tx(
        expireBeforeReturn
          ? 'redemption_points_expire_black_banner'
          : 'choose_your_rate_redeem_not_enough_points_subtitle',
      ),
    getButtonTitle,
    toggleShowPoints,
    showTextButton: hasEnough && !(isBlocked && isReview) && !expireBeforeReturn,
    isRedeemPointsScreen: screen === RouteConstants.redeemPointsScreen,
    showHasRedeemedPoints,
    pointsRedeemed,
    daysRedeemedString: `${carClassRedemptionDayCount} ${tx(
      carClassRedemptionDayCount > 1 ? 'reservation_rate_daily_unit_plural' : 'reservation_rate_daily_unit',
    )}`,
    onPressDaysRedeeming: openRedemption,
  };
}

/**
 * Declared below the hook, which is fine because it is read on a press, long after the module has
 * loaded.
 */
const actions = {
  list: { show: AnalyticsAction.selectVhclShowPoints, hide: AnalyticsAction.selectVhclHidePoints },
  details: {
    show: AnalyticsAction.vhclClassDetailsShowPoints,
    hide: AnalyticsAction.vhclClassDetailsHidePoints,
  },
};

/** Who changes a booking sees what the cars cost in points, each time anew. */
function useShownWhileModifying(): void {
  const isFocused = useIsFocused();
  const isModifying = useAppSelector(selectModifyReservation);
  // Runs when focus or modifying changes, not when the flag does, so points hidden by hand stay
  // hidden until the screen is focused again. There is no cleanup: leaving the screen keeps the
  // flag.
  useEffect(() => {
    if (isFocused && isModifying) setShowRedemptionPoints(true);
  }, [isFocused, isModifying]);
}
