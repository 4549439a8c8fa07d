/*
 * Asks before the recent reservations and the recent searches are cleared. Both buttons and the
 * close control end in `dismiss`, which hides the modal and then tells the caller. It must be
 * mounted on the screen for the clear button of the recents list to show anything.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Modal } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { useRecentSearch } from '@/hooks/useRecentSearch';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { useRecentReservations } from '../SearchActivity/useRecentReservations';

interface QuickStartModalsProps {
  /** After the question whether to clear all was answered or closed. */
  onDismiss?: () => void;
}

/** The question whether to clear all of the quick start. */
export function QuickStartModals({ onDismiss }: QuickStartModalsProps) {
  const { clearRecentReservations } = useRecentReservations();
  const { clearRecentSearches } = useRecentSearch();

  // `onDismiss` is not told which answer was given, so a caller cannot distinguish clearing from
  // keeping by it.
  const dismiss = () => {
    hideModal(ModalIds.dashboardClearQuickStart);
    onDismiss?.();
  };
  // Both lists are cleared before `dismiss`, so a caller that reads them again in `onDismiss` does
  // so after these calls. Nothing here addresses the favourites.
  const clear = () => {
    trackActionForAdobe({ action: AnalyticsAction.homeClearActivity });
    clearRecentReservations();
    clearRecentSearches();
    dismiss();
  };

  return (
    <Modal.Root id={ModalIds.dashboardClearQuickStart}>
      <Modal.Close onPress={dismiss} />
      <Modal.Title closeIcon title={tx('dashboard_clear_quickstart_alert_title')} />
      <Modal.Description title={tx('dashboard_clear_quickstart_alert_details')} />
      <Modal.Button label={tx('dashboard_clear_quickstart_alert_remove')} onPress={clear} />
      <Modal.Button
        variant="secondary"
        label={tx('dashboard_clear_quickstart_alert_keep')}
        onPress={dismiss}
      />
    </Modal.Root>
  );
}
