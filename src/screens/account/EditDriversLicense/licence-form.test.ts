/*
 * Tests the functions behind the licence form: the start values from a profile, the search for
 * faults, and the updates of licence and address. Small helpers build each case from one licence
 * on file and override only what the case is about. The last test feeds one scan after another
 * into the same form, to show what is replaced and what stays.
 */
import { countries } from '../../../../sandbox/data/countries';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import type { ProfileContactInformation } from '@/state/selectors/profile-session';
import {
  fillFrom,
  findFaults,
  startValues,
  toAddressUpdate,
  toLicenseUpdate,
  type DriversLicenseFormValues,
} from './licence-form';
import { readIssuer } from './licence-issuer';

// Today is fixed at 10 June 2026, because the date cases lie exactly on that day and one day after
// it.
jest.useFakeTimers({ now: new Date('2026-06-10T08:00:00') });

/**
 * Number and issue date are partly hidden and the expiry date is six years past. Typed in, such
 * values would be faults; untouched, they have to pass.
 */
const onFile = {
  country_code: 'GB',
  issuing_authority: 'DVLA',
  license_number: '•••1KP',
  license_issue_date: '••••-••-10',
  license_expiration_date: '2020-06-10',
};
const startWith = (license: Partial<typeof onFile>) => startValues({ license } as ProfileContactInformation);
const start = startWith(onFile);
/**
 * The empty object stands for states that have not been loaded, so no issuer read here has a list
 * to choose from.
 */
const issuerOf = ({ issuer }: DriversLicenseFormValues) => readIssuer(issuer, countries, {});

/**
 * The issuer is read from the changed form, so a case with another country is judged by that
 * country's rules. The number on file goes along to tell an untouched hidden number from one that
 * was edited.
 */
const faultsOf = (changes: Partial<DriversLicenseFormValues>, form = start) => {
  const changed = { ...form, ...changes };
  return [...findFaults(changed, issuerOf(changed), onFile.license_number)];
};
/**
 * Sets the date and lists it in typedDates, so it is judged as an entry of the member and not as a
 * value from the profile.
 */
const issued = (dd: string, mm: string, yyyy: string): Partial<DriversLicenseFormValues> => ({
  licenseIssueDate: { dd, mm, yyyy },
  typedDates: ['licenseIssueDate'],
});
const expires = (dd: string, mm: string, yyyy: string): Partial<DriversLicenseFormValues> => ({
  licenseExpirationDate: { dd, mm, yyyy },
  typedDates: ['licenseExpirationDate'],
});
/**
 * Names a country without a state. That is enough for GB but leaves a fault for US, which is why
 * texan below has a state as well.
 */
const from = (code: string) => ({ issuer: { country: { code } } });
const texan = { issuer: { country: { code: 'US' }, state: { code: 'TX' } } };

test('What was not touched goes back as it came, however old', () => {
  expect(faultsOf({})).toEqual([]);
  // The hidden values leave exactly as they came. Only the country changes its form: GB on the
  // profile goes out as GBR, with its name added.
  expect(toLicenseUpdate(start, issuerOf(start))).toEqual({
    countryCode: 'GBR',
    countryName: 'United Kingdom',
    issuingAuthority: 'DVLA',
    licenseNumber: '•••1KP',
    licenseIssueDate: '••••-••-10',
    licenseExpiryDate: '2020-06-10',
  });
});

