import { useMemo } from 'react';

import { getRegionCode } from '@/foundation/locale';
import { useAppSelector } from '@/foundation/use-app-selector';
import { selectSupportNumbers, type SupportNumbers } from '@/state/selectors/support';

/** Whom to call and where to read on, in the user's region. */
export function useSupportContactData(): SupportNumbers | undefined {
  const region = getRegionCode();
  const selectNumbers = useMemo(() => selectSupportNumbers(region), [region]);
  return useAppSelector(selectNumbers)[region];
}
