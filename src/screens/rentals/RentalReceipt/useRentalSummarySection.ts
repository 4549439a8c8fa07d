/*
 * Reads the trip of the receipt and hands RentalSummary its two ends as texts. It finds the trip
 * through useReceiptTrip, as useRentalReceipt does, so nothing has to be passed down. Without a
 * trip, places and phone numbers are '' and streets are [].
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { dialNumber } from '@/foundation/links';
import { getDateTimeStrings } from '@/state/selectors/date-time-strings';
import { useReceiptTrip } from './useReceiptTrip';

/** Where and when the rental began and ended. */
export function useRentalSummarySection() {
  const trip = useReceiptTrip();
  const pickup = getDateTimeStrings(trip?.pickUpDate);
  const dropOff = getDateTimeStrings(trip?.returnDate);
  // Taken out of the result because the handler below dials the same number.
  const pickUpPhoneNumber = trip?.pickUpPhoneNumber ?? '';
  return {
    pickupDate: pickup.formattedDate,
    pickupTime: pickup.time,
    pickUpLocation: trip?.locationName ?? '',
    pickUpStreetName: trip?.pickUpStreetAddress ?? [],
    pickupAddress: trip?.pickupAddress ?? '',
    pickUpPhoneNumber,
    returnDate: dropOff.formattedDate,
    returnTime: dropOff.time,
    returnLocation: trip?.returnLocationName ?? '',
    returnStreetName: trip?.returnStreetAddress ?? [],
    returnAddress: trip?.returnAddress ?? '',
    returnPhoneNumber: trip?.returnPhoneNumber ?? '',
    // dialNumber gives back a function, hence the second pair of brackets; without it nothing
    // would be dialled.
    handleDialNumber: () => {
      trackActionForAdobe({ action: AnalyticsAction.rentalsTripPhoneLink });
      return dialNumber(pickUpPhoneNumber)();
    },
  };
}
