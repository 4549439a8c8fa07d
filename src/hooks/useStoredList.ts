import { isRecord } from '@/foundation/json';
import { readStoredJson } from '@/foundation/storage';
import { isArray } from '@/foundation/values';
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

/** What an older version or a cut-off write left behind is passed over. */
function readList<Item extends { id: string }>(key: string, text: string): Item[] {
  const isItem = (value: unknown): value is Item => isRecord(value) && typeof value.id === 'string';
  return (readStoredJson(key, text, isArray) ?? []).filter(isItem);
}
