import { selectSelectedCarCode } from '@/state/selectors/app-ui';
import { selectVehicleClassDetails, selectVehicleRateAmount } from '@/state/selectors/content';
import { selectSingleVehicle } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** The class whose details are open, with its prices. The list has loaded them for the days paid with points. */
export function useOpenedClass() {
  const chosenCode = useAppSelector(selectSelectedCarCode);
  const selectedVehicle = useAppSelector(selectSingleVehicle(chosenCode));
  const { redemptionDayCount: days } = useAppSelector(selectReservationSession);
  const code = selectedVehicle?.code ?? '';
  return {
    selectedVehicle,
    carClassDetails: useAppSelector(selectVehicleClassDetails(code, days)),
    shouldShowNetRate: useAppSelector(selectVehicleRateAmount(code, days)),
  };
}
