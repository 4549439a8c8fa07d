/*
 * Checks how a choice of country and authority becomes what the screen shows and the server gets.
 * A row of the table starts with a choice, runs its steps over it in order and reads the outcome
 * with three sets of lists. The second test reads bare country codes to see when people are asked
 * for an authority and when states are reported as missing. Expected texts rest on the sandbox
 * countries: 'USA Alabama=AL' after a turn to the US needs Alabama to be the first state there.
 */
import type { CountryRegion } from '@/client-library/records';
import { countries, countryRegions } from '../../../../sandbox/data/countries';
import {
  chooseAuthority,
  chooseCountry,
  issuerOnFile,
  readIssuer,
  takeScannedIssuer,
  type IssuerChoice,
} from './licence-issuer';

type Step = (choice: IssuerChoice) => IssuerChoice;

/**
 * The `!` only quiets the type checker. A code that the sandbox lacks gives undefined, and the
 * first use of its fields throws.
 */
const byCode = (code: string) => countries.find(({ country_code }) => country_code === code)!;
const turnTo =
  (code: string): Step =>
  choice =>
    chooseCountry(choice, byCode(code));
/**
 * The label is taken as given and not looked up, which is why 'US New York=NY' shows even before
 * any list is there.
 */
const pick =
  (value: string, label: string): Step =>
  choice =>
    chooseAuthority(choice, { value, label });
/**
 * A scanned state carries no name, so it counts only once the loaded states contain it. 'XX'
 * scanned over Texas shows '-' without states and falls back to Texas with them.
 */
const scan =
  (issuingCountry: 'US' | 'CA', addressState?: string): Step =>
  choice =>
    takeScannedIssuer(choice, { issuingCountry, addressState });

const texan = issuerOnFile({
  country_code: 'US',
  country_name: 'United States',
  country_subdivision_code: 'TX',
  country_subdivision_name: 'Texas',
});
const briton = issuerOnFile({ country_code: 'GB', country_name: 'Great Britain', issuing_authority: 'DVLA' });

/**
 * The keys are the three letters of the country, because `readIssuer` looks the states up by
 * `country_iso3_code`. Under 'US' they would never be found.
 */
const states = Object.fromEntries(
  ['US', 'CA'].map(code => [
    byCode(code).country_iso3_code,
    { region_lists: countryRegions(byCode(code)) as CountryRegion[] },
  ]),
);

/** What shows and is sent, first without any list, then with the countries, then with the states too. */
test.each<[string, IssuerChoice, Step[], [string, string, string]]>([
  ['as on file', texan, [], ['US Texas=TX', 'USA Texas=TX', 'USA Texas=TX']],
  ['as on file, from one authority', briton, [], ['GB DVLA=DVLA', 'GBR DVLA=DVLA', 'GBR DVLA=DVLA']],
  ['on file without a state', { country: { code: 'US' } }, [], ['US -', 'USA -', 'USA -']],
  [
    'another state',
    texan,
    [pick('NY', 'New York')],
    ['US New York=NY', 'USA New York=NY', 'USA New York=NY'],
  ],
  ['a country with states', briton, [turnTo('US')], ['US -', 'USA -', 'USA Alabama=AL']],
  ['a country with one authority', texan, [turnTo('IE')], ['IE -', 'IRL NDLS=NDLS', 'IRL NDLS=NDLS']],
  ['a country with neither', texan, [turnTo('MX')], ['MX -', 'MEX -', 'MEX -']],
  ['the same country', texan, [turnTo('US')], ['US Texas=TX', 'USA Texas=TX', 'USA Texas=TX']],
  ['two countries in a row', briton, [turnTo('US'), turnTo('CA')], ['CA -', 'CAN -', 'CAN Alberta=AB']],
  ['a scan', briton, [scan('US', 'NY')], ['US -', 'USA -', 'USA New York=NY']],
  ['a scan of what is on file', texan, [scan('US', 'TX')], ['US Texas=TX', 'USA Texas=TX', 'USA Texas=TX']],
  ['a scan from another state', texan, [scan('US', 'NY')], ['US -', 'USA -', 'USA New York=NY']],
  ['a scan with an unknown state', texan, [scan('US', 'XX')], ['US -', 'USA -', 'USA Texas=TX']],
  ['an unknown state abroad', texan, [scan('CA', 'XX')], ['CA -', 'CAN -', 'CAN -']],
  ['a scan without a state', texan, [scan('US')], ['US Texas=TX', 'USA Texas=TX', 'USA Texas=TX']],
  [
    'a scan, then a state',
    texan,
    [scan('US', 'NY'), pick('AL', 'Alabama')],
    ['US Alabama=AL', 'USA Alabama=AL', 'USA Alabama=AL'],
  ],
  ['a scan, then a country', texan, [scan('US', 'NY'), turnTo('CA')], ['CA -', 'CAN -', 'CAN Alberta=AB']],
  ['a country, then a scan', texan, [turnTo('CA'), scan('US', 'NY')], ['US -', 'USA -', 'USA New York=NY']],
  [
    'the first state, then a scan',
    briton,
    [turnTo('US'), scan('US', 'XX')],
    ['US -', 'USA -', 'USA Alabama=AL'],
  ],
])('Name, row and code belong together: %s', (_, start, steps, expected) => {
  // The order of the steps counts: a scan of New York and then a turn to Canada ends in Alberta,
  // the other way round in New York. No steps leave the start as it is.
  const choice = steps.reduce((before, step) => step(before), start);
  // The first reading gets the states too, yet they must not matter: without the country in the
  // list nobody can tell which states are meant.
  const seen = [
    readIssuer(choice, [], states),
    readIssuer(choice, countries, {}),
    readIssuer(choice, countries, states),
  ];
  expect(
    seen.map(({ countryCode, authority }) =>
      [countryCode, authority ? `${authority.label}=${authority.value}` : '-'].join(' '),
    ),
  ).toEqual(expected);
  for (const { countryIndex, countryName, authorityIndex, authority, authorityOptions } of seen) {
    if (countryIndex >= 0) expect(countries[countryIndex]?.country_name).toBe(countryName);
    // Row -1 may go with an authority that has a name, such as Texas from file before the states
    // are loaded. Then no option may be found in that row.
    expect(authorityOptions[authorityIndex]).toEqual(authorityIndex >= 0 ? authority : undefined);
  }
});

test('People choose an authority only where there is one, and its list is loaded once it is needed', () => {
  const read = (code: string, known = states) => {
    const { asksForAuthority, missingStates } = readIssuer({ country: { code } }, countries, known);
    return [asksForAuthority, missingStates];
  };
  // Ireland has one authority, as the table above shows, but people aren't asked for it, so having
  // an authority isn't enough. '??' is in no list and is read as it stands on file.
  expect(['US', 'GB', 'IE', 'MX', '??'].map(code => read(code))).toEqual([
    [true, undefined],
    [true, undefined],
    [false, undefined],
    [false, undefined],
    [false, undefined],
  ]);
  expect(read('US', {})).toEqual([true, 'USA']);
  // An empty list counts as loaded: there is nothing to choose and nothing left to fetch.
  expect(read('US', { USA: { region_lists: [] } })).toEqual([false, undefined]);
});
