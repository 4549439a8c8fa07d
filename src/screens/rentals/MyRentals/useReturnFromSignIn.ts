import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { ModalIds, ToastIds } from '@/foundation/constants';
import { isEmailDue } from '@/hooks/profile-lock';
import { setRouteParams } from '@/navigation';
import { showModal, showToast } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectDNRError } from '@/state/selectors/profile-session';

/** Greets a member who left this screen as a guest, or asks for what the profile lacks. */
export function useReturnFromSignIn(hasReturned: boolean): void {
  const isDue = useIsFocused() && hasReturned;
  useEffect(() => {
    if (!isDue) return;
    setRouteParams('myRentals', { isSignInStatusChange: 'false' });
    if (isEmailDue()) showModal(ModalIds.dupeEmailMyRentals);
    else if (!selectDNRError(globalState())) showToast(ToastIds.myRentalSignInSuccess);
  }, [isDue]);
}
