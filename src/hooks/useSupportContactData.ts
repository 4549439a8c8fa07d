import { useMemo } from 'react';

import { FallbackPrivacyPolicyUrl } from '@/foundation/constants/web-urls';
import { selectSupportNumbers, type SupportNumbers } from '@/state/selectors/support';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';

/** Whom to call and where to read on, in the user's region. */
export function useSupportContactData(): SupportNumbers | undefined {
  const region = useAppSelector(selectUserRegion);
  const selectNumbers = useMemo(() => selectSupportNumbers(region), [region]);
  return useAppSelector(selectNumbers)[region];
}

/** That of the user's region, or the general one until the region's contacts are known. */
export const usePrivacyPolicyUrl = (): string =>
  useSupportContactData()?.privacyPolicyUrl ?? FallbackPrivacyPolicyUrl;
