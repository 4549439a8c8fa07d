import { useState } from 'react';

import { isSuccess } from '@/client-library/request/is-success';
import type { CheckInDriverDetailsPayload } from '@/client-library/records';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { commitCheckinDriverDetails } from '@/services/calls/check-in';
import { isSessionTimeoutError, isTovoNetworkError } from '@/services/errors';
import { hideModal, showModal } from '@/state/app-slices';
import { useStep } from '../../steps';
import { useStepCall } from '../useStepCall';
import { refusedField } from './driver-form';
import type { DriverFormControls } from './useDriverForm';

/** Sends a driver who is on file, and leads on or back to what the server refuses. */
export function useConfirmDriver(driver: DriverFormControls) {
  const { pathname } = useStep('headStart');
  const [refusal, setRefusal] = useState({ code: '', message: '' });
  const setErrorMessage = (message: string) => setRefusal({ code: '', message });
  const underLoader = useStepCall({ loader: ModalIds.loadingModal, setMessage: setErrorMessage });

  return {
    errorMessage: refusal.message,
    /** For what has nothing to do with a field. */
    setErrorMessage,

    /** `modalFor` names the modal that tells of a code. */
    confirm: (details: CheckInDriverDetailsPayload, modalFor?: (code: string) => ModalId) =>
      underLoader(
        async () => {
          const answer = await commitCheckinDriverDetails(details, true);
          if (isSuccess(answer)) return () => navigateTo({ pathname });

          const [reason] = answer.messages;
          if (isSessionTimeoutError(reason)) throw reason;
          const code = reason?.code ?? '';
          if (isTovoNetworkError(code)) return () => showModal(ModalIds.networkErrorModal);
          return () => {
            setRefusal({ code, message: answer.messages.map(({ message }) => message).join('\n\n') });
            showModal(modalFor?.(code) ?? ModalIds.defaultError);
          };
        },
        { log: 'Error committing driver details' },
      ),

    onErrorModalClose: () => {
      hideModal(ModalIds.defaultError);
      const field = refusedField(refusal.code);
      if (field) driver.refuse([field]);
    },
  };
}
