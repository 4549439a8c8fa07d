import { globalState } from '@/state/global-store';
import { selectUserFirstAndLastName } from '@/state/selectors/profile-session';
import { selectHasMember } from '@/state/session-gate';

/** What a form about the renter begins with: the member's name; empty for guests. */
export function readMemberName(): { firstName: string; lastName: string } {
  const state = globalState();
  if (!selectHasMember(state)) return { firstName: '', lastName: '' };
  const { userFirstName: firstName, userLastName: lastName } = selectUserFirstAndLastName(state);
  return { firstName, lastName };
}
