/*
 * Holds parseBarcode to the exact record it gives for a text, and isParsedBarCodeValid to needing
 * a last name and a number. The small cases go through read, which puts their lines behind a fixed
 * header, so a row lists just what differs from the record of that header alone. The strict
 * comparison matters: a field that can't be read has to be absent, not undefined.
 */
import { sampleLicenses } from '../../sandbox/phone/barcode';
import { isParsedBarCodeValid, parseBarcode } from './licence-barcode';

/**
 * The header line ends in "DAQ4711" and names no country, so number 4711 and the default "US" are
 * there before a row adds anything.
 */
const read = (...lines: string[]) =>
  parseBarcode({ data: ['@', '\u001e', 'ANSI 636000080001DL00310100DLDAQ4711', ...lines].join('\n') });

it('reads an American and a Canadian licence', () => {
  const pat = {
    licenseNumber: 'PAT1NL',
    firstName: 'Pat',
    lastName: 'Lee',
    birthDate: '1987-03-14',
    issueDate: '2021-05-20',
    expirationDate: '2049-05-20',
    addressStreet: '1 Main Street',
  };
  expect(parseBarcode({ data: sampleLicenses.NY })).toStrictEqual({
    ...pat,
    issuingCountry: 'US',
    addressCity: 'Albany',
    addressState: 'NY',
    addressZip: '12207',
  });
  expect(parseBarcode({ data: sampleLicenses.ON })).toStrictEqual({
    ...pat,
    issuingCountry: 'CA',
    addressCity: 'Toronto',
    addressState: 'ON',
    addressZip: 'M5H 2N2',
  });
});

// An id counts at the start of a line, so "XDCSLee" is passed over. "DAG" with nothing behind it
// leaves no field, while "DCS" with blanks gives an empty one. Dates follow the country:
// "19870314" has no month 19 for the US but is 14 March 1987 for Canada.
it.each([
  { lines: [], found: {} },
  { lines: ['DAQ0815'], found: {} },
  { lines: ['DACPat ', 'DCTPAT ANN'], found: { firstName: 'PAT ANN' } },
  { lines: ['DCS  ', 'DAG', 'DAH Flat 2\r'], found: { lastName: '', addressStreet2: 'Flat 2' } },
  { lines: ['XDCSLee', 'DCSDACosta'], found: { lastName: 'DACosta' } },
  { lines: ['DAK122071234'], found: { addressZip: '12207-1234' } },
  { lines: ['DAK12207-1234'], found: { addressZip: '12207-1234' } },
  { lines: ['DCGCAN', 'DAK122070000'], found: { issuingCountry: 'CA', addressZip: '122070000' } },
  { lines: ['DCGMEX', 'DBB03141987'], found: { birthDate: '1987-03-14' } },
  { lines: ['DBB19870314', 'DBA13012030', 'DBD1012021'], found: {} },
  {
    lines: ['DCGCA', 'DBB19870314', 'DBA20300230'],
    found: { issuingCountry: 'CA', birthDate: '1987-03-14' },
  },
  { lines: ['DBBabcdefgh', 'DBA00000000', 'DBD-1-1-021'], found: {} },
])('reads $lines as $found', ({ lines, found }) => {
  expect(read(...lines)).toStrictEqual({ issuingCountry: 'US', licenseNumber: '4711', ...found });
});

// The search runs back from the end of the header. The last "DAQ" has no text behind it, so the
// one before it wins and keeps the rest of the line.
it('takes the first element from the end of the header line', () => {
  const data = 'ANSI 636000DAQ1DL00DLDAQ4711DAQ\nDAQ0815';
  expect(parseBarcode({ data })?.licenseNumber).toBe('4711DAQ');
});

it.each(['M1LEE/PAT  E7F2K9Q LHRJFKKV 0123', '(.*)+$', '\n\r\u2028'])('finds nothing in %j', data =>
  expect(parseBarcode({ data })).toStrictEqual({ issuingCountry: 'US' }),
);

it('gives nothing without a text', () => {
  expect([parseBarcode({ data: '' }), parseBarcode({})]).toEqual([undefined, undefined]);
});

it('knows whose licence it is by last name and number', () => {
  const licence = { issuingCountry: 'US', lastName: 'Lee', licenseNumber: '4711' } as const;
  const incomplete = [undefined, { ...licence, lastName: '' }, { ...licence, licenseNumber: undefined }];
  expect(isParsedBarCodeValid(licence)).toBe(true);
  expect(incomplete.some(isParsedBarCodeValid)).toBe(false);
});
