/*
 * Checks the texts that an extra is shown with: its price line and its short and long
 * descriptions. The British texts are installed before the tests run, so the lookups in the tested
 * functions find real wording. Some expectations come from that same table, others are written
 * out.
 */
import type { Extra, Money } from '@/client-library/records';
import { i18n } from '@/localization/i18n';
import { texts } from '@/localization/testing';
import { getLongDescription, getShortDescription } from './descriptions';
import { getPriceView } from './useExtraVehicleItem';

beforeAll(() => i18n.install('en_GB', texts));

const pounds = (amount: string) => ({ symbol: '£', amount }) as Money;

it.each<[Partial<Extra>, string]>([
  [{ rate_type: 'DAILY', rate_amount_view: pounds('8.00'), max_amount_view: pounds('0.00') }, '£8.00 / day'],
  [{ rate_amount_view: pounds('0.00') }, '£0.00 / day'],
  [
    { rate_type: 'WEEKLY', rate_amount_view: pounds('8.00'), max_amount_view: pounds('40.00') },
    '£8.00 / week (£40.00 MAX)',
  ],
  [{ rate_type: 'DAILY', max_amount_view: pounds('40.00') }, texts.car_extras_waived_extra_pricing_info],
])('prices %j by its unit', (extra, price) => {
  // Both sides are put in lower case, so the wording and amounts are pinned but not the capitals
  // of the unit.
  expect(getPriceView(extra).toLowerCase()).toBe(price.toLowerCase());
});

it('describes only what the law wants in its own words, and only in the United States', () => {
  // The tags and the entity show the difference: the short text comes out plain, the long one
  // keeps its markup.
  const html = '<p>Bags &amp; more</p>';
  const short = (policy: string | undefined, isUS: boolean) => getShortDescription(policy, isUS, html);
  expect(short('PEC', true)).toBe(texts.reservation_extras_PEC_short_description);
  expect([short('PEC', false), short('GPS', true), short(undefined, true)]).toEqual(
    Array(3).fill('Bags & more'),
  );
  expect(getLongDescription('CDW', true, html)).toBe(texts.reservation_extras_CDW_long_Desc);
  expect(getLongDescription('CDW', false, html)).toBe(html);
});
