import type { VehicleCategory, VehicleClass } from '@/client-library/records';
import { VehicleClassStatus } from '../constants/booking';

/** A sub-category that users can filter by, with the vehicle classes in it. */
export interface VehicleCategoryEntry {
  categoryName: string;
  topCategoryCodes: string[];
  categoryCode: string;
  subcategory: string;
}

interface GroupedVehicleCategory {
  categoryCode: string;
  categoryName: string;
  subcategories: string[];
}

/** Where a category stands in the filter; unknown ones stand first. */
const ranks: Readonly<Record<string, number>> = { 100: 0, 300: 1, 200: 2, 500: 3 };

/** One entry for each sub-category, in the order in which the vehicles name them. */
export function formatVehicleCategoryMap(
  vehicles: readonly Partial<VehicleCategory>[] | null | undefined,
): VehicleCategoryEntry[] {
  const entries = new Map<string, VehicleCategoryEntry>();
  for (const { code = '', categories } of vehicles ?? []) {
    if (!categories?.category_name || !categories.category_code) continue;
    const { category_name: categoryName, category_code: categoryCode } = categories;
    for (const { subcategory_name: subcategory } of categories.subcategories ?? []) {
      if (!subcategory) continue;
      const id = JSON.stringify([categoryCode, subcategory]);
      const entry = entries.get(id) ?? { categoryName, topCategoryCodes: [], categoryCode, subcategory };
      entry.topCategoryCodes.push(code);
      entries.set(id, entry);
    }
  }
  return Array.from(entries.values());
}

/** The categories with their sub-categories, as the filter shows them. */
export function formatUiVehicleCategories(
  entries: readonly VehicleCategoryEntry[],
): GroupedVehicleCategory[] {
  const groups = new Map<string, GroupedVehicleCategory>();
  for (const { categoryCode, categoryName, subcategory } of entries) {
    const group = groups.get(categoryCode) ?? { categoryCode, categoryName, subcategories: [] };
    group.subcategories.push(subcategory);
    groups.set(categoryCode, group);
  }
  const rank = ({ categoryCode }: GroupedVehicleCategory) => ranks[categoryCode] ?? 0;
  const sorted = Array.from(groups.values());
  sorted.sort((a, b) => rank(a) - rank(b));
  return sorted;
}

/** Whether the renter's contract or promotion gives this class a better price. */
export function checkVehicleEligibleForPromotion({ status }: Partial<Pick<VehicleClass, 'status'>>): boolean {
  return (
    status === VehicleClassStatus.AVAILABLE_AT_CONTRACT_RATE ||
    status === VehicleClassStatus.AVAILABLE_AT_PROMOTIONAL_RATE
  );
}
