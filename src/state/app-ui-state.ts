import type {
  Branch,
  ClassAvailability,
  ContractDetails,
  DealsFeed,
  ExchangeType,
  Extra,
  LogisticsStop,
  RentalTicket,
  Reservation,
} from '@/client-library/records';
import type { Whole } from '@/client-library/store/state';
import type { ModalId, RouteName, ToastId } from '@/foundation/constants';
import type { LateNews } from '@/foundation/late-news';
import type { TripType } from './constants/action-keys';
import type { VehicleSortingOption } from './constants/booking';

/**
 * The app's own part of the state, under the key "app". Null is a value that is known to be none; an optional member is
 * absent until something writes it.
 */
export interface AppUiState {
  /** The branches of the last search on the map. */
  spatialLocations: Whole<Branch[]>;
  reservation: ReservationUiState;
  location: string;
  soldOutArea: boolean;
  locationFilter: LocationFilterUiState;
  airlineFilter: AirlineFilterUiState;
  /** Empty when none is visible. */
  modal: ModalId | '';
  /** What it tells, where the one who shows it has to say that. */
  modalText: string;
  /** The loader that shows leaves people the back key. */
  mayLeaveLoader: boolean;
  isShowTermsModalVisible: boolean;
  /** What the modal of that name tells. */
  lateNews: LateNews | null;
  toast: ToastId | '';
  passengerTerms: string;
  vehicleExtraInfo: ExtraInfo;
  missingExtras: Extra[];
  locationExchangeType: ExchangeType;
  vehicle: { selectedCarCode: string };
  unavailableLocations: Whole<ClassAvailability[]>;
  map: MapUiState;
  phone: { selectedRegionCode: string };
  checkIn: CheckInUiState;
  analytics: AnalyticsUiState;
  profile: { backgroundTimeStamp: string; renderConfirmPassword: boolean };
  dashboard: DashboardInfo;
  confirmModify: ConfirmModifyUiState;
  deliveryCollection: DeliveryCollectionUiState;
  notification: NotificationUiState;
  deals: DealsUiState;
  deeplink: DeeplinkUiState;
  navigation: { source: NavigationSource | null };
  showRedemptionPoints: boolean;
  hasSeenRedeemModal: boolean;
  hasSeenExpiredPointsModal: boolean;
  enrollment: EnrollmentDraft;
  /** Where an enrolment began, so that it can lead back. */
  joinedKPlusFrom: RouteName | '';
  updatedTermsAndConditionsAccepted: boolean;
  userShouldAcceptNewTermsAndConditions: boolean;
  /** The contract of the deal that a booking was started with. */
  dealSelected?: Partial<ContractDetails> | null;
}

/** The field that the date or time picker edits. */
export type DateTimeField = 'pickupDate' | 'returnDate' | 'pickupTime' | 'returnTime';

/** Where the card of a prepaid booking comes from. */
export type PrepayCardSource = 'prepay.one_time' | 'prepay.existing_on_profile' | 'prepay.added_to_profile';

export interface ReservationUiState {
  /** A booking is under way. */
  isReserviationStart: boolean;
  // What a booking takes over from the one it was started from:
  isFromAnotherRes: boolean;
  shouldIncludeVehicleClass: boolean;
  shouldIncludeVehicleFilters: boolean;
  shouldIncludePromo: boolean;
  shouldIncludeCid: boolean;
  shouldIncludeBillingNumber: boolean;
  shouldIncludeDelivery: boolean;
  shouldIncludeCollection: boolean;
  shouldIncludeAdditionalInfo: boolean;
  shouldIncludeContactDetails: boolean;
  carClassCode: string | null;
  selectedDateTimeOption: DateTimeField | null;
  previousSelectedLocation: string;
  isAfterHoursReturn: boolean;
  selectedTripType: TripType;
  isEligibleForAppRating: boolean;
  isOneWayUnavailable: boolean;
  vehicleFilter: VehicleFilterUiState;
  /** The PIN of a protected company account. */
  cidAuthPin?: string;
  prepayAnalyticsPaymentMethod?: PrepayCardSource;
  selectedPaymentInstrumentId?: string;
  prepayErrorMessage?: string;
  prepayTermsAccepted?: boolean;
}

export interface VehicleFilterUiState {
  sortingOption: VehicleSortingOption;
  /** Chosen on the filter screen and not applied yet. */
  uiSortingOption: VehicleSortingOption;
  /** True stands for unlimited mileage. */
  selectedMileageFilters: boolean[];
}

/** Dates are "YYYY-MM-DD" and times "HH:mm"; empty when none is chosen. */
export interface LocationFilterUiState {
  vehicleAvailability: boolean;
  airportSelected: boolean;
  portSelected: boolean;
  railSelected: boolean;
  citySelected: boolean;
  truckSelected: boolean;
  exoticsSelected: boolean;
  pickupDate: string;
  returnDate: string;
  pickupTime: string;
  returnTime: string;
}

/** Only `text` ever changes. */
export interface AirlineFilterUiState {
  text: string;
  submittedLabel: string;
  selectedLabel: string;
  code: string;
  inputedNumber: string;
  submittedNumber: string;
  hasNoFlight: boolean;
  hasSubmittedFlight: boolean;
}

