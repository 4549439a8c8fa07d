/*
 * Runs the trip selectors on states made from the sandbox's sample data and compares the results
 * with expected cards, lists and flags. Sample records go through the sandbox's own trip builders
 * and a JSON round trip, so they lack undefined members as a real answer would. A state is built
 * in layers: an optional session first, then the trips written on top, with the earlier state
 * passed as the last argument. The samples and the context are shared and must not be mutated; a
 * case that needs a variant spreads a copy. Expected numbers such as 70013 or RA5 therefore depend
 * on the sample data.
 */
import type { State } from '@/client-library';
import type { CurrentTrip, PastTrip, RetrievedTrips, UpcomingTrip } from '@/client-library/records';
import { currentTrip, pastTrip, upcomingTrip } from '../../../sandbox/session/trips';
import { write } from '../create-slice';
import { below, key } from '../selecting';
import { asSent, contextWith, emptyState, stateWith, stateWithCheckIn, world } from './testing';
import * as selectors from './trips';

/**
 * One context without session changes serves all the trip builders here, so records made from it
 * share the same fixed clock.
 */
const context = contextWith();

/**
 * The change is laid over the built trip before the round trip through JSON, so a member set to
 * undefined there disappears from the record. An unknown number throws at once, which keeps a
 * mistyped one from looking like an empty trip.
 */
function trip(number: string, change: Partial<UpcomingTrip> = {}): UpcomingTrip {
  const reservation = world.reservations[number];
  if (!reservation) throw new Error(`The sandbox has no reservation ${number}.`);
  return asSent({ ...upcomingTrip(number, reservation, context), ...change });
}
/**
 * Times are written without a zone; the selectors append a Z before parsing, so the machine's own
 * time zone has no influence on the order.
 */
const at = (number: string, pickup_time: string) => trip(number, { pickup_time });

/**
 * A list left out here is written as an empty one, not as a missing one. The selectors that ask
 * whether an answer has come depend on that difference.
 */
interface Trips {
  current?: CurrentTrip[];
  reservations?: UpcomingTrip[];
  tickets?: UpcomingTrip[];
  retrieved?: RetrievedTrips['upcoming'];
}

/**
 * Writes the trips onto the given state, so a session put there beforehand can be combined with
 * them.
 */
const stateWithTrips = (
  { current = [], reservations = [], tickets = [], retrieved = [] }: Trips,
  before: State = emptyState,
): State =>
  write(before, key('nuvi.tovo.trips'), {
    current: { trip_summaries: current },
    upcoming: { upcoming_reservations: reservations, pre_write_tickets: tickets },
    retrieve: { upcoming: retrieved },
    past: {},
    invoice: {},
  });

/**
 * Both numbers must exist in the sample data: a missing rental is dropped from the list rather
 * than reported, and the cast would hide that.
 */
const [rental1, rental2] = ['RA1', 'RA2'].flatMap(number => {
  const rental = world.rentals[number];
  return rental ? [asSent(currentTrip(number, rental, context))] : [];
}) as [CurrentTrip, CurrentTrip];

test('Without trips the lists are empty, and so is the card of the next trip', () => {
  expect(selectors.selectCurrentTrips(emptyState)).toBeUndefined();
  expect(selectors.selectCurrentAndUpcomingTrips()(emptyState)).toEqual([]);
  expect(selectors.selectPastTrips(emptyState)).toEqual([]);
  expect(selectors.selectCheckedInTrips(emptyState)).toEqual([]);
  expect(selectors.selectInvoice('I1')(emptyState)).toBeUndefined();
  // The image, the branch and the pick-up method are undefined in this card as well; toEqual
  // treats undefined members as absent, so they need no mention.
  expect(selectors.selectCheckedInAwareUnauthAndAuthEarliestUpcomingTrip(emptyState)).toEqual({
    vehicleModelOrSimilar: '',
    pickUpDate: '',
    confirmationNumber: '',
    isCheckInEligible: false,
    isCheckedIn: false,
    customerFirstName: '',
    customerLastName: '',
  });
});

