/** The type of an action that holds other actions. */
export const BATCH_ACTIONS = 'BATCH_ACTIONS';

/** The HTTP client's code for a call that ran out of time. */
export const HTTP_TIMEOUT_ERROR_CODE = 'ECONNABORTED';

export const SESSION_TIMEOUT = {
  /** Milliseconds between two ticks of the session timer. */
  UPDATE_DELAY: 1000,
  /** Seconds before the end of the session at which the timer reports. */
  TIMER: 300,
  /** The longest session that an app may set, in seconds. */
  TOVO_TIMEOUT: 1200,
} as const;

/** The three services that are called, and what happens to a call. */
export const REQUEST = {
  CDA: 'CDA',
  TOVO: 'TOVO',
  SOLR: 'SOLR',
  REQUEST_START: 'REQUEST_START',
  REQUEST_ERROR: 'REQUEST_ERROR',
  REQUEST_SUCCESS: 'REQUEST_SUCCESS',
  REQUEST_COMPLETE: 'REQUEST_COMPLETE',
  UPDATE_SESSION: 'UPDATE_SESSION',
  SESSION_TIMED_OUT: 'SESSION_TIMED_OUT',
} as const;

/** Car and driver, the mobile API, the location search. */
export type ServiceType = 'CDA' | 'TOVO' | 'SOLR';

export const CLEAN = {
  CLEAN_DATA_BY_STORE_KEY: 'CLEAN_DATA_BY_STORE_KEY',
  CLEAN_LOCATIONS_STATE: 'CLEAN_LOCATIONS_STATE',
  CLEAN_MESSAGES: 'CLEAN_MESSAGES',
  CLEAN_PROFILE_STATE: 'CLEAN_PROFILE_STATE',
  CLEAN_RESERVATION_STATE: 'CLEAN_RESERVATION_STATE',
  CLEAN_SOLR_STATE: 'CLEAN_SOLR_STATE',
} as const;

export const NUVI = {
  DELETE_NUVI_STATE: 'DELETE_NUVI_STATE',
  SET_NUVI_STATE: 'SET_NUVI_STATE',
  UPDATE_NUVI_STATE_LIST_BY_UID: 'UPDATE_NUVI_STATE_LIST_BY_UID',
} as const;

export const FILTERS = {
  COMPOSE_FILTERS_UI_SHAPE: 'COMPOSE_FILTERS_UI_SHAPE',
  SET_FILTERS_UI_VALUES: 'SET_FILTERS_UI_VALUES',
  /** The comma belongs to the value: listeners compare with it. */
  SET_NEXT_FILTERS_UI: 'SET_NEXT_FILTERS_UI,',
  TOGGLE_SEGMENTS_UI: 'TOGGLE_SEGMENTS_UI',
  SAVE_FILTERED_ARRAYS: 'SAVE_FILTERED_ARRAYS',
  SORT_FILTERED_UI_VALUES: 'SORT_FILTERED_UI_VALUES',
} as const;

// The next two are names only: this state is written with the general state actions.
export const EXTEND_RENTAL_STATE = {
  SET_EXTEND_ELIGIBILITY: 'SET_EXTEND_ELIGIBILITY',
  INITIATE_EXTEND_RENTAL: 'INITIATE_EXTEND_RENTAL',
  COMMIT_EXTEND_RENTAL: 'COMMIT_EXTEND_RENTAL',
  CLEAR_EXTEND_RENTAL: 'CLEAR_EXTEND_RENTAL',
} as const;

export const SOLVANE_CHECKOUT_STATE = {
  INITIATE_SOLVANE_CHECKOUT: 'INITIATE_SOLVANE_CHECKOUT',
  UPDATE_SOLVANE_CHECKOUT: 'UPDATE_SOLVANE_CHECKOUT',
  COMMIT_SOLVANE_CHECKOUT: 'COMMIT_SOLVANE_CHECKOUT',
  CLEAR_SOLVANE_CHECKOUT: 'CLEAR_SOLVANE_CHECKOUT',
} as const;

export const CAR_AND_DRIVER = {
  BOOKING_WIDGET: {
    POINT_TO_POINT: 'POINT_TO_POINT',
    BY_THE_HOUR: 'BY_THE_HOUR',
    DATE_TIME_FORMAT: 'YYYY-MM-DDTHH:mm',
  },
  TRAVELER_INFORMATION: {
    FIRST_NAME: 'first_name',
    LAST_NAME: 'last_name',
    DAY_PHONE: 'day_phone',
    CELL_PHONE: 'cell_phone',
    EVENING_PHONE: 'evening_phone',
    EMAIL_ADDRESS: 'email_address',
  },
} as const;

/** Scripts that a web page loads from elsewhere. */
export const EXTERNAL_API = { GOOGLE_MAPS: 'https://maps.googleapis.com/maps/api/js' } as const;

/** Where a web page keeps the id of its tab. */
export const STORAGE = { TAB_ID_SESSION: 'TAB_ID_SESSION', TAB_ID_LOCAL: 'TAB_ID_LOCAL' } as const;

export const COUNTRIES = { GBR: 'GBR' } as const;

/** The query members of a link that opens a booking. */
export const DEEPLINK_QS = {
  IATA_NUMBER: 'iata_number',
  CASH_IN_CLUB_NUMBER: 'cash_in_club_number',
  RENTER_AGE: 'renter_age',
  REDEMPTION_DAY_COUNT: 'redemption_day_count',
  PARTNER_REWARD_PROGRAM_CODE: 'partner_reward_program_code',
  PARTNER_REWARD_PROGRAM_MEMBER_ID: 'partner_reward_program_member_id',
  STOP: 'stop',
  IGNORE_CONTRACT_FROM_PROFILE: 'ignore_contract_from_profile',
  SHOW_CASH_IN_CLUB_NUMBER: 'show_cash_in_club_number',
  SHOW_PRODUCT_CODE: 'show_product_code',
  PRODUCT_CODE: 'product_code',
  CAR_CLASS_CODE: 'car_class_code',
  BOOKING_AGENT: 'booking_agent',
  LAST_NAME: 'last_name',
  MEMBERSHIP_ID: 'membership_id',
  LOYALTY_BRAND: 'loyalty_brand',
  PICKUP_LOCATION_ID: 'pickup_location_id',
  RETURN_LOCATION_ID: 'return_location_id',
  PICKUP_DATE: 'pickup_date',
  PICKUP_TIME: 'pickup_time',
  RETURN_DATE: 'return_date',
  RETURN_TIME: 'return_time',
  CONTRACT_NUMBER: 'contract_number',
  COUPONS: 'coupons',
  ADDITIONALINFO: 'additionalInfo',
  ONE_WAY_RENTAL: 'one_way_rental',
  PREPAY_SELECTED: 'prepay_selected',
  LOCALE: 'locale',
  EXTRAS: 'extras',
  FIRSTNAME: 'firstname',
  EMAIL: 'email',
  PHONENUMB: 'phoneNumb',
  BILLINGNUMBER: 'billingNumber',
} as const;
