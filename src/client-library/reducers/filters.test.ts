/*
 * Tests the filter actions through a real store, from composing a list to choosing, previewing,
 * segmenting, grouping and sorting. Most tests use the same four cars: `start` composes them into
 * a new store and returns a function that dispatches actions and reads the resulting shape. Calls
 * of that function build on each other, so the order of steps within a test matters, while
 * separate tests share no state.
 */
import {
  composeFiltersUiShape,
  saveFilteredArrays,
  setFiltersUiByKey,
  setNextFiltersUiByKey,
  setSortFilteredItemsByValue,
  toggleSegmentsUiByKey,
} from '../actions/filters';
import { STATE } from '../constants';
import type { FilterOption, FilterSelection, FilterUi, SegmentDefinition } from '../records';
import { below } from '../store/key-path';
import { makeStore } from '../store/make-store';
import { readPlain } from '../store/state';
import type { Action } from '../store/types';

/**
 * The odd values are deliberate test cases: car `d` has a `null` gear and the string `'5'`, which
 * must stay apart from the number 5, and `brand` is the same everywhere, so it yields no filter.
 */
const cars = [
  { id: 'a', gear: 'M', seats: 5, electric: false, brand: 'Kovara' },
  { id: 'b', gear: 'A', seats: 4, electric: true, brand: 'Kovara' },
  { id: 'c', gear: 'A', seats: 5, electric: false, brand: 'Kovara' },
  { id: 'd', gear: null, seats: '5', electric: false, brand: 'Kovara' },
];
const filters = ['gear', 'seats', 'electric', 'brand'].map(keyPath => ({ category: keyPath, keyPath }));

/** Dispatches one action after another, and reads what became of the cars. */
function start(segments?: SegmentDefinition[]) {
  const store = makeStore();
  store.dispatch(composeFiltersUiShape({ items: cars, storeKey: 'cars', filters, segments }));
  // Called without actions, it just reads the current shape.
  return (...actions: Action[]) => {
    for (const action of actions) store.dispatch(action);
    const shape = readPlain(store.getState(), below(STATE.UI.FILTERS, 'cars'));
    if (!shape) throw new Error('The cars are gone');
    return shape;
  };
}

/**
 * Each call replaces the whole selection, so `choose()` clears it.
 */
const choose = (...selections: FilterSelection[]) => setFiltersUiByKey('cars', selections);
const toggle = toggleSegmentsUiByKey('cars');
/**
 * Joins the ids in list order, so an expected string checks order as well as content. Ids have one
 * letter each, which lets `left.length` serve as the number of cars below.
 */
const ids = (items: Record<string, unknown>[] | undefined) => items?.map(({ id }) => id).join('');

const optionsOf = (filter: FilterUi) =>
  filter.isGrouped ? filter.available.flatMap(group => group.groupingAvailable) : filter.available;
/**
 * Maps each filter's `keyPath` to the values whose option has the given mark set, for example `{
 * gear: ['A'] }`.
 */
const valuesWith = (mark: keyof FilterOption, all: FilterUi[]) =>
  Object.fromEntries(
    all.map(filter => [
      filter.keyPath,
      optionsOf(filter)
        .filter(option => option[mark])
        .map(({ value }) => value),
    ]),
  );

test('offers the values of each field that has several', () => {
  const shape = start()();
  // Values come in order of first appearance: `M` from car a, `A` from b, `null` from d.
  expect(valuesWith('isVisible', shape.filters)).toEqual({
    gear: ['M', 'A', null],
    seats: [5, 4, '5'],
    electric: [false, true],
  });
  expect(shape.filters[0]).toMatchObject({ category: 'gear', isVisible: true, values: null });
  // Composing numbers the records; the cars above have no `sort_id`.
  expect(shape.items.all.map(item => item.sort_id)).toEqual([0, 1, 2, 3]);
  expect(shape).toMatchObject({ filtersIsVisible: true, numFiltersSelected: 0, segmentsIsActive: false });
  expect(ids(shape.items.filtered)).toBe('abcd');
});

