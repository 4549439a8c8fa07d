import type { Country } from '@/client-library/records';
import {
  toNationalIds,
  toNewDriverDetails,
  toNewDriverLookup,
  type NewDriverFields,
} from './driver-payloads';
import type { DriverForm } from './driver-form';
import { noNationalId } from './NationalIdOrPassportForm/constants';

const date = (yyyy: string) => ({ yyyy, mm: '02', dd: '03' });
const form: DriverForm = {
  ...noNationalId,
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
  emailAddress: 'al@example.com ',
  phoneNumber: '0770 ',
};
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

it('leaves out what the form no longer shows', () => {
  const hidden = {
    showIssuingAuthorityDropdown: false,
    shouldShowExpirationDate: false,
    shouldShowIssueDate: false,
    showStates: false,
  };
  const { address, drivers_license } = sent({ countryOfResidence: 'ARE', addressTwo: ' ' }, hidden);
  expect(address).toEqual({ street_addresses: ['4 Mill Lane', ''], city: 'York', country_code: 'ARE' });
  expect(Object.keys(drivers_license)).toEqual(['country_code', 'date_of_birth', 'license_number']);
});

it('names the one authority of a country, whatever was chosen before', () => {
  const shown = { ...fields, fixedAuthority: 'DVLA' };
  expect(toNewDriverLookup(form, shown)).toEqual({
    driver_license_number: 'D 12',
    country: 'USA',
    issuing_authority: 'DVLA',
  });
  expect(toNewDriverDetails(form, shown).drivers_license?.issuing_authority).toBe('DVLA');
});

it('sends an ID as it was typed, once its kind is known', () => {
  const id = {
    ...noNationalId,
    nationalPassportIdNumber: 'P 1 ',
    nationalPassportCountryOfOrigin: 'FRA',
    nationalPassportExpirationDate: { yyyy: '••••', mm: '••', dd: '03' },
  };
  expect(toNationalIds(id, 'PASSPORT')).toEqual([
    { id_type: 'PASSPORT', id_number: 'P 1 ', expiration_date: '••••-••-03', issuing_country: 'FRA' },
  ]);
  expect([toNationalIds(id, undefined), toNationalIds(noNationalId, 'ID_CARD')]).toEqual([
    undefined,
    undefined,
  ]);
});
