import type { ToastTexts } from '@/design-system';
import { ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';

/** Ask for the time that has to be chosen first. */
export const getMissingTimeToasts = (): ToastTexts => ({
  [ToastIds.pickupTimeSelectionError]: tx('reservation_pickup_time_toast'),
  [ToastIds.returnTimeSelectionError]: tx('reservation_return_time_toast'),
});
