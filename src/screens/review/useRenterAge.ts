import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader, type NextStep } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { dismissToScreen } from '@/navigation';
import { keepShownOffer } from '@/services/booking/offer';
import { bookAtMembersAge, selectIsAgeOpen, type Repriced } from '@/services/booking/renter-age';
import { isNetworkFailure, tellFailure } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * Whoever signs in on the way books with their own age, not with the one that was chosen as a guest. Prices the booking
 * with it as soon as the screen shows, and tells what changed. After a failure `settleAge` tries again; until then
 * nothing may be booked.
 */
export function useRenterAge() {
  // Not the loader of the button: a booking under way can be what finds the member.
  const underLoader = useCallUnderLoader();
  const isFocused = useIsFocused();
  const isAgeOpen = useAppSelector(selectIsAgeOpen);

  const settleAge = () =>
    underLoader(async () => stepAfter(await bookAtMembersAge()), {
      onFailure: (failure, tell) => (isNetworkFailure(failure) ? tell(failure) : returnToDates(failure)),
    });
  const settleAtOnce = useEffectEvent(() => void settleAge());
  useEffect(() => {
    if (isFocused && isAgeOpen) settleAtOnce();
  }, [isFocused, isAgeOpen]);

  return { isAgeOpen, settleAge };
}

function stepAfter({ lost, failure, newTotal: total }: Repriced): NextStep | undefined {
  if (lost.length > 0) {
    return () => {
      dismissToScreen({ pathname: RouteConstants.vehicleClass });
      if (isNetworkFailure(failure)) return tellFailure(failure);
      showModal(ModalIds.renterAge, tx('renter_age_lost', null, { names: lost.join(', ') }, true));
    };
  }
  if (!total) return undefined;
  return () => {
    // From the driver's details people go on to pay, and see the review no more.
    if (!failure) keepShownOffer();
    showModal(ModalIds.renterAge, tx('renter_age_new_total', null, { total }, true));
  };
}

/** The booking can't begin with this age. There support can be called, and other dates or another branch chosen. */
function returnToDates(failure: unknown): void {
  dismissToScreen({ pathname: RouteConstants.ldtScreen });
  // That modal is only on the page with the dates: one of this page would go with it.
  tellFailure(failure, ModalIds.ldtAgeOrPromoCodeErrorModal);
}
