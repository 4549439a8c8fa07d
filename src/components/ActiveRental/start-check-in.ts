import { goToRoutes, RouteConstants, type RouteName } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { openTicket, type KnownBooking } from '@/services/booking/own-records';
import { isApiError } from '@/services/errors';
import { globalState } from '@/state/global-store';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { selectHasMember } from '@/state/session-gate';

/**
 * Opens the check-in of a trip or, when that is done, what it led to. Tells the user when it can't. The check-in leads
 * back to `lastPage` where it has one.
 */
export const navigateToCheckIn = (
  trip: KnownBooking,
  underLoader: CallUnderLoader,
  lastPage?: RouteName,
): Promise<void> =>
  underLoader(
    async () => {
      const { go_to } = await openTicket(asDriver(trip));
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

/** Members check in under the name of their profile, whatever name the trip was booked under. */
function asDriver({ confirmationNumber, ...named }: KnownBooking): KnownBooking {
  const state = globalState();
  const { firstName = '', lastName = '' } = selectHasMember(state) ? selectContactInformation(state) : named;
  return { confirmationNumber, firstName, lastName };
}
