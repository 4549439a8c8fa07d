/*
 * Puts the receipt search under a close header and swaps the form for a no-results view when a
 * search comes back empty. The search state lives in the hook and not in the form, so the typed
 * name and licence are still there when the guest returns from the no-results view.
 */
import { DuplicateEmailModal } from '@/components/DuplicateEmailModal/DuplicateEmailModal';
import { useDuplicateEmailModal } from '@/components/DuplicateEmailModal/useDuplicateEmailModal';
import { Screen, Text } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { dismissToDashboard } from '@/navigation';
import { CloseHeader } from '../shared/CloseHeader';
import { NoResultsFound } from './NoResultsFound';
import { ReceiptSearch } from './ReceiptSearch';
import { GetAReceiptTestIDs, styles } from './styles';
import { useGetAReceipt } from './useGetAReceipt';

/** Finds a guest's receipts by name and driver's licence. */
export function GetAReceipt() {
  // Whatever is not taken out here goes on to ReceiptSearch, so the rest has to match the props of
  // that form.
  const { hasNoPastTrips, handleReturnToSearch, ...search } = useGetAReceipt();
  // The modal opens by its id: the one passed to it below has to be the id that useGetAReceipt
  // shows.
  const { disabledCTA, handleCloseDupeEmailModal, ...duplicateEmail } = useDuplicateEmailModal();

  return (
    <Screen
      testID={GetAReceiptTestIDs.container}
      header={<CloseHeader title={tx('get_receipt_screen_header')} onClose={dismissToDashboard} />}
      contentStyle={styles.content}
      modals={
        <DuplicateEmailModal
          {...duplicateEmail}
          modalId={ModalIds.dupeEmailReceipt}
          disabled={disabledCTA}
          onDismissModal={() => void handleCloseDupeEmailModal(ModalIds.dupeEmailReceipt)}
        />
      }
    >
      <Text variant="headingMdBold" accessibilityRole="header">
        {tx('get_receipt_title')}
      </Text>
      {hasNoPastTrips ? (
        <NoResultsFound onPressReturnToSearch={handleReturnToSearch} />
      ) : (
        <ReceiptSearch {...search} />
      )}
    </Screen>
  );
}
