/** A view of the phone or of the browser's page. */
export interface Thing {
  readonly parentElement: Thing | null;
}

/** What nobody has read any sooner. */
const READING_MS = 500;
const MS_FROM_BACK_TO_BACK = 300;

/** Pages and messages, each with the time from which on it can be pressed. */
export const readableFrom = new WeakMap<object, number>();
/** How soon a thing can be pressed again. */
export const pauses = new WeakMap<object, number>();
export const arrowsBack = new WeakSet<object>();
export const headersAbove = new WeakSet<object>();

// The `ref`s of views in which taps count in a way of their own.

/** For what holds a page. */
export function asPage(view: object | null): void {
  if (view) readableFrom.set(view, 0);
}

/** For a header that stays while the pages below it change. */
export function asHeaderAbove(view: object | null): void {
  asPage(view);
  if (view) headersAbove.add(view);
}

/** For what comes up over a page or in it, to be read or answered: it takes no press by touch at first. */
export function asMessage(view: object | null): void {
  if (view) readableFrom.set(view, performance.now() + READING_MS);
}

/** For a button that people press as often as they want one more, such as "+". */
export function asCounter(view: object | null): void {
  if (view) pauses.set(view, 0);
}

/** For the arrow back: those of all pages are one, so that people get on who press it steadily. */
export function asArrowBack(view: object | null): void {
  if (!view) return;
  arrowsBack.add(view);
  pauses.set(view, MS_FROM_BACK_TO_BACK);
}
