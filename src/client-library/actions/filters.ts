import type {
  FilterDefinition,
  FilterLabel,
  FilterSelection,
  SavedFilterDefinition,
  SegmentDefinition,
} from '../records';
import { FILTERS } from '../constants';
import type { FilterAction } from '../store/actions';

type Filter<Type extends FilterAction['type']> = Extract<FilterAction, { type: Type }>;

/** Builds the filters of a list anew, under a name of their own. */
export function composeFiltersUiShape({
  items = [],
  storeKey = '',
  filters = [],
  labelFn,
  segments = [],
}: {
  items?: readonly object[];
  storeKey?: string;
  filters?: readonly (FilterDefinition | undefined)[];
  labelFn?: FilterLabel;
  segments?: readonly SegmentDefinition[];
}): Filter<typeof FILTERS.COMPOSE_FILTERS_UI_SHAPE> {
  return { type: FILTERS.COMPOSE_FILTERS_UI_SHAPE, items, storeKey, filters, labelFn, segments };
}

/** Applies a choice. */
export function setFiltersUiByKey(
  storeKey: string,
  selections?: readonly FilterSelection[],
): Filter<typeof FILTERS.SET_FILTERS_UI_VALUES> {
  return {
    type: FILTERS.SET_FILTERS_UI_VALUES,
    storeKey,
    filters: Array.isArray(selections) ? selections : [],
  };
}

/** Counts what a choice would leave, without applying it. */
export function setNextFiltersUiByKey(
  storeKey: string,
  selections?: readonly FilterSelection[],
): Filter<typeof FILTERS.SET_NEXT_FILTERS_UI> {
  return {
    type: FILTERS.SET_NEXT_FILTERS_UI,
    storeKey,
    filters: Array.isArray(selections) ? selections : [],
  };
}

/** Switches between the records of the segments and all records. */
export function toggleSegmentsUiByKey(storeKey: string): Filter<typeof FILTERS.TOGGLE_SEGMENTS_UI> {
  return { type: FILTERS.TOGGLE_SEGMENTS_UI, storeKey };
}

/** Keeps parts of a list under names of their own. */
export function saveFilteredArrays(
  items: readonly object[] = [],
  storeKey = '',
  definitions: readonly SavedFilterDefinition[] = [],
): Filter<typeof FILTERS.SAVE_FILTERED_ARRAYS> {
  return { type: FILTERS.SAVE_FILTERED_ARRAYS, items, storeKey, filters: definitions };
}

/** `inputValue` is kept for the screen and plays no part. */
export function setSortFilteredItemsByValue(
  storeKey: string,
  sortByKeyPath: string,
  isDesc?: boolean,
  isNumber?: boolean,
  inputValue?: string,
): Filter<typeof FILTERS.SORT_FILTERED_UI_VALUES> {
  return { type: FILTERS.SORT_FILTERED_UI_VALUES, storeKey, sortByKeyPath, isDesc, isNumber, inputValue };
}
