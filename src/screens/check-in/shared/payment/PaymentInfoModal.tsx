import { View } from 'react-native';

import type { CardDetailsAnswer } from '@/client-library/records';
import { Modal, Text } from '@/design-system';
import { BorderRadiuses } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import { PaymentTypes } from '@/state/constants/payment';
import type { PaymentArrangement } from './payment-arrangement';
import { PolicyReqTypes, type PolicyReqType } from './payment-policy';
import { PolicyText } from './PolicyText';

interface PaymentInfoModalProps {
  /** "paymentInfoModal" when absent. */
  id?: ModalId;
  /** The text of the policy: HTML. */
  description: string;
  reqType: PolicyReqType;
  /** The renter asked for it, so a policy on debit cards puts no choice. */
  isReq4Alternative: boolean;
  arrangement: PaymentArrangement;
  /** The card that was entered for this rental. */
  selectedCard: Partial<CardDetailsAnswer> | undefined;
  /** The check-in has a step of its own for the payment method. */
  isPaymentLanguageOptimizations?: boolean;
  /** To the card page. */
  navigateToPaymentScreen: () => void;
  /** Goes on without a card, which the renter shows at pick-up. */
  navigateToTermsScreen?: () => void;
}

/** The policy of payment, and what follows from it for the card. */
export function PaymentInfoModal({
  id = ModalIds.paymentInfoModal,
  description,
  reqType,
  isReq4Alternative,
  arrangement,
  ...choice
}: PaymentInfoModalProps) {
  const close = () => hideModalIfShown(id);
  const [primary, secondary] = chooseButtons({ ...choice, arrangement, isReq4Alternative, close });
  const buttons = [
    <Modal.Button key="primary" {...primary} />,
    secondary && <Modal.Button key="secondary" variant="secondary" {...secondary} />,
  ];

  // The renter has to read on to the choice that it puts.
  const isDebitCardPolicy = reqType === PolicyReqTypes.REQ4Policy && !isReq4Alternative;
  const canClose = reqType === PolicyReqTypes.REQ5Policy;
  return (
    <Modal.Root id={id}>
      {canClose && <Modal.Close onPress={close} />}
      <Modal.Title
        closeIcon={canClose}
        title={tx(
          isDebitCardPolicy ? 'check_in_debitcard_info_modal_title' : 'check_in_payment_pay_info_modal_title',
        )}
      />
      {arrangement.isCorpPayAltLoc && (
        <Text variant="bodyLgBold">{tx('check_in_payment_pay_info_modal_corp_gb_ie_text')}</Text>
      )}
      <PolicyText html={description} />
      {/* In a group they scroll with the text. */}
      {isDebitCardPolicy ? <View>{buttons}</View> : buttons}
    </Modal.Root>
  );
}

interface ModalButton {
  label: string;
  onPress: () => void;
  borderRadius?: number;
}

type Choice = Omit<PaymentInfoModalProps, 'id' | 'description' | 'reqType'> & { close: () => void };

/** The main button, and the other way when there is one. Each rule goes over those before it. */
function chooseButtons({
  arrangement,
  selectedCard,
  isReq4Alternative,
  isPaymentLanguageOptimizations,
  navigateToPaymentScreen,
  close,
  navigateToTermsScreen = close,
}: Choice): [primary: ModalButton, secondary?: ModalButton] {
  let primary: ModalButton = {
    label: tx('standard_continue_cta'),
    onPress: close,
    borderRadius: isPaymentLanguageOptimizations ? BorderRadiuses.xLarge : undefined,
  };
  let secondaryLabel = '';

  if (arrangement.isCorpPayAltLoc) {
    primary = {
      label: tx('check_in_payment_pay_info_modal_provide_in_person_cta'),
      onPress: navigateToTermsScreen,
    };
    secondaryLabel = tx('check_in_payment_pay_info_modal_add_pay_cta');
  }

  const isDebitCard = selectedCard?.payment_detail?.payment_type === PaymentTypes.DEBIT_CARD;
  const hasFailedAtHome = selectedCard?.vri_failed && arrangement.isResInNorthAmerica;
  if (isDebitCard && !isReq4Alternative && (arrangement.isEU || hasFailedAtHome)) {
    primary = { label: tx('check_in_payment_continue_with_debit'), onPress: primary.onPress };
    secondaryLabel = tx('check_in_payment_continue_with_credit');
  }

  return secondaryLabel ? [primary, { label: secondaryLabel, onPress: navigateToPaymentScreen }] : [primary];
}
