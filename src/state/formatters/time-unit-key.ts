import type { TextKey } from '@/localization';

const unitKeys = {
  WEEKLY: ['reservation_rate_weekly_unit', 'reservation_rate_weekly_unit_plural'],
  HOURLY: ['reservation_rate_hourly_unit', 'reservation_rate_hourly_unit_plural'],
  MONTHLY: ['reservation_rate_monthly_unit', 'reservation_rate_monthly_unit_plural'],
  DAILY: ['reservation_rate_daily_unit', 'reservation_rate_daily_unit_plural'],
} as const satisfies Record<string, readonly [TextKey, TextKey]>;

type TimeUnitKey = (typeof unitKeys)[keyof typeof unitKeys][number] | 'reservation_rate_rental_unit';

/** The text for the unit of a rate: "day", "days". Rates without a unit of time are for the whole rental. */
export function getTimeUnitKey(count: number, rateType: string): TimeUnitKey;
export function getTimeUnitKey(count: number, rateType?: string | null): TimeUnitKey | '';
export function getTimeUnitKey(count: number, rateType?: string | null): TimeUnitKey | '' {
  if (!rateType) return '';
  if (!Object.hasOwn(unitKeys, rateType)) return 'reservation_rate_rental_unit';
  return unitKeys[rateType as keyof typeof unitKeys][count > 1 ? 1 : 0];
}
