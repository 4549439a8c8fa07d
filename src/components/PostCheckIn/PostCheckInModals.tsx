/*
 * Places the three modals for a checked-in booking on a screen and connects them to what
 * `usePostCheckInModifyCancel` returns. All three are rendered at once; which of them shows is
 * decided in the store, by modal id.
 */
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
import type { usePostCheckInModifyCancel } from './usePostCheckInModifyCancel';

/**
 * Taken from the hook's return type, so that its result can be spread in and a change there shows
 * up here as a type error.
 */
export type PostCheckInModalsProps = Pick<
  ReturnType<typeof usePostCheckInModifyCancel>,
  'postCheckInModify' | 'postCheckInCancel' | 'busyQuestion'
>;

/**
 * What asks before a booking is changed or cancelled that is checked in. The screen's buttons show the modals
 * "postCheckInModify" and "postCheckInCancel".
 */
export function PostCheckInModals({
  postCheckInModify,
  postCheckInCancel,
  busyQuestion,
}: PostCheckInModalsProps) {
  const contactUs = useAppSelector(selectContactUs);
  // `busyQuestion` is compared with the id of each question, so at most one of the two is locked
  // at a time.
  return (
    <>
      <PostCheckInModifyModal
        isBusy={busyQuestion === ModalIds.postCheckInModify}
        onCheckInModify={() => void postCheckInModify()}
      />
      <PostCheckInCancelModal
        isBusy={busyQuestion === ModalIds.postCheckInCancel}
        onCheckInCancel={() => void postCheckInCancel()}
      />
      <CheckedInReservationCannotBeCancelledModal
        phoneNumber={contactUs}
        onModalDismissed={() => {
          hideModalIfShown(ModalIds.checkedInReservationCannotBeCancelledModal);
          // Read from the store at the moment of dismissal and not at render, so the block falls
          // on the booking that is open then.
          setBlockModifyCancel(selectConfirmationNumber(globalState()));
        }}
      />
    </>
  );
}
