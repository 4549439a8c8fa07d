/*
 * Checks at which path an answer is written into the stored list, and which path is given for
 * deleting. Each case builds a fresh state, with the list under `answers` or with no list there,
 * and compares what the two functions give back.
 */
import { Map } from 'immutable';
import { casteImmutable } from '../store/caste-immutable';
import type { KeyPath } from '../store/key-path';
import type { ContractAnswer } from '../records';
import { getAdditionalInfoSetOpts, getAdditionalInfoUnsetPath } from './additional-information';

const basePath: KeyPath<ContractAnswer[]> = ['answers'];
const two = [
  { id: 'a', value: '1' },
  { id: 'b', value: '2' },
];
const stateOf = (answers?: ContractAnswer[]) => Map({ answers: casteImmutable(answers) });

test('writes an answer to its place, or behind the others', () => {
  const set = (id: string, answers?: ContractAnswer[]) =>
    getAdditionalInfoSetOpts({ info: { id, value: 'new' }, state: stateOf(answers), basePath });
  expect(set('b', two)).toEqual({ path: ['answers', '1'], value: { id: 'b', value: 'new' } });
  // The two answers hold the places 0 and 1, so an unknown id gets the size of the list, 2.
  expect(set('c', two).path).toEqual(['answers', '2']);
  expect(set('c')).toEqual({ path: ['answers'], value: [{ id: 'c', value: 'new' }] });

  // The tree takes the place as a text.
  const { path, value } = set('c', two);
  expect(stateOf(two).setIn(path, value).getIn(['answers', 2])).toBe(value);
});

test('deletes an answer, all of them, or nothing', () => {
  const unset = (id?: string, answers?: ContractAnswer[]) =>
    getAdditionalInfoUnsetPath({ id, state: stateOf(answers), basePath });
  expect(unset('b', two)).toEqual(['answers', '1']);
  // An empty id counts as no id, so the path of the whole list comes back.
  expect(unset('', two)).toEqual(['answers']);
  expect(unset('c', two)).toBeUndefined();
  expect(unset('c')).toBeUndefined();
});
