/*
 * Renders the whole cost panel against the app's store with English texts and checks what a reader
 * sees. Small builders make amounts, payment lines and rates; show puts a reservation in the store
 * and renders, and sections and total read the result back. The cases cover the section texts, the
 * marks on the total, net rates, tour billing and the explanation of an extra.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Extra, Money, PaymentLine, PriceSummary, VehicleRate } from '@/client-library/records';
import { i18n } from '@/localization/i18n';
import { texts } from '@/localization/testing';
import { getFormattedReservationExtras } from '@/state/formatters/reservation';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { RentalCost, type RentalCostProps } from './RentalCost';
import { RentalCostTestIDs } from './styles';

beforeAll(() => i18n.install('en_GB', texts));

/**
 * The symbol stays £ whatever the code, so money('120.00', 'EUR') differs from a GBP amount in its
 * code and not in its sign; the panel compares codes.
 */
const money = (amount: string, code = 'GBP') =>
  ({ symbol: '£', amount, code, decimal_separator: '.', format: `£${amount}` }) as Money;

/**
 * The description doubles as the code, so line('SEAT', '15.00') finds the extra with the code SEAT
 * and is shown as Child seat, while Chains finds none and keeps its own text.
 */
const line = (description: string, amount: string, more: Partial<PaymentLine> = {}) =>
  ({
    description,
    code: description,
    status: 'CHARGED',
    rate_type: 'DAILY',
    rate_quantity: 1,
    rate_amount_view: money('5.00'),
    total_amount_view: money(amount),
    ...more,
  }) as PaymentLine;

/**
 * The default totals add up: 90.00 - 10.00 + 15.00 + 5.50 = 100.50. Since more is spread last, an
 * explicit undefined in it replaces a default, which is how a case makes a total go missing.
 */
const rate = (
  charge_type: VehicleRate['charge_type'],
  lines: Partial<PriceSummary['payment_line_items']>,
  more: Partial<PriceSummary> = {},
) =>
  ({
    charge_type,
    price_summary: {
      estimated_total_vehicle_view: money('90.00'),
      estimated_total_savings_view: money('-10.00'),
      estimated_total_extras_and_coverages_view: money('15.00'),
      estimated_total_taxes_and_fees_view: money('5.50'),
      estimated_total_view: money('100.50'),
      estimated_total_payment: money('100.50'),
      payment_line_items: lines,
      ...more,
    },
  }) as VehicleRate;

/** In this case the sections are open from the start. */
const open = { estimated_total_savings_view: undefined };

function show(rates: VehicleRate[], props: Partial<RentalCostProps> = {}, reservation: object = {}) {
  // Dispatched before the render, because the hooks take the session from the store and not from
  // props.
  globalDispatch(setNuviState(key('nuvi.session.prax.reservation'), reservation as never));
  const seat = { code: 'SEAT', name: 'Child seat', detailed_description: 'Up to 18 kg' } as Extra;
  render(
    <Provider store={store}>
      <RentalCost
        chargeType="PAYLATER"
        carClassDetails={{
          vehicle_rates: rates,
          mileage_info: { unlimited_mileage: true, distance_unit: '' },
        }}
        extras={getFormattedReservationExtras({ equipment: [seat] })}
        screenName="reviewAndReserve"
        showExtrasModal={() => undefined}
        updateExtrasModalContent={() => undefined}
        handleNavigateToTaxAndFees={() => undefined}
        {...props}
      />
    </Provider>,
  );
}

/** What can be read between the mileage and the total. */
function sections(): string {
  // The pattern needs at least one character, so a line without a unit price adds no empty entry.
  // Children may be a string or a list of pieces, hence the flattening and joining.
  const texts = screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));
  // The first two texts are the panel title and the single line for unlimited mileage. The end is
  // found by the total's heading, so a rate used here needs an estimated total.
  return texts.slice(2, texts.indexOf('Estimated Total')).join(' | ');
}

const adjustment = line('KOVARA PLUS FREE DAY', '-30.00');