export interface ExtraInfo {
  name: string;
  content: string;
  inconspicuousDisclosure?: string;
  exclusionPolicyText?: string;
}

export interface MapUiState {
  alreadyDisplayedLocationFilterTooltip: boolean;
  shouldAddOneWayFilter: boolean;
  shouldTrackState: boolean;
  shouldByPassOneWayFilter: boolean;
}

export interface CheckInUiState {
  isPostOrCheckInStarted: boolean;
  /** From 1. */
  lastStep: number;
  shouldOpenEstimatedTotal: boolean;
  isYoungRenterFeeAlreadyInReservation: boolean;
  checkInErrorMessage: string;
  initiatedByDeeplink: boolean;
  shouldDismissToDashboard: boolean;
  /** The booking that the server has refused to cancel: its number, or empty. Nobody is offered that again. */
  blockModifyCancel: string;
}

/** Left by the booking screens for what is measured later. */
export interface AnalyticsUiState {
  extraValue: 'MANDATORY' | 'INCLUDED' | 'EQUIPMENT' | 'PROTECTION' | '';
  oldCarClassCode: string;
  newCarClassCode: string;
  searchValue: string;
  numOfLocations: number;
  locDisplayedLength: number;
  locLongName: string;
}

export interface DashboardInfo {
  activeRental: { ticketNumber: string };
  loading: boolean;
  /** The branch of a return that a notification announced. */
  geofenceReturnLocation: string;
  showPromotionModal: boolean;
  touModalNeedsToBeSeen: boolean;
  asPriosScreen: boolean;
  firstRender: boolean;
}

export interface ConfirmModifyUiState {
  isConfirmModifyStart: boolean;
  isModifyReturn: boolean;
  originatedByDeeplink: boolean;
  /** "YYYY-MM-DD", or empty. */
  newReturnDate: string;
  /** "HH:mm", or empty. */
  newReturnTime: string;
  /** What holds of the rental whose return is being changed. Its ticket tells the new return as soon as that is priced. */
  agreedReturn?: Pick<RentalTicket, 'ticket_number' | 'return_time' | 'return_location'>;
  displayRedemptionCustomerModal: boolean;
  /** The dashboard has yet to say that a return was changed. */
  isReturnModified: boolean;
}

/**
 * One side of a booking that is brought to the renter or fetched there: as the renter entered it, or as the server has
 * it of the booking that is changed or repeated.
 */
export interface DeliveryCollectionEntry extends LogisticsStop {
  address: LogisticsStop['address'] & { state?: string };
  /** With the country that was chosen for it. What the server has needs none: its code is in the number. */
  phone?: { phone_number: string; phone_type?: string; country_code?: string };
  restricted_site_id?: string;
}

export interface DeliveryCollectionUiState {
  delivery?: DeliveryCollectionEntry | null;
  collection?: DeliveryCollectionEntry | null;
  isCollectionSameAsDelivery?: boolean | null;
  /** It went when the renter chose another pick-up branch. */
  isDeliveryLost?: boolean;
  /** The same with the return branch. */
  isCollectionLost?: boolean;
  /** What of the reservation in the session these were last filled from. */
  takenOver?: Reservation['vehicle_logistics'];
}

/** The notification that opened the app. */
export interface NotificationUiState {
  isAppOpenFromNotification?: boolean;
  tripIdentifier?: string;
  /** Its kind. For a check-in alert, which has none, the number of the booking. */
  notificationType?: string;
}

/** The deals feed as it came. */
export type DealsUiState = DealsFeed;

export interface DeeplinkUiState {
  isDeeplinkTriggered: boolean;
  isAppOpenFromCMDeeplink: boolean;
  loading: boolean;
  /** The link as the app was opened with it. */
  url?: string;
  path?: string;
  token?: string;
  p1?: string;
}

/** How the user came to the search for a branch. */
export type NavigationSource = 'location_input' | 'lookup' | 'change_location' | 'deals';

/** The enrolment form, kept across its steps. Members that were cleared are undefined, and so are not sent. */
export interface EnrollmentDraft extends EnrollmentLicense, EnrollmentAddress, EnrollmentPersonal {
  /** Of a known customer who becomes a member. */
  individual_id?: string;
}

export interface EnrollmentLicense {
  first_name?: string;
  last_name?: string;
  /** "YYYY-MM-DD", like the other dates. */
  date_of_birth?: string;
  drivers_license?: {
    license_number?: string;
    country_code?: string;
    issuing_authority?: string;
    country_subdivision_code?: string;
    license_issue_date?: string;
    license_expiration_date?: string;
  };
}

export interface EnrollmentAddress {
  address?: {
    street_addresses: string[];
    city?: string;
    country_subdivision_code?: string;
    country_subdivision_name?: string;
    country_code?: string;
    postal?: string;
  };
}

export interface EnrollmentPersonal {
  email?: string;
  phones?: {
    phone_type?: string;
    dialing_code?: string;
    phone_number?: string;
    country_code?: string;
    priority?: number;
  }[];
  preference?: {
    email_preference?: { special_offers?: boolean; partner_offers?: boolean; rental_receipts?: boolean };
    source_code?: string;
  };
  terms_and_conditions?: { accept_decline?: unknown };
  request_origin_channel?: string;
  preferred_language?: string;
  contact?: unknown;
  password?: string;
}