// Columns are the name, the selections, the ids left, the count and the checked options. Fields
// combine with "and", values within a field with "or": gear A or M leaves a, b and c, and seats 5
// then leaves a and c, with three values counted. A test function counts as one. `radioValue`
// limits the checked option to `M`, yet both listed values still filter and count. A field without
// a filter narrows the list but adds nothing to the count.
test.each<[string, FilterSelection[], string, number, object]>([
  ['nothing', [], 'abcd', 0, {}],
  [
    'values of two fields',
    [
      { keyPath: 'gear', values: ['A', 'M'] },
      { keyPath: 'seats', values: [5] },
    ],
    'ac',
    3,
    { gear: ['M', 'A'], seats: [5] },
  ],
  ['false', [{ keyPath: 'electric', values: false }], 'acd', 1, { electric: [false] }],
  ['null in a list', [{ keyPath: 'gear', values: [null] }], 'd', 1, { gear: [null] }],
  ['an empty list', [{ keyPath: 'gear', values: [] }], 'abcd', 0, {}],
  ['no values', [{ keyPath: 'gear', values: null }], 'abcd', 0, {}],
  ['a test', [{ keyPath: 'seats', values: (n: unknown) => Number(n) > 4 }], 'acd', 1, { seats: [5, '5'] }],
  ['one of several', [{ keyPath: 'gear', values: ['A', 'M'], radioValue: 'M' }], 'abc', 2, { gear: ['M'] }],
  ['a field without a filter', [{ keyPath: 'id', values: ['b'] }], 'b', 0, {}],
])('previews and applies %s', (_, selections, left, count, checked) => {
  const dispatch = start();
  const before = dispatch();

  const previewed = dispatch(setNextFiltersUiByKey('cars', selections));
  const nextFilters = { filters: selections, filteredLength: left.length, numFiltersSelected: count };
  // A preview touches `nextFilters` alone; the list and the checked options stay as they were.
  expect(previewed).toEqual({ ...before, nextFilters });

  const applied = dispatch(choose(...selections));
  expect(ids(applied.items.filtered)).toBe(left);
  expect(applied).toMatchObject({ nextFilters: {}, numFiltersSelected: count });
  const none = { gear: [], seats: [], electric: [] };
  expect(valuesWith('checked', applied.filters)).toEqual({ ...none, ...checked });
  for (const { keyPath, values } of applied.filters) {
    // The selection is stored in the form it was given, be it a list, a single `false` or a
    // function; a filter not chosen has `null`.
    expect(values).toEqual(selections.find(each => each.keyPath === keyPath)?.values ?? null);
  }
  expect(dispatch(choose())).toEqual(before);
});

describe('segments', () => {
  // Segments add up: the first matches a and c, the second b and c, so together they give a, b and
  // c. The third matches nothing and is dropped from the shape.
  const segments = [
    { keyPath: 'seats', values: 5 },
    { keyPath: 'id', values: ['c', 'b'] },
    { keyPath: 'id', values: 'nobody' },
  ];

  test('are shown alone until they are switched off', () => {
    const dispatch = start(segments);
    const on = dispatch();
    expect([ids(on.items.segmented), ids(on.items.filtered)]).toEqual(['abc', 'abc']);
    expect(on).toMatchObject({ segments: segments.slice(0, 2), segmentsToggleIsVisible: true });
    // The `null` gear and the string `'5'` occur only in car d, which is outside the segments, so
    // they are not offered.
    expect(valuesWith('isVisible', on.filters)).toMatchObject({ gear: ['M', 'A'], seats: [5, 4] });

    const off = dispatch(toggle);
    expect([off.segmentsIsActive, ids(off.items.filtered)]).toEqual([false, 'abcd']);
    expect(valuesWith('isVisible', off.filters)).toMatchObject({ gear: ['M', 'A', null] });
    expect(dispatch(toggle)).toEqual(on);
  });

  test('leave choices in force, and count those that are still shown', () => {
    const dispatch = start([{ keyPath: 'gear', values: 'A' }]);
    const chosen = [
      { keyPath: 'seats', values: [5, '5'] },
      { keyPath: 'gear', values: ['A', null] },
    ];
    // The segment holds b and c. Once it is off, the choice is made from all cars: a fails on gear
    // and b on seats, which leaves c and d. All four chosen values count.
    const off = dispatch(toggle, choose(...chosen));
    expect([ids(off.items.filtered), off.numFiltersSelected, off.segmentsToggleIsVisible]).toEqual([
      'cd',
      4,
      true,
    ]);

    // Only one gear is left to choose from, and no car with "5" seats.
    const on = dispatch(toggle);
    // Just the number 5 still counts: `'5'` is no longer offered, and the gear filter is hidden as
    // a whole, so its two values drop out. Both choices still apply, though, and leave c.
    expect([ids(on.items.filtered), on.numFiltersSelected]).toEqual(['c', 1]);
    expect(on.filters.filter(({ isVisible }) => isVisible).map(({ keyPath }) => keyPath)).toEqual([
      'seats',
      'electric',
    ]);

    // Car a lies outside the segment, so the toggle is hidden; with c among the chosen cars above
    // it was visible.
    expect(dispatch(toggle, choose({ keyPath: 'id', values: ['a'] })).segmentsToggleIsVisible).toBe(false);
  });

  test('that match nothing leave all records', () => {
    const dispatch = start([{ keyPath: 'id', values: 'nobody' }]);
    const shape = dispatch();
    expect(shape).toMatchObject({ segments: [], segmentsIsActive: false, segmentsToggleIsVisible: false });
    // The segmented list is really empty here, so filtering has to start from all records while
    // segments are off.
    expect([ids(shape.items.segmented), ids(shape.items.filtered)]).toEqual(['', 'abcd']);
    expect(ids(dispatch(choose({ keyPath: 'gear', values: ['A'] })).items.filtered)).toBe('bc');
  });
});

