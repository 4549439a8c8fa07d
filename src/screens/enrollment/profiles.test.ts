/*
 * Checks that the three-step and the one-page enrollment build matching payloads from one draft,
 * and pins where they differ. A draft becomes form values through `startValues`, and these go to
 * `profileFromPage` or, together with the draft, to `profileFromSteps`. The later tests cover how
 * a driver on file is merged with typed data and which state is proposed. The fixtures are shared
 * and never changed: variants are made by spreading.
 */
import { countries } from '../../../sandbox/data/countries';
import type { EnrollmentDraft } from '@/state/app-ui-state';
import { profileFromPage } from './EnrollmentCombined/profile-payload';
import { driverOnFile, typedDriver } from './EnrollmentStep1/found-driver';
import { profileFromSteps } from './EnrollmentStep3/profile-payload';
import { startValues, type EnrollmentFormValues } from './form/enrollment-form';
import { chooseState } from './form/useEnrollmentFormStep2';

/**
 * The capitals in the email, the phone without a country and the three-letter country codes are
 * there on purpose: the tests expect the first to be lowered and the second to be filled in.
 */
const british: EnrollmentDraft = {
  first_name: 'Ana',
  last_name: 'Ros',
  date_of_birth: '1990-04-03',
  drivers_license: {
    country_code: 'GBR',
    issuing_authority: 'DVLA',
    license_number: 'NEW1',
    license_issue_date: '2020-02-01',
    license_expiration_date: '2030-02-01',
  },
  address: {
    country_code: 'GBR',
    street_addresses: ['1 High Street', ''],
    city: 'York',
    country_subdivision_code: 'YOR',
    postal: 'YO1',
  },
  phones: [{ phone_number: '770' }],
  email: 'Ana@Example.com',
  preference: { email_preference: { special_offers: true } },
  terms_and_conditions: { accept_decline: true },
};
/**
 * Still carries the authority `DVLA` beside the state, so the licence test also shows that the
 * authority is dropped once a state is given.
 */
const american = { ...british.drivers_license, country_code: 'USA', country_subdivision_code: 'NY' };
/**
 * Keeps the post code `YO1` in the draft, so an undefined result proves that it was removed and
 * not merely missing.
 */
const withoutPostalCodes = {
  ...british,
  address: { ...british.address, country_code: 'ARE' },
} as EnrollmentDraft;
const gb = countries.find(({ country_code }) => country_code === 'GB');

// `toMatchObject` allows extra fields in nested objects but compares arrays at full length, so
// exactly one phone may come out.
it('sends the same person from the three steps and from the one page', () => {
  const values = startValues(british, ' secret 1 ');
  const fromPage = profileFromPage(values, countries, gb);
  expect(fromPage).toMatchObject({
    ...british,
    email: 'ana@example.com',
    password: ' secret 1 ',
    phones: [
      { phone_number: '770', dialing_code: '+44', country_code: 'GB', phone_type: 'HOME', priority: 1 },
    ],
    request_origin_channel: 'NONEXPEDITED',
  });
  // The licence is taken out before the comparison because the steps send an empty
  // `country_subdivision_code`, which the page leaves out.
  const { drivers_license, ...fromSteps } = profileFromSteps(british, values, countries, gb);
  expect(fromPage).toMatchObject(fromSteps);
  expect(drivers_license).toEqual({ ...british.drivers_license, country_subdivision_code: '' });
});

it('sends the code of a number once, also when its country was chosen after it had folded', () => {
  // The typed number begins with `+44`, which already travels as `dialing_code`. Those three
  // characters are cut, and `7700900123` is left.
  const values = { ...startValues(british), phoneNumber: '+447700900123' };
  expect(profileFromPage(values, countries, gb).phones?.[0]?.phone_number).toBe('7700900123');
});

