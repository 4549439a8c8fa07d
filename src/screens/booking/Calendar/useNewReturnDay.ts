import { useState } from 'react';

import { findMissingDay } from '@/components/DatePicker';
import { RouteConstants } from '@/foundation/constants';
import { getFormattedCalendarDateString } from '@/foundation/dates';
import { tx } from '@/localization';
import { navigateBack, navigateTo } from '@/navigation';
import { selectNewReturnDate } from '@/state/selectors/app-ui';
import { selectRentalTicket, selectTicketPickupDateTimeStrings } from '@/state/selectors/profile-session';
import { setNewReturnDate, setNewReturnTime } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import type { CalendarDays } from './calendar-days';

/** Rentals at a discount for families and friends end before that. */
const DAYS_OF_EMPLOYEES = 30;

interface NewReturnDay extends CalendarDays {
  /** Empty when the rental has none. */
  latestDay: string;
  maxDurationExceededToast: string;
}

/** The last day of a current rental. It counts only once the user goes on. */
export function useNewReturnDay(): NewReturnDay {
  const ticket = useAppSelector(selectRentalTicket);
  const { date: pickupDate } = useAppSelector(selectTicketPickupDateTimeStrings);
  const lastChoice = useAppSelector(selectNewReturnDate);
  const [returnDate, setReturn] = useState(lastChoice);

  const maxDays = ticket?.max_rental_duration_in_days ?? 0;
  const isFamilyRental = maxDays > 0 && maxDays < DAYS_OF_EMPLOYEES;
  // As the branch counts days: the phone may be in another time zone.
  const [latestDay = ''] = ticket?.farthest_allowed_return_time?.split('T') ?? [];

  return {
    pickupDate,
    returnDate,
    latestDay,
    missing: findMissingDay(ticket?.pickup_time, ticket?.return_time),
    setPickup: setReturn,
    setReturn,
    clearReturn: () => {},
    goOn: () => {
      if (!returnDate || returnDate === lastChoice) {
        navigateBack();
        return;
      }
      setNewReturnDate(returnDate);
      setNewReturnTime('');
      navigateTo({ pathname: RouteConstants.timePickerScreen });
    },
    maxDurationExceededToast: tx(
      isFamilyRental ? 'modify_return_family_rental' : 'modify_return_employee_rental',
      null,
      { days: String(maxDays), date: latestDay && getFormattedCalendarDateString(latestDay) },
      true,
    ),
  };
}
