import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { formatDateAndTime } from '@/foundation/dates';
import { dialNumber } from '@/foundation/links';
import { useReceiptTrip } from './useReceiptTrip';

/** Where and when the rental began and ended. */
export function useRentalSummarySection() {
  const trip = useReceiptTrip();
  const [pickupDate, pickupTime] = formatDateAndTime(trip?.pickUpDate ?? '');
  const [returnDate, returnTime] = formatDateAndTime(trip?.returnDate ?? '');
  const pickUpPhoneNumber = trip?.pickUpPhoneNumber ?? '';
  return {
    pickupDate,
    pickupTime,
    pickUpLocation: trip?.locationName ?? '',
    pickUpStreetName: trip?.pickUpStreetAddress ?? [],
    pickupAddress: trip?.pickupAddress ?? '',
    pickUpPhoneNumber,
    returnDate,
    returnTime,
    returnLocation: trip?.returnLocationName ?? '',
    returnStreetName: trip?.returnStreetAddress ?? [],
    returnAddress: trip?.returnAddress ?? '',
    returnPhoneNumber: trip?.returnPhoneNumber ?? '',
    handleDialNumber: () => {
      trackActionForAdobe({ action: AnalyticsAction.rentalsTripPhoneLink });
      return dialNumber(pickUpPhoneNumber)();
    },
  };
}
