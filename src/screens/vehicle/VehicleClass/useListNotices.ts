/*
 * Runs the side effects of the class list: a notice about the member's points, and the page report
 * for analytics. A notice goes through one helper that tracks an action and then shows the modal,
 * and a blocked balance rules out the notice about expiry. The page report waits until the screen
 * is in focus and has at least one class. Nothing is returned; the caller passes in the classes,
 * and the rest is read from the store.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import {
  AnalyticsAction,
  AnalyticsState,
  BaseContext,
  getProductsAndEventsForVehicleClass,
  ReservationContext,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import type { VehicleClass } from '@/client-library/records';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { showModal } from '@/state/app-slices';
import { isBalanceBlocked } from '@/state/formatters/points';
import { selectHasSeenExpiredPointsModal } from '@/state/selectors/app-ui';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectPointsNotRedeemable } from '@/state/selectors/loyalty';
import { selectPointsExpireBeforeReturn } from '@/state/selectors/points-expiry';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setHasSeenExpiredPointsModal } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import { isInForeignCurrency } from './currency';

interface Listed {
  /** Its prices tell the currency. */
  first: VehicleClass | undefined;
  classes: readonly VehicleClass[];
}

/** What opens by itself on the list, and what is reported of it. */
export function useListNotices(listed: Listed): void {
  useReport(listed);
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const balanceStatus = useAppSelector(selectPointsNotRedeemable);
  const expireBeforeReturn = useAppSelector(selectPointsExpireBeforeReturn);
  const hasSeenExpiry = useAppSelector(selectHasSeenExpiredPointsModal);

  // The key holds login and balance status only. The expiry values aren't part of it, so setting
  // the seen flag below doesn't change the key.
  useOnceInFocus(`${isSignedIn} ${balanceStatus}`, () => {
    if (!isSignedIn) return;
    // Whoever can't spend points has no use for a word about their last day.
    if (isBalanceBlocked(balanceStatus)) {
      tell(ModalIds.suspendedAccountVC, AnalyticsAction.pointsNotRedeemableModal);
    } else if (expireBeforeReturn && !hasSeenExpiry) {
      tell(ModalIds.pointsExpireBeforeReturn, AnalyticsAction.pointsExpModal);
      // Remembered in the store, so a later run doesn't open the expiry notice again.
      setHasSeenExpiredPointsModal(true);
    }
  });
}

function tell(modal: ModalId, action: string): void {
  const optionalContext = { [BaseContext.screenName]: AnalyticsState.vehicleClass };
  trackActionForAdobe({ action, optionalContext });
  showModal(modal);
}

function useReport({ first, classes }: Listed): void {
  const isFocused = useIsFocused();
  const isModifying = useAppSelector(selectModifyReservation);
  const { hasVolatileCurrency } = useAppSelector(selectReservationSession);
  const page = isModifying ? AnalyticsState.modVehicleClass : AnalyticsState.vehicleClass;
  const count = classes.length;
  // An effect event sees the classes and currency of the latest render without being a dependency
  // of the effect. A new sort order with the same number of classes therefore sends no second
  // report.
  const report = useEffectEvent((state: string) =>
    trackStateForAdobe({
      state,
      productsAndEvents: getProductsAndEventsForVehicleClass(classes),
      optionalContext: isInForeignCurrency(first)
        ? { [ReservationContext.reservationVolatileCurrency]: String(hasVolatileCurrency) }
        : undefined,
    }),
  );
  // Reports again when the screen regains focus, and when the count changes, for example from 0 to
  // 12 as the list arrives.
  useEffect(() => {
    if (isFocused && count > 0) report(page);
  }, [isFocused, count, page]);
}
