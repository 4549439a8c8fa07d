/** @jest-environment node */
import { STATE } from '../../constants';
import type { NuviSession, ReplacementExtra } from '../../records';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import { setNuviState } from '../nuvi-state';
import { selectCarClass } from './car-class';
import { nuviReplacementActions } from './index';

const { driver, extras, followUp, hydrateUiReplacementState, location, payment, pickupDate } =
  nuviReplacementActions;
/**
 * `PATH` is the root of the whole replacement flow, so `entered` below sees every step at once.
 */
const { PAYMENT, EXTRAS, FOLLOW_UP, PATH } = STATE.UI.REPLACEMENT;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

beforeAll(async () => {
  sandbox = await startSandbox();
});
// Each test gets an empty store and a reset sandbox, so the logged requests it compares are its
// own.
beforeEach(() => {
  sandbox.reset();
  store = makeStore();
});
afterAll(() => sandbox.close());

/**
 * A function rather than a value, because the store is replaced before each test and changes with
 * each dispatch.
 */
const entered = () => readPlain(store.getState(), PATH);
const card = () => readPlain(store.getState(), PAYMENT.CONFIRM.PATH);
/**
 * Passes a partial session through a cast, so a test names just the members it is about. `prax`
 * sits beside `replacement` in that session.
 */
const fill = (replacement: NuviSession['replacement'], prax?: object) =>
  store.dispatch(hydrateUiReplacementState({ actionSession: { replacement, prax } as NuviSession }));

/**
 * The loyalty data makes the renter a member, which decides whether the licence is also used for
 * the driver search.
 */
const loyalty_data = { loyalty_code: 'KP' };
const driver_info = {
  profile: { basic_profile: { loyalty_data } },
  license_profile: { country_code: 'US', license_number: 'A1', birth_date: '1990-01-31' },
};

test('fills the flow from the session and sends each step', async () => {
  // One planned answer for each of the seven steps sent below.
  await sandbox.plan({ method: 'POST', path: 'replacement/*', body: {}, times: 7 });
  const countries = [{ country_code: 'US', country_iso3_code: 'USA', country_name: 'United States' }];
  // With this list in the store, the licence country 'US' is sent as 'USA' when the driver is
  // confirmed, while the search still sends 'US'.
  store.dispatch(setNuviState<unknown>(STATE.TOVO.LOCATION.COUNTRIES, { countries }));
  fill({
    driver_info,
    follow_up_type: 'CALL',
    follow_up_date: '2030-05-02',
    ticket: {
      pickup_delivery_address: { city: 'Northport', street_addresses: ['1 Quay', 'Flat 2'] },
      pickup_time: '2030-05-01T10:00',
      pickup_location: { id: '1001' },
      car_class_details: { code: 'ECAR' },
      driver_info: { payment_profile: { payment_methods: [{ payment_reference_id: 'P1' }] } },
    },
  });
  // Only the time half changes: 2030-05-01T10:00 becomes 2030-05-01T12:30, which the pick-up
  // request below must show.
  store.dispatch(pickupDate.pickupTimeState.set('time', { timestamp: '12:30' }));
  // The branch is checked in the store because none of the requests below contains it.
  expect(entered()?.pickup_location).toEqual({ id: '1001' });

  await store.dispatch(driver.searchByDriverLicense());
  await store.dispatch(driver.driverConfirm());
  await store.dispatch(pickupDate.submit());
  await store.dispatch(location.pickupLocationPickupDeliveryAddress());
  await store.dispatch(followUp.submitFollowUpDateConfirm());
  await store.dispatch(selectCarClass());
  await store.dispatch(payment.paymentConfirm());

  // The comparison covers order, paths and full bodies. Form fields that the session did not give
  // are sent as null, not left out, as with `issuing_authority` in the search.
  expect((await sandbox.log()).map(({ path, body }) => [path, body])).toEqual([
    [
      'replacement/driver/searchByDriverLicense',
      { country: 'US', country_subdivision: null, issuing_authority: null, driver_license_number: 'A1' },
    ],
    [
      'replacement/driver/confirm',
      {
        email: null,
        phones: [null],
        address: {
          postal: null,
          city: null,
          country_subdivision_code: null,
          country_code: null,
          street_addresses: [null, null],
        },
        drivers_license: {
          country_code: 'USA',
          country_subdivision_code: null,
          license_number: 'A1',
          date_of_birth: '1990-01-31',
          license_expiration_date: null,
          license_issue_date: null,
        },
        sdk_hard_fail: null,
      },
    ],
    ['replacement/pickupDate', { pickup_time: '2030-05-01T12:30' }],
    [
      'replacement/pickupLocation',
      {
        pickup_delivery_address: {
          country_code: null,
          country_subdivision_code: null,
          city: 'Northport',
          postal: null,
          street_addresses: ['1 Quay', 'Flat 2'],
        },
      },
    ],
    ['replacement/followUpDate/confirm', { follow_up_type: 'CALL', follow_up_date: '2030-05-02' }],
    // A text in JSON.
    ['replacement/selectCarClass', '"ECAR"'],
    ['replacement/payment/confirm', { payment_reference_id: 'P1' }],
  ]);
});

