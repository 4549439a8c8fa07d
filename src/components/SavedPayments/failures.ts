import { ModalIds, type ModalId } from '@/foundation/constants';
import { defaultErrorHandler, isCancelFunctionError, isNetworkFailure } from '@/services/errors';
import type { CallOptions } from '@/services/request';

/** Tells why a payment method could not be changed, or did not pay. Null: the app asks for an update by itself. */
export function tellPaymentFailure(
  failure: unknown,
  setErrorMessage: ((message: string) => void) | null,
  errorModal: ModalId = ModalIds.editPaymentMethodsServiceError,
): void {
  if (failure === null || isCancelFunctionError(failure)) return;
  defaultErrorHandler(failure, setErrorMessage, errorModal);
}

interface CardScreen {
  errorModal: ModalId;
  setErrorMessage: (message: string) => void;
  goBack: () => void;
}

/** The same where a card is entered. Without a network its page is empty, so the way leads back first. */
export function tellCardFailure(failure: unknown, { errorModal, setErrorMessage, goBack }: CardScreen): void {
  if (isNetworkFailure(failure)) goBack();
  tellPaymentFailure(failure, setErrorMessage, errorModal);
}

/** For the call that opens a card page: who has left it hears nothing of a missing network. */
export const tellOnlyWhoWaits: CallOptions = { skipShowNetworkErrorModal: true };