// The selector compares the reservations with undefined, so an empty list counts as an answer.
// Testing the length instead would mix up the two states.
test('A member without trips is told apart from one whose trips are not here yet', () => {
  expect(selectors.selectHasUpcomingTripsAnswer(emptyState)).toBe(false);
  expect(selectors.selectHasUpcomingTripsAnswer(stateWithTrips({}))).toBe(true);
});

describe('The next trip of a member', () => {
  const noon = '2025-06-12T12:00';

  // The reservation wins only if its time is strictly earlier. Equal times therefore go to the
  // ticket, and so does '?', which parses to NaN and fails the comparison.
  test.each([
    ['the ticket, at the same time as a reservation', noon, noon, '70013'],
    ['the earlier reservation', '2025-06-12T11:59', noon, '70031'],
    ['the earlier ticket', '2025-06-13T09:00', noon, '70013'],
    ['the ticket, when a time is unreadable', '?', noon, '70013'],
  ])('is %s', (_, reservationTime, ticketTime, expected) => {
    // Reservation 70032 is months earlier than the others but stands second. It is not expected in
    // any row, because the selector compares just the first entry of either list and relies on the
    // order they came in.
    const state = stateWithTrips({
      reservations: [at('70031', reservationTime), at('70032', '2025-01-01T00:00')],
      tickets: [at('70013', ticketTime)],
    });
    expect(selectors.selectAuthEarliestUpcomingTrip(state).confirmationNumber).toBe(expected);
  });

  test('shows the car, the branch and whether it is checked in', () => {
    const state = stateWithTrips({ tickets: [trip('70013')] });
    expect(selectors.selectAuthEarliestUpcomingTrip(state)).toMatchObject({
      vehicleImage: { path: expect.stringContaining('{width}') },
      vehicleModelOrSimilar: 'Kovara One',
      locationDetails: { id: '1002' },
      isCheckedIn: true,
      customerFirstName: 'Ann',
    });
  });
});

describe('The next trip of all', () => {
  const select = selectors.selectCheckedInAwareUnauthAndAuthEarliestUpcomingTrip;
  const noon = '2025-06-12T12:00';

  // Here the member's trip wins a tie, since a retrieved one must be strictly earlier. An empty
  // member time parses to NaN, which the selector checks for explicitly, so the retrieved trip is
  // shown instead.
  test.each([
    ["the member's, at the same time as a retrieved one", noon, noon, '70031'],
    ['the earlier retrieved one', noon, '2025-06-12T11:59', '70001'],
    ["the retrieved one, when the member's has no time", '', noon, '70001'],
    ["the member's, when the retrieved one has no time", noon, '', '70031'],
  ])('is %s', (_, memberTime, retrievedTime, expected) => {
    // The later booking comes first, so 70001 is found only if the selector sorts. Without a
    // retrieved time the later booking is cut off: the sort leaves entries without a time in
    // place, and 70002 would be compared instead of the one under test.
    const retrieved = [{ trip: at('70002', '2025-07-01T00:00') }, { trip: at('70001', retrievedTime) }];
    const state = stateWithTrips({
      reservations: [at('70031', memberTime)],
      retrieved: retrievedTime ? retrieved : retrieved.slice(1),
    });
    expect(select(state).confirmationNumber).toBe(expected);
  });

  test('is told as its check-in changed it', () => {
    const booking = world.reservations['70010']?.checkedIn?.booking;
    const changed = booking && { ...booking, vehicleClass: 'ICAR', pickupTime: '2025-06-13T15:00' };
    const retrieved = [{ trip: trip('70010') }];
    // The session with the check-in is made first and the trips are written onto it. Its ticket
    // carries the number of the retrieved trip, so car, time and names come from the ticket, while
    // the branch stays that of the trip.
    const ofThisTrip = stateWithTrips({ retrieved }, stateWithCheckIn('70010', { booking: changed }));
    expect(select(ofThisTrip)).toMatchObject({
      vehicleModelOrSimilar: 'Kovara Volt',
      pickUpDate: '2025-06-13T15:00',
      locationDetails: { id: '1002' },
      customerLastName: 'Lee',
      isCheckedIn: true,
    });
    // The same change under another confirmation number must leave the card alone, so the car is
    // again that of the retrieved trip.
    const ofAnother = stateWithTrips({ retrieved }, stateWithCheckIn('70011', { booking: changed }));
    expect(select(ofAnother).vehicleModelOrSimilar).toBe('Kovara One');
  });
});

