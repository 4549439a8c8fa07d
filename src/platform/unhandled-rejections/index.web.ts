let stop = () => {};

export function handleUnhandledRejections(handler: (reason: unknown) => void): void {
  stop();
  const listener = (event: PromiseRejectionEvent) => {
    // Refusals of the server are records, and the handler's business. Exceptions belong in the console too.
    if (!(event.reason instanceof Error)) event.preventDefault();
    handler(event.reason);
  };
  window.addEventListener('unhandledrejection', listener);
  stop = () => window.removeEventListener('unhandledrejection', listener);
}
