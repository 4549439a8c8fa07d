/*
 * Records an upgrade in the store and in the analytics, then runs the page's own `take` under the
 * loader. Both codes are read from the store at the press, so the page passes in neither.
 */
import { AnalyticsAction, AnalyticsActionValues, ReservationContext, trackActionForAdobe } from '@/analytics';
import { globalState } from '@/state/global-store';
import { selectUpgradeCarClassDetails } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setNewCarClassCode, setOldCarClassCode } from '@/state/slices/booking';
import type { CallUnderLoader, LoaderOptions, NextStep, WhileHere } from './useCallUnderLoader';

/** Moves a booking to the better class that the page offers. `take` gets its code, and does what else the page wants. */
export function upgradeVehicle(
  page: 'extras' | 'review',
  underLoader: CallUnderLoader,
  take: (upgradedClass: string, whileHere: WhileHere) => Promise<NextStep | void>,
  onFailure?: LoaderOptions['onFailure'],
): Promise<void> {
  const { carClassDetails } = selectReservationSession(globalState());
  const [offer] = selectUpgradeCarClassDetails(globalState());
  // Without an offer the code is an empty string, and the store, the tracking and `take` all get
  // that.
  const upgradedClass = offer?.selected_car_class_code ?? '';
  // `||` also passes over an empty selected code, where `??` would keep it.
  setOldCarClassCode(carClassDetails?.selected_car_class_code || carClassDetails?.code || '');
  setNewCarClassCode(upgradedClass);
  // The page name is part of the key: 'extras' gives `extrasUpgradeToSelected`.
  trackActionForAdobe({
    action: AnalyticsAction[`${page}UpgradeToSelected`],
    value: { template: AnalyticsActionValues[`${page}UpgradeToSelected`], params: { upgradedClass } },
    optionalContext: page === 'review' ? { [ReservationContext.reviewUpgradeSelected]: 'true' } : undefined,
  });
  return underLoader(whileHere => take(upgradedClass, whileHere), {
    log: 'Error upgrading vehicle',
    onFailure,
  });
}
