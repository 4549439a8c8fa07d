import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { VehicleClassDetails } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { switchPayment } from '@/services/booking/car-changes';
import { isNetworkFailure } from '@/services/errors';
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

/**
 * Moves a booking between paying now and paying later. The screen has the modals "rnrScreenLoadingModal" and
 * "prepayModal", and "defaultError" for the message that `onSetError` gets.
 */
export function usePrepaySwitchBanner(
  carClass: Partial<Pick<VehicleClassDetails, 'price_differences' | 'vehicle_rates'>> | undefined,
  onSetError?: (message: string) => void,
): PrepaySwitch {
  const chargeType = useAppSelector(selectChargeType);
  const underLoader = useCallUnderLoader({
    loader: ModalIds.rnrScreenLoadingModal,
    setMessage: message => onSetError?.(message),
  });
  const rate = carClass && findRateOrFirst(carClass, ChargeTypeConsts.PAYLATER);

  return {
    differenceAmount: carClass ? getPrepaySaving(carClass) : '',
    paylaterTotalAmount: rate?.price_summary.estimated_total_view?.format ?? '',
    onPressSwitchBanner: () =>
      underLoader(
        async () => {
          trackActionForAdobe({
            action:
              chargeType === ChargeTypeConsts.PREPAY
                ? AnalyticsAction.prepayReviewSwitchPaylater
                : AnalyticsAction.prepayReviewSwitchPayNow,
          });
          await switchPayment();
        },
        {
          onFailure: (failure, tell) => {
            // Without a place for the message, its modal would show the text of an older failure.
            if (onSetError || isNetworkFailure(failure)) tell(failure);
          },
        },
      ),
    onPressHelp: () => {
      trackActionForAdobe({ action: AnalyticsAction.prepayReviewAcceptancePolicyModal });
      showModal(ModalIds.prepayModal);
    },
  };
}
