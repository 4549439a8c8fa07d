import { useNavigation } from 'expo-router';
import { useState, type ReactNode } from 'react';

import { reviewOfChange, type NavigatorWithState } from '@/components/BookingRoutes/booking-routes';
import { RouteConstants } from '@/foundation/constants';
import { Redirect } from '@/navigation';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';

const review = { pathname: RouteConstants.reviewAndReserve } as const;

/**
 * A page for paying, which lies on the review of the booking. After a reload nothing lies below it, and what was filled
 * in there is gone: it would be paid for without. So whoever comes by an address is led to the review first.
 */
export function AfterReview({ children }: { children: ReactNode }) {
  const navigation = useNavigation<NavigatorWithState>();
  const [isReviewed] = useState(() =>
    navigation.getState()?.routes.some(({ name }) => name === review.pathname),
  );
  const isChange = useAppSelector(selectModifyReservation);
  return isReviewed ? children : <Redirect {...(isChange ? reviewOfChange : review)} />;
}
