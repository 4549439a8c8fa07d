/** The mark of a geofence's notice among the app's notifications. */
const MARK = 'isGeofenceNotice';

export const noticeData = { [MARK]: true };

export function isGeofenceNotice(data: Record<string, unknown> | undefined): boolean {
  return data?.[MARK] === true;
}