test('a poorer session keeps what it does not know and mixes nothing', () => {
  // Months count from 0, so this is 1 May 2030 at 18:00. Neither session has a pick-up time, and
  // the default worked out from this clock is noon of the next day, 2030-05-02T12:00.
  jest.useFakeTimers({ now: new Date(2030, 4, 1, 18) });
  // The first fill leaves values in each step, so that the second one has something to keep, to
  // replace or to blank.
  fill({
    driver_info,
    ticket: {
      pickup_delivery_address: { city: 'Northport', postal: 'N1' },
      car_class_details: { code: 'ECAR', vehicle_rates: [{ extras: { equipment: [{ code: 'GPS' }] } }] },
    },
  });
  // No member: the licence is not for searching.
  fill({
    driver_info: { license_profile: { license_number: 'B2' } },
    ticket: { pickup_delivery_address: { city: 'Southport' } },
  });
  // Restored before the expectations, so that a failing one does not leave the fake clock to later
  // tests.
  jest.useRealTimers();

  // The search keeps 'A1', since the second session gives it nothing. The steps it does know are
  // replaced whole: licence 'B2' has no birth date left from 'A1', and 'Southport' has no postal
  // code left from 'Northport'. The car class stays because the second ticket has none.
  expect(entered()).toMatchObject({
    driver: {
      searchByDriverLicense: { driver_license_number: 'A1' },
      confirm: { drivers_license: { license_number: 'B2', date_of_birth: null } },
    },
    location: { submit: { pickup_delivery_address: { city: 'Southport', postal: null } } },
    pickupDate: { pickup_time: '2030-05-02T12:00' },
    selectCarClass: { charged_car_class: 'ECAR' },
  });
  // The extras do not stay: a session without vehicle rates gives an empty object, which replaces
  // the 'GPS' of the first fill. An exact comparison is needed, as a partial one would accept
  // leftovers.
  expect(entered()?.extras).toEqual({});
});

test('a member with an expired licence confirms the own profile', () => {
  const profile = { contact_profile: { email: 'alice@example.com' } };
  // The licence of `driver_info` is present, yet the update flag keeps its number out of the
  // confirmation, and the email comes from the profile beside the replacement.
  fill({ driver_info, expiration_date_update_required: true }, { profile });
  expect(entered()?.driver.confirm).toMatchObject({
    email: 'alice@example.com',
    drivers_license: { license_number: null },
  });
});

