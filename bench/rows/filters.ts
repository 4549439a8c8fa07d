/*
 * Measures the preview of a choice of filters, as a dispatch on a store without any screen. The
 * shape of the eight filters is composed once, before the measuring, and under the key 'classes',
 * which each preview then names again.
 */
import { composeFiltersUiShape, setNextFiltersUiByKey } from '../../src/client-library/actions/filters';
import { makeStore } from '../../src/client-library/store/make-store';
import { get } from '../../src/client-library/utils/records';
import { inSessionParses } from '../measure';
import type { Row } from '../row';
import { largeSession } from '../session';

export const rows: Row[] = [
  { name: 'a preview of 8 filters, 300 classes', unit: 'SP', goal: 1, measure: previewFilters },
];

const FIELDS = [
  'filters.TRANSMISSION.filter_code',
  'filters.PASSENGERS.filter_code',
  'filters.CLASS.filter_code',
  'filters.FUEL.filter_code',
  'mileage_info.unlimited_mileage',
  'status',
  'people_capacity',
  'code',
];

function previewFilters(): Promise<number> {
  const offered = largeSession().prax.reservation?.car_classes ?? [];
  // The index wraps around, so a few offered classes are repeated until there are 300. Each is a
  // copy at the top level only. With no classes on offer the items would be empty objects.
  const items = Array.from({ length: 300 }, (_, index) => ({ ...offered[index % offered.length] }));
  const store = makeStore();
  const filters = FIELDS.map(keyPath => ({ category: keyPath, keyPath }));
  store.dispatch(composeFiltersUiShape({ items, storeKey: 'classes', filters }));

  // With every value chosen no class drops out early, which is the most work. The order changes, since the same preview
  // again would be no change.
  const all = FIELDS.map(keyPath => ({
    keyPath,
    values: [...new Set(items.map(item => get(item, keyPath)))],
  }));
  const choices = [all, all.toReversed()];
  let turn = 0;
  return inSessionParses(() => {
    // Goes 1, 0, 1 and so on, so the reversed order comes first.
    turn = 1 - turn;
    store.dispatch(setNextFiltersUiByKey('classes', choices[turn]));
  });
}
