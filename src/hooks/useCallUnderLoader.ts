import { useNavigation } from 'expo-router';
import { useRef } from 'react';

import { ModalIds, type ModalId } from '@/foundation/constants';
import { isRefusal } from '@/foundation/api-errors';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { defaultCatcher, isSilentFailure, tellFailure } from '@/services/errors';
import { LONGEST_WAIT_MS } from '@/services/in-time';
import { hasLeft, watchTurns } from '@/services/turns';
import { hideModalIfShown, showLoaderToLeave, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalIsActive } from '@/state/selectors/app-ui';

/** What a screen shows in place of the modals that each `Screen` has for its calls. */
export interface LoaderHost {
  /** The id of a `LoadingModal`. */
  loader?: ModalId;
  /** The modal that tells of a failure. */
  errorModal?: ModalId;
  /** Loads anew what the screen shows, when the server refuses what was to be done with it: it can be gone by now. */
  onRefusal?: () => void;
}

/** Waits for a call, and ends the run when the user has left the screen meanwhile. */
export type WhileHere = <Answer>(call: Promise<Answer>) => Promise<Answer>;

/** What comes after the loader, for those who are still there: another page, a modal. */
export type NextStep = () => unknown;

export interface LoaderOptions {
  /** For what only reads, with no page to follow: people keep the back key, and a newer call may start beside it. */
  mayLeave?: boolean;
  /** What the log says of a failure, in front of its reason. */
  log?: string;
  /** Takes the failure in place of the modal. Pass it to `tell` to let the modal show it after all. */
  onFailure?: (failure: unknown, tell: (failure: unknown) => void) => unknown;
}

export type CallUnderLoader = (
  task: (whileHere: WhileHere) => Promise<NextStep | void>,
  options?: LoaderOptions,
) => Promise<void>;

/**
 * The one way to make people wait for the server. The function that it gives shows the loader, runs the task, hides the
 * loader, and then does what the task has returned or tells of its failure. Only who is still on the screen sees any of
 * that; the task itself runs to its end. A second press starts nothing while it runs.
 *
 * Who has waited long gets the screen back by the back key, and gives up what this was for.
 */
export function useCallUnderLoader({
  loader = ModalIds.loadingModal,
  errorModal,
  onRefusal,
}: LoaderHost = {}): CallUnderLoader {
  const screen = useNavigation<Screen>();
  const running = useRef(0);
  const isHeld = useRef(false);

  const tell = (failure: unknown): void => {
    tellFailure(failure, errorModal);
    if (isRefusal(failure)) onRefusal?.();
  };

  return async (task, { mayLeave = false, log, onFailure = tell } = {}) => {
    // While the next screen slides in, a press still reaches this one.
    if (!mayLeave && (isHeld.current || !screen.isFocused())) return;
    running.current += 1;
    if (!mayLeave) isHeld.current = true;
    const startedAt = Date.now();
    const giveUp = watchTurns();
    let isFree = mayLeave;
    let hasGivenUp = false;

    const whileHere: WhileHere = async call => {
      const answer = await call;
      if (hasGivenUp || !screen.isFocused()) throw hasLeft;
      return answer;
    };
    const leave = () => {
      if (isFree || Date.now() < startedAt + LONGEST_WAIT_MS) return;
      isFree = true;
      hasGivenUp = giveUp();
      isHeld.current = false;
      hideModalIfShown(loader);
      stopWatching();
    };
    const showLoader = () => {
      (mayLeave ? showLoaderToLeave : showModal)(loader);
      lastToShow = running;
      leaveShown = leave;
    };
    if (screen.isFocused()) showLoader();
    // A link can lead away in the middle. Who comes back before the answer waits on.
    const stopWatching = screen.addListener('focus', () => {
      if (!selectModalIsActive(globalState())) showLoader();
    });

    let next: NextStep | undefined;
    try {
      next = (await task(whileHere)) ?? undefined;
    } catch (failure) {
      if (failure instanceof Error) defaultCatcher(`the call under ${loader}`)(failure);
      if (!isSilentFailure(failure)) {
        if (log) kmLogError(LogType.Service, log, reasonOf(failure));
        next = () => onFailure(failure, tell);
      }
    }

    stopWatching();
    running.current -= 1;
    if (!isFree) isHeld.current = false;
    // People had left the loader of what else is running, or they could not have pressed anything.
    const isLast = !isFree || running.current === 0;
    if (isLast && lastToShow === running) hideModalIfShown(loader);
    // It would take the place of the loader of the newer call.
    const isInTheWay = isFree && isHeld.current;
    if (screen.isFocused() && !isInTheWay) await next?.();
  };
}

/** Whose loader shows: screens share their ids. */
let lastToShow: unknown;
let leaveShown = () => {};

/** For the back key, which a loader takes. A server can keep silent for a minute: after ten seconds people wait no more. */
export const leaveLoader = (): void => leaveShown();

/** The navigator of the screen, which outlives the component: a card can go while its screen stays. */
interface Screen {
  isFocused(): boolean;
  addListener(event: 'focus', listener: () => void): () => void;
}
