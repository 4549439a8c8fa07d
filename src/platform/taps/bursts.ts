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

/**
 * Whoever taps one place several times means what the first tap hit. Gives a function that is told of each tap, and says
 * whether it still hits that.
 */
export function followTaps<T extends Thing<T>>(): (tap: Tap<T>) => boolean {
  let last: (Tap<T> & { meant: T }) | undefined;
  return tap => {
    const isLater =
      last && tap.time - last.time <= PAUSE_MS && Math.hypot(tap.x - last.x, tap.y - last.y) <= ROOM;
    const meant = last && isLater ? last.meant : tap.target;
    last = { ...tap, meant };
    // A button and the text in it are one thing. What has gone from the page contains nothing.
    return meant.contains(tap.target) || tap.target.contains(meant);
  };
}
