/*
 * Turns charges into the price records of the app. priceSummary groups charges for any market, and
 * ticketSummary builds on it for tickets, where it also compares three states of a booking and
 * divides the cost between company, prepayment and renter. Amounts stay whole numbers in minor
 * units until money() writes them, so sums and differences are taken before formatting.
 * extraRecords stands apart: it describes the extras on offer with their own prices and doesn't go
 * through charges.
 */
import type {
  Extra,
  PaymentLine,
  PaymentLines,
  PriceSummary,
  TicketPriceSummary,
  VehicleExtras,
} from '../../src/client-library/records';
import { findContract } from '../data/contracts';
import type { Booking } from '../data/reservations';
import { rentalDays } from '../data/time';
import type { ExtraFacts, Offer } from '../data/vehicles';
import { extras } from '../data/vehicles';
import { mask } from './masks';
import { convert, money, points } from './money';
import type { Charge, Market } from './pricing';
import { chargesOf, extraPrice, splitByPayer, total } from './pricing';

/** An amount of the shown currency, as it is shown and as it is paid. */
export function inBoth(amount: number, { view, payment }: Market) {
  // The amount must be in minor units of the view currency. With EUR shown and GBP paid, 12000 is
  // written as €120.00 and converted to 10000, which is £100.00.
  return { view: money(amount, view), payment: money(convert(amount, view, payment), payment) };
}

/**
 * The four groups together cover each charge category once. Every group is converted and rounded
 * by itself, so in another payment currency the parts can differ from the whole by a cent: three
 * times €1.00 gives three times £0.83, but €3.00 gives £2.50.
 */
export function priceSummary(charges: Charge[], market: Market): PriceSummary {
  const vehicle = inBoth(total(charges, 'VEHICLE_RATE'), market);
  const savings = inBoth(total(charges, 'SAVINGS', 'KPLUS_REDEMPTION_SAVINGS'), market);
  const extras = inBoth(total(charges, 'COVERAGE', 'EQUIPMENT', 'MISCELLANEOUS', 'FUEL'), market);
  const taxes = inBoth(total(charges, 'TAX', 'FEE'), market);
  const whole = inBoth(total(charges), market);
  return {
    estimated_total_vehicle_view: vehicle.view,
    estimated_total_vehicle_payment: vehicle.payment,
    estimated_total_savings_view: savings.view,
    estimated_total_savings_payment: savings.payment,
    estimated_total_extras_and_coverages_view: extras.view,
    estimated_total_extras_and_coverages_payment: extras.payment,
    estimated_total_taxes_and_fees_view: taxes.view,
    estimated_total_taxes_and_fees_payment: taxes.payment,
    estimated_total_view: whole.view,
    estimated_total_payment: whole.payment,
    payment_line_items: paymentLines(charges, market),
  };
}

/** The three states of a booking that a ticket compares. */
export interface TicketBookings {
  /**
   * The booking that the ticket prices. The other two serve only for comparison and for the
   * prepaid amount.
   */
  now: Booking;
  /** Before the change that is under way. */
  before: Booking;
  /** As it was reserved, and paid if it was prepaid. */
  reserved: Booking;
}

/** Who pays what of a ticket, and what a change of it costs. Tickets know only the branch's currency. */
export function ticketSummary(
  { now, before, reserved }: TicketBookings,
  market: Market,
  offer: Offer,
): TicketPriceSummary {
  // What nobody can decline is part of an agreed price.
  const paidFor = reserved.agreedPrice && { offer };
  // What was paid follows from the reserved booking, not from the current one, because a later
  // change doesn't alter it. For other charge types the list is empty, so nothing is subtracted
  // below.
  const prepaid = reserved.chargeType === 'PREPAY' ? chargesOf(reserved, market, paidFor) : [];
  // The split has to come before companyPart, which recognises the company's share by the payer of
  // each charge.
  const charges = splitByPayer(now, chargesOf(now, market, { offer }));
  const chargesBefore = splitByPayer(before, chargesOf(before, market, { offer }));
  const byCompany = companyPart(charges);
  // What remains after the company's share and the prepayment: 15000 with 10000 for the company
  // and nothing prepaid leaves 5000. It falls below zero if the rental now costs less than was
  // prepaid. The same prepayment is taken from renterBefore, so it cancels out in the difference.
  const renter = total(charges) - byCompany - total(prepaid);
  const renterBefore = total(chargesBefore) - companyPart(chargesBefore) - total(prepaid);
  const amount = (minor: number) => money(minor, market.payment);
  // The spread must come first, because the ticket's own line items replace those of priceSummary.
  // The totals still count all charges, while these lines leave out what was prepaid.
  return {
    ...priceSummary(charges, market),
    payment_line_items: ticketLines(notPrepaid(charges, prepaid), market),
    renter_subtotal_view: amount(renter),
    rental_total_view: amount(total(charges)),
    estimated_combined_subtotal: amount(total(charges)),
    bill_to_subtotals:
      byCompany > 0
        ? [
            {
              contract_name: findContract(now.contractNumber)?.details.contract_name ?? '',
              total: amount(byCompany).amount,
              total_currency: amount(byCompany),
              masked_billing_account_number: mask(now.billingNumber ?? ''),
            },
          ]
        : [],
    ...(prepaid.length > 0 && {
      prepaid_summary: {
        prepaid_line_items: ticketLines(prepaid, market),
        prepaid_total_view: amount(total(prepaid)),
      },
    }),
    total_rental_cost_before_changes: amount(total(chargesBefore)),
    difference_in_rental_cost_from_retrieve_ticket_with_negative: amount(
      total(charges) - total(chargesBefore),
    ),
    difference_in_renter_cost_from_retrieve_ticket: amount(renter - renterBefore),
  };
}

