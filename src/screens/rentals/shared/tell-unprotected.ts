import { trackErrorForAdobe } from '@/analytics';
import type { ModalId } from '@/foundation/constants';
import { ErrorCode } from '@/foundation/constants/error-codes';
import { defaultCatcher, isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';

/** Without a proof that a person asks, the call never left the phone: people can ring up instead. */
export function tellUnprotected(failure: unknown, modal: ModalId): boolean {
  if (!isApiError(failure) || failure.code !== ErrorCode.APP.RECAPTCHA_ERROR) return false;
  // Failures of the server are reported on their way here.
  trackErrorForAdobe(failure).catch(defaultCatcher('trackErrorForAdobe'));
  showModal(modal);
  return true;
}
