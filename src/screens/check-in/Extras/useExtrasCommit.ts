import { useState } from 'react';

import { kmLogError, LogType } from '@/foundation/log';
import { chooseExtras } from '@/services/booking/check-in-changes';
import type { ExtrasChoice } from '@/services/calls/check-in';

/** So long the renter can go on changing before the server hears of it. */
const PAUSE = 500;

// The renter can leave the page before the server has the newest list, and come back.

/** The newest list, until the server surely has it. */
let open: ExtrasChoice | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let run: Promise<void> | undefined;

/** One list goes out after the other: the server could take two in the wrong order. */
async function sendNewest(): Promise<void> {
  while (open) {
    const choice = open;
    try {
      await chooseExtras(choice);
      if (open === choice) open = undefined;
    } catch (failure) {
      if (open === choice) throw failure;
    }
  }
}

/** For who gives the check-in up. What is on its way already can't be stopped. */
export function dropUnsentExtras(): void {
  clearTimeout(timer);
  open = undefined;
}

/** Tells the server which extras the renter takes. It always gets the whole list, and only the newest one counts. */
export function useExtrasCommit(tell: (failure: unknown) => void) {
  const [isLoading, setIsLoading] = useState(false);

  const send = async (): Promise<void> => {
    clearTimeout(timer);
    setIsLoading(true);
    run ??= sendNewest().finally(() => (run = undefined));
    await run.finally(() => setIsLoading(false));
  };

  return {
    isLoading,
    commitSoon: (choice: ExtrasChoice) => {
      open = choice;
      clearTimeout(timer);
      timer = setTimeout(() => {
        send().catch((failure: unknown) => {
          kmLogError(LogType.Service, 'Error while trying to commit extras on performCommitExtras');
          tell(failure);
        });
      }, PAUSE);
    },
    /** Sends what the renter sees, if the server may have something else. */
    settle: async (shown: ExtrasChoice) => {
      if (!open) return;
      open = shown;
      await send();
    },
  };
}
