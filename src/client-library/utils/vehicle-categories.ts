import type { VehicleCategory } from '../records';

/** A vehicle in one of its sub-categories. */
export interface VehicleCategoryEntry {
  code: string;
  category: { code: string; name: string; weight?: number };
  sub_category: { code?: string; name: string; weight?: number; name_en?: string };
}

/** One entry for each sub-category. Vehicles without a category are left out. */
export function reshapeVehicleCategoriesData(vehicles: readonly VehicleCategory[]): VehicleCategoryEntry[];
export function reshapeVehicleCategoriesData(
  vehicles: readonly VehicleCategory[] | undefined,
): VehicleCategoryEntry[] | undefined;
export function reshapeVehicleCategoriesData(
  vehicles: readonly VehicleCategory[] | undefined,
): VehicleCategoryEntry[] | undefined {
  return vehicles
    ?.filter(({ categories }) => categories?.category_name)
    .flatMap(({ code, categories }) =>
      categories.subcategories.map(sub => ({
        code,
        category: {
          code: categories.category_code,
          name: categories.category_name,
          weight: categories.category_weight,
        },
        sub_category: {
          code: sub.subcategory_code,
          name: sub.subcategory_name,
          weight: sub.subcategory_weight,
          name_en: sub.name_en,
        },
      })),
    );
}

/** Joins records of two lists by `code`. Those without a partner are left out; the first list wins. */
export function mergeVehicleData<Primary extends { code: string }, Secondary extends { code: string }>(
  primary: readonly Primary[],
  secondary: readonly Secondary[],
): (Omit<Secondary, keyof Primary> & Primary)[] {
  return primary.flatMap(record => {
    const partner = record.code && secondary.find(({ code }) => code === record.code);
    return partner ? [{ ...partner, ...record }] : [];
  });
}
