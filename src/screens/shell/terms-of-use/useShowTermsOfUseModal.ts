import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { FeatureFlags, getJSONFlag } from '@/foundation/feature-flags';
import { setTermsModalVisibility, setTOUModalNeedsToBeSeen } from '@/state/app-slices';

/** Here the user agrees by the buttons, or reads the terms. */
const exceptOn: readonly string[] = [RouteConstants.onboarding, RouteConstants.termsOfUseWebViewModal];

/** Asks for new terms of use to be acknowledged when the user goes to another screen. */
export function useShowTermsOfUseModal(): void {
  const path = usePathname().replace('/', '');
  useEffect(() => {
    if (path === '' || exceptOn.includes(path)) return;
    if (!getJSONFlag(FeatureFlags.termsOfUseFlag).show_terms) return;
    setTermsModalVisibility(true);
    setTOUModalNeedsToBeSeen(true);
  }, [path]);
}
