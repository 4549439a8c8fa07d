/*
 * Defines the shape of the whole store state and the value it starts with. `NuviState` is the
 * type, and the path constants are built against it, so renaming a member means changing the type,
 * the defaults and the path strings together. A required member must have a value in
 * `DEFAULT_STATE`, or that constant no longer compiles; an optional one can be left out there
 * until something writes it. `CAR_AND_DRIVER_DEFAULTS` is kept apart because its two halves fill
 * two optional places, `nuvi.cda` and `nuvi.ui.car_and_driver`, which the ordinary start leaves
 * absent.
 */
import type {
  AgeOption,
  AnotherReservationField,
  Branch,
  BranchAnswer,
  BranchHours,
  CarClassSelection,
  CardDetailsAnswer,
  CardSession,
  CardSessionAnswer,
  CdaInitiateRecord,
  CdaPassenger,
  CdaSession,
  ClassDetailsAnswer,
  ClockText,
  CommitRecord,
  CommunicationPreferences,
  ContractDetailsAnswer,
  CountriesAnswer,
  CountryRegionsAnswer,
  CouponDetails,
  CurrentTripsAnswer,
  ExtraSelection,
  FiltersUiShape,
  InvoiceAnswer,
  LocationSearchResult,
  LoyaltyTermsAnswer,
  NuviSession,
  PastTrip,
  PrepayTermsAnswer,
  ProfileModification,
  RentalChangeTicket,
  RentalTermsAnswer,
  ReplacementDeliveryAddress,
  ReplacementDriverConfirmation,
  ReplacementDriverSearch,
  ReplacementExtras,
  ReplacementPaymentMethod,
  ResDriverProfile,
  ResInitiateRecord,
  RetrievedTrips,
  ServiceMessage,
  SpatialSearchAnswer,
  SupportContacts,
  TaxesAnswer,
  TicketTermsAnswer,
  UpcomingTrips,
  VehicleCategoriesAnswer,
} from '../records';

/** An answer that may not be there yet: its place starts as an empty record. */
type Pending<Answer> = Partial<Answer>;
/**
 * A `Record` with string keys types each lookup as `Value`, even for a key that was never stored.
 * Unless the compiler is set to check indexed access, it gives no warning, so handle `undefined`
 * after a lookup yourself.
 */
type ByKey<Value> = Record<string, Value>;

/** Past trips: the last answer, and below it, by dates, the answers for a range. */
interface PastTripsState {
  /**
   * The list of the last answer lies beside the range keys, so it doesn't tell which range it
   * belongs to.
   */
  trip_summaries?: PastTrip[];
  /**
   * The same shape again, for `nuvi.tovo.trips.past.unauth`. It lies inside `past`, so replacing
   * or deleting all of `past` drops these answers too.
   */
  unauth?: PastTripsState;
  /**
   * Has to be `unknown`, because TypeScript requires the named members above to fit the index
   * signature as well. A value read by its range must therefore be narrowed before use, and a loop
   * over the keys also meets `trip_summaries` and `unauth`.
   */
  [range: string]: unknown;
}

/** The rewards history: the chosen dates, and below them, by dates, the pages loaded so far. */
interface RewardsHistoryState {
  /**
   * Starts at 1 in `DEFAULT_STATE`, not at 0.
   */
  page_number?: number;
  start_date?: string;
  end_date?: string;
  /**
   * Loaded pages share this record with the page number and the two dates. Resetting the whole
   * record drops both the choice and the pages, and a loop over its keys must skip the three named
   * members.
   */
  [range: string]: unknown;
}

/**
 * The state tree in plain form: the app's part and the library's. Any part may be absent, since each can be deleted,
 * so readers get `undefined` beside the type that stands here.
 */