test.each<[string, VehicleRate, string]>([
  [
    'closed sections with their totals',
    rate('PAYLATER', {
      VEHICLE_RATE: [line('', '90.00')],
      SAVINGS: [line('', '-10.00')],
      TAX: [line('', '5.50')],
    }),
    'Rental | £90.00* | Adjustments | -£10.00* | Taxes & Fees | £5.50*',
  ],
  [
    'extras and fees that the price includes',
    rate('PAYLATER', { EQUIPMENT: [line('SEAT', '0.00', { status: 'INCLUDED' })] }),
    'Extras | Included | Taxes & Fees | Included',
  ],
  [
    'each line with its unit price and its mark',
    rate(
      'PAYLATER',
      {
        VEHICLE_RATE: [line('', '90.00', { rate_quantity: 2 })],
        KPLUS_REDEMPTION_SAVINGS: [adjustment],
        SAVINGS: [line('Promotion', '-10.00')],
        EQUIPMENT: [line('SEAT', '15.00'), line('Chains', '0.00', { status: 'WAIVED' })],
        FEE: [line('Airport', '5.50')],
        TAX: [line('VAT', '0.00', { status: 'INCLUDED' })],
      },
      open,
    ),
    [
      'Rental | 2 Days of Rental | £5.00 / Day | £90.00*',
      'Adjustments | Redemption Credit | 2 Days: 1,000 points/day | -£30.00† | Promotion | -£10.00*',
      'Extras | Child seat | £5.00 / Day | £15.00* | Chains | Fee Waived',
      'Taxes & Fees | Airport | £5.50* | VAT | Included | Learn More About Taxes and Fees',
    ].join(' | '),
  ],
])('shows %s', (_, shown, expected) => {
  // Two days at 1000 points give "2 Days: 1,000 points/day"; the cases without a free-day line do
  // not show it.
  show([shown], {}, { car_class_details: { redemption_day_count: 2, redemption_points: 1000 } });
  expect(sections()).toBe(expected);
});

const total = () => screen.queryByTestId(RentalCostTestIDs.total);
const abroad = { estimated_total_payment: money('120.00', 'EUR') };

// The last case asks for PAYLATER with just a PREPAY rate at hand, so the price falls back to the
// first rate.
test.each<[string, VehicleRate[], Partial<RentalCostProps>, string]>([
  ['paid later in the same currency', [rate('PAYLATER', {})], {}, '£100.50*'],
  ['paid later in another currency', [rate('PAYLATER', {}, abroad)], {}, '£100.50**'],
  [
    'paid now',
    [rate('PAYLATER', {}, abroad), rate('PREPAY', {}, abroad)],
    { chargeType: 'PREPAY' },
    '£100.50*',
  ],
  [
    'without a rate for the way to pay',
    [rate('PREPAY', {}, { estimated_total_view: money('-7') })],
    {},
    '-£7*',
  ],
])('marks a total that is %s', (_, rates, props, expected) => {
  show(rates, props);
  expect(total()).toHaveTextContent(expected);
});

it('tells no price that the account keeps to itself, and offers no other way to pay', () => {
  const free = rate('PAYLATER', {}, { estimated_total_view: money('0.00') });
  // The rate is also put in the reservation, as the net-rate flag comes from the session.
  // hasPrepay is on, so the missing switch is due to the net rate and not to the default.
  show(
    [free],
    { hasPrepay: true },
    { charge_type: 'PAYLATER', car_class_details: { vehicle_rates: [free] } },
  );
  expect(total()).toBeNull();
  screen.getByText('Net Rate');
  expect(screen.queryByTestId(RentalCostTestIDs.prepaySwitch)).toBeNull();
});

it('says who pays what of a tour, once it is booked', () => {
  const tour = { contract_details: { contract_sub_type: 'TOUR', contract_name: 'Sunways' } };
  const rates = [rate('PAYLATER', {}, { total_exclusive_charge_view: money('30.00') })];
  const billed = 'This amount will be billed to Sunways.';
  show(rates, {}, tour);
  expect(screen.queryByText(billed)).toBeNull();
  screen.unmount();
  show(rates, { screenName: 'reservationConfirmation' }, tour);
  screen.getByText(billed);
  screen.getByText('£30.00');
});

it('explains an extra', () => {
  // One list takes both callbacks, so the expected array also fixes the order: content first, then
  // the modal.
  const explained: string[] = [];
  show([rate('PAYLATER', { EQUIPMENT: [line('SEAT', '15.00')] }, open)], {
    updateExtrasModalContent: (title, body) => explained.push(title, body),
    showExtrasModal: () => explained.push('shown'),
  });
  fireEvent.press(screen.getByText('Child seat'));
  expect(explained).toEqual(['Child seat', 'Up to 18 kg', 'shown']);
});
