/*
 * Puts the receipt together from its sections. useRentalReceipt supplies the texts, the handlers
 * and the ref, and this component hands each section its share; RentalSummary gets just the total
 * and looks up the trip itself. The toast for a saved picture is registered on the Screen here,
 * while the hook decides when it shows.
 */
import { Banner } from '@/components/Banner';
import { Screen } from '@/design-system';
import { ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { useNavigateBackOnce } from '@/navigation/useNavigateBackOnce';
import { CloseHeader } from '../shared/CloseHeader';
import { AdditionalInfo } from './AdditionalInfo';
import { ReceiptFooter } from './ReceiptFooter';
import { ReceiptHeader } from './ReceiptHeader';
import { RentalCharges } from './RentalCharges';
import { RentalSummary } from './RentalSummary';
import { styles } from './styles';
import { useRentalReceipt } from './useRentalReceipt';

/** What a rental came to, and who paid. It can be saved as a picture. */
export function RentalReceipt() {
  const close = useNavigateBackOnce();
  // What remains in receipt is spread into RentalCharges, so the names in the hook's result and in
  // those props have to stay the same. receiptRef becomes the Screen's scrollRef, and the hook
  // takes the picture through that same ref.
  const { customerDetails, vehicleDetails, tripReceipt, receiptRef, ...receipt } = useRentalReceipt();
  return (
    <Screen
      hasFields={false}
      header={<CloseHeader title={tx('invoice_title')} onClose={close} />}
      scrollRef={receiptRef}
      contentStyle={styles.receipt}
      toasts={{ [ToastIds.receiptSaved]: tx('invoice_saved_photo') }}
    >
      {receipt.showCurrencyBanner && (
        <Banner
          iconName="information"
          message={tx('car_class_currency_code_differs_title', null, { currency_code: '' }, true).trim()}
          boldMessage={receipt.currencyCode}
        />
      )}
      <ReceiptHeader
        customerDetails={customerDetails}
        contactUs={receipt.contactUs}
        handleDialNumber={receipt.handleDialNumber}
        canSave={receipt.canSave}
        handleSaveToPhotos={receipt.handleSaveToPhotos}
      />
      <RentalSummary formattedAmount={receipt.formattedAmount} />
      <RentalCharges {...receipt} contractName={customerDetails.contractName} />
      <AdditionalInfo customerDetails={customerDetails} vehicleDetails={vehicleDetails} />
      <ReceiptFooter tripReceipt={tripReceipt} />
    </Screen>
  );
}