// Entries without a trip are filtered out before sorting and mapping, both of which read members
// of the trip and would throw on null.
test('A retrieved booking that came without its trip hides no other', () => {
  const state = stateWithTrips({ retrieved: [{ trip: null } as never, { trip: trip('70001') }] });
  expect(selectors.selectUnauthCurrentAndUpcomingTrips(state).map(({ id }) => id)).toEqual(['70001']);
  expect(selectors.selectCheckedInAwareUnauthAndAuthEarliestUpcomingTrip(state).confirmationNumber).toBe(
    '70001',
  );
});

test('The list has rentals first, then what was looked up, then trips by time, each once', () => {
  // The order of the found numbers matters: looked-up rentals are listed as they come, not sorted
  // by time.
  const lookedUp = stateWith({ rental: { verified: true, found: ['RA5', 'RA4'] } });
  const state = stateWithTrips(
    {
      current: [rental2, rental1],
      reservations: [at('70031', '2025-06-20T10:00'), at('70032', '2025-06-12T10:00')],
      tickets: [at('70013', '2025-06-15T10:00')],
      retrieved: [
        { trip: at('70031', '2025-06-20T10:00') },
        {
          trip: at('70010', '2025-06-30T10:00'),
          check_in_data: {
            pickup_time: '2025-06-13T10:00',
            car_class_details: { image: {} as never, make_model_or_similar_text: '' },
          },
        },
      ],
    },
    lookedUp,
  );
  const ids = (select: typeof selectors.selectUnauthCurrentAndUpcomingTrips) =>
    select(state).map(({ id }) => id);
  const all = selectors.selectCurrentAndUpcomingTrips();
  // Rentals keep their given order. The rest is sorted: 70032 on the 12th, 70010 on the 13th,
  // 70013 on the 15th and 70031 on the 20th. 70010 counts by its check-in time, not by the 30th of
  // its trip, and the retrieved copy of 70031 is dropped because the member's list already has it.
  expect(ids(all)).toEqual(['RA2', 'RA1', 'RA5', 'RA4', '70032', '70010', '70013', '70031']);
  expect(ids(selectors.selectCurrentAndUpcomingTrips(true))).toEqual(['RA5', 'RA4']);
  // Without the member's own lists, 70031 appears through its retrieved copy.
  expect(ids(selectors.selectUnauthCurrentAndUpcomingTrips)).toEqual(['RA5', 'RA4', '70010', '70031']);
  // A look-up knows just the branch that takes the car back, so both location names are the same,
  // and check-in eligibility is fixed to false.
  expect(all(state)[2]).toEqual({
    isCurrentRental: true,
    id: 'RA5',
    locationName: 'Northport Airport',
    returnLocationName: 'Northport Airport',
    customerFirstName: 'Ann',
    customerLastName: 'Lee',
    pickUpDate: '2025-06-08T10:00',
    isCheckInEligible: false,
  });
});

