import { CLEAN } from '../constants';
import type { CleanAction, CleanFlags, SolrEndpoint } from '../store/actions';

type Clean<Type extends CleanAction['type']> = Extract<CleanAction, { type: Type }>;

export function cleanDataByStoreKey(
  dataKey: string,
  storeKey: string,
): Clean<typeof CLEAN.CLEAN_DATA_BY_STORE_KEY> {
  return { type: CLEAN.CLEAN_DATA_BY_STORE_KEY, dataKey, storeKey };
}

/** Forgets branches, all of them without a list. */
export function cleanLocationByIdState(
  locationIds?: readonly string[],
): Clean<typeof CLEAN.CLEAN_LOCATIONS_STATE> {
  return { type: CLEAN.CLEAN_LOCATIONS_STATE, locationIds };
}

/** Forgets what failed calls said, of the mobile API and the location search without a list. */
export function cleanMessages(
  serviceTypes?: Clean<typeof CLEAN.CLEAN_MESSAGES>['serviceTypes'],
): Clean<typeof CLEAN.CLEAN_MESSAGES> {
  return { type: CLEAN.CLEAN_MESSAGES, serviceTypes };
}

/** Forgets answers of the location search, all of them without a list. */
export function cleanSolrStateByType(
  endpoints?: readonly SolrEndpoint[],
): Clean<typeof CLEAN.CLEAN_SOLR_STATE> {
  return { type: CLEAN.CLEAN_SOLR_STATE, endpoints };
}

/** Forgets a member's trips and rewards, but not the trips that were looked up by number. */
export function cleanNonSessionProfileState(): Clean<typeof CLEAN.CLEAN_PROFILE_STATE> {
  return { type: CLEAN.CLEAN_PROFILE_STATE };
}

/** Forgets a half-made booking. Parts whose flag is false stay. */
export function cleanNonSessionReservationState(
  flags: CleanFlags = {},
): Clean<typeof CLEAN.CLEAN_RESERVATION_STATE> {
  return {
    type: CLEAN.CLEAN_RESERVATION_STATE,
    cleanState: {
      cleanCarClassState: true,
      cleanCommitState: true,
      cleanExtrasState: true,
      cleanTovoReservationState: true,
      cleanInitiateState: true,
      cleanVehicleFilters: true,
      cleanDriverProfile: true,
      ...flags,
    },
  };
}
