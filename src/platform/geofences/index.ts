/*
 * Joins the area watch to the app's notifications. Loading it defines the area task, then handles
 * the press that may have launched the app, then listens for later ones. Presses on other
 * notifications are left alone.
 */
import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
} from 'expo-notifications';
import type { NotificationResponse } from 'expo-notifications';
import { cancelNotification } from '../notifications';
import { defineAreaTask } from './areas';
import { isGeofenceNotice } from './notice';
import { receiveTap } from './taps';

export { addGeofence, removeAllGeofences, removeGeofences } from './areas';
export { defineRegionTask, getTaskRegions, startRegionTask, stopRegionTask } from './regions';
export { onGeofenceTap } from './taps';
export type { Geofence, Region, RegionEvent, RegionState } from './types';

/** Takes a press for a tap when it was on the notice of a geofence. */
function takePress({ notification }: NotificationResponse): boolean {
  const { identifier, content } = notification.request;
  if (!isGeofenceNotice(content.data)) return false;
  receiveTap(identifier);
  void cancelNotification(identifier);
  return true;
}

defineAreaTask();

/**
 * This press came before the listener below existed. It is cleared only when it belonged to a
 * geofence, so other code can still read any other.
 */
const launchResponse = getLastNotificationResponse();
if (launchResponse && takePress(launchResponse)) clearLastNotificationResponse();
addNotificationResponseReceivedListener(takePress);
