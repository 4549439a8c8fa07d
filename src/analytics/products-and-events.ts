// Filled next.
import type { Branch, Extra, PriceSummary, VehicleClass } from '@/client-library/records';
import type { FormattedExtras } from '@/client-library/utils/reservation-extras';
import type { DateInput } from '@/foundation/dates';
import type { AnalyticsEventEntry, AnalyticsProductItem, ProductsAndEvents } from './types';

export interface ConfirmationInput {
  pickupLocation: Partial<Branch>;
  returnLocation: Partial<Branch>;
  selectedCarCode: string;
  priceSummary: Partial<PriceSummary>;
  pickupTime: DateInput;
  returnTime: DateInput;
  formattedExtras: FormattedExtras;
  rentalState?: string;
  shouldAttachUpgrade?: boolean;
  /** The formatted difference in price. */
  upgradeValue?: string;
  isModify?: boolean;
}

export function createAnalyticsProductItem(
  fields: Omit<AnalyticsProductItem, 'stringValue'>,
): AnalyticsProductItem {
  return { ...fields, stringValue: '' };
}

export function productsStringForItems(_items?: readonly AnalyticsProductItem[]): string {
  return '';
}

/** For a page. */
export function eventsStringForEvents(_events?: readonly AnalyticsEventEntry[]): string {
  return '';
}

/** For an action. */
export function eventsStringForActions(_events?: readonly AnalyticsEventEntry[]): string {
  return '';
}

export function buildEventString(_event: AnalyticsEventEntry): string {
  return '';
}

export function productsStringForLocation(
  _location: Partial<Pick<Branch, 'brand' | 'id'>>,
  _isDropOff = false,
  _isPickUp = false,
): string {
  return '';
}

export function extraIDforExtra(_extra: Partial<Extra> & { set_by_profile_preference?: boolean }): string {
  return '';
}

export function combineFormattedExtras(_extras: FormattedExtras): Extra[] {
  return [];
}

export function getProductsAndEventsForLocationSearch(
  _locations: readonly Partial<Branch>[],
): ProductsAndEvents {
  return {};
}

export function getProductsAndEventsForVehicleClass(
  _classes: readonly Partial<VehicleClass>[],
): ProductsAndEvents {
  return {};
}

export function getProductsAndEventsForConfirmation(
  _confirmation: ConfirmationInput,
): ProductsAndEvents | undefined {
  return undefined;
}
