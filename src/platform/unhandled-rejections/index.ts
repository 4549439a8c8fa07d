interface Hermes {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }) => void;
}

/**
 * Hears of every failed promise that nobody handled, once, whatever it failed with. The engine itself tells, so
 * that async functions count too. There is one handler: a new one takes the place of the last.
 */
export function handleUnhandledRejections(handler: (reason: unknown) => void): void {
  const { HermesInternal: hermes } = globalThis as { HermesInternal?: Hermes };
  hermes?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => handler(reason),
  });
}
