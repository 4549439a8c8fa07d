/*
 * Lists the billing numbers and cards of a member, each group only if it has entries, and lets
 * them be deleted or a card be added. A press on delete doesn't remove anything yet: it stores
 * which method is meant and how it is masked, then opens the matching confirmation. Confirming
 * there removes the stored method and names the toast for success. Below the lists stands the
 * button for a new card, or a banner in its place once MAX_CREDIT_CARDS is reached. The text about
 * having no payment method goes by the cards alone, so it can stand below billing numbers.
 */
import { View } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { BackHeader } from '@/components/BackHeader';
import { maskCreditCardNumber } from '@/components/SavedPayments';
import { Button, Screen, Text } from '@/design-system';
import { SectionContainer } from '@/design-system/components/sections';
import { ModalIds, ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import { MAX_CREDIT_CARDS } from '@/state/constants/payment';
import { MaximumCreditCardsBanner } from '../payment-methods/MaximumCreditCardsBanner';
import { RemovePaymentModal } from '../payment-methods/RemovePaymentModal';
import { BillingCard } from './BillingCard';
import { CreditCard } from './CreditCard';
import { EditPaymentMethodsTestIds, styles } from './styles';
import { useEditPaymentMethodsScreen } from './useEditPaymentMethodsScreen';

/** A member's billing numbers and cards, to change, delete and add to. */
export function EditPaymentMethodsScreen() {
  // The two confirmation modals exist once for the whole screen, not once per entry. They learn
  // from this state which entry is meant: one ID serves both, while each has its own masked text
  // for the title.
  const {
    billingNumbers,
    creditCards,
    loading,
    removePaymentMethod,
    addCreditCard,
    paymentId,
    setPaymentId,
    maskedNumber,
    setMaskedNumber,
    maskedBillingNumber,
    setMaskedBillingNumber,
  } = useEditPaymentMethodsScreen();
  return (
    <Screen
      header={<BackHeader title={tx('profile_payment_options_edit_screen_title')} />}
      contentStyle={styles.content}
      toasts={{
        [ToastIds.creditCardDeleted]: tx('profile_payment_options_delete_credit_card_success'),
        [ToastIds.billingNumberDeleted]: tx('profile_payment_options_delete_billing_success'),
      }}
      modals={
        <>
          <RemovePaymentModal
            id={ModalIds.removeBillingNumber}
            title={`${tx('profile_payment_options_delete_billing_title')} ${maskedBillingNumber}`}
            description={tx('profile_payment_options_delete_billing_message')}
            loading={loading}
            onPressDelete={() =>
              removePaymentMethod(paymentId, ModalIds.removeBillingNumber, ToastIds.billingNumberDeleted)
            }
          />
          <RemovePaymentModal
            id={ModalIds.removeCreditCard}
            title={`${tx('profile_payment_options_delete_credit_card_title')} ${maskedNumber}`}
            description={tx('profile_payment_options_delete_credit_card_message')}
            loading={loading}
            onPressDelete={() =>
              removePaymentMethod(paymentId, ModalIds.removeCreditCard, ToastIds.creditCardDeleted)
            }
          />
        </>
      }
    >
      {billingNumbers.length > 0 && (
        <SectionContainer title={tx('profile_payment_billing_numbers_header')}>
          {billingNumbers.map(billingNumber => (
            <BillingCard
              key={billingNumber.payment_reference_id}
              billingNumber={billingNumber}
              onPressDelete={() => {
                // Tracks the press on delete, not the removal, so it also counts when the member
                // then cancels.
                trackActionForAdobe({ action: AnalyticsAction.paymentInfoDeleteBilling });
                // Goes into the title of the confirmation. Without a masked number the title ends
                // after its fixed text.
                setMaskedBillingNumber(billingNumber.mask_billing_number ?? '');
                // The confirmation removes whatever ID is stored here, so it has to be set with
                // each press; otherwise the entry pressed before would be meant.
                setPaymentId(billingNumber.payment_reference_id);
                // Comes last, after the ID and the masked number are set, so that the modal opens
                // on this entry.
                showModal(ModalIds.removeBillingNumber);
              }}
            />
          ))}
        </SectionContainer>
      )}
      {creditCards.length > 0 && (
        <SectionContainer title={tx('profile_payment_credit_cards_header')}>
          {creditCards.map(card => (
            <CreditCard
              key={card.payment_reference_id}
              card={card}
              onPressDelete={() => {
                // Cards have a tracking action of their own, apart from that of billing numbers.
                trackActionForAdobe({ action: AnalyticsAction.paymentInfoDelete });
                // The masked number is put into its display form here, whereas a billing number is
                // shown as it is stored. A missing one is treated as an empty string.
                setMaskedNumber(maskCreditCardNumber(card.masked_number ?? ''));
                // Shares its state with the billing numbers. That works because both kinds are
                // removed by their payment reference ID and each press overwrites the last.
                setPaymentId(card.payment_reference_id);
                // Must be the modal for cards: it carries the title, the message and the toast
                // that fit the ID just stored.
                showModal(ModalIds.removeCreditCard);
              }}
            />
          ))}
        </SectionContainer>
      )}
      <View style={styles.end}>
        {creditCards.length === 0 && (
          <Text textAlign="center">{tx('profile_payment_options_no_payment_text')}</Text>
        )}
        {creditCards.length < MAX_CREDIT_CARDS ? (
          <Button
            variant="secondary"
            width="100%"
            label={tx('profile_add_credit_card_button')}
            onPress={addCreditCard}
            testID={EditPaymentMethodsTestIds.addCardButton}
          />
        ) : (
          <MaximumCreditCardsBanner maxCards={MAX_CREDIT_CARDS} />
        )}
      </View>
    </Screen>
  );
}
