import { formatPickUpToReturnDate } from '@/foundation/dates';
import { tx } from '@/localization';
import { getRentalLocationName } from '@/state/formatters/charges';
import type { PastTripListItem } from '@/state/selectors/trips';
import { PastTripCard } from './PastTripCard';

interface PastRentalProps {
  trip: PastTripListItem;
  /** Gets the number of the rental agreement. */
  onViewReceipt: (tripId: string) => void;
}

/** A rental that is over, and the way to its receipt. */
export const PastRental = ({ trip, onViewReceipt }: PastRentalProps) => (
  <PastTripCard
    title={formatPickUpToReturnDate(trip)}
    subtitle={getRentalLocationName(trip, tx('age_to_label'))}
    rentalAgreementNumber={trip.rentalAgreementNumber}
    vehicleModel={trip.vehicleModel}
    onPress={() => onViewReceipt(trip.rentalAgreementNumber)}
  />
);
