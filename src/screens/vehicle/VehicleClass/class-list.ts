import type { VehicleClass } from '@/client-library/records';
import type { VehicleSortingOption } from '@/state/constants/booking';
import { VehicleClassStatus, VehicleSortingOptions } from '@/state/constants/booking';
import { getSortPrice, isAvailable } from '@/state/formatters/vehicle-class';

/** A class of the list. One that the user asked for before the search is highlighted. */
export type ListedClass = VehicleClass & { is_highlighted?: boolean };

interface ClassListInput {
  /** What the filters leave, or all classes when they leave none. */
  classes: readonly VehicleClass[];
  /** The sub-categories that the user asked for before the search. */
  wanted: readonly string[];
  /** The code of the class to keep, when an earlier booking is the start of this one. */
  earlierClass?: string;
  order?: VehicleSortingOption;
}

/** The classes as the list shows them. The earlier one stands above it, and within it only when it may be highlighted. */
export function arrangeClasses({ classes, wanted, earlierClass, order }: ClassListInput): {
  vehicleClasses: ListedClass[];
  currentVehicle?: ListedClass;
} {
  const offered = classes.filter(isOffered);
  const currentVehicle = earlierClass ? offered.find(({ code }) => code === earlierClass) : undefined;
  const isWanted = ({ sub_category }: VehicleClass) =>
    Boolean(sub_category?.name) && wanted.includes(sub_category.name);
  const listed: ListedClass[] =
    wanted.length > 0
      ? [
          ...offered.filter(isWanted).map(vehicle => ({ ...vehicle, is_highlighted: true })),
          ...offered.filter(vehicle => !isWanted(vehicle)),
        ]
      : offered.filter(vehicle => vehicle !== currentVehicle);
  return { vehicleClasses: sortClasses(listed, order), currentVehicle };
}

export const isOffered = ({ status }: VehicleClass): boolean => status !== VehicleClassStatus.SOLD_OUT;

/** What can't simply be booked comes last, and before it what has no price to sort by. */
function sortClasses(classes: ListedClass[], order: VehicleSortingOption | undefined): ListedClass[] {
  const isFirst = (vehicle: ListedClass) => isAvailable(vehicle) || vehicle.is_highlighted === true;
  const first = classes.filter(isFirst);
  const others = classes.filter(vehicle => !isFirst(vehicle));
  if (!order || order === VehicleSortingOptions.FEATURED) return [...first, ...others];

  const direction = order === VehicleSortingOptions.PRICE_LOW_TO_HIGH ? 1 : -1;
  const priced = first.flatMap(vehicle => {
    const price = getSortPrice(vehicle);
    return price === undefined ? [] : { vehicle, price };
  });
  priced.sort((a, b) => direction * (a.price - b.price));
  return [
    ...priced.map(({ vehicle }) => vehicle),
    ...first.filter(vehicle => getSortPrice(vehicle) === undefined),
    ...others,
  ];
}
