/*
 * Builds the two toasts that ask for a missing pick-up or return time, one `ToastControl` for each
 * pair of id and text key.
 */
import { Toast, ToastControl } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { timePickerStyles as styles } from './styles';

/**
 * The id is also the React key, so it may not occur twice.
 */
const toasts = [
  [ToastIds.pickupTimeSelectionError, 'reservation_pickup_time_toast'],
  [ToastIds.returnTimeSelectionError, 'reservation_return_time_toast'],
] as const;

/** Ask for the time that has to be chosen first. */
export const MissingTimeToasts = () =>
  toasts.map(([id, text]) => (
    <ToastControl key={id} id={id}>
      <Toast text={tx(text)} position="bottom" textColor={Colors.primaryWhite} style={styles.toast} />
    </ToastControl>
  ));
