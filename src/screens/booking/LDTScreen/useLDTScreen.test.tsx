/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fakeRouter } from '@/navigation/testing';
import { setNuviState } from '@/client-library/actions/nuvi-state';
import { CONFIG } from '@/client-library/config/config';
import { httpClient } from '@/client-library/request/http-client';
import type { RouteDestination, RouteParams } from '@/foundation/destinations';
import { RENTER_DETAILS_KEY } from '@/foundation/preferences';
import { setStorageBoolean, setStorageString } from '@/foundation/storage';
import {
  clearReservationPickupLocation,
  modifyStart,
  setDriverEmail,
  setDriverFirstName,
  setDriverLastName,
  setResAdditionalInfo,
  setResInitiateContractNumber,
  setReservationInitiateLocation,
  setTravelPurpose,
} from '@/services/booking/reservation';
import { reservationClean } from '@/services/booking/resets';
import {
  composeVehicleClassFilter,
  setActiveVehicleClassFilters,
} from '@/services/booking/vehicle-class-filter';
import { retrieveReservation } from '@/services/calls/booking';
import { getCurrentSession, loginService } from '@/services/calls/session';
import { quietly } from '@/services/request';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { Filters } from '@/state/constants/filters';
import { globalDispatch, globalState } from '@/state/global-store';
import { key, plainAt } from '@/state/selecting';
import { selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import { selectCidAuthPin, selectCommitAdditionalInformation } from '@/state/selectors/commit-state';
import {
  getCarClassCategoriesWithCountry,
  selectLocationActiveCarClassFilters,
} from '@/state/selectors/content';
import { selectContractNumber } from '@/state/selectors/contract';
import { selectDriverProfileInfo } from '@/state/selectors/initiate';
import {
  setCarClassCode,
  setCidAuthPin,
  setIsFromAnotherRes,
  setShouldIncludePromo,
  setShouldIncludeVehicleClass,
} from '@/state/slices/booking';
import { SAMPLE_PASSWORD } from '../../../../sandbox/data/people';
import { usualHeaders } from '../../../../sandbox/testing';
import { fillInTrip, monday, type Trip } from '../testing';
import { useLDTLocationSection } from '../sections/LDTLocationSection/useLDTLocationSection';
import { useLDTScreen } from './useLDTScreen';
import { useVehClassNotAvailableModal } from './useVehClassNotAvailableModal';

/**
 * Jest lifts the jest.mock calls above the imports, and a factory may only name outer variables
 * that begin with `mock`, hence the prefix here and on mockParams. The array is not touched before
 * navigateTo is called, when it has long been filled in.
 */
const mockVisited: RouteDestination[] = [];
/**
 * Read again on each call of useLocalRouteParams, so a test can put in other params and rerender
 * to play a return from another page.
 */
let mockParams = {};
jest.mock('@/navigation/useNativeBackHandler', () => ({ useNativeBackHandler: () => {} }));
// Stands in for the router: a navigation is only written down and no page opens. As setRouteParams
// does nothing, the params stay as a test left them until beforeEach empties them.
jest.mock('@/navigation', () => ({
  navigateTo: (page: RouteDestination) => void mockVisited.push(page),
  useLocalRouteParams: () => mockParams,
  setRouteParams: () => {},
}));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(async () => {
  // The server's data go back first, so that the session fetched next belongs to the fresh
  // sandbox. Only then is the app's own state emptied of the last test's reservation and modal.
  sandbox.reset();
  await getCurrentSession(true);
  reservationClean();
  hideModal();
  // Emptied in place, because the mocked navigateTo pushes to this same array.
  mockVisited.length = 0;
  mockParams = {};
});
afterAll(async () => {
  // What was loaded in the background has had its answer by then.
  await sandbox.log();
  sandbox.close();
});

/** Opens the screen for a trip, with what was typed as promotion or account. */
async function open({ code = '', ...trip }: Trip & { code?: string } = {}) {
  await fillInTrip(trip);
  const drawn = renderHook(useLDTScreen, { wrapper });
  await waitFor(() => expect(shownModal()).toBe(''));
  if (code) act(() => drawn.result.current.setPromoCode(code));
  return drawn;
}

/**
 * An empty string means that no modal is up.
 */
const shownModal = () => selectModalVisible(globalState());
/** Where the user is now: on another page, or before a modal. */
const place = () => mockVisited.at(-1)?.pathname ?? shownModal();
/**
 * Looks into the store at the moment of the call, so it has to be called after the press whose
 * outcome is checked.
 */
const session = () => plainAt(key('nuvi.session.prax.reservation'))(globalState());

/**
 * Puts a renter on the phone under a name that no other test data here use. Where "Gwen" turns up
 * as the driver, the remembered details were taken; where she does not, they were rightly left
 * alone.
 */
function rememberRenter(): void {
  setStorageBoolean('shouldSaveRenterDetails', true);
  setStorageString(
    RENTER_DETAILS_KEY,
    JSON.stringify({ firstName: 'Gwen', lastName: 'Hay', emailAddress: 'gwen@example.com', phone: '123' }),
  );
}

// Each row is one press of Continue on a fresh screen. What a row leaves out is filled in by
// fillInTrip. The last row fixes an order: from 1013, which has no cars, the sold-out message
// comes even though the trip is also one-way.
test.each<[what: string, trip: Trip & { code?: string }, place: string]>([
  ['a trip without a discount', {}, 'vehicleClass'],
  ['a promotion, typed with blanks', { code: ' PROMO1 ' }, 'vehicleClass'],
  ['a code that is none', { code: 'BAD001' }, 'ldtAgeOrPromoCodeErrorModal'],
  ['an account with a PIN', { code: 'PIN001' }, 'cidPinAuthentication'],
  ['an account with questions before prices', { code: 'FIELD1' }, 'contractAdditionalInformation'],
  ['an account with other rates for leisure', { code: 'PURP01' }, 'ldtTravelPurposeModal'],
  ['an account for members', { code: 'LOGIN1' }, 'signIn'],
  ["somebody else's account", { code: 'OTHER1' }, 'accountNotAttachedError'],
  ['a driver who is too young', { age: '18' }, 'ldtAgeOrPromoCodeErrorModal'],
  ['a branch without cars', { from: '1013' }, 'ldtSoldOutLocationModal'],
  ['a one-way trip', { to: '1003' }, 'vehicleClass'],
  ['a one-way trip that is never possible', { to: '1011' }, 'oneWayInvalidCombination'],
  ['a one-way trip for which no car is left', { to: '1012' }, 'oneWayInvalidCombination'],
  ['a one-way trip from a branch without cars', { from: '1013', to: '1001' }, 'ldtSoldOutLocationModal'],
])('%s, %o, leads to %s', async (_, trip, expected) => {
  const { result: screen } = await open(trip);
  await act(() => screen.current.onContinueClicked());
  expect(place()).toBe(expected);
});

// The columns are the age in the profile and the renter_age expected in the reservation. The 18
// chosen as a guest must lose each time: 22 is sent as it is, 29 goes down to 25 and 40 down to
// 30.
test.each([
  [22, 22],
  [29, 25],
  [40, 30],
])('a member of %i who chose 18 before signing in gets the prices for %i', async (age, expected) => {
  const { result: screen } = await open({ age: '18' });
  await loginService({
    username: 'alice@example.com',
    password: SAMPLE_PASSWORD,
    remember_credentials: false,
  });
  // Written over the profile after the login, so that one account can serve for all three ages.
  globalDispatch(setNuviState(key('nuvi.session.prax.profile.profile.basic_profile.age'), age));
  await act(() => screen.current.onContinueClicked());
  expect([place(), session()?.renter_age]).toEqual(['vehicleClass', expected]);
});

test('so does a member whom the app has still to sign in again', async () => {
  // Here the credentials have to be remembered, for they are what the app can sign in with once
  // the session is gone.
  await loginService({
    username: 'alice@example.com',
    password: SAMPLE_PASSWORD,
    remember_credentials: true,
  });
  const { result: screen } = await open({ age: '18' });
  // Ends the session on the server with a bare request, past the app's services. The forced
  // getCurrentSession after it lets the app find out before Continue is pressed, and the press
  // must still end with the member's price, 30, and not with the 18 of the screen.
  await httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}session/invalidate`, {}, { headers: usualHeaders });
  await getCurrentSession(true);
  await act(() => screen.current.onContinueClicked());
  expect([place(), session()?.renter_age]).toEqual(['vehicleClass', 30]);
});

test('a changed reservation keeps its number, its code and its driver, whatever the phone remembers', async () => {
  rememberRenter();
  await retrieveReservation({ confirmationNumber: '70025', firstName: 'Ann', lastName: 'Lee' });
  await modifyStart();
  // Shows the screen and its location section once with the old branch, and waits for the branch's
  // name, before anything is changed. It is unmounted so that only the screen opened below reacts
  // to the new branch.
  const drawn = renderHook(useLDTScreen, { wrapper });
  const section = renderHook(() => useLDTLocationSection(false), { wrapper }).result;
  await waitFor(() => expect(section.current.locationName).toBe('Northport City'));
  drawn.unmount();

  const { result: screen } = await open({ from: '1003' });
  // No code was typed in this test: PROMO1 comes from the retrieved reservation, and its input is
  // open because there is a code to show.
  expect(screen.current).toMatchObject({ isModify: true, promoCode: 'PROMO1', showPromoInput: true });

  await act(() => screen.current.onContinueClicked());
  expect(place()).toBe('vehicleClass');
  expect(session()).toMatchObject({
    confirmation_number: '70025',
    pickup_location: { id: '1003' },
    pickup_time: `${monday.format('YYYY-MM-DD')}T10:00`,
    contract_details: { contract_number: 'PROMO1' },
  });
  // Gwen is on the phone, but a booking that is being changed has a driver already.
  expect(selectDriverProfileInfo(globalState()).first_name).not.toBe('Gwen');
});

test('a guest who is remembered becomes the driver of a new booking, with the answers to its account', async () => {
  rememberRenter();
  const { result: screen } = await open({ code: 'CORP1' });
  // The answer is stored while CORP1 is the contract of the reservation, which is also the code
  // typed. As the two agree, the answer must survive the press; the test with FIELD1 below shows
  // the opposite case.
  setResInitiateContractNumber('CORP1');
  setResAdditionalInfo({ id: '1', value: 'Sales' });
  await act(() => screen.current.onContinueClicked());
  // The stored phone is a bare string, "123", and must arrive as a record with a country and a
  // type.
  expect(selectDriverProfileInfo(globalState())).toMatchObject({
    first_name: 'Gwen',
    phone: { phone_number: '123', country_code: 'GB', phone_type: 'HOME' },
  });
  expect(selectCommitAdditionalInformation(globalState())).toMatchObject([{ id: '1', value: 'Sales' }]);
});

test('another booking keeps the driver that it takes over from the one before', async () => {
  rememberRenter();
  const { result: screen } = await open();
  // Marks the booking as taken over from another. Without this mark the case would be that of the
  // guest above, where the remembered renter becomes the driver.
  setIsFromAnotherRes(true);
  const driver = { first_name: 'Ann', last_name: 'Lee', email_address: 'ann@example.com' };
  setDriverFirstName(driver.first_name);
  setDriverLastName(driver.last_name);
  setDriverEmail(driver.email_address);
  await act(() => screen.current.onContinueClicked());
  expect(selectDriverProfileInfo(globalState())).toMatchObject(driver);
});

// The first row puts another code in place of FIELD1, the second removes it. Both must go straight
// to the vehicles, without the questions, the purpose or the PIN of the old account.
test.each(['PROMO1', ''])('answers to an account do not go along with another code: "%s"', async code => {
  const { result: screen } = await open({ code: 'FIELD1' });
  await act(() => screen.current.onContinueClicked());
  expect(place()).toBe('contractAdditionalInformation');
  setResAdditionalInfo({ id: '1', value: 'P-7' });
  setTravelPurpose('BUSINESS');
  // FIELD1 asks for no PIN; one is set all the same, to see that it is dropped together with the
  // code it was stored under.
  setCidAuthPin('ABC');

  act(() => screen.current.setPromoCode(code));
  await act(() => screen.current.onContinueClicked());
  expect([place(), selectCidAuthPin(globalState())]).toEqual(['vehicleClass', undefined]);
});

test('who had to sign in for a code goes on with it, and keeps it apart from the account in the profile', async () => {
  const { result: screen, rerender } = await open({ code: 'LOGIN1' });
  await act(() => screen.current.onContinueClicked());
  expect(place()).toBe('signIn');

  await act(() =>
    loginService({ username: 'carl@example.com', password: SAMPLE_PASSWORD, remember_credentials: false }),
  );
  // Plays the return from the sign-in page. The key is spelled with a double "l" here because the
  // hook gets its params by that name; the rerender makes it read them.
  mockParams = { successfullSignIn: 'true' };
  rerender(undefined);
  // Nobody presses Continue a second time: the screen goes on by itself after the sign-in, so
  // there is no promise to await and the test has to wait for the page.
  await waitFor(() => expect(place()).toBe('vehicleClass'));
  // CORP1 is the account in the member's profile and LOGIN1 the typed code. Both are known to the
  // screen, but the reservation must go with the typed one.
  expect(screen.current).toMatchObject({ contractNumber: 'CORP1', useCID: false, promoCode: 'LOGIN1' });
  expect(session()).toMatchObject({ contract_details: { contract_number: 'LOGIN1' } });
});

test.each([true, false])(
  'a reservation that is started again brings its class, and its code: %s',
  async isTaken => {
    // All of this is set before the screen opens, as an earlier page would have done. PROMO1 is in
    // the store in both rows, and only setShouldIncludePromo decides whether it is taken along;
    // the class ICAR goes along either way.
    setIsFromAnotherRes(true);
    setShouldIncludePromo(isTaken);
    setShouldIncludeVehicleClass(true);
    setCarClassCode('ICAR');
    setResInitiateContractNumber('PROMO1');
    const { result: screen } = await open();
    const code = isTaken ? 'PROMO1' : '';
    expect(screen.current).toMatchObject({ promoCode: code, showPromoInput: isTaken });
    await act(() => screen.current.onContinueClicked());
    expect(session()?.car_class_details?.code).toBe('ICAR');
    // A reservation without a contract has no number at all, so a missing one is compared as an
    // empty string.
    expect(session()?.contract_details?.contract_number ?? '').toBe(code);
  },
);

test('preferred classes that are sold out can be given up, with or without the code', async () => {
  const { result: screen } = await open({ code: 'PROMO1' });
  const classes = getCarClassCategoriesWithCountry('GB')(globalState());
  composeVehicleClassFilter(Filters.ldtVehicleFilter, classes);
  act(() => setActiveVehicleClassFilters(Filters.ldtVehicleFilter, ['Sold out']));
  expect(screen.current).toMatchObject({ totalSelected: 1, firstFilterName: 'Sold out' });

  await act(() => screen.current.onContinueClicked());
  // The modal asks first and takes nothing away: the code is still typed while it is up.
  expect([place(), screen.current.typedCode]).toEqual(['ldtVehicleClassNotAvailableModal', 'PROMO1']);
  // With a code typed, the second button removes it and tries again. The sold-out class is still
  // chosen, so the same modal comes back, now without a code; the next press of the same button
  // therefore opens the map.
  await act(() => screen.current.handleVehicleModalSecondButton());
  expect([place(), screen.current.typedCode]).toEqual(['ldtVehicleClassNotAvailableModal', '']);
  expect(selectContractNumber(globalState())).toBe('');
  await act(() => screen.current.handleVehicleModalSecondButton());
  expect(place()).toBe('map');

  const { result } = renderHook(useVehClassNotAvailableModal, {
    initialProps: {
      promoCode: '',
      // Looks up screen.current when called, so it runs the handler of the latest render and not
      // one that still knows PROMO1.
      onContinue: () => screen.current.onContinueClicked(),
      onSecondButtonPress: () => {},
    },
  });
  await act(async () => result.current.onNotAvailableClassContinue());
  // The modal's handler does not hand back the promise of onContinue, so the end of the act does
  // not mean that the call is done. Until then place() still gives "map".
  await waitFor(() => expect(place()).toBe('vehicleClass'));
});

// The text "isOneWay" tells which side the map is for, not what kind of trip it is: in the second
// row it is "false" though the trip goes to 7001. That the trip ends elsewhere shows in the pickup
// data, which are absent in the first row only.
test.each([
  { to: '1001', side: 'pickup', title: 'Northport, GB', isOneWay: 'false', hasPickup: false },
  { to: '7001', side: 'pickup', title: 'Northport, GB', isOneWay: 'false', hasPickup: true },
  { to: '7001', side: 'return', title: 'Neustadt, DE', isOneWay: 'true', hasPickup: true },
] as const)(
  'the map opens around the $side branch of a trip to $to, and knows what the trip is',
  async ({ side, to, ...map }) => {
    const { result: screen } = await open({ to });
    composeVehicleClassFilter(
      Filters.ldtVehicleFilter,
      getCarClassCategoriesWithCountry('GB')(globalState()),
    );
    setActiveVehicleClassFilters(Filters.ldtVehicleFilter, ['Luxury']);
    act(() => screen.current.handleNavigateToMap(side));
    const { oneWayPickupLocationData, ...params } = (mockVisited.at(-1)?.params ?? {}) as RouteParams<'map'>;
    expect(params).toMatchObject({ title: map.title, isOneWay: map.isOneWay, type: 'cityOrCountry' });
    expect(oneWayPickupLocationData?.includes('Northport') ?? false).toBe(map.hasPickup);
    // The class chosen on this screen must go along to the filter of the map.
    expect(selectLocationActiveCarClassFilters(globalState())).toEqual(['Luxury']);
  },
);

test('after a call that was lost all is still there, and the next press tries again', async () => {
  const { result: screen } = await open({ code: 'PROMO1' });
  // The planned loss hits one call only, which is why the second press gets through without any
  // change to the sandbox.
  await sandbox.plan({ method: 'POST', path: 'reservations/initiate', drop: true });
  await act(() => screen.current.onContinueClicked());
  await waitFor(() => expect(place()).toBe('networkErrorModal'));
  expect(screen.current.promoCode).toBe('PROMO1');
  await act(() => screen.current.onContinueClicked());
  expect(place()).toBe('vehicleClass');
});

// `happen` runs between opening the screen and the first press, and `presses` is how many it takes
// to reach the vehicles. In the third row the call that ends the change is lost too, so the first
// press must fail and the second succeeds.
test.each<[when: string, happen: () => Promise<unknown>, presses: number]>([
  ['at once', async () => undefined, 1],
  ['after the app was left, and has asked the server', () => getCurrentSession(), 1],
  [
    'once the server can be told',
    () => sandbox.plan({ method: 'POST', path: 'reservations/modify/abort', drop: true }),
    2,
  ],
])('a new trip never takes the place of a booking whose change was begun unheard: %s', async (...row) => {
  const [, happen, presses] = row;
  await retrieveReservation({ confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' });
  // With `apply` the server carries out the request and only its answer is lost: the change of
  // 70001 is open there, while the app was told of a failure.
  await sandbox.plan({ method: 'POST', path: 'reservations/modify/start', drop: true, apply: true });
  await modifyStart(quietly).catch(() => undefined);
  const { result: screen } = await open();
  await happen();
  for (let press = 0; press < presses; press += 1) {
    // Checked before each press, so a row that gets through with fewer presses than it names
    // fails.
    expect(place()).not.toBe('vehicleClass');
    await act(() => screen.current.onContinueClicked());
  }
  expect(place()).toBe('vehicleClass');
  expect(session()).toMatchObject({ pickup_time: monday.format('YYYY-MM-DDT10:00') });
  // A confirmation number here would mean that the new trip had been written into booking 70001.
  expect(session()).not.toHaveProperty('confirmation_number');
});

test('a new trip never takes the place of a booking whose change was given up without a network', async () => {
  await retrieveReservation({ confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' });
  await modifyStart();
  reservationClean();
  const { result: screen } = await open();
  await act(() => screen.current.onContinueClicked());
  expect(place()).toBe('vehicleClass');
  expect(session()).not.toHaveProperty('confirmation_number');
});

// The second column is the typed code. PIN001 would normally lead to the PIN page, but with the
// session gone there is no change left to go on with, so both rows must end at the timeout.
test.each([
  ['begins a new booking', ''],
  ['refuses to begin one', 'PIN001'],
])('a change that has ended with its session only leads home, also when the server %s', async (_, code) => {
  await retrieveReservation({ confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' });
  await modifyStart();
  const { result: screen } = await open({ code });
  await httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}session/invalidate`, {}, { headers: usualHeaders });
  await act(() => screen.current.onContinueClicked());
  await waitFor(() => expect(place()).toBe('sessionTimeout'));
});

