import { createNotificationChannel, showNotification } from '../notifications';
import { openStore } from '../storage';
import { noticeData } from './notice';
import { defineRegionTask, getTaskRegions, startRegionTask, stopRegionTask } from './regions';
import type { Geofence } from './types';

interface WatchedArea extends Geofence {
  /** Its notice was shown. The next one comes after the phone has left the area. */
  isInside?: boolean;
}

const TASK = 'branch_areas';
const CHANNEL = { id: 'default', name: 'Default Channel' };

/** The phone refuses to watch more. */
const MOST_AREAS = 100;

// The phone hands a task only the region, so the texts of the notices are kept here.
const store = openStore('geofences');
let started = '';
let lastTurn: Promise<void> = Promise.resolve();

/** Watches an area, also while the app is closed. One with the same id is replaced. */
export async function addGeofence(area: Geofence): Promise<void> {
  const areas = readAreas();
  const index = areas.findIndex(({ id }) => id === area.id);
  if (index === -1) areas.push(area);
  else areas[index] = { ...area, isInside: areas[index]?.isInside };
  writeAreas(areas.slice(-MOST_AREAS));
  await watch();
}

/** Ids of areas that nobody watches are left out. */
export async function removeGeofences(ids: readonly string[]): Promise<void> {
  const areas = readAreas();
  const others = areas.filter(({ id }) => !ids.includes(id));
  if (others.length === areas.length) return;
  writeAreas(others);
  await watch();
}

export async function removeAllGeofences(): Promise<void> {
  writeAreas([]);
  await watch();
}

/** Has the phone watch the areas of now. One call after the other, so that the newest is also the last. */
function watch(): Promise<void> {
  const turn = lastTurn.then(watchAreas);
  lastTurn = turn.catch(() => {});
  return turn;
}

async function watchAreas(): Promise<void> {
  const regions = readAreas().map(({ id, lat, lon, radius }) => ({
    identifier: id,
    latitude: lat,
    longitude: lon,
    radius,
  }));
  // Each start makes the phone report all regions anew.
  const wanted = JSON.stringify(regions);
  if (wanted === started) return;
  if (regions.length > 0) await startRegionTask(TASK, regions);
  else if ((await getTaskRegions(TASK)).length > 0) await stopRegionTask(TASK);
  started = wanted;
}

/** The phone may run the app for this task alone, so it has to know the task before anything is drawn. */
export function defineAreaTask(): void {
  defineRegionTask(TASK, async event => {
    if (event.type === 'failed') {
      // The location was switched off, and the phone has dropped all areas.
      started = '';
      return;
    }
    const areas = readAreas();
    const area = areas.find(({ id }) => id === event.region.identifier);
    if (!area) return;

    const hasArrived = event.type === 'entered' && !area.isInside;
    area.isInside = event.type === 'entered';
    writeAreas(areas);
    if (hasArrived) await showNotice(area);
  });
}

async function showNotice({ id, title, description, actionName }: Geofence): Promise<void> {
  await createNotificationChannel(CHANNEL);
  await showNotification({
    id,
    title,
    body: description,
    channelId: CHANNEL.id,
    data: noticeData,
    buttons: [{ title: actionName, action: 'OPEN' }],
  });
}

function readAreas(): WatchedArea[] {
  return (store.getArray('areas') ?? []) as WatchedArea[];
}

function writeAreas(areas: WatchedArea[]): void {
  store.setArray('areas', areas);
}
