import type { Money, VehicleClassDetails } from '@/client-library/records';
import { formatPrice } from '@/foundation/texts';
import type { Selector } from '../selecting';
import { createSelector } from '../selecting';
import { selectUpgradeCarClassDetails } from './reservation-session';
import { selectReservationSession } from './reservation-view';

/** The next better class, with what it costs in all and beyond the chosen one. */
interface UpgradeOffer {
  vehicle?: VehicleClassDetails;
  total: string;
  difference: string;
  /** The price is converted, and will be charged in another currency. */
  isConverted: boolean;
}

export const selectUpgradeOffer: Selector<UpgradeOffer> = createSelector(
  [selectUpgradeCarClassDetails, selectReservationSession],
  ([vehicle], { chargeType, currencySymbol }) => {
    const prices = vehicle?.vehicle_rates.find(rate => rate.charge_type === chargeType)?.price_summary;
    const write = (money: Money | undefined) =>
      formatPrice(money ?? { amount: '0.00', symbol: currencySymbol }, false);
    return {
      vehicle,
      total: write(prices?.estimated_total_view),
      difference: write(vehicle?.price_differences[0]?.difference_amount_view),
      isConverted: prices?.estimated_total_payment.code !== prices?.estimated_total_view.code,
    };
  },
);
