import { TripTypesList } from '@/state/constants/action-keys';
import {
  selectIsModifyReturn,
  selectModifyReturnDateTimeStrings,
  selectReservationTripType,
} from '@/state/selectors/app-ui';
import {
  filterLocationHoursByDate,
  selectLocationName,
  selectLocationPolicy,
  selectLocationTimezoneID,
} from '@/state/selectors/content';
import {
  selectInitiatePickupDate,
  selectInitiatePickupLocationId,
  selectInitiateReturnDate,
  selectInitiateReturnLocationId,
  selectPickupDateTimeStrings,
  selectReturnDateTimeStrings,
} from '@/state/selectors/initiate';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { AFTER_HOURS_POLICY } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';

/** The branch and the day for which a time is chosen. */
export function useBranchDay(isReturning: boolean) {
  const { branchId, ...choice } = useChoice(isReturning);
  return {
    ...choice,
    branchId,
    hours: useAppSelector(filterLocationHoursByDate(branchId, choice.date)),
    timeZone: useAppSelector(selectLocationTimezoneID(branchId)),
    locationName: useAppSelector(selectLocationName(branchId)),
    afterHourDetails: useAppSelector(selectLocationPolicy(branchId, AFTER_HOURS_POLICY)),
  };
}

interface Choice {
  branchId: string;
  /** "YYYY-MM-DD" */
  date: string;
  /** What was chosen before, "HH:mm" or empty. */
  time: string;
  /** When the car was to come back, "HH:mm". Another day alone costs no more than that day. */
  agreedTime?: string;
  /** The latest return that the rental allows. */
  latestReturn?: string;
}

/** Of the booking that is being made, or of the rental whose return is being changed. */
function useChoice(isReturning: boolean): Choice {
  const isModifyReturn = useAppSelector(selectIsModifyReturn);
  const ticket = useAppSelector(selectRentalTicket);
  const newReturn = useAppSelector(selectModifyReturnDateTimeStrings);

  const isOneWay = useAppSelector(selectReservationTripType) === TripTypesList.ONE_WAY;
  const pickupBranchId = useAppSelector(selectInitiatePickupLocationId) ?? '';
  const returnBranchId = useAppSelector(selectInitiateReturnLocationId);
  const pickupDate = useAppSelector(selectInitiatePickupDate);
  const returnDate = useAppSelector(selectInitiateReturnDate);
  const [, pickupTime] = useAppSelector(selectPickupDateTimeStrings);
  const [, returnTime] = useAppSelector(selectReturnDateTimeStrings);

  if (isModifyReturn) {
    return {
      branchId: ticket?.return_location?.id ?? '',
      date: newReturn.date,
      time: newReturn.time,
      agreedTime: ticket?.return_time?.split('T')[1],
      latestReturn: ticket?.farthest_allowed_return_time,
    };
  }
  if (isReturning) {
    return { branchId: (isOneWay && returnBranchId) || pickupBranchId, date: returnDate, time: returnTime };
  }
  return { branchId: pickupBranchId, date: pickupDate, time: pickupTime };
}
