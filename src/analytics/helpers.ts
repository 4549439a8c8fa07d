/*
 * Turns facts about bookings, prices and errors into the texts and numbers that analytics sends.
 * Contexts are merged first, where a later source wins, and normalized afterwards, which drops
 * what is no fact and makes texts of the rest. The calculations take their input as arguments and
 * answer missing data with a fallback such as "Unknown", an empty text or undefined instead of
 * throwing. Lead time also depends on the phone's clock, and the total without taxes builds on the
 * taxes worked out here.
 */
import type { State } from '@/client-library';
import type { Extra, PriceSummary } from '@/client-library/records';
import { getPhoneClock, readClock, type DateInput } from '@/foundation/dates';
import { getAppBuildVersion, getAppVersion } from '@/foundation/device';
import { RateType } from '@/state/constants/booking';
import { ExtrasItemAllocation } from '@/state/constants/extras';
import { CouponType } from '@/state/constants/payment';
import { globalState } from '@/state/global-store';
import type { AnalyticsContext } from './types';

export { isObjectEmpty } from '@/client-library/utils/records';
export { types as getTypeInfo } from '@/client-library/utils/types';

/** By loyalty programme: how analytics names it. */
export const loyaltyType = {
  Signature: 'SC Signature',
  SIGNATURE_TORREN: 'SC Signature',
  'Signature VIP': 'SC Signature VIP',
  'Signature Elite': 'SC Signature Elite',
  'Kovara Plus': 'Plus',
} as const;

/**
 * Looks at own keys only, so an inherited name such as "toString" is not taken for a programme.
 * Once this is true, the value can index the table.
 */
export const isLoyaltyTypeKey = (programme: unknown): programme is keyof typeof loyaltyType =>
  typeof programme === 'string' && Object.hasOwn(loyaltyType, programme);

export const ReservationEquipmentTypeValues = {
  adaptive_equipment: 'adaptive equipment',
  limited_equipment: 'limited equipment',
  adaptive_limited_equipment: 'adaptive and limited equipment',
  equipment: 'equipment',
} as const;

type ReservationEquipmentType =
  (typeof ReservationEquipmentTypeValues)[keyof typeof ReservationEquipmentTypeValues];

export const getGlobalState = (): State => globalState();

/**
 * Zero, false and the empty text pass; just null and undefined fail.
 */
export const isValid = <Value>(value: Value): value is NonNullable<Value> => value != null;

/** Such as "8.1.0.1". */
export const getVersionWithBuild = (): string => `${getAppVersion()}.${getAppBuildVersion()}`;

/** The page's name, unless a booking is being modified. */
export const getStateBasedOnModify = (state: string, isModify: boolean): string | undefined =>
  isModify ? undefined : state;

/** Copies the sources into the target, one after the other. */
export function mergeContexts({
  target = {},
  sources,
}: {
  target?: AnalyticsContext;
  sources: readonly (AnalyticsContext | null | undefined)[];
}): AnalyticsContext {
  // The target itself is changed and returned, so pass one only if it may be written to. Missing
  // sources are skipped. For a name in two sources the later one wins, even if its value is
  // undefined.
  return Object.assign(target, ...sources);
}

/** The context as it is sent. */
export function normalizeContext(context: AnalyticsContext): Record<string, string> {
  const sent: Record<string, string> = {};
  for (const name of Object.keys(context)) {
    const value = context[name];
    // A length that could not be worked out is no fact either.
    if (value == null || value === false || Number.isNaN(value)) continue;
    // Zero becomes "0" and the empty text stays, because the check above does not go by
    // truthiness.
    sent[name] = String(value);
  }
  return sent;
}

export function composeErrorMessage({
  code,
  message,
  httpStatusCode,
}: {
  code?: string;
  message?: string;
  httpStatusCode?: string | number;
}): string {
  // An empty text counts as missing. The status is left out here, so a code or message that stands
  // alone is told unchanged.
  if (!code || !message) return code || message || '';
  return httpStatusCode ? `${code}_${httpStatusCode}::${message}` : `${code}::${message}`;
}

/** Whole days until the pick-up, or "Unknown". */
export function calculateLeadTime(pickupTime: DateInput | null | undefined): string {
  // The difference is cut to whole days: 23 hours ahead are 0 and 25 hours are 1. A time without a
  // date cannot be read and yields NaN, like no time at all.
  const days = pickupTime ? readClock(pickupTime).diff(getPhoneClock(), 'day') : NaN;
  return Number.isNaN(days) ? 'Unknown' : String(days);
}

