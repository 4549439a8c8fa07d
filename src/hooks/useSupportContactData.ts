import { useMemo } from 'react';

import { getRegionCode } from '@/foundation/locale';
import { selectSupportNumbers, type SupportNumbers } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';

/** Whom to call and where to read on, in the user's region. */
export function useSupportContactData(): SupportNumbers | undefined {
  const region = getRegionCode();
  const selectNumbers = useMemo(() => selectSupportNumbers(region), [region]);
  return useAppSelector(selectNumbers)[region];
}