test('a form written whole skips empty fields, one field takes any value', () => {
  const { set, unset } = payment.paymentConfirmState;
  store.dispatch(set(null, { card_type: 'VISA', preferred: true, sequence: 1 }));
  // The empty text and false are skipped, so 'VISA' and true stay from the write before; only the
  // sequence changes, from 1 to 2.
  store.dispatch(set(null, { card_type: '', preferred: false, sequence: 2 }));
  expect(card()).toEqual({ card_type: 'VISA', preferred: true, sequence: 2 });
  // Set by its name, the same false is stored. Unsetting then leaves null under the key instead of
  // removing it.
  store.dispatch(set('preferred', false));
  store.dispatch(unset('card_type'));
  expect(card()).toEqual({ card_type: null, preferred: false, sequence: 2 });
});

describe('the card', () => {
  // There is no `last_four` here, so the expected '1111' can only come from the masked number.
  const stored = { payment_methods: [{ payment_reference_id: 'P1', masked_number: '1111' }] };

  test.each([
    ['just entered', { payment_reference_id: 'P2', last_four: '2222' }, ['P2', '2222']],
    ['stored, when none was entered', {}, ['P1', '1111']],
  ])('is the one %s', (_, payment_detail, expected) => {
    // In the second case the entered detail is an empty object, which has to count as no card and
    // give way to 'P1'.
    fill({ payment_response: { payment_detail }, ticket: { driver_info: { payment_profile: stored } } });
    expect([card()?.payment_reference_id, card()?.last_four]).toEqual(expected);
  });

  test('is replaced by the recorded one, unless the server refuses', async () => {
    const path = 'replacement/payment/recordPaymentTransaction';
    // The refusal carries a card on purpose: 'P9' must not reach the form although it is in the
    // answer.
    const refused = {
      messages: [{ code: 'X', message: 'No', priority: 'ERROR' }],
      payment_detail: { payment_reference_id: 'P9' },
    };
    const recorded = { payment_detail: { payment_reference_id: 'P2' } };
    // The session id in this answer is what both recordings below send as 'S1', without the test
    // passing it on.
    await sandbox.plan({
      method: 'POST',
      path: 'replacement/payment/initiate',
      body: { submission_context_data: { session_id: 'S1' } },
    });
    // A card type set beforehand shows both outcomes: it survives the refusal and is blanked by
    // the success.
    store.dispatch(payment.paymentConfirmState.set('card_type', 'VISA'));
    await store.dispatch(payment.paymentInitiate({ a: 1 }));

    await sandbox.plan({ method: 'POST', path, body: refused });
    expect(await store.dispatch(payment.paymentRecordPaymentTransaction())).toEqual(refused);
    // An exact comparison, so that no other field of the refused card can slip in unnoticed.
    expect(card()).toEqual({ card_type: 'VISA' });

    await sandbox.plan({ method: 'POST', path, body: recorded });
    expect(await store.dispatch(payment.paymentRecordPaymentTransaction())).toEqual(recorded);
    // The recorded card names only its reference, and filling the form with it turns 'VISA' into
    // null instead of mixing two cards.
    expect(card()).toMatchObject({ card_type: null, payment_reference_id: 'P2' });
    expect((await sandbox.log()).map(({ body }) => body)).toEqual([
      { a: 1 },
      { session_id: 'S1' },
      { session_id: 'S1' },
    ]);
  });
});

test('a cleared follow-up is sent as null, a deleted one is not', async () => {
  await sandbox.plan({ method: 'POST', path: 'replacement/*', body: {}, times: 3 });
  const { state, submitFollowUpDateConfirm } = followUp;
  // Sent before anything is entered, which the log shows as an empty body.
  await store.dispatch(submitFollowUpDateConfirm());
  store.dispatch(state.set(null, { follow_up_type: 'CALL', follow_up_date: '2030-05-02' }));
  store.dispatch(state.unset('follow_up_date'));
  // Without a name this deletes nothing; the body sent next still has the type and the null date.
  store.dispatch(state.delete());
  await store.dispatch(submitFollowUpDateConfirm());
  // Now the key itself goes, where `unset` had left null.
  store.dispatch(state.delete('follow_up_date'));
  expect(readPlain(store.getState(), FOLLOW_UP.PATH)).toEqual({ follow_up_type: 'CALL' });
  expect((await sandbox.log()).map(({ body }) => body)).toEqual([
    {},
    { follow_up_type: 'CALL', follow_up_date: null },
  ]);
});

