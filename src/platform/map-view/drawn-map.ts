import { hearGestures } from './gestures';
import { cameraFor, regionOf } from './projection';
import type { Camera } from './projection';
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
const TOWN_PX = 160;
/** How far the ground can move: a town is drawn up to twice as large. */
export const GROUND_EDGE = 2 * TOWN_PX;
const SMALLEST_SCALE = 1;
const LARGEST_SCALE = 1_000_000;

/** The layers of a map, one above the other. */
interface Layers {
  /** Its background is a town that fits to itself on all sides. It reaches beyond the map by `GROUND_EDGE`. */
  ground: HTMLElement;
  /** Holds the pins. They find their places by its variables `--map-x`, `--map-y` and `--map-scale`. */
  pins: HTMLElement;
}

/**
 * Makes an element a map that can be dragged and zoomed. While the scale stays, the layers only move as a whole, so that
 * nothing is drawn anew, however many pins there are.
 */
export function drawMap(element: HTMLElement, { ground, pins }: Layers, owner: MapOwner): DrawnMap {
  /** What the map shows as soon as it has a size. */
  let start = WORLD;
  let camera: Camera | undefined;
  /** For what the pins were placed. */
  let placed: Camera | undefined;
  let frame = 0;
  const closing = new AbortController();

  const size = () => ({ width: element.clientWidth, height: element.clientHeight });

  const draw = (next: Camera) => {
    camera = next;
    const { x, y, scale } = next;
    const { width, height } = size();
    const town = scale * 2 ** Math.ceil(Math.log2(TOWN_PX / scale));
    if (placed?.scale !== scale) {
      placed = next;
      ground.style.backgroundSize = `${town}px ${town}px`;
      pins.style.setProperty('--map-x', String(x));
      pins.style.setProperty('--map-y', String(y));
      pins.style.setProperty('--map-scale', String(scale));
    }
    move(ground, (width / 2 - x * scale) % town, (height / 2 + y * scale) % town);
    move(pins, (placed.x - x) * scale, (y - placed.y) * scale);
  };

  const rest = (isGesture: boolean) => {
    if (camera) owner.onRest(regionOf(camera, size()), isGesture);
  };

  const animate = (from: Camera, to: Camera) => {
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

  const onMove: Parameters<typeof hearGestures>[1]['onMove'] = (by, zoom, around) => {
    if (!camera) return;
    cancelAnimationFrame(frame);
    const scale = Math.max(SMALLEST_SCALE, Math.min(LARGEST_SCALE, camera.scale * zoom));
    // The place under `around` stays there.
    const held = 1 / camera.scale - 1 / scale;
    draw({
      x: camera.x + around.x * held - by.x / scale,
      y: camera.y - around.y * held + by.y / scale,
      scale,
    });
  };
  hearGestures(element, { onMove, onRest: () => rest(true) }, closing.signal);

  const watcher = new ResizeObserver(() => {
    if (element.clientWidth === 0 || element.clientHeight === 0) return;
    if (camera) return draw(camera);
    draw(cameraFor(start, size()));
    owner.onReady();
  });
  watcher.observe(element);

  return {
    show: region => {
      start = region;
      if (!camera) return;
      cancelAnimationFrame(frame);
      draw(cameraFor(region, size()));
      rest(false);
    },
    animateTo: region => {
      start = region;
      cancelAnimationFrame(frame);
      if (camera) animate(camera, cameraFor(region, size()));
    },
    close: () => {
      closing.abort();
      watcher.disconnect();
      cancelAnimationFrame(frame);
    },
  };
}

function move(layer: HTMLElement, right: number, down: number): void {
  layer.style.transform = `translate(${right}px, ${down}px)`;
}
