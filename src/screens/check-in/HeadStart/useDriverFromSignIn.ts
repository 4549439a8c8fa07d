/*
 * Tries to make the signed-in member the driver of the check-in and works out what has to follow.
 * It runs by itself on arrival from sign-in, and the caller can run it again through takeMember.
 * Each outcome becomes a function for underLoader to go on with, or undefined when nothing has to
 * follow. A name mismatch opens a modal whose dismissal clears the session and signs the member
 * out.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { ModalIds, RouteConstants } from '@/foundation/constants';
import { ExpiredDLErrors, TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { CallUnderLoader, NextStep } from '@/hooks/useCallUnderLoader';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { clearCheckInSession } from '@/services/booking/unfinished-flows';
import { defaultCatcher } from '@/services/errors';
import { handleSignOut } from '@/services/session';
import { showModal } from '@/state/app-slices';
import { useCheckInDriverAssociate } from '../shared/driver/useCheckInDriverAssociate';
import { tellRefusal } from '../shared/refusal-modals';
import { findTicketMessage } from '../shared/ticket-messages';

interface SignInSettings {
  /** The member has signed in on the way here. */
  isFromSignIn: boolean;
  /**
   * Whether a driver was known at the render that made takeMember, so before the answer to the
   * call.
   */
  isDriverKnown: boolean;
  underLoader: CallUnderLoader;
}

/** Makes the member who has just signed in the driver. Somebody else's check-in they can only leave, signed out. */
export function useDriverFromSignIn({ isFromSignIn, isDriverKnown, underLoader }: SignInSettings) {
  const { handleDriverAssociate } = useCheckInDriverAssociate();
  /** `searchDriver` follows when the member is not the one either. */
  const takeMember = (searchDriver?: NextStep) =>
    underLoader(
      async () => {
        // The checks below run from the most to the least pressing: no answer, an expired license,
        // no driver in the session, a missing second id. An expired license wins even if the
        // session has no driver.
        const answer = await handleDriverAssociate();
        if (!answer) return searchDriver;
        const expired = findTicketMessage(answer, ...ExpiredDLErrors);
        if (expired) {
          const text = expired.message || tx('check_in_dl_expiry_error_message');
          return () => showModal(ModalIds.checkInExpiredDL, text);
        }
        if (!answer.session.check_in?.driver_info) return searchDriver;
        // The details page is opened only for a driver who was known already and whose answer has
        // the missing id message. If either is lacking, the page just stays.
        if (!isDriverKnown || !findTicketMessage(answer, TOVOErrorCode.TOVO_NATIONAL_ID_MISSING))
          return undefined;
        return () =>
          navigateTo({
            pathname: RouteConstants.confirmDriverDetails,
            params: { isMissingSecondaryLegalId: 'true' },
          });
      },
      { onFailure: failure => tellRefusal(failure, refusalModals) },
    );
  // The first try passes no searchDriver, so a member who doesn't fit stays on this page until
  // they press a button.
  const takeMemberAtFirst = useEffectEvent(() => takeMember());
  useEffect(() => {
    if (isFromSignIn) void takeMemberAtFirst();
  }, [isFromSignIn]);

  const [isSigningOut, setIsSigningOut] = useState(false);
  // Clearing comes before signing out, and its failure goes to the catcher.
  const signOut = useOneAtATime(async () => {
    setIsSigningOut(true);
    // They leave without an answer too, so there is nothing to try again.
    await clearCheckInSession({ skipShowNetworkErrorModal: true }).catch(
      defaultCatcher('useHeadStart.clearCheckInSession'),
    );
    setIsSigningOut(false);
    void handleSignOut();
  });

  return {
    takeMember,
    onLastNameMismatchModalDismiss: signOut,
    isNameMismatchModalDismissing: isSigningOut,
  };
}

/**
 * Only this code has a modal of its own here. It is the same modal that the back button refuses to
 * leave.
 */
const refusalModals = {
  [TOVOErrorCode.TOVO_RENTAL_AUTH_MISMATCH_ERROR]: ModalIds.lastNameMismatchLogoutModal,
};
