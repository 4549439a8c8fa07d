/*
 * Renders the cost section for three sets of details and compares its visible texts, in order,
 * with one string joined by '|'. Small builders make the money, extras and rates, and the
 * translations are installed here, so the expected words don't depend on the app's texts. The
 * currency disclaimer is replaced by a line that prints the amount it was given, which shows what
 * the section passes on. At the end, textsOf flattens the rendered tree into one entry for each
 * outermost Text.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import type { CurrencyDisclaimerProps } from '@/components/RentalCost/CurrencyDisclaimer';
import type { Money, VehicleClassDetails } from '@/client-library/records';
import { i18n } from '@/localization';
import { store } from '@/state/store';
import { CostSection } from './CostSection';

// Replaces the whole module, so the focus hook works without a router around the component.
jest.mock('expo-router', () => ({ useIsFocused: () => false }));
/**
 * The prefix is needed: Jest moves jest.mock above the imports and lets its factory refer to
 * outside variables only if their names begin with mock, in any case.
 */
const MockDisclaimer = ({ payLaterTotalView }: CurrencyDisclaimerProps) => (
  <Text>at the branch {payLaterTotalView?.amount}</Text>
);
jest.mock('@/components/RentalCost/CurrencyDisclaimer', () => ({
  // Wrapped in a function so that MockDisclaimer is read when rendering. The factory may run
  // before that constant has its value.
  CurrencyDisclaimer: (props: CurrencyDisclaimerProps) => <MockDisclaimer {...props} />,
}));

const money = (amount: string, code = 'USD'): Money => ({
  symbol: '$',
  amount,
  code,
  decimal_separator: '.',
  formatted_amount: amount,
  format: `$${amount}`,
});

const extra = (code: string, status: string, total: string) => ({
  code,
  name: code,
  status,
  total_amount_view: money(total),
});

const rate = (charge_type: string, total: Money, lines: object = {}) => ({
  charge_type,
  price_summary: {
    estimated_total_taxes_and_fees_view: money('0.00'),
    estimated_total_view: total,
    payment_line_items: lines,
  },
  extras: {
    equipment: [extra('Seat', 'INCLUDED', '0.00'), extra('Net', 'INCLUDED', '0.00')],
    insurance: [extra('Waiver', 'MANDATORY', '12.00'), extra('Glass', 'OPTIONAL', '5.00')],
  },
});

/**
 * Of the extras in rate, Net has no line here and Glass is optional. Neither is in the expected
 * text; only Seat and Waiver are.
 */
const lines = {
  VEHICLE_RATE: [
    {
      rate_quantity: 2,
      rate_type: 'DAILY',
      rate_amount_view: money('30.00'),
      total_amount_view: money('60.00'),
    },
  ],
  SAVINGS: [{ description: 'Member', total_amount_view: money('-25.00') }],
  COVERAGE: [{ code: 'Glass' }, { code: 'Waiver' }],
  EQUIPMENT: [{ code: 'Seat' }],
};
const limited = {
  total_free_miles: 200,
  distance_unit: 'miles',
  excess_mileage_rate_view: money('0.25'),
};
const unlimited = { unlimited_mileage: true };

beforeAll(() =>
  i18n.install('en_US', {
    reservation_line_item_rental_duration_title: '#{duration} #{unit}',
    price_section_mileage_price: '#{price} per #{unit}',
    reservation_rate_daily_unit: 'day',
    reservation_rate_daily_unit_plural: 'days',
    payment_line_item_included: 'in',
    payment_line_item_mandatory: 'must',
    reservation_line_item_mileage_title: 'Mileage',
    car_class_mileage_unlimited: 'Unlimited',
    reservation_price_unavailable: 'Net rate',
    class_details_taxes_fees_summary_title: 'Taxes',
    car_class_details_estimated_total: 'Total',
    car_class_details_whats_included_text: 'Price',
  }),
);

/**
 * The lines and the total of 1234.50 are expected from PREPAY, although PAYLATER comes first; its
 * 99.00 shows up only in the disclaimer.
 */
const full = { vehicle_rates: [rate('PAYLATER', money('99.00')), rate('PREPAY', money('1234.50'), lines)] };

// Taxes of 0.00 read 'in' without a mark, while an included extra and the mileage read 'in*'. In
// the last case the words for a net rate replace the total, and the disclaimer still receives its
// 0.00.
test.each<[string, object, object, string]>([
  [
    'the rate of paying now, with all that is in it',
    { ...full, mileage_info: limited },
    {},
    'PRICE|2 days $30.00* / day|$60.00*|Member|-$25.00*|Taxes|in|Seat|in*|Waiver|must|$12.00*|Mileage 200 miles - $0.25* per miles|in*|Total|$1234.50*|at the branch 99.00',
  ],
  [
    'a foreign currency in Mexico with two marks',
    { vehicle_rates: [rate('PAYLATER', money('9.00', 'MXN'))], mileage_info: unlimited },
    { isMexicoLocation: true },
    'PRICE|Taxes|in|Unlimited|in*|Total|$9.00**|at the branch 9.00',
  ],
  [
    'a net rate without its amount',
    { vehicle_rates: [rate('PAYLATER', money('0.00'))], mileage_info: unlimited },
    { shouldShowNetRate: true },
    'PRICE|Taxes|in|Unlimited|in*|Total|Net rate|at the branch 0.00',
  ],
])('shows %s', (_, details, props, expected) => {
  render(
    <Provider store={store}>
      <CostSection
        carClassDetails={details as Partial<VehicleClassDetails>}
        handleNavigateTaxesAndFees={jest.fn()}
        showExtraDetails={jest.fn()}
        shouldShowNetRate={false}
        isMexicoLocation={false}
        {...props}
      />
    </Provider>,
  );
  expect(textsOf(screen.toJSON()).join('|')).toBe(expected);
});

interface Node {
  type: string;
  children: (Node | string)[] | null;
}

/** One text for each element that stands by itself. */
function textsOf(node: unknown): string[] {
  // Stops at a Text, so nested ones join their parent: a title and its note come out as the single
  // entry '2 days $30.00* / day'.
  const { type, children } = node as Node;
  if (type === 'Text') return [wordsOf(node as Node)];
  return (children ?? []).flatMap(textsOf);
}
const wordsOf = ({ children }: Node): string =>
  (children ?? []).map(child => (typeof child === 'string' ? child : wordsOf(child))).join('');
