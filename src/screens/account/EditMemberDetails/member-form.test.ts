/*
 * Tests the pure functions behind the member details form with made-up countries, regions and a
 * contact. Most cases build a form with `start`, alter it by a spread or by a chain of steps such
 * as a move or a scan, and then look at the faults, the region or the update that result. The
 * tables pair each situation with its outcome, so a rule can be read off by comparing neighbouring
 * rows. Nothing is shared but constants, which the cases copy rather than change.
 */
import type { Country, CountryRegion, Phone } from '@/client-library/records';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import type { ProfileContactInformation } from '@/state/selectors/profile-session';

import {
  asksForPostalCode,
  asksForRegion,
  detailsOnFile,
  fillFrom,
  findFaults,
  moveTo,
  regionOf,
  regionsOf,
  startValues,
  toContactUpdate,
  toLicenseUpdate,
  type MemberDetailsFormValues,
} from './member-form';

const country = (country_code: string, country_content: Partial<Country['country_content']>) =>
  ({ country_code, country_name: `Name of ${country_code}`, country_content }) as Country;
/**
 * The gaps matter as much as the entries. Only US claims regions before a list has come, and AE
 * has no postal code type, so no postal code is asked for or sent there.
 */
const countries = [
  country('US', {
    postal_code_type: 'ZIP',
    license_issue_date: 'UNSUPPORTED',
    enable_country_sub_division: true,
  }),
  country('CA', { postal_code_type: 'CODE', license_issue_date: 'OPTIONAL' }),
  country('GB', {
    postal_code_type: 'CODE',
    license_issue_date: 'MANDATORY',
    issuing_authority_name: 'DVLA',
  }),
  country('MX', { postal_code_type: 'CODE' }),
  country('AE', {}),
];

const list = (...codes: string[]): CountryRegion[] =>
  codes.map(code => ({ country_subdivision_code: code, country_subdivision_name: `Name of ${code}` }));
/**
 * AE is left out on purpose of the lookup, which falls back to an empty list.
 */
const regions: Record<string, CountryRegion[]> = {
  US: list('AL', 'NY'),
  CA: list('AB', 'ON'),
  GB: list('ESX', 'YOR'),
  MX: list('JAL', 'YUC'),
};

/**
 * `more` is spread last and wins, so `phone('', { phone_number: '' })` has no number at all, not
 * even the dots of the mask.
 */
const phone = (last: string, more?: Partial<Phone>): Phone => ({
  phone_number: `•••••${last}`,
  phone_type: 'WORK',
  country_code: 'GB',
  ...more,
});
const contact: ProfileContactInformation = {
  maskedEmail: 'a•••@example.com',
  phones: [phone('0123', { priority: 7 })],
  loyaltyNumber: 'K1',
  license: {},
  paymentMethods: [],
  streetAddress: ['4 Mill Lane', ''],
  city: 'York',
  stateCode: 'YOR',
  stateName: 'York',
  zipCode: 'YO1 7HH',
  countryCode: 'GB',
  specialOffers: false,
};
/**
 * The region `GB` becomes the country of any phone that the contact lacks.
 */
const start = (changes?: Partial<ProfileContactInformation>) => startValues({ ...contact, ...changes }, 'GB');
/**
 * The four fields belong together. Without a move, Mexico's region and postal code are not asked
 * for, yet they still go out with a changed address.
 */
const inMexico = { countryCode: 'MX', stateCode: 'JAL', stateName: 'Jalisco', zipCode: '44100' };

