/*
 * Supplies the props for the fee modal and a function that opens it when a fee is due. The screen
 * spreads `feeModal` into the modal and calls `showNewFee`, whose result says whether the modal
 * was opened. Closing the modal marks the fee as seen for as long as the hook stays mounted, hides
 * the modal at once and reports to the server in the background.
 */
import { useRef } from 'react';

import { ModalIds } from '@/foundation/constants';
import { showYoungDriverModalValue } from '@/foundation/constants/app';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { formatPrice } from '@/foundation/texts';
import { useTellFailure } from '@/hooks/useTellFailure';
import { ackYoungFee } from '@/services/calls/check-in';
import { isApiError } from '@/services/errors';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectIsYoungRenterFeeAlreadyInReservation } from '@/state/selectors/app-ui';
import { selectCheckinYoungDriver, selectYoungRenterFee } from '@/state/selectors/check-in-session';
import { setShouldOpenEstimatedTotal } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { useIsModify } from '../../steps';
import type { YoungRenterFeeModalProps } from './YoungRenterFeeModal';

/** Tells young drivers once of a fee that the reservation did not have. A change of a check-in never does. */
export function useYoungRenterFee() {
  const isModify = useIsModify();
  const tellFailure = useTellFailure();
  const fee = useAppSelector(selectYoungRenterFee);
  // A ref and not state: only `showNewFee` reads it, at the time of the call, so a change needs no
  // render.
  const isSeen = useRef(false);

  // Catches its own rejection, so `handleCloseModal` can drop the promise without an unhandled
  // error. Each failure is logged, but only an API error is told to the renter.
  const acknowledge = () =>
    ackYoungFee({ skipShowNetworkErrorModal: true }).catch((error: unknown) => {
      kmLogError(LogType.Service, 'Error acknowledging young renter fee', reasonOf(error));
      if (isApiError(error)) tellFailure(error);
    });

  const feeModal: YoungRenterFeeModalProps = {
    fee: formatPrice(fee?.total_amount_payment, false),
    handleCloseModal: () => {
      isSeen.current = true;
      hideModal(ModalIds.checkInYoungRenterFee);
      void acknowledge();
    },
    // Neither sets `isSeen` nor acknowledges, so a later `showNewFee` can open the modal again.
    onEstimatedTotalPress: () => {
      hideModal(ModalIds.checkInYoungRenterFee);
      setShouldOpenEstimatedTotal(true);
    },
  };

  return {
    /** For the `YoungRenterFeeModal` of the screen. */
    feeModal,
    /** Shows that modal, and says so, when there is something to tell. */
    showNewFee: (): boolean => {
      // Reads the store when called, so the answer doesn't depend on the last render.
      const isDue =
        !isModify &&
        !isSeen.current &&
        selectCheckinYoungDriver(globalState()) === showYoungDriverModalValue &&
        !selectIsYoungRenterFeeAlreadyInReservation(globalState());
      if (isDue) showModal(ModalIds.checkInYoungRenterFee);
      return isDue;
    },
  };
}
