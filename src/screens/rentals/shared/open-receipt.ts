import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';

/** The receipt of one of the past trips that the store holds, by the number of its rental agreement. */
export const openReceipt = (tripId: string): void =>
  navigateTo({
    pathname: RouteConstants.rentalReceipt,
    params: { lastPage: RouteConstants.myRentals, tripId },
  });
