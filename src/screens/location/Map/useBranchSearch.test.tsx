/*
 * Runs useBranchSearch on the real store, with both branch calls replaced by promises that the
 * test settles by hand. Calls are logged in order under their place, so answers can be given late
 * or out of turn. The outcome is read from the hook and from the stored list, which starts each
 * test with a branch of another map.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { fakeRouter } from '@/navigation/testing';
import type { Branch } from '@/client-library/records';
import { initialAppState } from '@/state/initial-app-state';
import { globalState } from '@/state/global-store';
import { selectSpatialLocations } from '@/state/selectors/filtered-locations';
import { setFilterLocations, setFilterPickupDate, setSpatialLocations } from '@/state/slices/location';
import { store } from '@/state/store';
import { useBranchSearch } from './useBranchSearch';

/** What the map has asked for, oldest first. The test answers when it likes. */
const mockAsked: { place: string; answer: (ids: string[]) => Promise<void> }[] = [];
/**
 * Jest lets a mock factory use outer variables only when their names begin with mock, so this
 * prefix has to stay.
 */
const mockAsk = (place: string) =>
  new Promise(resolve => {
    const answer = (ids: string[]) =>
      act(async () => {
        const branches = ids.map(id => ({ id, brand: 'KOVARA' }) as Branch);
        // A search by country resolves to the bare list, one by coordinates to an object that
        // holds the list as its result.
        resolve(place === 'GB' ? branches : { result: branches });
      });
    mockAsked.push({ place, answer });
  });
jest.mock('@/services/calls/booking', () => ({
  searchLocationByCoordinates: ({ latitude }: { latitude: number }) => mockAsk(String(latitude)),
  searchLocationsByCountry: (country: string) => mockAsk(country),
}));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/**
 * Opens a map at latitude 50, or on a whole country if a code is given. The empty act lets the
 * search pass its first await, so the first question has been asked when this returns.
 */
async function openMap(countryCode?: string) {
  const start = { centre: { latitude: 50, longitude: 0 }, countryCode, isOneWayReturn: false };
  const map = renderHook(() => useBranchSearch({ ...start, startKey: 'start', isReady: true }), { wrapper });
  await act(async () => undefined);
  return {
    hasSearched: () => map.result.current.hasSearched,
    moveTo: (latitude: number) =>
      act(async () => map.result.current.searchAround({ latitude, longitude: 0 })),
    focus: (isFocused: boolean) =>
      act(async () => {
        fakeRouter.isFocused = isFocused;
        map.rerender({});
      }),
  };
}

const stored = () => selectSpatialLocations(globalState()).map(({ id }) => id);
const places = () => mockAsked.map(({ place }) => place);
const answer = (turn: number, ...ids: string[]) => mockAsked[turn]?.answer(ids);

beforeEach(() => {
  mockAsked.length = 0;
  setFilterLocations(initialAppState.locationFilter);
  setSpatialLocations([{ id: 'of another map' } as Branch]);
});

test('until a map has found its own branches, it shows none', async () => {
  const map = await openMap();
  expect(map.hasSearched()).toBe(false);
  await answer(0, 'a');
  expect(map.hasSearched()).toBe(true);

  // While another map lies above, it stores its own.
  await map.focus(false);
  // A new list is enough to make the map lose its answer, because answers are looked up by the
  // stored list itself.
  act(() => setSpatialLocations([]));
  expect(map.hasSearched()).toBe(false);
  await map.focus(true);
  await answer(1, 'a');
  expect([map.hasSearched(), stored()]).toEqual([true, ['a']]);
});

// The move changes the question and aborts the first run, so the answer to it is dropped even
// though it comes last.
test('a late answer never takes the place of a newer one', async () => {
  const map = await openMap();
  await map.moveTo(51);
  await answer(1, 'new');
  await answer(0, 'old');
  expect(stored()).toEqual(['new']);
});

// The limit is 0.06 degrees. 50.05 is too near to 50 and is not taken as a move, so 50.07 is
// measured from 50 again and passes.
test('the map asks again once it is moved far enough', async () => {
  const map = await openMap();
  await answer(0);
  await map.moveTo(50.05);
  await map.moveTo(50.07);
  expect(places()).toEqual(['50', '50.07']);
});

// Losing focus aborts the running search, and the two dates change the question without asking it.
// On return only the latest question goes out.
test('what comes up while the screen is left leads to one search on return', async () => {
  const map = await openMap();
  await map.focus(false);
  await answer(0, 'old');
  await act(async () => setFilterPickupDate('2026-07-01'));
  await act(async () => setFilterPickupDate('2026-07-02'));
  expect([places(), stored()]).toEqual([['50'], ['of another map']]);
  await map.focus(true);
  await answer(1, 'new');
  expect([places(), stored()]).toEqual([['50', '50'], ['new']]);
});

// The move to 51 puts the new c and b first and adds a from the country, with b kept once. The
// date then changes at the same place, so the list is replaced by the new answer alone.
test('the branches of a country stay while the user looks around, until a filter changes', async () => {
  const map = await openMap('GB');
  await answer(0, 'a', 'b');
  await map.moveTo(51);
  await answer(1, 'c', 'b');
  expect(stored()).toEqual(['c', 'b', 'a']);
  await act(async () => setFilterPickupDate('2026-07-01'));
  await answer(2, 'c');
  expect([places(), stored()]).toEqual([['GB', '51', '51'], ['c']]);
});
