/** @jest-environment node */
import { setNuviState } from '@/client-library/actions/nuvi-state';
import { startSandbox } from '@/client-library/testing';
import { globalDispatch, globalState } from '@/state/global-store';
import { setPreferredLocale } from '@/foundation/preferred-locale';
import { key, plainAt } from '@/state/selecting';
import { getStorageString, setStorageString } from '@/foundation/storage';
import '@/state/store';
import type { DeliveryCollectionEntry } from '@/state/app-ui-state';
import { Filters } from '@/state/constants/filters';
import { initialAppState } from '@/state/initial-app-state';
import * as slices from '@/state/slices/booking';
import * as map from '@/state/slices/location';
import { commitAdditionalInfo } from './commit-state-setters';
import * as reservation from './reservation';
import {
  clearAfterInitiate,
  cleanUpStoredTruckLocations,
  forgetBooked,
  forgetChoices,
  modifyReservationDiscard,
  reservationClean,
} from './resets';
import { composeVehicleClassFilter, setActiveVehicleClassFilters } from './vehicle-class-filter';

const app = () => plainAt(key('app'))(globalState());
const nuvi = () => plainAt(key('nuvi'))(globalState());
const atStart = nuvi();

afterEach(reservationClean);

const flags = [
  slices.setIsAfterHoursReturn,
  slices.setPrepayTermsAccepted,
  slices.setIsFromAnotherRes,
  slices.setShouldIncludeVehicleClass,
  slices.setShouldIncludeVehicleFilters,
  slices.setShouldIncludePromo,
  slices.setShouldIncludeCid,
  slices.setShouldIncludeBillingNumber,
  slices.setShouldIncludeDelivery,
  slices.setShouldIncludeCollection,
  slices.setShouldIncludeAdditionalInfo,
  slices.setShouldIncludeContactDetails,
  slices.setReservationFlowStart,
  slices.setIsCollectionSameAsDelivery,
  slices.setIsOneWayUnavailable,
  slices.setShowRedemptionPoints,
  slices.setHasSeenRedeemModal,
  slices.setHasSeenExpiredPointsModal,
  map.setSoldOutArea,
  map.setOneWayFilter,
  map.setShouldByPassOneWayFilter,
  // These two are for later.
  slices.setIsEligibleForAppRating,
  map.setAlreadyDisplayedLocationFilterTooltip,
];

const broughtTo = (street: string): DeliveryCollectionEntry => ({
  address: { street_addresses: [street], city: 'London', postal: 'N1', country_code: 'GB' },
  comments: '',
  phone: { phone_number: '123' },
  type: 'STANDARD',
});

/** Everything that a booking leaves in the state. */
function book(): void {
  for (const set of flags) set(true);
  slices.setDelivery(broughtTo('1 High Street'));
  slices.setCollection(broughtTo('2 High Street'));
  slices.setCidAuthPin('ABC');
  slices.setReservationTripType('ONE_WAY');
  slices.setReservationPaymentInstrumentId('card');
  slices.setReservationPrepayAnalyticsPaymentMethod('prepay.one_time');
  slices.setPrepayErrorMessage('No');
  slices.setCarClassCode('ECAR');
  slices.setSortingOption('PRICE_LOW_TO_HIGH');
  slices.setUISortingOption('PRICE_LOW_TO_HIGH');
  slices.setMileageFilters([true]);
  slices.setExtraInfo({ name: 'Fuel', content: 'A full tank' });
  slices.setDealSelected({} as never);
  slices.setSelectedCarCode('ECAR');
  map.setFilterLocations({ airportSelected: true, vehicleAvailability: true, pickupDate: '2025-01-09' });
  reservation.setReservationDate('2025-01-09', 'pickup');
  reservation.setResInitiateContractNumber('WKND1');
  reservation.setResInitialCoupon('A');
  reservation.setTravelPurpose('LEISURE');
  reservation.setDriverFirstName('Ana');
  reservation.setFlightInfoCode('BA');
  reservation.updateExtras({ code: 'GPS', name: 'Navigation', quantity: 1 });
  for (const path of [
    key('nuvi.tovo.coupon.details'),
    key('nuvi.tovo.contract.details'),
    key('nuvi.session.tovo.oneclick'),
    key('nuvi.tovo.reservation.rental_terms'),
    key('app.missingExtras'),
    key('app.locationExchangeType'),
  ]) {
    globalDispatch(setNuviState<unknown>(path, { a: 1 }));
  }
}

