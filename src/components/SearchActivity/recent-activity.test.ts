/*
 * Checks the stored list of booked branches and the order of the quick start list. The first test
 * runs two instances of the hook: one takes the bookings, the other must see them.
 */
import { act, renderHook } from '@testing-library/react-native';

import { clearKAPPStore, getStorageString } from '@/foundation/storage';
import { toSearchActivityItem, type SearchActivityKind } from '@/hooks/search-activity';
import { listQuickStart } from './quick-start-list';
import { useRecentReservations } from './useRecentReservations';

const branch = (id: string) => ({ id, name: `Branch ${id}` });

test('keeps where the last three bookings began, each branch once', () => {
  clearKAPPStore();
  const review = renderHook(useRecentReservations).result;
  const home = renderHook(useRecentReservations).result;
  // Pickup id, then return id if there is one: "3b" went from 3 to b.
  const seen = () =>
    home.current.recentReservations
      .map(({ id, returnLocation }) => id + (returnLocation?.id ?? ''))
      .join(' ');

  // All before anything renders again.
  act(() => ['1', '2', '3'].forEach(id => review.current.handleRecentReservation(branch(id), { id: 'b' })));
  // Had each call built on the list as last rendered, only "3b" would be left.
  expect(seen()).toBe('3b 2b 1b');
  // Booking 1 again moves it to the front and replaces its entry, so the return branch is gone.
  act(() => review.current.handleRecentReservation(branch('1')));
  expect(seen()).toBe('1 3b 2b');
  expect(getStorageString('recentReservations')).toContain(
    '[{"id":"1","type":"BRANCH","name":"Branch 1","searchActivityType":"reservation","sectionTitle":"location_search_ariports"},',
  );
  // The fourth branch pushes out the oldest, "2b".
  act(() => review.current.handleRecentReservation(branch('4')));
  expect(seen()).toBe('4 1 3b');
  act(() => home.current.clearRecentReservations());
  expect(getStorageString('recentReservations')).toBe('[]');
});

test('offers bookings, then searches for days to come, then favourites, first those that were booked', () => {
  const list = (kind: SearchActivityKind, ...ids: string[]) =>
    ids.map(id => toSearchActivityItem({ id }, kind));
  const search = (id: string, pickupDate: string) => ({
    ...toSearchActivityItem({ id }, 'search'),
    pickupDate,
  });

  // Favourites 3 and 1 take the places of those bookings, which gives 1, 2, 3, 8 and leaves only 2
  // as a booking. Searches are not merged by id, so 1 comes twice; the one for late today and the
  // undated one drop out.
  const offers = listQuickStart('2025-06-12', {
    reservations: list('reservation', '1', '2', '3'),
    searches: [
      search('1', '2025-06-13T00:30'),
      search('1', '2025-06-20T10:00'),
      search('today', '2025-06-12T23:30'),
      search('undated', ''),
    ],
    favorites: list('favorite', '8', '3', '1'),
  });
  expect(offers.map(({ id, searchActivityType }) => `${searchActivityType} ${id}`)).toEqual([
    'reservation 2',
    'search 1',
    'search 1',
    'favorite 1',
    'favorite 3',
    'favorite 8',
  ]);
});
