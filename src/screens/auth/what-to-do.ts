import type { ApiError } from '@/foundation/errors';
import { isTovoNetworkError } from '@/foundation/errors';
import { tx } from '@/localization';

/** For the user, after a call that failed silently. */
export function whatToDo(refusal: ApiError | undefined): string {
  if (isTovoNetworkError(refusal?.code)) return tx('reachability_details');
  return refusal?.message ?? tx('error_generic_title');
}
