/*
 * Holds the text and the flags of one nickname field, and saves the trimmed text with
 * changePaymentMethod. A failure goes to the caller's handler or, without one, to tellFailure with
 * the given modal.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import type { PaymentMethod } from '@/client-library/records';
import type { ModalId } from '@/foundation/constants';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { tellFailure } from '@/services/errors';
import { changePaymentMethod } from '@/services/payment-methods';

/** Edits the name that a member gives to a payment method. */
export function useNickname(initialNickname = '', errorModal?: ModalId) {
  const screen = useNavigation();
  const [typed, onChangeNickname] = useState<string>();
  // Until the first change the initial name shows, even if it arrives late. A field that was
  // emptied holds '', which ?? keeps, so the old name does not come back.
  const nickname = typed ?? initialNickname;
  const [userIsEditing, setUserIsEditing] = useState(false);
  const [loading, setLoading] = useState(false);

  const handleUpdateNickName = useOneAtATime(
    async (
      { payment_reference_id: id }: PaymentMethod,
      onFailure: (failure: unknown) => unknown = failure => tellFailure(failure, errorModal),
    ) => {
      setLoading(true);
      try {
        await changePaymentMethod(id, { alias: nickname.trim() });
      } catch (failure) {
        // The back key is free meanwhile.
        if (screen.isFocused()) onFailure(failure);
      }
      // Reached after a failure too, as the catch ends it.
      setLoading(false);
      setUserIsEditing(false);
    },
  );

  return { nickname, onChangeNickname, userIsEditing, setUserIsEditing, loading, handleUpdateNickName };
}

export type NicknameEditor = ReturnType<typeof useNickname>;
