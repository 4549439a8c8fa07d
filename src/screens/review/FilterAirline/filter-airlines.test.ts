/*
 * Checks which airlines a search finds, and when "Other" stands in for a name that is not listed.
 */
import { filterAirlines } from './useFilterAirlinesScreen';

const airlines = ['Beta Air', 'Other', '', 'Alpha Air', 'Betula'].map(description => ({
  code: description,
  description,
}));

// Names must begin with the search, so 'air' misses "Beta Air" and yields "Other". The nameless
// airline never turns up, and case and outer spaces don't count.
test.each([
  ['', ['Beta Air', 'Other', 'Alpha Air', 'Betula']],
  ['BET', ['Beta Air', 'Betula']],
  ['Alpha Air ', ['Alpha Air']],
  ['air', ['Other']],
  ['oth', ['Other']],
  ['OTHER', ['Beta Air', 'Other', 'Alpha Air', 'Betula']],
])('"%s" finds %j', (search, found) => {
  expect(filterAirlines(airlines, search).map(({ code }) => code)).toEqual(found);
});

test('Where none is called so, nothing stands in for an unknown airline', () => {
  // The slice leaves the nameless one, "Alpha Air" and "Betula", so there is no "Other" to fall
  // back on.
  expect(filterAirlines(airlines.slice(2), 'air')).toEqual([]);
});
