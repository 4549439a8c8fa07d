/*
 * Keeps, per store key, a list of items together with its filters, the selections made in them and
 * the items left over. A compose action has to come first: it builds the whole shape, and the
 * actions that change a shape do nothing until one is stored. Those changes share one path: the
 * stored records are opened into plain objects, a function makes the next shape from them, and the
 * result is written back. Saving filtered arrays goes its own way, into the data branch, and needs
 * no composed list.
 */
import type { List } from 'immutable';
import { FILTERS, STATE } from '../constants';
import type { FilterOption, FilterSelection, FiltersUiShape, FilterUi } from '../records';
import type { FilterAction, LibraryAction } from '../store/actions';
import { casteImmutable } from '../store/caste-immutable';
import { below } from '../store/key-path';
import type { State, StoredRecord } from '../store/state';
import { readStored } from '../store/state';
import {
  filterObjectsByKeyValues,
  filterObjectsByMultipleKeyValues,
  isArrayNotEmpty,
  sortArrayOfObjectsByKeyPath,
  testOf,
} from '../utils/records';
import type { Item } from './compose-filters';
import { composeFilters, hasChoice, offerTest } from './compose-filters';
import { writeAt } from './write';

type Shape = FiltersUiShape<Item>;
type Filter<Type extends FilterAction['type']> = Extract<FilterAction, { type: Type }>;

/** Keeps lists with their filters, and what is chosen in them. */
export function filtersReducer(state: State, action: LibraryAction): State {
  switch (action.type) {
    case FILTERS.COMPOSE_FILTERS_UI_SHAPE:
      return compose(state, action);
    case FILTERS.SET_NEXT_FILTERS_UI:
      return changeShape(state, action.storeKey, shape => preview(shape, action.filters));
    case FILTERS.SET_FILTERS_UI_VALUES:
      return changeShape(state, action.storeKey, shape => applyChoice(shape, action.filters));
    case FILTERS.TOGGLE_SEGMENTS_UI:
      return changeShape(state, action.storeKey, toggleSegments);
    case FILTERS.SORT_FILTERED_UI_VALUES:
      return changeShape(state, action.storeKey, shape => sortFiltered(shape, action));
    case FILTERS.SAVE_FILTERED_ARRAYS:
      return saveParts(state, action);
    default:
      return state;
  }
}

/**
 * Builds the shape from the action. Of the stored one it reads just the old list, to hand it to
 * the conversion, so a first call for a key works as well.
 */
function compose(state: State, action: Filter<typeof FILTERS.COMPOSE_FILTERS_UI_SHAPE>): State {
  const path = below(STATE.UI.FILTERS, action.storeKey);
  // `sort_id` records the position in the incoming list, counted from 0, and overwrites a member
  // of that name that the item brought along.
  const numbered = action.items.map((item, index) => ({ ...item, sort_id: index }));
  const items = casteImmutable(numbered, state.getIn([...path, 'items', 'all'])).toArray();
  const shape = composeFilters(items, action.filters, action.segments, action.labelFn);
  return writeAt(state, path, shape);
}

/** Without a list under the key there is nothing to change. */
function changeShape(state: State, storeKey: string, change: (shape: Shape) => Shape): State {
  const path = below(STATE.UI.FILTERS, storeKey);
  const stored = readStored(state, path);
  return stored ? writeAt(state, path, change(open(stored))) : state;
}

/** The plain form, except for the records of the list. */
function open(stored: StoredRecord<FiltersUiShape>): Shape {
  // `toJS` on the whole shape would turn the items into plain objects too. So the lists are taken
  // out first and unwrapped one level deep, which needs a list in each member of `items`.
  const lists = stored.get('items') as State;
  const items = lists.map(list => (list as List<Item>).toArray()).toObject();
  return { ...stored.delete('items').toJS(), items: items as unknown as Shape['items'] };
}

/**
 * Works out what the selections would give and puts it beside the current choice. `filters` and
 * `items.filtered` stay untouched until `applyChoice`, which empties `nextFilters` again.
 */
function preview(shape: Shape, selections: readonly FilterSelection[]): Shape {
  const nextFilters = {
    filters: [...selections],
    filteredLength: itemsLeft(shape, selections).length,
    numFiltersSelected: countValues(shape.filters, selections),
  };
  return { ...shape, nextFilters };
}

function applyChoice(shape: Shape, selections: readonly FilterSelection[]): Shape {
  const { items, segments, segmentsIsActive, segmentsToggleIsVisible } = shape;
  // With segments switched off, the toggle shows if at least one segmented item passes the
  // selections. With segments on, or with none defined, its visibility stays as it was.
  const canToggle = !segmentsIsActive && segments.length > 0;
  return {
    ...shape,
    items: { ...items, filtered: itemsLeft(shape, selections) },
    nextFilters: {},
    filters: shape.filters.map(filter => choose(filter, selectionFor(filter, selections))),
    numFiltersSelected: countValues(shape.filters, selections),
    segmentsToggleIsVisible: canToggle
      ? filterObjectsByMultipleKeyValues(items.segmented, selections).length > 0
      : segmentsToggleIsVisible,
  };
}

