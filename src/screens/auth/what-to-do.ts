import { tx } from '@/localization';
import type { ApiError } from '@/services/errors';
import { isTovoNetworkError } from '@/services/errors';

/** For the user, after a call that failed silently. */
export function whatToDo(refusal: ApiError | undefined): string {
  if (isTovoNetworkError(refusal?.code)) return tx('reachability_details');
  return refusal?.message ?? tx('error_generic_title');
}
