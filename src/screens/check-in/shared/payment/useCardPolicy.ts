/*
 * Reads the chosen card and the three policy lists from the store and lets determinePaymentPolicy
 * pick one. The caller supplies isCorpPayAltLoc, which outweighs the state of the card.
 */
import { PaymentTypes } from '@/state/constants/payment';
import {
  selectCheckInPaymentDetailsScreenData,
  selectREQ3Policy,
  selectREQ4Policy,
  selectREQ5Policy,
} from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { determinePaymentPolicy } from './payment-policy';

/** What the branch asks of the card that was entered. */
export function useCardPolicy(isCorpPayAltLoc: boolean) {
  // Without a chosen card both card conditions are falsy, which leaves REQ3Policy unless
  // isCorpPayAltLoc is set.
  const { selectedCard } = useAppSelector(selectCheckInPaymentDetailsScreenData);
  return determinePaymentPolicy({
    policies: {
      REQ3Policy: useAppSelector(selectREQ3Policy),
      REQ4Policy: useAppSelector(selectREQ4Policy),
      REQ5Policy: useAppSelector(selectREQ5Policy),
    },
    isDebitCard: selectedCard?.payment_detail?.payment_type === PaymentTypes.DEBIT_CARD,
    isCorpPayAltLoc,
    isVriFail: selectedCard?.vri_failed,
  });
}
