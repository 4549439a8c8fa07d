/*
 * Follows trips from booking to receipt as members and guests see them. Calls go through the
 * shared helper, which gives each test a new client, so a test signs in for itself and moves the
 * clock itself where the time matters. Refusals come back as ordinary bodies, and their codes are
 * compared like any other value.
 */
import type {
  CurrentTrip,
  Invoice,
  PastTrip,
  RetrievedTrips,
  UpcomingTrips,
} from '../../src/client-library/records';
import { mobileApi } from './testing';

/**
 * Has to run at the top of the file, because the helper registers its hooks for starting,
 * resetting and closing here.
 */
const { get, post, logIn, travelTo } = mobileApi();

// The columns are the user name, the agreements of running rentals, the upcoming trips and those
// already checked in. Alice also sees a trip in Bob's name, so the list is not limited to trips
// where she is the driver.
test.each([
  ['alice@example.com', [], ['70031 Alice', '70032 Bob'], []],
  ['ann@example.com', ['RA1', 'RA2'], [], ['70013 Ann']],
  ['carl@example.com', ['RA4'], ['70033 Carl'], []],
  ['fay@example.com', ['RA3'], [], ['70034 Fay']],
  ['nina@example.com', [], [], []],
])('%s sees their own trips', async (username, current, upcoming, checkedIn) => {
  await logIn(username);
  const { trip_summaries: rentals } = await get<{ trip_summaries: CurrentTrip[] }>('trips/current');
  const trips = await get<UpcomingTrips>('trips/upcoming');
  const titles = (list: UpcomingTrips['upcoming_reservations']) =>
    list.map(trip => `${trip.confirmation_number} ${trip.customer_first_name}`);

  expect(rentals.map(rental => rental.rental_agreement_number)).toEqual(current);
  expect(titles(trips.upcoming_reservations)).toEqual(upcoming);
  expect(titles(trips.pre_write_tickets)).toEqual(checkedIn);
});

test('trips follow the clock', async () => {
  await travelTo('2025-06-10T09:00:00Z');
  await logIn('alice@example.com');
  const upcoming = async () => (await get<UpcomingTrips>('trips/upcoming')).upcoming_reservations;
  const [first] = await upcoming();
  expect(first).toMatchObject({
    pickup_time: '2025-06-13T10:00',
    pickup_location: { name: 'Northport City' },
    frictionless_data: { universal_check_in_eligible: true, universal_check_in_complete: false },
  });
  // Without the limit Alice has two trips, as the table above shows.
  expect((await get<UpcomingTrips>('trips/upcoming?tripsLimit=1')).upcoming_reservations).toHaveLength(1);

  // The pick-up on the 13th is past, so checking in is no longer possible, yet the trip is still
  // listed.
  await travelTo('2025-06-16T08:59:00Z');
  expect((await upcoming())[0]?.frictionless_data.universal_check_in_eligible).toBe(false);
  // Two minutes later the list is empty. The change falls around 09:00 UTC, which is 10:00 in
  // British summer time.
  await travelTo('2025-06-16T09:01:00Z');
  expect(await upcoming()).toEqual([]);
});

test('a guest finds trips by number and name, each for itself', async () => {
  // The first two are found, in spite of the different case of the first name; the other seven
  // fail, each for itself. The order matters, since the codes below are compared in the same
  // order.
  const asked = [
    ['70001', 'ann', 'LEE'],
    ['70010', 'Ann', 'Lee'],
    ['70001', 'Ann', 'Smith'],
    ['70099', 'Ann', 'Lee'],
    ['70013', 'Ann', 'Lee'],
    ['70031', 'Alice', 'Jones'],
    ['70092', 'Ann', 'Lee'],
    ['70093', 'Ann', 'Lee'],
    ['70094', 'Ann', 'Lee'],
  ];
  const retrieve = () =>
    post<RetrievedTrips>('trips/retrieve?allowPartialSuccess=true', {
      trips: asked.map(([confirmation_number, first_name, last_name]) => ({
        confirmation_number,
        first_name,
        last_name,
      })),
    });
  const answer = await retrieve();
  // Lists must agree in length here, so this also proves that no third trip was found.
  expect(answer.upcoming).toMatchObject([
    { trip: { confirmation_number: '70001', customer_first_name: 'Ann' } },
    {
      trip: { confirmation_number: '70010' },
      check_in_data: { car_class_details: { make_model_or_similar_text: 'Kovara One' } },
    },
  ]);
  expect(answer.upcoming[0]).not.toHaveProperty('check_in_data');
  // The wrong last name and number 70099 share a code, so a guest cannot tell the two cases apart.
  // The two after them need a sign-in, and the last three fail for reasons of their own.
  expect(answer.failed_retrieves.map(({ messages }) => messages[0]?.code)).toEqual([
    'RENTAL60040',
    'RENTAL60040',
    'TARQ_REDEMPTION_RES_LOOKUP_LOGIN_REQUIRED',
    'TARQ_RES_RESERVATION_ONLY_VIEWABLE_IN_MYTRIPS_AFTER_LOGIN',
    'TARQ_RESERVATION_OPEN_TICKET',
    'PRAX_NO_SHOW',
    'RENTAL99999',
  ]);

  // The same request is sent again: 70013, refused to the guest as needing a sign-in, is now among
  // the trips found.
  await logIn('ann@example.com');
  expect((await retrieve()).upcoming.map(({ trip }) => trip.confirmation_number)).toContain('70013');
});

test('receipts are found by membership or by licence, and read with the last name', async () => {
  const past = async (body: object) => {
    const answer = await post<{ trip_summaries?: PastTrip[]; messages?: { code: string }[] }>(
      'trips/past',
      body,
    );
    // Gives the invoice numbers or else the code of the first message, so one helper serves both
    // outcomes. An empty list is not nullish and stays an empty list.
    return answer.trip_summaries?.map(trip => trip.invoice_number) ?? answer.messages?.[0]?.code;
  };
  expect(await past({ last_name: 'lee', driver_license: 'ANN2KP' })).toEqual(['INV13', 'INV9']);
  // A licence with the wrong last name finds nothing but is not refused.
  expect(await past({ last_name: 'Smith', driver_license: 'ANN2KP' })).toEqual([]);
  // A membership number needs a sign-in, and after that it must be the member's own: K1 is refused
  // to Ann below.
  expect(await past({ membership_number: 'K2' })).toBe('401');
  await logIn('ann@example.com');
  expect(await past({ membership_number: 'K2' })).toEqual(['INV13', 'INV9']);
  expect(await past({ membership_number: 'K1' })).toBe('SANDBOX_REFUSED');

  const { past_trip_detail: invoice } = await get<{ past_trip_detail: Invoice }>(
    'trips/invoice?invoiceNumber=INV9&lastName=Lee',
  );
  // The driver's 81.00 and the 60.00 billed to the contract add up to the total of 141.00.
  expect(invoice).toMatchObject({
    contract_name: 'Acme Ltd',
    price_summary: {
      currency_code: 'USD',
      estimated_total_view: { amount: '141.00' },
      estimated_driver_payment: { amount: '81.00' },
      estimated_bill_to_payment: { amount: '60.00' },
      payment_line_items: { VEHICLE_RATE: [{ status: 'HIDDEN' }] },
    },
  });
  // The last name has to fit the invoice even though Ann is signed in.
  expect(await get('trips/invoice?invoiceNumber=INV9&lastName=Jones')).toMatchObject({
    messages: [{ code: 'SANDBOX_REFUSED' }],
  });
});
