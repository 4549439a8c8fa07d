import type { SessionAnswer } from '@/client-library/records';
import { checkInDriverAssociate } from '@/services/calls/check-in';
import { selectTicketCheckInDriverInfo } from '@/state/selectors/check-in-session';
import { selectSessionProfile } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * Makes the member who is signed in the driver of a ticket that has no licence yet. Without an answer there was nothing
 * to do. What counts is what the screen last showed, also when another call changes the ticket before this one.
 */
export function useCheckInDriverAssociate() {
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const member = useAppSelector(selectSessionProfile);
  const driver = useAppSelector(selectTicketCheckInDriverInfo);
  const isDue = isSignedIn && !!member && !driver?.license_profile;

  return {
    handleDriverAssociate: async (): Promise<SessionAnswer | undefined> =>
      isDue ? checkInDriverAssociate() : undefined,
  };
}
