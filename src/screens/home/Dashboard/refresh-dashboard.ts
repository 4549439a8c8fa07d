import { generateNotificationId, KNotification } from '@/notifications';
import { comparePickup } from '@/services/booking/terms';
import { globalState } from '@/state/global-store';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setIsAppOpenFromCMDeeplink } from '@/state/slices/account';
import { refreshGuestTrips, unseen } from './refresh-guest-trips';
import { refreshMemberTrips } from './refresh-member-trips';

/** Loads all trips anew, and has reminders sent for them. Nobody has to wait for it. */
export function refreshDashboard(): void {
  refreshBeside(tovoLoginStatus(globalState()) ? refreshMemberTrips() : Promise.resolve());
}

/** The same while the member's trips load already, or have been loaded just now. */
export function refreshBeside(ofMember: Promise<void>): void {
  setIsAppOpenFromCMDeeplink(false);
  // Members can have bookings on the phone from the time before they joined.
  const ofGuest = refreshGuestTrips(ofMember.catch(() => {}));
  // Nobody catches what the server says to the member's calls: so the handler of all such failures tells the user.
  void Promise.all([ofMember, ofGuest]);
}

/**
 * For a booking whose change holds: what was to come at the old times goes at once, and comes at the new ones, also when
 * people see no dashboard any more.
 */
export function remindAnew(confirmationNumber: string): void {
  const { isTimeKept, isBranchKept } = comparePickup(confirmationNumber);
  // The alert about the check-in names no branch.
  const stillRight = isTimeKept ? [confirmationNumber] : [];
  if (isTimeKept && isBranchKept) {
    stillRight.push(generateNotificationId('pickupReminder', confirmationNumber));
  }
  void KNotification.takeBackTimes(confirmationNumber, stillRight);
  refreshUnseen();
}

/** Loads all trips anew behind what people see. Nobody hears of a failure, since the dashboard asks again. */
export function refreshUnseen(): void {
  const ofMember = tovoLoginStatus(globalState()) ? refreshMemberTrips(unseen) : Promise.resolve();
  void refreshGuestTrips(
    ofMember.catch(() => {}),
    unseen,
  );
}
