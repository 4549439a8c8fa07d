/*
 * Turns the rentals, reservations and receipts in a world's state into the trip lists and the
 * invoice that the app asks for. Handlers choose entries by member number, or by a number together
 * with a name, and pass them to the builders from session/trips, which shape the records. The
 * lists of current and upcoming trips need a signed-in member; the other calls also serve guests,
 * who identify themselves in the query or body.
 */
import type { PastTrip, RetrievedTrips, UpcomingTrip } from '../../src/client-library/records';
import { countInQuery, list, optional, read, record, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { Refusal, refusal } from '../core/call';
import { instantOf } from '../data/time';
import { checkInData, currentTrip, invoice, pastTrip, upcomingTrip } from '../session/trips';
import { findReservation, same } from './look-up';
import { signedIn } from './profile';

/** Everybody's trips: out with a car, ahead, and over. */
export const tripsCalls: CallTable = {
  'GET trips/current': {
    memberOnly: true,
    answer: context => ({
      trip_summaries: Object.entries(context.state.rentals)
        .filter(([, { memberNumber }]) => memberNumber === signedIn(context.state).number)
        .map(([number, rental]) => currentTrip(number, rental, context)),
    }),
  },

  'GET trips/upcoming': {
    memberOnly: true,
    answer: context => {
      // A missing or empty tripsLimit leaves the limit undefined, and slice(0, undefined) keeps
      // the whole list. A limit of 0 gives two empty lists.
      const { tripsLimit: limit } = read(context.query, { tripsLimit: optional(countInQuery) });
      const trips = upcomingTrips(context);
      const isCheckedIn = (trip: UpcomingTrip) => trip.frictionless_data.universal_check_in_complete;
      // The limit counts for each list on its own, after the split: with tripsLimit=1, one open
      // and one checked-in trip both appear.
      return {
        upcoming_reservations: trips.filter(trip => !isCheckedIn(trip)).slice(0, limit),
        pre_write_tickets: trips.filter(isCheckedIn).slice(0, limit),
      };
    },
  },

  'POST trips/retrieve': {
    answer: context => {
      // A malformed entry refuses the whole call here, before any look-up. Only failures inside
      // the loop are reported trip by trip.
      const { trips } = read(context.body, {
        trips: list(record({ confirmation_number: text, first_name: text, last_name: text })),
      });
      const answer: RetrievedTrips = { upcoming: [], failed_retrieves: [] };
      for (const { confirmation_number: number, first_name: first, last_name: last } of trips) {
        try {
          const reservation = findReservation(number, { first, last }, context);
          // Both builders run before push does, so a trip whose check-in data are refused lands
          // only among the failures.
          answer.upcoming.push({
            trip: upcomingTrip(number, reservation, context),
            check_in_data: checkInData(reservation, context),
          });
        } catch (error) {
          // One that is not found keeps none of the others back.
          if (!(error instanceof Refusal)) throw error;
          answer.failed_retrieves.push({
            trip: { confirmation_number: number, customer_first_name: first, customer_last_name: last },
            messages: error.messages,
          });
        }
      }
      return answer;
    },
  },

  'POST trips/past': { answer: context => ({ trip_summaries: pastTrips(context) }) },

  'GET trips/invoice': {
    answer: context => {
      const { invoiceNumber, lastName } = read(context.query, { invoiceNumber: text, lastName: text });
      // An unknown number leaves the receipt undefined. The look-up of the renter tolerates that,
      // so an unknown number and a wrong name end in the same refusal.
      const receipt = context.state.receipts[invoiceNumber];
      const renter = context.state.members[receipt?.memberNumber ?? ''];
      if (!receipt || !renter || !same(renter.lastName, lastName)) {
        throw refusal('SANDBOX_REFUSED', 'There is no invoice with this number for this last name.');
      }
      return { past_trip_detail: invoice(receipt, context) };
    },
  },
};

/** The member's reservations, next one first, as long as the car could still be picked up. */
function upcomingTrips(context: CallContext): UpcomingTrip[] {
  const { number } = signedIn(context.state);
  // What counts is the return, not the pickup: a reservation whose pickup time has passed stays
  // listed until its return time. That time is read in the zone of the return branch.
  const isAhead = ({ return_time, return_location }: UpcomingTrip) =>
    instantOf(return_time, return_location.time_zone_id) > context.now;
  return Object.entries(context.state.reservations)
    .filter(([, { memberNumber, refuseWith }]) => memberNumber === number && !refuseWith)
    .map(([confirmationNumber, reservation]) => upcomingTrip(confirmationNumber, reservation, context))
    .filter(isAhead)
    .toSorted((one, other) => (one.pickup_time < other.pickup_time ? -1 : 1));
}

/** Members see their own receipts; everybody else names the renter and the driver's licence. */
function pastTrips(context: CallContext): PastTrip[] {
  const { state, body } = context;
  const { membership_number } = read(body, { membership_number: optional(text) });
  let renter = state.members[membership_number ?? ''];
  if (membership_number) {
    const member = signedIn(state);
    // Compares objects, not numbers, so signedIn has to return the very entry of state.members.
    if (member !== renter) {
      throw refusal('SANDBOX_REFUSED', 'membership_number is not the number of this member');
    }
  } else {
    // Read only in this branch, so that members need not send a name and a licence.
    const { last_name, driver_license } = read(body, { last_name: text, driver_license: text });
    renter = Object.values(state.members).find(
      ({ lastName, license }) => same(lastName, last_name) && same(license.number, driver_license),
    );
  }
  // A guest who matches nobody leaves the renter undefined. No refusal follows; receipts that
  // carry a member number just don't match. The latest pickup comes first.
  return Object.entries(state.receipts)
    .filter(([, { memberNumber }]) => memberNumber === renter?.number)
    .map(([number, receipt]) => pastTrip(number, receipt, context))
    .toSorted((one, other) => (one.pickup_time > other.pickup_time ? -1 : 1));
}
