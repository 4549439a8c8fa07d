/*
 * Gathers from the store what the detailed charges need and has `getChargeSections` build them
 * anew on each render.
 */
import {
  selectCheckInExtras,
  selectCheckInPaymentDetailsScreenData,
  selectHasPaymentMethodStep,
  selectPriceSummary,
  selectProtections,
} from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { usePaymentArrangement } from '../../shared/payment/payment-arrangement';
import { getChargeSections } from './charge-sections';

export function useDetailedTotalCell() {
  const { declinedProtections, mileageInfo } = useAppSelector(selectCheckInPaymentDetailsScreenData);
  // Returned as well as passed on, because the card chooses its own title by it.
  const isPaymentLanguageOptimizations = useAppSelector(selectHasPaymentMethodStep);
  // Hooks are called inside this argument, so it must stay unconditional. Only the first fuel
  // extra is used, if there is one.
  const sections = getChargeSections({
    price: useAppSelector(selectPriceSummary),
    arrangement: usePaymentArrangement(),
    protections: useAppSelector(selectProtections),
    declinedProtections,
    mileageInfo,
    fuel: useAppSelector(selectCheckInExtras)?.fuel?.[0],
    isPaymentLanguageOptimizations,
  });
  return { sections, isPaymentLanguageOptimizations };
}
