import { clearStoredCredentials, ENROLLMENT_ENTRY_KEY } from '@/foundation/storage';
import {
  cleanAddressInfo,
  cleanDLInfo,
  cleanIndividualId,
  cleanPersonalInfo,
  cleanSelectedRegionCode,
} from '@/state/slices/account';

/** Nothing of what somebody has typed to join stays on the phone. */
export function forgetDraft(): void {
  clearStoredCredentials(ENROLLMENT_ENTRY_KEY);
  cleanSelectedRegionCode();
  cleanIndividualId();
  cleanDLInfo();
  cleanAddressInfo();
  cleanPersonalInfo();
}
