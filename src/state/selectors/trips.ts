import type {
  Branch,
  CheckInTicket,
  ClockText,
  CurrentTrip,
  ImageTemplate,
  Invoice,
  LookupRental,
  PastTrip,
  Policy,
  RetrievedTrips,
  UpcomingTrip,
} from '@/client-library/records';
import { isNonEmptyObject } from '@/client-library/utils/records';
import type { Selector } from '../selecting';
import { below, createSelector, key, listAt, plainAt, valueAt } from '../selecting';
import { selectCurrentSummaries } from './active-rental';
import { selectCheckInRentalData } from './check-in-session';

export { selectActiveRental } from './active-rental';
export type { ActiveRentalSummary } from './active-rental';

/** A line in the list of rentals. */
export interface TripListItem {
  isCurrentRental: boolean;
  id: string;
  locationName: string;
  returnLocationName: string;
  customerFirstName: string;
  customerLastName: string;
  pickUpDate: ClockText;
  isCheckInEligible: boolean;
}

/** The next trip, as the dashboard shows it. All texts are empty without one. */
export interface EarliestUpcomingRental {
  vehicleImage?: ImageTemplate;
  vehicleModelOrSimilar: string;
  pickUpDate: ClockText;
  locationDetails?: Branch;
  confirmationNumber: string;
  isCheckInEligible: boolean;
  isCheckedIn: boolean;
  customerFirstName: string;
  customerLastName: string;
  methodOfPickUp?: UpcomingTrip['method_of_pickup'];
}