/** Counts what is still checked and shown, unlike a choice, which counts its values. */
function toggleSegments(shape: Shape): Shape {
  const segmentsIsActive = !shape.segmentsIsActive;
  // `checked` and `values` are carried over, so a checked option that one switch hides counts
  // again once another switch offers it.
  const filters = shape.filters.map(filter => {
    const isOffered = offerTest(filter.keyPath, segmentsIsActive, shape.items.segmented);
    const next = changeOptions(filter, option => ({ ...option, isVisible: isOffered(option.value) }));
    return { ...next, isVisible: hasChoice(optionsOf(next)) };
  });
  const shown = filters.filter(({ isVisible }) => isVisible);
  // Two checked options of which one is hidden count as 1 here, although `values` still holds
  // both.
  const checked = shown.flatMap(optionsOf).filter(option => option.isVisible && option.checked);
  // `shape.filters` can serve as selections because `choose` leaves the chosen `values` in a
  // filter, next to its `keyPath`. The new `segmentsIsActive` must go in as well, or the items
  // would come from the list just switched away from.
  return {
    ...shape,
    items: { ...shape.items, filtered: itemsLeft({ ...shape, segmentsIsActive }, shape.filters) },
    filters,
    numFiltersSelected: checked.length,
    filtersIsVisible: shown.length > 0,
    segmentsIsActive,
  };
}

function sortFiltered(
  shape: Shape,
  {
    sortByKeyPath,
    isDesc = false,
    isNumber = false,
    inputValue = '',
  }: Filter<typeof FILTERS.SORT_FILTERED_UI_VALUES>,
): Shape {
  // The sorted items get a member of their own, and `filtered` keeps its order. A choice or a
  // switch of segments replaces `filtered` alone, so the sorted copy follows it only with another
  // sort action.
  const sorted = sortArrayOfObjectsByKeyPath(shape.items.filtered, sortByKeyPath, isDesc, isNumber);
  return {
    ...shape,
    items: { ...shape.items, filtered_sorted: sorted },
    sorting: { sortByKeyPath, isDesc, isNumber, inputValue },
  };
}

function saveParts(
  state: State,
  { items, storeKey, filters }: Filter<typeof FILTERS.SAVE_FILTERED_ARRAYS>,
): State {
  // An empty list leaves what was saved earlier in place.
  if (!storeKey || !isArrayNotEmpty(items)) return state;
  // `next` carries the writes of the earlier filters along. If two filters share both `oKeyPath`
  // and name, the later one wins.
  return filters.reduce((next, { oKeyPath, value, storeKey: name }) => {
    const path = below(below(below(STATE.DATA.FILTERS, storeKey), oKeyPath), name);
    return writeAt(next, path, filterObjectsByKeyValues(items, oKeyPath, value));
  }, state);
}

/**
 * Starts from the full or the segmented list, not from `filtered`, so items come back when a
 * selection is dropped.
 */
const itemsLeft = ({ items, segmentsIsActive }: Shape, selections: readonly FilterSelection[]) =>
  filterObjectsByMultipleKeyValues(segmentsIsActive ? items.segmented : items.all, selections);

/** The first selection of a filter's field. One without values is none, but `false` is a value. */
function selectionFor(
  { keyPath }: FilterUi,
  selections: readonly FilterSelection[],
): FilterSelection | undefined {
  // Only the first match is looked at: if its `values` are null, a later selection of the same
  // field does not step in.
  const selection = selections.find(each => each.keyPath === keyPath);
  return selection?.values == null ? undefined : selection;
}

/** Selections of other fields narrow the list, but are not counted. */
function countValues(filters: readonly FilterUi[], selections: readonly FilterSelection[]): number {
  // A list counts its entries, anything else counts 1: `['a', 'b']` for one filter and `false` for
  // another make 3, and an empty list adds 0.
  return filters
    .flatMap(filter => selectionFor(filter, selections) ?? [])
    .reduce((count, { values }) => count + (Array.isArray(values) ? values.length : 1), 0);
}

function choose(filter: FilterUi, selection: FilterSelection | undefined): FilterUi {
  const { values = null, radioValue } = selection ?? {};
  // A `radioValue` decides alone which option is checked, even if `values` says something else.
  // `values` is still what the filter stores.
  const isChosen = testOf(radioValue === undefined ? values : [radioValue]);
  const next = changeOptions(filter, option => ({
    ...option,
    checked: selection !== undefined && isChosen(option.value),
  }));
  // `next` is a fresh copy from `changeOptions`, so assigning and deleting here does not touch the
  // filter that was passed in.
  next.values = values;
  if (!selection) delete next.radioValue;
  return next;
}

/** A copy with other options, inside groups too. */
function changeOptions(filter: FilterUi, change: (option: FilterOption) => FilterOption): FilterUi {
  if (!filter.isGrouped) return { ...filter, available: filter.available.map(change) };
  const groups = filter.available.map(group => ({
    ...group,
    groupingAvailable: group.groupingAvailable.map(change),
  }));
  return { ...filter, available: groups };
}

/**
 * Without groups this is the filter's own array, not a copy, so callers must not change it.
 */
const optionsOf = (filter: FilterUi): FilterOption[] =>
  filter.isGrouped ? filter.available.flatMap(group => group.groupingAvailable) : filter.available;
