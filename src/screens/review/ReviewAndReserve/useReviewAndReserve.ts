import { useState } from 'react';

import { ModalIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useBookingButton } from './useBookingButton';
import { useChangeOfBooking } from './useChangeOfBooking';
import { useEdits } from './useEdits';
import { useReviewNotices } from './useReviewNotices';
import { useUpgrade } from './useUpgrade';

/** The last step of a booking: everything on one page, and the button that books. */
export function useReviewAndReserve() {
  /** What went wrong last, for all that can on this screen. */
  const [errorModalContent, onSetError] = useState('');
  const underLoader = useCallUnderLoader({
    loader: ModalIds.rnrScreenLoadingModal,
    setMessage: onSetError,
  });
  useChangeOfBooking();
  useReviewNotices(onSetError);

  return {
    errorModalContent,
    onSetError,
    handleUpgradeVehicle: useUpgrade(underLoader),
    ...useBookingButton(underLoader, onSetError),
    ...useEdits(),
  };
}
