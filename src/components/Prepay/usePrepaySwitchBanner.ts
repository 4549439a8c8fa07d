/*
 * Prepares the texts and handlers of a banner that offers the other way of paying. The amounts are
 * derived from the car class that the caller passes in, while the current charge type comes from
 * the store. The switch itself runs under the loader, and the help press only tracks and opens the
 * modal.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { VehicleClassDetails } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { switchPayment } from '@/services/booking/car-changes';
import { showModal } from '@/state/app-slices';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { findRateOrFirst, getPrepaySaving } from '@/state/formatters/vehicle-class';
import { selectChargeType } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

interface PrepaySwitch {
  /** What paying now saves. */
  differenceAmount: string;
  paylaterTotalAmount: string;
  onPressSwitchBanner: () => Promise<void>;
  onPressHelp: () => void;
}

/** Moves a booking between paying now and paying later. The screen has the modal "prepayModal". */
export function usePrepaySwitchBanner(
  carClass: Partial<Pick<VehicleClassDetails, 'price_differences' | 'vehicle_rates'>> | undefined,
): PrepaySwitch {
  const chargeType = useAppSelector(selectChargeType);
  const underLoader = useCallUnderLoader();
  // Undefined while there is no car class. The total below then becomes an empty string, just as
  // when the rate has no estimated total.
  const rate = carClass && findRateOrFirst(carClass, ChargeTypeConsts.PAYLATER);

  return {
    differenceAmount: carClass ? getPrepaySaving(carClass) : '',
    paylaterTotalAmount: rate?.price_summary.estimated_total_view?.format ?? '',
    onPressSwitchBanner: () =>
      underLoader(async () => {
        // Names the way the user moves to, not the present one: with PREPAY chosen the press
        // reports a switch to pay later, and with a different value or none a switch to pay now.
        trackActionForAdobe({
          action:
            chargeType === ChargeTypeConsts.PREPAY
              ? AnalyticsAction.prepayReviewSwitchPaylater
              : AnalyticsAction.prepayReviewSwitchPayNow,
        });
        // Awaited, so that the loader's task ends only when the switch does.
        await switchPayment();
      }),
    onPressHelp: () => {
      trackActionForAdobe({ action: AnalyticsAction.prepayReviewAcceptancePolicyModal });
      showModal(ModalIds.prepayModal);
    },
  };
}
