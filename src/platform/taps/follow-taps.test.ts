/*
 * Plays rows of touches through `followTaps` and compares what `begin` says of each. The things
 * touched are bare objects tied together by `parentElement`, and the functions from `marks` tell
 * what kind some of them are. The marks are set once for all rows, while each row gets a follower
 * of its own.
 */
import { followTaps } from './follow-taps';
import { asArrowBack, asCounter, asHeaderAbove, asMessage, asPage, type Thing } from './marks';

const inside = (parentElement: Thing): Thing => ({ parentElement });
const page: Thing = { parentElement: null };
const button = inside(page);
const label = inside(button);
const nextPage: Thing = { parentElement: null };
const question = inside(nextPage);
const plus = inside(page);
/**
 * Two arrows on different pages, as someone meets them who goes back several times without moving
 * the finger.
 */
const [back, earlierBack] = [inside(page), inside(nextPage)];
const header: Thing = { parentElement: null };
const menu = inside(header);
/**
 * Has no parent, so it belongs to neither page.
 */
const loader: Thing = { parentElement: null };
const message: Thing = { parentElement: null };
const answer = inside(message);

beforeAll(() => {
  asPage(page);
  asPage(nextPage);
  asHeaderAbove(header);
  asCounter(plus);
  asArrowBack(back);
  asArrowBack(earlierBack);
  // Sets the moment at which each message appears, on the same scale as the times of the taps. The
  // loader has been there since -1000; the other one comes at 300, so a tap at 750 finds it 450 ms
  // old and is refused, while one at 850 finds it 550 ms old and counts.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(-1000);
  asMessage(loader);
  clock.mockReturnValue(300);
  asMessage(message);
  clock.mockRestore();
});

/**
 * Without a height the touch lies at 100, and without a kind it is a tap that hits its target.
 */
type TapAt = [Thing, ms: number, y?: number, kind?: 'missed' | 'scrolled'];

// Rows are best read by their gaps. For the back arrow, the tap at 250 ms is too soon after the
// one at 0, the one at 350 counts, and the one at 650 counts again, 300 ms after the last counted
// one. On a page that has come since, taps 30 and 90 away from the first are refused, and the one
// at 340, far from them all, counts.
it.each<[string, TapAt[], boolean[]]>([
  [
    'a button is pressed once, and again by who goes on',
    [
      [label, 0],
      [button, 250, 110],
      [label, 600],
    ],
    [true, false, true],
  ],
  [
    'what has come under the finger takes none of the taps, however many',
    [
      [button, 0],
      [question, 120],
      [question, 500, 110],
      [question, 1100],
    ],
    [true, false, false, true],
  ],
  [
    'another place on the same page counts at once, and in the header above it',
    [
      [button, 0],
      [plus, 120, 130],
      [menu, 240, 70],
    ],
    [true, true, true],
  ],
  [
    'on a page that has come since, a tap counts that lies far away or follows a pause',
    [
      [button, 0],
      [question, 120, 130],
      [question, 240, 190],
      [question, 360, 340],
      [button, 1000],
      [question, 1550, 130],
    ],
    [true, false, false, true, true, true],
  ],
  [
    '"+" counts each tap, but none that was meant for something else',
    [
      [plus, 0],
      [plus, 100],
      [question, 200],
      [plus, 800],
      [question, 1400],
      [plus, 1500],
    ],
    [true, true, false, true, true, false],
  ],
  [
    'back goes on in a steady rhythm, and once with a double tap',
    [
      [back, 0],
      [earlierBack, 250],
      [back, 350],
      [earlierBack, 650],
      [question, 1000],
    ],
    [true, false, true, true, false],
  ],
  [
    'a touch that scrolls is no tap',
    [
      [button, 0, 100, 'scrolled'],
      [question, 250],
      [button, 400, 100, 'scrolled'],
      [question, 760],
    ],
    [true, true, false, true],
  ],
  [
    'a tap that missed is no first one, unless a loader or another page lay there',
    [
      [page, 0, 100, 'missed'],
      [button, 250, 110],
      [loader, 1000, 100, 'missed'],
      [question, 1250],
      [page, 2000, 100, 'missed'],
      [question, 2250],
    ],
    [true, true, true, false, true, false],
  ],
  [
    'a message takes no tap in its first half second, and the next one counts',
    [
      [button, 0],
      [answer, 750, 300],
      [answer, 850, 300],
      [answer, 950, 300],
    ],
    [true, false, true, false],
  ],
])('%s', (_, touches, expected) => {
  const taps = followTaps();
  const counted = touches.map(([target, time, y = 100, kind]) => {
    // The verdict is given as the touch begins, before it is known whether it will scroll or miss,
    // so scrolled touches have an expected value too.
    const counts = taps.begin({ target, time, x: 50, y });
    // A miss is told between beginning and end; a touch that scrolls gets no end at all, which is
    // how it differs from a tap.
    if (kind === 'missed') taps.hitNothing();
    if (kind !== 'scrolled') taps.end();
    return counts;
  });
  expect(counted).toEqual(expected);
});