it('cleans up what the steps send, and leaves the password and the one page as they were typed', () => {
  const values = startValues({ ...british, first_name: ' Ana  Maria ' }, '  a  1 ');
  // For the steps, outer blanks go and inner runs shrink to one: ` Ana  Maria ` becomes `Ana
  // Maria`. The password keeps its blanks, since changing them would change the secret.
  const draft = typedDriver(values, countries);
  expect(draft.first_name).toBe('Ana Maria');
  expect(profileFromSteps({ ...british, first_name: ' Ana  Maria ' }, values, countries)).toMatchObject({
    first_name: 'Ana Maria',
    password: '  a  1 ',
  });
  expect(profileFromPage(values, countries).first_name).toBe(' Ana  Maria ');
});

// Each row holds a name, the draft, the id of a person on file if there is one, and the expected
// issuer. With an id the country goes out as `US`, without one as `USA`.
it.each<[string, EnrollmentDraft, string | undefined, object]>([
  [
    'an authority for the whole country',
    british,
    undefined,
    { country_code: 'GBR', issuing_authority: 'DVLA' },
  ],
  [
    'a state',
    { ...british, drivers_license: american },
    undefined,
    { country_code: 'USA', country_subdivision_code: 'NY' },
  ],
  [
    'a known person',
    { ...british, drivers_license: american },
    'I-1',
    { country_code: 'US', country_subdivision_code: 'NY' },
  ],
])('names who issued the licence: %s', (_, draft, individualId, expected) => {
  const { drivers_license } = profileFromPage(startValues(draft), countries, gb, individualId);
  const dates = { license_issue_date: '2020-02-01', license_expiration_date: '2030-02-01' };
  // `toEqual` fails on additional defined fields, so an authority next to a state, or an empty
  // state next to an authority, would break this.
  expect(drivers_license).toEqual({ license_number: 'NEW1', ...dates, ...expected });
});

it('leaves the post code out where there is none', () => {
  const values: EnrollmentFormValues = startValues(withoutPostalCodes);
  expect(profileFromPage(values, countries).address?.postal).toBeUndefined();
  expect(profileFromSteps(withoutPostalCodes, values, countries).address?.postal).toBeUndefined();
});

it('takes from the form what is not on file', () => {
  const basic_profile = { first_name: 'Anna', last_name: 'Ross' };
  const profile = { individual_id: 'I-1', basic_profile };
  // Without a licence on file the typed one is used whole, while the names on file win over `Ana
  // Ros`.
  expect(driverOnFile({ profile }, british)).toMatchObject({
    ...basic_profile,
    drivers_license: british.drivers_license,
  });
  const license_profile = {
    country_code: 'GB',
    license_number: 'NEW1',
    birth_date: '1991-01-01',
    expired: false,
    do_not_rent_indicator: false,
  };
  // Merging goes field by field: the birth date on file beats 1990-04-03, but the file has no
  // expiration date, so the typed 2030-02-01 fills the gap.
  expect(driverOnFile({ profile, license_profile }, british)).toMatchObject({
    date_of_birth: '1991-01-01',
    drivers_license: { country_code: 'GB', license_expiration_date: '2030-02-01' },
  });
});

// Places are tried in order, address before licence. In the second row `TX` belongs to GB and is
// passed over for `NY`; in the third `YOR` is not among the states. When no place fits, the first
// state, `AL`, is taken.
it.each([
  ['that of the address', 'US', [{ country_code: 'USA', country_subdivision_code: 'TX' }, american], 'TX'],
  ['that of the licence', 'US', [{ country_code: 'GB', country_subdivision_code: 'TX' }, american], 'NY'],
  [
    'one that the country has',
    'US',
    [{ country_code: 'US', country_subdivision_code: 'YOR' }, american],
    'NY',
  ],
  ['the first one in another country', 'CA', [american], 'AL'],
  ['the first one when nothing is known', 'US', [undefined, {}], 'AL'],
])('proposes a state: %s', (_, code, places, expected) => {
  const states = ['AL', 'NY', 'TX'].map(value => ({ value, label: value }));
  // Countries are looked up by two letters while places may say `USA`, so the choice has to match
  // both spellings.
  const country = countries.find(({ country_code }) => country_code === code);
  expect(chooseState(states, country, places)?.value).toBe(expected);
});
