import type { CallTable } from '../core/call';
import { HttpError } from '../core/call';

/** Calls that the server has and the sandbox doesn't yet. They say so, lest somebody takes them for empty answers. */
const names = ['GET deeplink/v3'];

export const laterCalls: CallTable = Object.fromEntries(
  names.map(name => [
    name,
    {
      answer: () => {
        throw new HttpError(501, `The sandbox has no "${name}" yet.`);
      },
    },
  ]),
);
