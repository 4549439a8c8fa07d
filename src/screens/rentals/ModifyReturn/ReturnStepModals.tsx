/*
 * Bundles the modals that a step mounts for its call: a loader, a service error and an offer to
 * phone. They are rendered without a condition and told apart by id. The loader's id is fixed,
 * while the other two come from the step.
 */
import { CallAboutErrorModal, ServiceModal } from '@/design-system/components/error-modals';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import type { ReturnStepModalIds } from './useReturnStep';

export interface ReturnStepModalsProps extends ReturnStepModalIds {
  /**
   * Goes to both error modals, as the service message of one and as the error message of the
   * other.
   */
  serviceError: string;
}

/** What both steps show while they wait, and when something goes wrong. */
export const ReturnStepModals = ({ errorModal, contactModal, serviceError }: ReturnStepModalsProps) => (
  <>
    <LoadingModal id={ModalIds.modifyReturnLoadingModal} />
    <ServiceModal
      id={errorModal}
      serviceMessage={serviceError}
      onModalDismissed={() => hideModalIfShown(errorModal)}
    />
    <CallAboutErrorModal
      modalId={contactModal}
      contactUs={useAppSelector(selectContactUs)}
      errorMessage={serviceError}
      closeTitle={tx('alert_service_error_okay')}
    />
  </>
);