test('A rental is found by its ticket number, and the first one tells how to return it after hours', () => {
  // The ticket number is made to differ from the agreement number, so that a search by the wrong
  // one would show. The emptied policies belong to the first rental, the one whose after-hours
  // policy is read.
  const first = {
    ...rental1,
    ticket_number: 'T1',
    return_location: { ...rental1.return_location, policies: [] },
  };
  const state = stateWithTrips({ current: [first, rental2] });
  expect(selectors.selectTripWithTicketNumber('T1')(state)?.rental_agreement_number).toBe('RA1');
  expect(selectors.selectTripWithTicketNumber('RA1')(state)).toBeUndefined();
  expect(selectors.selectCurrentTripReturnLocationAfterHourPolicies(state)).toBeUndefined();
  const next = stateWithTrips({ current: [rental1] });
  expect(selectors.selectCurrentTripReturnLocationAfterHourPolicies(next)?.code).toBe('AFHR');
});

test('Past trips keep their order, and lack what the server did not send', () => {
  const [number, receipt] = Object.entries(world.receipts)[0] ?? [];
  if (!number || !receipt) throw new Error('The sandbox has no receipt.');
  const path = key('nuvi.tovo.trips.past.trip_summaries');
  const state = write(emptyState, path, [asSent(pastTrip(number, receipt, context)), {} as PastTrip]);
  const [known, unknown] = selectors.selectPastTrips(state);
  expect(known).toMatchObject({
    invoiceNumber: number,
    lastName: 'Lee',
    vehicleModel: 'Kovara One',
    legalName: 'Kovara Rentals Chicago',
  });
  // Make and model are joined with a space, so a trip without a car yields a single space rather
  // than an empty text.
  expect(unknown).toMatchObject({ vehicleModel: ' ', legalName: '', returnStreetAddress: [] });
});

test('Checked-in trips are numbered from the open booking on, also twice', () => {
  const reservation = key('nuvi.session.prax.reservation');
  const booked = write(emptyState, reservation, {
    confirmation_number: '70013',
    frictionless_data: { universal_check_in_complete: true },
  } as never);
  const trips = {
    retrieved: [{ trip: trip('70010') }, { trip: trip('70001') }],
    tickets: [trip('70013')],
    reservations: [trip('70031'), trip('70011')],
  };
  // The open booking leads, followed by retrieved trips, tickets and reservations. 70013 is both
  // the open booking and a ticket and is listed twice, as duplicates are kept; 70001 and 70031 are
  // not checked in and drop out.
  expect(selectors.selectCheckedInTrips(stateWithTrips(trips, booked))).toEqual([
    '70013',
    '70010',
    '70013',
    '70011',
  ]);
  // Without the check-in data the completed flag falls back to false, so the open booking's number
  // alone does not put it on the list.
  const notYet = write(booked, below(reservation, 'frictionless_data'), undefined as never);
  expect(selectors.selectCheckedInTrips(stateWithTrips({}, notYet))).toEqual([]);
});

