/*
 * Checks which flags `getPaymentArrangement` sets for a ticket and a price. Each row names all
 * flags that must be true, so a flag that turns true unexpectedly fails the test just as a missing
 * one does.
 */
import type { Money, TicketPriceSummary } from '@/client-library/records';
import type { CheckInPaymentDetails } from '@/state/selectors/check-in-session';
import { getPaymentArrangement } from './payment-arrangement';

const company: Partial<CheckInPaymentDetails> = { lineOfBusiness: 'CORPORATE', countryCode: 'GB' };
/**
 * Leaving out `billed` gives no bill at all, and leaving out `renter` an amount that can't be
 * parsed.
 */
const price = (renter?: string, billed?: string) =>
  ({
    renter_subtotal_view: { amount: renter } as Money,
    bill_to_subtotals: billed ? [{ total: billed }] : undefined,
  }) as Partial<TicketPriceSummary>;

test.each<[string[], Partial<CheckInPaymentDetails>, Partial<TicketPriceSummary> | undefined]>([
  [['isZeroDue', 'isLOBCorporate', 'isCorporateFullPay'], company, price('0.00', '150.00')],
  [
    ['isAmountDue', 'isLOBCorporate', 'isCorporatePartialPay', 'isCorpPayAltLoc'],
    company,
    price('50.00', '100.00'),
  ],
  [
    ['isAmountDue', 'isLOBCorporate', 'isCorporatePartialPay'],
    { ...company, countryCode: 'FR' },
    price('50.00', '100.00'),
  ],
  // Without a bill nobody shares the price, and without an amount nothing is known.
  [['isAmountDue', 'isLOBCorporate'], company, price('50.00')],
  [['isLOBCorporate'], company, price(undefined, '100.00')],
  [['isLOBCorporate'], company, undefined],
  [['isZeroDue'], {}, price('0')],
  [['isZeroDue', 'isEUPrePay', 'isEU'], { europeanCountry: true, chargeType: 'PREPAY' }, price('0.00')],
  [['isAmountDue', 'isRedemptionCustomer'], { loyaltyRedemptionCustomer: true }, price('46.00')],
])('%j holds for %j with %j', (expected, ticket, summary) => {
  // Taken out because it follows from the country alone and would otherwise have to stand in each
  // GB row.
  const { isAlternativePaymentRegion: _, ...arrangement } = getPaymentArrangement(ticket, summary);
  // Strings, prices and the bill are in the same object; comparing with `true` keeps only the
  // flags.
  const flags = Object.entries(arrangement).flatMap(([name, value]) => (value === true ? [name] : []));
  expect(flags.toSorted()).toEqual(expected.toSorted());
});
