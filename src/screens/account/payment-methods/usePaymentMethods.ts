import type { PaymentMethod } from '@/client-library/records';
import { tellPaymentFailure, useNickname } from '@/components/SavedPayments';
import { ModalIds } from '@/foundation/constants';
import { useCallUnderLoader, type LoaderOptions } from '@/hooks/useCallUnderLoader';
import { changePaymentMethod } from '@/services/payment-methods';

/** What a member changes in a saved payment method. The screen has the modals for it. */
export function usePaymentMethods(setErrorMessage: (message: string) => void, initialNickname?: string) {
  const editor = useNickname(initialNickname, failure => tellPaymentFailure(failure, setErrorMessage));
  const underLoader = useCallUnderLoader({
    loader: ModalIds.editPaymentMethodsLoading,
    errorModal: ModalIds.editPaymentMethodsServiceError,
    setMessage: setErrorMessage,
  });

  const handleUpdateToPreferred = (
    { payment_reference_id: id }: PaymentMethod,
    onFailure?: LoaderOptions['onFailure'],
  ) =>
    underLoader(
      async () => {
        await changePaymentMethod(id, { preferred: true });
      },
      {
        log: 'Error setting payment as preferred',
        onFailure,
      },
    );

  return { ...editor, handleUpdateToPreferred };
}
