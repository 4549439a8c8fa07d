import type { Reader } from '../core/body';
import { oneOf, record, text } from '../core/body';

/** The proof that no robot asks, made for one kind of call. */
export function verificationFor(process: string): Reader<unknown> {
  return record({ token: text, key: text, process: oneOf(process) });
}
