import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { ModalIds, ToastIds } from '@/foundation/constants';
import { setRouteParams } from '@/navigation';
import { showModal, showToast } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectContactInformation, selectDNRError } from '@/state/selectors/profile-session';

/** Greets a member who left this screen as a guest, or asks for what the profile lacks. */
export function useReturnFromSignIn(hasReturned: boolean): void {
  const isDue = useIsFocused() && hasReturned;
  useEffect(() => {
    if (!isDue) return;
    setRouteParams('myRentals', { isSignInStatusChange: 'false' });
    const state = globalState();
    if (selectContactInformation(state).shouldUpdateEmail) showModal(ModalIds.dupeEmailMyRentals);
    else if (!selectDNRError(state)) showToast(ToastIds.myRentalSignInSuccess);
  }, [isDue]);
}
