import { day } from '@/client-library/utils/day';
import type { PromotionalModalContent } from '@/foundation/feature-flags';
import { FeatureFlags, getJSONFlag } from '@/foundation/feature-flags';
import { isRecord } from '@/foundation/json';
import { getPromotionModalStatus, setPromotionModalStatus } from '@/foundation/preferences';
import { readStoredJson } from '@/foundation/storage';
import { setPromotionModalStateStatus } from '@/state/app-slices';

/** Decides whether the promotion is due, and tells the dashboard. */
export const evaluatePromotionModalStatus = (): void =>
  setPromotionModalStateStatus(isDue(getPromotionalModalDetails()));

export const getPromotionalModalDetails = (): Partial<PromotionalModalContent> =>
  getJSONFlag(FeatureFlags.promotionalModal);

/** The name under which analytics knows the promotion. */
export const getPromotionalModalPageName = (): string =>
  `promo_modal_${getPromotionalModalDetails().id ?? ''}`;

/** Remembers that the user answered a promotion now. */
export const updateTimestampForModal = (promotionId: string): void =>
  setPromotionModalStatus(JSON.stringify({ ...readAnswers(), [promotionId]: String(Date.now()) }));

/** When the user last answered, in milliseconds as text. */
export function getTimestampForModal(promotionId: string): string | undefined {
  const answers = readAnswers();
  const time = Object.hasOwn(answers, promotionId) ? answers[promotionId] : undefined;
  return typeof time === 'string' ? time : undefined;
}

const readAnswers = (): Record<string, unknown> =>
  readStoredJson('promotionModalStatus', getPromotionModalStatus(), isRecord) ?? {};

function isDue(promotion: Partial<PromotionalModalContent>): boolean {
  const { id, body, background_image, positive_cta, negative_cta, snooze_period_days } = promotion;
  const needed = [body?.text, background_image, positive_cta?.url, positive_cta?.text, negative_cta?.text];
  if (!id || !needed.every(isPresent)) return false;

  const answeredAt = getTimestampForModal(id);
  if (!answeredAt) return true;
  if (typeof snooze_period_days !== 'number') return false;
  return !day().isBefore(day(Number(answeredAt)).add(snooze_period_days, 'day'));
}

/** A text for at least one language. The flag's editors can also give one text for all. */
const isPresent = (value: unknown): boolean =>
  isRecord(value) ? Object.keys(value).length > 0 : typeof value === 'string' && value !== '';
