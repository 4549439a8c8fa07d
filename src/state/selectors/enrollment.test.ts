/*
 * Checks that refusals are read by the path of their call and cut down to code and message, with
 * an empty list for a call without any.
 */
import { fromJS, List } from 'immutable';

import type { State } from '@/client-library';
import { selectCloneProfileMessage, selectCreateProfileMessage } from './enrollment';

it('gives what the server said to each way of joining, or nothing', () => {
  const messages = List([{ code: 'RNTR00111', message: 'Bad post code', priority: 'ERROR' }]);
  const state = (fromJS({ nuvi: {} }) as State).setIn(
    ['nuvi', 'messages', 'tovo_services', 'profile/createProfile'],
    messages,
  );
  expect(selectCreateProfileMessage(state)).toEqual([{ code: 'RNTR00111', message: 'Bad post code' }]);
  // An unrelated change must give the same array again.
  expect(selectCreateProfileMessage(state)).toBe(selectCreateProfileMessage(state.set('other', 1)));
  expect(selectCloneProfileMessage(state)).toEqual([]);
});
