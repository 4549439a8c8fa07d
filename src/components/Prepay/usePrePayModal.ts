/*
 * Picks the pay-later wording by a currency flag of the reservation in the store, and passes on
 * the function that hides a modal.
 */
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectReservationVolatileCurrencyIndicator } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

export function usePrePayModal() {
  // Read through the selector, so the wording follows the flag if it changes while the modal is
  // mounted.
  const hasVolatileCurrency = useAppSelector(selectReservationVolatileCurrencyIndicator);
  return {
    onClose: hideModal,
    payLaterDescription: hasVolatileCurrency
      ? tx(
          'payment_options_modal_info_pay_later_description_volatile',
          "{You will be charged at the counter in your destination's local currency when you pick up your rental. Cancel anytime.}",
          {},
          true,
        )
      : tx('payment_options_modal_info_pay_later_description'),
  };
}
