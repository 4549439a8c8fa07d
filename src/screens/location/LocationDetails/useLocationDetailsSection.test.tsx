/*
 * Checks the section hook against the app's real store, rendered beside the favourites and recents
 * hooks so that one result shows what a press changes in all three. The table writes the
 * after-hours flag and the booked return into the store before it renders, while the last test
 * saves a recent branch and then presses the favourite button twice. Nothing here resets the
 * store, so what one test writes is still there for the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Branch } from '@/client-library/records';
import { useFavorites } from '@/hooks/useFavorites';
import { useRecentLocation } from '@/hooks/useRecentLocation';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { setIsAfterHoursReturn } from '@/state/slices/booking';
import { store } from '@/state/store';
import { useLocationDetailsSection } from './useLocationDetailsSection';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * The cast lets a few fields pass for a whole branch. The return ids of the table are compared
 * with this id, so 1001 is the same branch and 1002 another.
 */
const branch = { id: '1001', name: 'Airport', brand: 'KOVARA', after_hours_return: false } as Branch;

const draw = (changes: Partial<Branch> = {}) =>
  renderHook(
    () => ({
      section: useLocationDetailsSection({
        locationDetails: { ...branch, ...changes },
        getDrivingDirections: () => {},
      }),
      ...useRecentLocation(),
      ...useFavorites(),
    }),
    { wrapper },
  ).result;

test.each<[what: string, branch: Partial<Branch>, returnId: string, returnTime: string, isShown: boolean]>([
  ['the branch takes cars at night', { after_hours_return: true }, '1002', '', true],
  ['the booked return is at night', {}, '1001', '2030-06-14T22:00', true],
  ['that return is at another branch', {}, '1002', '2030-06-14T22:00', false],
  ['the time of that return was cleared', {}, '1001', '2030-06-14T', false],
])('after-hours returns when %s', (_, changes, return_location_id, return_time, isShown) => {
  // The flag is on in all four cases, so the outcomes differ by the branch's own field, the return
  // id and the time alone.
  setIsAfterHoursReturn(true);
  globalDispatch(setNuviState(key('nuvi.ui.reservations.initiate'), { return_location_id, return_time }));
  expect(draw(changes).current.section.hasAfterHoursReturn).toBe(isShown);
});

test('a new favourite leaves the recent branches, and does not come back to them', () => {
  const result = draw();
  act(() => result.current.saveLocation({ ...branch, sectionTitle: '', searchActivityType: 'recent' }));
  act(() => result.current.section.onPressToFavorite());
  expect([result.current.section.isFavorite, result.current.recentLocationList]).toEqual([true, []]);
  // Reading result.current again matters here, as the handler must come from the render that
  // already knows the favourite.
  act(() => result.current.section.onPressToFavorite());
  expect([result.current.favorites, result.current.recentLocationList]).toEqual([[], []]);
});
