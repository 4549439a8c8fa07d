import { useFocusEffect, useIsFocused } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useId, useRef, useState } from 'react';

import type { Branch } from '@/client-library/records';
import { isLocationWithinWiggle } from '@/components/LocationSearch/location-search';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { useTimeout } from '@/hooks/useTimeout';
import { useNextChance } from '@/hooks/useTryAgain';
import { quietly } from '@/services/request';
import type { Coordinate } from '@/platform/map-view';
import { defaultCatcher, isNetworkFailure } from '@/services/errors';
import type { CallOptions } from '@/services/request';
import { inTurn } from '@/services/turns';
import { FIRST_PAUSE_MS, longer } from '@/services/until-answered';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectLocationFilters, selectModalIsActive } from '@/state/selectors/app-ui';
import {
  selectHasFilterTimes,
  selectOneWayPartnerId,
  selectSpatialLocations,
} from '@/state/selectors/filtered-locations';
import {
  cacheUnavailableLocations,
  setShouldByPassOneWayFilter,
  setSoldOutArea,
  setSpatialLocations,
} from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import {
  areOnlyPartners,
  findBranches,
  findCars,
  joinBranches,
  notAsked,
  type Cars,
  type Place,
} from './branch-search';

/** How far the map has to be moved, in degrees, before it looks for branches again. */
const FAR_ENOUGH = 0.06;

interface SearchStart extends Place {
  isOneWayReturn: boolean;
  /** The search starts over when it changes. */
  startKey: string;
  /** False while it is not clear yet where that is. */
  isReady: boolean;
}

/** What a search has found, besides what it has stored. */
interface Answer {
  question: string;
  /** Of the map that has asked. */
  mapId: string;
  startKey: string;
  /** Where the user had moved the map. */
  movedTo?: Coordinate;
  /** Those of a whole country stay on the map while the user looks around. */
  ofCountry: Branch[];
  isInvalidCombo: boolean;
}

/** By the list of branches in the store, which all maps share. */
const answers = new WeakMap<Branch[], Answer>();

/**
 * Looks for the branches of a map, and again whenever the answer no longer fits: the map was moved, a filter has changed,
 * another map has stored its own branches. It does so only in focus: what comes up meanwhile leads to one search on
 * return.
 */
