import type { TermsOfUseFlagContent } from '@/foundation/feature-flags';
import { setStorageString } from '@/foundation/storage';

/** Keeps which terms the user has agreed to, so that only newer ones are asked for. */
export function acknowledgeTermsOfUse({
  terms_acknowledgement_updated_on: version,
}: TermsOfUseFlagContent): void {
  if (version) setStorageString('termsOfUseDate', version);
}
