/*
 * Checks how ticketSummary divides a price between renter, company and prepayment, and what it
 * says about a change. The reservations are created for a fixed day, so the expected amounts don't
 * depend on when the tests run.
 */
import { createMembers } from '../data/people';
import type { Booking } from '../data/reservations';
import { createReservations, threeDays } from '../data/reservations';
import { ticketSummary } from './prices';
import type { Market } from './pricing';

const today = '2025-06-10';
const reservations = createReservations(today, createMembers(today));
const pounds: Market = { country: 'GB', view: 'GBP', payment: 'GBP' };
const euros: Market = { country: 'DE', view: 'EUR', payment: 'EUR' };

// The shares add up to the whole price: 70014 costs £150.00, of which the company pays £100.00,
// and 70021 costs £111.50, of which £105.50 was prepaid.
test.each([
  ['70001', pounds, { renter: '£106.00', company: undefined, prepaid: undefined }],
  ['70006', pounds, { renter: '£121.00', company: undefined, prepaid: undefined }],
  ['70014', pounds, { renter: '£50.00', company: '£100.00', prepaid: undefined }],
  ['70015', pounds, { renter: '£0.00', company: '£150.00', prepaid: undefined }],
  ['70016', euros, { renter: '€1.234,56', company: undefined, prepaid: undefined }],
  ['70017', euros, { renter: '€0,00', company: undefined, prepaid: '€1.234,56' }],
  ['70021', pounds, { renter: '£6.00', company: undefined, prepaid: '£105.50' }],
])('the ticket of %s says who pays what', (number, market, expected) => {
  const booking = reservations[number]?.booking as Booking;
  // The same booking in all three places means that nothing has changed.
  const summary = ticketSummary({ now: booking, before: booking, reserved: booking }, market, 'check-in');
  expect({
    renter: summary.renter_subtotal_view.format,
    company: summary.bill_to_subtotals[0]?.total_currency.format,
    prepaid: summary.prepaid_summary?.prepaid_total_view.format,
  }).toEqual(expected);
});

test('a changed ticket tells what the change costs, and days paid with points in points', () => {
  const before: Booking = { ...threeDays(today, '1001'), chargeType: 'REDEMPTION', redeemedDays: 2 };
  const now: Booking = { ...before, returnTime: '2025-06-12T10:00' };
  // The cost falls from £40.00 to £10.00, hence -£30.00. A redemption is not a prepayment, so the
  // renter's subtotal is the full £10.00.
  expect(ticketSummary({ now, before, reserved: before }, pounds, 'booking')).toMatchObject({
    total_rental_cost_before_changes: { format: '£40.00' },
    difference_in_rental_cost_from_retrieve_ticket_with_negative: { format: '-£30.00' },
    renter_subtotal_view: { format: '£10.00' },
    payment_line_items: {
      KPLUS_REDEMPTION_SAVINGS: [
        { rate_amount_view: { symbol: 'Pts' }, total_amount_view: { format: '2,000 Pts' } },
      ],
    },
  });
});

test.each([
  ['70017', euros],
  ['70021', pounds],
])('what the prepaid ticket of %s names besides the car is still to pay', (number, market) => {
  const booking = reservations[number]?.booking as Booking;
  const summary = ticketSummary({ now: booking, before: booking, reserved: booking }, market, 'check-in');
  // The vehicle rate stays listed even when it is prepaid, so it has to be left out of this sum.
  const { VEHICLE_RATE: _, ...others } = summary.payment_line_items;
  // "amount" has a plain decimal point in each currency, unlike "format", so Number can read it.
  const amounts = Object.values(others).flatMap(lines =>
    lines.map(line => Number(line.total_amount_view.amount)),
  );
  const sum = amounts.reduce((all, amount) => all + amount, 0);
  expect(sum).toBe(Number(summary.renter_subtotal_view.amount));
});
