/*
 * Keeps the delivery address of the replacement car as a form of six flat fields and sends it to
 * the pick-up location service. Hydration fills the form from the address on the session's ticket;
 * the submit thunk reads it back from the store.
 */
import { STATE } from '../../constants';
import { inSession } from '../../constants/state-paths';
import type { NuviSession } from '../../records';
import type { RequestResult } from '../../request/types';
import { tovoReplacementServices } from '../../services/replacement';
import type { StoredRecord } from '../../store/state';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import type { FormOf } from '../form';
import { makeForm } from '../form';
import { sendEntered } from './send-entered';

const { SUBMIT } = STATE.UI.REPLACEMENT.LOCATION;

/**
 * The names are flat, but the paths decide the stored shape: both street fields end up in one
 * `street_addresses` array in the request.
 */
export const deliveryAddressFields = {
  country_code: SUBMIT.PICKUP_DELIVERY_ADDRESS_COUNTRY_CODE,
  country_subdivision_code: SUBMIT.PICKUP_DELIVERY_ADDRESS_COUNTRY_SUBDIVISION_CODE,
  city: SUBMIT.PICKUP_DELIVERY_ADDRESS_CITY,
  postal: SUBMIT.PICKUP_DELIVERY_ADDRESS_POSTAL,
  street_address: SUBMIT.PICKUP_DELIVERY_ADDRESS_STREET_ADDRESS,
  street_address_two: SUBMIT.PICKUP_DELIVERY_ADDRESS_STREET_ADDRESS_TWO,
};

/** Where the car is brought to. */
const locationSubmitPickupDeliveryAddressState = makeForm(deliveryAddressFields);

export function getLocationSubmitPickupDeliveryAddressState(
  session: StoredRecord<NuviSession>,
): FormOf<typeof deliveryAddressFields> | undefined {
  const address = readPlain(session, inSession('replacement.ticket.pickup_delivery_address'));
  if (!address) return undefined;
  // Every field is named even when its value is undefined, so that filling the form blanks what an
  // earlier address left. A city without a postal code must not keep the old postal code.
  return {
    country_code: address.country_code,
    country_subdivision_code: address.country_subdivision_code,
    city: address.city,
    postal: address.postal,
    street_address: address.street_addresses?.[0],
    street_address_two: address.street_addresses?.[1],
  };
}

function pickupLocationPickupDeliveryAddress(): Thunk<Promise<RequestResult<unknown>>> {
  // Sends the parent of the address, so the body has the fields nested under
  // `pickup_delivery_address`.
  return sendEntered(tovoReplacementServices.pickupLocation, SUBMIT.PATH);
}

export const location = { locationSubmitPickupDeliveryAddressState, pickupLocationPickupDeliveryAddress };
