/** @jest-environment node */
import { setNuviState } from '@/client-library/actions/nuvi-state';
import { STATE } from '@/client-library/constants';
import type { ContractAnswer } from '@/client-library/records';
import { startSandbox } from '@/client-library/testing';
import { readClock } from '@/client-library/utils/clock';
import { day } from '@/client-library/utils/day';
import { cancelService, CancelServicesKey } from '@/foundation/cancel-registry';
import { globalDispatch, globalState } from '@/state/global-store';
import { key, toPlain } from '@/state/selecting';
import '@/state/store';
import { setDelivery } from '@/state/slices/booking';
import * as commit from './commit-state-setters';
import * as actions from './reservation';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox();
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});
beforeEach(() => {
  sandbox.reset({ HTTP_ENABLE_RETRY: false });
  actions.discardNonSessionResState();
});
afterAll(() => sandbox.close());

const { RESERVATIONS } = STATE.UI;
const filledIn = (part: keyof typeof RESERVATIONS) =>
  toPlain<object>(globalState().getIn(RESERVATIONS[part]));
const answer = (id: string, value: string): ContractAnswer => ({ id, sequence: 1, value });

describe('The time of a side', () => {
  const pickup = () => globalState().getIn(key('nuvi.ui.reservations.initiate.pickup_time'));

  test('is made of a date and a time, in any order and form', () => {
    actions.setReservationDate(readClock('2025-01-09T23:30'), 'pickup');
    expect(pickup()).toBe('2025-01-09T');
    actions.setReservationTimeString('10:30', 'pickup');
    expect(pickup()).toBe('2025-01-09T10:30');
    actions.setReservationDate('2025-02-01T08:00', 'pickup');
    actions.setReservationTime(readClock('2025-01-09T17:05'), 'pickup');
    expect(pickup()).toBe('2025-02-01T17:05');
    // An hour that the phone's clock skips.
    actions.setReservationTime('2027-03-28T01:30', 'pickup');
    expect(pickup()).toBe('2025-02-01T01:30');
  });

  test('is cleared by halves, or whole', () => {
    actions.setReservationDate('2025-01-09', 'pickup');
    actions.setReservationTimeString('10:30', 'pickup');
    actions.setReservationDate('2025-01-12', 'return');
    actions.clearReservationDate('pickup');
    expect(filledIn('INITIATE')).toEqual({ pickup_time: 'T10:30', return_time: '2025-01-12T' });
    actions.clearReservationTime('pickup');
    expect(filledIn('INITIATE')).toEqual({ return_time: '2025-01-12T' });
    actions.clearReservationDateAndTime();
    expect(filledIn('INITIATE')).toEqual({});
  });
});

test('What a booking starts from is kept and cleared', () => {
  actions.setResInitiateContractNumber('WKND1');
  actions.setResInitialCoupon('A');
  actions.setResInitialCoupon('B');
  actions.setResAdditionalInfo(answer('1', 'old'));
  actions.setResAdditionalInfo(answer('1', 'new'));
  actions.setRenterAge(25);
  actions.setTravelPurpose('BUSINESS');
  const kept = { contract_number: 'WKND1', coupons: ['B'], renter_age: 25 };
  expect(filledIn('INITIATE')).toEqual({
    ...kept,
    additional_information: [answer('1', 'new')],
    travel_purpose: 'BUSINESS',
  });
  actions.clearResAdditionalInfo();
  actions.clearTravelPurpose();
  expect(filledIn('INITIATE')).toEqual(kept);
});

