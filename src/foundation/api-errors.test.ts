/*
 * Pins down which answers count as failures, how the messages of a failure get the name of their
 * call, and what the JSON helpers return when they cannot convert a value.
 */
import { getRequestError, hasRequestError, isApiError } from './api-errors';
import { safeJSONParse, safeStringify } from './json';

const message = (priority: 'ERROR' | 'WARN') => ({ code: 'A', message: 'No', priority });
const allowing = { opts: { allowWarnPriorityErrors: true } };

test.each([
  ['warnings', [message('WARN')], undefined, true],
  ['allowed warnings', [message('WARN')], allowing, false],
  ['an error among allowed warnings', [message('WARN'), message('ERROR')], allowing, true],
  ['no messages', [], undefined, false],
])('An answer with %s', (_, messages, request, isFailure) => {
  expect(hasRequestError({ messages }, request)).toBe(isFailure);
});

test('What is no answer at all is no refusal and no error of the server', () => {
  for (const value of [null, undefined, 'text', 7, [], { messages: 'none' }]) {
    expect(hasRequestError(value)).toBe(false);
    expect(isApiError(value)).toBe(false);
  }
  // Only the presence of both keys counts: an empty code and an undefined message still make an
  // error.
  expect(isApiError({ code: '', message: undefined })).toBe(true);
});

test('Each message of a failure gets the name of its call', () => {
  const failure = { messages: [message('ERROR')], fetchingKey: 'profile' };
  expect(getRequestError(failure).messages).toEqual([{ ...message('ERROR'), fetchingKey: 'profile' }]);
  // The names go onto copies, so the failure that was passed in keeps its messages as they were.
  expect(failure.messages).toEqual([message('ERROR')]);
});

test('Values without a JSON text, and texts that are no JSON, give the fallback', () => {
  const circle: { self?: object } = {};
  // An object that contains itself makes `JSON.stringify` throw.
  circle.self = circle;
  expect([safeStringify(circle), safeStringify(undefined, '-'), safeStringify({ a: 1 })]).toEqual([
    '',
    '-',
    '{"a":1}',
  ]);
  expect([safeJSONParse('{"a":'), safeJSONParse('', null), safeJSONParse('[1]')]).toEqual([{}, null, [1]]);
});
