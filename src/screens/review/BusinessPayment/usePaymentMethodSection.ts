/*
 * Brings together what the contract and the profile offer for payment and what the booking already
 * holds, and gives the section its values, option lists and handlers. The choice is worked out
 * anew on each render from the commit state, the offer and the last choice made here. A handler
 * merges its change into that choice, keeps it and books it. On gaining focus the screen books the
 * first choice and tells the parent whether the contract is billed.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { maskCreditCardNumber } from '@/components/SavedPayments';
import { tx } from '@/localization';
import { setBillingAccountType } from '@/services/booking/reservation';
import { BillingTypeValue } from '@/state/constants/payment';
import { selectCommitState } from '@/state/selectors/commit-state';
import { selectContractInfoForPaymentSection } from '@/state/selectors/contract';
import { selectPaymentMethods } from '@/state/selectors/profile-session';
import { selectPreSelectedBillingAccount } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import {
  bookChoice,
  bookFirstChoice,
  findChoice,
  selectCarriedNumber,
  type PaymentChoice,
} from './payment-choice';
import type { PaymentMethodSectionProps } from './PaymentMethodSection';

const { CUSTOM, EXISTING } = BillingTypeValue;

export function usePaymentMethodSection({ handleChangeBilling }: PaymentMethodSectionProps) {
  const { contractName, contractBillingAccount } = useAppSelector(selectContractInfoForPaymentSection);
  const { billingNumbers, creditCards } = useAppSelector(selectPaymentMethods);
  const carriedNumber = useAppSelector(selectCarriedNumber);
  const { billing_account_type: carriedType } = useAppSelector(selectPreSelectedBillingAccount);
  const offer = { billingNumbers, creditCards, contractBillingAccount, carriedNumber };

  // A second review page can lie above this one. What is chosen there holds here too, so the booking itself tells it.
  const [last, setLast] = useState<PaymentChoice>();
  const choice = findChoice(useAppSelector(selectCommitState) ?? {}, offer, last);
  const isFocused = useIsFocused();
  // An effect event sees the choice and offer of the latest render, so the effect below can depend
  // on focus alone. As dependencies they would make it book again after each change.
  const begin = useEffectEvent(() => {
    bookFirstChoice(choice, offer);
    handleChangeBilling(choice.isBilled ? contractName : null);
  });
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);

  const choose = (change: Partial<PaymentChoice>) => {
    const chosen = { ...choice, ...change };
    setLast(chosen);
    bookChoice(chosen, offer);
  };

  // The option list has one entry more than there are saved numbers. With two saved numbers, index
  // 2 finds nothing here, and the field for a typed number shows unless the contract brings its
  // own account.
  const savedNumber = billingNumbers[choice.billingIndex];
  const isNumberTyped = !contractBillingAccount && !savedNumber;
  return {
    ...choice,
    contractName,
    contractBillingAccount,
    billingOptions: [
      ...billingNumbers.map(({ mask_billing_number }) => `(${mask_billing_number})`),
      tx('review_payment_options_billing_entry_dropdown_title'),
    ],
    cardOptions: [
      ...creditCards.map(
        ({ alias = '', masked_number }) => `${alias} (${maskCreditCardNumber(masked_number)} ${alias})`,
      ),
      tx('reservation_credit_card_option_other'),
    ],
    /** Whether the field for a number shows. */
    isNumberTyped,

    toggleBillingCheckbox: () => {
      if (choice.isBilled) return;
      choose({ isBilled: true });
      // A carried number keeps its CUSTOM type; with any other type it counts as EXISTING. This
      // follows choose, so it has the last word on the type.
      const isCarried = isNumberTyped && choice.typedNumber === carriedNumber;
      if (isCarried) setBillingAccountType(carriedType === CUSTOM ? CUSTOM : EXISTING);
      handleChangeBilling(contractBillingAccount || savedNumber?.account_identifier || contractName);
    },
    togglePayCheckbox: () => {
      // The parent hears this even when the card was chosen already; the booking is written only
      // on a real switch.
      handleChangeBilling(null);
      if (choice.isBilled) choose({ isBilled: false });
    },
    chooseBilling: (billingIndex: number) => choose({ billingIndex }),
    typeNumber: (typedNumber: string) => choose({ typedNumber }),
    chooseCard: (cardIndex: number) => choose({ cardIndex }),
  };
}
