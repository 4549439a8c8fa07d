import type { TicketPriceSummary } from '@/client-library/records';
import { countryRegions } from '@/foundation/constants/country-groups';
import { ChargeTypeConsts } from '@/state/constants/booking';
import {
  alternativePaymentRegionList,
  LineOfBusiness,
  selectCheckInPaymentDetailsScreenData,
  selectPriceSummary,
  type CheckInPaymentDetails,
} from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';

export type PaymentArrangement = ReturnType<typeof getPaymentArrangement>;

/** Who pays the rental, and by the rules of which country. */
export function getPaymentArrangement(
  ticket: Partial<CheckInPaymentDetails>,
  price: Partial<TicketPriceSummary> = {},
) {
  // Not a number when the server sends none: then nothing is due, and it isn't free either.
  const due = Number.parseFloat(price.renter_subtotal_view?.amount ?? '');
  const [billTo] = price.bill_to_subtotals ?? [];
  const isLOBCorporate = ticket.lineOfBusiness === LineOfBusiness.CORPORATE;
  const isCorporatePartialPay = isLOBCorporate && due > 0 && Number.parseFloat(billTo?.total ?? '') > 0;
  const isAlternativePaymentRegion = alternativePaymentRegionList.includes(ticket.countryCode ?? '');
  return {
    isZeroDue: due === 0,
    isAmountDue: due > 0,
    isLOBCorporate,
    /** A company pays for all of it. */
    isCorporateFullPay: isLOBCorporate && due === 0,
    /** A company and the renter share the price. */
    isCorporatePartialPay,
    /** Days are paid with points. */
    isRedemptionCustomer: Boolean(ticket.loyaltyRedemptionCustomer),
    /** Paid at booking. */
    isEUPrePay: Boolean(ticket.europeanCountry) && ticket.chargeType === ChargeTypeConsts.PREPAY,
    isEU: Boolean(ticket.europeanCountry),
    isResInNorthAmerica: ticket.countryRegion === countryRegions.NA,
    isAlternativePaymentRegion,
    /** The renter may show a card at pick-up in place of adding it now. */
    isCorpPayAltLoc: isCorporatePartialPay && isAlternativePaymentRegion,
    contractName: ticket.contractName ?? '',
    redemptionDayCount: String(ticket.redemptionDayCount ?? ''),
    prepaidTotal: price.prepaid_summary?.prepaid_total_view,
    billTo,
  };
}

/** That of the check-in in the session. */
export const usePaymentArrangement = (): PaymentArrangement =>
  getPaymentArrangement(
    useAppSelector(selectCheckInPaymentDetailsScreenData),
    useAppSelector(selectPriceSummary),
  );
