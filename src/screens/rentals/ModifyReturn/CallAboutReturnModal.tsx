import { CallAboutErrorModal } from '@/design-system/components/error-modals';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';

/** Both steps lie on each other, so each has an id of its own for it. */
export const CallAboutReturnModal = ({ id }: { id: ModalId }) => (
  <CallAboutErrorModal
    modalId={id}
    contactUs={useAppSelector(selectContactUs)}
    closeTitle={tx('alert_service_error_okay')}
  />
);
