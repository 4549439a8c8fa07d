import { cameraFor, regionOf } from './projection';
import type { Camera, Point, Size } from './projection';
import type { Region } from './types';

export interface DrawnMap {
  show: (region: Region) => void;
  animateTo: (region: Region) => void;
  close: () => void;
}

interface MapOwner {
  onReady: () => void;
  onRest: (region: Region, isGesture: boolean) => void;
}

const WORLD: Region = { latitude: 20, longitude: 0, latitudeDelta: 120, longitudeDelta: 300 };

const ANIMATION_MS = 400;
const WHEEL_REST_MS = 200;

/** A pointer that moves less than this only presses. */
const DRAG_PX = 5;
const TOWN_PX = 160;
const SMALLEST_SCALE = 1;
const LARGEST_SCALE = 1_000_000;

/**
 * Makes an element a map that can be dragged and zoomed: streets of no real town, drawn by its background. What lies
 * on it finds its place by the element's variables `--map-x`, `--map-y` and `--map-scale`, so that a move draws
 * nothing anew.
 */
export function drawMap(element: HTMLElement, owner: MapOwner, start: Region = WORLD): DrawnMap {
  let camera: Camera = { x: 0, y: 0, scale: 0 };
  let frame = 0;
  let wheelRest: ReturnType<typeof setTimeout> | undefined;
  let hasDragged = false;
  const pointers = new Map<number, Point>();

  const size = (): Size => ({ width: element.clientWidth, height: element.clientHeight });
  const rest = (isGesture: boolean) => owner.onRest(regionOf(camera, size()), isGesture);

  const draw = (next: Camera) => {
    camera = { ...next, scale: Math.max(SMALLEST_SCALE, Math.min(LARGEST_SCALE, next.scale)) };
    const { x, y, scale } = camera;
    const { width, height } = size();
    const town = scale * 2 ** Math.ceil(Math.log2(TOWN_PX / scale));
    const left = (width / 2 - x * scale) % town;
    const top = (height / 2 + y * scale) % town;
    element.style.backgroundSize = `${town}px ${town}px`;
    element.style.backgroundPosition = `${left}px ${top}px`;
    element.style.setProperty('--map-x', String(x));
    element.style.setProperty('--map-y', String(y));
    element.style.setProperty('--map-scale', String(scale));
  };

  /** Moves the map by pixels and zooms it, while the place under a point of the screen stays there. */
  const move = (by: Point, zoom = 1, around: Point = { x: 0, y: 0 }) => {
    cancelAnimationFrame(frame);
    const scale = Math.max(SMALLEST_SCALE, Math.min(LARGEST_SCALE, camera.scale * zoom));
    const held = 1 / camera.scale - 1 / scale;
    draw({
      x: camera.x + around.x * held - by.x / scale,
      y: camera.y - around.y * held + by.y / scale,
      scale,
    });
  };

  const animate = (to: Camera) => {
    cancelAnimationFrame(frame);
    const from = camera;
    const begin = performance.now();
    const step = (now: number) => {
      const progress = Math.min(1, Math.max(0, (now - begin) / ANIMATION_MS));
      const eased = progress * (2 - progress);
      draw({
        x: from.x + (to.x - from.x) * eased,
        y: from.y + (to.y - from.y) * eased,
        scale: from.scale * (to.scale / from.scale) ** eased,
      });
      if (progress < 1) frame = requestAnimationFrame(step);
      else rest(false);
    };
    frame = requestAnimationFrame(step);
  };

  /** A point of the screen, from the middle of the map. */
  const pointOf = (event: MouseEvent): Point => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return { x: event.clientX - left - width / 2, y: event.clientY - top - height / 2 };
  };

  const listeners: { [Name in keyof HTMLElementEventMap]?: (event: HTMLElementEventMap[Name]) => void } = {
    pointerdown: event => {
      pointers.set(event.pointerId, pointOf(event));
    },
    pointermove: event => {
      const last = pointers.get(event.pointerId);
      if (!last) return;
      const point = pointOf(event);
      if (!hasDragged && distance(last, point) < DRAG_PX) return;
      hasDragged = true;
      element.setPointerCapture(event.pointerId);
      pointers.set(event.pointerId, point);

      const by = { x: point.x - last.x, y: point.y - last.y };
      const [other] = Array.from(pointers).filter(([id]) => id !== event.pointerId);
      if (!other) return move(by);
      const [, held] = other;
      move({ x: 0, y: 0 }, distance(held, point) / Math.max(1, distance(held, last)), held);
    },
    pointerup: event => {
      pointers.delete(event.pointerId);
      if (!hasDragged || pointers.size > 0) return;
      rest(true);
      // The press that the browser makes of it comes before that.
      setTimeout(() => (hasDragged = false), 0);
    },
    pointercancel: event => void pointers.delete(event.pointerId),
    wheel: event => {
      event.preventDefault();
      move({ x: 0, y: 0 }, 2 ** (-event.deltaY / 300), pointOf(event));
      clearTimeout(wheelRest);
      wheelRest = setTimeout(() => rest(true), WHEEL_REST_MS);
    },
    dblclick: event => {
      move({ x: 0, y: 0 }, 2, pointOf(event));
      rest(true);
    },
  };
  for (const [name, listener] of Object.entries(listeners))
    element.addEventListener(name, listener as EventListener, { passive: false });

  // The end of a drag is no press.
  element.addEventListener('click', event => hasDragged && event.stopPropagation(), { capture: true });

  const watcher = new ResizeObserver(() => {
    if (element.clientWidth === 0 || element.clientHeight === 0) return;
    if (camera.scale > 0) return draw(camera);
    draw(cameraFor(start, size()));
    owner.onReady();
  });
  watcher.observe(element);

  return {
    show: region => {
      start = region;
      if (camera.scale === 0) return;
      cancelAnimationFrame(frame);
      draw(cameraFor(region, size()));
      rest(false);
    },
    animateTo: region => {
      if (camera.scale > 0) animate(cameraFor(region, size()));
    },
    close: () => {
      watcher.disconnect();
      cancelAnimationFrame(frame);
      clearTimeout(wheelRest);
    },
  };
}

function distance(one: Point, other: Point): number {
  return Math.hypot(one.x - other.x, one.y - other.y);
}
