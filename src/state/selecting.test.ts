/*
 * Checks what selectors promise to screens: the same object for as long as what they read is
 * unchanged, and a steady empty value for what is absent. Selectors remember their last result, so
 * a test holds on to the one it made and calls it again on another tree. Here `toBe` compares
 * identity and `toEqual` contents.
 */
import { Map } from 'immutable';
import type { State } from '@/client-library';
import { casteImmutable } from '@/client-library/store/caste-immutable';
import { remove, set } from './create-slice';
import {
  createRecordSelector,
  filledAt,
  keptListAt,
  key,
  listAt,
  plainAt,
  recordAt,
  valueAt,
} from './selecting';

const filter = key('app.locationFilter');
/**
 * `source` is stored as null, while `enrollment` and `missingExtras` are not stored at all; the
 * tests below depend on that difference.
 */
const state: State = casteImmutable({
  app: { locationFilter: { pickupDate: '2025-01-05' }, navigation: { source: null }, modal: '' },
});

test('A record stays the same object until something in it changes', () => {
  const select = recordAt(filter);
  const before = select(state);
  expect(before).toEqual({ pickupDate: '2025-01-05' });
  // The tree is a new one, but the record at the filter's path is not, so the earlier copy is
  // handed out again.
  expect(select(set(key('app.modal'))(state, 'signOut'))).toBe(before);
  expect(select(set(key('app.locationFilter.pickupDate'))(state, ''))).toEqual({ pickupDate: '' });
});

test('What is absent gives the same empty value each time', () => {
  const [record, list] = [recordAt(key('app.enrollment')), listAt(key('app.missingExtras'))];
  expect([record(state), list(state), plainAt(filter)(Map())]).toEqual([{}, [], undefined]);
  // Two different trees give one shared object; a fresh `{}` for each read would fail here.
  expect(record(state)).toBe(record(Map()));
  expect(list(state)).toBe(list(Map()));
});

test('A record stays the same object when others leave its list', () => {
  const select = keptListAt(key('app.missingExtras'));
  const tree: State = casteImmutable({ app: { missingExtras: [{ code: 'GPS' }, { code: 'CST' }] } });
  const [, seat] = select(tree);
  // CST moves from place 1 to place 0. Copies are kept by stored record, not by place, so its
  // first copy returns, where listAt would copy the list anew.
  const [left, ...more] = select(tree.removeIn(['app', 'missingExtras', 0]));
  expect([seat, more]).toEqual([{ code: 'CST' }, []]);
  expect(left).toBe(seat);
});

test('A fallback is for a missing key, not for a stored null', () => {
  const source = valueAt(key('app.navigation.source'), 'lookup');
  expect(source(state)).toBe(null);
  expect(source(Map())).toBe('lookup');
  expect(filledAt(key('app.navigation.source'), 'lookup')(state)).toBe('lookup');
});

test('A number leads to a place in a list, and to a record under that number', () => {
  const hours = { '2025-01-05': {} };
  const tree: State = casteImmutable({
    app: { missingExtras: [{ code: 'GPS' }, { code: 'CST' }] },
    nuvi: { solr: { hours: { 1018534: hours } } },
  });
  // Places count from 0, so 1 is the second item. In the next path the digits are a record's key
  // instead.
  expect(valueAt(key('app.missingExtras.1.code'))(tree)).toBe('CST');
  expect(recordAt(key('nuvi.solr.hours.1018534'))(tree)).toEqual(hours);
});

test('A record of several values stays the same object until one of them changes', () => {
  const select = createRecordSelector({ modal: valueAt(key('app.modal')), filter: recordAt(filter) });
  const before = select(state);
  expect(before).toEqual({ modal: '', filter: { pickupDate: '2025-01-05' } });
  // `location` is not among the members, and both of them give the values they gave before, so no
  // new record is made.
  expect(select(set(key('app.location'))(state, 'York'))).toBe(before);
  expect(select(set(key('app.modal'))(state, 'signOut'))).toMatchObject({ modal: 'signOut' });
});

test('Storing what is there already, or removing what is not, leaves the tree the very same object', () => {
  // The object passed in is a new one with equal contents, so `set` cannot go by identity alone.
  expect(set(filter)(state, { pickupDate: '2025-01-05' } as never)).toBe(state);
  expect(remove(key('app.reservation.cidAuthPin'))(state)).toBe(state);
});
