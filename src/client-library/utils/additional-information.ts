// Filled next.
import type { ContractAnswer } from '../records';
import type { KeyPath } from '../store/key-path';
import type { State } from '../store/state';

// Answers to a company's questions are kept in a list, one for each id.

/** Where to write an answer, and what: in place of the one with its id, behind the last, or as a new list. */
export function getAdditionalInfoSetOpts(source: {
  info: ContractAnswer;
  state: State;
  basePath: KeyPath<ContractAnswer[]>;
}): { path: KeyPath; value: unknown };
export function getAdditionalInfoSetOpts(): { path: KeyPath; value: unknown } {
  return { path: [], value: undefined };
}

/** What to delete: one answer, or the whole list without an id. Nothing when no answer has the id. */
export function getAdditionalInfoUnsetPath(source: {
  id?: string;
  state: State;
  basePath: KeyPath<ContractAnswer[]>;
}): KeyPath | undefined;
export function getAdditionalInfoUnsetPath(): KeyPath | undefined {
  return undefined;
}
