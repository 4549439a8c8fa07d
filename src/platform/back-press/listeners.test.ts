/*
 * Holds the order in which back press listeners are asked, and that a removed one is passed over.
 */
import { addBackPressListener, pressBack } from './listeners';

test('asks the last listener first, until one takes the press', () => {
  const asked: string[] = [];
  const listen = (name: string, takes: boolean) =>
    addBackPressListener(() => {
      asked.push(name);
      return takes;
    });

  listen('first', false);
  const stopSecond = listen('second', true);
  listen('third', false);
  // "third" declines and "second" takes the press, so "first" is not asked.
  expect(pressBack()).toBe(true);
  expect(asked).toEqual(['third', 'second']);

  stopSecond();
  asked.length = 0;
  expect(pressBack()).toBe(false);
  expect(asked).toEqual(['third', 'first']);
});
