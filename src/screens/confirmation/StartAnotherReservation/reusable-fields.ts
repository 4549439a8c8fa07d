/*
 * Reads the list of reusable parts and keeps the ticks on it consistent. Reading puts known ids
 * into a fixed order and drops the rest. A press then goes through toggleField, which returns a
 * new selection and leaves the given one untouched: ticking adds what the field needs, unticking
 * removes what needs it. Both end in a check whether the box for everything should be ticked.
 */
import { isRecord, safeJSONParse } from '@/foundation/json';
import type { TextKey } from '@/localization';

/** Ticks all others. */
export const ROOT_FIELD_ID = 'all_reservation_information';

/** What can be taken over, in the order in which it is shown. */
const labels = {
  [ROOT_FIELD_ID]: 'start_another_res_all_reservation_info_cta',
  contact_details: 'start_another_res_name_cta',
  pickup_return_location: 'start_another_res_pickup_return_locations_cta',
  vehicle_filter: 'start_another_res_vehicle_class_filter_cta',
  dates_times: 'start_another_res_dates_times_cta',
  vehicle_class: 'start_another_res_vehicle_class_cta',
  promotion_code: 'start_another_res_promotion_code_cta',
  corporate_account: 'start_another_res_cid_cta',
  additional_information: 'start_another_res_additional_info_cta',
  billing_number: 'start_another_res_billing_number_cta',
  collection: 'start_another_res_collection_cta',
  delivery: 'start_another_res_delivery_cta',
} as const satisfies Record<string, TextKey>;

/**
 * Follows the keys of the labels, so a new entry there extends the type, the reading and the order
 * at once.
 */
export type FieldId = keyof typeof labels;

/** What makes no sense without something else. */
const needs: Partial<Record<FieldId, readonly FieldId[]>> = {
  vehicle_class: ['dates_times', 'pickup_return_location'],
  collection: ['dates_times', 'pickup_return_location', 'vehicle_class'],
  delivery: ['dates_times', 'pickup_return_location', 'vehicle_class'],
};

export interface ReusableField {
  id: FieldId;
  label: TextKey;
  /**
   * Empty when the field has no known items, never missing.
   */
  items: ReusableField[];
}

/** Reads what the server offers. What the app doesn't know, it can't take over. */
export const readFields = (eligibleFields = '[]'): ReusableField[] => toFields(safeJSONParse(eligibleFields));

function toFields(list: unknown): ReusableField[] {
  const entries = Array.isArray(list) ? list.filter(isRecord) : [];
  // Walking the known ids rather than the entries gives the fixed order, and takes the first entry
  // when an id comes twice. Items that are missing or no list become an empty list.
  return allIds.flatMap(id => {
    const entry = entries.find(offered => offered.id === id);
    return entry ? [{ id, label: labels[id], items: toFields(entry.items) }] : [];
  });
}

const allIds = Object.keys(labels) as FieldId[];

const withItems = ({ id, items }: ReusableField): FieldId[] => [id, ...items.map(item => item.id)];
const neededFor = (id: FieldId): readonly FieldId[] => needs[id] ?? [];
/**
 * Looks one step far only. This suffices because the table spells out whole chains: delivery lists
 * vehicle_class and also what vehicle_class needs. A new entry must do the same.
 */
const doesNeed = (ids: readonly FieldId[]) => (id: FieldId) =>
  neededFor(id).some(needed => ids.includes(needed));

/** Ticks a field or, when it is ticked, takes the tick away; along with all that hangs on it. */
export const toggleField = (
  fields: readonly ReusableField[],
  selected: readonly FieldId[],
  id: FieldId,
): FieldId[] => (selected.includes(id) ? untick : tick)(fields, selected, id);

function tick(fields: readonly ReusableField[], selected: readonly FieldId[], id: FieldId): FieldId[] {
  // The set drops ids that were ticked before and come again with the whole list.
  if (id === ROOT_FIELD_ID) return [...new Set([...selected, ...fields.flatMap(withItems)])];

  const ticked = new Set(selected);
  const add = (added: FieldId) => {
    ticked.add(added);
    for (const needed of neededFor(added)) {
      // A needed field that is ticked already is left as it is, so items unticked under it stay
      // unticked.
      if (ticked.has(needed)) continue;
      const field = fields.find(offered => offered.id === needed);
      for (const one of field ? withItems(field) : [needed]) ticked.add(one);
    }
  };
  add(id);
  // An item brings its field but not its siblings: delivery ticks corporate_account and leaves
  // billing_number alone.
  const parent = findParent(fields, id);
  if (parent) ticked.add(parent.id);
  // Items go through add as well, so their own needs are met: ticking corporate_account with
  // delivery below it also brings the class, times and branches.
  fields.find(field => field.id === id)?.items.forEach(item => add(item.id));
  return withRoot(fields, [...ticked]);
}

export function untick(
  fields: readonly ReusableField[],
  selected: readonly FieldId[],
  id: FieldId,
): FieldId[] {
  if (id === ROOT_FIELD_ID) return [];

  const field = fields.find(offered => offered.id === id);
  // The box for everything goes first and comes back in withRoot if all fields are still ticked,
  // as when only an item was taken away.
  const gone: FieldId[] = [ROOT_FIELD_ID, ...(field ? withItems(field) : [id])];
  const parent = findParent(fields, id);
  // True when no item of the field would stay ticked; the field then goes too.
  const isLastItem = parent?.items.every(item => gone.includes(item.id) || !selected.includes(item.id));
  if (parent && isLastItem) gone.push(parent.id);
  // A field that leaves with its last item counts as gone here. Unticking vehicle_filter as the
  // only item removes pickup_return_location, and with it vehicle_class, while dates_times stays.
  const doesNeedGone = doesNeed(isLastItem && parent ? [id, parent.id] : [id]);
  return withRoot(
    fields,
    selected.filter(one => !gone.includes(one) && !doesNeedGone(one)),
  );
}

const findParent = (fields: readonly ReusableField[], id: FieldId) =>
  fields.find(({ items }) => items.some(item => item.id === id));

/** The box for everything follows those below it. */
function withRoot(fields: readonly ReusableField[], selected: FieldId[]): FieldId[] {
  // Only fields are counted, not their items, and the box itself is skipped, or it could never
  // become ticked by the others.
  const isAll = fields.every(({ id }) => id === ROOT_FIELD_ID || selected.includes(id));
  return isAll && !selected.includes(ROOT_FIELD_ID) ? [...selected, ROOT_FIELD_ID] : selected;
}
