/** Smaller differences are the way of the message, not a clock that was set. */
const TOLERANCE_MS = 2000;

let shift = 0;
let shifted = false;

/**
 * Lets `Date` run on from the given instant. The page's first script has set it at the start already; this
 * follows a clock that is set while the page is open.
 */
export function setClock(instant: string): void {
  const difference = Date.parse(instant) - Date.now();
  if (!(Math.abs(difference) > TOLERANCE_MS)) return;
  shift += difference;
  if (!shifted) {
    shifted = true;
    globalThis.Date = shiftingDate(globalThis.Date);
  }
}

// A proxy keeps `instanceof Date` true for dates that were made before.
function shiftingDate(RealDate: DateConstructor): DateConstructor {
  const now = () => RealDate.now() + shift;
  return new Proxy(RealDate, {
    apply: () => new RealDate(now()).toString(),
    construct: (target, args, newTarget) =>
      Reflect.construct(target, args.length === 0 ? [now()] : args, newTarget),
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
  });
}
