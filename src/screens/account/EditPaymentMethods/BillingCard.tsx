/*
 * Shows one billing number with its nickname, a radio button that makes it the preferred one, and
 * ways to edit and delete it. Editing opens a page of its own, while deleting is left to the
 * parent, which asks for confirmation first.
 */
import type { BillingPaymentMethod } from '@/client-library/records';
import { Nickname, PaymentMethodContainer } from '@/components/SavedPayments';
import { Text } from '@/design-system';
import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { CardSectionTestIds } from './styles';

interface BillingCardProps {
  billingNumber: BillingPaymentMethod;
  onPressDelete: () => void;
}

export function BillingCard({ billingNumber, onPressDelete }: BillingCardProps) {
  // The update of the preferred method goes to the radio button. All else that the hook returns is
  // passed on whole as the editor of the nickname, which starts from the present alias.
  const { handleUpdateToPreferred, ...editor } = usePaymentMethods(billingNumber.alias);
  const editBillingNumber = () =>
    navigateTo({
      pathname: RouteConstants.editBillingNumber,
      params: { paymentId: billingNumber.payment_reference_id },
    });
  return (
    <PaymentMethodContainer
      name={billingNumber.mask_billing_number}
      selected={billingNumber.preferred}
      prefered={billingNumber.preferred}
      onPressRadio={() => void handleUpdateToPreferred(billingNumber)}
      goToEditPayment={editBillingNumber}
      onPressDelete={onPressDelete}
    >
      <Nickname method={billingNumber} editor={editor} testID={CardSectionTestIds.nicknameBtn} />
      <Text>{billingNumber.mask_billing_number}</Text>
    </PaymentMethodContainer>
  );
}
