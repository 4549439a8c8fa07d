/** @jest-environment node */
import { startSandbox } from '@/client-library/testing';
import * as botProtection from '@/platform/bot-protection';
import { globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { getMemberFirstName } from '@/state/selectors/profile-session';
import '@/state/store';
import * as booking from './booking';
import * as checkIn from './check-in';
import * as content from './content';
import * as payment from './payment';
import * as profile from './profile';
import * as session from './session';
import * as trips from './trips';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
const errorLog = jest.spyOn(console, 'error').mockImplementation();

beforeAll(async () => {
  sandbox = await startSandbox();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(botProtection, 'getBotProtectionToken').mockResolvedValue('token');
});
beforeEach(() => {
  jest.clearAllMocks();
  sandbox.reset({ HTTP_ENABLE_RETRY: false, ERROR_HANDLING_AVOID_STATUS_CALL: true });
});
afterAll(() => sandbox.close());

const sentPaths = async () => (await sandbox.log()).map(({ path }) => path);
const plan = (method: string, path: string, body: object) => sandbox.plan({ method, path, body });

const update = { update_profile_mode: 'UPDATE' };
const cardPage = (sheet: string) => ({
  success_url: expect.stringMatching(/^https:/),
  failure_url: expect.stringMatching(/^https:/),
  style_sheet_url: expect.stringContaining(sheet),
  renter_first_name: 'Ann',
  renter_last_name: 'Lee',
});
const phone = { country_code: '44', phone_number: '1' };
const search = { location_pairs: [], pickup_time: '2026-05-01T12:00', return_time: '2026-05-02T12:00' };

test.each<[string, () => Promise<unknown>, object]>([
  [
    'e-mail address and phones only together',
    () => profile.updateDriverInfo({ email: 'a@b.example' }),
    { path: 'profile/modify', body: { contact: null, additional_info: update } },
  ],
  [
    'the mode of a changed payment',
    () => payment.updatePayment({ alias: 'Mine' }),
    { body: { payment: { payment_method: { alias: 'Mine' } }, additional_info: update } },
  ],
  ['a new member of a known customer', () => profile.cloneProfile({}), { path: 'profile/clone/KP' }],
  [
    'a new card for the profile',
    () => payment.startPaymentMethodSession('Ann', 'Lee'),
    { path: 'profile/cardSubmissionSession', body: cardPage('ibmHostedWalletAddPayment') },
  ],
  [
    'the code of a saved card',
    () => payment.startReservationPaymentMethodSession('CVV', '7', 'Ann', 'Lee'),
    {
      path: 'reservations/cardSubmissionSession',
      body: { ...cardPage('ibmHostedCVVPage'), payment_instrument_id: '7' },
    },
  ],
  [
    'a card that the booking adds to the profile',
    () => payment.startReservationPaymentMethodSession('ADD_TO_PROFILE', undefined, 'Ann', 'Lee'),
    { path: 'profile/cardSubmissionSession' },
  ],
  ['all upcoming trips', () => trips.fetchAuthUpcomingReservations(), { path: 'trips/upcoming', query: {} }],
  [
    'help in a given country',
    () => content.fetchSupportContact(false, 'CA'),
    { path: expect.stringMatching(/\/CA$/) },
  ],
  [
    'branches around a place',
    () => booking.searchLocationByCoordinates({ latitude: 40.7, longitude: -74, pickupDate: '' }),
    { path: 'spatial/40.7/-74', query: { dto: 'true', radius: '24' } },
  ],
  [
    'cars of all classes',
    () => booking.getVehicleClassAvailability(search),
    { body: { ...search, car_classes: [], check_if_no_vehicles_available: false } },
  ],
  [
    'a link, with the proof of a person beside the names',
    () => booking.searchByPhone({ first_name: 'Ann', last_name: 'Lee', phone }),
    { body: { first_name: 'Ann', last_name: 'Lee', phone, verification: { process: 'SendDeepLink' } } },
  ],
  [
    'the return of the rental in the session',
    () => booking.confirmReturn('1', true, true, false),
    { path: 'rentalTicket/confirm' },
  ],
  [
    'the time of the pick-up',
    () => checkIn.commitCheckInReservationDetails('2026-05-01T12:00'),
    { path: 'ticket/details/confirm', body: { pickup_time: '2026-05-01T12:00' } },
  ],
  ['the time that the ticket has', () => checkIn.commitCheckInReservationDetails(''), { body: {} }],
  [
    'the card that the ticket has',
    () => checkIn.paymentConfirm(''),
    { path: 'ticket/payment/confirm', body: {} },
  ],
  [
    'a card for the check-in',
    () => checkIn.checkInPaymentInitiate('Ann', 'Lee'),
    { path: 'ticket/payment/initiate', body: cardPage('ibmHostedWalletCheckInAddPayment') },
  ],
  ['the end of a step', () => checkIn.submitExtras(), { path: 'ticket/extras/equipment/submit', body: {} }],
  ['an upgrade', () => checkIn.upgradeCarClassCheckIn(), { path: 'ticket/upgradeCarClass', body: {} }],
])('The server is asked for %s', async (_, call, sent) => {
  for (const method of ['GET', 'POST']) await plan(method, '*', { session: {} });
  await call();
  expect(await sandbox.log()).toMatchObject([sent]);
});

describe('Loading a booking', () => {
  const reservation = { confirmation_number: '9', driver_info: { first_name: 'Ann' } };
  const query = { confirmationNumber: '9', firstName: 'A', lastName: 'L' };

  test.each([
    [false, ['reservations/retrieve']],
    [true, ['reservations/retrieve', 'ticket/retrieve']],
  ])('loads its ticket too when it is checked in: %s', async (universal_check_in_complete, calls) => {
    const checkedIn = { ...reservation, frictionless_data: { universal_check_in_complete } };
    await plan('GET', calls[0]!, { session: { prax: { reservation: checkedIn } } });
    await plan('GET', 'ticket/retrieve', {});
    await booking.retrieveReservation(query);
    expect(await sentPaths()).toEqual(calls);
    if (universal_check_in_complete) {
      const [, ticket] = await sandbox.log();
      expect(ticket?.query).toEqual({ confirmation_number: '9', first_name: 'Ann', last_name: '' });
    }
  });
});

describe('Choosing a vehicle class', () => {
  const select = 'reservations/selectCarClass';
  const upgrades = 'reservations/upgrade/rates';
  const extras = 'reservations/extras/update';
  const upgradable = { session: { prax: { reservation: { upgrade_vehicle_possible: true } } } };

  test('stands also when the extras are refused', async () => {
    await plan('POST', select, upgradable);
    await plan('GET', upgrades, {});
    await plan('POST', extras, { messages: [{ code: 'NO', message: 'No', priority: 'ERROR' }] });
    await booking.selectVehicleAndUpdateRes({ code: 'ECAR' });
    expect(await sentPaths()).toEqual([select, upgrades, extras]);
    expect(errorLog.mock.calls.map(line => line[2])).toContain('Extras update error: ');
  });

  test('sends no extras when told so, and stops at a refusal', async () => {
    await plan('POST', select, {});
    await booking.selectVehicleAndUpdateRes({ code: 'ECAR' }, false);
    expect(await sentPaths()).toEqual([select]);
    await plan('POST', select, { messages: [{ code: 'NO', message: 'No', priority: 'ERROR' }] });
    await expect(booking.selectVehicleAndUpdateRes({ code: 'ECAR' })).rejects.toMatchObject({ code: 'NO' });
    expect(await sentPaths()).toEqual([select, select]);
    expect(globalState().getIn(key('app.modal'))).toBe('');
  });
});

test('Who has changed the profile sees what the server holds, also after an empty answer', async () => {
  const held = { profile: { basic_profile: { first_name: 'Ann' } } };
  await plan('POST', 'profile/modify', {});
  await plan('GET', 'profile', { session: { tovo: { logged_in: true }, prax: { profile: held } } });
  await profile.updateDriverLicenseInfo({ licenseNumber: 'NEW' });
  expect(getMemberFirstName(globalState())).toBe('Ann');
});

test('A sign-in cancels what was asked about the session before', async () => {
  await sandbox.plan({ method: 'GET', path: 'session/current', delayMs: 5000 });
  const answer = session.getCurrentSession();
  await plan('POST', 'profile/login', {});
  await session.loginService({ username: 'K1', password: 'secret', remember_credentials: false });
  expect(await answer).toMatchObject({ messages: [{ code: 'ERR_CANCELED' }] });
});
