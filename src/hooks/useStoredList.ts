import { dropNulls } from '@/client-library/request/drop-nulls';
import { readClock } from '@/foundation/dates';
import { isRecord } from '@/foundation/json';
import { readStoredJson } from '@/foundation/storage';
import { isArray } from '@/foundation/values';
import { SearchActivityType } from './search-activity';
import { useStorage } from './useStorage';

type Change<Item> = (stored: Item[]) => readonly Item[];

/**
 * A list of branches that the phone remembers, and how to change it. Each change starts from what is stored at that
 * moment, so that two in a row don't undo each other.
 */
export function useStoredList<Item extends { id: string }>(
  key: string,
): [list: Item[], change: (change: Change<Item>) => void] {
  const [text, setText] = useStorage(key, '[]');
  return [
    readList<Item>(key, text),
    change => setText(stored => JSON.stringify(change(readList(key, stored)))),
  ];
}

/** For `filter`: all but the entries with one of these ids. */
export const isNoneOf =
  (...ids: readonly string[]) =>
  ({ id }: { id: string }): boolean =>
    !ids.includes(id);

/**
 * What an older version or a cut-off write left behind is passed over: one wrong entry would end each page with a list.
 */
function readList<Item extends { id: string }>(key: string, text: string): Item[] {
  const isItem = (value: unknown): value is Item =>
    isBranch(value) &&
    [value.id, value.name].every(isText) &&
    isMissingOr(isText, value.sectionTitle) &&
    isMissingOr(isKind, value.searchActivityType) &&
    [value.pickupDate, value.returnDate].every(date => isMissingOr(isDate, date)) &&
    isMissingOr(isBranch, value.returnLocation);
  return (dropNulls(readStoredJson(key, text, isArray)) ?? []).filter(isItem);
}

const isBranch = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) &&
  areTexts(value, ['id', 'name', 'brand', 'location_type', 'airport_code']) &&
  isMissingOr(isAddress, value.address) &&
  isMissingOr(isPosition, value.gps);

const isAddress = (value: unknown): boolean =>
  isRecord(value) &&
  areTexts(value, ['city', 'country_subdivision_code', 'postal', 'country_code']) &&
  isMissingOr(lines => isArray(lines) && lines.every(isText), value.street_addresses);

const isPosition = (value: unknown): boolean =>
  isRecord(value) && [value.latitude, value.longitude].every(Number.isFinite);

const isText = (value: unknown): value is string => typeof value === 'string';
const isKind = (value: unknown): boolean => isText(value) && Object.hasOwn(SearchActivityType, value);
const isDate = (value: unknown): boolean =>
  value === '' || (isText(value) && readClock(value, 'YYYY-MM-DD').isValid());

const isMissingOr = (isRight: (value: unknown) => boolean, value: unknown): boolean =>
  value === undefined || isRight(value);

const areTexts = (record: Record<string, unknown>, names: readonly string[]): boolean =>
  names.every(name => isMissingOr(isText, record[name]));
