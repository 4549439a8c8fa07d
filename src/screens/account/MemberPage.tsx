import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useState, type ReactNode } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { isProfileLocked } from '@/hooks/profile-lock';
import { dismissToScreen, OnlyWith, Redirect } from '@/navigation';
import { hideModal } from '@/state/app-slices';
import { selectRenderConfirmPassword } from '@/state/selectors/app-ui';
import { getLastMember, selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';

interface MemberPageProps {
  name: string;
  /** The lock of the profile covers it. */
  hasLock: boolean;
  children: ReactNode;
}

/** A page that is only for members. Guests are led home, and for another member it opens anew. */
export const MemberPage = ({ name, hasLock, children }: MemberPageProps) => (
  <OnlyWith key={useAppSelector(getLastMember)} needed={selectHasMember}>
    {hasLock ? <Unlocked name={name}>{children}</Unlocked> : children}
  </OnlyWith>
);

/** With these pages a stranger could take the account over, so they give way to the locked profile. */
function Unlocked({ name, children }: { name: string; children: ReactNode }) {
  const below = useNavigation().getState()?.routes.at(-2)?.name;
  // A booking asks for the card anew. It stays open itself, and pays with the cards of a locked profile too.
  const [isForBooking] = useState(
    name === RouteConstants.editPaymentMethodsWebView && below === RouteConstants.reservation,
  );
  // After a restart only the time tells, not the flag.
  const [wasLocked] = useState(isProfileLocked);
  const isLocked = useAppSelector(selectRenderConfirmPassword);
  const mustLeave = useIsFocused() && isLocked && !wasLocked && !isForBooking;
  useEffect(() => {
    if (!mustLeave) return;
    // What the page asks would be open again with it.
    hideModal();
    dismissToScreen(lockedProfile);
  }, [mustLeave]);
  return wasLocked && !isForBooking ? <Redirect {...lockedProfile} /> : children;
}

const lockedProfile = { pathname: RouteConstants.profileScreen };
