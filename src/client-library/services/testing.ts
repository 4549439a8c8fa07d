import type { Service } from '../request/types';

/** Every entry of a service table and of the tables inside it. */
export function entriesOf(table: object): Service<unknown, unknown>[] {
  return Object.values(table).flatMap(member => (typeof member === 'function' ? member : entriesOf(member)));
}
