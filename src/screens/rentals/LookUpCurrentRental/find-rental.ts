import { RouteConstants } from '@/foundation/constants';
import type { RouteDestination } from '@/navigation';
import {
  fetchLocationDetails,
  searchByEmail,
  searchByPhone,
  searchByRentalAgreementNumber,
} from '@/services/calls/booking';
import { CheckMessageVariants } from '../CheckMessage/variants';
import { readPhone } from '../shared/read-phone';

/** What a rental under way can be found by. */
export const LookUpVariants = {
  phone: 'phone',
  email: 'email',
  rentalAgreementNumber: 'rentalAgreementNumber',
} as const;

export type LookUpVariant = (typeof LookUpVariants)[keyof typeof LookUpVariants];

export interface RentalSearch {
  variant: LookUpVariant;
  /** The phone number, the e-mail address or the number of the rental. */
  identifier: string;
  firstName: string;
  lastName: string;
}

/** Looks for the rental, and gives the page that goes on from there. Fails as its calls do. */
export async function findRental({
  variant,
  identifier,
  firstName,
  lastName,
}: RentalSearch): Promise<RouteDestination> {
  const renter = { first_name: firstName.trim(), last_name: lastName.trim() };
  switch (variant) {
    case 'phone':
      await searchByPhone({ ...renter, phone: readPhone(identifier) });
      return linkWasSent(CheckMessageVariants.phone);
    case 'email':
      await searchByEmail({ ...renter, email_address: identifier });
      return linkWasSent(CheckMessageVariants.email);
    case 'rentalAgreementNumber':
      return findByNumber({ ...renter, trip_identifier: identifier.trim() });
  }
}

const linkWasSent = (inputType: string): RouteDestination => ({
  pathname: RouteConstants.lookUpRentalCheckMessage,
  params: { inputType },
});

async function findByNumber(
  search: Parameters<typeof searchByRentalAgreementNumber>[0],
): Promise<RouteDestination> {
  const { session } = await searchByRentalAgreementNumber(search);
  const [found] = session.rental?.lookup_rentals ?? [];
  const ticketNumber = found?.rental_agreement_identifier;
  // Without a number the next page would show whatever rental it knows.
  if (!ticketNumber) throw new Error('The answer has no rental.');
  // A rental that was looked up knows its branch by number and name only.
  const branchId = found.length_of_rental?.receiving_location?.branch;
  if (branchId) await fetchLocationDetails(branchId);
  return {
    pathname: RouteConstants.myRentalDetails,
    params: { ticketNumber, previousScreen: RouteConstants.lookUpCurrentRental },
  };
}
