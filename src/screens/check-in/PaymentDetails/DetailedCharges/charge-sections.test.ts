/*
 * Checks how the charges of a ticket are divided among payers and worded, by comparing each
 * section as one line of text. Small builders make the money, price lines and protections; `read`
 * completes a ticket, derives its payment arrangement with the real function and flattens the
 * sections. The texts have to be installed before `read` runs, because the labels are looked up
 * while the sections are built.
 */
import type { Extra, Money, PaymentLine, PaymentLines, TicketPriceSummary } from '@/client-library/records';
import { i18n } from '@/localization/i18n';
import { texts } from '@/localization/testing';
import type { CheckInPaymentDetails } from '@/state/selectors/check-in-session';
import { getPaymentArrangement } from '../../shared/payment/payment-arrangement';
import { getChargeSections, type TicketCharges } from './charge-sections';

// Runs after the table below is built, so the table must hold finished strings and not call for
// translations itself.
beforeAll(() => i18n.install('en_GB', texts));

/**
 * `formatted_amount` repeats the amount as given. The code looks in it for a digit from 1 to 9 to
 * tell whether the company is billed, so "0,00" counts as nothing to bill.
 */
const money = (amount: string, symbol = '£') =>
  ({ symbol, amount, formatted_amount: amount, decimal_separator: '.' }) as Money;

/**
 * The code equals the description, which lets a protection find its price line by name and lets a
 * line called FUEL be taken for fuel. The category stays VEHICLE_RATE unless overridden, whatever
 * list the line is put in.
 */
const line = (description: string, total: string, more: Partial<PaymentLine> = {}) =>
  ({
    category: 'VEHICLE_RATE',
    description,
    code: description,
    payer: 'RENTER',
    rate_type: 'DAILY',
    rate_quantity: 3,
    rate_amount_view: money('5.00'),
    rate_amount_payment: money('5.00'),
    total_amount_view: money(total),
    ...more,
  }) as PaymentLine;
/**
 * Moves a line to the company's side, but only under a corporate arrangement; otherwise the payer
 * isn't looked at.
 */
const billed = { payer: 'BILLTO' } as const;

/**
 * Quantity 1 and a total of 15.00 are independent defaults, so a protection without a price line
 * reads "1 Day @ £5.00/Day = £15.00".
 */
const extra = (name: string, more: Partial<Extra> = {}) =>
  ({
    name,
    code: name,
    status: 'OPTIONAL',
    selected_quantity: 1,
    rate_type: 'DAILY',
    rate_amount_view: money('5.00'),
    total_amount_view: money('15.00'),
    ...more,
  }) as Extra;

/**
 * Price and arrangement are left out because `read` builds them; the other ticket fields can be
 * set to replace its defaults.
 */
interface Ticket extends Partial<Omit<TicketCharges, 'price' | 'arrangement'>> {
  /**
   * Becomes `payment_line_items` of the price, grouped by category.
   */
  lines: Partial<PaymentLines>;
  price?: Partial<TicketPriceSummary>;
  /**
   * Input for the payment arrangement, such as the line of business or the charge type.
   */
  details?: Partial<CheckInPaymentDetails>;
}

/** Each section as people read it. */
function read({ lines, price, details = {}, ...ticket }: Ticket): string[] {
  // The line items come last so that `price` can replace the subtotal but not the lines.
  const summary = {
    renter_subtotal_view: money('50.00'),
    ...price,
    payment_line_items: lines as PaymentLines,
  };
  // Arrangement and sections get the same summary, so they can't disagree about the price. The
  // ticket is spread last and so replaces the defaults above it.
  const sections = getChargeSections({
    price: summary,
    arrangement: getPaymentArrangement({ contractName: 'Acme', ...details }, summary),
    protections: [],
    mileageInfo: {
      unlimited_mileage: false,
      total_free_miles: 600,
      distance_unit: 'miles',
      distance_unit_measurement: 'mile',
      excess_mileage_rate_view: money('0.25'),
    },
    fuel: undefined,
    isPaymentLanguageOptimizations: false,
    ...ticket,
  });
  // A missing title leaves an empty first part, and the total is given without its currency.
  // Subtitles, bill numbers, disclosures and test IDs are not part of the text, so a change to
  // them goes unnoticed here.
  return sections.map(({ title = '', blocks, totalText, total }) =>
    [
      title,
      ...blocks.map(({ title, rows }) =>
        [`${title}:`, rows.map(({ left, right }) => `${left} = ${right}`).join(', ')].join(' '),
      ),
      `${totalText} = ${total?.amount}`,
    ].join(' | '),
  );
}

