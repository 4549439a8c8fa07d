/*
 * Works out the label and the second line of the booking button. The caller passes the facts about
 * renter and payment, while the contract comes from the store and the billing name from the hook's
 * own state. Two plain functions then choose the texts, so the rules can be followed without
 * React.
 */
import { useState } from 'react';

import { tx } from '@/localization';
import { ContractSubType } from '@/state/constants/booking';
import { selectContractInfoForPaymentSection } from '@/state/selectors/contract';
import type { ReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

export interface ButtonFacts {
  isModify: boolean;
  isUserLoggedIn: boolean;
  /** Whether somebody is named to drive. */
  driverInfoPresent: boolean;
  /**
   * Has an effect just together with a contract of the sub type TOUR.
   */
  displayNetRate: boolean;
  isPrepay: boolean;
  /** A change of the booking is paid anew. */
  shouldAddNewCardInfo: boolean;
  /** What the booking was paid with. */
  cardDetails: ReservationSession['cardDetails'];
}

/** What the booking button says: where it leads, and who pays. */
export function useButtonText(facts: ButtonFacts) {
  const { contractName, contractSubType } = useAppSelector(selectContractInfoForPaymentSection);
  // Set by the caller through the returned function. Only whether it is filled counts here; the
  // name shown is that of the contract.
  const [billingName, handleChangeBilling] = useState<string | null>(null);
  const isBilled = Boolean(billingName) || (facts.displayNetRate && contractSubType === ContractSubType.TOUR);
  return {
    buttonLabel: labelOf(facts),
    buttonSubtext: subtextOf(facts, isBilled ? contractName : undefined),
    handleChangeBilling,
  };
}

function labelOf({ isModify, isUserLoggedIn, driverInfoPresent, ...paying }: ButtonFacts): string {
  // Tested before the payment, so a guest without a driver is asked for one even when the booking
  // is prepaid.
  if (!isUserLoggedIn && !driverInfoPresent) return tx('review_add_driver_details_button');
  // A prepaid change that needs no new card falls through to the label for changes, as no card has
  // to be entered.
  if (paying.isPrepay && (!isModify || paying.shouldAddNewCardInfo)) {
    return tx(
      isUserLoggedIn ? 'driver_info_select_payment_button' : 'reservations_review_add_payment_button_title',
    );
  }
  return tx(
    isModify ? 'reservations_modify_review_book_button_title' : 'reservations_review_book_button_title',
  );
}

function subtextOf(facts: ButtonFacts, billedAccount: string | undefined): string | undefined {
  if (facts.isPrepay) {
    // Where a card is still to be chosen, there is no second line, since nothing is charged by
    // this press.
    if (!facts.isModify || facts.shouldAddNewCardInfo) return undefined;
    // The new names are the placeholders that the text expects. A booking without card details
    // leaves both blank.
    const { card_type = '', number: card_last_digits = '' } = facts.cardDetails ?? {};
    return tx('reservations_modify_review_book_button_subtitle', null, { card_type, card_last_digits }, true);
  }
  if (!facts.isUserLoggedIn && !facts.driverInfoPresent) return undefined;
  // A billed booking whose contract has no name arrives here as undefined too, and gets the usual
  // subtitle.
  return billedAccount === undefined
    ? tx('reservations_review_book_button_subtitle')
    : tx('reservations_review_book_button_billing_subtitle', null, { account: billedAccount }, true);
}
