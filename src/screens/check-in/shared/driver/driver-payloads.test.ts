/*
 * Checks what goes out to the server for a new driver, for one on file and for a second ID. One
 * filled form and one set of shown fields serve as the base, and the tests override single values
 * of them. A driver on file with masked values is then taken through valuesOnFile and back into
 * payloads, to show that the masks survive the round trip.
 */
import type { Country, Phone } from '@/client-library/records';
import { setSelectedRegionCode } from '@/state/slices/account';
import '@/state/store';
import { emptyDriver, type DriverForm } from './driver-form';
import { valuesOnFile } from './driver-on-file';
import {
  toChangedContact,
  toConfirmedDetails,
  toNationalIds,
  toNewDriverDetails,
  toNewDriverLookup,
  type DriverOnFile,
  type NewDriverFields,
} from './driver-payloads';

/**
 * Month and day are fixed, so only the year tells the dates apart: date('2030') goes out as
 * '2030-02-03'.
 */
const date = (yyyy: string) => ({ yyyy, mm: '02', dd: '03' });
/**
 * The stray spaces are deliberate. ' D 12 ' has to arrive as 'D 12', trimmed at its ends but not
 * inside.
 */
const form: DriverForm = {
  ...emptyDriver,
  issuingCountry: 'USA',
  issuingAuthority: 'NY',
  driverLicenseNumber: ' D 12 ',
  expirationDate: date('2030'),
  issueDate: date('2020'),
  dateOfBirth: date('1990'),
  countryOfResidence: 'GBR',
  addressOne: ' 4 Mill Lane ',
  addressTwo: '',
  city: 'York ',
  state: 'YOR',
  zipCode: 'YO1 7HH ',
  emailAddress: 'al@example.com',
  phoneNumber: '0770 ',
};
/**
 * GBR has a postal code type and ARE has none, so an address in ARE goes out without the postal
 * code that the form still holds.
 */
const countries = [
  { country_iso3_code: 'GBR', country_code: 'GB', country_content: { postal_code_type: 'CODE' } },
  { country_iso3_code: 'ARE', country_code: 'AE', country_content: {} },
] as Country[];
const fields: NewDriverFields = {
  showIssuingAuthorityDropdown: true,
  shouldShowExpirationDate: true,
  shouldShowIssueDate: true,
  showStates: true,
  countries,
};
/** As it goes out: without what is undefined. */
const sent = (changes: Partial<DriverForm> = {}, shown: Partial<NewDriverFields> = {}) =>
  JSON.parse(JSON.stringify(toNewDriverDetails({ ...form, ...changes }, { ...fields, ...shown })));

it('tells the server of a new driver', () => {
  // There is no national_ids here: the form has no ID number, and turning the payload into JSON
  // drops undefined members.
  expect(sent()).toEqual({
    address: {
      street_addresses: ['4 Mill Lane'],
      city: 'York',
      country_subdivision_code: 'YOR',
      country_code: 'GBR',
      postal: 'YO1 7HH',
    },
    drivers_license: {
      country_code: 'USA',
      issuing_authority: 'NY',
      date_of_birth: '1990-02-03',
      license_expiration_date: '2030-02-03',
      license_number: 'D 12',
      license_issue_date: '2020-02-03',
    },
    email: 'al@example.com',
    phones: [{ phone_number: '0770' }],
  });
});

// A leading 0 gives way to the calling code of the flag, 44 for GB and 49 for DE. A number that
// brings its own code keeps it: the third row stays with 49 beside the flag of GB and loses only
// its "+".
it.each([
  ['GB', '07700900123', '447700900123'],
  ['DE', '015123456789', '4915123456789'],
  ['GB', '+4915123456789', '4915123456789'],
  // A code without its "+".
  ['GB', '4915123456789', '4915123456789'],
])('beside the flag of %s, %s goes out as %s', (country, phoneNumber, phone_number) => {
  // Has to come before sent(), because the payload reads the region from the global state while it
  // is built.
  setSelectedRegionCode(country);
  expect(sent({ phoneNumber }).phones).toEqual([{ phone_number }]);
});

