/*
 * Names every place in the store's state by its dotted path, grouped in one constant whose nesting
 * follows the tree. A place that is both a target itself and a parent of named places usually gets
 * its own entry, `PATH` or a name ending in `_PATH`, since one key can't hold a path and a group:
 * `CURRENT_PATH` stands beside `CURRENT`. Nearly all entries start at the root of the state. The
 * top-level `REPLACEMENT` group starts at a session record instead, so its entries go with a
 * session, or with `SESSION` as prefix, and stay right wherever the session is moved.
 */
import type { NuviSession } from '../records';
import { pathsIn } from '../store/key-path';
import type { NuviState } from './state-tree';

/**
 * The tree type is given once here, so the calls below pass just the dotted string. A numeric
 * segment is a list index: `confirm.phones.0` is the first phone, and as `phones` starts as an
 * empty list in `DEFAULT_STATE`, that place is absent until it is written. Other paths cross
 * optional members, such as `nuvi.ui.trips.retrieve.firstName`, where already `trips` is missing
 * at the start, so expect `undefined` at any step. Copy the spelling of each segment exactly:
 * `searchByDriverLicense.country_subdivision` mixes two styles within one path.
 */
const inTree = pathsIn<NuviState>();
/** Paths that start at a session record. */
export const inSession = pathsIn<NuviSession>();

/**
 * Where everything stands in the state tree. The store factory may move `APP` and `SESSION`, so read them from here
 * each time.
 */
