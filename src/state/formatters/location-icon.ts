import { LocationTypes } from '../constants/location-types';

export type LocationIconName = 'airport' | 'exotics' | 'city' | 'truckLocation' | 'port4' | 'train';

interface LocationKind {
  /** The code of the branch's first indicator. */
  indicator?: string;
  /** Its `location_type`. */
  locationDetailsType?: string;
  /** A branch for vans shows one, whatever its indicator. */
  byPassTruckIndicator?: boolean;
}

/** The icon of a branch. Usual branches have none. */
export function getLocationIcon({
  indicator,
  locationDetailsType,
  byPassTruckIndicator,
}: LocationKind): LocationIconName | undefined {
  // Branches that come from a search have these two in capitals.
  const type = locationDetailsType?.toLowerCase();
  if (type === LocationTypes.airport) return 'airport';
  if (indicator === LocationTypes.exotics) return 'exotics';
  if (type === LocationTypes.city) return 'city';
  const isForTrucks = locationDetailsType === LocationTypes.truck_alternative;
  if (byPassTruckIndicator && isForTrucks) return 'truckLocation';
  if (indicator === LocationTypes.port) return 'port4';
  if (indicator === LocationTypes.train) return 'train';
  return indicator === LocationTypes.truck || isForTrucks ? 'truckLocation' : undefined;
}
