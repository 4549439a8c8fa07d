/*
 * Checks two functions: the choice of a payment policy from the card and the payer, and the
 * wording of a payment line. Both are called directly with plain data, and translation is replaced
 * so that the expected titles show keys and inserted values.
 */
import type { Money, PaymentLine } from '@/client-library/records';
import { determinePaymentPolicy } from './payment-policy';
import { getVehicleTitle } from './vehicle-title';

// With values the key is dropped and the values are printed as JSON; without them the key loses
// its prefix, so 'reservation_rate_daily_unit' reads 'daily_unit'.
jest.mock('@/localization', () => ({
  tx: (key: string, _: null, values?: object) =>
    values ? JSON.stringify(values) : key.replace('reservation_rate_', ''),
}));

it.each([
  ['REQ3', {}],
  ['REQ3', { isDebitCard: true }],
  ['REQ3', { isVriFail: true }],
  ['REQ4', { isDebitCard: true, isVriFail: true }],
  ['REQ5', { isDebitCard: true, isVriFail: true, isCorpPayAltLoc: true }],
] as const)('the policy is %s for %j', (code, situation) => {
  const policy = { code, policy_text: code };
  const policies = { REQ3Policy: [], REQ4Policy: [], REQ5Policy: [], [`${code}Policy`]: [policy] };
  expect(determinePaymentPolicy({ policies, ...situation })).toEqual({
    type: `${code}Policy`,
    description: code,
  });
  // Without an entry the type is still chosen, but the description falls back to an empty text.
  const none = { REQ3Policy: [], REQ4Policy: [], REQ5Policy: [] };
  expect(determinePaymentPolicy({ policies: none, ...situation }).description).toBe('');
});

const price: Money = {
  symbol: '€',
  amount: '1045.00',
  code: 'EUR',
  decimal_separator: ',',
  formatted_amount: '1.045,00',
  format: '€1.045,00',
};
const line = {
  rate_type: 'DAILY',
  rate_quantity: 3,
  rate_amount_payment: price,
  description: 'Car',
} as const;

// Only a quantity of 1 takes the singular, and 0 is a quantity like others. The last three rows
// lack a timed rate and keep the bare description, whatever the flag says.
it.each<[string, Partial<PaymentLine>, boolean]>([
  ['3 daily_unit_plural {"price":"€1.045,00","unit":"daily_unit"}', line, false],
  ['Car 3 daily_unit_plural {"price":"€1.045,00","unit":"daily_unit"}', line, true],
  [
    '1 weekly_unit {"price":"€1.045,00","unit":"weekly_unit"}',
    { ...line, rate_type: 'WEEKLY', rate_quantity: 1 },
    false,
  ],
  [
    '0 hourly_unit_plural {"price":"€1.045,00","unit":"hourly_unit"}',
    { ...line, rate_type: 'HOURLY', rate_quantity: 0 },
    false,
  ],
  ['Car', { ...line, rate_type: 'RENTAL' }, true],
  ['Car', { ...line, rate_amount_payment: undefined }, false],
  ['Car', { ...line, rate_quantity: undefined }, false],
])('a line reads %s', (title, rate, withDescription) => {
  expect(getVehicleTitle(rate, withDescription)).toBe(title);
});
