import { batchActions } from '../store/batch-actions';
import type { KeyPath } from '../store/key-path';
import type { Thunk } from '../store/types';
import { setNuviState } from './nuvi-state';
import type { HeldAt, Slice } from './slice';
import { makeSlice, write } from './slice';

type Fields = Record<string, KeyPath>;

/** What the fields at these paths hold. Cleared ones are null. */
export type FormOf<Paths> = { [Name in keyof Paths]?: HeldAt<Paths[Name]> | null };

/**
 * A slice whose members are single fields. Writing it whole skips empty ones, unless `setWhole` does something else;
 * clearing leaves null.
 */
export function makeForm<Paths extends Fields>(
  paths: Paths,
  setWhole: (form: FormOf<Paths>) => Thunk<unknown> = form => setGiven(paths, form),
): Slice<FormOf<Paths>, Required<FormOf<Paths>>> {
  const rows = Object.entries(paths).map(([name, path]) => [
    name,
    {
      set: (value: unknown) => write(setNuviState(path, value)),
      unset: () => write(setNuviState(path, null)),
    },
  ]);
  return makeSlice<FormOf<Paths>, Required<FormOf<Paths>>>({
    setWhole: (form = {}) => setWhole(form),
    clearWhole: () => fillForm(paths, {}),
    members: Object.fromEntries(rows),
    isSilent: true,
  });
}

/** Writes every field: null where the form has none, so that nothing of an earlier one stays. */
export function fillForm<Paths extends Fields>(paths: Paths, form: FormOf<Paths>): Thunk {
  return write(...Object.entries(paths).map(([name, path]) => setNuviState(path, form[name] ?? null)));
}

function setGiven<Paths extends Fields>(paths: Paths, form: FormOf<Paths>): Thunk<unknown> {
  const given = Object.entries(form).filter(([name, value]) => Object.hasOwn(paths, name) && value);
  const actions = given.map(([name, value]) => setNuviState<unknown>(paths[name] ?? [], value));
  return dispatch => dispatch(batchActions(...actions));
}
