/*
 * Settles the first centre of a map. A given place wins at once; otherwise an effect asks for
 * location permission, looks up the position and stores the outcome, even when access was refused
 * and there is none.
 */
import { useEffect, useState } from 'react';

import { requestForegroundLocationPermission } from '@/foundation/device';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { findPosition } from '@/hooks/useMyCurrentLocation';
import type { Coordinate } from '@/platform/map-view';

/** Where a map opens: at the given place, else around the user. */
export function useStartCentre(given?: Coordinate): { centre?: Coordinate; isKnown: boolean } {
  const [user, setUser] = useState<{ position?: Coordinate }>();
  const isUserWanted = !given && !user;
  useEffect(() => {
    if (isUserWanted) void findUser().then(position => setUser({ position }));
  }, [isUserWanted]);
  // After a refusal the state is `{ position: undefined }`, so `isKnown` is true without a centre;
  // before any answer it is false.
  return given ? { centre: given, isKnown: true } : { centre: user?.position, isKnown: user !== undefined };
}

async function findUser(): Promise<Coordinate | undefined> {
  const isAllowed = await requestForegroundLocationPermission().then(
    ({ status }) => status === 'granted',
    error => {
      kmLogError(LogType.General, 'Error requesting location access ', reasonOf(error));
      return false;
    },
  );
  return isAllowed ? findPosition() : undefined;
}
