// Filled next.
import type { State } from '@/client-library';
import type { Extra, PriceSummary } from '@/client-library/records';
import { globalState } from '@/foundation/global-store';
import type { AnalyticsContext } from './types';

/** By loyalty programme: how analytics names it. */
export const loyaltyType = {
  Signature: 'SC Signature',
  SIGNATURE_TORREN: 'SC Signature',
  'Signature VIP': 'SC Signature VIP',
  'Signature Elite': 'SC Signature Elite',
  'Kovara Plus': 'Plus',
} as const;

export const isLoyaltyTypeKey = (programme: unknown): programme is keyof typeof loyaltyType =>
  typeof programme === 'string' && Object.hasOwn(loyaltyType, programme);

export const ReservationEquipmentTypeValues = {
  adaptive_equipment: 'adaptive equipment',
  limited_equipment: 'limited equipment',
  adaptive_limited_equipment: 'adaptive and limited equipment',
  equipment: 'equipment',
} as const;

export type ReservationEquipmentType =
  (typeof ReservationEquipmentTypeValues)[keyof typeof ReservationEquipmentTypeValues];

export const getGlobalState = (): State => globalState();

export const isValid = <Value>(value: Value): value is NonNullable<Value> => value != null;

export const isObjectEmpty = (value: object | null | undefined): boolean =>
  value == null || Object.keys(value).length === 0;

/** Such as "8.1.0.1". */
export function getVersionWithBuild(): string {
  return '';
}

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
  return Object.assign(target, ...sources);
}

/** The context as it is sent. */
export function normalizeContext(_context: AnalyticsContext): Record<string, string> {
  return {};
}

export function composeErrorMessage(_error: {
  code?: string;
  message?: string;
  httpStatusCode?: string | number;
}): string {
  return '';
}

/** Whole days until the pick-up, or "Unknown". */
export function calculateLeadTime(_pickupTime: string | null | undefined): string {
  return 'Unknown';
}

/** In days, with an hour or two as a fraction. */
export function calculateRentalDurationInDays(
  _pickupTime: string,
  _returnTime: string,
  _vehicleRates?: readonly { price_summary?: Partial<PriceSummary> }[] | null,
): number {
  return 0;
}

export function getAnalyticDataForCurrencies(
  _currencies: readonly { code?: string; amount?: string }[] | null | undefined,
  _currencyCode: string,
): string {
  return '';
}

/** With two decimals. */
export function getReservationTaxes(_summary: Partial<PriceSummary>): string {
  return '0.00';
}

/** With two decimals; nothing without a total. */
export function getReservationTotalWithoutTaxes(_summary: Partial<PriceSummary>): string | undefined {
  return undefined;
}

export function hasFreeUpgrade(_coupons: readonly { type?: string }[]): boolean {
  return false;
}

export function getReservationEquipmentType(
  _equipment: readonly Partial<Extra>[],
): ReservationEquipmentType | undefined {
  return undefined;
}