test('Driver, flight and payment are kept and cleared', () => {
  actions.setDriverFirstName('Ana');
  actions.setDriverLastName('Diaz');
  actions.setDriverEmail('ana@example.com');
  actions.commitDriverPhoneInformation('123', '44', 'MOBILE');
  actions.setFlightInfoCode('BA');
  actions.setFlightInfoNumber('117');
  actions.setPaymentIds('card');
  actions.setBillingAccount('4711');
  actions.setBillingAccountType('CUSTOM');
  commit.setAutoCommsConsent(false);
  commit.setRequestEmailPromotions(true);
  commit.commitAdditionalInfo(answer('1', 'old'));
  commit.commitAdditionalInfo(answer('2', 'other'));
  commit.commitAdditionalInfo(answer('1', 'new'));
  expect(filledIn('COMMIT')).toEqual({
    driver_info: {
      first_name: 'Ana',
      last_name: 'Diaz',
      email_address: 'ana@example.com',
      phone: { phone_number: '123', country_code: '44', phone_type: 'MOBILE' },
      request_email_promotions: true,
    },
    airline_information: { code: 'BA', flight_number: '117' },
    payment_ids: ['card'],
    payment_method: { payment_session_id: 'card' },
    billing_account: '4711',
    billing_account_type: 'CUSTOM',
    auto_comms_consent_opt_in: false,
    additional_information: [answer('1', 'new'), answer('2', 'other')],
  });

  commit.commitDriverPhoneNumber('456');
  expect(filledIn('COMMIT')).toMatchObject({ driver_info: { phone: { phone_number: '456' } } });
  expect(JSON.stringify(filledIn('COMMIT'))).not.toContain('country_code');

  actions.setFlightInfoNumber(null);
  expect(filledIn('COMMIT')).toHaveProperty('airline_information.flight_number', null);

  actions.clearDriverFirstName();
  actions.clearDriverLastName();
  actions.clearDriverEmail();
  actions.clearDriverPhone();
  actions.clearFlightInfoCode();
  actions.clearFlightInfoNumber();
  actions.clearPaymentIds();
  actions.unsetBillingAccount();
  actions.unsetBillingAccountType();
  commit.clearCommittedAdditionalInfo();
  expect(filledIn('COMMIT')).toEqual({
    driver_info: { request_email_promotions: true },
    airline_information: {},
    auto_comms_consent_opt_in: false,
  });
});

test.each([
  [actions.clearCoupon, key('nuvi.tovo.coupon.details'), undefined],
  [actions.clearAccountNumber, key('nuvi.tovo.contract.details'), undefined],
  [actions.discardOneClick, key('nuvi.session.tovo.oneclick'), undefined],
  [actions.clearCurrentTrips, key('nuvi.tovo.trips.current'), undefined],
  [actions.clearUpcomingTrips, key('nuvi.tovo.trips.upcoming'), undefined],
  [actions.clearUpcomingReservation, key('nuvi.session.prax.reservation'), {}],
])('%p forgets what the server said', (clear, path, left) => {
  globalDispatch(setNuviState<unknown>(path, { a: 1 }));
  clear();
  expect(toPlain(globalState().getIn(path))).toEqual(left);
});

