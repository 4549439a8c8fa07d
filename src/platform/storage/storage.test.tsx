/*
 * Checks the typed store and its React hook through `openStore`, as the app uses them. One store
 * named "test" serves all tests and is emptied before each, while "other" is not, so its values
 * stay.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createMMKV } from 'react-native-mmkv';
import { openStore, useStoredString } from './index';

const store = openStore('test');

beforeEach(() => store.clear());

test('gives back each kind of value, and null for what is missing or of another kind', () => {
  store.setString('text', 'a "b"');
  store.setBoolean('no', false);
  store.setArray('list', [1, { a: null }]);
  store.setString('broken list', '[1, 2');

  expect(store.getString('text')).toBe('a "b"');
  expect(store.getBoolean('no')).toBe(false);
  expect(store.getArray('list')).toEqual([1, { a: null }]);

  // "text" is no valid JSON and "list" is valid but no boolean; both ways end in null. The same
  // holds below for "broken list", which fails to parse, and "no", which parses to false.
  for (const key of ['missing', 'text', 'list']) expect(store.getBoolean(key)).toBeNull();
  for (const key of ['missing', 'text', 'no', 'broken list']) expect(store.getArray(key)).toBeNull();
  store.remove('text');
  expect(store.getString('text')).toBeNull();
});

test('reads texts that something else wrote into the same store', () => {
  // Works because strings are stored bare: with JSON quotes around them, a text written from
  // outside would not read back the same.
  createMMKV({ id: 'test' }).set('NOTICE', 'pickup_123');
  expect(store.getString('NOTICE')).toBe('pickup_123');
});

test('keeps stores apart, but shares one among all who open it', () => {
  const changes: (string | null)[] = [];
  const stop = openStore('test').onChange(key => changes.push(key));

  openStore('other').setString('a', 'theirs');
  expect(store.getString('a')).toBeNull();

  store.setBoolean('a', true);
  store.remove('a');
  store.clear();
  stop();
  store.setString('a', 'unheard');
  // Setting and removing each tell the key, clearing tells null, and the write after `stop` is
  // missing.
  expect(changes).toEqual(['a', 'a', null]);
  expect(openStore('other').getString('a')).toBe('theirs');
});

test('renders a component again when its text changes', () => {
  const Greeting = () => <Text>{useStoredString(store, 'greeting') ?? 'nothing yet'}</Text>;
  render(<Greeting />);
  screen.getByText('nothing yet');

  // The change comes from outside React, so `act` is needed to have the new text rendered before
  // it is looked for.
  act(() => store.setString('greeting', 'hello'));
  screen.getByText('hello');
  act(() => store.clear());
  screen.getByText('nothing yet');
});
