import { NUVI } from '../constants';
import type { DeleteStateAction, SetStateAction } from '../store/actions';
import type { KeyPath } from '../store/key-path';

/** What may stand at a path: its record, or a cleared one. */
type Writable<T> = unknown extends T ? unknown : T | Record<string, never> | null | undefined;

/** Puts a value into the state tree, whatever stood there. Records and lists become persistent ones. */
export function setNuviState<T>(path: KeyPath<T>, value?: Writable<NoInfer<T>>): SetStateAction {
  return { type: NUVI.SET_NUVI_STATE, path, value };
}

export function deleteNuviState(path: KeyPath): DeleteStateAction {
  return { type: NUVI.DELETE_NUVI_STATE, path };
}
