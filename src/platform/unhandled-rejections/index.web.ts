let stop = () => {};

export function handleUnhandledRejections(handler: (reason: unknown) => void): void {
  stop();
  const listener = ({ reason }: PromiseRejectionEvent) => handler(reason);
  window.addEventListener('unhandledrejection', listener);
  stop = () => window.removeEventListener('unhandledrejection', listener);
}
