import type {
  FilterSelection,
  FiltersUiShape,
  Money,
  VehicleClass,
  VehicleFilter,
} from '@/client-library/records';
import { tx } from '@/localization';
import { CarClassesFilterOptions, MileageFilter } from '../constants/booking';
import { Filters, vehicleFilterPaths } from '../constants/filters';
import type { Selector } from '../selecting';
import { below, createSelector, key, listAt, valueAt } from '../selecting';
import { selectMileageFilters } from './commit-state';
import { selectVehicleClasses } from './reservation-session';
import { forUser, givenLanguageTag } from './user-locale';

/** What the list of classes can be narrowed to. */
export interface VehicleFilterOption {
  label: string;
  /** The code; "UNLIMITED" or "LIMITED" for mileage. */
  value: string;
  /** The lowest total among the classes that have it. */
  startingPrice?: Money;
}

type Category = 'transmission' | 'passengers' | 'class' | 'fuel' | 'drive' | 'mileage';
type Options = Record<Category, VehicleFilterOption[]>;

/** The chosen codes of each category; true stands for unlimited mileage. */
export type VehicleFilterValues = Record<Exclude<Category, 'mileage'>, string[]> & { mileage: boolean[] };

const shape = below(key('nuvi.ui.filters'), Filters.vehicleSelectFilter);
const at = <Member extends keyof FiltersUiShape>(member: Member) => [...shape, member];

// Starting prices

/** Some servers write a missing value as a text. */
const isGiven = (text: string | null | undefined): text is string => Boolean(text) && text !== 'null';
const keyOf = (kind: string, code: string): string => `${kind}-${code}`;
const priceOf = ({ amount }: Money): number => Number.parseFloat(amount);

const selectFeatureStartingPrices = createSelector([selectVehicleClasses], getFeatureStartingPrices);

function getFeatureStartingPrices(classes: readonly VehicleClass[]): Map<string, Money> {
  const prices = new Map<string, Money>();
  for (const { charges, filters, mileage_info: mileage } of classes) {
    const price = charges?.PAYLATER?.total_price_view;
    if (!price?.amount) continue;
    const features = Object.entries(filters ?? {})
      .filter(([, filter]) => isGiven(filter?.filter_code))
      .map(([kind, { filter_code }]) => keyOf(kind, filter_code));
    if (mileage)
      features.push(keyOf(CarClassesFilterOptions.MILEAGE, mileageCode(mileage.unlimited_mileage)));
    for (const feature of features) {
      const lowest = prices.get(feature);
      if (!lowest || priceOf(price) < priceOf(lowest)) prices.set(feature, price);
    }
  }
  return prices;
}

function startingPrice(kind: string, code: string, prices: ReadonlyMap<string, Money>): Money | undefined {
  if (kind !== CarClassesFilterOptions.PASSENGERS) return prices.get(keyOf(kind, code));
  // Whoever needs five seats can also take seven.
  const largeEnough = Array.from(prices)
    .filter(([feature]) => feature.startsWith(keyOf(kind, '')))
    .filter(([feature]) => Number.parseInt(feature.slice(kind.length + 1)) >= Number.parseInt(code))
    .map(([, price]) => price);
  return largeEnough.reduce<Money | undefined>(
    (lowest, price) => (lowest && priceOf(lowest) <= priceOf(price) ? lowest : price),
    undefined,
  );
}

// What can be chosen

const mileageCode = (isUnlimited: boolean | undefined) =>
  isUnlimited ? MileageFilter.UNLIMITED : MileageFilter.LIMITED;

const selectVehicleFilterOptions: Selector<Options> = forUser(
  createSelector(
    [
      listAt(key('nuvi.session.prax.reservation.car_classes_filters')),
      selectFeatureStartingPrices,
      givenLanguageTag,
    ],
    getFilterOptions,
  ),
);

function getFilterOptions(filters: readonly VehicleFilter[], prices: ReadonlyMap<string, Money>): Options {
  const optionsOf = (kind: VehicleFilter['filter_code']): VehicleFilterOption[] =>
    filters
      .filter(({ filter_code }) => filter_code === kind)
      .flatMap(({ filter_values }) => filter_values ?? [])
      .filter(({ code, description }) => isGiven(code) && isGiven(description))
      .map(({ code, description }) => ({
        label: description,
        value: code,
        startingPrice: startingPrice(kind, code, prices),
      }));
  const mileage = (label: string, value: string): VehicleFilterOption => ({
    label,
    value,
    startingPrice: startingPrice(CarClassesFilterOptions.MILEAGE, value, prices),
  });
  return {
    transmission: optionsOf('TRANSMISSION'),
    passengers: optionsOf('PASSENGERS'),
    class: optionsOf('CLASS'),
    fuel: optionsOf('FUEL'),
    drive: optionsOf('DRIVE'),
    mileage: [
      mileage(tx('car_class_mileage_unlimited'), MileageFilter.UNLIMITED),
      mileage(tx('car_class_mileage_limited'), MileageFilter.LIMITED),
    ],
  };
}

