// What screens take from the reminders. Their modules import each other directly.
export * from './geofences';
export { findGeofenceBranch, KNotification } from './manager';
export * from './maps';
export * from './permission';
export { bootstrap, handleNotificationData, initNotificationHandler } from './presses';
export * from './vocabulary';