it.each<[string, string[], Partial<MemberDetailsFormValues>]>([
  ['nothing changed', [], {}],
  ['no address', ['email'], { email: '' }],
  ['a mask that was half changed', ['email'], { email: 'al•••@example.com' }],
  [
    'the address that the server refused',
    ['email'],
    {
      email: 'al@example.com',
      refusedEmail: { email: 'al@example.com', reason: 'invalid_email_inline_error' },
    },
  ],
  [
    'another one after that',
    [],
    {
      email: 'ali@example.com',
      refusedEmail: { email: 'al@example.com', reason: 'invalid_email_inline_error' },
    },
  ],
  ['no preferred phone', ['preferredPhone'], { preferredPhone: phone('', { phone_number: '' }) }],
  ['half a second phone', ['alternatePhone'], { alternatePhone: phone('', { phone_number: '0770' }) }],
  ['a street of blanks', ['streetAddress1'], { streetAddress1: ' ', streetAddress2: '' }],
  ['no city and no postal code', ['city', 'zipCode'], { city: '', zipCode: '' }],
  ['a country that nobody knows', ['countryCode'], { countryCode: '' }],
  ['a country without postal codes', [], { countryCode: 'AE', hasMoved: true, zipCode: '' }],
  ['a country that keeps the one on file', [], { countryCode: 'MX', zipCode: '' }],
  ['a move there', ['zipCode'], { countryCode: 'MX', hasMoved: true, zipCode: '' }],
])('with %s, wrong are %j', (_, wrong, changes) => {
  // Keys come in the order in which `findFaults` sets them, so the expected names must follow it:
  // city before postal code. No region list is passed, and GB does not claim to have regions, so
  // none is missed.
  const faults = findFaults({ ...start(), ...changes }, countries, start().email);
  expect(Object.keys(faults)).toEqual(wrong);
});

/**
 * Takes the licence first and the form later, so that scans and moves fit into one list of steps.
 */
const scan = (licence: ParsedBarCode) => (form: MemberDetailsFormValues) =>
  fillFrom(licence, form, countries);
const move = (code: string) => (form: MemberDetailsFormValues) => moveTo(code, form);
type Step = (form: MemberDetailsFormValues) => MemberDetailsFormValues;

// An undefined list means that the regions are still unknown, an empty one that there are none.
// After a move to US the first is a fault and the second is not. The last row has an empty code on
// file, which is accepted, unlike a region left open by a move.
it.each<[string, string[], onFile: Partial<ProfileContactInformation>, Step[], CountryRegion[] | undefined]>([
  ['moves before the list of states has come', ['region'], {}, [move('US')], undefined],
  ['moves afterwards', [], {}, [move('US')], regions.US],
  ['moves to where the server knows none', [], {}, [move('US')], []],
  [
    'scans a state that there is not',
    ['region'],
    {},
    [scan({ issuingCountry: 'US', addressState: 'ZZ' })],
    regions.US,
  ],
  ['has never had to name a state', [], { countryCode: 'US', stateCode: undefined }, [], regions.US],
])('who %s lacks %j', (_, lacking, onFile, steps, list) => {
  const form = steps.reduce((last, step) => step(last), start(onFile));
  // A move empties the postal code, and US asks for one. Filling it in leaves the region as the
  // only possible fault.
  const faults = findFaults({ ...form, zipCode: '99801' }, countries, form.email, list);
  expect(Object.keys(faults)).toEqual(lacking);
});

it('asks a member who shares an address for another one', () => {
  // The form starts with an empty address that is already marked as refused, so leaving it
  // untouched gives the duplicate fault.
  const form = start({ shouldUpdateEmail: true });
  expect(findFaults(form, countries, form.email)).toEqual({ email: 'duplicate_email_inline_error' });
  // Neither is the masked old one taken.
  const old = { ...form, email: 'a•••@example.com' };
  // `form.email` is empty here, so the mask has no address on file to match.
  expect(findFaults(old, countries, form.email)).toEqual({ email: 'invalid_email_inline_error' });
});

