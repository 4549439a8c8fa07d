import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { ToastIds } from '@/foundation/constants';
import { upgradeVehicle } from '@/hooks/upgrade-vehicle';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { takeUpgrade } from '@/services/booking/car-changes';
import { keepShownOffer } from '@/services/booking/offer';
import { showToast } from '@/state/app-slices';
import { setSelectedCarCode } from '@/state/slices/booking';
import { useBookingButton } from './useBookingButton';
import { useChangeOfBooking } from './useChangeOfBooking';
import { useEdits } from './useEdits';
import { useReviewNotices } from './useReviewNotices';

/** The last step of a booking: everything on one page, and the button that books. */
export function useReviewAndReserve() {
  const underLoader = useCallUnderLoader();
  useChangeOfBooking();
  useReviewNotices();

  const isFocused = useIsFocused();
  // Each time that the page is drawn: it is drawn anew when the booking changes.
  useEffect(() => {
    if (isFocused) keepShownOffer();
  });

  return {
    handleUpgradeVehicle: () =>
      upgradeVehicle('review', underLoader, async upgradedClass => {
        await takeUpgrade(upgradedClass);
        setSelectedCarCode(upgradedClass);
        return () => showToast(ToastIds.upgradeVehicle);
      }),
    ...useBookingButton(underLoader),
    ...useEdits(),
  };
}