/** A past trip in the list, and the head of its receipt. */
export interface PastTripListItem {
  lastName: string;
  pickUpDate: ClockText;
  returnDate: ClockText;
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

type CheckInData = RetrievedTrips['upcoming'][number]['check_in_data'];

/** Policy on returns while the branch is closed. */
export const AFTER_HOURS_POLICY = 'AFHR';

/** Whether the server has told the member's trips, be it that there are none. */
export const selectHasUpcomingTripsAnswer: Selector<boolean> = createSelector(
  // Before the first answer an empty record stands in its place.
  [valueAt(key('nuvi.tovo.trips.upcoming.upcoming_reservations'))],
  reservations => reservations !== undefined,
);
/** The same for the rentals under way. */
export const selectHasCurrentTripsAnswer: Selector<boolean> = createSelector(
  [valueAt(key('nuvi.tovo.trips.current.trip_summaries'))],
  rentals => rentals !== undefined,
);
/** The same for the bookings that the phone keeps. */
export const selectHasRetrievedTripsAnswer: Selector<boolean> = createSelector(
  [valueAt(key('nuvi.tovo.trips.retrieve.upcoming'))],
  bookings => bookings !== undefined,
);
const selectUpcomingReservations = listAt(key('nuvi.tovo.trips.upcoming.upcoming_reservations'));
const selectPreWriteTickets = listAt(key('nuvi.tovo.trips.upcoming.pre_write_tickets'));
/** The bookings that were looked up for a guest. */
export const selectRetrieved = createSelector([listAt(key('nuvi.tovo.trips.retrieve.upcoming'))], entries =>
  // One that came without its trip must not stand before the others.
  entries.filter(entry => Boolean(entry?.trip)),
);

/** The first of the member's rentals under way. */
export const selectCurrentTrips: Selector<CurrentTrip | undefined> = createSelector(
  [selectCurrentSummaries],
  ([first]) => first,
);
export const selectTripWithTicketNumber = (ticketNumber: string): Selector<CurrentTrip | undefined> =>
  createSelector([selectCurrentSummaries], trips => trips.find(trip => trip.ticket_number === ticketNumber));
export const selectCurrentTripReturnLocationAfterHourPolicies: Selector<Policy | undefined> = createSelector(
  [selectCurrentTrips],
  trip => trip?.return_location?.policies?.find(({ code }) => code === AFTER_HOURS_POLICY),
);

// The list of rentals

const selectLookupItems: Selector<TripListItem[]> = createSelector(
  [listAt(key('nuvi.session.rental.lookup_rentals'))],
  rentals => rentals.map(lookupItem),
);
const selectAllItems: Selector<TripListItem[]> = createSelector(
  [
    selectCurrentSummaries,
    selectLookupItems,
    selectUpcomingReservations,
    selectPreWriteTickets,
    selectRetrieved,
  ],
  (current, lookupItems, reservations, tickets, retrieved) => {
    const upcoming = [...reservations, ...tickets].map(trip => upcomingItem(trip));
    for (const { trip, check_in_data } of retrieved) {
      const item = upcomingItem(trip, check_in_data);
      // A member may have looked up a booking that is in the member's own list too.
      if (!upcoming.some(({ id }) => id === item.id)) upcoming.push(item);
    }
    return [...current.map(currentItem), ...lookupItems, ...byTime(upcoming, item => item.pickUpDate)];
  },
);

/** All rentals of the list; only those that were looked up, when told so. */
export const selectCurrentAndUpcomingTrips = (unauthOnly = false): Selector<TripListItem[]> =>
  unauthOnly ? selectLookupItems : selectAllItems;
export const selectUnauthCurrentAndUpcomingTrips: Selector<TripListItem[]> = createSelector(
  [selectLookupItems, selectRetrieved],
  (lookupItems, retrieved) => {
    const items = retrieved.map(({ trip, check_in_data }) => upcomingItem(trip, check_in_data));
    return [...lookupItems, ...byTime(items, item => item.pickUpDate)];
  },
);

// The next trip

/** The member's next trip. A ticket goes before a reservation of the same time. */
export const selectAuthEarliestUpcomingTrip: Selector<EarliestUpcomingRental> = createSelector(
  [selectUpcomingReservations, selectPreWriteTickets],
  ([reservation], [ticket]) => {
    if (!isNonEmptyObject(ticket)) return formatEarliestUpcomingRental(reservation);
    const isReservationNext =
      isNonEmptyObject(reservation) && timeOf(reservation.pickup_time) < timeOf(ticket.pickup_time);
    return formatEarliestUpcomingRental(isReservationNext ? reservation : ticket);
  },
);
/** The next trip of all, also of those that were retrieved without signing in. */
export const selectCheckedInAwareUnauthAndAuthEarliestUpcomingTrip: Selector<EarliestUpcomingRental> =
  createSelector(
    [selectAuthEarliestUpcomingTrip, selectRetrieved, selectCheckInRentalData],
    (ofMember, allRetrieved, ticket) => {
      const [entry] = byTime(allRetrieved, ({ trip }) => trip.pickup_time);
      const card = formatEarliestUpcomingRental(entry?.trip, entry?.check_in_data);
      const isOnTicket = card.isCheckedIn && ticket?.confirmation_number === card.confirmationNumber;
      const retrieved = isOnTicket ? withTicket(card, ticket) : card;

      const memberTime = timeOf(ofMember.pickUpDate);
      return Number.isNaN(memberTime) || timeOf(retrieved.pickUpDate) < memberTime ? retrieved : ofMember;
    },
  );

// Past trips

export const selectPastTrips: Selector<PastTripListItem[]> = createSelector(
  [listAt(key('nuvi.tovo.trips.past.trip_summaries'))],
  trips => trips.map(pastItem),
);
export const selectInvoice = (invoiceNumber: string): Selector<Invoice | undefined> =>
  plainAt(below(below(key('nuvi.tovo.trips.invoice'), invoiceNumber), 'past_trip_detail'));

// Check-in

/** The confirmation numbers of all trips that are checked in. */
export const selectCheckedInTrips: Selector<string[]> = createSelector(
  [
    valueAt(key('nuvi.session.prax.reservation.confirmation_number')),
    valueAt(key('nuvi.session.prax.reservation.frictionless_data.universal_check_in_complete'), false),
    selectRetrieved,
    selectPreWriteTickets,
    selectUpcomingReservations,
  ],
  (booked, isBookedCheckedIn, retrieved, tickets, reservations) => [
    ...(booked && isBookedCheckedIn ? [booked] : []),
    ...[...retrieved.map(({ trip }) => trip), ...tickets, ...reservations]
      .filter(trip => trip?.frictionless_data?.universal_check_in_complete)
      .map(trip => trip.confirmation_number),
  ],
);

// Records of the server as screens show them

const currentItem = (trip: CurrentTrip): TripListItem => ({
  isCurrentRental: true,
  id: trip.ticket_number,
  ...namesOf(trip),
  pickUpDate: trip.pickup_time,
});

const upcomingItem = (trip: UpcomingTrip, checkIn?: CheckInData): TripListItem => ({
  isCurrentRental: false,
  id: trip.confirmation_number ?? '',
  ...namesOf(trip),
  pickUpDate: (checkIn ?? trip).pickup_time ?? '',
});

const namesOf = (trip: Partial<CurrentTrip | UpcomingTrip>) => ({
  locationName: trip.pickup_location?.name ?? '',
  returnLocationName: trip.return_location?.name ?? '',
  customerFirstName: trip.customer_first_name ?? '',
  customerLastName: trip.customer_last_name ?? '',
  isCheckInEligible: trip.frictionless_data?.universal_check_in_eligible ?? false,
});

function lookupItem({ rental_agreement_identifier, renter, length_of_rental }: LookupRental): TripListItem {
  // A look-up knows only the branch that gets the car back.
  const branchName = length_of_rental?.receiving_location?.branch_name ?? '';
  return {
    isCurrentRental: true,
    id: rental_agreement_identifier ?? '',
    locationName: branchName,
    returnLocationName: branchName,
    customerFirstName: renter?.first_name ?? '',
    customerLastName: renter?.last_name ?? '',
    pickUpDate: length_of_rental?.pick_up_date_time ?? '',
    isCheckInEligible: false,
  };
}

/** What a check-in may have changed counts first. */
const formatEarliestUpcomingRental = (
  trip: Partial<UpcomingTrip> = {},
  checkIn?: CheckInData,
): EarliestUpcomingRental => ({
  vehicleImage:
    checkIn?.car_class_details?.image ??
    trip.vehicle_details?.images?.find(({ name }) => name === 'SideProfile'),
  vehicleModelOrSimilar:
    checkIn?.car_class_details?.make_model_or_similar_text ??
    trip.vehicle_details?.make_model_or_similar_text ??
    '',
  pickUpDate: checkIn?.pickup_time ?? trip.pickup_time ?? '',
  locationDetails: trip.pickup_location,
  confirmationNumber: trip.confirmation_number ?? '',
  isCheckInEligible: trip.frictionless_data?.universal_check_in_eligible ?? false,
  isCheckedIn: trip.frictionless_data?.universal_check_in_complete ?? false,
  customerFirstName: trip.customer_first_name ?? '',
  customerLastName: trip.customer_last_name ?? '',
  methodOfPickUp: trip.method_of_pickup,
});

/** The same trip by the ticket of its check-in. */
const withTicket = (
  { locationDetails, isCheckInEligible }: EarliestUpcomingRental,
  ticket: Partial<CheckInTicket>,
): EarliestUpcomingRental => ({
  vehicleImage: ticket.car_class_details?.image,
  vehicleModelOrSimilar: ticket.car_class_details?.make_model_or_similar_text ?? '',
  pickUpDate: ticket.pickup_time ?? '',
  locationDetails,
  confirmationNumber: ticket.confirmation_number ?? '',
  isCheckInEligible,
  isCheckedIn: true,
  customerFirstName: ticket.driver_info?.first_name ?? '',
  customerLastName: ticket.driver_info?.last_name ?? '',
  methodOfPickUp: ticket.method_of_pickup,
});

function pastItem(trip: PastTrip): PastTripListItem {
  const { pickup_location: pickup, return_location: returned, vehicle_details: vehicle } = trip;
  return {
    lastName: trip.customer_last_name ?? '',
    pickUpDate: trip.pickup_time ?? '',
    returnDate: trip.return_time ?? '',
    locationName: pickup?.name ?? '',
    returnLocationName: returned?.name ?? '',
    pickupAddress: pickup?.additional_data?.formatted_city_state_zip ?? '',
    returnAddress: returned?.additional_data?.formatted_city_state_zip ?? '',
    rentalAgreementNumber: trip.rental_agreement_number ?? '',
    vehicleModel: `${vehicle?.make ?? ''} ${vehicle?.model ?? ''}`,
    invoiceNumber: trip.invoice_number ?? '',
    legalName: returned?.description ?? '',
    returnPhoneNumber: returned?.phones?.[0]?.formatted_phone_number ?? '',
    pickUpPhoneNumber: pickup?.phones?.[0]?.formatted_phone_number ?? '',
    returnStreetAddress: streetsOf(returned),
    pickUpStreetAddress: streetsOf(pickup),
  };
}

/** The server leaves lines empty that an address does not need. */
const streetsOf = (branch: Partial<Branch> | undefined): string[] =>
  (branch?.address?.street_addresses ?? []).filter(Boolean);

/** Not a number for a text that is no time, so that every comparison with it fails. */
const timeOf = (time: ClockText | undefined): number => Date.parse(`${time}Z`);

/** Earliest first; equal times, and what has none, keep their order. */
function byTime<Item>(items: readonly Item[], read: (item: Item) => ClockText | undefined): Item[] {
  const sorted = [...items];
  sorted.sort((a, b) => timeOf(read(a)) - timeOf(read(b)) || 0);
  return sorted;
}
