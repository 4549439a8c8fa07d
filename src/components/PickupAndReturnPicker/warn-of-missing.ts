import { ToastIds, type ToastId } from '@/foundation/constants';
import type { DateTimeField } from '@/state/app-ui-state';
import { showToast } from '@/state/app-slices';

const warnings: Record<DateTimeField, ToastId> = {
  pickupDate: ToastIds.calendarForgotPickUpDate,
  returnDate: ToastIds.calendarForgotReturnDate,
  pickupTime: ToastIds.pickupTimeSelectionError,
  returnTime: ToastIds.returnTimeSelectionError,
};

/** Asks for a date or time in a toast, which the page where it is chosen has to hold. */
export const warnOfMissing = (field: DateTimeField): void => showToast(warnings[field]);
