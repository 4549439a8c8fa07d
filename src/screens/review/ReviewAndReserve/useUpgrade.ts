/*
 * Returns the handler that swaps the booked class for the offered one. It notes the old and new
 * class codes and reports the choice before the loader starts, then takes the upgrade and selects
 * the new class.
 */
import { AnalyticsAction, AnalyticsActionValues, ReservationContext, trackActionForAdobe } from '@/analytics';
import { ToastIds } from '@/foundation/constants';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { takeUpgrade } from '@/services/booking/car-changes';
import { showToast } from '@/state/app-slices';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectUpgradeOffer } from '@/state/selectors/upgrade-offer';
import { setNewCarClassCode, setOldCarClassCode, setSelectedCarCode } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

/** Takes the better class that the page offers. */
export function useUpgrade(underLoader: CallUnderLoader): () => Promise<void> {
  const { carClassDetails } = useAppSelector(selectReservationSession);
  const { vehicle } = useAppSelector(selectUpgradeOffer);

  return () => {
    const upgradedClass = vehicle?.selected_car_class_code ?? '';
    // An empty selected code also falls through to the general code, which ?? would not do: '' and
    // 'ECAR' give 'ECAR'.
    setOldCarClassCode(carClassDetails?.selected_car_class_code || carClassDetails?.code || '');
    setNewCarClassCode(upgradedClass);
    trackActionForAdobe({
      action: AnalyticsAction.reviewUpgradeToSelected,
      value: { template: AnalyticsActionValues.reviewUpgradeToSelected, params: { upgradedClass } },
      optionalContext: { [ReservationContext.reviewUpgradeSelected]: 'true' },
    });
    return underLoader(
      async () => {
        // The selection changes only after this call succeeds. If it rejects, the old class stays
        // selected and no toast is handed back.
        await takeUpgrade(upgradedClass);
        setSelectedCarCode(upgradedClass);
        return () => showToast(ToastIds.upgradeVehicle);
      },
      { log: 'Error upgrading vehicle' },
    );
  };
}
