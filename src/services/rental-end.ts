import { awaitedTask } from './in-time';

const end = awaitedTask();

/** Runs the call that closes the open rental. */
export const trackRentalEnd = end.track;

/** Runs a call that opens a rental. On a slow line the end of the one before could overtake it, and close the new one. */
export const afterRentalEnd = <Answer>(call: () => Promise<Answer>): Promise<Answer> =>
  end.getRunning()?.then(call) ?? call();