// What is chosen

function mapVehicleFilterValues(selections: readonly FilterSelection[]): VehicleFilterValues {
  const valuesOf = <Value>(path: string): Value[] => {
    const values = selections.find(({ keyPath }) => keyPath === path)?.values;
    return Array.isArray(values) ? (values as Value[]) : [];
  };
  return {
    transmission: valuesOf(vehicleFilterPaths.transmission),
    passengers: valuesOf(vehicleFilterPaths.passengers),
    class: valuesOf(vehicleFilterPaths.class),
    fuel: valuesOf(vehicleFilterPaths.fuel),
    drive: valuesOf(vehicleFilterPaths.drive),
    mileage: valuesOf(vehicleFilterPaths.mileage),
  };
}

/** What the list is filtered by. */
export const selectFiltersVehicleList: Selector<VehicleFilterValues> = createSelector(
  [listAt<FilterSelection>(at('filters')), selectMileageFilters],
  (filters, mileage) => ({
    ...mapVehicleFilterValues(filters),
    mileage: mileage.map(choice => choice === MileageFilter.UNLIMITED),
  }),
);

const selectNextVehicleFilterValues = createSelector(
  [listAt<FilterSelection>([...at('nextFilters'), 'filters'])],
  mapVehicleFilterValues,
);

/** Options in the order in which people read them, and what is chosen of them. */
function mapSelectedFilters(options: Options, values: VehicleFilterValues) {
  const smallest = Math.min(...values.passengers.map(Number));
  return {
    // A single one is no choice.
    transmission: options.transmission.length > 1 ? options.transmission : [],
    passengers: sorted(
      options.passengers.map(option => ({ ...option, label: `${option.label}+` })),
      (a, b) => Number.parseInt(a.label) - Number.parseInt(b.label),
    ),
    classes: sortByLabel(options.class),
    fuel: sortByLabel(options.fuel),
    drive: sortByLabel(options.drive),
    mileage: sortByLabel(options.mileage),
    selectedTransmission: values.transmission,
    selectedCarClasses: values.class,
    selectedFuel: values.fuel,
    selectedDrive: values.drive,
    selectedMileage: values.mileage.map(mileageCode),
    /** Five or more are chosen as 5, 7 and so on. */
    selectedPassengers: options.passengers.find(({ value }) => Number(value) === smallest),
  };
}

const sortByLabel = (options: readonly VehicleFilterOption[]): VehicleFilterOption[] =>
  sorted(options, (a, b) => a.label.toLowerCase().localeCompare(b.label.toLowerCase()));

function sorted<Item>(items: readonly Item[], compare: (a: Item, b: Item) => number): Item[] {
  const copy = Array.from(items);
  copy.sort(compare);
  return copy;
}

/** For the page on which the filters are chosen: with what is ticked there and not applied yet. */
export const selectVehicleFilters = createSelector(
  [
    selectVehicleFilterOptions,
    selectNextVehicleFilterValues,
    valueAt<number, 0>([...at('nextFilters'), 'filteredLength'], 0),
  ],
  (options, selectedFilters, numberOfVehicles) => ({
    ...mapSelectedFilters(options, selectedFilters),
    numberOfVehicles,
    selectedFilters,
  }),
);

/** What the list is filtered by, in words. */
export const selectVehicleFiltersLabel: Selector<string[]> = createSelector(
  [selectVehicleFilterOptions, selectFiltersVehicleList],
  (options, values) => {
    const filters = mapSelectedFilters(options, values);
    const labelsOf = (all: readonly VehicleFilterOption[], chosen: readonly string[]) =>
      all.filter(({ value }) => chosen.includes(value)).map(({ label }) => label);
    return [
      ...labelsOf(filters.transmission, filters.selectedTransmission),
      ...labelsOf(filters.classes, filters.selectedCarClasses),
      ...labelsOf(filters.mileage, filters.selectedMileage),
      ...labelsOf(filters.fuel, filters.selectedFuel),
      ...(filters.selectedPassengers ? [`${filters.selectedPassengers.label}+`] : []),
      ...labelsOf(filters.drive, filters.selectedDrive),
    ];
  },
);
