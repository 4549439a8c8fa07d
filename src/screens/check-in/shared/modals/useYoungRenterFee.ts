import { useNavigation } from 'expo-router';
import { useRef } from 'react';

import { ModalIds } from '@/foundation/constants';
import { showYoungDriverModalValue } from '@/foundation/constants/app';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { formatPrice } from '@/foundation/texts';
import { ackYoungFee } from '@/services/calls/check-in';
import { defaultErrorHandler, isApiError } from '@/services/errors';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectIsYoungRenterFeeAlreadyInReservation } from '@/state/selectors/app-ui';
import { selectCheckinYoungDriver, selectYoungRenterFee } from '@/state/selectors/check-in-session';
import { setShouldOpenEstimatedTotal } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import type { YoungRenterFeeModalProps } from './YoungRenterFeeModal';

/** Tells young drivers once of a fee that the reservation did not have. `setMessage` gets the text of "defaultError". */
export function useYoungRenterFee(setMessage: (message: string) => void) {
  const screen = useNavigation();
  const fee = useAppSelector(selectYoungRenterFee);
  const isSeen = useRef(false);

  const acknowledge = () =>
    ackYoungFee({ skipShowNetworkErrorModal: true }).catch((error: unknown) => {
      kmLogError(LogType.Service, 'Error acknowledging young renter fee', reasonOf(error));
      if (isApiError(error) && screen.isFocused()) defaultErrorHandler(error, setMessage);
    });

  const feeModal: YoungRenterFeeModalProps = {
    fee: formatPrice(fee?.total_amount_payment, false),
    handleCloseModal: () => {
      isSeen.current = true;
      hideModal(ModalIds.checkInYoungRenterFee);
      void acknowledge();
    },
    onEstimatedTotalPress: () => {
      hideModal(ModalIds.checkInYoungRenterFee);
      setShouldOpenEstimatedTotal(true);
    },
  };

  return {
    /** For the `YoungRenterFeeModal` of the screen. */
    feeModal,
    /** Whether that modal has something to tell now. A change of a check-in never does. */
    isFeeDue: (): boolean =>
      !isSeen.current &&
      selectCheckinYoungDriver(globalState()) === showYoungDriverModalValue &&
      !selectIsYoungRenterFeeAlreadyInReservation(globalState()),
  };
}
