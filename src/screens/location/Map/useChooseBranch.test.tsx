/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { ExchangeType } from '@/client-library/records';
import { startSandbox } from '@/client-library/testing';
import { useFavorites } from '@/hooks/useFavorites';
import { useRecentLocation } from '@/hooks/useRecentLocation';
import type { FoundBranch } from '@/state/selectors/filtered-locations';
import { setFilterLocations } from '@/state/slices/location';
import { store } from '@/state/store';
import { beginOneWayTrip, bookedTrip, end, start } from '../testing';
import { useChooseBranch } from './useChooseBranch';

const visited: string[] = [];
const mockGo = ({ pathname }: { pathname: string }) => void visited.push(pathname);

// Jest lifts this factory above the imports. The arrow around mockGo delays reading the constant
// until somebody navigates, when it has long been set.
jest.mock('@/navigation', () => ({
  navigateTo: (to: { pathname: string }) => mockGo(to),
  useLocalRouteParams: () => ({}),
}));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => (sandbox = await startSandbox()));
afterAll(() => sandbox.close());

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const onPartner = jest.fn();

beforeEach(async () => {
  sandbox.reset();
  visited.length = 0;
  await beginOneWayTrip();
});

/**
 * Presses a branch, by default 1003 of KOVARA for pick-up, and returns the live result of the
 * hooks. Recent branches and favourites are rendered along with it, so that a test can read them
 * after the press.
 */
async function choose(
  branch: Partial<FoundBranch>,
  { side = 'pickup', becomesRoundTrip = false }: { side?: ExchangeType; becomesRoundTrip?: boolean } = {},
) {
  const { result } = renderHook(
    () => ({
      ...useChooseBranch({ side, becomesRoundTrip, onPartner }),
      ...useRecentLocation(),
      ...useFavorites(),
    }),
    { wrapper },
  );
  await act(async () =>
    result.current.handleOnLocationPress({ id: '1003', brand: 'KOVARA', ...branch } as FoundBranch),
  );
  return result;
}

/**
 * Navigation is the last step of a booking, so the trip is completely written once this path has
 * been visited.
 */
const isDone = () => waitFor(() => expect(visited).toEqual(['ldtScreen']));

// The expected values are pick-up branch, return branch, pick-up time, return time and trip type.
// The trip begins one-way from 1001 to 1002, so 1003 replaces the chosen side, or both sides for a
// round trip. A branch closed at pick-up leaves that time undefined.
test.each<
  [what: string, branch: Partial<FoundBranch>, options: Parameters<typeof choose>[1], expected: unknown[]]
>([
  ['for pick-up', {}, {}, ['1003', '1002', start, end, 'ONE_WAY']],
  ['for the return', {}, { side: 'return' }, ['1001', '1003', start, end, 'ONE_WAY']],
  ['for both', {}, { becomesRoundTrip: true }, ['1003', '1003', start, end, 'ROUND_TRIP']],
  ['closed at pick-up', { isClosedAtPickup: true }, {}, ['1003', '1002', undefined, end, 'ONE_WAY']],
])(
  'a branch is taken for the booking, with the times of the filter: %s',
  async (_, branch, options, expected) => {
    await choose(branch, options);
    await isDone();
    expect(bookedTrip()).toEqual(expected);
  },
);

test('a filter with a date alone leaves the time open', async () => {
  setFilterLocations({ pickupTime: '' });
  await choose({});
  await isDone();
  // The empty time adds nothing after the T, so the date is kept without an invented hour.
  expect(bookedTrip()[2]).toBe('2030-06-12T');
});

// The branch is remembered before its brand is checked. After that the press ends at onPartner,
// with nothing visited and the trip unchanged.
test('a partner is asked about, and only remembered', async () => {
  const before = bookedTrip();
  const { current } = await choose({ id: '5001', name: 'Zorvi Northport', brand: 'ZORVI' });
  expect(onPartner).toHaveBeenCalledWith('ZORVI');
  expect([visited, bookedTrip()]).toEqual([[], before]);
  expect(current.recentLocationList[0]).toMatchObject({ id: '5001', searchActivityType: 'recent' });
});

// Being a partner's, branch 1005 is not booked, which leaves the remembering alone to be tested.
test('a favourite is not remembered a second time', async () => {
  const { result } = renderHook(useFavorites);
  act(() => result.current.handleFavorite({ id: '1005' }));
  const { current } = await choose({ id: '1005', brand: 'ZORVI' });
  expect(current.recentLocationList.map(({ id }) => id)).not.toContain('1005');
});
