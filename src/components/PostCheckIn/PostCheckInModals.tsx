import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import { hideModalIfShown } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectConfirmationNumber } from '@/state/selectors/check-in-session';
import { selectContactUs } from '@/state/selectors/support';
import { setBlockModifyCancel } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { CheckedInReservationCannotBeCancelledModal } from './CheckedInReservationCannotBeCancelledModal';
import { PostCheckInCancelModal } from './PostCheckInCancelModal';
import { PostCheckInModifyModal } from './PostCheckInModifyModal';
import { usePostCheckInModifyCancel, type PostCheckInHost } from './usePostCheckInModifyCancel';

export interface PostCheckInModalsProps extends PostCheckInHost {
  /** What `setErrorMessage` was given. */
  errorMessage: string;
}

/**
 * All that a screen needs to change or cancel a booking that is checked in. Its buttons show the modals "postCheckInModify"
 * and "postCheckInCancel". The "defaultError" modal is here too, for all errors of the screen.
 */
export function PostCheckInModals({ errorMessage, ...host }: PostCheckInModalsProps) {
  const { postCheckInModify, postCheckInCancel, refetchTicket } = usePostCheckInModifyCancel(host);
  const contactUs = useAppSelector(selectContactUs);
  return (
    <>
      <PostCheckInModifyModal onCheckInModify={() => void postCheckInModify()} />
      <PostCheckInCancelModal onCheckInCancel={() => void postCheckInCancel()} />
      <CheckedInReservationCannotBeCancelledModal
        phoneNumber={contactUs}
        onModalDismissed={() => {
          hideModalIfShown(ModalIds.checkedInReservationCannotBeCancelledModal);
          setBlockModifyCancel(selectConfirmationNumber(globalState()));
        }}
      />
      <DefaultErrorModal
        errorMessage={errorMessage}
        onPressClose={() => {
          hideModalIfShown(ModalIds.defaultError);
          void refetchTicket();
        }}
      />
    </>
  );
}
