/*
 * Turns the route parameters of the details page, which are all text, into flags and typed
 * validities. The flags are compared with fixed texts, and the two validities are parsed from JSON
 * and rebuilt member by member, so nothing of an unexpected shape gets through.
 */
import { isRecord, safeJSONParse } from '@/foundation/json';
import { RouteConstants } from '@/foundation/constants';
import type { RouteParams } from '@/navigation';
import type { AskedValidity } from '../LocationIndicator/AskedHours';

/** What the opener of the branch's details knew of it. */
export function readDetailsParams(params: RouteParams<'locationDetails'>) {
  // Read before the flags, since the closed flag for the return depends on the drop-off validity.
  const pickup = readValidity(params.pickupValidity);
  const dropoff = readValidity(params.dropoffValidity);
  // Only the exact text true sets a flag; an absent parameter counts as false. Validities stay
  // undefined when neither side could be read.
  return {
    isFromMap: params.lastScreen === RouteConstants.map,
    isOneWayReturn: params.isOneWay === 'true',
    isSoldOut: params.isSoldOut === 'true',
    isInvalidOneWay: params.isInvalidOneWay === 'true',
    isClosedAtPickup: params.isClosedAtPickup === 'true',
    // It takes cars back all the same.
    isClosedAtReturn: params.isClosedAtReturn === 'true' && dropoff?.validityType !== 'VALID_AFTER_HOURS',
    validities: (pickup || dropoff) && { pickup_validity: pickup, dropoff_validity: dropoff },
  };
}

/** Addresses can hold anything. */
function readValidity(json = ''): AskedValidity | undefined {
  const value = safeJSONParse(json, null);
  if (!isRecord(value)) return undefined;
  // A missing level gives undefined here instead of throwing, and the hours then become an empty
  // list.
  const hours = memberOf(memberOf(value.locationHours, 'STANDARD'), 'hours');
  return {
    validityType: textOf(value.validityType),
    locationHours: {
      STANDARD: {
        hours: Array.isArray(hours)
          ? hours.map(times => ({
              open: textOf(memberOf(times, 'open')),
              close: textOf(memberOf(times, 'close')),
            }))
          : [],
      },
    },
  };
}

const memberOf = (value: unknown, name: string): unknown => (isRecord(value) ? value[name] : undefined);
const textOf = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined);
