/*
 * Writes small records into an empty state and checks what the booking-start selectors make of
 * them. Most cases add one source after another and follow which one wins: the user's own entry,
 * the earlier request, the booked reservation or the loaded branch record. The others cover
 * splitting times, the blank driver and the codes left by the vehicle filter.
 */
import type { Branch, Reservation } from '@/client-library/records';
import { write } from '../create-slice';
import { below, key } from '../selecting';
import * as selectors from './initiate';
import { emptyState } from './testing';

const initiate = key('nuvi.ui.reservations.initiate');
const request = key('nuvi.session.tovo.reservation.initiate_request');

test('A chosen time is cut into its parts', () => {
  expect(selectors.selectPickupDateTimeStrings(emptyState)).toEqual(['', '', '', '']);
  expect(selectors.selectInitiatePickupDate(emptyState)).toBe('');
  // The return time has no date before its "T", so its date parts must come out empty while the
  // clock time is still read.
  const state = write(emptyState, initiate, { pickup_time: '2024-05-01T10:30', return_time: 'T09:00' });
  expect(selectors.selectPickupDateTimeStrings(state)).toEqual([
    expect.stringMatching(/^Wed, /),
    '10:30',
    '2024-05-01T10:30',
    '2024-05-01',
  ]);
  expect(selectors.selectInitiatePickupDate(state)).toBe('2024-05-01');
  // Only the time is chosen yet.
  expect(selectors.selectReturnDateTimeStrings(state)).toEqual(['', '09:00', 'T09:00', '']);
});

test('Another booking proposes the own choice, then what was asked before, then what is booked', () => {
  const read = (state = emptyState) => [
    selectors.selectAnotherResPickupTime(state),
    selectors.selectAnotherResPickupLocationId(state),
    selectors.selectAnotherResPickupLocation(state),
  ];
  // Nothing is known yet: time and id are undefined, but the branch is an empty object, so its
  // fields can be read without a check.
  expect(read()).toEqual([undefined, undefined, {}]);

  const booked = write(emptyState, key('nuvi.session'), {
    prax: { reservation: { pickup_time: 'booked' } },
    tovo: { reservation: { pickup_location_with_detail: { id: 'detailed' } } },
  } as never);
  // The id stays undefined, because it falls back to the earlier request and no further, unlike
  // the time and the branch.
  expect(read(booked)).toEqual(['booked', undefined, { id: 'detailed' }]);

  // Empty branch objects, both chosen and asked for, must not hide the detailed one of the
  // session. A plain `??` would stop at the first `{}`.
  const empty = write(booked, request, { pickup_time: 'asked', pickup_location: {} } as never);
  expect(read(write(empty, initiate, { pickup_location: {} as never }))).toEqual([
    'asked',
    undefined,
    { id: 'detailed' },
  ]);

  const asked = write(booked, request, { pickup_time: 'asked', pickup_location: { id: 'asked' } } as never);
  expect(read(asked)).toEqual(['asked', 'asked', { id: 'asked' }]);

  const own = { pickup_time: 'own', pickup_location_id: 'own', pickup_location: { id: 'own' } };
  expect(read(write(asked, initiate, own))).toEqual(['own', 'own', { id: 'own' }]);
});

test('The driver has empty texts until somebody is entered', () => {
  expect(selectors.selectDriverProfileInfo(emptyState)).toEqual({
    email_address: '',
    first_name: '',
    last_name: '',
    phone: { phone_number: '', country_code: '', phone_type: '' },
  });
  // An entered driver replaces the blank one as a whole: the missing last name is not filled up
  // with an empty text.
  const driver = { first_name: 'Ann' };
  const state = write(emptyState, key('nuvi.ui.reservations.commit'), { driver_info: driver });
  expect(selectors.selectDriverProfileInfo(state)).toEqual(driver);
});

test('The filter leaves the codes of all its entries, in order', () => {
  // The entry without codes adds nothing, and the "A" that occurs twice is kept twice.
  const entries = [{ topCategoryCodes: ['A', 'B'] }, {}, { topCategoryCodes: ['C', 'A'] }];
  const filtered = key('nuvi.ui.filters.ldt_vehicle_filter.items.filtered');
  expect(selectors.selectVehicleFilterCodes(write(emptyState, filtered, entries))).toEqual([
    'A',
    'B',
    'C',
    'A',
  ]);
});

test('A booking belongs to the country of its pick-up, as soon as anything tells which that is', () => {
  const inCountry = (country_code: string) => ({
    id: '1001',
    address: { country_code } as Branch['address'],
  });
  // An id alone doesn't tell a country, so the user's own region, GB here, still stands.
  const chosen = write(emptyState, initiate, { pickup_location_id: '1001' });
  const searched = write(chosen, initiate, {
    pickup_location_id: '1001',
    pickup_location: inCountry('FR'),
  });
  // The branch's own record is kept under its id. Once loaded, its DE goes before the FR that came
  // with the search.
  const details = below(below(key('nuvi.tovo.location.by_id'), '1001'), 'location');
  const loaded = write(searched, details, inCountry('DE') as Branch);
  expect([emptyState, chosen, searched, loaded].map(selectors.selectPickupCountry)).toEqual([
    'GB',
    'GB',
    'FR',
    'DE',
  ]);
});

test('The airlines are those of the pick-up branch, which a changed reservation knows too', () => {
  // Both lists share the code and differ in the description, which shows whose list was returned.
  const [own, booked] = ['Alpha Air', 'Beta Air'].map(description => [{ code: 'X', description }]);
  const changing = write(emptyState, key('nuvi.session.prax.reservation'), {
    pickup_location: { airline_details: booked },
  } as Reservation);
  const details = below(below(key('nuvi.tovo.location.by_id'), '1001'), 'location');
  // The branch is chosen but its record isn't loaded, so the airlines of the reservation remain
  // until `loaded` adds the record.
  const chosen = write(changing, initiate, { pickup_location_id: '1001' });
  const loaded = write(chosen, details, { airline_details: own } as Branch);
  expect([emptyState, changing, chosen, loaded].map(selectors.selectPickupAirlines)).toEqual([
    [],
    booked,
    booked,
    own,
  ]);
});
