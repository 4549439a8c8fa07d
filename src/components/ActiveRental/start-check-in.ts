import { goToRoutes, RouteConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { fetchCheckin } from '@/services/calls/booking';
import { isApiError } from '@/services/errors';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { showFailure, type CardHost } from './card-host';

export interface TripToCheckIn {
  confirmationNumber: string;
  customerFirstName: string;
  customerLastName: string;
}

/** Opens the check-in of a trip or, when that is done, what it led to. Tells the user when it can't. */
export async function navigateToCheckIn(trip: TripToCheckIn, host: CardHost): Promise<void> {
  const { loadingModalId, errorModalId, setErrorMessage } = host;
  showModal(loadingModalId);
  try {
    const { go_to } = await getCheckInDetails(trip);
    hideModal(loadingModalId);
    if (go_to?.children[0] === goToRoutes.CONFIRMATION) {
      navigateTo({ pathname: RouteConstants.checkInCompleted, params: { shouldTrackState: 'false' } });
    } else {
      navigateTo({ pathname: RouteConstants.checkInStart });
    }
  } catch (error) {
    hideModal(loadingModalId);
    if (isApiError(error) && error.code === TOVOErrorCode.LAST_NAME_MISMATCH) {
      setErrorMessage(tx('confirm_modify_deeplink_account_mismatch_message'));
      showModal(errorModalId);
    } else {
      showFailure(error, host);
    }
  }
}

/** Members check in under the name of their profile, whatever name the trip was booked under. */
function getCheckInDetails(trip: TripToCheckIn) {
  const state = globalState();
  const { firstName = '', lastName = '' } = tovoLoginStatus(state)
    ? selectContactInformation(state)
    : { firstName: trip.customerFirstName, lastName: trip.customerLastName };
  return fetchCheckin({
    confirmation_number: trip.confirmationNumber,
    first_name: firstName,
    last_name: lastName,
  });
}
