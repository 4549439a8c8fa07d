import { ReservationContext } from './key-tables';
import type { AnalyticsContext } from './types';

/**
 * The numbers of a booking or rental, by which the company's reports join hits to bookings. Contexts take them from
 * here, so that one change keeps them out. Who rents never enters a context.
 */
export const bookingNumbers = ({
  confirmationNumber,
  purchaseID,
  rentalAgreement,
}: {
  confirmationNumber?: string;
  purchaseID?: string;
  rentalAgreement?: string;
}): AnalyticsContext => ({
  ...(confirmationNumber && { [ReservationContext.confirmationNumber]: confirmationNumber }),
  ...(purchaseID && { [ReservationContext.purchaseID]: purchaseID }),
  ...(rentalAgreement && { [ReservationContext.rentalAgreement]: rentalAgreement }),
});
