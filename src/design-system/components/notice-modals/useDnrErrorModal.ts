/*
 * Gives a modal its three press handlers. Each reports its action before it does anything else,
 * and the two that end the modal then report the earlier page again. Calling leaves the modal
 * open.
 */
import { AnalyticsAction, getAdobePreviousState, trackActionForAdobe, trackStateForAdobe } from '@/analytics';
import { hideModal } from '@/foundation/app-slices';
import type { ModalId } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';

interface DnrErrorModalActions {
  onPressDnrContinueCta: () => void;
  contactUs: string;
  modalId: ModalId;
}

export function useDnrErrorModal({ onPressDnrContinueCta, contactUs, modalId }: DnrErrorModalActions) {
  return {
    onContactUsPress: async () => {
      trackActionForAdobe({ action: AnalyticsAction.dnrContactUs });
      await dialNumber(contactUs)();
    },
    // Nothing here hides the modal: the caller's function has to, before the page below is
    // reported.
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
