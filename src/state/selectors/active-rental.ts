/*
 * Builds one summary of the rental under way out of three sources whose records differ in shape:
 * the ticket in the session, the member's own trips and the rentals found by a lookup. The
 * selector settles which ticket number is meant, picks the source and hands over to one of three
 * mappers that fill the same summary. Trips and session tickets share a helper for times and
 * branches, while looked-up rentals are read field by field. Where the record does not bring them,
 * address and icon come from the branches loaded by id, so they can fill in later than the rest.
 */
import type {
  Branch,
  ClockText,
  CurrentTrip,
  LookupRental,
  Rental,
  RentalTicket,
} from '@/client-library/records';
import type { LocationIconName } from '../formatters/location-icon';
import { getLocationIcon } from '../formatters/location-icon';
import type { Selector } from '../selecting';
import { createSelector, key, listAt, plainAt, toPlain, valueAt } from '../selecting';
import { selectSessionRental } from './profile-session';
import { tovoLoginStatus } from './reservation-session';

/** The rental that is under way. */
export interface ActiveRentalSummary {
  ticketNumber: string;
  /** "Ford Focus (Blue)", as far as it is known. */
  makeModel: string;
  licensePlate: string;
  pickupTime: ClockText;
  returnTime: ClockText;
  /**
   * Left out for a looked-up rental, whose mapper sets just an empty `pickupLocationId`.
   */
  pickupLocation?: Partial<Branch>;
  pickupLocationId: string;
  returnLocation: Partial<Branch>;
  returnLocationId: string;
  returnLocationName: string;
  returnLocationIcon?: LocationIconName;
  /**
   * Empty until the branch is loaded, except for the member's trips, which bring their own
   * address.
   */
  returnLocationAddress: Partial<Branch['address']>;
  isAfterHourReturnSelected: boolean;
  isEligibleToConfirmReturn: boolean;
  isEligibleToModifyReturn: boolean;
  /**
   * A session ticket sets this to false. The other two sources set it whenever `confirm_modify` is
   * not truthy, so it is also true when no rental was found.
   */
  shouldShowExtendRentalModal: boolean;
  /** The renter has to say who they are first. */
  shouldConfirmIdentity: boolean;
  /** The session holds the rental's ticket. */
  hasTicket: boolean;
  userFirstName: string;
  userLastName: string;
  oneWayRental: boolean;
}

/** The member's rentals. They stay while a session that has ended may still begin anew, and go with the member. */
export const selectCurrentSummaries = listAt(key('nuvi.tovo.trips.current.trip_summaries'));

/** A branch that was loaded by its id; an empty record until then. */
type BranchReader = (id: string | undefined) => Partial<Branch>;

/**
 * Always complete: without a rental its texts are empty. The ticket in the session goes first where it is that rental's,
 * then the member's rentals, then those that were looked up. A link to a looked-up rental asks for that one alone.
 */
export const selectActiveRental = (ticketNumber: string, fromLookup = false): Selector<ActiveRentalSummary> =>
  createSelector(
    [
      selectSessionRental,
      tovoLoginStatus,
      selectCurrentSummaries,
      valueAt(key('nuvi.tovo.location.by_id')),
      plainAt(key('app.confirmModify.agreedReturn')),
    ],
    (rental, isSignedIn, trips, branches, change) => {
      // The `?? {}` lets the mappers read the address and the icon's fields without a check, also
      // when the rental names no branch and `id` is undefined.
      const readBranch: BranchReader = id => toPlain<Branch>(branches?.getIn([id, 'location'])) ?? {};
      const { ticket } = rental;
      // An empty number asks for whatever is under way. With trips A and B and a session ticket B,
      // an empty `ticketNumber` gives A, so the ticket is passed over; without trips it gives B
      // and the ticket is used.
      const asked = ticketNumber || trips[0]?.rental_agreement_number || ticket?.ticket_number || '';
      const trip = trips.find(({ rental_agreement_number }) => rental_agreement_number === asked);
      if (!fromLookup && ticket && ticket.ticket_number === asked) {
        // It can hold a new return that was priced, and that nobody has agreed to.
        const { return_time, return_location } =
          trip ??
          lookedUpReturn(rental, asked) ??
          // Only a link may have opened it.
          (change?.ticket_number === asked ? change : ticket);
        // The spread comes first so that the agreed time and branch replace the ticket's own. Both
        // come from the same source, even where that source lacks one of them.
        return verifiedActiveRental({ ...ticket, return_time, return_location }, readBranch);
      }
      // A signed-in member whose number matches no trip gets the first trip. Without a sign-in
      // such a number goes on to the looked-up rentals.
      const ownTrip = trip ?? (isSignedIn || !ticketNumber ? trips[0] : undefined);
      if (!fromLookup && ownTrip) return authActiveRental(ownTrip);
      // Passes `ticketNumber` and not `asked`, so a number borrowed from the trips or the ticket
      // is not searched for among the looked-up rentals.
      return lookupActiveRental(rental, ticketNumber, readBranch);
    },
  );

/**
 * Icon and address are read from the trip's own return location, so no branch reader is needed.
 * Confirming the return takes three things at once: the 24-hour flag, `confirm_modify`, and no
 * confirmation so far.
 */
const authActiveRental = (trip: CurrentTrip): ActiveRentalSummary => ({
  ticketNumber: trip.rental_agreement_number ?? '',
  makeModel: makeTextOf(trip.vehicle_details),
  licensePlate: trip.vehicle_details?.license_plate ?? '',
  ...timesAndBranchesOf(trip),
  returnLocationIcon: iconOf(trip.return_location),
  returnLocationAddress: trip.return_location?.address ?? {},
  isAfterHourReturnSelected: trip.after_hours_return_selected ?? false,
  isEligibleToConfirmReturn: Boolean(
    trip.within24_hrs_of_return_time && trip.confirm_modify && !trip.rental_return_confirmed,
  ),
  shouldShowExtendRentalModal: !trip.confirm_modify,
  shouldConfirmIdentity: false,
  hasTicket: false,
  userFirstName: trip.customer_first_name ?? '',
  userLastName: trip.customer_last_name ?? '',
  oneWayRental: trip.one_way_rental ?? false,
});

