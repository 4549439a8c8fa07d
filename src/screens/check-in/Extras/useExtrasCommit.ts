import { useRef, useState } from 'react';

import { CancelServicesKey, cancelService } from '@/foundation/cancel-registry';
import { commitExtras, type ExtrasChoice } from '@/services/calls/check-in';

/** So long the renter can go on changing before the server hears of it. */
const PAUSE = 500;

/** Tells the server which extras the renter takes. It always gets the whole list, and only the newest one counts. */
export function useExtrasCommit(tell: (failure: unknown) => void) {
  const [isLoading, setIsLoading] = useState(false);
  /** The newest list, until the server has it. */
  const open = useRef<ExtrasChoice>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestRun = useRef(0);

  /** Sends the newest list, if there is one that the server lacks. */
  const performCommitExtras = async (): Promise<void> => {
    clearTimeout(timer.current);
    const choice = open.current;
    if (!choice) return;

    cancelService(CancelServicesKey.checkInCommitExtras);
    latestRun.current += 1;
    const run = latestRun.current;
    setIsLoading(true);
    try {
      await commitExtras(choice, { skipShowNetworkErrorModal: true });
      if (open.current === choice) open.current = undefined;
    } finally {
      // One that a newer run has cancelled ends nothing.
      if (run === latestRun.current) setIsLoading(false);
    }
  };

  return {
    isLoading,
    settle: performCommitExtras,
    commitSoon: (choice: ExtrasChoice) => {
      open.current = choice;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => void performCommitExtras().catch(tell), PAUSE);
    },
  };
}