describe('extras', () => {
  // Leaving out the maximum gives an extra without a limit.
  const gps = (selected_quantity: number, max_quantity?: number) => ({
    code: 'GPS',
    selected_quantity,
    max_quantity,
  });
  const quantities = (path = EXTRAS.EQUIPMENT) =>
    readPlain(store.getState(), path)?.map(({ code, selected_quantity }) => [code, selected_quantity]);

  test.each<[string, ReplacementExtra, 'add' | 'remove', number]>([
    ['one more', gps(1, 2), 'add', 2],
    ['no more than there may be', gps(2, 2), 'add', 2],
    ['as many as wanted without a limit', gps(2), 'add', 3],
    ['one less', gps(2, 2), 'remove', 1],
    ['not less than none', gps(0, 2), 'remove', 0],
  ])('%s', (_, extra, action, expected) => {
    // 'GPS' is stored twice, with 1 and 0, to show that every entry with the code gets the same
    // new quantity. That quantity is counted from the extra in the table: 2 with 'remove' gives 1
    // in both places. 'SEAT' stays without a quantity.
    store.dispatch(extras.state.set(null, { equipment: [gps(1), { code: 'SEAT' }, gps(0)] }));
    store.dispatch(extras.state.set('extras', { extra, action }));
    expect(quantities()).toEqual([
      ['GPS', expected],
      ['SEAT', undefined],
      ['GPS', expected],
    ]);
  });

  test('keep the decisions of the renter when the server sends them anew', async () => {
    await sandbox.plan({ method: 'POST', path: 'replacement/*', body: {}, times: 2 });
    // Offers come with quantity 0 and no action, so an action found after the second offer must
    // have been carried over from the store. `total` stands for the members that pass through
    // unchanged.
    const offer = (codes: string[]) => ({
      insurance: codes.map(code => ({ code, selected_quantity: 0 })),
      total: codes.length,
    });
    const { set, unset } = extras.state;
    store.dispatch(set(null, offer(['CDW', 'PAI', 'OLD'])));
    // The code alone is enough, since stored entries are matched by it and the quantity follows
    // from the action.
    store.dispatch(set('protections', { extra: { code: 'CDW' }, action: 'ACCEPT' }));
    store.dispatch(set('protections', { extra: { code: 'PAI' }, action: 'DECLINE' }));
    expect(quantities(EXTRAS.INSURANCE)).toEqual([
      ['CDW', 1],
      ['PAI', 0],
      ['OLD', 0],
    ]);

    // The second offer swaps the order, drops 'OLD' and adds 'NEW', so matching by position would
    // give wrong answers. 'CDW' keeps 'ACCEPT' but takes the offered quantity 0 in place of its
    // earlier 1.
    store.dispatch(set(null, offer(['PAI', 'CDW', 'NEW'])));
    expect(readPlain(store.getState(), EXTRAS.PATH)).toEqual({
      insurance: [
        { code: 'PAI', selected_quantity: 0, action: 'DECLINE' },
        { code: 'CDW', selected_quantity: 0, action: 'ACCEPT' },
        { code: 'NEW', selected_quantity: 0 },
      ],
      total: 3,
    });

    await store.dispatch(extras.submitProtections());
    // Leaves an empty list, so the request below still has an `extras` array.
    store.dispatch(unset('extras'));
    await store.dispatch(extras.submitExtras());
    const quantity = 0;
    // Both paths get their list under `extras`, and the actions are not part of what is sent.
    expect((await sandbox.log()).map(({ path, body }) => [path, body])).toEqual([
      [
        'replacement/protections',
        {
          extras: [
            { code: 'PAI', quantity },
            { code: 'CDW', quantity },
            { code: 'NEW', quantity },
          ],
        },
      ],
      ['replacement/extras', { extras: [] }],
    ]);
  });
});
