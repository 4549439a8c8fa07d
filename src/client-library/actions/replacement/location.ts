// Filled next.
import type { NuviSession } from '../../records';
import type { RequestResult } from '../../request/types';
import type { StoredRecord } from '../../store/state';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';

type AddressFields = Partial<
  Record<
    'country_code' | 'country_subdivision_code' | 'city' | 'postal' | 'street_address' | 'street_address_two',
    string | null
  >
>;

/** Where the car is brought to. */
export const locationSubmitPickupDeliveryAddressState: Slice<
  AddressFields,
  Required<AddressFields>
> = pendingSlice;

export function getLocationSubmitPickupDeliveryAddressState(
  session: StoredRecord<NuviSession>,
): AddressFields | undefined;
export function getLocationSubmitPickupDeliveryAddressState(): AddressFields | undefined {
  return undefined;
}

export function pickupLocationPickupDeliveryAddress(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}

export const location = { locationSubmitPickupDeliveryAddressState, pickupLocationPickupDeliveryAddress };
