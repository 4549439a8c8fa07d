/*
 * Makes the three handlers of the do-not-rent warning, each of which reports the press before it
 * acts. Continuing and closing then report the page below again; calling doesn't, as the modal
 * stays up.
 */
import { AnalyticsAction, getAdobePreviousState, trackActionForAdobe, trackStateForAdobe } from '@/analytics';
import type { ModalId } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { hideModal } from '@/state/app-slices';

interface DnrErrorModalActions {
  /**
   * Has to hide the modal, which the hook does only on close.
   */
  onPressDnrContinueCta: () => void;
  contactUs: string;
  modalId: ModalId;
}

export function useDnrErrorModal({ onPressDnrContinueCta, contactUs, modalId }: DnrErrorModalActions) {
  return {
    onContactUsPress: async () => {
      trackActionForAdobe({ action: AnalyticsAction.dnrContactUs });
      // dialNumber returns the function that dials, hence the second call.
      await dialNumber(contactUs)();
    },
    onContinuePress: () => {
      trackActionForAdobe({ action: AnalyticsAction.dnrContinue });
      onPressDnrContinueCta();
      trackPageBelow();
    },
    onClosePress: () => {
      trackActionForAdobe({ action: AnalyticsAction.dnrClose });
      hideModal(modalId);
      trackPageBelow();
    },
  };
}

/** The modal was reported as a page of its own. */
const trackPageBelow = () => trackStateForAdobe({ state: getAdobePreviousState() });
