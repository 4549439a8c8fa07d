/*
 * Commits the details of a driver inside the step's loader. Each outcome but a session timeout
 * comes back as a function that navigates or shows a modal, so the call itself changes nothing on
 * the screen; the timeout is thrown.
 */
import { isSuccess } from '@/client-library/request/is-success';
import type { CheckInDriverDetailsPayload } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { commitCheckinDriverDetails } from '@/services/calls/check-in';
import { isSessionTimeoutError, isTovoNetworkError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { useStep } from '../../steps';
import type { RefusalModals } from '../refusal-modals';
import { useStepCall } from '../useStepCall';
import { refusedField } from './driver-form';
import type { DriverFormControls } from './useDriverForm';

/** Sends a driver who is on file, and leads on or back to what the server refuses. */
export function useConfirmDriver(driver: DriverFormControls, modals: RefusalModals = {}) {
  const { pathname } = useStep('headStart');
  const underLoader = useStepCall();

  return (details: CheckInDriverDetailsPayload) =>
    underLoader(
      async () => {
        const answer = await commitCheckinDriverDetails(details, true);
        if (isSuccess(answer)) return () => navigateTo({ pathname });

        // The first message alone decides what follows. Without one the code is empty, and neither
        // the timeout nor the network case is met on the strength of a reason.
        const [reason] = answer.messages;
        if (isSessionTimeoutError(reason)) throw reason;
        const code = reason?.code ?? '';
        if (isTovoNetworkError(code)) return () => showModal(ModalIds.networkErrorModal);
        return () => {
          // The field is only noted here: `refuseAfterError` leaves it untouched until the form's
          // `onErrorClosed` runs.
          const field = refusedField(code);
          if (field) driver.refuseAfterError([field]);
          // All messages are shown, with a blank line between them.
          const text = answer.messages.map(({ message }) => message).join('\n\n');
          showModal(modals[code] ?? ModalIds.defaultError, text);
        };
      },
      { log: 'Error committing driver details' },
    );
}