export interface NuviState<App = Record<string, unknown>> {
  /**
   * With no type argument the values in here are `unknown`. The path constants use that default,
   * so they know nothing about the app's own members.
   */
  app: App;
  /**
   * A single root key keeps the library's members apart from the app's.
   */
  nuvi: {
    /** Running calls: whether there are any, and which. */
    fetching: {
      /**
       * The flag and the matching `_services` list are separate members, so whoever writes one
       * must keep the other in step. If two calls run and one ends, the list shrinks from two
       * names to one and the flag has to stay true.
       */
      cda: boolean;
      solr: boolean;
      tovo: boolean;
      /**
       * A list of names, not a record as in `messages`, so finding out whether one call is running
       * means searching it.
       */
      cda_services: string[];
      tovo_services: string[];
      solr_services: string[];
    };
    /** What the last failed call said, and the last failure of each call. */
    messages: {
      /**
       * Holds a single failure for the whole group, so a later one takes the place of the earlier.
       * Use the record by call below to learn how one particular call failed.
       */
      cda: ServiceMessage[];
      solr: ServiceMessage[];
      tovo: ServiceMessage[];
      /**
       * Keyed by call, so the failure of one call outlives a failure of another. A missing key
       * means that nothing is recorded for that call.
       */
      cda_services: ByKey<ServiceMessage[]>;
      tovo_services: ByKey<ServiceMessage[]>;
      solr_services: ByKey<ServiceMessage[]>;
    };
    data: {
      /**
       * Three keys deep before the list. Each level can be missing: with the initial `{}`,
       * `filters.a` is `undefined` and reading `.b` from it throws, so guard each step.
       */
      filters: ByKey<ByKey<ByKey<unknown[]>>>;
      /** The first day for which opening hours are asked. */
      solr?: { hours_initial_date?: string };
    };
    /** What the user is filling in. */
    ui: {
      /**
       * One key deep, unlike `data.filters`, which is three deep and ends in lists. The two share
       * a name but not a shape, so `STATE.UI.FILTERS` and `STATE.DATA.FILTERS` can't stand in for
       * each other.
       */
      filters: ByKey<FiltersUiShape>;
      reservations: {
        /**
         * `redemption_day_count` starts as `false`, not as a number. A strict comparison with 0
         * therefore fails on the initial state, though both values are falsy.
         */
        car_class: CarClassSelection;
        commit: CommitRecord;
        /**
         * Starts with empty `contact`, `address` and `drivers_license` records, so one field of
         * them can be read at the start without a guard on its parent.
         */
        driver_profile: ResDriverProfile;
        extras: ExtraSelection[];
        initiate: ResInitiateRecord;
      };
      replacement: {
        /**
         * The four search fields start as `null`, so a check for `undefined` alone would take them
         * for filled in. `confirm` starts with just an empty phone list and an address with an
         * empty street list; its other fields are absent.
         */
        driver: { searchByDriverLicense: ReplacementDriverSearch; confirm: ReplacementDriverConfirmation };
        /**
         * `street_addresses` starts as an empty list. The path constants address its entries 0 and
         * 1, the first and second street line, and both are absent at first.
         */
        location: { submit: { pickup_delivery_address: ReplacementDeliveryAddress } };
        /**
         * Both levels are optional, so a `payment` that exists doesn't prove that `confirm` does.
         */
        payment?: { confirm?: ReplacementPaymentMethod };
        pickupDate?: { pickup_time?: ClockText };
        pickup_location?: Partial<Branch>;
        /**
         * Each field can be absent, `null` or a string. A loose comparison with `null` covers the
         * first two at once.
         */
        follow_up?: { follow_up_type?: string | null; follow_up_date?: string | null };
        extras?: ReplacementExtras;
        selectCarClass?: { charged_car_class?: unknown };
      };
      rewards: { history: RewardsHistoryState };
      /**
       * Two flags, so that the state before loading, with both false, can be told from loading in
       * progress.
       */
      id_verify: { sdk_loading: boolean; sdk_initialized: boolean };
      google_maps: { api_loaded: boolean; libraries: string[] };
      profile?: { communication_preferences?: CommunicationPreferences; modify?: ProfileModification };
      trips?: {
        /**
         * The entered fields, not the trips found with them. Those belong under
         * `tovo.trips.past.unauth`, whose path has the same ending, so check which branch a path
         * starts in.
         */
        past?: { unauth?: { driver_license?: string | null; last_name?: string | null } };
        retrieve?: {
          confirmationNumber?: string | null;
          firstName?: string | null;
          lastName?: string | null;
        };
      };
      /**
       * Nothing of this exists at the start. `STATE.UI.RENTAL_TICKET.DATE_TIME` crosses three
       * optional members, `rentalTicket`, `initiate` and `return_location`, before it reaches the
       * time.
       */
      rentalTicket?: { initiate?: { return_location?: { id?: string; date_time?: ClockText } } };
      /**
       * Once this exists, both members are required. That is why the `ui` half of
       * `CAR_AND_DRIVER_DEFAULTS` supplies the two together.
       */
      car_and_driver?: {
        initiate: CdaInitiateRecord;
        traveler_information: { booker: CdaPassenger; passenger: CdaPassenger };
      };
    };
    /** Answers of the mobile API. */
    tovo: {
      content: {
        partner_reward_programs_surcharge: unknown;
        privacy: unknown;
        support: { contact: ByKey<SupportContacts> };
        /**
         * Starts as `{}`, which is truthy. To learn whether the answer has come, test a field such
         * as `taxes_fees_and_surcharges`, not the record itself. The same goes for the other
         * `Pending` places.
         */
        taxes: Pending<TaxesAnswer>;
        terms: { loyalty: Pending<LoyaltyTermsAnswer>; prepay: Pending<PrepayTermsAnswer> };
        terms_of_use: ByKey<unknown>;
      };
      /**
       * Keeps the answer as it came, so the contract itself is one step further in, under
       * `contract_details`.
       */
      contract: { details: ByKey<ContractDetailsAnswer> };
      /**
       * Holds the coupon record itself, not the answer, which wraps coupons in a `coupon_details`
       * list.
       */
      coupon: { details: ByKey<CouponDetails> };
      location: {
        /**
         * The branch is under `location` of the stored answer: `by_id[id].location`. The `solr`
         * lists hold `Branch` records directly, so code can't read both places the same way.
         */
        by_id: ByKey<BranchAnswer>;
        countries: Pending<CountriesAnswer>;
        states_or_provinces: ByKey<CountryRegionsAnswer>;
        /**
         * Unlike its three siblings, this map is itself absent at the start, so guard it before
         * looking up a key.
         */
        branch_policies?: ByKey<unknown>;
      };
      reference: { partner_rewards: ByKey<unknown>; security_questions: unknown };
      reservation: {
        /** By class code; with redeemed days by code, "-" and days. */
        car_class_details: ByKey<ClassDetailsAnswer>;
        /**
         * The session without its wrapper: `card_submission_url` is read straight from here. The
         * check-in counterpart, `ticket.payment.ibm_data`, keeps the whole answer, with the same
         * record under `submission_context_data`.
         */
        card_submission_session: Pending<CardSession>;
        rental_terms: Pending<RentalTermsAnswer>;
        payment?: unknown;
        startAnotherReservation?: { fields?: AnotherReservationField[] };
      };
      /**
       * The first two start as empty records, while `transaction_history` is absent until written.
       */
      rewards: { retro_claim: unknown; transfer_points: unknown; transaction_history?: unknown };
      trips: {
        /**
         * Before the first answer `trip_summaries` is `undefined`, not an empty list. That
         * difference separates "not loaded" from "loaded, no trips".
         */
        current: Pending<CurrentTripsAnswer>;
        invoice: ByKey<InvoiceAnswer>;
        past: PastTripsState;
        retrieve: Pending<RetrievedTrips>;
        upcoming: Pending<UpcomingTrips>;
      };
      vehicles: {
        by_country: ByKey<unknown>;
        /**
         * Optional at both levels, whereas `by_country` just above is there from the start.
         */
        categories?: { by_countries?: unknown; by_country?: ByKey<VehicleCategoriesAnswer> };
      };
      ticket: {
        terms_and_conditions: Pending<TicketTermsAnswer>;
        /**
         * `STATE.TOVO.TICKET.TICKET_PAYMENT_INITIATE` doesn't lead here but to `payment.ibm_data`
         * below; `card_details` is doubled in the same way.
         */
        ibm_data: unknown;
        card_details: unknown;
        /** The payment answers of a check-in; the two members above it stay empty. */
        payment?: { ibm_data?: CardSessionAnswer; card_details?: CardDetailsAnswer };
      };
      subscription: { details: unknown };
      extend_rental: {
        /**
         * Kept by key, so several tickets can be held side by side. `initiate` and `commit` have
         * room for one ticket each, and a new one replaces the last.
         */
        eligibility: ByKey<RentalChangeTicket>;
        initiate: RentalChangeTicket;
        commit: RentalChangeTicket;
      };
      solvane_checkout: {
        initiate: RentalChangeTicket;
        commit: RentalChangeTicket;
        /**
         * Each key holds a plain list, and a key not yet stored gives `undefined`, not an empty
         * list.
         */
        vehicles: { by_session_id: ByKey<unknown[]> };
      };
      replacement: {
        payment: {
          /**
           * `initiate` is there from the start, but `submission_context_data` isn't, so reading
           * `session_id` needs a guard on that middle step.
           */
          initiate: { submission_context_data?: { session_id?: string } };
          recordPaymentTransaction: unknown;
        };
        /**
         * Not the place that `STATE.UI.REPLACEMENT.EXTRAS` names, which is the optional
         * `ui.replacement.extras`. These two lists exist from the start and are empty.
         */
        extras: { equipment: unknown[]; insurance: unknown[] };
        /**
         * This member and the two after it have no initial value, so `undefined` here means
         * nothing has been stored yet.
         */
        availableVehicles?: unknown;
        car_class_details?: ByKey<unknown>;
        termsAndConditions?: unknown;
      };
      online_check_in_profile?: unknown;
    };
    /**
     * Starts with four empty records: `analytics`, `prax`, `tovo` and `ticket`. Reach it through
     * `STATE.SESSION` and not by a written-out path, because the store factory may put it
     * elsewhere.
     */
    session: NuviSession;
    /** Answers of the location search. */
    solr: {
      all: unknown[];
      country: ByKey<Branch[]>;
      /**
       * Two keys deep. An outer key that is present doesn't promise the inner one, so check both.
       */
      country_state: ByKey<ByKey<Branch[]>>;
      hours: ByKey<BranchHours>;
      /** By country, and by branch. */
      renter_age: ByKey<AgeOption[]>;
      /**
       * The branches are under `result`, which is `undefined` until a search has been stored,
       * since the record starts empty.
       */
      spatial: Pending<SpatialSearchAnswer>;
      text: Pending<LocationSearchResult>;
      method_of_delivery?: ByKey<unknown>;
    };
    /** Only with a car-and-driver service. */
    cda?: { session: { current: CdaSession }; reservation: { airline_list: unknown[] } };
  };
}