test('After a booking nothing of it is left for the next one', () => {
  const categories = ['SUV', 'Economy'].map(subcategory => ({
    subcategory,
    categoryName: 'Cars',
    categoryCode: '100',
    topCategoryCodes: [],
  }));
  book();
  for (const name of Object.values(Filters)) {
    composeVehicleClassFilter(name, categories);
    setActiveVehicleClassFilters(name, ['SUV']);
  }
  reservationClean();

  expect(app()).toEqual({
    ...initialAppState,
    reservation: { ...initialAppState.reservation, isEligibleForAppRating: true },
    map: { ...initialAppState.map, alreadyDisplayedLocationFilterTooltip: true },
  });
  const { ui, tovo, session } = nuvi() ?? {};
  expect(ui?.reservations).toEqual(atStart?.ui?.reservations);
  for (const name of Object.values(Filters)) expect(ui?.filters?.[name]?.items.filtered).toHaveLength(2);
  expect(tovo?.reservation).toEqual(atStart?.tovo?.reservation);
  for (const left of [tovo?.coupon?.details, tovo?.contract?.details, session?.tovo?.oneclick]) {
    expect(left).toBeUndefined();
  }

  const once = globalState();
  reservationClean();
  expect(globalState()).toEqual(once);
});

test('Whoever changes a booking is not invited once more to pay with points', () => {
  slices.setHasSeenRedeemModal(true);
  forgetChoices();
  expect(app()?.hasSeenRedeemModal).toBe(true);
});

test('A booking that stands tells only with which card it was paid', () => {
  book();
  forgetBooked();
  expect(app()?.reservation?.prepayAnalyticsPaymentMethod).toBe('prepay.one_time');
  expect([app()?.hasSeenExpiredPointsModal, app()?.reservation?.isFromAnotherRes]).toEqual([false, false]);
  expect(nuvi()?.ui?.reservations).toEqual(atStart?.ui?.reservations);
});

test('The answers to a contract move on to what books it', () => {
  const answer = (id: string, value: string) => ({ id, sequence: 1, value });
  const answers = () => {
    const { initiate, commit } = nuvi()?.ui?.reservations ?? {};
    return [initiate?.additional_information, commit?.additional_information];
  };
  reservation.setTravelPurpose('LEISURE');
  reservation.setResAdditionalInfo(answer('1', 'a'));
  commitAdditionalInfo(answer('0', 'of an earlier booking'));
  clearAfterInitiate([answer('1', 'a'), answer('2', 'b'), answer('1', 'c')]);
  expect(answers()).toEqual([undefined, [answer('1', 'c'), answer('2', 'b')]]);
  expect(nuvi()?.ui?.reservations?.initiate).toEqual({});
  clearAfterInitiate();
  expect(answers()).toEqual([undefined, undefined]);
});

describe('Giving up the change of a booking', () => {
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;
  const driver = () => nuvi()?.ui?.reservations?.commit?.driver_info;

  beforeAll(async () => {
    for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
    sandbox = await startSandbox();
    sandbox.reset({ HTTP_ENABLE_RETRY: false });
  });
  afterAll(() => sandbox.close());

  test('forgets it, unless the server refuses', async () => {
    const refusal = { code: 'NO', message: 'No', priority: 'ERROR', display_as: 'alert' } as const;
    await sandbox.plan({ method: 'POST', path: 'reservations/modify/abort', messages: [refusal] });
    book();
    await expect(modifyReservationDiscard()).rejects.toMatchObject({ code: 'NO' });
    expect(driver()).toEqual({ first_name: 'Ana' });
    expect(app()?.reservation?.isReserviationStart).toBe(true);

    await expect(modifyReservationDiscard()).resolves.toBeUndefined();
    expect(driver()).toBeUndefined();
    expect(app()?.reservation?.isReserviationStart).toBe(false);
  });
});

describe('Branches for vans', () => {
  const van = { id: '1', location_type: 'TRUCK' };
  const city = { id: '2', location_type: 'CITY', return_location: { location_type: 'TRUCK' } };
  const stored = {
    recentLocations: 'cut off [',
    favorites: JSON.stringify([van, city, { id: '1', location_type: 'CITY' }]),
    recentSearches: '[]',
    recentReservations: JSON.stringify([null, van]),
  };
  const read = () => Object.fromEntries(Object.keys(stored).map(name => [name, getStorageString(name)]));

  test.each([
    ['US', stored],
    ['CA', stored],
    ['GB', { ...stored, favorites: JSON.stringify([city]), recentReservations: '[]' }],
  ])('are kept only where vans can be booked: %s', (regionCode, expected) => {
    for (const [name, text] of Object.entries(stored)) setStorageString(name, text);
    setPreferredLocale({ regionCode });
    cleanUpStoredTruckLocations();
    expect(read()).toEqual(expected);
  });
});
