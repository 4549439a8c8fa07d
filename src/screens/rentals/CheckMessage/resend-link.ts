/*
 * Repeats a link request in the way it was first made: as a search by phone, as a search by email,
 * or as a check by rental number that names the channel.
 */
import type { Rental } from '@/client-library/records';
import { searchByEmail, searchByPhone, verifyByRentalAgreementNumber } from '@/services/calls/booking';
import { DeepLinkDeliveryOptions } from '../shared/myRentalDetailsConstants';
import { readPhone } from '../shared/read-phone';
import type { CheckMessageVariant } from './variants';

/** Asks for the same link again, with what it was asked for last time. */
export async function resendLink(
  variant: CheckMessageVariant,
  tripIdentifier: string,
  criteria: Rental['rental_search_criteria'],
): Promise<void> {
  // Missing names are sent as empty text instead of stopping the request. Nothing is caught in
  // this function, so a rejected call reaches the caller.
  const renter = { first_name: criteria?.first_name ?? '', last_name: criteria?.last_name ?? '' };
  switch (variant) {
    case 'phone':
      return void (await searchByPhone({ ...renter, phone: readPhone(criteria?.phone?.phone_number ?? '') }));
    case 'email':
      return void (await searchByEmail({ ...renter, email_address: criteria?.email_address ?? '' }));
    // Takes both variants that go by rental number, which differ only in the channel:
    // tripIDPhoneDeepLink gives phone, anything else that lands here gives email.
    default: {
      const { phone, email } = DeepLinkDeliveryOptions;
      await verifyByRentalAgreementNumber({
        ...renter,
        trip_identifier: tripIdentifier,
        deeplink_delivery_option: variant === 'tripIDPhoneDeepLink' ? phone : email,
      });
    }
  }
}
