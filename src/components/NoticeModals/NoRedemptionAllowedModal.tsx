import { ModalIds } from '@/foundation/constants';
import { DefaultInfoModal } from './DefaultInfoModal';

/** Tells that nothing of this booking can be paid with points. */
export const NoRedemptionAllowedModal = () => (
  <DefaultInfoModal
    modalId={ModalIds.noRedemptionAllowed}
    title="currently_dont_allow_points_unsupported_title"
    description="currently_dont_allow_points_unsupported"
  />
);