describe('The rental under way', () => {
  const member = (rental?: Parameters<typeof stateWith>[0]['rental']) =>
    stateWithTrips({ current: [rental1, rental2] }, stateWith({ memberNumber: 'K2', rental }));
  // Has three sources at once: the member's RA1 and RA2, the looked-up RA4 and the open ticket
  // RA5. The cases below tell by number and link flag which one is meant.
  const withTicket = member({ verified: true, found: ['RA4'], ticket: 'RA5' });

  test.each([
    ["the member's with that number", member(), 'RA2', false, 'RA2', false],
    ["the member's first, when none has the number", member(), '', false, 'RA1', false],
    ['never another one, whose ticket is open', withTicket, 'RA2', false, 'RA2', false],
    ['the one whose ticket is open', withTicket, 'RA5', false, 'RA5', true],
    ['the one a link leads to', withTicket, 'RA4', true, 'RA4', false],
    [
      "a guest's that was looked up",
      stateWith({ rental: { verified: false, found: ['RA4'] } }),
      'RA4',
      false,
      'RA4',
      false,
    ],
  ])('is %s', (_, state, number, fromLookup, ticketNumber, hasTicket) => {
    expect(selectors.selectActiveRental(number, fromLookup)(state)).toMatchObject({
      ticketNumber,
      hasTicket,
    });
  });

  test('is due as agreed while a new return is priced, also when only a link has opened it', () => {
    const agreed = {
      ticket_number: 'RA5',
      return_time: '2030-01-01T10:00',
      return_location: { ...rental1.return_location, id: '6001' },
    };
    // The agreed return names the same ticket, RA5, and its time and branch are expected in place
    // of the ticket's own.
    const changing = write(withTicket, key('app.confirmModify.agreedReturn'), agreed);
    expect(selectors.selectActiveRental('RA5')(changing)).toMatchObject({
      returnTime: agreed.return_time,
      returnLocationId: '6001',
    });
  });

  test('has empty texts when there is none', () => {
    // The member has two rentals, yet neither stands in for the unknown number when the link flag
    // is set. Note that the flags for the extend dialog and for confirming identity are true even
    // in this empty summary.
    expect(selectors.selectActiveRental('RA9', true)(member())).toEqual({
      ticketNumber: '',
      makeModel: '',
      licensePlate: '',
      pickupTime: '',
      returnTime: '',
      pickupLocationId: '',
      returnLocation: {},
      returnLocationId: '',
      returnLocationName: '',
      returnLocationAddress: {},
      isAfterHourReturnSelected: false,
      isEligibleToConfirmReturn: false,
      isEligibleToModifyReturn: false,
      shouldShowExtendRentalModal: true,
      shouldConfirmIdentity: true,
      hasTicket: false,
      userFirstName: '',
      userLastName: '',
      oneWayRental: false,
    });
  });

  // With a colour the text ends in brackets, as in "Kovara One (blue)" further down; without one
  // the brackets must go too.
  test.each([
    ['its car', null, ''],
    ["its car's colour", { make: 'Kovara', model: 'One' }, 'Kovara One'],
  ])('may come without %s', (_, car, makeModel) => {
    const current = [{ ...rental1, vehicle_details: car as never }];
    const state = stateWithTrips({ current }, stateWith({ memberNumber: 'K2' }));
    expect(selectors.selectActiveRental('RA1')(state)).toMatchObject({ makeModel, licensePlate: '' });
  });

  test('takes the branch of its return from the loaded ones', () => {
    const path = below(key('nuvi.tovo.location.by_id'), '1001');
    const loaded = write(withTicket, path, { location: rental1.return_location });
    // RA5 is reached through its open ticket and RA1 through a look-up; both states contain the
    // loaded branch 1001, so the same address and icon are expected.
    const lookedUp = stateWith({ rental: { verified: true, found: ['RA1'] } }, loaded);
    for (const [number, state] of [
      ['RA5', loaded],
      ['RA1', lookedUp],
    ] as const) {
      expect(selectors.selectActiveRental(number)(state)).toMatchObject({
        returnLocationIcon: 'airport',
        returnLocationAddress: { country_code: 'GB' },
        licensePlate: 'NP25 KOV',
        shouldConfirmIdentity: false,
      });
    }
    // Until the branch is loaded the address is an empty object, not undefined.
    expect(selectors.selectActiveRental('RA5')(withTicket).returnLocationAddress).toEqual({});
  });

  test.each([
    [{}, true],
    [{ rental_return_confirmed: true }, false],
    [{ within24_hrs_of_return_time: false }, false],
    [{ confirm_modify: false }, false],
  ])('can be confirmed once, shortly before its return: %j', (change, expected) => {
    // The change is spread last so that it can override the 24-hour flag. The first row shows that
    // the sample rental qualifies as it stands; the others each switch off one condition.
    const current = [{ ...rental1, within24_hrs_of_return_time: true, ...change }];
    const state = stateWithTrips({ current }, stateWith({ memberNumber: 'K2' }));
    const rental = selectors.selectActiveRental('RA1')(state);
    expect(rental.isEligibleToConfirmReturn).toBe(expected);
    expect(rental.makeModel).toBe('Kovara One (blue)');
  });
});
