/*
 * Renders the charge summary with made-up prices and checks the texts on the screen, joined into
 * one string, so that an expectation covers the wording and the order of neighbouring rows
 * together. The cases are the word for today's amount, a rental that gets cheaper, a prepaid sum
 * and the share of a company.
 */
import { render, screen } from '@testing-library/react-native';

import type { Money, TicketPriceSummary } from '@/client-library/records';
import { i18n } from '@/localization/i18n';
import { texts } from '@/localization/testing';
import { ChargeSummary, type ChargeSummaryProps } from './ChargeSummary';

// The expectations are written in British wording, so the texts have to be installed before the
// first render.
beforeAll(() => i18n.install('en_GB', texts));

const money = (amount: string) => ({ symbol: '£', amount, decimal_separator: '.' }) as Money;

/** All texts in their order. */
function show(prices: Partial<TicketPriceSummary>, more: Partial<ChargeSummaryProps> = {}): string {
  render(
    <ChargeSummary
      priceSummary={prices}
      cardDetails={{}}
      contractName="Acme Ltd"
      isEURental={false}
      onPressInfo={() => {}}
      {...more}
    />,
  );
  // Children may be one string or an array of pieces, and flat with join makes one text of either:
  // "-" and "£25.00" become "-£25.00".
  return screen
    .getAllByText(/./)
    .map(({ props }) => [props.children].flat().join(''))
    .join(' | ');
}

const credit = { payment_type: 'CREDIT_CARD', last_four_digits: '1111' } as const;

it.each([
  ['a credit card', { cardDetails: credit }, 'authorised'],
  ['a debit card', { cardDetails: { ...credit, payment_type: 'DEBIT_CARD' } }, 'charged'],
  ['a credit card in the EU', { cardDetails: credit, isEURental: true }, 'charged'],
  ['no card', {}, 'charged'],
] as const)('tells what happens today to %s', (_, more, word) => {
  const shown = show({ difference_in_renter_cost_from_retrieve_ticket: money('25.00') }, more);
  expect(shown).toContain(`Total to be ${word} today | £25.00 | The total to be ${word} today`);
  // The masked number has to appear exactly when the case passes a card; for "no card" both sides
  // are false.
  expect(shown.includes('************1111')).toBe('cardDetails' in more);
});

it('speaks of no charge today when the rental gets cheaper', () => {
  const shown = show(
    { difference_in_renter_cost_from_retrieve_ticket: money('-30.00') },
    { cardDetails: credit },
  );
  // A difference of -30.00 counts as less, so the row and the sentence about today both drop out
  // while the card stays.
  expect(shown).not.toMatch(/today/);
  expect(shown).toContain('************1111');
});

it('names the whole rental, and takes off what was paid in advance', () => {
  const shown = show({
    total_rental_cost_before_changes: money('105.50'),
    difference_in_rental_cost_from_retrieve_ticket_with_negative: money('35.00'),
    rental_total_view: money('140.50'),
    prepaid_summary: { prepaid_line_items: {}, prepaid_total_view: money('105.50') } as never,
    renter_subtotal_view: money('35.00'),
  });
  // The component does not calculate these sums, they are given: 105.50 plus 35.00 makes 140.50,
  // and less the prepaid 105.50 that leaves 35.00.
  expect(shown).toContain('£105.50 | Change in cost | £35.00 | Estimated rental total | £140.50');
  expect(shown).toContain('Prepaid total | -£105.50 | Your new estimated total | £35.00');
});

// The renter's total and today's amount are not given here, and no rows are expected for them.
// With a company total of 0.00 the change in cost is therefore followed directly by the sentence
// about today.
it.each([
  ['80.00', '-£25.00 | Acme Ltd Estimated Total | -£80.00'],
  ['0.00', '-£25.00 | The total to be'],
])('of what a company pays it shows %s, and no row without an amount', (total, expected) => {
  const company = { contract_name: 'Acme', total, total_currency: money(total) };
  const shown = show({
    difference_in_rental_cost_from_retrieve_ticket_with_negative: money('-25.00'),
    bill_to_subtotals: [company] as TicketPriceSummary['bill_to_subtotals'],
  });
  expect(shown.toLowerCase()).toContain(`change in cost | ${expected}`.toLowerCase());
});
