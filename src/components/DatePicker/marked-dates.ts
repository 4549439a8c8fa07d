import type { ClockText } from '@/client-library/records';
import { addToDate, readClock } from '@/foundation/dates';
import type { DateTimeField } from '@/state/app-ui-state';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import type { DayMarking } from './Day';

/** The days from pick-up to return, for the calendar. Dates are "YYYY-MM-DD", and empty when not chosen. */
export function getMarkedDates(pickupDate: string, returnDate: string): Record<string, DayMarking> {
  if (!pickupDate) return {};
  const start = { marked: true, isStartingDay: true, isEndingDay: false };
  if (!returnDate) return { [pickupDate]: start };
  if (returnDate === pickupDate) return { [pickupDate]: { ...start, isSameDayReturn: true } };
  if (returnDate < pickupDate) return { [returnDate]: start };

  const first = readClock(pickupDate);
  // Of a date that doesn't exist there is no number, and no days.
  const nights = readClock(returnDate).diff(first, 'day') || 0;
  const days = Array.from({ length: nights + 1 }, (_, amount) =>
    addToDate(first, { amount, unit: 'day' }).format('YYYY-MM-DD'),
  );
  return Object.fromEntries(
    days.map(day => [
      day,
      { marked: true, isStartingDay: day === pickupDate, isEndingDay: day === returnDate },
    ]),
  );
}

/** What nobody can go on without. */
export function findMissingDay(
  pickupDate: ClockText | undefined,
  returnDate: ClockText | undefined,
): 'pickupDate' | 'returnDate' | undefined {
  if (!pickupDate) return 'pickupDate';
  return returnDate ? undefined : 'returnDate';
}

interface DayChoice {
  /** "YYYY-MM-DD"; empty when not chosen. */
  pickupDate: string;
  /** What is being chosen. */
  option: DateTimeField | null | undefined;
  onPickupDateUpdate: (day: string) => void;
  onReturnDateUpdate: (day: string) => void;
  onReturnDateClear: () => void;
}

/** One press for the pick-up, one for the return. A day before the pick-up starts over. */
export function chooseDay(day: string, { pickupDate, option, ...choice }: DayChoice): void {
  if (option === 'returnDate' && pickupDate && day >= pickupDate) {
    choice.onReturnDateUpdate(day);
    return;
  }
  setSelectedDateTimeOption('returnDate');
  choice.onReturnDateClear();
  choice.onPickupDateUpdate(day);
}
