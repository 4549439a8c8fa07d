/*
 * Tests the formatters of a booking through one entry, `./reservation`, which also passes on those
 * of its neighbours. Small extras go through getFormattedReservationExtras, and the groups that
 * come out feed the builders of sections; payment lines, commit records and amounts are handed
 * over directly. Expected labels are read through `tx` too, so a change of wording breaks no case.
 * The fixtures are shared, so a formatter that wrote to them would disturb later cases.
 */
import type { CommitRecord, Extra, Money, PaymentLine, VehicleExtras } from '@/client-library/records';
import { tx } from '@/localization';
import * as formatters from './reservation';

/**
 * Nothing is selected unless a case says so: the quantity starts at 0, and `more` is spread last
 * so that it can override it.
 */
const extra = (code: string, status: Extra['status'], more: Partial<Extra> = {}) =>
  ({ code, name: `Name of ${code}`, status, selected_quantity: 0, ...more }) as Extra;
const format = (extras: Partial<VehicleExtras>) => formatters.getFormattedReservationExtras(extras);

const seat = extra('CST', 'OPTIONAL');
/**
 * Expected in a section apart from the seat's, though both are optional equipment.
 */
const controls = extra('HCL', 'OPTIONAL', { adaptive_equipment: true });
const waiver = extra('CDW', 'OPTIONAL');

/**
 * Expected sections are written flat: the key first, then the codes in it. Placeholder rows have
 * no code, so their translated name stands there instead.
 */
const protections = ['optional_products', 'CDW'];
const noProtections = [
  'optional_selected_protections',
  tx('reservation_extras_item_protection_placeholder_text'),
];
const noneChosen = ['optional_selected_protections', tx('extras_protections_no_selections_message')];
const noEquipment = [
  'optional_selected_equipments',
  tx('reservation_extras_item_equipment_placeholder_text'),
];
const equipment = ['optional_equipment', 'CST'];
const adaptive = ['optional_adaptive_equipment', 'HCL'];

// With a protection and ordinary equipment both on offer, the first step stops at the protections.
// When one of them is missing, a placeholder stands in for it and the equipment sections follow.
// The second step starts from what is selected: CDW with quantity 0 gives the message that nothing
// is chosen, with quantity 1 its code. Without any equipment that step still has the section, only
// empty.
test.each<[string, boolean, Partial<VehicleExtras>, string[][]]>([
  ['first', true, { insurance: [waiver], equipment: [controls] }, [protections, noEquipment, adaptive]],
  ['first', true, { insurance: [waiver], equipment: [seat, controls] }, [protections]],
  ['first', true, { equipment: [seat] }, [noProtections, equipment]],
  ['second', false, { insurance: [waiver], equipment: [seat, controls] }, [noneChosen, equipment, adaptive]],
  [
    'second',
    false,
    { insurance: [{ ...waiver, selected_quantity: 1 }] },
    [['optional_selected_protections', 'CDW'], ['optional_equipment']],
  ],
])('The %s step of the extras (%s) for %j', (_, isFirstStep, extras, expected) => {
  const sections = formatters.buildExtraSection(format(extras), isFirstStep);
  expect(sections.map(({ key, data }) => [key, ...data.map(({ code, name }) => code ?? name)])).toEqual(
    expected,
  );
});

// One optional protection is enough to make `noOptionalSection` false. WAIVED counts neither as
// mandatory nor as included, and alone it leaves nothing to modify.
test.each<[Extra['status'][], object]>([
  [
    ['OPTIONAL', 'INCLUDED'],
    { showModify: true, noOptionalSection: false, isOnlyMandatoryOrIncludedPP: false },
  ],
  [
    ['MANDATORY', 'INCLUDED'],
    { showModify: true, noOptionalSection: true, isOnlyMandatoryOrIncludedPP: true },
  ],
  [['WAIVED'], { showModify: false, noOptionalSection: true, isOnlyMandatoryOrIncludedPP: false }],
])('Protections that are %j can be changed: %j', (statuses, expected) => {
  // The status doubles as the code, which keeps the codes within a row apart.
  const insurance = statuses.map(status => extra(status, status));
  expect(formatters.buildExtraSection(format({ insurance }), false)[0]).toMatchObject(expected);
});

