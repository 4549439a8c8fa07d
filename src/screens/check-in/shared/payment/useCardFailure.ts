import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import type { ModalId } from '@/foundation/constants';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { selectCheckInErrorMessage } from '@/state/selectors/app-ui';
import { setCheckInErrorMessage } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * Tells on return from the card page why a card was not taken. The step mounts a `DefaultErrorModal` with the given id,
 * the `errorMessage` and `closeError`; its own failures go the same way.
 */
export function useCardFailure(modalId: ModalId, isSilent = false) {
  const [errorMessage, setErrorMessage] = useState('');
  const cardFailure = useAppSelector(selectCheckInErrorMessage);

  const showCardFailure = useCallback(() => {
    if (isSilent || cardFailure === '') return;
    setErrorMessage(cardFailure);
    showModal(modalId);
  }, [cardFailure, isSilent, modalId]);
  useFocusEffect(showCardFailure);

  return {
    /** Holds until the renter has closed the message: no card counts before. */
    hasCardFailed: cardFailure !== '',
    showCardFailure,
    errorMessage,
    setErrorMessage,
    closeError: () => {
      hideModalIfShown(modalId);
      setErrorMessage('');
      setCheckInErrorMessage('');
    },
  };
}
