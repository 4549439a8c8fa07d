import type { VehicleClass } from '@/client-library/records';
import type { FormattedExtras } from '@/state/formatters/reservation';

export interface RentalCostProps {
  chargeType: string;
  /** Offers the other way to pay under the total. */
  hasPrepay?: boolean;
  carClassDetails: VehicleClass | undefined;
  extras: FormattedExtras;
  screenName: 'reservationConfirmation' | 'reviewAndReserve';
  showExtrasModal: () => void;
  updateExtrasModalContent: (title: string, body: string) => void;
  handleNavigateToTaxAndFees: () => void;
  isPromotionApplicable?: boolean;
  /** Takes the message of a failed switch between paying now and later. */
  onSetError?: (message: string) => void;
}

/** What the rental costs, line by line. */
export function RentalCost(_props: RentalCostProps) {
  return null;
}
