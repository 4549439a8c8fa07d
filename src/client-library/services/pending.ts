// Filled next.
import type { ServiceDescriptor } from '../request/types';

/** Stands in a table for an entry that isn't written yet. */
export const pending =
  <Args, Answer>(): ((args?: Args) => ServiceDescriptor<Answer>) =>
  () => ({ origin: '', endpoint: '' });

/** The same for an entry that can't be called without its argument. */
export const pendingWith = <Args, Answer>(): ((args: Args) => ServiceDescriptor<Answer>) => pending();
