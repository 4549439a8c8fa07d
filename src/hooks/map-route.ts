import type { Branch } from '@/client-library/records';
import { globalState } from '@/state/global-store';
import { selectPickupDateTimeStrings, selectReturnDateTimeStrings } from '@/state/selectors/initiate';
import {
  setFilterPickupDate,
  setFilterPickupTime,
  setFilterReturnDate,
  setFilterReturnTime,
} from '@/state/slices/location';

/** How the map came to be opened: the value of its parameter `type`. */
export const MapRouteType = {
  nearbyLocations: 'nearbyLocations',
  cityOrCountry: 'cityOrCountry',
  selectedLocation: 'selectedLocation',
} as const;

/** A branch as the map takes it: what to call the place around it, and where that is. */
export const mapPlaceOf = ({ address, gps }: Pick<Branch, 'address' | 'gps'>) => ({
  title: `${address.city}, ${address.country_code}`,
  latitude: String(gps.latitude),
  longitude: String(gps.longitude),
});

/** Takes dates and times of the booking over into the filter of the map. */
export function updateFilterDatesAndTimes(): void {
  const state = globalState();
  const [, pickupTime, , pickupDate] = selectPickupDateTimeStrings(state);
  const [, returnTime, , returnDate] = selectReturnDateTimeStrings(state);
  setFilterPickupDate(pickupDate);
  setFilterPickupTime(pickupTime);
  setFilterReturnDate(returnDate);
  setFilterReturnTime(returnTime);
}
