import { arrowsBack, headersAbove, pauses, readableFrom, type Thing } from './marks';

/** Whoever taps twice out of habit leaves less time between the taps. */
const PAUSE_MS = 500;
/** Two things to press lie further apart. */
const ROOM = 24;
/** Two taps of a hasty finger don't lie that far apart. Nobody has read a page that has just come, so it takes neither. */
const ROOM_ON_NEW_PAGE = 100;

interface Tap {
  /** What lies there. */
  target: Thing;
  /** On the clock of `performance.now()`. */
  time: number;
  x: number;
  y: number;
}

interface FollowedTap extends Tap {
  /** The target and all that it lies in. */
  path: Thing[];
  /** When it last pressed what it means. */
  pressed: number;
  hitNothing: boolean;
}

/**
 * People tap twice out of habit, or go on tapping while they wait. Such taps, which follow each other closely in one place,
 * mean what the first of them pressed, and mean it once: it is pressed again after a pause, and what has come under the
 * finger since is not pressed at all. Where another page has come, that place is larger. A touch that scrolls is no tap, and
 * one that hit nothing begins nothing. Besides, a message takes no tap before anybody can have read it.
 */
export function followTaps() {
  let last: FollowedTap | undefined;
  let current: FollowedTap | undefined;
  return {
    /** A finger comes down. Says whether it may press what lies there. */
    begin(tap: Tap): boolean {
      const path = pathOf(tap.target);
      const follows = last && isClose(tap, last, isOnNewPage(path, last) ? ROOM_ON_NEW_PAGE : ROOM);
      const counts = !isUnread(path, tap.time) && (!last || !follows || means(last, path, tap.time));
      if (counts) current = { ...tap, path, pressed: tap.time, hitNothing: false };
      else if (last && follows) current = { ...last, time: tap.time, x: tap.x, y: tap.y };
      else current = last;
      return counts;
    },
    /** Nothing there takes a press. */
    hitNothing() {
      if (current) current.hitNothing = true;
    },
    /** The finger leaves. It doesn't where a list has taken the touch over. */
    end() {
      last = current;
    },
  };
}

const isClose = (tap: Tap, last: Tap, room: number) =>
  tap.time - last.time < PAUSE_MS && Math.hypot(tap.x - last.x, tap.y - last.y) < room;

const isOnNewPage = (path: Thing[], last: FollowedTap) =>
  pageIn(path) !== pageIn(last.path) && !path.some(view => headersAbove.has(view));

const isUnread = (path: Thing[], time: number) => path.some(view => time < (readableFrom.get(view) ?? 0));

/** Whether a tap on this presses what the taps before meant. */
function means(last: FollowedTap, path: Thing[], time: number): boolean {
  // Who tapped on a loader, or on what led away by itself, hasn't seen yet what follows.
  if (last.hitNothing) return pageIn(path) === pageIn(last.path);
  // A button and the text in it are one thing.
  const isSame =
    path.includes(last.target) ||
    last.path.includes(path[0]!) ||
    (path.some(isArrowBack) && last.path.some(isArrowBack));
  const pause = pauses.get(path.find(view => pauses.has(view)) ?? {}) ?? PAUSE_MS;
  return isSame && time - last.pressed >= pause;
}

/** Or the message. */
const pageIn = (path: Thing[]) => path.find(view => readableFrom.has(view));
const isArrowBack = (view: Thing) => arrowsBack.has(view);

function pathOf(target: Thing): Thing[] {
  const path: Thing[] = [];
  for (let view: Thing | null = target; view; view = view.parentElement) path.push(view);
  return path;
}