/** The tree at the start. Everything that is not here is absent until something writes it. */
export const DEFAULT_STATE: NuviState = {
  app: {},
  nuvi: {
    fetching: {
      cda: false,
      solr: false,
      tovo: false,
      cda_services: [],
      tovo_services: [],
      solr_services: [],
    },
    messages: {
      cda: [],
      solr: [],
      tovo: [],
      cda_services: {},
      tovo_services: {},
      solr_services: {},
    },
    data: {
      filters: {},
    },
    ui: {
      filters: {},
      reservations: {
        car_class: {
          redemption_day_count: false,
        },
        commit: {},
        driver_profile: {
          contact: {},
          address: {},
          drivers_license: {},
        },
        extras: [],
        initiate: {},
      },
      replacement: {
        driver: {
          searchByDriverLicense: {
            country: null,
            country_subdivision: null,
            issuing_authority: null,
            driver_license_number: null,
          },
          confirm: {
            phones: [],
            address: {
              street_addresses: [],
            },
          },
        },
        location: {
          submit: {
            pickup_delivery_address: {
              street_addresses: [],
            },
          },
        },
      },
      rewards: {
        history: {
          page_number: 1,
          start_date: '',
          end_date: '',
        },
      },
      id_verify: {
        sdk_loading: false,
        sdk_initialized: false,
      },
      google_maps: {
        api_loaded: false,
        libraries: [],
      },
    },
    tovo: {
      content: {
        partner_reward_programs_surcharge: {},
        privacy: {},
        support: {
          contact: {},
        },
        taxes: {},
        terms: {
          loyalty: {},
          prepay: {},
        },
        terms_of_use: {},
      },
      contract: {
        details: {},
      },
      coupon: {
        details: {},
      },
      location: {
        by_id: {},
        countries: {},
        states_or_provinces: {},
      },
      reference: {
        partner_rewards: {},
        security_questions: {},
      },
      reservation: {
        car_class_details: {},
        card_submission_session: {},
        rental_terms: {},
      },
      rewards: {
        retro_claim: {},
        transfer_points: {},
      },
      trips: {
        current: {},
        invoice: {},
        past: {},
        retrieve: {},
        upcoming: {},
      },
      vehicles: {
        by_country: {},
      },
      ticket: {
        terms_and_conditions: {},
        ibm_data: {},
        card_details: {},
      },
      subscription: {
        details: {},
      },
      extend_rental: {
        eligibility: {},
        initiate: {},
        commit: {},
      },
      solvane_checkout: {
        initiate: {},
        commit: {},
        vehicles: {
          by_session_id: {},
        },
      },
      replacement: {
        payment: {
          initiate: {},
          recordPaymentTransaction: {},
        },
        extras: {
          equipment: [],
          insurance: [],
        },
      },
    },
    session: {
      analytics: {},
      prax: {},
      tovo: {},
      ticket: {},
    },
    solr: {
      all: [],
      country: {},
      country_state: {},
      hours: {},
      renter_age: {},
      spatial: {},
      text: {},
    },
  },
};

/** What the tree has besides when the app uses the car-and-driver service. */
export const CAR_AND_DRIVER_DEFAULTS = {
  cda: {
    session: { current: { analytics: {}, cda: {}, vessa: {} } },
    reservation: { airline_list: [] },
  },
  ui: {
    initiate: {
      pickup: { pickup_date_time: '', location: {} },
      extra_stops: [],
      number_of_passengers: 1,
      requested_duration: 0,
    },
    traveler_information: { booker: {}, passenger: {} },
  },
} satisfies {
  /**
   * `satisfies` checks the object against the tree but keeps the object's own type. Readers of the
   * constant therefore don't face the `undefined` that the optional member `cda` brings with it.
   */
  cda: NuviState['nuvi']['cda'];
  /**
   * This half belongs at `nuvi.ui.car_and_driver`, not at `nuvi.ui` itself. Taking the type from
   * the tree makes the defaults fail to compile when a required member is added there and not
   * here.
   */
  ui: NuviState['nuvi']['ui']['car_and_driver'];
};
