/*
 * Feeds rows of taps with made-up times and places to `followTaps` and compares which of them
 * count. Small objects that know what they contain take the place of page elements.
 */
import { countEachTap, followTaps } from './bursts';

interface View {
  contains: (other: View) => boolean;
}

/** A view with what stands in it. */
function view(...inside: View[]): View {
  // Looks one level deep, which is enough for a label in a button; deeper nesting would not be
  // found.
  const self: View = { contains: other => other === self || inside.includes(other) };
  return self;
}
const label = view();
const button = view(label);
const question = view();

it.each<[string, [View, ms: number, y: number][], boolean[]]>([
  [
    'a button is pressed once, and again by who goes on',
    [
      [label, 0, 100],
      [button, 250, 110],
      [label, 600, 100],
    ],
    [true, false, true],
  ],
  [
    'what has come under the finger takes none of the taps, however many',
    [
      [button, 0, 100],
      [question, 120, 100],
      [question, 500, 130],
      [question, 1100, 130],
    ],
    [true, false, false, true],
  ],
  [
    'another place counts at once',
    [
      [button, 0, 100],
      [question, 120, 150],
    ],
    [true, true],
  ],
])('%s', (_, taps, expected) => {
  // A new follower for each row, so no burst reaches into the next. In the first row the tap at
  // 600 ms counts because the last counted one was at 0, more than 500 ms before, although the tap
  // at 250 ms keeps the burst going.
  const counts = followTaps<View>();
  expect(taps.map(([target, time, y]) => counts({ target, time, x: 50, y }))).toEqual(expected);
});

it('counts each tap on what says so, as long as it lies there', () => {
  const counts = followTaps<View>();
  const tap = (target: View, time: number) => counts({ target, time, x: 50, y: 100 });
  expect(tap(label, 0)).toBe(true);
  // Must follow the first tap, because the start of a burst resets this mark. It does not help
  // `question`, which is not what the burst meant.
  countEachTap();
  expect([tap(button, 150), tap(label, 300), tap(question, 450)]).toEqual([true, true, false]);
});
