/*
 * Decides which single modal the dashboard opens. The facts from the store and the route are
 * joined into one key, and useOnceInFocus runs the decision for a key while the dashboard is in
 * view, unless a link message or the phone modal holds it back. The winner opens through
 * showModal, except for the rental warning, which goes through a delayed effect, and the deals,
 * which only set local state for the caller.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { AnalyticsAction, AnalyticsState, BaseContext, trackActionForAdobe } from '@/analytics';
import type { ServiceMessage } from '@/client-library/records';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { isEmailDue } from '@/hooks/profile-lock';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { useLocalRouteParams } from '@/navigation';
import { showModal } from '@/state/app-slices';
import {
  selectIsDeeplinkTriggered,
  selectModalVisible,
  selectPromotionModalStatus,
  selectTOUModalNeedsToBeSeen,
} from '@/state/selectors/app-ui';
import { selectContactInformation, selectDNRError } from '@/state/selectors/profile-session';
import {
  selectDeeplinkExpired,
  selectPreSelectedReservationMessages,
} from '@/state/selectors/reservation-session';
import { selectHasMember } from '@/state/session-gate';
import { setIsDeeplinkTriggered } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/** Lets the modal of the sign-in go first. */
const DNR_DELAY_MS = 200;

/** What tells that a link could not be opened. */
const linkErrorModals: readonly (ModalId | '' | undefined)[] = [
  ModalIds.dashboardErrorModal,
  ModalIds.extendRentalModal,
];

/** What the user has to answer or close. */
const questions: readonly (ModalId | '' | undefined)[] = [
  ...linkErrorModals,
  ModalIds.promotionModal,
  ModalIds.dupeEmailDashboard,
  ModalIds.dashboardDnrError,
];

/**
 * Opens the one modal that is most important now: the app shows only one at a time. With nothing to tell, the offer for
 * weekends may open its own.
 */
export function useModalPriority() {
  const [showDealsModal, setShowDealsModal] = useState(false);
  const [isDnrDue, setIsDnrDue] = useState(false);
  useDnrWarning(isDnrDue, setIsDnrDue);

  const { isSignInStatusChange } = useLocalRouteParams<'dashboard'>();
  const isSignedIn = useAppSelector(selectHasMember);
  const hasDnrError = useAppSelector(selectDNRError);
  const { shouldUpdateEmail } = useAppSelector(selectContactInformation);
  const areTermsPending = useAppSelector(selectTOUModalNeedsToBeSeen);
  const isPromotionDue = useAppSelector(selectPromotionModalStatus);
  const isLinkTriggered = useAppSelector(selectIsDeeplinkTriggered);
  const aboutLink = useAppSelector(selectDeeplinkExpired);
  const [aboutReservation] = useAppSelector(selectPreSelectedReservationMessages);
  // An expired link goes before what the server said about the reservation, of which only the
  // first message counts.
  const linkMessage = aboutLink ?? aboutReservation;
  const shownModal = useAppSelector(selectModalVisible);
  const isHeld = linkErrorModals.includes(shownModal) || shownModal === ModalIds.callSupport;
  const interruptions = useInterruptions(shownModal);

  const hasJustSignedIn = isSignInStatusChange === 'true' && isSignedIn;
  // The interruptions are not read by the decision; they are here so that a raised count gives a
  // new key and the replaced question can return.
  const situation = [
    areTermsPending,
    hasJustSignedIn,
    hasDnrError,
    shouldUpdateEmail,
    isPromotionDue,
    isLinkTriggered,
    linkMessage?.code,
    interruptions,
  ];

  const showMostImportant = () => {
    // A warning still waiting from an earlier situation is dropped, unless it is chosen again
    // below.
    setIsDnrDue(false);
    // Not even the deals are released here. Once the terms are settled the key changes and the
    // decision runs again.
    if (areTermsPending) return;
    // The first match wins, so a member who owes an e-mail address skips the warning and can still
    // get a link message or a promotion before the e-mail question.
    if (hasJustSignedIn && hasDnrError && !isEmailDue()) setIsDnrDue(true);
    else if (linkMessage && isLinkTriggered) handleDeeplinkError(linkMessage);
    else if (isPromotionDue) showModal(ModalIds.promotionModal);
    else if (hasJustSignedIn && isEmailDue()) showModal(ModalIds.dupeEmailDashboard);
    else setShowDealsModal(true);
  };
  useOnceInFocus(JSON.stringify(situation), showMostImportant, isHeld);

  return { showDealsModal, setShowDealsModal, hasDnrError };
}

/** How often the phone in the header has taken the place of a question, which is still open then. */
function useInterruptions(shownModal: ModalId | '' | undefined): number {
  const [lastModal, setLastModal] = useState(shownModal);
  const [count, setCount] = useState(0);
  // Setting state while rendering makes React render again at once with the new values; the
  // comparison keeps this from looping. Going from the promotion to the phone raises the count,
  // going from no modal to the phone does not.
  if (shownModal !== lastModal) {
    setLastModal(shownModal);
    if (shownModal === ModalIds.callSupport && questions.includes(lastModal)) setCount(count + 1);
  }
  return count;
}

function useDnrWarning(isDue: boolean, setIsDue: (isDue: boolean) => void): void {
  // Leaving the dashboard clears the timer but keeps the warning due, so coming back starts the
  // full 200 ms again.
  const isWaiting = useIsFocused() && isDue;
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => {
      // Without this the warning would still be due, and would open again at the next return to
      // the dashboard.
      setIsDue(false);
      showModal(ModalIds.dashboardDnrError);
      trackActionForAdobe({
        action: AnalyticsAction.homepageDNRModal,
        optionalContext: {
          [BaseContext.screenName]: AnalyticsState.home,
          [BaseContext.previousScreen]: AnalyticsState.signIn,
        },
      });
    }, DNR_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, setIsDue]);
}

/** Tells why a link could not be opened. */
function handleDeeplinkError({ code, message }: ServiceMessage): void {
  const isForBranch =
    code === TOVOErrorCode.MODIFY_RETURN_SCHEDULED_TOO_FAR ||
    code === TOVOErrorCode.MODIFY_RETURN_NOT_ELIGIBLE;
  showModal(isForBranch ? ModalIds.extendRentalModal : ModalIds.dashboardErrorModal, message);
  // The message stays in the store, so this flag is what keeps it from being told twice. The
  // change also gives a new key, whose decision waits until the modal is closed.
  setIsDeeplinkTriggered(false);
}
