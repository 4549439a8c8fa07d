/*
 * Renders a two-part explanation, first of prepaying with a link to its policies, then of paying
 * later. The pay-later text and the closing function come from `usePrePayModal`, while the caller
 * supplies what the link does.
 */
import { StyleSheet, View } from 'react-native';

import { Modal, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Spacing } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { usePrePayModal } from './usePrePayModal';

interface PrepayModalProps {
  /**
   * Pressing the link does not close the modal from here, so a caller that navigates away has to
   * decide about that itself.
   */
  onPressTerms: () => void;
  /** "prepayModal" when absent. */
  id?: ModalId;
}

/** Explains paying now and paying later. */
export function PrepayModal({ onPressTerms, id = ModalIds.prepayModal }: PrepayModalProps) {
  const { onClose, payLaterDescription } = usePrePayModal();
  // Binds the id, so that a modal mounted under another id asks to hide that one and not the
  // default.
  const close = () => onClose(id);
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('choose_your_rate_modal_title')} />
      <View style={styles.block}>
        <Text variant="bodyBold">{tx('payment_options_modal_info_prepay_title')}</Text>
        <Text>{tx('payment_options_modal_info_prepay_description')}</Text>
        <TextLink text={tx('general_prepay_policies')} onClick={onPressTerms} />
      </View>
      <View style={styles.block}>
        <Text variant="bodyBold">{tx('payment_options_modal_info_pay_later_title')}</Text>
        <Text>{payLaterDescription}</Text>
      </View>
      <Modal.Button label={tx('standard_close_button')} onPress={close} />
    </Modal.Root>
  );
}

const styles = StyleSheet.create({ block: { gap: Spacing.nano, marginBottom: Spacing.small } });
