// What screens take from the reminders. Their modules import each other directly.
export * from './geofences';
export { findGeofenceBranch, KNotification } from './manager';
export * from './maps';
export * from './permission';
export { bootstrap, initNotificationHandler, openNotificationRoute } from './presses';
export * from './vocabulary';