export function useBranchSearch({ centre, countryCode, isOneWayReturn, startKey, isReady }: SearchStart) {
  const mapId = useId();
  const isFocused = useIsFocused();
  const filters = useAppSelector(selectLocationFilters);
  const hasTimes = useAppSelector(selectHasFilterTimes);
  const partnerId = useAppSelector(selectOneWayPartnerId(isOneWayReturn));
  const stored = answers.get(useAppSelector(selectSpatialLocations));
  const [failedQuestion, setFailedQuestion] = useState<string>();
  /** Until the dead line is tried again. None when the server was reached in vain. */
  const [pauseMs, setPauseMs] = useState<number>();
  /** Of its failure people have heard. */
  const toldQuestion = useRef<string>(undefined);
  const [move, setMove] = useState<{ startKey: string; to: Coordinate }>();
  const lastAnswer = useRef<Answer>(undefined);
  const hasToldOfPartner = useRef(false);

  const movedTo = move?.startKey === startKey ? move.to : undefined;
  const question = JSON.stringify([startKey, movedTo, filters, isOneWayReturn, partnerId]);
  const answer = stored?.mapId === mapId && stored.startKey === startKey ? stored : undefined;
  const isAnswered = answer?.question === question;
  const isDue = isFocused && isReady && !isAnswered && failedQuestion !== question;
  const dueQuestion = isDue ? question : undefined;

  const isOfCountry = Boolean(countryCode) && !movedTo;
  const findEarlierAnswer = () =>
    lastAnswer.current?.startKey === startKey ? lastAnswer.current : undefined;

  // One turn for both calls: whoever presses something in between, and leaves that wait, still learns where cars are.
  const find = useEffectEvent((signal: AbortSignal, options?: CallOptions) =>
    inTurn(
      undefined,
      async part => {
        const known = isOfCountry ? findEarlierAnswer()?.ofCountry : undefined;
        const place = movedTo ? { centre: movedTo } : { centre, countryCode };
        const found = known?.length ? known : await findBranches(place, filters, part);
        if (signal.aborted) return undefined;
        const wishes = { filters, hasTimes, isOneWayReturn, partnerId };
        const cars = await findCars(found, wishes, signal, { turn: part.turn });
        return { found, cars };
      },
      options,
    ),
  );

  const keep = (branches: Branch[], cars: Cars, ofCountry: Branch[], answered = question) => {
    const { isInvalidCombo } = cars;
    const kept = { question: answered, mapId, startKey, movedTo, ofCountry, isInvalidCombo };
    lastAnswer.current = kept;
    answers.set(branches, kept);
    store(branches, cars);
  };

  const take = useEffectEvent((found: Branch[], cars: Cars) => {
    setPauseMs(undefined);
    const earlier = findEarlierAnswer();
    const ofCountry = isOfCountry ? found : (earlier?.ofCountry ?? []);
    const isNewPlace = answer?.movedTo !== movedTo;
    keep(isNewPlace ? joinBranches(found, ofCountry) : [...found], cars, ofCountry);

    if (!earlier && areOnlyPartners(found)) tell(ModalIds.servicePartners);
    else if (cars.refusesPartner && !hasToldOfPartner.current)
      hasToldOfPartner.current = tell(ModalIds.mapOneWayInvalidCombo);
  });

  const giveUp = useEffectEvent((failed: string, failure: unknown) => {
    setFailedQuestion(failed);
    const nextPause = pauseMs ? longer(pauseMs) : FIRST_PAUSE_MS;
    setPauseMs(isNetworkFailure(failure) ? nextPause : undefined);
    toldQuestion.current = failed;
    if (!answer) keep([], notAsked, findEarlierAnswer()?.ofCountry ?? [], '');
  });

  useEffect(() => {
    if (!dueQuestion) return undefined;
    const run = new AbortController();
    const { signal } = run;
    const search = async () => {
      // While the map opens, its filters are still being set. Only the last question is asked.
      await undefined;
      if (signal.aborted) return;
      const isTold = toldQuestion.current === dueQuestion;
      const result = await find(signal, isTold ? quietly : undefined).catch((failure: unknown) => {
        if (signal.aborted) return undefined;
        giveUp(dueQuestion, failure);
        if (!isTold) throw failure;
        return defaultCatcher('the branches of a map')(failure);
      });
      if (!result || signal.aborted) return;
      take(result.found, result.cars);
      if (result.cars.failure) throw result.cars.failure;
    };
    void search();
    return () => run.abort();
  }, [dueQuestion]);

  // What has failed is tried again when it could work, and on return.
  const tryAgain = () => setFailedQuestion(undefined);
  useNextChance(tryAgain);
  // The phone can count as connected all the time while the line is dead.
  useTimeout(tryAgain, failedQuestion === question ? pauseMs : undefined);
  useFocusEffect(
    useCallback(
      () => () => {
        setFailedQuestion(undefined);
        toldQuestion.current = undefined;
      },
      [],
    ),
  );

  return {
    /** False until a search has had an answer: before, nobody can say that there are no branches. */
    hasSearched: Boolean(answer?.question),
    /** The server was reached in vain, and is asked again only at another chance or for another place. */
    hasFailed: !pauseMs && failedQuestion === question,
    /** Whether what is found can still change by itself. */
    isSettled: isAnswered,
    isInvalidCombo: answer?.isInvalidCombo ?? false,
    /** Looks there, unless that is near the place of the last search. */
    searchAround: (to: Coordinate) => {
      const last = movedTo ?? (countryCode ? undefined : centre);
      if (failedQuestion === question || !isLocationWithinWiggle(last, to, FAR_ENOUGH))
        setMove({ startKey, to });
    },
  };
}

function store(branches: Branch[], { availability, isSoldOutArea, isUnknown }: Cars): void {
  setSoldOutArea(isSoldOutArea);
  setShouldByPassOneWayFilter(isUnknown);
  cacheUnavailableLocations(availability);
  setSpatialLocations(branches);
}

/** Never in place of another modal, such as the loader of a branch that was just chosen. */
function tell(id: ModalId): boolean {
  if (selectModalIsActive(globalState())) return false;
  showModal(id);
  return true;
}
