import { useRef, useState } from 'react';

import { CancelServicesKey, cancelService } from '@/foundation/cancel-registry';
import { kmLogError, LogType } from '@/foundation/log';
import { commitExtras, type ExtrasChoice } from '@/services/calls/check-in';
import { isCancelFunctionError } from '@/services/errors';

/** So long the renter can go on changing before the server hears of it. */
const PAUSE = 500;

// The renter can leave the page before the server has the newest list, and come back.

/** The newest list, until the server surely has it. */
let open: ExtrasChoice | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Tells the server which extras the renter takes. It always gets the whole list, and only the newest one counts. */
export function useExtrasCommit(tell: (failure: unknown) => void) {
  const [isLoading, setIsLoading] = useState(false);
  const latestRun = useRef(0);

  const performCommitExtras = async (choice: ExtrasChoice): Promise<void> => {
    clearTimeout(timer);
    cancelService(CancelServicesKey.checkInCommitExtras);
    latestRun.current += 1;
    const run = latestRun.current;
    setIsLoading(true);
    try {
      await commitExtras(choice, { skipShowNetworkErrorModal: true });
      if (open === choice) open = undefined;
    } finally {
      // One that a newer run has cancelled ends nothing.
      if (run === latestRun.current) setIsLoading(false);
    }
  };

  return {
    isLoading,
    commitSoon: (choice: ExtrasChoice) => {
      open = choice;
      clearTimeout(timer);
      timer = setTimeout(() => {
        performCommitExtras(choice).catch((failure: unknown) => {
          if (isCancelFunctionError(failure)) return;
          kmLogError(LogType.Service, 'Error while trying to commit extras on performCommitExtras');
          tell(failure);
        });
      }, PAUSE);
    },
    /** Sends what the renter sees, if the server may have something else. */
    settle: async (shown: ExtrasChoice) => {
      if (!open) return;
      open = shown;
      await performCommitExtras(shown);
    },
  };
}
