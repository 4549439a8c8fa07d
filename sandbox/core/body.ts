import type { ServiceMessage } from '../../src/client-library/records';
import { HttpError, Refusal, refusal } from './call';

/**
 * Reads what the app sent. A call names the members it needs and how each is read:
 *
 *   const { username, phones } = read(body, { username: text, phones: optional(list(text)) });
 *
 * Whatever breaks a rule is refused with a message that names the member: "driver_info.last_name is missing".
 */

/** Makes a value of a known type from a loose one, or refuses it under its name. */
export type Reader<T> = (value: unknown, name: string) => T;

type Members = Record<string, Reader<unknown>>;
type Values<M extends Members> = { [Name in keyof M]: ReturnType<M[Name]> };

/** Reads a body or a query. One that is no record at all comes from a broken client, and is no matter of rules. */
export function read<M extends Members>(body: unknown, members: M): Values<M> {
  if (!isRecord(body)) throw new HttpError(400, 'The body is not a record.');
  return readMembers(body, members, '');
}

/** Any text but an empty one. */
export const text: Reader<string> = (value, name) => {
  if (value === '') throw missing(name);
  return typeof value === 'string' ? value : wrong(value, name, 'a text');
};

export const flag: Reader<boolean> = (value, name) =>
  typeof value === 'boolean' ? value : wrong(value, name, 'true or false');

/** A number of things: 0, 1, 2... */
export const count: Reader<number> = (value, name) =>
  typeof value === 'number' && Number.isInteger(value) && value >= 0 ? value : wrong(value, name, 'a number');

/** The same in a query, where all values are texts. */
export const countInQuery: Reader<number> = (value, name) => count(Number(value), name);

/** "2025-06-10" */
export const date: Reader<string> = (value, name) =>
  isCalendarTime(value, 10) ? value : wrong(value, name, 'a date like 2025-06-10');

/** A branch's wall clock, "2025-06-10T09:00". */
export const time: Reader<string> = (value, name) =>
  isCalendarTime(value, 16) ? value : wrong(value, name, 'a time like 2025-06-10T09:00');

/** A record whose members the reader doesn't know. */
export const anyRecord: Reader<Record<string, unknown>> = (value, name) =>
  isRecord(value) ? value : wrong(value, name, 'a record');

export function oneOf<const T extends string>(...choices: T[]): Reader<T> {
  return (value, name) =>
    choices.find(choice => choice === value) ?? wrong(value, name, `one of ${choices.join(', ')}`);
}

export function list<T>(item: Reader<T>): Reader<T[]> {
  return (value, name) =>
    Array.isArray(value)
      ? value.map((entry, index) => item(entry, `${name}[${index}]`))
      : wrong(value, name, 'a list');
}

export function record<M extends Members>(members: M): Reader<Values<M>> {
  return (value, name) => readMembers(anyRecord(value, name), members, `${name}.`);
}

/** Takes null and an empty text for absent, as forms send them for fields that were left out. */
export function optional<T>(reader: Reader<T>): Reader<T | undefined> {
  return (value, name) => (value == null || value === '' ? undefined : reader(value, name));
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Refuses with all that is wrong, so that nobody has to find out one by one. */
function readMembers<M extends Members>(from: Record<string, unknown>, members: M, path: string): Values<M> {
  const faults: ServiceMessage[] = [];
  const values = Object.entries(members).map(([name, reader]) => {
    try {
      return [name, reader(from[name], path + name)];
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      faults.push(...error.messages);
      return [name, undefined];
    }
  });
  if (faults.length > 0) throw new Refusal(faults);
  return Object.fromEntries(values) as Values<M>;
}

function isCalendarTime(value: unknown, length: 10 | 16): value is string {
  if (typeof value !== 'string' || value.length !== length) return false;
  const instant = new Date(length === 10 ? value : `${value}Z`);
  // The 30th of February would become a day in March.
  return !Number.isNaN(instant.getTime()) && instant.toISOString().startsWith(value);
}

function wrong(value: unknown, name: string, expected: string): never {
  throw value == null ? missing(name) : refusal('SANDBOX_REFUSED', `${name} is not ${expected}`);
}

function missing(name: string): Refusal {
  return refusal('SANDBOX_REFUSED', `${name} is missing`);
}