// Coming back does not restore the old region: GB to US to GB ends at ESX, the first of the list,
// not at YOR. A scanned code shows as it is until the list has come; then NY gets its name, while
// ZZ is not found and shows nothing.
it.each<[string, Partial<ProfileContactInformation>, Step[], before: string, after: string, fields: string]>([
  ['stays', {}, [], 'York', 'York', 'region, code'],
  ['chooses the same country', {}, [move('GB')], 'York', 'York', 'region, code'],
  ['moves', {}, [move('US')], '', 'Name of AL', 'region, code'],
  ['moves and comes back', {}, [move('US'), move('GB')], '', 'Name of ESX', 'region, code'],
  ['moves to where there are none', {}, [move('AE')], '', '', 'region'],
  ['stays in Mexico', inMexico, [], 'Jalisco', 'Jalisco', ''],
  ['moves to Mexico', {}, [move('MX')], '', 'Name of JAL', 'region, code'],
  ['has no region on file', { stateCode: undefined, stateName: undefined }, [], '', '', 'region, code'],
  ['scans', {}, [scan({ issuingCountry: 'US', addressState: 'NY' })], 'NY', 'Name of NY', 'region, code'],
  ['scans rubbish', {}, [scan({ issuingCountry: 'CA', addressState: 'ZZ' })], 'ZZ', '', 'region, code'],
  ['scans no region', {}, [scan({ issuingCountry: 'CA' })], '', 'Name of AB', 'region, code'],
  [
    'scans and moves',
    {},
    [scan({ issuingCountry: 'US', addressState: 'NY' }), move('CA')],
    '',
    'Name of AB',
    'region, code',
  ],
])(
  'who %s has the right region before the list has come and after',
  (_, onFile, steps, before, after, fields) => {
    const form = steps.reduce((last, step) => step(last), start(onFile));
    // Runs twice for each form, first with no regions known and then with those of its country.
    const shown = [[], regions[form.countryCode] ?? []].map(known => {
      const region = regionOf(form, known);
      // What shows is what is sent.
      const moved = { ...form, streetAddress1: '5 Bay Road' };
      // The new street makes the address count as changed. Without it, the row that stays would
      // send no `countrySubCode` to compare.
      expect(toContactUpdate(moved, [start(onFile)], region, countries).countrySubCode).toBe(
        region?.code ?? '',
      );
      return region?.name ?? region?.code ?? '';
    });
    expect(shown).toEqual([before, after]);
    const asked = [asksForRegion(form) && 'region', asksForPostalCode(form, countries) && 'code'];
    expect(asked.filter(Boolean).join(', ')).toBe(fields);
  },
);

it('offers the region on file although the list lacks it', () => {
  // HUM has a name, so it is kept without a search of the list, and `regionsOf` then puts it in
  // front.
  const region = regionOf(start({ stateCode: 'HUM', stateName: 'Humberside' }), list('ESX', 'YOR'));
  expect(regionsOf(region, list('ESX', 'YOR')).map(({ code }) => code)).toEqual(['HUM', 'ESX', 'YOR']);
});

it('takes an address from a licence, and leaves what that lacks', () => {
  const licence = {
    addressStreet: '1 Main Street',
    addressStreet2: '',
    addressCity: 'Albany',
    addressState: 'NY',
  };
  const form = fillFrom(
    { issuingCountry: 'US', ...licence },
    { ...start(), streetAddress2: 'Flat 2' },
    countries,
  );
  // The empty second line of the licence leaves `Flat 2` alone. The postal code is empty because
  // the move from GB to US cleared it and the licence brings none.
  expect(form).toMatchObject({
    streetAddress1: '1 Main Street',
    streetAddress2: 'Flat 2',
    city: 'Albany',
    zipCode: '',
  });
  // Before the countries have come, nobody knows whose state that is.
  expect(fillFrom({ issuingCountry: 'US', ...licence }, start(), [])).toMatchObject({
    countryCode: 'GB',
    region: { code: 'YOR' },
  });
});

/**
 * Three, so that one is left over after the preferred and the alternate phone. It must still be
 * sent when either of those or the e-mail address changes.
 */
const phones = ['0123', '4567', '8901'].map(last => phone(last));
/**
 * Has no postal code, since the AE row must not send one; the other rows add theirs.
 */
const address = { addresses: ['4 Mill Lane', ''], city: 'York', countrySubCode: 'YOR', countryCode: 'GB' };

