import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { ModalIds } from '@/foundation/constants';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectCheckInErrorMessage, selectModalText } from '@/state/selectors/app-ui';
import { setCheckInErrorMessage } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/** Tells on return from the card page why a card was not taken. */
export function useCardFailure(isSilent = false) {
  const cardFailure = useAppSelector(selectCheckInErrorMessage);

  const showCardFailure = useCallback(() => {
    if (!isSilent && cardFailure !== '') showModal(ModalIds.defaultError, cardFailure);
  }, [cardFailure, isSilent]);
  useFocusEffect(showCardFailure);

  return {
    /** Holds until the renter has closed the message: no card counts before. */
    hasCardFailed: cardFailure !== '',
    showCardFailure,
    onErrorClosed: () => {
      // It may have been another error.
      if (selectModalText(globalState()) === cardFailure) setCheckInErrorMessage('');
    },
  };
}
