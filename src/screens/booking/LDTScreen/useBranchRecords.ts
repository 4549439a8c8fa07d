/*
 * Keeps the records of the chosen branches and the vehicle classes of the pickup country loaded
 * while a booking is entered. An effect loads what is missing under the loader, a later chance
 * fetches the rest quietly, and a third path completes opening hours that are not yet a year's.
 * When classes arrive, `fitClassFilter` rebuilds the filter from the store.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { ModalIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useNextChance, useTryAgain } from '@/hooks/useTryAgain';
import { quietly } from '@/services/request';
import {
  areClassesListed,
  fetchMissingOfBranches,
  fetchMissingQuietly,
  hasHours,
  hasHoursOfYear,
} from '@/services/booking/branch-records';
import { renewVehicleClassFilter } from '@/services/booking/vehicle-class-filter';
import { fetchLocationHours, fetchVehiclesList } from '@/services/calls/booking';
import { defaultCatcher, isApiError } from '@/services/errors';
import { briefly } from '@/services/in-time';
import { showModal } from '@/state/app-slices';
import { Filters } from '@/state/constants/filters';
import { globalState } from '@/state/global-store';
import { getCarClassCategoriesWithCountry, selectCheckIfFilterExists } from '@/state/selectors/content';
import { selectPickupCountry } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';

/** Loads what is missing of the chosen branches and of the cars of their country, each time the screen shows. */
export function useBranchRecords(branchIds: string[]): void {
  const isFocused = useIsFocused();
  const underLoader = useCallUnderLoader();
  const country = useAppSelector(selectPickupCountry);
  // The ids as one text, because a new array with the same ids would start the effect again. Two
  // ids 'A' and 'B' give 'A,B', and no ids give a falsy text, which stops the load.
  const trip = branchIds.join();

  const load = useEffectEvent(async (countryCode: string) => {
    // The requests start as this list is built. The loader below only waits for them.
    const calls = [
      ...fetchMissingOfBranches(branchIds),
      ...(areClassesListed(countryCode)
        ? []
        : [briefly(fetchVehiclesList(countryCode).then(fitClassFilter, defaultCatcher('vehicle classes')))]),
    ];
    // With nothing missing the loader never appears, for instance on coming back to the screen.
    if (calls.length > 0) {
      await underLoader(
        async () => {
          // All calls are awaited even if one fails, and at most one refusal is shown: the first
          // API error in the order of the list. Other failures raise no modal here.
          const results = await Promise.allSettled(calls);
          const refusal = results.map(each => each.status === 'rejected' && each.reason).find(isApiError);
          return refusal && (() => showModal(ModalIds.defaultError, refusal.message));
        },
        { mayLeave: true },
      );
    }
    // Needed even without a request: the pickup may have moved to a country whose classes were
    // already listed.
    fitClassFilter();
  });

  useEffect(() => {
    if (isFocused && trip) void load(country);
  }, [isFocused, trip, country]);
  // No loader and no modal here, since nobody has asked for this attempt.
  useNextChance(() => {
    fetchMissingQuietly(branchIds);
    if (trip && !areClassesListed(country)) {
      fetchVehiclesList(country, quietly).then(fitClassFilter, defaultCatcher('vehicle classes'));
    }
  });

  // The calendar shows a year. A branch can have come with its next hours only.
  useTryAgain(
    trip,
    (_, options) =>
      Promise.all(
        branchIds
          .filter(id => hasHours(id) && !hasHoursOfYear(id))
          .map(id => fetchLocationHours(id, options)),
      ),
    { isQuiet: true },
  );
}

/** The classes to choose from are those of the country where the trip begins. */
function fitClassFilter(): void {
  const state = globalState();
  // Without an existing filter there is nothing to renew.
  if (!selectCheckIfFilterExists(Filters.ldtVehicleFilter)(state)) return;
  const classes = getCarClassCategoriesWithCountry(selectPickupCountry(state))(state);
  renewVehicleClassFilter(Filters.ldtVehicleFilter, classes);
}
