/*
 * Prepares the figures and texts of the detailed charges from the ticket details in the store. It
 * spreads those details, then replaces the renter's charges with ones that include what was
 * prepaid, and adds texts with the billed company's name filled in. It holds no state of its own.
 */
import { tx } from '@/localization';
import { splitCategories, toDeduction, withPaid } from '@/state/formatters/charges';
import { selectRentalTicketDetails } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';
import { getChargeWord, isLess } from './charge-word';

export function useDetailedCharges() {
  // The renter's charges are matched to splitCategories by position, so both must keep one order.
  // A difference of -5 gives no submit disclaimer; a missing one becomes NaN, which isn't below 0,
  // so the disclaimer shows.
  const details = useAppSelector(selectRentalTicketDetails);
  const { isEURental, formattedDifferenceInRentalCost: amount } = details;
  const company = { companyname: details.billToContractName };
  const prepaid = details.priceSummary.prepaid_summary;
  return {
    ...details,
    renter: splitCategories.map((category, index) =>
      withPaid(details.renter[index], prepaid?.prepaid_line_items[category]),
    ),
    prepaidTotal: toDeduction(prepaid?.prepaid_total_view),
    companyName: details.billToContractName,
    submitChangeDisclaimer: isLess(details.priceSummary.difference_in_renter_cost_from_retrieve_ticket)
      ? undefined
      : isEURental
        ? tx('payment_charge_EU_disclaimer', null, { amount }, true)
        : tx('payment_charge_disclaimer', null, { authorized: getChargeWord(details), amount }, true),
    billToEstimatedTotalLabel: tx('company_estimated_total', null, company, true),
    billToEstimatedCharges: tx('company_estimated_charges', null, company, true),
    billToChargesDisclaimer: tx('company_charges_disclaimer', null, company, true),
    billToDisclaimer: tx(
      'company_total_charges_disclaimer',
      null,
      { Branch: details.returnLocationPhoneNumber },
      true,
    ),
  };
}