export const STATE = {
  APP: inTree('app'),
  FETCHING: {
    CDA: inTree('nuvi.fetching.cda'),
    CDA_SERVICES: inTree('nuvi.fetching.cda_services'),
    TOVO: inTree('nuvi.fetching.tovo'),
    TOVO_SERVICES: inTree('nuvi.fetching.tovo_services'),
    SOLR: inTree('nuvi.fetching.solr'),
    SOLR_SERVICES: inTree('nuvi.fetching.solr_services'),
  },
  CDA: {
    SESSION: {
      CURRENT_PATH: inTree('nuvi.cda.session.current'),
      CURRENT: {
        CDA_PATH: inTree('nuvi.cda.session.current.cda'),
        CDA: {
          PROFILE: inTree('nuvi.cda.session.current.cda.profile'),
        },
        VESSA_PATH: inTree('nuvi.cda.session.current.vessa'),
        VESSA: {
          BOOKING: inTree('nuvi.cda.session.current.vessa.booking'),
        },
      },
    },
    RESERVATION: {
      AIRLINE_LIST: inTree('nuvi.cda.reservation.airline_list'),
    },
  },
  DATA: {
    FILTERS: inTree('nuvi.data.filters'),
    SOLR_HOURS_INITIAL_DATE: inTree('nuvi.data.solr.hours_initial_date'),
  },
  UI: {
    CAR_AND_DRIVER: {
      INITIATE_PATH: inTree('nuvi.ui.car_and_driver.initiate'),
      INITIATE: {
        PICKUP: {
          PICKUP_DATE_TIME: inTree('nuvi.ui.car_and_driver.initiate.pickup.pickup_date_time'),
          LOCATION: inTree('nuvi.ui.car_and_driver.initiate.pickup.location'),
        },
        EXTRA_STOPS: inTree('nuvi.ui.car_and_driver.initiate.extra_stops'),
        PASSENGERS: inTree('nuvi.ui.car_and_driver.initiate.number_of_passengers'),
        REQUESTED_DURATION: inTree('nuvi.ui.car_and_driver.initiate.requested_duration'),
        BOOKING_TYPE: inTree('nuvi.ui.car_and_driver.initiate.booking_type'),
      },
      TRAVELER_INFORMATION: {
        BOOKER: inTree('nuvi.ui.car_and_driver.traveler_information.booker'),
        PASSENGER: inTree('nuvi.ui.car_and_driver.traveler_information.passenger'),
      },
    },
    FILTERS: inTree('nuvi.ui.filters'),
    PROFILE: {
      COMMUNICATION_PREFERENCES: {
        CONSENTS: inTree('nuvi.ui.profile.communication_preferences.individual.consents'),
        PATH: inTree('nuvi.ui.profile.communication_preferences'),
        PROFILE: inTree('nuvi.ui.profile.communication_preferences.profile'),
        SUBSCRIPTIONS: inTree('nuvi.ui.profile.communication_preferences.individual.subscriptions'),
      },
      MODIFY: {
        PATH: inTree('nuvi.ui.profile.modify'),
      },
    },
    TRIPS: {
      PAST: inTree('nuvi.ui.trips.past'),
      PAST_UNAUTH: {
        PATH: inTree('nuvi.ui.trips.past.unauth'),
        DRIVER_LICENSE: inTree('nuvi.ui.trips.past.unauth.driver_license'),
        LAST_NAME: inTree('nuvi.ui.trips.past.unauth.last_name'),
      },
      RETRIEVE: {
        PATH: inTree('nuvi.ui.trips.retrieve'),
        CONFIRMATION_NUMBER: inTree('nuvi.ui.trips.retrieve.confirmationNumber'),
        FIRST_NAME: inTree('nuvi.ui.trips.retrieve.firstName'),
        LAST_NAME: inTree('nuvi.ui.trips.retrieve.lastName'),
      },
    },
    RESERVATIONS: {
      CAR_CLASS: inTree('nuvi.ui.reservations.car_class'),
      REDEMPTION_DAY_COUNT: inTree('nuvi.ui.reservations.car_class.redemption_day_count'),
      COMMIT: inTree('nuvi.ui.reservations.commit'),
      DRIVER_PROFILE: inTree('nuvi.ui.reservations.driver_profile'),
      EXTRAS: inTree('nuvi.ui.reservations.extras'),
      INITIATE: inTree('nuvi.ui.reservations.initiate'),
    },
    REPLACEMENT: {
      PATH: inTree('nuvi.ui.replacement'),
      DRIVER: {
        PATH: inTree('nuvi.ui.replacement.driver'),
        SEARCH_BY_DRIVER_LICENSE: {
          PATH: inTree('nuvi.ui.replacement.driver.searchByDriverLicense'),
          COUNTRY: inTree('nuvi.ui.replacement.driver.searchByDriverLicense.country'),
          COUNTRY_SUBDIVISION: inTree('nuvi.ui.replacement.driver.searchByDriverLicense.country_subdivision'),
          ISSUING_AUTHORITY: inTree('nuvi.ui.replacement.driver.searchByDriverLicense.issuing_authority'),
          DRIVER_LICENSE_NUMBER: inTree(
            'nuvi.ui.replacement.driver.searchByDriverLicense.driver_license_number',
          ),
        },
        CONFIRM: {
          PATH: inTree('nuvi.ui.replacement.driver.confirm'),
          EMAIL: inTree('nuvi.ui.replacement.driver.confirm.email'),
          PHONE: inTree('nuvi.ui.replacement.driver.confirm.phones.0'),
          ADDRESS_POSTAL: inTree('nuvi.ui.replacement.driver.confirm.address.postal'),
          ADDRESS_CITY: inTree('nuvi.ui.replacement.driver.confirm.address.city'),
          ADDRESS_COUNTRY_SUBDIVISION_CODE: inTree(
            'nuvi.ui.replacement.driver.confirm.address.country_subdivision_code',
          ),
          ADDRESS_COUNTRY_CODE: inTree('nuvi.ui.replacement.driver.confirm.address.country_code'),
          ADDRESS_STREET_ADDRESS: inTree('nuvi.ui.replacement.driver.confirm.address.street_addresses.0'),
          ADDRESS_STREET_ADDRESS_TWO: inTree('nuvi.ui.replacement.driver.confirm.address.street_addresses.1'),
          DRIVERS_LICENSE: inTree('nuvi.ui.replacement.driver.confirm.drivers_license'),
          DRIVERS_LICENSE_COUNTRY_CODE: inTree(
            'nuvi.ui.replacement.driver.confirm.drivers_license.country_code',
          ),
          DRIVERS_LICENSE_COUNTRY_SUBDIVISION_CODE: inTree(
            'nuvi.ui.replacement.driver.confirm.drivers_license.country_subdivision_code',
          ),
          DRIVERS_LICENSE_NUMBER: inTree('nuvi.ui.replacement.driver.confirm.drivers_license.license_number'),
          DRIVERS_LICENSE_DATE_OF_BIRTH: inTree(
            'nuvi.ui.replacement.driver.confirm.drivers_license.date_of_birth',
          ),
          DRIVERS_LICENSE_EXPIRATION_DATE: inTree(
            'nuvi.ui.replacement.driver.confirm.drivers_license.license_expiration_date',
          ),
          DRIVERS_LICENSE_ISSUE_DATE: inTree(
            'nuvi.ui.replacement.driver.confirm.drivers_license.license_issue_date',
          ),
          SDK_HARD_FAIL: inTree('nuvi.ui.replacement.driver.confirm.sdk_hard_fail'),
        },
      },
      LOCATION: {
        PATH: inTree('nuvi.ui.replacement.location'),
        SUBMIT: {
          PATH: inTree('nuvi.ui.replacement.location.submit'),
          PICKUP_DELIVERY_ADDRESS: inTree('nuvi.ui.replacement.location.submit.pickup_delivery_address'),
          PICKUP_DELIVERY_ADDRESS_COUNTRY_CODE: inTree(
            'nuvi.ui.replacement.location.submit.pickup_delivery_address.country_code',
          ),
          PICKUP_DELIVERY_ADDRESS_COUNTRY_SUBDIVISION_CODE: inTree(
            'nuvi.ui.replacement.location.submit.pickup_delivery_address.country_subdivision_code',
          ),
          PICKUP_DELIVERY_ADDRESS_CITY: inTree(
            'nuvi.ui.replacement.location.submit.pickup_delivery_address.city',
          ),
          PICKUP_DELIVERY_ADDRESS_POSTAL: inTree(
            'nuvi.ui.replacement.location.submit.pickup_delivery_address.postal',
          ),
          PICKUP_DELIVERY_ADDRESS_STREET_ADDRESS: inTree(
            'nuvi.ui.replacement.location.submit.pickup_delivery_address.street_addresses.0',
          ),
          PICKUP_DELIVERY_ADDRESS_STREET_ADDRESS_TWO: inTree(
            'nuvi.ui.replacement.location.submit.pickup_delivery_address.street_addresses.1',
          ),
        },
      },
      PAYMENT: {
        CONFIRM: {
          PATH: inTree('nuvi.ui.replacement.payment.confirm'),
          CARD_HOLDER_NAME: inTree('nuvi.ui.replacement.payment.confirm.card_holder_name'),
          CARD_TYPE: inTree('nuvi.ui.replacement.payment.confirm.card_type'),
          CREDIT_CARD_EXPIRED: inTree('nuvi.ui.replacement.payment.confirm.credit_card_expired'),
          CREDIT_CARD_NEAR_EXPIRATION: inTree(
            'nuvi.ui.replacement.payment.confirm.credit_card_near_expiration',
          ),
          DESCRIPTION: inTree('nuvi.ui.replacement.payment.confirm.description'),
          EXPIRATION_DATE: inTree('nuvi.ui.replacement.payment.confirm.expiration_date'),
          LAST_FOUR: inTree('nuvi.ui.replacement.payment.confirm.last_four'),
          MASKED_NUMBER: inTree('nuvi.ui.replacement.payment.confirm.masked_number'),
          PAYMENT_REFERENCE_ID: inTree('nuvi.ui.replacement.payment.confirm.payment_reference_id'),
          PREFERRED: inTree('nuvi.ui.replacement.payment.confirm.preferred'),
          SEQUENCE: inTree('nuvi.ui.replacement.payment.confirm.sequence'),
          PAYMENT_TYPE: inTree('nuvi.ui.replacement.payment.confirm.payment_type'),
        },
      },
      PICKUP_DATE: {
        PATH: inTree('nuvi.ui.replacement.pickupDate'),
        PICKUP_TIME: inTree('nuvi.ui.replacement.pickupDate.pickup_time'),
      },
      PICKUP_LOCATION: inTree('nuvi.ui.replacement.pickup_location'),
      FOLLOW_UP: {
        PATH: inTree('nuvi.ui.replacement.follow_up'),
        FOLLOW_UP_TYPE: inTree('nuvi.ui.replacement.follow_up.follow_up_type'),
        FOLLOW_UP_DATE: inTree('nuvi.ui.replacement.follow_up.follow_up_date'),
      },
      EXTRAS: {
        PATH: inTree('nuvi.ui.replacement.extras'),
        EQUIPMENT: inTree('nuvi.ui.replacement.extras.equipment'),
        INSURANCE: inTree('nuvi.ui.replacement.extras.insurance'),
      },
      SELECT_CAR_CLASS: {
        CHARGED_CAR_CLASS: inTree('nuvi.ui.replacement.selectCarClass.charged_car_class'),
      },
    },
    REWARDS: {
      HISTORY_PATH: inTree('nuvi.ui.rewards.history'),
      HISTORY: {
        PAGE_NUMBER: inTree('nuvi.ui.rewards.history.page_number'),
        START_DATE: inTree('nuvi.ui.rewards.history.start_date'),
        END_DATE: inTree('nuvi.ui.rewards.history.end_date'),
      },
    },
    ID_VERIFY: {
      SDK_LOADING: inTree('nuvi.ui.id_verify.sdk_loading'),
      SDK_INITIALIZED: inTree('nuvi.ui.id_verify.sdk_initialized'),
    },
    GOOGLE_MAPS: {
      API_LOADED: inTree('nuvi.ui.google_maps.api_loaded'),
      LIBRARIES: inTree('nuvi.ui.google_maps.libraries'),
    },
    RENTAL_TICKET: {
      INITIATE: inTree('nuvi.ui.rentalTicket.initiate'),
      DATE_TIME: inTree('nuvi.ui.rentalTicket.initiate.return_location.date_time'),
    },
  },
  TOVO: {
    CONTENT: {
      PARTNER_REWARD_PROGRAMS_SURCHARGE: inTree('nuvi.tovo.content.partner_reward_programs_surcharge'),
      PRIVACY: inTree('nuvi.tovo.content.privacy'),
      SUPPORT: {
        CONTACT: inTree('nuvi.tovo.content.support.contact'),
      },
      TAXES: inTree('nuvi.tovo.content.taxes'),
      TERMS: {
        LOYALTY: inTree('nuvi.tovo.content.terms.loyalty'),
        PREPAY: inTree('nuvi.tovo.content.terms.prepay'),
      },
      TERMS_OF_USE: inTree('nuvi.tovo.content.terms_of_use'),
    },
    CONTRACT: {
      DETAILS: inTree('nuvi.tovo.contract.details'),
    },
    COUPON: {
      DETAILS: inTree('nuvi.tovo.coupon.details'),
    },
    LOCATION: {
      BY_ID: inTree('nuvi.tovo.location.by_id'),
      COUNTRIES: inTree('nuvi.tovo.location.countries'),
      STATES_OR_PROVINCES: inTree('nuvi.tovo.location.states_or_provinces'),
      BRANCH_POLICIES: inTree('nuvi.tovo.location.branch_policies'),
    },
    REFERENCE: {
      PARTNER_REWARDS: inTree('nuvi.tovo.reference.partner_rewards'),
      SECURITY_QUESTIONS: inTree('nuvi.tovo.reference.security_questions'),
    },
    RESERVATION: {
      CAR_CLASS_DETAILS: inTree('nuvi.tovo.reservation.car_class_details'),
      CARD_SUBMISSION_SESSION: inTree('nuvi.tovo.reservation.card_submission_session'),
      RENTAL_TERMS: inTree('nuvi.tovo.reservation.rental_terms'),
      PAYMENT: inTree('nuvi.tovo.reservation.payment'),
      START_ANOTHER_RESERVATION: {
        FIELDS: inTree('nuvi.tovo.reservation.startAnotherReservation.fields'),
      },
    },
    REPLACEMENT: {
      AVAILABLE_VEHICLES: inTree('nuvi.tovo.replacement.availableVehicles'),
      CAR_CLASS_DETAILS: inTree('nuvi.tovo.replacement.car_class_details'),
      TERMS_AND_CONDITIONS: inTree('nuvi.tovo.replacement.termsAndConditions'),
      PAYMENT: {
        INITIATE: {
          PATH: inTree('nuvi.tovo.replacement.payment.initiate'),
          SUBMISSION_CONTEXT_DATA: {
            SESSION_ID: inTree('nuvi.tovo.replacement.payment.initiate.submission_context_data.session_id'),
          },
        },
      },
    },
    REWARDS: {
      REWARDS_PATH: inTree('nuvi.tovo.rewards'),
      RETRO_CLAIM: inTree('nuvi.tovo.rewards.retro_claim'),
      TRANSFER_POINTS: inTree('nuvi.tovo.rewards.transfer_points'),
      TRANSACTION_HISTORY: inTree('nuvi.tovo.rewards.transaction_history'),
    },
    TRIPS: {
      CURRENT: inTree('nuvi.tovo.trips.current'),
      INVOICE: inTree('nuvi.tovo.trips.invoice'),
      PAST: inTree('nuvi.tovo.trips.past'),
      PAST_UNAUTH: inTree('nuvi.tovo.trips.past.unauth'),
      RETRIEVE: inTree('nuvi.tovo.trips.retrieve'),
      UPCOMING: inTree('nuvi.tovo.trips.upcoming'),
    },
    VEHICLES: {
      BY_COUNTRY: inTree('nuvi.tovo.vehicles.by_country'),
      CATEGORIES: {
        BY_COUNTRIES: inTree('nuvi.tovo.vehicles.categories.by_countries'),
        BY_COUNTRY: inTree('nuvi.tovo.vehicles.categories.by_country'),
      },
    },
    ONLINE_CHECK_IN_PROFILE: inTree('nuvi.tovo.online_check_in_profile'),
    TICKET: {
      TICKET_TERMS_AND_CONDITIONS: inTree('nuvi.tovo.ticket.terms_and_conditions'),
      TICKET_PAYMENT_INITIATE: inTree('nuvi.tovo.ticket.payment.ibm_data'),
      TICKET_PAYMENT_CARD_DETAILS: inTree('nuvi.tovo.ticket.payment.card_details'),
    },
    SUBSCRIPTION: {
      DETAILS: inTree('nuvi.tovo.subscription.details'),
    },
    EXTEND_RENTAL: {
      ELIGIBILITY: inTree('nuvi.tovo.extend_rental.eligibility'),
      INITIATE: inTree('nuvi.tovo.extend_rental.initiate'),
      COMMIT: inTree('nuvi.tovo.extend_rental.commit'),
    },
    SOLVANE_CHECKOUT: {
      INITIATE: inTree('nuvi.tovo.solvane_checkout.initiate'),
      COMMIT: inTree('nuvi.tovo.solvane_checkout.commit'),
      VEHICLES: {
        BY_SESSION_ID: inTree('nuvi.tovo.solvane_checkout.vehicles.by_session_id'),
      },
    },
  },
  REPLACEMENT: {
    EXPIRATION_DATE_UPDATE_REQUIRED: inSession('replacement.expiration_date_update_required'),
    DRIVE_INFO: {
      PATH: inSession('replacement.driver_info'),
    },
  },
  MESSAGES: {
    CDA: inTree('nuvi.messages.cda'),
    CDA_SERVICES: inTree('nuvi.messages.cda_services'),
    TOVO: inTree('nuvi.messages.tovo'),
    TOVO_SERVICES: inTree('nuvi.messages.tovo_services'),
    SOLR: inTree('nuvi.messages.solr'),
    SOLR_SERVICES: inTree('nuvi.messages.solr_services'),
  },
  SESSION: inTree('nuvi.session'),
  SOLR: {
    ALL: inTree('nuvi.solr.all'),
    COUNTRY: inTree('nuvi.solr.country'),
    COUNTRY_STATE: inTree('nuvi.solr.country_state'),
    HOURS: inTree('nuvi.solr.hours'),
    RENTER_AGE: inTree('nuvi.solr.renter_age'),
    SPATIAL: inTree('nuvi.solr.spatial'),
    TEXT: inTree('nuvi.solr.text'),
    METHOD_OF_DELIVERY: inTree('nuvi.solr.method_of_delivery'),
  },
};
