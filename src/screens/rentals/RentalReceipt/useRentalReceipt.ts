/*
 * Gathers all that the receipt page needs: the trip from the route, its invoice from the store,
 * the texts made of both, and the handlers. While the invoice is missing, fetchInvoice is handed
 * to useTryAgain; the invoice itself is read from the store, not from that call. Saving runs
 * through captureScreenshot, which reports failure as false and does not throw.
 */
import { useRef, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, ToastIds } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { getRegionCurrencyCode } from '@/foundation/locale';
import { kmLog, kmLogError, LogType, reasonOf } from '@/foundation/log';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useTryAgain } from '@/hooks/useTryAgain';
import { saveScreenshot } from '@/platform/screenshot';
import { fetchInvoice } from '@/services/calls/trips';
import { hideToast, showModal, showToast } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/content';
import { selectInvoice } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';
import { readReceipt } from './receipt-view';
import { useReceiptTrip } from './useReceiptTrip';

export function useRentalReceipt() {
  const trip = useReceiptTrip();
  // Both are '' until the trip is found.
  const { invoiceNumber = '', lastName = '' } = trip ?? {};
  const invoice = useAppSelector(selectInvoice(invoiceNumber));
  const contactUs = useAppSelector(selectContactUs);
  const receipt = readReceipt(trip, invoice);
  const { currencyCode } = receipt;
  const receiptRef = useRef<ScrollView>(null);
  // Asked after the picture has been taken, by which time the page may have been closed.
  const isMounted = useIsMounted();

  // The number is handed over just while the invoice is missing and a last name is known, since
  // the request needs both; otherwise it is ''.
  useTryAgain(invoice || !lastName ? '' : invoiceNumber, (number, options) =>
    fetchInvoice({ invoiceNumber: number, lastName }, options),
  );

  return {
    ...receipt,
    tripReceipt: trip,
    contactUs,
    showCurrencyBanner: currencyCode !== '' && currencyCode !== getRegionCurrencyCode(),
    /** Of all that is on the picture. */
    receiptRef,
    /** A picture without the charges would be taken for the receipt. */
    canSave: invoice !== undefined,
    handleDialNumber: dialNumber(contactUs),
    // The tap is recorded before the outcome is known, so failed attempts count too. On success
    // the toast shows and the rest is skipped. On failure the log is written in any case, but the
    // error modal opens only if the page is still there.
    handleSaveToPhotos: async () => {
      trackActionForAdobe({ action: AnalyticsAction.rntlReceiptPhotoSave });
      if (await captureScreenshot(receiptRef)) return showToast(ToastIds.receiptSaved);
      kmLogError(LogType.Permission, 'Failed to save receipt:');
      // An earlier picture may have been saved a moment ago.
      hideToast(ToastIds.receiptSaved);
      if (isMounted.current) showModal(ModalIds.defaultError);
    },
  };
}

/** Whether the picture is among the user's photos. */
async function captureScreenshot(page: RefObject<ScrollView | null>): Promise<boolean> {
  // The await has to stay inside the try: a rejection would otherwise escape to the button's
  // handler instead of becoming false.
  try {
    await saveScreenshot(page);
    return true;
  } catch (error) {
    kmLog(LogType.Screenshot, 'Error Capturing Screenshot - Android :: ', reasonOf(error));
    return false;
  }
}
