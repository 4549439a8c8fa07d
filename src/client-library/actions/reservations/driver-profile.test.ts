/** @jest-environment node */
import { STATE } from '../../constants';
import type { Phone } from '../../records';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import type { DriverSource } from './driver-profile';
import {
  driverProfileModify,
  driverProfileState,
  searchProfileByDriverLicense,
  searchRenterByMembership,
} from './driver-profile';

const { set, unset } = driverProfileState;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

beforeAll(async () => {
  sandbox = await startSandbox();
});
// Fresh for each test, so a driver or planned answer from one can't reach the next.
beforeEach(() => {
  sandbox.reset();
  store = makeStore();
});
afterAll(() => sandbox.close());

const driver = () => readPlain(store.getState(), STATE.UI.RESERVATIONS.DRIVER_PROFILE);

/**
 * The cleared driver: the three inner records exist but are empty, and the names are absent.
 */
const EMPTY = { contact: {}, address: {}, drivers_license: {} };
const phone = (phone_number: string): Phone => ({ phone_number, phone_type: 'MOBILE' });

/**
 * Has the server's layout, with an empty email and an empty phone list to show how differently the
 * two are treated. The cast is there because the profile is incomplete.
 */
const PROFILE = {
  profile: { individual_id: '1', basic_profile: { first_name: 'Alice', last_name: 'Example' } },
  contact_profile: { email: '', phones: [] },
  address_profile: { city: 'Northport', country_code: 'GB', street_addresses: ['1 Main Road'] },
  license_profile: { license_number: 'L1', country_code: 'GB' },
} as unknown as DriverSource;
/**
 * `PROFILE` as it is stored: the empty email is gone, since an empty string is falsy, while the
 * empty phone list is truthy and stays.
 */
const ALICE = {
  first_name: 'Alice',
  last_name: 'Example',
  contact: { phones: [] },
  address: { city: 'Northport', country_code: 'GB', street_addresses: ['1 Main Road'] },
  drivers_license: { license_number: 'L1', country_code: 'GB' },
};

test('keeps single members in their places', () => {
  // Keeps the expected warnings out of the output and counts them.
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  store.dispatch(set('email', { email: 'a@example.com' }));
  // The country exists in the address and in the licence, so the name carries the place while the
  // value keeps its bare key.
  store.dispatch(set('address.country_code', { country_code: 'GB' }));
  store.dispatch(set('drivers_license.country_code', { country_code: 'US' }));
  store.dispatch(set('license_number', { license_number: 'L1' }));
  store.dispatch(unset('license_number'));
  const expected = {
    contact: { email: 'a@example.com' },
    address: { country_code: 'GB' },
    drivers_license: { country_code: 'US' },
  };
  expect(driver()).toEqual(expected);

  // Neither can be set: a bare `country_code` doesn't say which place is meant, and `contact` can
  // just be cleared. The casts get them past the type checker; at run time each gives one warning
  // and no change.
  store.dispatch(set('country_code' as 'city', {}));
  store.dispatch(set('contact' as 'city', {}));
  expect(driver()).toEqual(expected);
  expect(warn).toHaveBeenCalledTimes(2);
  warn.mockRestore();

  // Clearing a group leaves an empty record in its place and doesn't touch the other groups.
  store.dispatch(unset('contact'));
  expect(driver()).toEqual({ ...expected, contact: {} });
  store.dispatch(unset());
  expect(driver()).toEqual(EMPTY);
});

// Phone 2 is given after phone 1 and stands before it. The first address line has no list to join,
// so it makes one. Unsetting the phones removes the key from `contact`, which stays as an empty
// record.
test('puts a phone or an address line in front, and replaces the list by a list', () => {
  store.dispatch(set('phones', { phones: phone('1') }));
  store.dispatch(set('phones', { phones: phone('2') }));
  expect(driver()?.contact?.phones).toEqual([phone('2'), phone('1')]);
  store.dispatch(set('phones', { phones: [phone('3')] }));
  expect(driver()?.contact?.phones).toEqual([phone('3')]);
  store.dispatch(set('street_addresses', { street_addresses: 'Flat 1' }));
  store.dispatch(unset('phones'));
  expect(driver()).toEqual({ ...EMPTY, address: { street_addresses: ['Flat 1'] } });
});

// The email and date of birth set beforehand must vanish, although the profile has nothing to put
// there: the driver is reset before the new values are written. An empty profile must not trigger
// that reset.
test('a profile replaces the driver; one that says nothing changes nothing', () => {
  store.dispatch(set('email', { email: 'other@example.com' }));
  store.dispatch(set('date_of_birth', { date_of_birth: '1990-01-01' }));
  store.dispatch(set(null, PROFILE));
  expect(driver()).toEqual(ALICE);
  store.dispatch(set(null, {}));
  expect(driver()).toEqual(ALICE);
});

describe('looking a renter up', () => {
  // For online check-in the answer has the profile two levels down.
  const inCheckIn = { tovo: { online_check_in_profile: PROFILE } };

  // Each row pairs `is_oci` with the path and the answer's layout that go with it. In both layouts
  // the thunk completes with the bare profile.
  test.each([
    [searchProfileByDriverLicense, 'profile/searchProfileByDriverLicense', false, PROFILE],
    [searchProfileByDriverLicense, 'profile/searchProfileByDriverLicense/oci', true, inCheckIn],
    [searchRenterByMembership, 'profile/searchRenterByMembership/oci', true, inCheckIn],
  ])('%p keeps the profile: %s', async (search, path, is_oci, body) => {
    await sandbox.plan({ method: 'POST', path, body });
    const payload = { last_name: 'Example' };
    expect(await store.dispatch(search({ endpoint: { is_oci }, payload }))).toEqual(PROFILE);
    expect(driver()).toEqual(ALICE);
    expect(await sandbox.log()).toMatchObject([{ path, body: payload }]);
  });

  test('keeps nothing of a refusal, which is then the result', async () => {
    const messages = [{ code: 'X', message: 'Nobody', priority: 'ERROR' as const }];
    const path = 'profile/searchRenterByMembership';
    // The refusal carries a complete profile on purpose, so the empty driver below shows that
    // success is checked before anything is kept.
    await sandbox.plan({ method: 'POST', path, body: { ...PROFILE, messages } });
    expect(await store.dispatch(searchRenterByMembership({}))).toMatchObject({ messages });
    expect(driver()).toEqual(EMPTY);
  });
});

// The first two rows differ in where the answer holds the session, and both replace 'Al' by the
// server's driver. After the refusal the typed name stays.
test.each([
  ['the session itself', { prax: { profile: PROFILE } }, ALICE],
  ['a record with the session', { session: { prax: { profile: PROFILE } } }, ALICE],
  ['a refusal', { messages: [{ code: 'X', message: 'No' }] }, { ...EMPTY, first_name: 'Al' }],
])('sends the driver as a change of the profile, answered by %s', async (_, body, expected) => {
  store.dispatch(set('first_name', { first_name: 'Al' }));
  await sandbox.plan({ method: 'POST', path: 'profile/modify', body });
  // The result is the server's answer itself, not the profile inside it.
  expect(await store.dispatch(driverProfileModify())).toMatchObject(body);
  expect(driver()).toEqual(expected);
  // The body is the driver as it stood before the answer, with its empty inner records.
  expect(await sandbox.log()).toMatchObject([{ body: { ...EMPTY, first_name: 'Al' } }]);
});
