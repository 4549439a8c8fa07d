import { globalState } from '@/state/global-store';
import { selectUserFirstAndLastName } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';

/** What a form about the renter begins with: the member's name; empty for guests. */
export function readMemberName(): { firstName: string; lastName: string } {
  const state = globalState();
  if (!tovoLoginStatus(state)) return { firstName: '', lastName: '' };
  const { userFirstName: firstName, userLastName: lastName } = selectUserFirstAndLastName(state);
  return { firstName, lastName };
}
