import type { ModalId } from '@/foundation/constants';
import { defaultErrorHandler, isApiError } from '@/services/errors';

/** By the code of a refusal, the modal that tells of it. */
export type RefusalModals = Partial<Record<string, ModalId>>;

/** Tells of a failure in the modal of its code, or as usual. `setMessage` gets the text of either. */
export function tellRefusal(
  failure: unknown,
  modals: RefusalModals,
  setMessage: (message: string) => void,
): void {
  defaultErrorHandler(failure, setMessage, isApiError(failure) ? modals[failure.code] : undefined);
}
