/*
 * Explains the payment card in a modal whose sentence holds a phone number that can be pressed.
 * The translated text is cut where the number belongs and the link is set between the two pieces,
 * so each language can place the number where it needs it.
 */
import { Modal, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { ModalIds } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { splitAroundContentKey } from '@/foundation/texts';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { styles } from './styles';

/**
 * Fixed for the module, so whoever shows this modal has to use the same id.
 */
const id = ModalIds.confirmModifyPayInfo;
const close = () => hideModal(id);

/** Another card can only be agreed on by phone. */
export function ModifyReturnPaymentInfoModal({
  returnLocationPhoneNumber: phoneNumber,
}: {
  returnLocationPhoneNumber: string;
}) {
  // The number is a link, so the place for it has to stay.
  const text = tx('on_rent_payment_tooltip_modal_description', null, { PhoneNumber: '#{PhoneNumber}' }, true);
  // A text like "Call #{PhoneNumber} now" puts "Call" before the link and "now" after it.
  const [before, after] = splitAroundContentKey(text);
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('on_rent_payment_tooltip_modal_header')} />
      <Text flexStyle={styles.modalText}>
        {before}
        <TextLink text={phoneNumber} onClick={dialNumber(phoneNumber)} />
        {after}
      </Text>
      <Modal.Button label={tx('on_rent_payment_tooltip_modal_cta')} onPress={close} />
    </Modal.Root>
  );
}
