/*
 * Runs the checkbox hook against the app's storage and compares the tick with what is kept after
 * presses and saves. Storage is emptied before each test, and every `show` mounts the hook anew,
 * as a screen opened again would.
 */
import { act, renderHook } from '@testing-library/react-native';

import {
  clearKAPPStore,
  getStorageBoolean,
  getStorageString,
  setStorageBoolean,
  setStorageString,
} from '@/foundation/storage';
import { useSaveLocallyCheckBox } from './useSaveLocallyCheckBox';

beforeEach(clearKAPPStore);

const value = { name: 'Gwen' };
const show = (settings: { checkboxStorageKey?: string; isSavedByDefault?: boolean } = {}) =>
  renderHook(() => useSaveLocallyCheckBox({ storageKey: 'value', valueToBeSaved: value, ...settings }))
    .result;
type Box = ReturnType<typeof show>;
/**
 * Takes the handler from `current` at the press, because each one holds the tick of its own render
 * and an older one would switch from a stale state.
 */
const press = (box: Box) => act(() => box.current.handleSwitchCheckStatus());
const save = (box: Box) => act(() => box.current.handleSaveLocally());

test('Without a key the tick tells whether a value is kept, and only saving changes that', () => {
  const box = show();
  expect(box.current.checkStatus).toBe('unchecked');
  press(box);
  expect(getStorageString('value')).toBe('');
  save(box);
  expect(getStorageString('value')).toBe('{"name":"Gwen"}');

  // A new mount reads the storage: the JSON kept above is not empty, so it starts ticked.
  const later = show();
  expect(later.current.checkStatus).toBe('checked');
  press(later);
  save(later);
  expect(getStorageString('value')).toBe('');
});

test('With a key the tick is kept at once, and what other screens make of it counts', () => {
  // A kept value alone gives no tick here, since with a key only the stored tick counts.
  setStorageString('value', 'old');
  const box = show({ checkboxStorageKey: 'tick' });
  expect(box.current.checkStatus).toBe('unchecked');
  press(box);
  expect([getStorageBoolean('tick'), getStorageString('value')]).toEqual([true, 'old']);
  // The box itself still holds a tick, but saving reads the stored `false` and so removes "old".
  setStorageBoolean('tick', false);
  save(box);
  expect(getStorageString('value')).toBe('');
});

test('It can start with a tick, which is kept', () => {
  setStorageBoolean('tick', false);
  const box = show({ checkboxStorageKey: 'tick', isSavedByDefault: true });
  expect([box.current.checkStatus, getStorageBoolean('tick')]).toEqual(['checked', true]);
  // The default is written on mount and not after each render, so it does not undo this press.
  press(box);
  expect([box.current.checkStatus, getStorageBoolean('tick')]).toEqual(['unchecked', false]);
});
