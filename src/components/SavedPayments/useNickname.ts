import { useNavigation } from 'expo-router';
import { useState } from 'react';

import type { PaymentMethod } from '@/client-library/records';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { changePaymentMethod } from '@/services/payment-methods';

/** Edits the name that a member gives to a payment method. The screen tells of a failure. */
export function useNickname(initialNickname = '', tellFailure: (failure: unknown) => void) {
  const screen = useNavigation();
  const [typed, onChangeNickname] = useState<string>();
  const nickname = typed ?? initialNickname;
  const [userIsEditing, setUserIsEditing] = useState(false);
  const [loading, setLoading] = useState(false);

  const handleUpdateNickName = useOneAtATime(
    async ({ payment_reference_id: id }: PaymentMethod, onFailure: typeof tellFailure = tellFailure) => {
      setLoading(true);
      try {
        await changePaymentMethod(id, { alias: nickname.trim() });
      } catch (failure) {
        // The back key is free meanwhile.
        if (screen.isFocused()) onFailure(failure);
      }
      setLoading(false);
      setUserIsEditing(false);
    },
  );

  return { nickname, onChangeNickname, userIsEditing, setUserIsEditing, loading, handleUpdateNickName };
}

export type NicknameEditor = ReturnType<typeof useNickname>;
