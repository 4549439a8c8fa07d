/*
 * Checks what a press on the location field does: where it leads, which source it stores and
 * whether it is tracked.
 */
import { renderHook } from '@testing-library/react-native';

import { trackActionForAdobe } from '@/analytics';
import { fakeRouter } from '@/navigation/testing';
import { globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import '@/state/store';
import { setNavigationSource } from '@/state/slices/location';
import { useLocationInput } from './useLocationInput';

// Only the tracking call is replaced. The action names stay real, so "home:location tap" is what
// the hook really sends.
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  trackActionForAdobe: jest.fn(),
}));

test.each([
  ['dashboard', false, [[{ action: 'home:location tap' }]]],
  ['ldtScreen', true, []],
])('leads from %s to the search, which knows for what the branch is', (route, isOneWay, tracked) => {
  fakeRouter.route = route;
  // The store and the mock outlive a case, so both are reset before the press.
  setNavigationSource(null);
  jest.mocked(trackActionForAdobe).mockClear();
  renderHook(() => useLocationInput(isOneWay)).result.current.enterLocation();

  expect(fakeRouter.ways).toEqual([`locationSearch?lastPage=${route}&isOneWay=${isOneWay}`]);
  expect(globalState().getIn(key('app.navigation.source'))).toBe('location_input');
  expect(jest.mocked(trackActionForAdobe).mock.calls).toEqual(tracked);
});
