/*
 * Explains the currency of a charge in a modal that is opened and closed by its id in the store.
 * The session tells whether the currency is volatile, and a helper picks the text key from that
 * and from the user's region. Both the close icon and the button end in the same hide call.
 */
import { Modal } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { tx, type TextKey } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

const id = ModalIds.currencyConversionDetails;
const close = () => hideModal(id);

/** Tells in which currency a booking is charged, and what a converted price is worth. */
export function CurrencyConversionDetailsModal() {
  const { hasVolatileCurrency } = useAppSelector(selectReservationSession);
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('currency_conversion_details_modal_header')} />
      <Modal.Description title={tx(explanationFor(hasVolatileCurrency))} />
      <Modal.Button label={tx('currency_conversion_details_modal_close')} onPress={close} />
    </Modal.Root>
  );
}

/**
 * The region is asked first, so in the US and Canada the volatility of the currency makes no
 * difference to the text.
 */
function explanationFor(hasVolatileCurrency: boolean): TextKey {
  if (isUserRegionInUSCA()) return 'currency_conversion_details_modal_body_NA_domain';
  return hasVolatileCurrency
    ? 'currency_conversion_details_modal_body_prepay_volatile'
    : 'currency_conversion_details_modal_body_prepay_reliable';
}