/** The agreed return. Time and branch belong together: both can have been changed at the counter. */
type WithReturn = Omit<RentalTicket, 'return_location'> & { return_location?: Partial<Branch> };

/**
 * Expects a ticket whose return the selector has already settled. That return may hold no more
 * than an id and a name, so icon and address come from the loaded branch with that id, while
 * `returnLocation` stays as the ticket gives it.
 */
function verifiedActiveRental(ticket: WithReturn, readBranch: BranchReader): ActiveRentalSummary {
  const returnBranch = readBranch(ticket.return_location?.id);
  return {
    ticketNumber: ticket.ticket_number,
    makeModel: makeTextOf(ticket.assign_vehicle),
    licensePlate: ticket.assign_vehicle?.license_plate ?? '',
    ...timesAndBranchesOf(ticket),
    returnLocationIcon: iconOf(returnBranch),
    returnLocationAddress: returnBranch.address ?? {},
    isAfterHourReturnSelected: ticket.after_hours_return_selected,
    isEligibleToConfirmReturn: ticket.allowed_to_confirm_rental,
    shouldShowExtendRentalModal: false,
    shouldConfirmIdentity: false,
    hasTicket: true,
    userFirstName: ticket.driver_info?.first_name ?? '',
    userLastName: ticket.driver_info?.last_name ?? '',
    oneWayRental: Boolean(ticket.one_way_rental),
  };
}

/**
 * Gives an empty record instead of undefined, so both callers can read fields from the result at
 * once.
 */
const findLookedUp = ({ lookup_rentals }: Partial<Rental>, ticketNumber: string): Partial<LookupRental> =>
  lookup_rentals?.find(rental => rental.rental_agreement_identifier === ticketNumber) ?? {};

/**
 * Without a return time the result is undefined, which lets the `??` chain in the selector move on
 * to the next source. The branch is put into the shape of the other records: `branch` becomes
 * `id`, `branch_name` becomes `name`.
 */
function lookedUpReturn(looked: Partial<Rental>, ticketNumber: string) {
  const { estimated_return_date_time: return_time, receiving_location: branch } =
    findLookedUp(looked, ticketNumber).length_of_rental ?? {};
  return return_time
    ? { return_time, return_location: { id: branch?.branch, name: branch?.branch_name } }
    : undefined;
}

function lookupActiveRental(
  looked: Partial<Rental>,
  ticketNumber: string,
  readBranch: BranchReader,
): ActiveRentalSummary {
  // A number that matches nothing leaves `found` empty, and the texts below then fall back to ''.
  const found = findLookedUp(looked, ticketNumber);
  const { length_of_rental: length, renter, vehicle } = found;
  const branchId = length?.receiving_location?.branch;
  const returnBranch = readBranch(branchId);
  return {
    ticketNumber: found.rental_agreement_identifier ?? '',
    makeModel: '',
    licensePlate: vehicle?.latest_fleet_vehicle?.vehicle_asset?.registration_plate?.number ?? '',
    pickupTime: length?.pick_up_date_time ?? '',
    returnTime: length?.estimated_return_date_time ?? '',
    pickupLocationId: '',
    returnLocation: returnBranch,
    returnLocationId: branchId ?? '',
    returnLocationName: length?.receiving_location?.branch_name ?? '',
    returnLocationIcon: iconOf(returnBranch),
    returnLocationAddress: returnBranch.address ?? {},
    isAfterHourReturnSelected: found.after_hours_return ?? false,
    isEligibleToConfirmReturn: found.allowed_to_confirm_rental ?? false,
    isEligibleToModifyReturn: Boolean(length?.estimated_return_date_time),
    shouldShowExtendRentalModal: !found.confirm_modify,
    shouldConfirmIdentity: !looked.is_verified_rental,
    hasTicket: false,
    userFirstName: renter?.first_name ?? '',
    userLastName: renter?.last_name ?? '',
    oneWayRental: false,
  };
}

/**
 * Declared below the mappers that call it, as are the two helpers after it. That works because the
 * mappers run when a selector is evaluated, after the module has loaded.
 */
const timesAndBranchesOf = (rental: CurrentTrip | WithReturn) => ({
  pickupTime: rental.pickup_time ?? '',
  returnTime: rental.return_time ?? '',
  pickupLocation: rental.pickup_location ?? {},
  pickupLocationId: rental.pickup_location?.id ?? '',
  returnLocation: rental.return_location ?? {},
  returnLocationId: rental.return_location?.id ?? '',
  returnLocationName: rental.return_location?.name ?? '',
  isEligibleToModifyReturn: Boolean(rental.return_time),
});

/**
 * Missing parts drop out before the join: a make and a colour without a model give "Ford (Blue)",
 * and no vehicle gives ''. The `&&` keeps a missing colour from leaving brackets around nothing.
 */
const makeTextOf = (vehicle: Partial<CurrentTrip['vehicle_details']> | null | undefined): string =>
  [vehicle?.make, vehicle?.model, vehicle?.color && `(${vehicle.color})`].filter(Boolean).join(' ');

/**
 * Looks at the first indicator alone; further ones have no influence on the icon.
 */
const iconOf = (branch: Partial<Branch> | undefined) =>
  getLocationIcon({
    indicator: branch?.indicators?.[0]?.code,
    locationDetailsType: branch?.location_type,
  });
