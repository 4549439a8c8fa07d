/*
 * Checks when leaving the map puts its filters back: a bare route runs useFilterReset, a pick-up
 * date is set there, and the route is left in one of three ways. An empty date afterwards means a
 * reset, an unchanged one that the filters were kept.
 */
import { router, Stack } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';

import { globalState } from '@/state/global-store';
import { selectFilterPickupDate } from '@/state/selectors/app-ui';
import { setFilterPickupDate } from '@/state/slices/location';
import '@/state/store';
import { useFilterReset } from './map-openings';

// The router has to be real here, since going back and dismissing must reach the hook as different
// navigations.
jest.unmock('expo-router');

test.each<[what: string, canReset: boolean, leave: () => void, date: string]>([
  ['back, puts them back', true, () => router.back(), ''],
  ['back to where they were set, keeps them', false, () => router.back(), '2030-06-12'],
  ['with a branch for the booking, keeps them', true, () => router.dismissTo('/'), '2030-06-12'],
])('who leaves the filters of the map, going %s', (_, canReset, leave, date) => {
  const Map = () => {
    useFilterReset(canReset);
    return null;
  };
  renderRouter({ _layout: () => <Stack />, index: () => null, map: Map }, { initialUrl: '/' });
  act(() => router.push('/map'));
  act(() => setFilterPickupDate('2030-06-12'));
  act(leave);
  expect(selectFilterPickupDate(globalState())).toBe(date);
});
