// Filled next.
import type {
  Branch,
  CurrentTrip,
  ImageTemplate,
  Invoice,
  Policy,
  UpcomingTrip,
} from '@/client-library/records';
import type { Selector } from '@/foundation/selecting';
import { unfilled } from '@/foundation/unfilled';
import type { LocationIconName } from '../formatters/location-icon';

/** A line in the list of rentals. */
export interface TripListItem {
  isCurrentRental: boolean;
  id: string;
  locationName: string;
  returnLocationName: string;
  customerFirstName: string;
  customerLastName: string;
  pickUpDate: string;
  isCheckInEligible: boolean;
}

/** The next trip, as the dashboard shows it. All texts are empty without one. */
export interface EarliestUpcomingRental {
  vehicleImage?: ImageTemplate;
  vehicleModelOrSimilar: string;
  pickUpDate: string;
  locationDetails?: Branch;
  confirmationNumber: string;
  isCheckInEligible: boolean;
  isCheckedIn: boolean;
  customerFirstName: string;
  customerLastName: string;
  methodOfPickUp?: UpcomingTrip['method_of_pickup'];
}

/** The rental that is under way. */
export interface ActiveRentalSummary {
  ticketNumber: string;
  /** "Ford Focus (Blue)" */
  makeModel: string;
  licensePlate: string;
  pickupTime: string;
  returnTime: string;
  pickupLocation?: Partial<Branch>;
  pickupLocationId: string;
  returnLocation: Partial<Branch>;
  returnLocationId: string;
  returnLocationName: string;
  returnLocationIcon?: LocationIconName;
  returnLocationAddress: Partial<Branch['address']>;
  isAfterHourReturnSelected: boolean;
  isEligibleToConfirmReturn: boolean;
  isEligibleToModifyReturn: boolean;
  shouldShowExtendRentalModal: boolean;
  /** The renter has to say who they are first. */
  shouldConfirmIdentity: boolean;
  /** The session holds the rental's ticket. */
  hasTicket: boolean;
  userFirstName: string;
  userLastName: string;
  oneWayRental: boolean;
}

/** A past trip in the list, and the head of its receipt. */
export interface PastTripListItem {
  lastName: string;
  pickUpDate: string;
  returnDate: string;
  locationName: string;
  returnLocationName: string;
  pickupAddress: string;
  returnAddress: string;
  rentalAgreementNumber: string;
  vehicleModel: string;
  invoiceNumber: string;
  legalName: string;
  returnPhoneNumber: string;
  pickUpPhoneNumber: string;
  returnStreetAddress: string[];
  pickUpStreetAddress: string[];
}

/** The first of the member's rentals under way. */
export const selectCurrentTrips: Selector<CurrentTrip | undefined> = unfilled();
export const selectTripWithTicketNumber: (ticketNumber: string) => Selector<CurrentTrip | undefined> =
  unfilled();
export const selectCurrentTripReturnLocationAfterHourPolicies: Selector<Policy | undefined> = unfilled();

/** All rentals of the list; only those that were looked up, when told so. */
export const selectCurrentAndUpcomingTrips: (unauthOnly?: boolean) => Selector<TripListItem[]> = unfilled();
export const selectUnauthCurrentAndUpcomingTrips: Selector<TripListItem[]> = unfilled();

/** The member's next trip. */
export const selectAuthEarliestUpcomingTrip: Selector<EarliestUpcomingRental> = unfilled();
/** The next trip of all, also of those that were retrieved without signing in. */
export const selectCheckedInAwareUnauthAndAuthEarliestUpcomingTrip: Selector<EarliestUpcomingRental> =
  unfilled();

export const selectPastTrips: Selector<PastTripListItem[]> = unfilled();
export const selectInvoice: (invoiceNumber: string) => Selector<Invoice | undefined> = unfilled();

/** Always complete: without a rental its texts are empty. */
export const selectActiveRental: (
  ticketNumber: string,
  fromLookup?: boolean,
) => Selector<ActiveRentalSummary> = unfilled();

/** The confirmation numbers of all trips that are checked in. */
export const selectCheckedInTrips: Selector<string[]> = unfilled();
