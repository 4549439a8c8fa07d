import { goToRoutes, RouteConstants, type RouteName } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { fetchCheckin } from '@/services/calls/booking';
import { isApiError } from '@/services/errors';
import { globalState } from '@/state/global-store';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';

interface TripToCheckIn {
  confirmationNumber: string;
  customerFirstName: string;
  customerLastName: string;
}

/**
 * Opens the check-in of a trip or, when that is done, what it led to. Tells the user when it can't. The check-in leads
 * back to `lastPage` where it has one.
 */
export const navigateToCheckIn = (
  trip: TripToCheckIn,
  underLoader: CallUnderLoader,
  lastPage?: RouteName,
): Promise<void> =>
  underLoader(
    async () => {
      const { go_to } = await getCheckInDetails(trip);
      return go_to?.children[0] === goToRoutes.CONFIRMATION
        ? () =>
            navigateTo({ pathname: RouteConstants.checkInCompleted, params: { shouldTrackState: 'false' } })
        : () => navigateTo({ pathname: RouteConstants.checkInStart, params: { lastPage } });
    },
    {
      onFailure: (failure, tell) => {
        const isOfAnother = isApiError(failure) && failure.code === TOVOErrorCode.LAST_NAME_MISMATCH;
        const message = tx('confirm_modify_deeplink_account_mismatch_message');
        tell(isOfAnother ? { ...failure, message } : failure);
      },
    },
  );

/** Reads the ticket. Members check in under the name of their profile, whatever name the trip was booked under. */
export function getCheckInDetails(trip: TripToCheckIn) {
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
