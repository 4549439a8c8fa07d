/*
 * Gathers from the reservation session what the currency notes depend on, and adds a handler that
 * opens the modal with the conversion details.
 */
import { ModalIds } from '@/foundation/constants';
import { latinAmericaCountryCodes } from '@/foundation/locale';
import { showModal } from '@/state/app-slices';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

export function useCurrencyDisclaimer() {
  const { locationDetails, hasVolatileCurrency, prepaySelected } = useAppSelector(selectReservationSession);
  return {
    isLACRegion: latinAmericaCountryCodes.includes(locationDetails?.address?.country_code ?? ''),
    hasVolatileCurrency,
    prepaySelected,
    // Takes no argument, so the press event is not passed on to showModal.
    showCurrencyConversionDetailModal: () => showModal(ModalIds.currencyConversionDetails),
  };
}
