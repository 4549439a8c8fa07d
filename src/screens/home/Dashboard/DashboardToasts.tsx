/*
 * Renders one toast control for each id in the table, all with the same look and place.
 */
import { Toast, ToastControl } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { ToastIds } from '@/foundation/constants';
import { tx, type TextKey } from '@/localization';
import { dashboardStyles } from './styles';

/**
 * `satisfies` checks ids and text keys, while `as const` keeps the exact keys for `tx`.
 */
const toasts = {
  [ToastIds.reservationCancelled]: 'confirmation_reservation_was_canceled',
  [ToastIds.postCheckInReservationCancelled]: 'reservation_cancel_success_message',
  [ToastIds.addedEventToCalendar]: 'confirmation_header_calendar_toast_success',
} as const satisfies Partial<Record<keyof typeof ToastIds, TextKey>>;

/** What other screens have done just before they led here. */
export function DashboardToasts() {
  // `Object.keys` is typed as plain strings, so the cast restores the ids needed to index the
  // table.
  return (Object.keys(toasts) as (keyof typeof toasts)[]).map(id => (
    <ToastControl key={id} id={id}>
      <Toast
        text={tx(toasts[id])}
        position="bottom"
        textColor={Colors.primaryWhite}
        style={dashboardStyles.toast}
      />
    </ToastControl>
  ));
}
