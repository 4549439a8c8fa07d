/*
 * Checks how the offered list is read and how presses on the boxes change the selection. One offer
 * serves every case, and each case replays its presses from an empty selection and compares the
 * ticks that remain.
 */
import { readFields, toggleField, type FieldId } from './reusable-fields';

/**
 * Deliberately out of order, with an unknown id both among the fields and among the items, so that
 * reading must sort and drop.
 */
const fields = readFields(
  JSON.stringify([
    { id: 'corporate_account', items: [{ id: 'delivery' }, { id: 'made_up' }, { id: 'billing_number' }] },
    { id: 'made_up' },
    { id: 'vehicle_class' },
    { id: 'dates_times' },
    { id: 'pickup_return_location', items: [{ id: 'vehicle_filter' }] },
    { id: 'all_reservation_information' },
  ]),
);
const all = [
  'all_reservation_information',
  'pickup_return_location',
  'vehicle_filter',
  'dates_times',
  'vehicle_class',
  'corporate_account',
  'billing_number',
  'delivery',
];
/**
 * Feeds each press the result of the one before, so naming an id twice ticks and then unticks it.
 */
const press = (...ids: FieldId[]) =>
  ids.reduce<FieldId[]>((selected, id) => toggleField(fields, selected, id), []);

test('what the app knows is offered in its own order, and nothing when the list is broken', () => {
  expect(fields.flatMap(({ id, items }) => [id, ...items.map(item => item.id)])).toEqual(all);
  // Broken text, values that are no list, a list without records and no value at all must each end
  // in an empty list.
  for (const broken of ['[{"id"', '{}', 'null', '[null, 7]', undefined])
    expect(readFields(broken)).toEqual([]);
});

/**
 * The filter is here because a needed field that gets ticked brings its items.
 */
const classWithAll = ['vehicle_class', 'dates_times', 'pickup_return_location', 'vehicle_filter'];

test.each<[string, FieldId[], string[]]>([
  ['the class needs its times and branches', ['vehicle_class'], classWithAll],
  ['without the times there is no class', ['vehicle_class', 'dates_times'], classWithAll.slice(2)],
  ['the delivery needs its account, too', ['delivery'], all.filter(id => id !== 'billing_number')],
  ['an item brings its field', ['vehicle_filter'], ['vehicle_filter', 'pickup_return_location']],
  ['the last item takes its field along', ['vehicle_filter', 'vehicle_filter'], []],
  ['and what needs that field', ['vehicle_class', 'vehicle_filter'], ['dates_times']],
  ['one box ticks everything', ['all_reservation_information'], all],
  ['and unticks it', ['all_reservation_information', 'all_reservation_information'], []],
  ['it is ticked once all others are', ['vehicle_class', 'corporate_account'], all],
  [
    'and stays while only an item is missing',
    ['all_reservation_information', 'billing_number'],
    all.filter(id => id !== 'billing_number'),
  ],
])('%s', (_, presses, ticked) => {
  // Both sides are sorted, since only which boxes are ticked matters, not the order of ticking.
  expect(press(...presses).toSorted()).toEqual(ticked.toSorted());
});
