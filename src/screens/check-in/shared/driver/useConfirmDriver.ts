import { useState } from 'react';

import { isSuccess } from '@/client-library/request/is-success';
import type { CheckInDriverDetailsPayload, ServiceMessage } from '@/client-library/records';
import { ModalIds, type ModalId, type RouteName } from '@/foundation/constants';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { commitCheckinDriverDetails } from '@/services/calls/check-in';
import { defaultErrorHandler, isTovoNetworkError } from '@/services/errors';
import { hideModal, showModal } from '@/state/app-slices';
import { refusedField } from './driver-form';
import type { DriverFormControls } from './useDriverForm';

/** Sends a driver who is on file, and leads on or back to what the server refuses. */
export function useConfirmDriver(driver: DriverFormControls, nextRoute: RouteName) {
  const [refusals, setRefusals] = useState<ServiceMessage[]>([]);
  const underLoader = useCallUnderLoader({ loader: ModalIds.loadingModal });
  const firstCode = refusals[0]?.code ?? '';

  return {
    /** All that the server said last time. */
    errorMessage: refusals.map(({ message }) => `${message}\n\n`).join(''),

    /** `modalFor` names the modal that tells of a code. */
    confirm: (details: CheckInDriverDetailsPayload, modalFor?: (code: string) => ModalId) =>
      underLoader(
        async () => {
          const answer = await commitCheckinDriverDetails(details, true);
          if (isSuccess(answer)) return () => navigateTo({ pathname: nextRoute });
          const code = answer.messages[0]?.code ?? '';
          if (isTovoNetworkError(code)) return () => showModal(ModalIds.networkErrorModal);
          return () => {
            setRefusals(answer.messages);
            showModal(modalFor?.(code) ?? ModalIds.defaultError);
          };
        },
        {
          onFailure: failure => {
            defaultErrorHandler(failure);
            kmLogError(LogType.General, `Error committing driver details ${reasonOf(failure)}`);
          },
        },
      ),

    onErrorModalClose: () => {
      hideModal(ModalIds.defaultError);
      const field = refusedField(firstCode);
      if (field) driver.refuse([field]);
    },
  };
}
