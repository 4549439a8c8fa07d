// Filled next.
import { getDateTimeObjFromTs, type DateTimeObj } from '@/foundation/dates';

/**
 * The moment of a trip's time, which the server writes as the clock at the branch shows it: "2025-06-10T09:00". Without
 * a zone the phone's own counts.
 */
export function getBranchTime(dateTime: string, _timeZone?: string): DateTimeObj {
  return getDateTimeObjFromTs(dateTime);
}