test('The review groups extras by how they came about, and leaves empty groups out', () => {
  const chosen = { selected_quantity: 1 };
  // Insurance stands first here, yet GPS comes out before CDW, because equipment precedes
  // insurance within a group. The waived CDW counts as selected, while the seat with quantity 0
  // drops out.
  const extras = format({
    insurance: [extra('CDW', 'WAIVED', chosen), extra('TPL', 'INCLUDED', chosen)],
    equipment: [extra('GPS', 'OPTIONAL', chosen), seat],
    fuel: [extra('FUEL', 'MANDATORY', chosen)],
  });
  const read = (from = extras) =>
    formatters.getFormattedExtrasData(from).map(({ type, data }) => [type, ...data.map(({ code }) => code)]);
  expect(read()).toEqual([
    ['selected', 'GPS', 'CDW'],
    ['included', 'TPL'],
    ['mandatory', 'FUEL'],
  ]);
  expect(read(format({}))).toEqual([]);
  // The group 'all' ignores the quantity: both extras have 0 and both come back.
  expect(formatters.getFormattedReservationExtras({ insurance: [waiver], equipment: [seat] }, 'all')).toEqual(
    [seat, waiver],
  );
});

test('The line of an extra tells its price for a day, or that it is included', () => {
  const line = {
    code: 'CDW',
    description: 'Waiver',
    status: 'CHARGED',
    rate_type: 'DAILY',
    rate_amount_view: { symbol: '£', amount: '10.00' } as Money,
    total_amount_view: { symbol: '£', amount: '30.00' } as Money,
  } as PaymentLine;
  const charged = formatters.getFormattedExtraLineItems(line, [waiver]);
  // The key ends in a random number from 0 to 99, hence one or two digits.
  expect(charged).toMatchObject({
    key: expect.stringMatching(/^Waiver\d\d?$/),
    displayTitle: 'Name of CDW',
    disclaimer: ` £10.00 / ${tx('reservation_rate_daily_unit')}`,
    displayValue: '£30.00',
    showLink: true,
  });
  // Without a matching extra the title falls back on the line's description. The amounts are still
  // in the line, but an included one shows neither.
  expect(formatters.getFormattedExtraLineItems({ ...line, status: 'INCLUDED' }, [])).toMatchObject({
    displayTitle: 'Waiver',
    disclaimer: '',
    displayValue: tx('payment_line_item_included'),
    showLink: false,
    bannerTitle: '',
  });
});

const account = { billing_number: '55501' };

// A number is replaced only when it is masked and a payment method is at hand: •••01 becomes
// 55501, but 70020 stays. Of the e-mail address only the blanks at the end go, so one made of
// blanks alone disappears.
test.each<[CommitRecord, { billing_number: string } | undefined, CommitRecord]>([
  [{ billing_account: '•••01' }, account, { billing_account: '55501' }],
  [{ billing_account: '70020' }, account, { billing_account: '70020' }],
  [{ billing_account: '•••01' }, undefined, { billing_account: '•••01' }],
  [
    { driver_info: { first_name: 'Ann', email_address: ' ann@example.com  ' } },
    undefined,
    { driver_info: { first_name: 'Ann', email_address: ' ann@example.com' } },
  ],
  [{ driver_info: { email_address: ' ' } }, undefined, { driver_info: {} }],
])('%j, paid with %j, is sent as %j', (commit, paymentMethod, request) => {
  // Checking the result alone would not reveal a write to the argument, so a deep copy from before
  // the call is compared with it afterwards.
  const before = structuredClone(commit);
  expect(formatters.formatCommitReservationRequest(commit, paymentMethod)).toEqual(request);
  expect(commit).toEqual(before);
});

test('A difference has two decimals', () => {
  expect(formatters.calculateDifference('10', '2.5')).toBe('7.50');
});
