import { useState } from 'react';

import { ModalIds, type ModalId } from '@/foundation/constants';
import { useCallUnderLoader, type CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';

export interface ReturnStepModalIds {
  errorModal: ModalId;
  /** Offers a call. */
  contactModal: ModalId;
}

/** The one call of a step, whose modals `ReturnStepModals` holds. What the card prevents can only be solved by phone. */
export function useReturnStep(ids: ReturnStepModalIds, codesToCallAbout: readonly string[]) {
  const [serviceError, setServiceError] = useState('');
  const underLoader = useCallUnderLoader({
    loader: ModalIds.modifyReturnLoadingModal,
    errorModal: ids.errorModal,
    setMessage: setServiceError,
  });

  const submit: CallUnderLoader = (task, { onFailure, ...options } = {}) =>
    underLoader(task, {
      ...options,
      onFailure: (failure, tell) => {
        if (!isApiError(failure) || !codesToCallAbout.includes(failure.code)) {
          return onFailure ? onFailure(failure, tell) : tell(failure);
        }
        setServiceError(failure.message);
        showModal(ids.contactModal);
      },
    });

  return { submit, modals: { ...ids, serviceError } };
}
