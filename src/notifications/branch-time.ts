import { day } from '@/client-library/utils/day';
import { getDateTimeObjFromTs, knownTimeZone, type DateTimeObj } from '@/foundation/dates';

/**
 * The moment of a trip's time, which the server writes as the clock at the branch shows it: "2025-06-10T09:00". Without
 * a zone the phone's own counts.
 */
export function getBranchTime(dateTime: string, zone?: string): DateTimeObj {
  const onPhoneClock = getDateTimeObjFromTs(dateTime);
  const timeZone = knownTimeZone(zone);
  if (!timeZone || !onPhoneClock.isValid()) return onPhoneClock;
  // The zone's offset is that of the trip's own day: summer time may begin or end before it.
  return day(day.tz(dateTime, 'YYYY-MM-DDTHH:mm', timeZone).valueOf());
}