describe('With the server', () => {
  const fillIn = () => {
    // The branch is closed on one day of the coming week.
    const date = readClock(day().add(14, 'day').day(3).format('YYYY-MM-DD'));
    for (const side of ['pickup', 'return'] as const) {
      actions.setReservationDate(date.add(side === 'return' ? 1 : 0, 'day'), side);
      actions.setReservationTimeString('10:00', side);
    }
    actions.setRenterAge(30);
    actions.updateExtras({ code: 'GPS', name: 'Navigation', quantity: 1 });
    actions.setDriverFirstName('Ana');
  };
  const payload = { pickup_location_id: '1001', return_location_id: '1001', one_way_rental: false };
  const lastCall = async () => (await sandbox.log()).at(-1);

  test.each([
    ['pricing it anew keeps the choices', {}, undefined, ['ECAR', 'GPS', 'Ana']],
    ['a new booking forgets them', { fullyReset: true }, 'SOCLEAN', []],
    [
      'except where told',
      { fullyReset: true, resetOpts: { cleanCarClassState: false } },
      'SOCLEAN',
      ['ECAR'],
    ],
  ])('Starting a booking: %s', async (_, options, header, left) => {
    fillIn();
    await actions.initiateReservation({ payload });
    await actions.setCarClass({ code: 'ECAR', name: 'Economy' });
    await actions.initiateReservation({ payload, ...options });

    const call = await lastCall();
    expect(call).toMatchObject({ query: { policiesFormattedText: 'true' }, body: { renter_age: 30 } });
    expect(call?.headers.sofresh).toBe(header);
    expect(filledIn('INITIATE')).toMatchObject({ renter_age: 30 });
    const choices = JSON.stringify([filledIn('CAR_CLASS'), filledIn('EXTRAS'), filledIn('COMMIT')]);
    expect(['ECAR', 'GPS', 'Ana'].filter(choice => choices.includes(choice))).toEqual(left);
  });

  test('Only a new booking that has begun forgets where the car was to be brought', async () => {
    fillIn();
    const address = { street_addresses: ['1 High Street'], city: 'London', country_code: 'GB' };
    setDelivery({ address, type: 'STANDARD' });
    const isKept = () => globalState().hasIn(key('app.deliveryCollection.delivery'));
    await actions.initiateReservation({ payload });
    await sandbox.plan({ method: 'POST', path: 'reservations/initiate', drop: true });
    await actions.initiateReservation({ payload, fullyReset: true, silent: true });
    expect(isKept()).toBe(true);
    await actions.initiateReservation({ payload, fullyReset: true });
    expect(isKept()).toBe(false);
  });

  test('Extras go back to those of the booking when the server refuses them, but not when the call is cancelled', async () => {
    fillIn();
    await actions.initiateReservation({ payload });
    await actions.setCarClass({ code: 'ECAR', name: 'Economy' });
    await actions.updateReservation();
    actions.updateExtras({ code: 'CST', name: 'Child seat', quantity: 2 });
    expect((await lastCall())?.body).toEqual({ extras: [{ code: 'GPS', quantity: 1 }] });

    const cancelled = actions.updateReservation();
    cancelService(CancelServicesKey.updateReservation);
    await expect(cancelled).rejects.toMatchObject({ code: 'ERR_CANCELED' });
    expect(filledIn('EXTRAS')).toMatchObject([{ code: 'GPS' }, { code: 'CST', quantity: 2 }]);

    const refusal = { code: 'NO', message: 'No', priority: 'ERROR', display_as: 'alert' } as const;
    await sandbox.plan({ method: 'POST', path: 'reservations/extras/update', messages: [refusal] });
    await expect(actions.updateReservation()).rejects.toMatchObject({ code: 'NO' });
    expect(filledIn('EXTRAS')).toMatchObject([{ code: 'GPS' }, { code: 'TPL' }]);
    actions.removeExtras('GPS');
    expect(filledIn('EXTRAS')).toMatchObject([{ code: 'TPL' }]);
  });

  test('A branch is there once its opening hours are loaded', async () => {
    const loaded = actions.setReservationInitiateLocation({ id: '1001' }, 'return');
    expect(filledIn('INITIATE')).toEqual({});
    await loaded;
    expect(filledIn('INITIATE')).toMatchObject({ return_location: { id: '1001' }, one_way_rental: true });
    actions.clearReservationPickupLocation();
    expect(filledIn('INITIATE')).toHaveProperty('return_location_id', '1001');
    actions.clearReservationReturnLocation();
    expect(filledIn('INITIATE')).toEqual({});
  });

  test('A class that is not to be had stays unchosen; only a silent call completes with the refusal', async () => {
    const refusal = await actions.upgradeCarClass('none', true);
    expect(refusal.messages).toHaveLength(1);
    await expect(actions.upgradeCarClass('none')).rejects.toMatchObject({
      code: refusal.messages?.[0]?.code,
    });
    await expect(actions.setCarClass({ code: 'none' })).rejects.toHaveProperty('code');
    expect(filledIn('CAR_CLASS')).toEqual({ redemption_day_count: false });
  });
});
