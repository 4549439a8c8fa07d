/*
 * Checks how the values of the licence form become the update for the server. One case compares
 * the whole result, then each row of a table changes a single thing and names just the fields it
 * affects.
 */
import { formatDriverLicenseInfo, type LicenseFormValues, type LicenseUpdateOptions } from './license-update';

/**
 * The spaces are there to be trimmed. Day and month differ, so swapping them would show: 01 and 02
 * of 2020 must give 2020-02-01.
 */
const values: LicenseFormValues = {
  licenseNumber: ' AB 12 ',
  licenseIssueDate: { dd: '01', mm: '02', yyyy: '2020' },
  licenseExpirationDate: { dd: '05', mm: '07', yyyy: '2030' },
};
const options: LicenseUpdateOptions = {
  renderIssueDate: 'OPTIONAL',
  countryCode: 'USA',
  countryName: 'United States',
  issuingAuthorityCode: 'IL',
  hasIssuingAgency: false,
};

it('makes the update that the server takes', () => {
  expect(formatDriverLicenseInfo(values, options)).toEqual({
    countryCode: 'USA',
    countryName: 'United States',
    licenseNumber: 'AB 12',
    licenseIssueDate: '2020-02-01',
    licenseExpiryDate: '2030-07-05',
    countrySubdivisionCode: 'IL',
  });
});

// Each row has a name, the changed values, the changed options and the expected part of the
// update.
it.each<[string, Partial<LicenseFormValues>, Partial<LicenseUpdateOptions>, object]>([
  ['one authority for the country', {}, { hasIssuingAgency: true }, { issuingAuthority: 'IL' }],
  ['no issue dates there', {}, { renderIssueDate: 'UNSUPPORTED' }, { licenseIssueDate: '' }],
  ['an unknown rule', {}, { renderIssueDate: undefined }, { licenseIssueDate: '' }],
  ['a date half typed', { licenseExpirationDate: { dd: '05', mm: '' } }, {}, { licenseExpiryDate: '' }],
  [
    'a date as the server masks it',
    { licenseIssueDate: { dd: '01', mm: '••', yyyy: '••••' } },
    {},
    { licenseIssueDate: '••••-••-01' },
  ],
])('with %s', (_, changedValues, changedOptions, expected) => {
  // The spread is shallow: a changed date replaces the whole object, so the half-typed one has no
  // year left.
  const update = formatDriverLicenseInfo({ ...values, ...changedValues }, { ...options, ...changedOptions });
  expect(update).toMatchObject(expected);
  // The server takes one of the two.
  expect('issuingAuthority' in update).toBe('issuingAuthority' in expected);
  // toMatchObject ignores extra fields, so the absence of the other one needs its own check.
  expect('countrySubdivisionCode' in update).toBe(!('issuingAuthority' in expected));
});