/** The extras on offer with what is chosen of them. */
export function extraRecords(booking: Booking, market: Market, offer: Offer): VehicleExtras {
  const ofKind = (kind: ExtraFacts['kind']) =>
    extras.flatMap(extra => {
      // An extra without a status for this offer is left out altogether, even if the booking
      // contains it.
      const status = extra.status[offer];
      return extra.kind === kind && status ? [extraRecord(extra, status, booking, market)] : [];
    });
  return { insurance: ofKind('insurance'), equipment: ofKind('equipment'), fuel: ofKind('fuel') };
}

function extraRecord(extra: ExtraFacts, status: Extra['status'], booking: Booking, market: Market): Extra {
  // Only optional extras can be chosen, so any other status counts as one piece. An optional extra
  // that isn't chosen reports 0 but still shows the price of one: 500 a day for 3 days gives 1500,
  // and two pieces give 3000.
  const quantity = status === 'OPTIONAL' ? (booking.extras[extra.code] ?? 0) : 1;
  const rate = extraPrice(extra, booking.vehicleClass);
  const days = rentalDays(booking.pickupTime, booking.returnTime);
  const disclosed = extra.code === 'CDW' && market.country === 'US';
  return {
    code: extra.code,
    name: extra.name,
    status,
    allocation: extra.onRequest ? 'ON_REQUEST' : 'FREE_SELL',
    adaptive_equipment: extra.adaptive ?? false,
    selected_quantity: quantity,
    max_quantity: extra.max,
    rate_type: 'DAILY',
    unit_type: extra.unit,
    rate_amount_view: money(rate, market.view),
    // Of one piece, as long as none is chosen.
    total_amount_view: money(rate * days * Math.max(1, quantity), market.view),
    max_amount_view: money(0, market.view),
    description: `<p>${extra.name} in short</p>`,
    detailed_description: `<p>${extra.name}: what it covers, what it costs and when it helps. <a href="https://www.kovara.example/extras">Read more</a>.</p>`,
    lrd_policy_code: extra.kind === 'insurance' ? extra.code : undefined,
    price_acknowledgement_required: disclosed,
    product_acknowledgement_required: disclosed,
  };
}

function paymentLines(charges: Charge[], market: Market): PaymentLines {
  // Each category starts with an empty list, so the loop can push without checking and readers
  // find a list even where nothing was charged.
  const lines: PaymentLines = {
    VEHICLE_RATE: [],
    SAVINGS: [],
    KPLUS_REDEMPTION_SAVINGS: [],
    COVERAGE: [],
    EQUIPMENT: [],
    MISCELLANEOUS: [],
    FUEL: [],
    FEE: [],
    TAX: [],
  };
  for (const charge of charges) lines[charge.category].push(paymentLine(charge, market));
  return lines;
}

function paymentLine(charge: Charge, market: Market): PaymentLine {
  const rate = inBoth(charge.rate, market);
  const whole = inBoth(charge.total, market);
  // A charge with a points rate shows that rate in points, while its payment rate and both totals
  // remain money.
  return {
    category: charge.category,
    code: charge.code,
    description: charge.description,
    status: charge.status,
    payer: charge.payer,
    rate_type: charge.rateType,
    rate_quantity: charge.quantity,
    rate_amount_view: charge.pointsRate ? points(charge.pointsRate) : rate.view,
    rate_amount_payment: rate.payment,
    total_amount_view: whole.view,
    total_amount_payment: whole.payment,
  };
}

/** Tickets show days paid with points in points altogether. */
function ticketLines(charges: Charge[], market: Market): PaymentLines {
  // The redemption list is built anew from the charges that have a points rate, and the money
  // lines it held are dropped. A rate of 1000 points for 2 days shows as "2,000 Pts".
  const lines = paymentLines(charges, market);
  lines.KPLUS_REDEMPTION_SAVINGS = charges
    .filter(({ pointsRate }) => pointsRate)
    .map(charge => ({
      ...paymentLine(charge, market),
      total_amount_view: points((charge.pointsRate ?? 0) * charge.quantity),
    }));
  return lines;
}

function companyPart(charges: Charge[]): number {
  return total(charges.filter(({ payer }) => payer === 'BILLTO'));
}

/** What was paid when booking stands in lists of its own; only the rental itself is in both. */
function notPrepaid(charges: Charge[], prepaid: Charge[]): Charge[] {
  // A charge counts as prepaid only if code and total both match. One whose total has changed
  // since the reservation is therefore listed, with its full new amount.
  return charges.filter(
    charge =>
      charge.category === 'VEHICLE_RATE' ||
      !prepaid.some(paid => paid.code === charge.code && paid.total === charge.total),
  );
}
