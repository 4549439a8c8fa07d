import type {
  FilterDefinition,
  FilterLabel,
  FilterSelection,
  SavedFilterDefinition,
  SegmentDefinition,
  ServiceMessage,
} from '../records';
import type { CLEAN, FILTERS, NUVI, REQUEST, ServiceType } from '../constants';
import type { KeyPath } from './key-path';
import type { Action } from './types';

/** Several actions that change the state as one. */
export interface BatchAction {
  type: 'BATCH_ACTIONS';
  actions: readonly Action[];
}

export type RequestAction =
  | {
      type: typeof REQUEST.REQUEST_START;
      serviceType?: ServiceType;
      fetchingKey: string;
      clearMessagesOnRequest: boolean;
      cancelFetching?: boolean;
      statePath?: KeyPath;
      clearStateOnRequest?: boolean;
    }
  | {
      type: typeof REQUEST.REQUEST_ERROR;
      serviceType?: ServiceType;
      fetchingKey: string;
      messages?: ServiceMessage[];
      reqUrl?: string;
      /** The body that was sent. It may hold passwords: never log it. */
      payload?: unknown;
    }
  | { type: typeof REQUEST.REQUEST_SUCCESS; serviceType?: ServiceType; resp: unknown; statePath?: KeyPath }
  | { type: typeof REQUEST.REQUEST_COMPLETE; serviceType?: ServiceType; fetchingKey: string }
  | { type: typeof REQUEST.UPDATE_SESSION; serviceType?: ServiceType; session: object }
  /** `payload`: the seconds that are left. */
  | { type: typeof REQUEST.SESSION_TIMED_OUT; payload: number };

/** Which parts of a booking are put back to their start. */
export interface CleanFlags {
  cleanCarClassState?: boolean;
  cleanCommitState?: boolean;
  cleanExtrasState?: boolean;
  /** The answers that were kept for the booking. */
  cleanTovoReservationState?: boolean;
  cleanInitiateState?: boolean;
  cleanVehicleFilters?: boolean;
  cleanDriverProfile?: boolean;
}

/** One kind of answer of the location search, or with `data` only what stands there under these keys. */
export interface SolrEndpoint {
  key:
    | 'ALL'
    | 'COUNTRY'
    | 'COUNTRY_STATE'
    | 'HOURS'
    | 'RENTER_AGE'
    | 'SPATIAL'
    | 'TEXT'
    | 'METHOD_OF_DELIVERY';
  data?: readonly string[];
}

export type CleanAction =
  | { type: typeof CLEAN.CLEAN_DATA_BY_STORE_KEY; dataKey: string; storeKey: string }
  | { type: typeof CLEAN.CLEAN_LOCATIONS_STATE; locationIds?: readonly string[] }
  | { type: typeof CLEAN.CLEAN_MESSAGES; serviceTypes?: readonly (ServiceType | Lowercase<ServiceType>)[] }
  | { type: typeof CLEAN.CLEAN_PROFILE_STATE }
  | { type: typeof CLEAN.CLEAN_RESERVATION_STATE; cleanState?: CleanFlags }
  | { type: typeof CLEAN.CLEAN_SOLR_STATE; endpoints?: readonly SolrEndpoint[] };

export type StateAction =
  | { type: typeof NUVI.SET_NUVI_STATE; path: KeyPath; value: unknown }
  | { type: typeof NUVI.DELETE_NUVI_STATE; path: KeyPath }
  | {
      type: typeof NUVI.UPDATE_NUVI_STATE_LIST_BY_UID;
      /** Of a list of records. */
      path: KeyPath;
      value: object;
      uid: unknown;
      /** The member that holds the uid. "uid" when absent. */
      uidKey?: string;
      /** Append the record when none has the uid. True when absent. */
      createNew?: boolean;
      /** Replace the record instead of changing the given members. */
      replace?: boolean;
    };

export type FilterAction =
  | {
      type: typeof FILTERS.COMPOSE_FILTERS_UI_SHAPE;
      items: readonly object[];
      storeKey: string;
      /** May have empty places. */
      filters: readonly (FilterDefinition | undefined)[];
      labelFn?: FilterLabel;
      segments: readonly SegmentDefinition[];
    }
  | { type: typeof FILTERS.SET_FILTERS_UI_VALUES; storeKey: string; filters: readonly FilterSelection[] }
  | { type: typeof FILTERS.SET_NEXT_FILTERS_UI; storeKey: string; filters: readonly FilterSelection[] }
  | { type: typeof FILTERS.TOGGLE_SEGMENTS_UI; storeKey: string }
  | {
      type: typeof FILTERS.SAVE_FILTERED_ARRAYS;
      items: readonly object[];
      storeKey: string;
      filters: readonly SavedFilterDefinition[];
    }
  | {
      type: typeof FILTERS.SORT_FILTERED_UI_VALUES;
      storeKey: string;
      sortByKeyPath: string;
      isDesc?: boolean;
      isNumber?: boolean;
      inputValue?: string;
    };

/** Every action that the library's reducers get, in one list for them to tell apart by `type`. */
export type LibraryAction = RequestAction | CleanAction | StateAction | FilterAction;

export type SetStateAction = Extract<StateAction, { type: typeof NUVI.SET_NUVI_STATE }>;
export type DeleteStateAction = Extract<StateAction, { type: typeof NUVI.DELETE_NUVI_STATE }>;
