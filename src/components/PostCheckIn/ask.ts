import { AnalyticsAction, AnalyticsEvent, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { showModal } from '@/state/app-slices';

// For the buttons of a screen that has `PostCheckInModals`. `action` is the press, as it is measured.

export function askToModifyCheckedIn(
  action: string = AnalyticsAction.confirmationPostCheckInModifyRes,
): void {
  trackActionForAdobe({ action, productsAndEvents: { events: [AnalyticsEvent.event151] } });
  showModal(ModalIds.postCheckInModify);
}

export function askToCancelCheckedIn(
  action: string = AnalyticsAction.confirmationPostCheckInCancelRes,
): void {
  trackActionForAdobe({ action, productsAndEvents: { events: [AnalyticsEvent.event150] } });
  showModal(ModalIds.postCheckInCancel);
}
