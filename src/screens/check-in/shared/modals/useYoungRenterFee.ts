import { useNavigation } from 'expo-router';

import { ModalIds } from '@/foundation/constants';
import { showYoungDriverModalValue } from '@/foundation/constants/app';
import { kmLogError, LogType } from '@/foundation/log';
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

/** Whether the check-in has brought a young driver a fee that the reservation did not have. */
export const isYoungRenterFeeNew = (): boolean =>
  selectCheckinYoungDriver(globalState()) === showYoungDriverModalValue &&
  !selectIsYoungRenterFeeAlreadyInReservation(globalState());

/** What the `YoungRenterFeeModal` of a screen needs. `setMessage` gets the text of the screen's "defaultError". */
export function useYoungRenterFee(
  setMessage: (message: string) => void,
): Pick<YoungRenterFeeModalProps, 'fee' | 'handleCloseModal' | 'onEstimatedTotalPress'> {
  const screen = useNavigation();
  const fee = useAppSelector(selectYoungRenterFee);

  const acknowledge = () =>
    ackYoungFee().catch((error: unknown) => {
      kmLogError(LogType.Service, 'Error acknowledging young renter fee', error);
      if (isApiError(error) && screen.isFocused()) defaultErrorHandler(error, setMessage);
    });

  return {
    fee: formatPrice(fee?.total_amount_payment, false),
    handleCloseModal: () => {
      hideModal(ModalIds.checkInYoungRenterFee);
      void acknowledge();
    },
    onEstimatedTotalPress: () => {
      hideModal(ModalIds.checkInYoungRenterFee);
      setShouldOpenEstimatedTotal(true);
    },
  };
}
