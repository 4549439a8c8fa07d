import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isRefusal } from '@/foundation/api-errors';
import { ModalIds } from '@/foundation/constants';
import { kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { openQuestion } from '@/services/open-question';
import { quietly, type CallOptions } from '@/services/request';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { onReturnOfNetwork, onReturnToApp } from './return-to-app';
import { useCallUnderLoader } from './useCallUnderLoader';
import { useTellFailure } from './useTellFailure';

interface FirstTry {
  /** People wait for it. */
  hasLoader?: boolean;
  /** Nobody hears of its failure. */
  isQuiet?: boolean;
}

/**
 * Loads what a page shows as it opens, until it has come: again at the next chance, and when people return to the page.
 * They hear only of the first failure.
 *
 * `missing` names what is asked for, such as the id of a branch. While it is empty nothing is. The call comes without a
 * press, so it must only read: it never opens a booking, a check-in or a rental. One that gives false was answered with
 * nothing: nobody hears of it, and the next chance may bring more.
 *
 * Tells whether nothing is missing or the server has answered, be it by a refusal. Before that nobody can say that there
 * is nothing.
 */
export function useTryAgain(
  missing: string | undefined,
  ask: (missing: string, options?: CallOptions) => Promise<unknown>,
  { hasLoader = false, isQuiet = false }: FirstTry = {},
): boolean {
  const screen = useNavigation();
  const isFocused = useIsFocused();
  const underLoader = useCallUnderLoader();
  const tellFailure = useTellFailure();
  const latest = useRef(asNew(missing));
  const [answered, setAnswered] = useState<string>();

  const load = () => {
    if (latest.current.missing !== missing) latest.current = asNew(missing);
    if (!missing || !isFocused) return;
    const question = latest.current;
    const tryNow = (options?: CallOptions) =>
      question.tryNow(
        async () => {
          try {
            const answer = await ask(missing, options);
            setAnswered(missing);
            return answer;
          } catch (failure) {
            if (isRefusal(failure)) setAnswered(missing);
            throw failure;
          }
        },
        () => question === latest.current && screen.isFocused(),
      );

    const isFirst = !question.isAsked;
    question.isAsked = true;
    if (isFirst && hasLoader) return void underLoader(async () => void (await tryNow()), { mayLeave: true });
    const isTold = isFirst && !isQuiet;
    tryNow(isTold ? undefined : quietly).catch(isTold ? tellFailure : noteFailure);
  };

  const open = useEffectEvent((_missing: string | undefined, _isFocused: boolean) => load());
  useEffect(() => open(missing, isFocused), [missing, isFocused]);
  useNextChance(load);
  return !missing || answered === missing;
}

const asNew = (missing: string | undefined) => ({ missing, isAsked: false, tryNow: openQuestion() });

/** For the failure of a later try, of which nobody hears. */
export const noteFailure = (failure: unknown) =>
  kmLogWarn(LogType.Service, 'What a page misses has not come: ', reasonOf(failure));

/**
 * Runs when a call that has failed could work, on the page in front: the network is back, the message of the failure was
 * closed, or people return to the app. For pages that know better than `useTryAgain` what they miss.
 */
export function useNextChance(act: () => unknown): void {
  const isFocused = useIsFocused();
  const tryAgain = useEffectEvent(() => {
    if (isFocused) act();
  });
  useEffect(() => {
    const stops = [onReturnOfNetwork, onReturnToApp].map(watch => watch(() => tryAgain()));
    return () => stops.forEach(stop => stop());
  }, []);

  const modal = useAppSelector(selectModalVisible);
  const lastModal = useRef(modal);
  useEffect(() => {
    const closed = lastModal.current;
    lastModal.current = modal;
    // The end of a call is no reason.
    if (closed && closed !== ModalIds.loadingModal && !modal) tryAgain();
  }, [modal]);
}
