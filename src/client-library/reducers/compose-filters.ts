import type {
  FilterDefinition,
  FilterLabel,
  FilterOption,
  FilterOptionGroup,
  FiltersUiShape,
  FilterUi,
  SegmentDefinition,
} from '../records';
import type { State } from '../store/state';
import { filterObjectsByKeyValues, get } from '../utils/records';

/** A record of a filtered list. Records stay persistent: they are many, and filters only read them. */
export type Item = State;

/** The filters of a list, with nothing chosen yet. */
export function composeFilters(
  all: Item[],
  definitions: readonly (FilterDefinition | undefined)[],
  segmentDefinitions: readonly SegmentDefinition[],
  labelFn: FilterLabel = value => value,
): FiltersUiShape<Item> {
  const matches = segmentDefinitions
    .map(segment => ({ segment, items: filterObjectsByKeyValues(all, segment.keyPath, segment.values) }))
    .filter(({ items }) => items.length > 0);
  const inSegments = new Set(matches.flatMap(({ items }) => items));
  const segmented = segmentDefinitions.length > 0 ? all.filter(item => inSegments.has(item)) : all;
  const segmentsIsActive = matches.length > 0;

  const filters = definitions.flatMap(definition => {
    if (!definition) return [];
    const isOffered = offerTest(definition.keyPath, segmentsIsActive, segmented);
    return composeFilter(all, definition, isOffered, labelFn) ?? [];
  });
  return {
    items: { all, segmented, filtered: segmentsIsActive ? segmented : all },
    nextFilters: {},
    filters,
    segments: matches.map(({ segment }) => segment),
    segmentsIsActive,
    segmentsToggleIsVisible: segmentsIsActive,
    numFiltersSelected: 0,
    filtersIsVisible: filters.some(({ isVisible }) => isVisible),
  };
}

/** While segments are on, only values that occur in them are offered. */
export function offerTest(
  keyPath: string,
  segmentsIsActive: boolean,
  segmented: readonly Item[],
): (value: unknown) => boolean {
  if (!segmentsIsActive) return () => true;
  const values = new Set(segmented.map(item => get(item, keyPath)));
  return value => values.has(value);
}

/** A filter with less than two options to choose from is not worth showing. */
export const hasChoice = (options: readonly FilterOption[]): boolean =>
  options.filter(({ isVisible }) => isVisible).length > 1;

/** Nothing when all records have the same value. */
function composeFilter(
  items: readonly Item[],
  { category, keyPath, groupingPath = '' }: FilterDefinition,
  isOffered: (value: unknown) => boolean,
  labelFn: FilterLabel,
): FilterUi | undefined {
  /** Each value, with the group of the first record that has it. */
  const values = new Map<unknown, unknown>();
  for (const item of items) {
    const value = get(item, keyPath);
    if (value !== undefined && !values.has(value)) values.set(value, get(item, groupingPath));
  }
  if (values.size < 2) return undefined;

  const options = [...values.keys()].map(value => ({
    label: labelFn(value, { keyPath }),
    value,
    isVisible: isOffered(value),
    checked: false,
  }));
  const filter = { category, keyPath, isVisible: hasChoice(options), values: null };
  const groups = groupOptions(options, values, grouping => labelFn(grouping, { groupingPath }));
  return groups.length > 0
    ? { ...filter, isGrouped: true, available: groups }
    : { ...filter, available: options };
}

/** Options without a group are left out. */
function groupOptions(
  options: readonly FilterOption[],
  groupings: ReadonlyMap<unknown, unknown>,
  labelOf: (grouping: unknown) => unknown,
): FilterOptionGroup[] {
  const groups = new Map<unknown, FilterOption[]>();
  for (const option of options) {
    const grouping = groupings.get(option.value);
    if (grouping == null) continue;
    groups.set(grouping, [...(groups.get(grouping) ?? []), option]);
  }
  return Array.from(groups, ([groupingValue, groupingAvailable]) => ({
    groupingValue,
    groupingLabel: labelOf(groupingValue),
    groupingAvailable,
  }));
}
