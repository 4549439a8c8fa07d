import type { ModalId } from '@/foundation/constants';
import { defaultErrorHandler } from '@/services/errors';

/** What the screen around a rental's card has mounted for it. */
export interface CardHost {
  loadingModalId: ModalId;
  /** Shows the message that `setErrorMessage` gets. */
  errorModalId: ModalId;
  setErrorMessage: (message: string) => void;
}

/** Takes the loader's place, so it comes after that is hidden. */
export function showFailure(error: unknown, { errorModalId, setErrorMessage }: CardHost): void {
  // The app asks for an update by itself.
  if (error !== null) defaultErrorHandler(error, setErrorMessage, errorModalId);
}
