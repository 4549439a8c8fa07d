import { followTaps } from './bursts';

interface View {
  contains: (other: View) => boolean;
}

/** A view with what stands in it. */
function view(...inside: View[]): View {
  const self: View = { contains: other => other === self || inside.includes(other) };
  return self;
}
const label = view();
const button = view(label);
const question = view();

it.each<[string, [View, ms: number, y: number][], boolean[]]>([
  [
    'each press of one button counts',
    [
      [label, 0, 100],
      [button, 200, 110],
      [label, 400, 100],
    ],
    [true, true, true],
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
  const hitsTheSame = followTaps<View>();
  expect(taps.map(([target, time, y]) => hitsTheSame({ target, time, x: 50, y }))).toEqual(expected);
});
