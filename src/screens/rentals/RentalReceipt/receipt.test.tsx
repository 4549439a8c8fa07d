/*
 * Renders parts of the receipt from small invoices and compares the texts on the screen. Most
 * cases go through charge, which runs readReceipt, renders RentalCharges with the result and hands
 * back the rows as one string with "|" between texts. Because empty rows are not rendered, an
 * expected string also proves what is absent. The last test does the same for addresses, through
 * AdditionalInfo and ReceiptFooter.
 */
import { render, screen } from '@testing-library/react-native';

import type { Invoice } from '@/client-library/records';
import { i18n } from '@/localization';
import type { PastTripListItem } from '@/state/selectors/trips';
import { AdditionalInfo } from './AdditionalInfo';
import { readReceipt } from './receipt-view';
import { ReceiptFooter } from './ReceiptFooter';
import { RentalCharges } from './RentalCharges';

// The texts are fixed here, so that the expected rows do not hang on the real wording. Titles are
// not needed, as rows() skips headers.
beforeAll(() =>
  i18n.install('en_US', {
    rental_receipt_cc_payment_type: 'Charged to #{ccPayment}',
    rental_receipt_cash_payment_type: 'Paid',
    reservation_price_unavailable: 'Net Rate',
    trip_summary_final_total: 'Total',
    class_line_item_discount: 'Discount',
    additional_info_address: 'Address',
  }),
);

const dollars = (amount: string) => ({ symbol: '$', amount });
/**
 * Cast, because readReceipt needs no more of the trip than these two fields.
 */
const trip = { lastName: 'Lee', rentalAgreementNumber: 'RA9' } as PastTripListItem;

/** What stands below the titles. */
const rows = () =>
  screen
    .queryAllByText(/./)
    .filter(text => text.props.accessibilityRole !== 'header')
    .map(text => [text.props.children].flat().join(''))
    .join('|');
const charge = (invoice: Parameters<typeof readReceipt>[1]) => {
  // The same split and spread as in RentalReceipt, so a field that no longer matches a prop shows
  // up here as well.
  const { customerDetails, ...receipt } = readReceipt(trip, invoice);
  render(<RentalCharges {...receipt} contractName={customerDetails.contractName} />);
  return rows();
};

/**
 * A full line, 3 days at 40.00 making 120.00; the cases below each change a field or two. The cast
 * borrows the type of rate_type from Invoice.
 */
const rate = {
  description: 'Time',
  rate_quantity: 3,
  rate_type: 'DAY' as Invoice['price_summary']['payment_line_items']['FEE'][0]['rate_type'],
  rate_amount_view: dollars('40.00'),
  total_amount_view: dollars('120.00'),
};
// A quantity of 0 or a missing unit takes the rate out of the label but leaves the amount.
// INCLUDED is shown as it is, HIDDEN as "Net Rate". In the last case neither status nor amount
// gives a value, so the whole row goes.
it.each([
  [{}, 'Time 3 DAY @ $40.00*/ DAY|$120.00*'],
  [{ rate_quantity: 0 }, 'Time|$120.00*'],
  [{ rate_type: undefined }, 'Time|$120.00*'],
  [{ rate_amount_view: undefined, status: 'INCLUDED' as const }, 'Time|INCLUDED'],
  [{ rate_amount_view: undefined, status: 'HIDDEN' as const }, 'Time|Net Rate'],
  [{ total_amount_view: undefined, status: 'CHARGED' as const }, ''],
])('writes a rate with %j as "%s"', (change, row) => {
  // There are no totals in this invoice, so no row but the rate's can come up.
  expect(charge({ price_summary: { payment_line_items: { VEHICLE_RATE: [{ ...rate, ...change }] } } })).toBe(
    row,
  );
});

it('shows what equipment costs and what became of protections, whatever is hidden', () => {
  // HIDDEN does not hide the amount of the seat, since equipment bypasses getDisplayValue. "Glass"
  // has no status, hence no value and no row.
  const payment_line_items = {
    EQUIPMENT: [{ ...rate, description: 'Seat', status: 'HIDDEN' as const }],
    COVERAGE: [{ description: 'Waiver', status: 'WAIVED' as const }, { description: 'Glass' }],
  };
  expect(charge({ price_summary: { payment_line_items } })).toBe('Seat $40.00* / DAY|$120.00*|Waiver|WAIVED');
});

/**
 * The two parts are joined by a space into "VISA 4242".
 */
const card = [{ payment_method: 'VISA', masked_credit_card_number: '4242' }];
// Acme and its $60.00 are in all three invoices, but show only in the third, where the renter's
// 90.00 differs from the total of 150.00. An empty list of payments gives "Paid".
it.each([
  ['the renter by card', '150.00', card, 'Charged to VISA 4242|$150.00'],
  ['the renter in cash', '150.00', [], 'Paid|$150.00'],
  ['the renter and a company', '90.00', card, 'Charged to VISA 4242|$90.00|Charged to Acme|$60.00'],
])('tells that %s paid', (_, driver, payment_details, paid) => {
  const price_summary = {
    estimated_total_view: dollars('150.00'),
    estimated_total_savings_view: dollars('-5.00'),
    estimated_driver_payment: dollars(driver),
    estimated_bill_to_payment: dollars('60.00'),
  };
  expect(charge({ contract_name: 'Acme', payment_details, price_summary })).toBe(
    `Discount|-$5.00|Total|$150.00|${paid}`,
  );
});

it('leaves out empty parts of addresses', () => {
  // The empty second street line would otherwise read "4 Mill Lane, , Canterbury CT1 2HX".
  const address = { street_addresses: ['4 Mill Lane', ''], city: 'Canterbury', postal: 'CT1 2HX' };
  render(<AdditionalInfo {...readReceipt(trip, { customer_address: address })} />);
  expect(screen.getByText('4 Mill Lane, Canterbury CT1 2HX')).toBeTruthy();

  // The street is an empty list here, which must not leave two bullets in a row.
  const branch = { legalName: 'Kovara Ltd', returnLocationName: 'City', returnAddress: 'Troy, NY' };
  render(<ReceiptFooter tripReceipt={{ ...trip, ...branch, returnStreetAddress: [] }} />);
  expect(screen.getByText('Kovara Ltd • City • Troy, NY')).toBeTruthy();
});
