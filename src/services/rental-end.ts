import { inTime } from './in-time';

let running: Promise<unknown> | undefined;

/** Runs the call that closes the open rental. */
export function trackRentalEnd<Answer>(call: Promise<Answer>): Promise<Answer> {
  const own = inTime(
    call.catch(() => undefined),
    undefined,
  ).finally(() => {
    if (running === own) running = undefined;
  });
  running = own;
  return call;
}

/** Runs a call that opens a rental. On a slow line the end of the one before could overtake it, and close the new one. */
export const afterRentalEnd = <Answer>(call: () => Promise<Answer>): Promise<Answer> =>
  running ? running.then(call) : call();
