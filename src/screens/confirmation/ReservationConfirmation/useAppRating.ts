import { useState } from 'react';

import { ModalIds } from '@/foundation/constants';
import { hideModalIfShown } from '@/state/app-slices';
import {
  getConfirmationCounter,
  hasUserRated,
  increaseConfirmationRateUsCounter,
  redirectToStore,
  userHasInteracted,
} from './store-review';

/** Asks for a rating in the store, from the second confirmation on and until the user has answered. */
export function useAppRating() {
  const [isRatingBannerVisible, setIsVisible] = useState(false);
  return {
    isRatingBannerVisible,
    checkForAppRating: () => {
      increaseConfirmationRateUsCounter();
      if (!hasUserRated() && getConfirmationCounter() >= 2) setIsVisible(true);
    },
    onRatePress: async () => {
      await redirectToStore();
      setIsVisible(false);
      hideModalIfShown(ModalIds.leavingAppForRating);
    },
    onDismissPress: () => {
      setIsVisible(false);
      userHasInteracted();
    },
  };
}
