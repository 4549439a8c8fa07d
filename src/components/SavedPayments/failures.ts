import { isNetworkFailure, tellFailure } from '@/services/errors';
import type { CallOptions } from '@/services/request';

/** Tells of a failure where a card is entered. Without a network its page is empty, so the way leads back first. */
export function tellCardFailure(failure: unknown, goBack: () => void): void {
  if (isNetworkFailure(failure)) goBack();
  tellFailure(failure);
}

/** For the call that opens a card page: who has left it hears nothing of a missing network. */
export const tellOnlyWhoWaits: CallOptions = { skipShowNetworkErrorModal: true };
