import { selectSelectedCarCode } from '@/state/selectors/app-ui';
import {
  selectRedemptionDayCount,
  selectVehicleClassDetails,
  selectVehicleRateAmount,
} from '@/state/selectors/content';
import { selectSingleVehicle } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** The class whose details are open, with its prices. The list has loaded them for the days paid with points. */
export function useOpenedClass() {
  const chosenCode = useAppSelector(selectSelectedCarCode);
  const selectedVehicle = useAppSelector(selectSingleVehicle(chosenCode));
  const { redemptionDayCount = 0 } = useAppSelector(selectReservationSession);
  const code = selectedVehicle?.code ?? '';
  const { car_class_details: priced } = useAppSelector(selectRedemptionDayCount(code, redemptionDayCount));
  // The days can be those of an upgrade from this class.
  const days = priced ? redemptionDayCount : 0;
  return {
    selectedVehicle,
    carClassDetails: useAppSelector(selectVehicleClassDetails(code, days)),
    shouldShowNetRate: useAppSelector(selectVehicleRateAmount(code, days)),
  };
}
