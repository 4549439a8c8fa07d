/*
 * Chooses the class whose fees are shown and prepares its fees, totals and explanation. The route
 * parameter decides between the opened and the booked class, and everything about prices follows
 * from that one choice. The explanation is fetched separately and read from the store.
 */
import { useState } from 'react';

import { AnalyticsState } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { usePricePageView } from '@/hooks/usePricePageView';
import { useTryAgain } from '@/hooks/useTryAgain';
import { useLocalRouteParams } from '@/navigation';
import { useOpenedClass } from '@/screens/vehicle/useOpenedClass';
import { fetchTaxAndFees } from '@/services/calls/booking';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { PaymentLineItemStatus } from '@/state/constants/extras';
import { findRate } from '@/state/formatters/vehicle-class';
import { selectTaxesFeesAndSurcharges } from '@/state/selectors/content';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** The fees of the class whose details are open, or else of the class in the booking. */
export function useTaxesAndFees() {
  const { previousScreen } = useLocalRouteParams<'taxesAndFees'>();
  const { carClassDetails: opened } = useOpenedClass();
  const { carClassDetails: booked } = useAppSelector(selectReservationSession);
  // Any origin but the class details page means the booked class. The empty object lets the
  // lookups below end in undefined when there is no class.
  const details = (previousScreen === RouteConstants.vehicleClassDetails ? opened : booked) ?? {};

  // Fees come from the first rate in the list, while the totals below come from the pay-later
  // rate.
  const fees = details.vehicle_rates?.[0]?.price_summary?.payment_line_items?.FEE;
  const shouldDisplayDisclaimer = Boolean(
    fees?.some(({ status }) => status !== PaymentLineItemStatus.INCLUDED),
  );
  const { estimated_total_payment: estimatedTotalPayment, estimated_total_view: estimatedTotalView } =
    findRate(details, ChargeTypeConsts.PAYLATER)?.price_summary ?? {};
  const isOneCurrency = estimatedTotalPayment?.code === estimatedTotalView?.code;
  // The flag is false only when a fee is not included and both totals share a currency. With
  // included fees only, it is true whatever the currencies.
  usePricePageView(AnalyticsState.TaxesAndFees, !(shouldDisplayDisclaimer && isOneCurrency));

  useTryAgain('taxes and fees', (_, options) => fetchTaxAndFees(options));
  const [showTaxAndFees, setShowTaxAndFees] = useState(false);
  return {
    fees,
    shouldDisplayDisclaimer,
    estimatedTotalPayment,
    estimatedTotalView,
    taxAndFeesDetails: useAppSelector(selectTaxesFeesAndSurcharges),
    showTaxAndFees,
    // Works from the previous value, so two quick presses cancel out.
    toggleWebview: () => setShowTaxAndFees(isShown => !isShown),
  };
}
