import { renderHook } from '@testing-library/react-native';

import { makeStore } from '@/client-library/store/make-store';
import { fakeRouter } from '@/navigation/testing';
import { globalState, setGlobalStore } from '@/state/global-store';
import { selectSelectedRegionCode } from '@/state/selectors/app-ui';
import { phoneReducer, setSelectedRegionCode } from '@/state/slices/account';
import { useCountryOfPhone } from './useCountryOfPhone';

/** The app's own region is GB. The flag of a French number is pressed, or none; then the selector sets a country. */
it.each([
  { pressed: true, picks: 'DE', chosen: ['DE'], left: 'GB' },
  // The region that the selector held before is a choice as well.
  { pressed: true, picks: 'GB', chosen: ['GB'], left: 'GB' },
  { pressed: true, picks: undefined, chosen: [], left: 'GB' },
  // Another phone of the same page asked.
  { pressed: false, picks: 'DE', chosen: [], left: 'DE' },
])('$chosen for a flag pressed ($pressed), with $picks picked', ({ pressed, picks, chosen, left }) => {
  setGlobalStore(makeStore({ phone: { selectedRegionCode: 'GB' } }, [phoneReducer]));
  const choose = jest.fn();
  const { result, rerender } = renderHook(() => useCountryOfPhone({ country_code: 'FR' }, choose));
  const turnTo = (isFocused: boolean) => {
    fakeRouter.isFocused = isFocused;
    rerender({});
  };

  if (pressed) result.current();
  turnTo(false);
  if (picks) setSelectedRegionCode(picks);
  turnTo(true);
  expect(choose.mock.calls.flat()).toEqual(chosen);
  expect(selectSelectedRegionCode(globalState())).toBe(left);

  // It acts once.
  turnTo(false);
  setSelectedRegionCode('IE');
  turnTo(true);
  expect(choose).toHaveBeenCalledTimes(chosen.length);
});