/** In days, with an hour or two as a fraction. */
export function calculateRentalDurationInDays(
  pickupTime: DateInput,
  returnTime: DateInput,
  vehicleRates?: readonly { price_summary?: Partial<PriceSummary> }[] | null,
): number {
  // Only the first rate is looked at. If a step on the way is missing, the hours come from the
  // clock alone.
  const lines = vehicleRates?.[0]?.price_summary?.payment_line_items?.VEHICLE_RATE;
  const chargedHours = lines?.find(line => line.rate_type === RateType.HOURLY)?.rate_quantity;
  // The last argument keeps the fraction. Without it, 50.5 hours would read as 50 and count as
  // 2.67 days instead of 3.
  const hours = readClock(returnTime).diff(readClock(pickupTime), 'hour', true);
  const days = Math.floor(hours / 24);
  // One or two charged hours go before the clock: 27 hours with one hour charged are 1.33 days,
  // though the clock shows three hours over.
  if (chargedHours === 1) return days + ONE_HOUR;
  if (chargedHours === 2) return days + TWO_HOURS;

  // 49 hours leave 1 and give 2.33, 50 leave 2 and give 2.67, and from there on the started day
  // counts in full.
  const rest = hours % 24;
  if (rest === 0) return days;
  if (rest <= 1) return days + ONE_HOUR;
  return rest <= 2 ? days + TWO_HOURS : days + 1;
}

/** What an hour or two beyond a full day count for, in days. */
const ONE_HOUR = 0.33;
const TWO_HOURS = 0.67;

/**
 * Empty amounts are filtered out before the last one is taken, so a blank entry at the end does
 * not hide an earlier amount. Without a match the answer is an empty text.
 */
export const getAnalyticDataForCurrencies = (
  currencies: readonly { code?: string; amount?: string }[] | null | undefined,
  currencyCode: string,
): string => currencies?.filter(({ code, amount }) => code === currencyCode && amount).at(-1)?.amount ?? '';

/** What a vehicle costs, by its first rate. */
export const getPriceSummary = (
  vehicle: { vehicle_rates?: { price_summary?: Partial<PriceSummary> }[] } | undefined,
): Partial<PriceSummary> | undefined => vehicle?.vehicle_rates?.[0]?.price_summary;

/** With two decimals. */
export function getReservationTaxes(summary: Partial<PriceSummary>): string {
  const taxes = Number(summary.estimated_total_taxes_and_fees_payment?.amount ?? 0);
  const savings = Number(summary.estimated_total_savings_payment?.amount ?? 0);
  // Savings arrive as negative amounts and reduce the taxes only while something is left: 20 and
  // -5 give 15.00, but 3 and -5 give 3.00.
  return (taxes + savings > 0 ? taxes + savings : taxes).toFixed(2);
}

/** With two decimals; nothing without a total. */
export function getReservationTotalWithoutTaxes(summary: Partial<PriceSummary>): string | undefined {
  // The test is on the text, so "0.00" is a total while a missing or empty amount is not.
  const total = summary.estimated_total_payment?.amount;
  return total ? (Number(total) - Number(getReservationTaxes(summary))).toFixed(2) : undefined;
}

export const hasFreeUpgrade = (coupons: readonly { type?: string }[]): boolean =>
  coupons.some(({ type }) => type === CouponType.upgrade);

export function getReservationEquipmentType(
  equipment: readonly Partial<Extra>[],
): ReservationEquipmentType | undefined {
  // Without this, a booking with no equipment would reach the last line and be told as
  // "equipment".
  if (equipment.length === 0) return undefined;
  const isAdaptive = equipment.some(extra => extra.adaptive_equipment);
  // An adaptive item on request does not make the booking limited; another item on request beside
  // it does.
  const isLimited = equipment.some(
    extra => extra.allocation === ExtrasItemAllocation.ON_REQUEST && !extra.adaptive_equipment,
  );
  // The pair has to be tested first, or the next line would answer for it and lose the limited
  // part.
  if (isAdaptive && isLimited) return ReservationEquipmentTypeValues.adaptive_limited_equipment;
  if (isAdaptive) return ReservationEquipmentTypeValues.adaptive_equipment;
  return isLimited
    ? ReservationEquipmentTypeValues.limited_equipment
    : ReservationEquipmentTypeValues.equipment;
}