// Type `a` occurs with sizes X and Y but is listed only under X, the size of its first record.
// Type `none` has no size and is left out. The `undefined` entry among the filters is skipped.
test('groups options, with names for both', () => {
  const items = [
    { type: 'a', size: 'X' },
    { type: 'b', size: 'Y' },
    { type: 'none' },
    { type: 'c', size: 'X' },
    { type: 'a', size: 'Y' },
  ];
  const store = makeStore();
  store.dispatch(
    composeFiltersUiShape({
      items,
      storeKey: 'grouped',
      filters: [undefined, { category: 'Types', keyPath: 'type', groupingPath: 'size' }],
      // Gets `keyPath` when it labels an option and `groupingPath` when it labels a group, hence
      // `type a` but `size X`.
      labelFn: (value, { keyPath, groupingPath }) => `${String(keyPath ?? groupingPath)} ${String(value)}`,
    }),
  );
  store.dispatch(setFiltersUiByKey('grouped', [{ keyPath: 'type', values: 'c' }]));
  const option = (value: string, checked = false) => ({
    label: `type ${value}`,
    value,
    isVisible: true,
    checked,
  });
  expect(readPlain(store.getState(), below(STATE.UI.FILTERS, 'grouped'))?.filters).toEqual([
    {
      category: 'Types',
      keyPath: 'type',
      isVisible: true,
      values: 'c',
      isGrouped: true,
      available: [
        { groupingValue: 'X', groupingLabel: 'size X', groupingAvailable: [option('a'), option('c', true)] },
        { groupingValue: 'Y', groupingLabel: 'size Y', groupingAvailable: [option('b')] },
      ],
    },
  ]);
});

test('sorts what is left, beside its own order', () => {
  const sorted = start()(
    choose({ keyPath: 'electric', values: [false] }),
    setSortFilteredItemsByValue('cars', 'id', true, undefined, 'by name'),
  );
  // Sorting fills `filtered_sorted` and leaves `filtered` in its original order.
  expect([ids(sorted.items.filtered), ids(sorted.items.filtered_sorted)]).toEqual(['acd', 'dca']);
  expect(sorted.sorting).toEqual({
    sortByKeyPath: 'id',
    isDesc: true,
    isNumber: false,
    inputValue: 'by name',
  });
});

test('keeps parts of a list by name', () => {
  const store = makeStore();
  // Each part is stored under list key, field and its own name. Matching is strict: `[4, '5']`
  // finds b and d, but not a or c, whose seats are the number 5.
  const parts = [
    { oKeyPath: 'gear', value: 'A', storeKey: 'automatic' },
    { oKeyPath: 'seats', value: [4, '5'], storeKey: 'odd' },
  ];
  store.dispatch(saveFilteredArrays(cars, 'cars', parts));
  expect(readPlain(store.getState(), STATE.DATA.FILTERS)).toEqual({
    cars: { gear: { automatic: [cars[1], cars[2]] }, seats: { odd: [cars[1], cars[3]] } },
  });
});

test('changes nothing without a list', () => {
  const store = makeStore();
  const before = store.getState();
  for (const action of [
    choose({ keyPath: 'gear', values: ['A'] }),
    setNextFiltersUiByKey('cars', []),
    toggle,
    setSortFilteredItemsByValue('cars', 'id'),
    saveFilteredArrays([], 'cars', [{ oKeyPath: 'gear', value: 'A', storeKey: 'x' }]),
    saveFilteredArrays(cars, '', [{ oKeyPath: 'gear', value: 'A', storeKey: 'x' }]),
    saveFilteredArrays(cars, 'cars'),
  ]) {
    store.dispatch(action);
  }
  // `toBe` demands the same state object, not just an equal one. The actions cover a list never
  // composed, empty items, an empty store key and missing parts.
  expect(store.getState()).toBe(before);
});
