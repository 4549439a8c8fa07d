import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { removeNonAlphaNumericAndSpace } from '@/foundation/texts';
import { navigateTo } from '@/navigation';
import type { DateTimeField } from '@/state/app-ui-state';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import {
  setFilterPickupDate,
  setFilterPickupTime,
  setFilterReturnDate,
  setFilterReturnTime,
} from '@/state/slices/location';

/** What analytics calls the warnings about dates and times that are missing, whatever the user's language. */
export const warningToastMessages = {
  pickupDate: 'please select a pickup date to continue',
  returnDate: 'please select a return date to continue',
  pickupTime: 'please select a pickup time to continue',
  returnTime: 'please select a return time to continue',
} as const satisfies Record<DateTimeField, string>;

const pick = (option: DateTimeField, pathname: FilterPicker) => (isOneWayReturn: boolean) => {
  setSelectedDateTimeOption(option);
  navigateTo({ pathname, params: { isOneWay: String(isOneWayReturn) } });
};

type FilterPicker = typeof RouteConstants.filtersCalendar | typeof RouteConstants.filtersTimePicker;

// Each opens where one date or time of the map's filter is picked. They take whether the map looks for the return
// branch of a one-way trip.
export const handlePickUpDatePress = pick('pickupDate', RouteConstants.filtersCalendar);
export const handlePickUpTimePress = pick('pickupTime', RouteConstants.filtersTimePicker);
export const handleReturnDatePress = pick('returnDate', RouteConstants.filtersCalendar);
export const handleReturnTimePress = pick('returnTime', RouteConstants.filtersTimePicker);

/** All else in the filter stays. */
export function clearDatesAndTimes(): void {
  setFilterPickupDate('');
  setFilterReturnDate('');
  setFilterPickupTime('');
  setFilterReturnTime('');
}

/** Reports a warning that was shown. */
export function trackToastMessage(kind: 'calendar' | 'time', text: string): void {
  const template =
    kind === 'calendar' ? AnalyticsAction.calendarToastWarning : AnalyticsAction.timePickerToastWarning;
  const message = removeNonAlphaNumericAndSpace(text.toLowerCase());
  trackActionForAdobe({ action: { template, params: { message } } });
}
