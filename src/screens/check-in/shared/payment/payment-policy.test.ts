/*
 * Checks determinePaymentPolicy for five situations, first with the expected policy present and
 * then with no policies at all.
 */
import { determinePaymentPolicy } from './payment-policy';

it.each([
  ['REQ3', {}],
  ['REQ3', { isDebitCard: true }],
  ['REQ3', { isVriFail: true }],
  ['REQ4', { isDebitCard: true, isVriFail: true }],
  ['REQ5', { isDebitCard: true, isVriFail: true, isCorpPayAltLoc: true }],
] as const)('the policy is %s for %j', (code, situation) => {
  const policy = { code, policy_text: code };
  // The computed key comes last and replaces its empty list, so choosing another type would give
  // an empty description.
  const policies = { REQ3Policy: [], REQ4Policy: [], REQ5Policy: [], [`${code}Policy`]: [policy] };
  expect(determinePaymentPolicy({ policies, ...situation })).toEqual({
    type: `${code}Policy`,
    description: code,
  });
  const none = { REQ3Policy: [], REQ4Policy: [], REQ5Policy: [] };
  expect(determinePaymentPolicy({ policies: none, ...situation }).description).toBe('');
});
