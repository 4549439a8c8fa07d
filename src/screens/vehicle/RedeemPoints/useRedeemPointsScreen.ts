/*
 * Lets a member choose how many rental days to pay with points and shows what is then owed. The
 * reservation session gives the booked day count and the limit, usePricedDays holds the count on
 * show, and the class details stored for that class code and count give the matching price. The
 * reservation itself is updated in handleContinue, which then hands over the next navigation.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants, ToastIds } from '@/foundation/constants';
import { formatPrice } from '@/foundation/texts';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useTellFailure } from '@/hooks/useTellFailure';
import { tx } from '@/localization';
import { navigateBack, navigateTo, useLocalRouteParams } from '@/navigation';
import { selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { showToast } from '@/state/app-slices';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { withRedeemedDays } from '@/state/formatters/points';
import { findRateOrFirst } from '@/state/formatters/vehicle-class';
import { selectVehicleClassDetails } from '@/state/selectors/content';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { usePricedDays } from './usePricedDays';

/** How many days of the rental a member pays with points. */
export function useRedeemPointsScreen() {
  const { previousScreen } = useLocalRouteParams<'redeemPointsScreen'>();
  const {
    carClassDetails,
    carClassRedemptionDayCount: bookedDays,
    maxDaysRedeemable: maxDays = 0,
    redemptionPoints,
    originalValueWithoutRedemption,
    reservationTotalAmount: bookedTotal,
    prepaySelected,
  } = useAppSelector(selectReservationSession);
  // The empty object lets booked.code be read before the session has a class; handleContinue
  // checks for that case again before it updates anything.
  const booked = withRedeemedDays(carClassDetails ?? {}, 0);
  const { days, isPriced, step } = usePricedDays({
    code: booked.code,
    bookedDays,
    maxDays,
    onFailure: useTellFailure(),
  });
  // Looked up by day count as well as code, so the owed total follows days when a step changes it.
  const priced = useAppSelector(selectVehicleClassDetails(booked.code, days));
  // Who uses points pays the rest later.
  const rate = findRateOrFirst(priced, ChargeTypeConsts.PAYLATER);
  const underLoader = useCallUnderLoader();
  const unit = tx(days > 1 ? 'reservation_rate_daily_unit_plural' : 'reservation_rate_daily_unit');
  const tellLimit = () => showToast(ToastIds.maxRedemptionReached);

  // With 2 days booked, a limit of 3 and 500 points a day, stepping up to 3 gives 1500
  // pointsSpent, disables the increment and takes the owed total from the pay-later rate. Back at
  // 2 the booked total is used again.
  return {
    points: redemptionPoints,
    redemptionCount: days,
    disableIncrement: days >= maxDays,
    disableDecrement: days === 0,
    onDisabledPress: tellLimit,
    incrementDay: () => {
      if (step(1)) trackActionForAdobe({ action: AnalyticsAction.incrementRedemptionPoints });
      else tellLimit();
    },
    decrementDay: () => {
      if (step(-1)) trackActionForAdobe({ action: AnalyticsAction.decrementRedemptionPoints });
    },
    pointsSpent: Number(redemptionPoints ?? 0) * days,
    creditDays: `(-${days} ${unit})`,
    isFetching: !isPriced,
    /** Before points. */
    reservationTotalAmount: bookedDays > 0 ? originalValueWithoutRedemption : bookedTotal,
    totalOwedAmount:
      days === bookedDays ? bookedTotal : formatPrice(rate?.price_summary?.estimated_total_view, false),
    handleContinue: () => {
      trackActionForAdobe({ action: AnalyticsAction.redemptionPointsContinue });
      // The navigation is returned only after the update has been awaited, so an update that
      // throws leaves nothing to navigate with.
      void underLoader(async whileHere => {
        if (carClassDetails) {
          await whileHere(
            selectVehicleAndUpdateRes({
              ...withRedeemedDays(carClassDetails, days),
              // Only a rental without points can be paid now, and keeps that price.
              ...(days === 0 && prepaySelected && { prepay_selected: true }),
            }),
          );
        }
        // Going back from here would land on the payment choice again, so that route goes on to
        // the extras instead.
        return previousScreen === RouteConstants.selectPaymentOption
          ? () => navigateTo({ pathname: RouteConstants.vehicleExtras })
          : navigateBack;
      });
    },
  };
}