// The two limits lie a day apart. A licence may be issued today, the 10th, but not on the 11th; it
// must expire after today, so the 10th is a fault and the 11th is not. A hidden number that lost
// one character no longer equals the one on file and is refused.
test.each<[string, Partial<DriversLicenseFormValues>, string[]]>([
  ['a new number', { licenseNumber: 'NEW1' }, []],
  ['only blanks', { licenseNumber: '  ' }, ['licenseNumber']],
  ['half of a hidden number', { licenseNumber: '•••1K' }, ['licenseNumber']],
  ['issued today', issued('10', '06', '2026'), []],
  ['issued tomorrow', issued('11', '06', '2026'), ['licenseIssueDate']],
  ['a year that is being typed', issued('10', '06', '20'), ['licenseIssueDate']],
  ['no longer asked for the issue date', { ...issued('', '', ''), ...from('AE') }, []],
  ['expires today', expires('10', '06', '2026'), ['licenseExpirationDate']],
  ['expires tomorrow', expires('11', '06', '2026'), []],
  ['a day that no calendar has', expires('31', '04', '2030'), ['licenseExpirationDate']],
  ['a state that nobody has chosen', from('US'), ['issuer']],
])('Judges what was typed: %s', (_, changes, expected) => {
  expect(faultsOf(changes)).toEqual(expected);
});

test('Dates that the profile lacks may be left out where the country does not insist on them', () => {
  const dateless = startWith({
    ...onFile,
    license_issue_date: undefined,
    license_expiration_date: undefined,
  });
  // Three degrees of strictness: GB insists on both dates, IE only on the expiry date, AX on
  // neither. The order of the names counts too, as toEqual compares arrays by position.
  expect(faultsOf({}, dateless)).toEqual(['licenseIssueDate', 'licenseExpirationDate']);
  expect(faultsOf(from('IE'), dateless)).toEqual(['licenseExpirationDate']);
  expect(faultsOf(from('AX'), dateless)).toEqual([]);
});

test('A scanned address goes out with the country and state of its licence', () => {
  const scan: ParsedBarCode = {
    issuingCountry: 'US',
    licenseNumber: 'PAT1NL',
    addressState: 'NY',
    addressStreet: '1 Main Street',
    addressStreet2: 'Flat 2',
    addressCity: 'Albany',
    addressZip: '12207',
  };
  // Only NY and TX exist as states here, so that a code such as XX finds no match further down.
  const region_lists = ['NY', 'TX'].map(code => ({
    country_subdivision_code: code,
    country_subdivision_name: code,
  }));
  const addressOf = (form: DriversLicenseFormValues) =>
    toAddressUpdate(form, countries, { USA: { region_lists } });
  // The result of fillFrom is spread over the form it was given, so whatever it leaves out keeps
  // its earlier value.
  const scanned = { ...start, ...fillFrom(scan, start) };
  const address = {
    city: 'Albany',
    zipCode: '12207',
    addresses: ['1 Main Street', 'Flat 2'],
    countrySubCode: 'NY',
    countryCode: 'USA',
    country: 'United States',
  };
  // The address follows the scan and not the licence: changing the issuer to GB or to Texas
  // afterwards still sends NY and USA. Without any scan, as in start, there is no address to send.
  expect(addressOf(scanned)).toEqual(address);
  expect(addressOf({ ...scanned, ...from('GB') })).toEqual(address);
  expect(addressOf({ ...scanned, ...texan })).toEqual(address);
  expect(addressOf(start)).toBeUndefined();

  // The next licence lacks some of it. Nothing of the first address may stay, but the number does.
  const next: ParsedBarCode = {
    issuingCountry: 'US',
    addressStreet: '3 Side Street',
    addressCity: 'Albany',
    addressZip: '12207',
  };
  // The second scan has no number, no second address line and no state. The number stays PAT1NL,
  // 'Flat 2' gives way to an empty string, and the state is taken from the chosen issuer, TX.
  const again = { ...scanned, ...fillFrom(next, scanned), ...texan };
  expect(again.licenseNumber).toBe('PAT1NL');
  expect(addressOf(again)).toEqual({ ...address, addresses: ['3 Side Street', ''], countrySubCode: 'TX' });
  // No state of that code is known there, and the server would refuse it each time.
  const odd = { ...again, scanned: { ...next, addressState: 'XX' } };
  // XX is not in the list of states, so the issuer's TX goes out, just as when the scan has no
  // state at all.
  expect(addressOf(odd)).toMatchObject({ countrySubCode: 'TX' });
});
