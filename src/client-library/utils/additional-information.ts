import type { ContractAnswer } from '../records';
import type { KeyPath } from '../store/key-path';
import { below } from '../store/key-path';
import type { State } from '../store/state';
import { readStored } from '../store/state';

// Answers to a company's questions are kept in a list, one for each id.

/** Where to write an answer, and what: in place of the one with its id, behind the last, or as a new list. */
export function getAdditionalInfoSetOpts({
  info,
  state,
  basePath,
}: {
  info: ContractAnswer;
  state: State;
  basePath: KeyPath<ContractAnswer[]>;
}): { path: KeyPath; value: unknown } {
  const answers = readStored(state, basePath);
  if (!answers) return { path: basePath, value: [info] };
  const index = answers.findIndex(answer => answer.get('id') === info.id);
  return { path: below(basePath, `${index < 0 ? answers.size : index}`), value: info };
}

/** What to delete: one answer, or the whole list without an id. Nothing when no answer has the id. */
export function getAdditionalInfoUnsetPath({
  id,
  state,
  basePath,
}: {
  id?: string;
  state: State;
  basePath: KeyPath<ContractAnswer[]>;
}): KeyPath | undefined {
  if (!id) return basePath;
  const index = readStored(state, basePath)?.findIndex(answer => answer.get('id') === id) ?? -1;
  return index < 0 ? undefined : below(basePath, `${index}`);
}