/**
 * Goes together with `billOf`, which supplies the amount charged to the account.
 */
const company = { lineOfBusiness: 'CORPORATE' } as const;
/**
 * The contract name matches the one that `read` passes to the arrangement.
 */
const billOf = (total: string) => ({
  bill_to_subtotals: [
    { contract_name: 'Acme', total, total_currency: money(total), masked_billing_account_number: '•200' },
  ],
});

// Totals are taken from the ticket, not added up: in the prepaid case a seat for £15.00 stands
// above the default total of 50.00. The car is gone from that section because its £90.00 is
// already paid. In the upgrade case the numbers do add up: 285 + 45 for car and waiver, less the
// 105 and 30 paid for them, leaves 195. The prepaid airport fee of 10 gets no deduction, as it has
// no counterpart among the current lines.
test.each<[string, Ticket, string[]]>([
  [
    'lists every kind of charge',
    {
      lines: {
        VEHICLE_RATE: [line('Car', '15.00')],
        COVERAGE: [line('Waiver', '10.00', { rate_quantity: 2 })],
        EQUIPMENT: [line('Seat', '15.00'), line('FUEL', '80.00')],
        MISCELLANEOUS: [line('Chains', '5.00', { rate_type: 'RENTAL', rate_quantity: 1 })],
        KPLUS_REDEMPTION_SAVINGS: [
          line('Free day', '', {
            rate_amount_view: money('1,000', 'Pts'),
            total_amount_view: money('2,000', 'Pts'),
            rate_quantity: 2,
          }),
        ],
        SAVINGS: [line('Promotion', '-3.00', { rate_type: 'PERCENT' as never })],
        FEE: [line('Airport', '5.00', { rate_type: 'RENTAL' })],
        TAX: [line('VAT', '7.00')],
      },
      protections: [
        [extra('Theft', { status: 'MANDATORY', selected_quantity: 1 })],
        [
          extra('Waiver'),
          extra('Third party', { status: 'INCLUDED' }),
          extra('Accident', { selected_quantity: 0 }),
        ],
      ],
      declinedProtections: [{ code: 'Accident', name: 'Accident' }],
      fuel: extra('Full tank', { selected_quantity: 12, unit_type: 'gal' }),
    },
    [
      [
        '',
        'Vehicle: Car 3 Days @ £5.00/Day = £15.00, Unlimited Mileage = Declined',
        'Protection products: Accident = Declined, Theft 1 Day @ £5.00/Day = £15.00, ' +
          'Waiver 2 Days @ £5.00/Day = £15.00, Third party = Included',
        'Extras: Seat 3 Days @ £5.00/Day = £15.00, Full tank 12 @ £5.00/Gallon = £80.00, Chains £5.00/Rental = £5.00',
        'Adjustments: Redemption Credit 2 Day(s) @ 1,000 / Day = 2,000 Pts†, Promotion = -£3.00',
        'Taxes and fees: VAT = £7.00, Airport £5.00/Rental = £5.00',
        'Estimated total = 50.00',
      ].join(' | '),
    ],
  ],
  [
    'puts each charge under who pays it',
    {
      lines: {
        VEHICLE_RATE: [line('Car', '100.00', billed), line('Car', '35.00')],
        COVERAGE: [line('Theft', '15.00', billed)],
        FEE: [line('Airport', '5.00')],
      },
      protections: [[extra('Theft', { status: 'MANDATORY' })], [extra('Waiver')]],
      details: company,
      price: billOf('100.00'),
    },
    [
      [
        'Your estimated charges',
        'Vehicle: Car 3 Days @ £5.00/Day = £35.00',
        'Protection products: Waiver 1 Day @ £5.00/Day = £15.00',
        'Taxes and fees: Airport = £5.00',
        'Your estimated total = 50.00',
      ].join(' | '),
      [
        'Acme Estimated charges.',
        'Vehicle: Car 3 Days @ £5.00/Day = £100.00, 600 miles @ £0.25/mile = Included',
        'Protection products: Theft 3 Days @ £5.00/Day = £15.00',
        'Acme Estimated total = 100.00',
      ].join(' | '),
    ],
  ],
  [
    'names the account that pays nothing, and keeps all with the renter',
    {
      lines: { VEHICLE_RATE: [line('Car', '50.00')] },
      details: company,
      price: { ...billOf('0,00'), renter_subtotal_view: money('0.00') },
    },
    [
      [
        'Your estimated charges',
        'Account name: Acme = Applied',
        'Vehicle: Car 3 Days @ £5.00/Day = £50.00, 600 miles @ £0.25/mile = Included',
        'Your estimated total = 0.00',
      ].join(' | '),
    ],
  ],
  [
    'parts what is paid from what is still to pay',
    {
      lines: { VEHICLE_RATE: [line('Car', '90.00')], EQUIPMENT: [line('Seat', '15.00')] },
      protections: [[extra('Theft', { status: 'MANDATORY' })], []],
      details: { europeanCountry: true, chargeType: 'PREPAY' },
      price: {
        prepaid_summary: {
          prepaid_line_items: {
            VEHICLE_RATE: [line('Car', '90.00')],
            COVERAGE: [line('Theft', '15.00')],
          } as PaymentLines,
          prepaid_total_view: money('105.00'),
        },
      },
    },
    [
      [
        'Prepaid charges',
        'Vehicle: Car 3 Days @ £5.00/Day = £90.00, 600 miles @ £0.25/mile = Included',
        'Protection products: Theft 3 Days @ £5.00/Day = £15.00',
        'Prepaid total = 105.00',
      ].join(' | '),
      [
        'Charges still to pay',
        'Extras: Seat 3 Days @ £5.00/Day = £15.00',
        'Estimated total still to pay = 50.00',
      ].join(' | '),
    ],
  ],
  [
    'takes off what was paid for the car before an upgrade, and for a protection that costs more with it',
    {
      lines: { VEHICLE_RATE: [line('Car', '285.00')], COVERAGE: [line('Waiver', '45.00')] },
      protections: [[], [extra('Waiver', { total_amount_view: money('45.00') })]],
      details: { europeanCountry: true, chargeType: 'PREPAY' },
      price: {
        renter_subtotal_view: money('195.00'),
        prepaid_summary: {
          prepaid_line_items: {
            VEHICLE_RATE: [line('Car', '105.00')],
            COVERAGE: [line('Waiver', '30.00', { category: 'COVERAGE' })],
            FEE: [line('Airport', '10.00', { category: 'FEE' })],
          } as PaymentLines,
          prepaid_total_view: money('145.00'),
        },
      },
    },
    [
      expect.stringContaining('Car 3 Days @ £5.00/Day = £105.00'),
      [
        'Charges still to pay',
        'Vehicle: Car 3 Days @ £5.00/Day = £285.00',
        'Protection products: Waiver 3 Days @ £5.00/Day = £45.00',
        'Adjustments: Prepaid charges: Car = -£105.00, Prepaid charges: Waiver = -£30.00',
        'Estimated total still to pay = 195.00',
      ].join(' | '),
    ],
  ],
])('it %s', (_, ticket, expected) => {
  // Compares the number and order of sections too, so an extra section fails. `toEqual` accepts
  // the `stringContaining` matcher in the last case, where only the car's row of the prepaid
  // section is checked.
  expect(read(ticket)).toEqual(expected);
});
