/*
 * Joins the nickname editor with the action that makes a saved payment method the preferred one,
 * so a screen gets both from one hook.
 */
import type { PaymentMethod } from '@/client-library/records';
import { useNickname } from '@/components/SavedPayments';
import { useCallUnderLoader, type LoaderOptions } from '@/hooks/useCallUnderLoader';
import { changePaymentMethod } from '@/services/payment-methods';

/** What a member changes in a saved payment method. */
export function usePaymentMethods(initialNickname?: string) {
  const editor = useNickname(initialNickname);
  const underLoader = useCallUnderLoader();

  const handleUpdateToPreferred = (
    { payment_reference_id: id }: PaymentMethod,
    onFailure?: LoaderOptions['onFailure'],
  ) =>
    underLoader(
      async () => {
        // Awaited but not returned, so the result of the call does not reach underLoader.
        await changePaymentMethod(id, { preferred: true });
      },
      {
        log: 'Error setting payment as preferred',
        onFailure,
      },
    );

  // The action comes after the spread and would win over an editor field of the same name.
  return { ...editor, handleUpdateToPreferred };
}
