import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { globalState } from '@/state/global-store';
import { selectSelectedRegionCode } from '@/state/selectors/app-ui';
import { setSelectedRegionCode } from '@/state/slices/account';

/**
 * All phone numbers of the app share one country selector, which tells its choice in one place. The phone whose flag
 * was pressed puts its own country there first, so that any other one found after the return is the choice. The other
 * phones keep theirs. Gives the function for the press.
 */
export function useCountryOfPhone(
  { country_code }: { country_code?: string },
  choose: (countryCode: string) => void,
): () => void {
  const pressed = useRef<{ ownCountry: string; countryBefore: string }>(undefined);

  const takeChoice = useEffectEvent(() => {
    if (!pressed.current) return;
    const { ownCountry, countryBefore } = pressed.current;
    pressed.current = undefined;
    const chosen = selectSelectedRegionCode(globalState());
    setSelectedRegionCode(countryBefore);
    if (chosen !== ownCountry) choose(chosen);
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) takeChoice();
  }, [isFocused]);

  return () => {
    const countryBefore = selectSelectedRegionCode(globalState());
    const ownCountry = country_code || countryBefore;
    pressed.current = { ownCountry, countryBefore };
    setSelectedRegionCode(ownCountry);
  };
}
