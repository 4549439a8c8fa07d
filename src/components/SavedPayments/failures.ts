import { type ModalId } from '@/foundation/constants';
import { defaultErrorHandler, isCancelFunctionError, isNetworkFailure } from '@/services/errors';
import type { CallOptions } from '@/services/request';

/** Tells why a payment method could not be changed, or did not pay. Null: the app asks for an update by itself. */
export function tellPaymentFailure(failure: unknown, errorModal?: ModalId): void {
  if (failure !== null && !isCancelFunctionError(failure)) defaultErrorHandler(failure, errorModal);
}

/** The same where a card is entered. Without a network its page is empty, so the way leads back first. */
export function tellCardFailure(failure: unknown, goBack: () => void): void {
  if (isNetworkFailure(failure)) goBack();
  tellPaymentFailure(failure);
}

/** For the call that opens a card page: who has left it hears nothing of a missing network. */
export const tellOnlyWhoWaits: CallOptions = { skipShowNetworkErrorModal: true };
