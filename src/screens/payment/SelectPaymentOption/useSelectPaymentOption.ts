/*
 * Supplies the choice of how to pay for one vehicle class: the price texts, the reason why points
 * can't be used, and the handlers behind the buttons. The class is found in the store by the
 * selected car code and may be undefined, which both helpers accept. Choosing an option first
 * updates the reservation under the loader and only then hands back the navigation, to the points
 * page for a redemption and to the extras otherwise.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { ChargeType, VehicleClass } from '@/client-library/records';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { numberWithCommas } from '@/foundation/texts';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { isBookedClass } from '@/services/booking/choose-class';
import { selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { showModal, showToast } from '@/state/app-slices';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { coversDay, isBalanceBlocked } from '@/state/formatters/points';
import { getPrepaySaving } from '@/state/formatters/vehicle-class';
import { selectSelectedCarCode } from '@/state/selectors/app-ui';
import { selectLoyaltyPointsText, selectPointsNotRedeemable } from '@/state/selectors/loyalty';
import { selectPointsExpireBeforeReturn } from '@/state/selectors/points-expiry';
import { getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { selectSingleVehicle } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** Books the chosen class, to be paid as the customer presses. */
export function useSelectPaymentOption() {
  // The inner hook runs first, because the selector of the outer one is built from the code it
  // returns. Both run on every render and so keep the order that React asks of hooks.
  const selectedVehicle = useAppSelector(selectSingleVehicle(useAppSelector(selectSelectedCarCode)));
  const { carClassRedemptionDayCount } = useAppSelector(selectReservationSession);
  const underLoader = useCallUnderLoader();

  return {
    selectedVehicle,
    ...getVehicleRatesTotalAmounts(selectedVehicle),
    ...useRedemptionPoints(selectedVehicle),

    onSelectOption: (chargeType: ChargeType) => {
      // Without a class there is nothing to book, so the press ends before the loader starts and
      // before it is tracked.
      if (!selectedVehicle) return undefined;
      const isRedeeming = chargeType === ChargeTypeConsts.REDEMPTION;
      return underLoader(async whileHere => {
        trackActionForAdobe({ action: actions[chargeType] });
        // The spread keeps the fields of the class, and the two below it must come after it to
        // win. With 3 redemption days in the session, REDEMPTION sends false and 3, PREPAY sends
        // true and undefined, and PAYLATER sends false and undefined. If the call rejects, the
        // line that returns the navigation isn't reached.
        await whileHere(
          selectVehicleAndUpdateRes({
            ...selectedVehicle,
            prepay_selected: chargeType === ChargeTypeConsts.PREPAY,
            redemption_day_count: isRedeeming ? carClassRedemptionDayCount : undefined,
          }),
        );
        // Returns the function itself, not its result, so navigation hasn't begun when this
        // callback ends.
        return isRedeeming ? goToRedemption : goToExtras;
      });
    },
    onPressHelp: () => showModal(ModalIds.prepayModal),
    onPressDisabledRedeemOption: () => showToast(ToastIds.redemptionPointsUnsupported),
    navigateToPrepayPolicies: () => {
      trackActionForAdobe({ action: AnalyticsAction.prepaySelectTermsLink });
      navigateTo({ pathname: RouteConstants.prepayPolicies });
    },
    navigateToTermsAndConditions: () => navigateTo({ pathname: RouteConstants.vehicleClassRentalTerms }),
  };
}

/**
 * The satisfies clause makes the compiler ask for an action for each charge type, so the lookup by
 * chargeType has no gap when a type is added.
 */
const actions = {
  PREPAY: AnalyticsAction.prepaySelectPayNow,
  PAYLATER: AnalyticsAction.prepaySelectPayLater,
  REDEMPTION: AnalyticsAction.paymentOptionsRedeem,
} as const satisfies Record<ChargeType, string>;

const goToExtras = () => navigateTo({ pathname: RouteConstants.vehicleExtras });
/** From there the way leads on to the extras. */
const goToRedemption = () =>
  navigateTo({
    pathname: RouteConstants.redeemPointsScreen,
    params: { previousScreen: RouteConstants.selectPaymentOption },
  });

/** What the class costs, by the way to pay. Empty where the class has none. */
function getVehicleRatesTotalAmounts(vehicle: VehicleClass | undefined) {
  // The empty fallback object leaves all three undefined when the class or its charges are
  // missing, so destructuring doesn't throw and the texts below come out empty.
  const { PREPAY, PAYLATER, REDEMPTION } = vehicle?.charges ?? {};
  // Taken as an amount and not as ready text, since it is formatted below. A numeric 0 shows as
  // empty, just as a missing charge does.
  const points = REDEMPTION?.total_price_view.amount;
  return {
    prepayTotalAmount: PREPAY?.total_price_view.format ?? '',
    paylaterTotalAmount: PAYLATER?.total_price_view.format ?? '',
    diffPrepay: vehicle?.charges ? getPrepaySaving(vehicle) : '',
    /** Points for a day. */
    redemptionTotalAmount: points ? numberWithCommas(points) : '',
  };
}

/** The member's points, and why they don't pay for a day of this class. Empty when they do. */
function useRedemptionPoints(vehicle: VehicleClass | undefined) {
  const points = useAppSelector(getMemberLoyaltyPoints);
  // These hooks run on each render, whatever the answer will be. The reasons are weighed only when
  // the returned function is called, with the values of that render.
  const isBlocked = isBalanceBlocked(useAppSelector(selectPointsNotRedeemable));
  const expireBeforeReturn = useAppSelector(selectPointsExpireBeforeReturn);
  const { carClassDetails, carClassRedemptionDayCount } = useAppSelector(selectReservationSession);
  // The first check that matches decides. With 0 points and 3 redeemed days the booked class
  // returns at once with no obstacle, while another class goes on to the expiry and then to the
  // balance.
  const getRedeemOptionErrorMessage = (): string => {
    // Its points have left the balance, and stay with whoever keeps the car.
    if (carClassRedemptionDayCount > 0 && vehicle && isBookedClass(vehicle, carClassDetails)) return '';
    // Stands before the balance check, so a member whose points expire too early and also fall
    // short is told about the expiry.
    if (expireBeforeReturn) return tx('redemption_points_expire_black_banner');
    return isBlocked || !coversDay(points, vehicle ?? {})
      ? tx('choose_your_rate_redeem_not_enough_points_subtitle')
      : '';
  };
  return { memberLoyaltyPoints: useAppSelector(selectLoyaltyPointsText), getRedeemOptionErrorMessage };
}
