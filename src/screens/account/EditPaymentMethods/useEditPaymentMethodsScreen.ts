/*
 * Supplies the payment methods page with the saved methods from the store, the state behind its
 * confirmations, and the actions to remove a method or add a card. It also tells of a billing
 * number deleted elsewhere, which arrives as a route parameter.
 */
import { useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants, ToastIds, type ModalId, type ToastId } from '@/foundation/constants';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { navigateTo, setRouteParams, useLocalRouteParams } from '@/navigation';
import { showToast } from '@/state/app-slices';
import { selectPaymentMethods } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';
import { sortByPreferredAndAlias } from '../payment-methods/sort';
import { useRemovePayment } from '../payment-methods/useRemovePayment';

export function useEditPaymentMethodsScreen() {
  const { deletedBilling } = useLocalRouteParams<'editPaymentMethods'>();
  const { billingNumbers, creditCards } = useAppSelector(selectPaymentMethods);
  // Empty until a first press on delete. The page sets the ID and the masked text before it opens
  // a confirmation.
  const [paymentId, setPaymentId] = useState('');
  const [maskedNumber, setMaskedNumber] = useState('');
  const [maskedBillingNumber, setMaskedBillingNumber] = useState('');
  const { loading, removePayment } = useRemovePayment();

  // The parameter is the key, and an empty one stands for nothing to tell.
  useOnceInFocus(deletedBilling ?? '', () => {
    if (!deletedBilling) return;
    showToast(ToastIds.billingNumberDeleted);
    // The parameter is cleared once the toast is shown, so that the same deletion is not announced
    // again on a later visit.
    setRouteParams(RouteConstants.editPaymentMethods, { deletedBilling: undefined });
  });

  return {
    billingNumbers: sortByPreferredAndAlias(billingNumbers),
    creditCards,
    loading,
    // The toast is passed as a callback, which leaves it to removePayment to show it at the right
    // time.
    removePaymentMethod: (id: string, confirmation: ModalId, toast: ToastId) =>
      void removePayment(id, confirmation, () => showToast(toast)),
    addCreditCard: () => {
      trackActionForAdobe({ action: AnalyticsAction.paymentInfoAddCard });
      navigateTo({ pathname: RouteConstants.addPaymentMethods });
    },
    paymentId,
    setPaymentId,
    maskedNumber,
    setMaskedNumber,
    maskedBillingNumber,
    setMaskedBillingNumber,
  };
}
