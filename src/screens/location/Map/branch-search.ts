import type { Branch, ClassAvailability } from '@/client-library/records';
import { cancelService, CancelServicesKey } from '@/foundation/cancel-registry';
import { BrandConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { formatToRawDateTime } from '@/foundation/dates';
import { removeLocationIdSuffix } from '@/foundation/locale';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import type { Coordinate } from '@/platform/map-view';
import {
  getVehicleClassAvailability,
  searchLocationByCoordinates,
  searchLocationsByCountry,
  type AvailabilitySearch,
} from '@/services/calls/booking';
import { isApiError, isCancelFunctionError } from '@/services/errors';
import type { CallOptions } from '@/services/request';
import type { LocationFilterUiState } from '@/state/app-ui-state';
import { findPartnersOf } from '@/state/selectors/filtered-locations';

/** When, and for which trip. */
export interface Wishes {
  filters: Partial<LocationFilterUiState>;
  /** Whether the filters say from when to when. */
  hasTimes: boolean;
  isOneWayReturn: boolean;
  /** The other branch of a one-way trip, when the branches have to fit it. */
  partnerId?: string;
}

/** What the server knows of the cars of some branches. */
export interface Cars {
  availability: ClassAvailability[];
  isSoldOutArea: boolean;
  /** None of the branches fits the partner: a banner says so as long as that holds. */
  isInvalidCombo: boolean;
  /** The same, for the modal. */
  refusesPartner: boolean;
  /** Nobody knows which branches fit the partner. */
  isUnknown: boolean;
  /** The branches are worth showing all the same. */
  failure?: unknown;
}

/** Where the map looks for branches. */
export interface Place {
  /** Absent when nobody knows where the user is. */
  centre?: Coordinate;
  /** Stands for the whole country, wherever the centre is. */
  countryCode?: string;
}

export async function findBranches(
  { centre, countryCode }: Place,
  { pickupDate, pickupTime, returnDate, returnTime }: Wishes['filters'],
  options?: CallOptions,
): Promise<Branch[]> {
  if (countryCode) return findBranchesOfCountry(countryCode, options);
  if (!centre) return [];
  const { latitude, longitude } = centre;
  const { result } = await searchLocationByCoordinates(
    { latitude, longitude, pickupDate, pickupTime, dropoffDate: returnDate, dropoffTime: returnTime },
    options,
  );
  return result.map(withPlainId);
}

async function findBranchesOfCountry(countryCode: string, options?: CallOptions): Promise<Branch[]> {
  try {
    return (await searchLocationsByCountry(countryCode, options)).map(withPlainId);
  } catch (error) {
    kmLogError(LogType.Service, 'Error getting country locations ', reasonOf(error));
    throw error;
  }
}

/** The search marks some ids, which no other call knows. */
const withPlainId = (branch: Branch): Branch => ({ ...branch, id: removeLocationIdSuffix(branch.id) });

/** Adds the branches of a country to those found around a place. */
export const joinBranches = (found: Branch[], ofCountry: Branch[]): Branch[] => [
  ...new Map([...found, ...ofCountry].map(branch => [branch.id, branch])).values(),
];

export const areOnlyPartners = (branches: Branch[]): boolean =>
  branches.length > 0 && branches.every(({ brand }) => brand !== BrandConstants.kovara);

export const notAsked: Cars = {
  availability: [],
  isSoldOutArea: false,
  isInvalidCombo: false,
  refusesPartner: false,
  isUnknown: false,
};

/** Asks which of the branches have cars for the trip. A failure is part of the answer. */
export async function findCars(
  branches: Branch[],
  wishes: Wishes,
  signal: AbortSignal,
  options?: CallOptions,
): Promise<Cars> {
  const location_pairs = pairsOf(branches, wishes);
  if (location_pairs.length === 0) return notAsked;
  const { filters, isOneWayReturn, partnerId } = wishes;
  const cancel = () => cancelService(CancelServicesKey.vehiclesAvailability);
  signal.addEventListener('abort', cancel);
  try {
    const { sold_out_area: isSoldOutArea, car_class_availability: availability } =
      await getVehicleClassAvailability(
        {
          location_pairs,
          check_if_no_vehicles_available: true,
          pickup_time: formatToRawDateTime({ date: filters.pickupDate, time: filters.pickupTime }),
          return_time: formatToRawDateTime({ date: filters.returnDate, time: filters.returnTime }),
        },
        options,
      );
    const fits = () =>
      isOneWayReturn ? !isSoldOutArea : findPartnersOf(partnerId ?? '', availability, false).size > 0;
    const isInvalidCombo = Boolean(partnerId) && !fits();
    return { availability, isSoldOutArea, isInvalidCombo, refusesPartner: isInvalidCombo, isUnknown: false };
  } catch (failure) {
    if (isCancelFunctionError(failure)) return { ...notAsked, isUnknown: true };
    kmLogError(LogType.Service, 'Error checking for one way eligibility: ', reasonOf(failure));
    if (isApiError(failure) && failure.code === TOVOErrorCode.ONE_WAY_UNAVAILABLE)
      return { ...notAsked, isInvalidCombo: isOneWayReturn, refusesPartner: true };
    return { ...notAsked, isUnknown: true, failure };
  } finally {
    // By then the call of that name is somebody else's.
    signal.removeEventListener('abort', cancel);
  }
}

function pairsOf(
  branches: Branch[],
  { hasTimes, isOneWayReturn, partnerId }: Wishes,
): AvailabilitySearch['location_pairs'] {
  const pair = (pickup_location_id: string, return_location_id: string) => ({
    pickup_location_id,
    return_location_id,
  });
  return [
    ...(hasTimes && !isOneWayReturn ? branches.map(({ id }) => pair(id, id)) : []),
    ...(partnerId
      ? branches.map(({ id }) => (isOneWayReturn ? pair(partnerId, id) : pair(id, partnerId)))
      : []),
  ];
}