// Fields travel in groups: a new first phone takes the masked e-mail address and all phones with
// it, but no part of the address.
it.each<[string, Partial<ProfileContactInformation>, Partial<MemberDetailsFormValues>, object]>([
  ['nothing', {}, {}, {}],
  ['the consent', {}, { receivePromotionalEmails: true }, { isSpecialOffers: true }],
  ['the e-mail address', {}, { email: 'al@example.com' }, { email: 'al@example.com', phones }],
  [
    'the first phone',
    {},
    { preferredPhone: phone('1111') },
    { email: 'a•••@example.com', phones: [phone('1111'), ...phones.slice(1)] },
  ],
  [
    'the street',
    {},
    { streetAddress1: '5 Bay Road' },
    { ...address, addresses: ['5 Bay Road', ''], zipCode: 'YO1 7HH' },
  ],
  [
    'the street in Mexico',
    inMexico,
    { streetAddress1: '5 Bay Road' },
    {
      ...address,
      addresses: ['5 Bay Road', ''],
      countryCode: 'MX',
      countrySubCode: 'JAL',
      zipCode: '44100',
    },
  ],
  [
    'the city, where there are no postal codes',
    { countryCode: 'AE' },
    { city: 'Dubai' },
    { ...address, city: 'Dubai', countryCode: 'AE' },
  ],
])('who changes %s sends nothing else', (_, more, changes, sent) => {
  const onFile = start({ phones, ...more });
  expect(toContactUpdate({ ...onFile, ...changes }, [onFile], onFile.region, countries)).toEqual(sent);
});

it.each<[string, Partial<ProfileContactInformation>, object]>([
  ['goes along with any save', {}, { isSpecialOffers: true }],
  ['stays out while the page has no box for it', { shouldUpdateEmail: true }, {}],
])('a consent that nobody was asked for yet %s', (_, more, sent) => {
  const onFile = { ...contact, specialOffers: undefined, ...more };
  // With `US` an unanswered consent starts as true. The held value is undefined in the first row
  // and so differs, but equals the form in the second.
  const form = startValues(onFile, 'US');
  expect(toContactUpdate(form, [detailsOnFile(onFile, form)], form.region, countries)).toEqual(sent);
});

it('sends a second phone only with a number, and no first one without its place', () => {
  // Without phones on file the form makes up both: HOME with priority 1 and MOBILE with priority
  // 2, each with an empty number.
  const form = start({ phones: [] });
  const number = { phone_number: '07700900123' };
  const send = (alternate: Partial<Phone>) =>
    toContactUpdate(
      {
        ...form,
        preferredPhone: { ...form.preferredPhone, ...number },
        alternatePhone: { ...form.alternatePhone, ...alternate },
      },
      [form],
      undefined,
      countries,
    ).phones;
  const home = { ...number, phone_type: 'HOME', priority: 1, country_code: 'GB' };
  // `toMatchObject` checks the length of the array too, so an empty second phone would fail here.
  expect(send({})).toMatchObject([home]);
  expect(send(number)).toMatchObject([home, { ...number, phone_type: 'MOBILE', priority: 2 }]);
});

const licence: ParsedBarCode = {
  issuingCountry: 'CA',
  licenseNumber: 'PAT1',
  issueDate: '2021-05-20',
  expirationDate: '2049-05-20',
};

// The state on the licence comes first, so ON beats the form's AB. AB steps in only when the
// member lives in the issuing country: with GB the code stays empty.
it.each<[string, Partial<ParsedBarCode>, string, object]>([
  ['its own state', { addressState: 'ON' }, 'CA', { countrySubdivisionCode: 'ON' }],
  ['that of the form, when it has none', {}, 'CA', { countrySubdivisionCode: 'AB' }],
  ['none, when the member lives elsewhere', {}, 'GB', { countrySubdivisionCode: '' }],
  ['the dates of its country', { issuingCountry: 'US' }, 'US', { licenseIssueDate: '' }],
  ['an empty date for a missing one', { expirationDate: undefined }, 'CA', { licenseExpiryDate: '' }],
])('sends a scanned licence with %s', (_, changes, livesIn, expected) => {
  const scanned = { ...licence, ...changes };
  const form = { ...start(), countryCode: livesIn };
  // `expected` is spread last, so each row names just the field in which it departs from the plain
  // Canadian licence.
  expect(toLicenseUpdate(scanned, form, { code: 'AB' }, countries)).toEqual({
    countryCode: scanned.issuingCountry,
    countryName: `Name of ${scanned.issuingCountry}`,
    licenseNumber: 'PAT1',
    licenseIssueDate: '2021-05-20',
    licenseExpiryDate: '2049-05-20',
    countrySubdivisionCode: 'AB',
    ...expected,
  });
});
