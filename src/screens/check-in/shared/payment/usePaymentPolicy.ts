import { useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { showModal } from '@/state/app-slices';
import { PaymentTypes } from '@/state/constants/payment';
import { selectCheckInErrorMessage } from '@/state/selectors/app-ui';
import { selectCheckInPaymentDetailsScreenData } from '@/state/selectors/check-in-session';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { usePaymentArrangement } from './payment-arrangement';
import { PolicyReqTypes } from './payment-policy';
import { useCardPolicy } from './useCardPolicy';

/**
 * The policy of payment and its modal, for steps that mount a `PaymentInfoModal` with the `modalProps`. In the US and
 * Canada it opens by itself once for each debit card that was entered.
 */
export function usePaymentPolicy() {
  const arrangement = usePaymentArrangement();
  const { selectedCard } = useAppSelector(selectCheckInPaymentDetailsScreenData);
  const region = useAppSelector(selectUserRegion);
  const hasCardFailed = useAppSelector(selectCheckInErrorMessage) !== '';
  const [isReq4Alternative, setIsReq4Alternative] = useState(false);

  const card = selectedCard?.payment_detail;
  const isDebitCard = card?.payment_type === PaymentTypes.DEBIT_CARD;
  const { type: reqType, description } = useCardPolicy(arrangement.isCorpPayAltLoc);

  /** With the choice that the policy puts to the renter. */
  const showPaymentChoice = () => {
    setIsReq4Alternative(false);
    showModal(ModalIds.paymentInfoModal);
  };
  const debitCardSession = isDebitCard && isUserRegionInUSCA(region) ? card.payment_session_id : '';
  useOnceInFocus(debitCardSession, () => debitCardSession && showPaymentChoice(), hasCardFailed);

  return {
    arrangement,
    showPaymentChoice,
    /** Of the links that lead to the policy. */
    onPaymentInfoPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.paymentDetailsPaymentInfo });
      if (reqType === PolicyReqTypes.REQ4Policy) setIsReq4Alternative(true);
      showModal(ModalIds.paymentInfoModal);
    },
    modalProps: { description, reqType, isReq4Alternative, arrangement, selectedCard },
  };
}