it('leaves out what the form no longer shows', () => {
  const hidden = {
    showIssuingAuthorityDropdown: false,
    shouldShowExpirationDate: false,
    shouldShowIssueDate: false,
    showStates: false,
  };
  // A second address line of one space counts as filled and is trimmed to '', so it stays in the
  // list. The empty one of the base form is left out.
  const { address, drivers_license } = sent({ countryOfResidence: 'ARE', addressTwo: ' ' }, hidden);
  expect(address).toEqual({ street_addresses: ['4 Mill Lane', ''], city: 'York', country_code: 'ARE' });
  // The order counts in this comparison and follows the order in which toNewDriverDetails writes
  // its members.
  expect(Object.keys(drivers_license)).toEqual(['country_code', 'date_of_birth', 'license_number']);
});

it('names the one authority of a country, whatever was chosen before', () => {
  // The form still holds 'NY' and the dropdown counts as shown, yet the fixed authority wins.
  const shown = { ...fields, fixedAuthority: 'DVLA' };
  expect(toNewDriverLookup(form, shown)).toEqual({
    driver_license_number: 'D 12',
    country: 'USA',
    issuing_authority: 'DVLA',
  });
  // The lookup and the details must name the same authority, so both are checked.
  expect(toNewDriverDetails(form, shown).drivers_license?.issuing_authority).toBe('DVLA');
});

it('sends an ID as it was typed, once its kind is known', () => {
  // Unlike the licence number, this one keeps its trailing space, and the masked parts of the date
  // are put together like digits.
  const id = {
    ...emptyDriver,
    nationalPassportIdNumber: 'P 1 ',
    nationalPassportCountryOfOrigin: 'FRA',
    nationalPassportExpirationDate: { yyyy: '••••', mm: '••', dd: '03' },
  };
  expect(toNationalIds(id, 'PASSPORT')).toEqual([
    { id_type: 'PASSPORT', id_number: 'P 1 ', expiration_date: '••••-••-03', issuing_country: 'FRA' },
  ]);
  // Either half alone gives nothing: a number without a kind, then a kind without a number.
  expect([toNationalIds(id, undefined), toNationalIds(emptyDriver, 'ID_CARD')]).toEqual([
    undefined,
    undefined,
  ]);
});

/**
 * The third street line, the empty second one and the phones listed against their priority each
 * exercise a rule of the tests below.
 */
const onFile: DriverOnFile = {
  license_profile: {
    license_number: '•••••N2KP',
    country_code: 'GB',
    license_issue_date: '••••-••-••',
    license_expiration_date: '••••-••-••',
    expired: false,
  },
  address_profile: {
    country_code: 'GB',
    street_addresses: ['4 Mill Lane', '', 'Flat 3'],
    city: 'York',
    country_subdivision_code: '•••',
    postal: '••• •••',
  },
  contact_profile: {
    email: 'a•••@example.com',
    phones: [
      { phone_number: '•••2', phone_type: 'HOME', priority: 2 },
      { phone_number: '•••1', phone_type: 'HOME', priority: 1 },
    ] as Phone[],
  },
};

it('sends back what is on file as it came, hidden or not', () => {
  // The phone of priority 1 is taken although it comes second. Only two street lines are read, so
  // 'Flat 3' never reaches the form.
  const values = { ...emptyDriver, ...valuesOnFile(onFile), countryOfResidence: 'GBR' };
  const expected = {
    email: 'a•••@example.com',
    phones: [{ phone_number: '•••1' }],
    drivers_license: onFile.license_profile,
  };
  // The country comes from the form, so the 'GB' on file turns into 'GBR'. The masked state is
  // passed in separately, since it is no value of the form.
  expect(toConfirmedDetails(values, onFile, { state: '•••', countries })).toEqual({
    ...expected,
    address: { ...onFile.address_profile, country_code: 'GBR', street_addresses: ['4 Mill Lane'] },
  });
  // Here the address comes from the file and not from the form, so the country stays 'GB'. The
  // first two street lines are kept and the empty one is then dropped.
  expect(toChangedContact(values, onFile, countries)).toEqual({
    ...expected,
    address: { ...onFile.address_profile, street_addresses: ['4 Mill Lane'] },
  });
});

it('sends no issue date that the form does not hold, and nothing of an address that nobody has', () => {
  // The file does have a masked issue date. The empty year in the form overrides it with
  // undefined.
  const details = toConfirmedDetails({ ...emptyDriver, countryOfResidence: 'ARE' }, onFile, { countries });
  expect(details.drivers_license?.license_issue_date).toBeUndefined();
  expect(details.address?.postal).toBeUndefined();
  // With nobody on file only the empty country code is left; toEqual passes over the members that
  // are undefined.
  expect(toChangedContact(emptyDriver, undefined, countries).address).toEqual({ country_code: '' });
});
