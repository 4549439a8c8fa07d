import type { TextKey } from '@/localization';

/** What a booking screen is open for. */
export type BookingMode = 'booking' | 'modifying' | 'modifyingReturn';

/** The question before something is given up, and its two answers. */
export const discardTexts: Record<BookingMode, { message: TextKey; stay: TextKey; discard: TextKey }> = {
  booking: {
    message: 'reservation_cancel_discard_confirm_message',
    stay: 'reservation_cancel_discard_return_button',
    discard: 'reservation_cancel_discard_confirm_button',
  },
  modifying: {
    message: 'reservation_cancel_confirm_message',
    stay: 'reservation_cancel_return_button',
    discard: 'reservation_cancel_confirm_button',
  },
  modifyingReturn: {
    message: 'confirm_modify_return_discard_message',
    stay: 'standard_close_button',
    discard: 'cancel_button_title_key',
  },
};
