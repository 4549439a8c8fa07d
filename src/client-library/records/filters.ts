/** A field by which a list can be filtered. Paths are dotted: "filters.CLASS.filter_code". */
export interface FilterDefinition {
  category: string;
  keyPath: string;
  /** A second field, by which the options are grouped. */
  groupingPath?: string;
}

/** Records that can be shown on their own, such as the class of the last booking. */
export interface SegmentDefinition {
  keyPath: string;
  values: unknown;
}

/** What is chosen for a field: a list of values, one value, or a test. An empty list restricts nothing. */
export interface FilterSelection {
  keyPath: string;
  values?: unknown;
  /** The chosen value of a filter with one choice. */
  radioValue?: unknown;
}

/** A part of a list that is kept under a name of its own. */
export interface SavedFilterDefinition {
  oKeyPath: string;
  value: unknown;
  storeKey: string;
}

/** Names an option or a group of options. */
export type FilterLabel = (value: unknown, field: { keyPath?: string; groupingPath?: string }) => unknown;

export interface FilterOption {
  label: unknown;
  value: unknown;
  isVisible: boolean;
  checked: boolean;
}

export interface FilterOptionGroup {
  groupingValue: unknown;
  groupingLabel: unknown;
  groupingAvailable: FilterOption[];
}

export type FilterUi = {
  category: string;
  keyPath: string;
  isVisible: boolean;
  /** The chosen values; null while nothing is chosen. */
  values: unknown;
  radioValue?: unknown;
} & (
  | { isGrouped?: undefined; available: FilterOption[] }
  | { isGrouped: true; available: FilterOptionGroup[] }
);

/** A list with its filters. */
export interface FiltersUiShape<Item = Record<string, unknown>> {
  items: {
    /** Each with `sort_id`, its place in the list. */
    all: Item[];
    segmented: Item[];
    filtered: Item[];
    filtered_sorted?: Item[];
  };
  /** A choice that is not applied yet, with the number of records it would leave. */
  nextFilters: { filters?: FilterSelection[]; filteredLength?: number; numFiltersSelected?: number };
  filters: FilterUi[];
  segments: SegmentDefinition[];
  segmentsIsActive: boolean;
  segmentsToggleIsVisible: boolean;
  numFiltersSelected: number;
  filtersIsVisible: boolean;
  sorting?: { sortByKeyPath: string; isDesc: boolean; isNumber: boolean; inputValue: string };
}
