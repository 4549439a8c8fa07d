/*
 * Deletes a payment method while loading is on, then hides the confirmation, and only then runs
 * the success callback or reports the failure.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import type { ModalId } from '@/foundation/constants';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { tellFailure } from '@/services/errors';
import { deletePaymentMethod } from '@/services/payment-methods';
import { hideModalIfShown } from '@/state/app-slices';

/** Deletes a payment method behind the button of its `RemovePaymentModal`. */
export function useRemovePayment() {
  const screen = useNavigation();
  const [loading, setLoading] = useState(false);

  const removePayment = useOneAtATime(async (id: string, confirmation: ModalId, onRemoved: () => void) => {
    setLoading(true);
    // The next step is chosen during the request but run at the end, when the modal is hidden. A
    // failure replaces onRemoved, so just one of them runs.
    let next = onRemoved;
    try {
      await deletePaymentMethod(id);
    } catch (failure) {
      next = () => tellFailure(failure);
    }
    setLoading(false);
    // The user may have cancelled the modal while the request was under way.
    hideModalIfShown(confirmation);
    // The back key is free behind a button.
    if (screen.isFocused()) next();
  });

  return { loading, removePayment };
}
