import type { ServiceMessage, TovoSession } from '../../src/client-library/records';
import type { WorldState } from '../data/state';

/** What a call gets to work with. */
export interface CallContext {
  /** The world's data. A copy: what is changed here holds only when the call succeeds. */
  state: WorldState;
  /** The day that all data are relative to, at the moment they were made. */
  start: Date;
  /** The world's present moment. */
  now: Date;
  /** Scheme and host of the request, for addresses inside answers: "http://localhost:4310". */
  origin: string;
  /** The user's country in two letters, from the request's headers or, for searches, its query. */
  country: string;
  /** "en_GB" */
  locale: string;
  /** Parts of the path, decoded once. */
  params: Record<string, string>;
  query: Record<string, string>;
  /** The JSON body; `{}` for a GET. */
  body: unknown;
  /** The `remember_me` cookie: who can be signed in again without a password. */
  rememberMe: {
    value: string | undefined;
    set: (value: string) => void;
    clear: () => void;
  };
  /** "Sends" somebody a link by e-mail or text message: it can be read in the world's log. */
  sendLink: (to: string, link: string) => void;
}

export interface Call {
  /**
   * How the session travels: `member` adds the whole record under `session`, to refusals too; `whole` means
   * that the answer is the session record itself.
   */
  session?: 'member' | 'whole';
  /** Only for a signed-in member; a guest gets the code "401". */
  memberOnly?: boolean;
  answer: (context: CallContext) => object;
}

/**
 * Calls by method and path, with path parts in braces: "GET location/{id}" is a call of the mobile API, "GET
 * search:text/{q}" one of the location search, and "GET /bin/ecom/deals.{country}.json", with a slash in front, a
 * content file.
 */
export type CallTable = Record<string, Call>;

/** Ends a call with messages instead of an answer. Nothing that the call did holds. */
export class Refusal extends Error {
  constructor(
    readonly messages: ServiceMessage[],
    /** Changes the world's state all the same, for answers that are refused only once. */
    readonly remember?: (state: WorldState) => void,
  ) {
    super(messages.map(({ code }) => code).join(', '));
  }
}

export function refusal(
  code: string,
  message: string,
  more: Partial<Omit<ServiceMessage, 'code' | 'message'>> = {},
): Refusal {
  return new Refusal([{ code, message, priority: 'ERROR', display_as: 'alert', ...more }]);
}

/** The expired booking that is told by `go_to` instead of messages. */
export class TimedOut extends Error {}

/** An answer without a body that the app could read: the request is broken, or asks for what doesn't exist. */
export class HttpError extends Error {
  constructor(
    readonly status: 400 | 404,
    message: string,
  ) {
    super(message);
  }
}

export const SESSION_TIMEOUT_SECONDS: TovoSession['timeout'] = 1200;
