import * as client from '@/platform/feature-flags';
import { globalState } from '@/state/global-store';
import { setPromotionModalStatus } from '@/foundation/preferences';
import {
  evaluatePromotionModalStatus,
  getPromotionalModalPageName,
  getTimestampForModal,
  updateTimestampForModal,
} from './promotion-modal';
import { key } from '@/state/selecting';
import '@/state/store';

jest.mock('@/platform/feature-flags');

const text = { en_US: 'Text' };
const promotion = {
  id: 'spring',
  body: { text },
  background_image: text,
  positive_cta: { url: text, text },
  negative_cta: { text },
};

function isDue(changes: object = {}): boolean {
  jest.mocked(client.readFlag).mockReturnValue({ ...promotion, ...changes });
  evaluatePromotionModalStatus();
  return globalState().getIn(key('app.dashboard.showPromotionModal')) === true;
}

beforeEach(() => {
  // Two days before the clocks go forward.
  jest.useFakeTimers({ now: new Date('2026-03-27T12:00:00') });
  setPromotionModalStatus('');
});
afterEach(() => jest.useRealTimers());

test('Only a complete promotion is shown', () => {
  expect(isDue()).toBe(true);
  expect(getPromotionalModalPageName()).toBe('promo_modal_spring');
  const gaps = [
    { id: '' },
    { body: undefined },
    { background_image: {} },
    { positive_cta: { text } },
    { positive_cta: { url: text } },
    { negative_cta: { text: '' } },
  ];
  expect(gaps.filter(isDue)).toEqual([]);
});

test('An answered promotion comes back after its days, if ever', () => {
  updateTimestampForModal('winter');
  expect(isDue()).toBe(true);
  updateTimestampForModal('spring');
  const snoozed = { snooze_period_days: 3 };
  jest.setSystemTime(new Date('2026-03-30T11:59:59'));
  expect(isDue(snoozed)).toBe(false);
  jest.setSystemTime(new Date('2026-03-30T12:00:00'));
  expect([isDue(snoozed), isDue()]).toEqual([true, false]);
  expect(getTimestampForModal('winter')).toBe(String(Date.parse('2026-03-27T12:00:00')));
});

test('Stored answers that are cut off count as none', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  setPromotionModalStatus('{"spring":"17');
  expect(isDue()).toBe(true);
  expect(warn).toHaveBeenCalled();
  updateTimestampForModal('spring');
  expect(isDue()).toBe(false);
});
