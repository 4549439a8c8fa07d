/*
 * Turns pointer, double-click and wheel events on an element into calls of `onMove` with a shift,
 * a zoom factor and the point that keeps its place. The last position of each pressed pointer is
 * kept, so one pointer shifts by its step and a second one makes it a zoom. `onRest` follows when
 * the last pointer of a drag lifts, after a double-click, and once the wheel pauses.
 */
import type { Point } from './projection';

interface GestureListener {
  /** Points are in pixels, from the middle of the element. */
  onMove: (by: Point, zoom: number, around: Point) => void;
  onRest: () => void;
}

/** A pointer that moves less than this only presses. */
const DRAG_PX = 5;
const WHEEL_REST_MS = 200;

const MIDDLE: Point = { x: 0, y: 0 };

/** Hears how a hand or a mouse moves what an element shows. */
export function hearGestures(
  element: HTMLElement,
  { onMove, onRest }: GestureListener,
  signal: AbortSignal,
): void {
  const pointers = new Map<number, Point>();
  let hasDragged = false;
  let wheelRest: ReturnType<typeof setTimeout> | undefined;

  const hear = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
    options?: AddEventListenerOptions,
  ) => element.addEventListener(name, listener, { signal, ...options });

  const pointOf = (event: MouseEvent): Point => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return { x: event.clientX - left - width / 2, y: event.clientY - top - height / 2 };
  };

  hear('pointerdown', event => void pointers.set(event.pointerId, pointOf(event)));
  hear('pointermove', event => {
    const last = pointers.get(event.pointerId);
    if (!last) return;
    const point = pointOf(event);
    // The stored position stays that of the press until the threshold is passed, so the first
    // reported step makes up for the pixels held back.
    if (!hasDragged && distance(last, point) < DRAG_PX) return;
    hasDragged = true;
    element.setPointerCapture(event.pointerId);
    pointers.set(event.pointerId, point);

    const [other] = Array.from(pointers).filter(([id]) => id !== event.pointerId);
    if (!other) return onMove({ x: point.x - last.x, y: point.y - last.y }, 1, MIDDLE);
    const [, held] = other;
    // The other pointer is the fixed point: fingers going from 100 to 150 pixels apart zoom by
    // 1.5. The lower bound of 1 avoids a division by zero.
    onMove(MIDDLE, distance(held, point) / Math.max(1, distance(held, last)), held);
  });
  hear('pointerup', event => {
    pointers.delete(event.pointerId);
    if (!hasDragged || pointers.size > 0) return;
    onRest();
    // The browser makes a press of it first, which is none.
    setTimeout(() => (hasDragged = false), 0);
  });
  hear('pointercancel', event => void pointers.delete(event.pointerId));
  hear('click', event => hasDragged && event.stopPropagation(), { capture: true });

  hear('dblclick', event => {
    onMove(MIDDLE, 2, pointOf(event));
    onRest();
  });
  hear(
    'wheel',
    event => {
      event.preventDefault();
      onMove(MIDDLE, 2 ** (-event.deltaY / 300), pointOf(event));
      clearTimeout(wheelRest);
      // Aborting removes listeners but not timers, hence the check.
      wheelRest = setTimeout(() => !signal.aborted && onRest(), WHEEL_REST_MS);
    },
    { passive: false },
  );
}

function distance(one: Point, other: Point): number {
  return Math.hypot(one.x - other.x, one.y - other.y);
}
