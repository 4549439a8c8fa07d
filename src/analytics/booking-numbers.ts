import { ReservationContext } from './key-tables';
import type { AnalyticsContext } from './types';

/**
 * The numbers of a booking or rental. The company's reports join hits to bookings by them. They enter a context only
 * here, so that one change keeps them out. Who rents never enters any context.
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