test('what is missing of a branch holds nobody up, and comes once the message is closed', async () => {
  await fillInTrip();
  // Empties the store of branch records, so that the screen has to ask for 1001, whose call is
  // then lost.
  act(() => void globalDispatch(setNuviState(key('nuvi.tovo.location.by_id'), {})));
  await sandbox.plan({ method: 'GET', path: 'location/1001', drop: true });
  const { result } = renderHook(useLDTScreen, { wrapper });
  await waitFor(() => expect(shownModal()).toBe('networkErrorModal'));
  // The name is missing but Continue is open: whether a trip is complete depends on the ids and
  // the hours, not on the records of the branches.
  expect(result.current).toMatchObject({ pickupLocationName: '', shouldDisableContinueButton: false });
  act(() => hideModal());
  await waitFor(() => expect(result.current.pickupLocationName).toBe('Northport Airport'));

  act(() => clearReservationPickupLocation());
  expect(result.current.shouldDisableContinueButton).toBe(true);
});

test('a branch of which the server tells nothing is asked for again when the user is back', async () => {
  await setReservationInitiateLocation({ id: '1005' });
  // Unlike a lost call, this one is answered, with a message of the server's own that the modal
  // must show word for word.
  const refusal = { messages: [{ code: 'GONE', message: 'This branch has moved.' }] };
  await sandbox.plan({ method: 'GET', path: 'location/1005', ...refusal });
  const { result, rerender } = renderHook(useLDTScreen, { wrapper });
  await waitFor(() => expect(shownModal()).toBe('defaultError'));
  expect(selectModalText(globalState())).toBe('This branch has moved.');
  expect(result.current.pickupLocationName).toBe('');
  // Leaves the screen and comes back. The refusal was planned for one call, so the request made on
  // return brings the name.
  for (const isFocused of [false, true]) {
    fakeRouter.isFocused = isFocused;
    rerender(undefined);
  }
  await waitFor(() =>
    expect([result.current.pickupLocationName, shownModal()]).toEqual(['Northport Exotics', '']),
  );
});
