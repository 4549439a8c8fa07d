import { act, renderHook } from '@testing-library/react-native';

import { clearKAPPStore, getStorageString, setStorageBoolean, setStorageString } from '@/foundation/storage';
import { useRememberBranch } from '@/screens/location/useRememberBranch';
import { useFavorites } from './useFavorites';
import { useRecentLocation } from './useRecentLocation';
import { useRecentSearch } from './useRecentSearch';

const branch = (id: string) => ({ id, name: `Branch ${id}`, airport_code: 'NPT', station_id: 'not kept' });
const ids = (list: { id: string }[]) => list.map(({ id }) => id).join('');

beforeEach(() => clearKAPPStore());

it('keeps five recent branches, the newest first and none twice', () => {
  const { result } = renderHook(useRecentLocation);
  const save = (...chosen: string[]) =>
    act(() => chosen.forEach(id => result.current.saveLocation({ ...branch(id), sectionTitle: 'cities' })));

  save('1', '2', '3', '4', '5');
  expect(ids(result.current.recentLocationList)).toBe('54321');
  save('2');
  expect(ids(result.current.recentLocationList)).toBe('25431');
  save('6');
  expect(ids(result.current.recentLocationList)).toBe('62543');
  expect(result.current.recentLocationList[0]).toEqual({ ...branch('6'), sectionTitle: 'cities' });

  act(() => result.current.removeLocation('5'));
  act(() => result.current.removeLocationsById(['6', '3']));
  expect(ids(result.current.recentLocationList)).toBe('24');
  act(() => result.current.clearRecentActivity());
  expect(getStorageString('recentLocations')).toBe('[]');
});

it('remembers no favourites, and nothing when the user wants that', () => {
  const recent = renderHook(useRecentLocation).result;
  const remember = renderHook(useRememberBranch).result;
  const favorites = renderHook(useFavorites).result;
  act(() => favorites.current.handleFavorite(branch('1')));
  act(() => ['1', '2'].forEach(id => remember.current(branch(id))));
  setStorageBoolean('saveSearchHistory', false);
  act(() => remember.current(branch('3')));
  expect(ids(recent.current.recentLocationList)).toBe('2');
});

it('marks a branch as a favourite and takes the mark away, for all who show it', () => {
  const details = renderHook(useFavorites).result;
  const search = renderHook(useFavorites).result;
  // All before anything renders again.
  act(() => ['1', '2', '3'].forEach(id => details.current.handleFavorite(branch(id))));
  expect(ids(search.current.favorites)).toBe('123');
  expect(search.current.favorites[0]).toEqual({
    id: '1',
    airport_code: 'NPT',
    name: 'Branch 1',
    type: 'BRANCH',
    searchActivityType: 'favorite',
    sectionTitle: 'location_search_ariports',
  });

  act(() => search.current.handleFavorite(branch('2')));
  expect(['1', '2'].map(details.current.isFavorite)).toEqual([true, false]);
  expect(ids(details.current.favorites)).toBe('13');
});

it('keeps three searches, also of the same branch', () => {
  const { result } = renderHook(useRecentSearch);
  const search = (id: string, day: string) =>
    act(() => result.current.handleRecentSearch(branch(id), undefined, `${day}T10:00`, `${day}T18:00`));

  search('1', '2025-06-01');
  search('2', '2025-06-02');
  search('1', '2025-06-03');
  search('1', '2025-06-04');
  expect(result.current.recentSearches.map(({ id, pickupDate }) => [id, pickupDate])).toEqual([
    ['1', '2025-06-04T10:00'],
    ['1', '2025-06-03T10:00'],
    ['2', '2025-06-02T10:00'],
  ]);

  act(() => result.current.removeRecentSearch({ id: '1' }));
  expect(ids(result.current.recentSearches)).toBe('2');
});

it('starts a list anew when what is stored cannot be read', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  setStorageString('favorites', '[{"id":"1"},');
  const { result } = renderHook(useFavorites);
  expect(result.current.favorites).toEqual([]);
  act(() => result.current.handleFavorite(branch('2')));
  expect(ids(result.current.favorites)).toBe('2');
  warn.mockRestore();
});

it.each([
  { location_type: 5 },
  { name: {} },
  { address: 'Main Road' },
  { address: { street_addresses: '1 Main Road' } },
  { gps: { latitude: 'north' } },
  { name: undefined },
  { searchActivityType: 'constructor' },
  { address: { street_addresses: [{}] } },
  { pickupDate: 7 },
  { returnDate: 'tomorrow' },
  { returnLocation: { name: 1 } },
])('passes over an entry with %j, and keeps one that a server has left open', wrong => {
  const open = { ...branch('2'), brand: null, address: null };
  setStorageString('recentSearches', JSON.stringify([{ ...branch('1'), ...wrong }, open]));
  const { result } = renderHook(useRecentSearch);
  expect(result.current.recentSearches).toEqual([branch('2')]);
});
