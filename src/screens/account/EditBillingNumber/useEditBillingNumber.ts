/*
 * Finds one billing number by the id in the route and saves or removes it. A save sends the
 * nickname, then the preference if it was ticked, and gathers the failures of both. Only then does
 * it tell a failure or go back.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { dismissToScreen, navigateBack, useLocalRouteParams } from '@/navigation';
import { tellFailure } from '@/services/errors';
import { selectPaymentMethodById } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { useRemovePayment } from '../payment-methods/useRemovePayment';

export function useEditBillingNumber() {
  const { paymentId = '' } = useLocalRouteParams<'editBillingNumber'>();
  const { paymentMethod } = useAppSelector(selectPaymentMethodById(paymentId));
  const screen = useNavigation();
  // Starting unticked fits every case in which the checkbox is shown, since an already preferred
  // number has none.
  const [preferredCheckBox, setPreferredCheckBox] = useState(false);
  const { nickname, onChangeNickname, loading, handleUpdateNickName, handleUpdateToPreferred } =
    usePaymentMethods(paymentMethod?.alias);
  const { loading: isRemoving, removePayment } = useRemovePayment();

  const handleOnPressSave = useOneAtATime(async () => {
    const failures: unknown[] = [];
    const keep = (failure: unknown) => failures.push(failure);
    if (paymentMethod) {
      await handleUpdateNickName(paymentMethod, keep);
      // Also after a failure: one has nothing to do with the other.
      if (preferredCheckBox) await handleUpdateToPreferred(paymentMethod, keep);
    }
    // The back key is free behind a button.
    if (!screen.isFocused()) return;
    // If both calls fail, only the first failure is told, that of the nickname, and the page stays
    // open for another try. An empty list leads back, also when no payment method was found and
    // nothing was sent.
    if (failures.length > 0) tellFailure(failures[0]);
    else navigateBack();
  });

  return {
    handleOnPressSave: () => void handleOnPressSave(),
    paymentMethod: paymentMethod && 'mask_billing_number' in paymentMethod ? paymentMethod : undefined,
    preferredCheckBox,
    setPreferredCheckBox,
    // Leaves for the list of payment methods, since the page's own number is gone; deletedBilling
    // tells that list what happened.
    removeBillingNumber: () =>
      void removePayment(paymentId, ModalIds.removeBillingNumber, () =>
        dismissToScreen({ pathname: RouteConstants.editPaymentMethods, params: { deletedBilling: 'true' } }),
      ),
    loading,
    isRemoving,
    nickname,
    onChangeNickname,
  };
}
