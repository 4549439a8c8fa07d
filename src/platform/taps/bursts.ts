/** People who tap twice out of habit leave less time between the taps, and less room. */
const PAUSE_MS = 500;
const ROOM = 40;

interface Thing<T> {
  contains: (other: T) => boolean;
}

interface Tap<T> {
  /** What lies there. */
  target: T;
  /** In milliseconds. */
  time: number;
  x: number;
  y: number;
}

let countsEach = false;

/** For a press that counts however soon the next one follows, as on "+". */
export const countEachTap = (): void => void (countsEach = true);

/**
 * Whoever taps one place several times means what the first tap hit, and means it once. Gives a function that is told of each
 * tap, and says whether it counts.
 */
export function followTaps<T extends Thing<T>>(): (tap: Tap<T>) => boolean {
  let last: (Tap<T> & { meant: T; counted: number }) | undefined;
  return tap => {
    const isLater =
      last && tap.time - last.time <= PAUSE_MS && Math.hypot(tap.x - last.x, tap.y - last.y) <= ROOM;
    if (!last || !isLater) {
      last = { ...tap, meant: tap.target, counted: tap.time };
      countsEach = false;
      return true;
    }
    const { meant, counted } = last;
    // A button and the text in it are one thing. What has gone from the page contains nothing.
    const isSame = meant.contains(tap.target) || tap.target.contains(meant);
    // Who goes on pressing a button for longer does want something of it.
    const counts = isSame && (countsEach || tap.time - counted > PAUSE_MS);
    last = { ...tap, meant, counted: counts ? tap.time : counted };
    return counts;
  };
}
