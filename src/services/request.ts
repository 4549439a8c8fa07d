import type { Answered, RequestFailure, RequestOpts, RequestResult, Service, Thunk } from '@/client-library';
import { CONFIG } from '@/client-library/config/config';
import type { ArgsOf } from '@/client-library/request/request';
import { services } from '@/client-library/services';
import { CancelServicesKey, type CancelServiceKey } from '@/foundation/cancel-registry';
import type { NetworkState } from '@/platform/network';
import { readNetworkState } from '@/platform/network';
import { endIfOver, watchPerson } from '@/state/person';
import type { ReCaptchaAction } from './bot-protection';
import { matters, signs, type Effect } from './effect';
import { isHeldBack } from './in-doubt';
import { noteOutcome, openOwnRecord, type OwnRecord } from './own-record';
import { asAnswer, send, tellLater } from './send';
import { keepSession } from './session-check';
import { waitForSignOuts } from './sign-out-pending';
import { inTurn, type Turn } from './turns';

export * from '@/foundation/cancel-registry';

/** An entry of the client library's service tables with what it gets, or a function around one. */
export type AppServiceRequest<Args, Answer> = { service: Service<Args, Answer> } & ArgsOf<NoInfer<Args>>;

/** A call that the client library's own actions make, with these options. */
type AppAction<Answer> = (opts: RequestOpts) => Thunk<Promise<RequestResult<Answer>>>;
type AnyRequest = AppServiceRequest<unknown, unknown> | AppAction<unknown>;

export interface AppRequestOptions<Silent extends boolean = boolean> {
  /** The name under which the call can be cancelled while it runs. */
  cancelServiceKey?: CancelServiceKey;
  /** Fail with the whole answer instead of its first message. */
  allowMultipleErrors?: boolean;
  /** Complete with the failure instead of throwing it. */
  silent?: Silent;
  skipShowNetworkErrorModal?: boolean;
  /** The call belongs to a change whose turn it is. */
  turn?: Turn;
  /** The record that the call is about. It is opened first when the server has another one open. */
  of?: OwnRecord;
  /** Add a proof that a person makes the call. */
  recaptchaProcess?: ReCaptchaAction;
  /** The call is a part of a sign-out, which gives up with this signal. It waits for no other one. */
  signOut?: AbortSignal;
  /** The call is itself what others wait for, to learn who is signed in. */
  isCheck?: boolean;
  /** After so long it counts as unanswered: for what people can do without. */
  limitMs?: number;
  opts?: RequestOpts;
}

/** What every call of `calls/` and `booking/` takes last. */
export type CallOptions = Pick<
  AppRequestOptions,
  'skipShowNetworkErrorModal' | 'turn' | 'of' | 'isCheck' | 'limitMs' | 'opts'
>;

/** For calls that people have not asked for: they hear nothing of a missing network. */
export const quietly: CallOptions = { skipShowNetworkErrorModal: true };

/** What a call completes with. Only a silent one can complete with a failure: ask `isSuccess`. */
export type AppAnswer<Answer, Silent extends boolean = false> =
  | Answered<Answer>
  | (Silent extends true ? RequestFailure : never);

/** A call on its way. */
export interface Call {
  effect: Effect;
  request: AnyRequest;
  options: AppRequestOptions;
  /** Only the mobile API knows who calls. */
  isOfSession: boolean;
  /** What decides who is signed in waits for no check of that, and goes on when it has changed that. */
  decidesWhoIsThere: boolean;
  /** The session had ended, and its record with it. */
  hasEnded?: boolean;
}

/** Does its part before or after the rest of the way, and may go that once more. */
export type Step = (call: Call, next: (call: Call) => Promise<unknown>) => Promise<unknown>;

/** The way of every call, in this order. */
const steps: Step[] = [
  // What changes something waits for its turn, and until nothing of the matter is in doubt.
  takeTurn,
  // Once it is answered: what it has opened, or that nobody knows.
  noteOutcome,
  // Whose session has ended is signed in again. Then a refused call goes the rest of the way once more.
  keepSession,
  // The record of its page is open.
  openOwnRecord,
  // Who has signed out is gone.
  waitForSignOuts(signOutSilently),
  send,
];

/** Between any two steps the phone can come into other hands. What follows a call reaches only who has made it. */
const goOn =
  (step: number) =>
  async (call: Call): Promise<unknown> => {
    const { isOver } = call.options.opts ?? {};
    endIfOver(isOver);
    try {
      return await steps[step]?.(call, goOn(step + 1));
    } finally {
      endIfOver(isOver);
    }
  };

/**
 * The app's one road to the server. Each call says first what it does to what the server holds. It fails with a
 * `RequestError`, after telling the user of a missing network or a needed update. When the phone is in other hands by
 * then, it fails as cancelled, also a silent one.
 */
export function performAppRequest<Args, Answer, Silent extends boolean = false>(
  effect: Effect,
  request: AppServiceRequest<Args, Answer>,
  options?: AppRequestOptions<Silent>,
): Promise<AppAnswer<Answer, Silent>>;
export function performAppRequest<Answer, Silent extends boolean = false>(
  effect: Effect,
  request: AppAction<Answer>,
  options?: AppRequestOptions<Silent>,
): Promise<AppAnswer<Answer, Silent>>;
export function performAppRequest(
  effect: Effect,
  request: AnyRequest,
  options: AppRequestOptions = {},
): Promise<unknown> {
  const decidesWhoIsThere = options.isCheck === true || signs[effect] !== undefined;
  const isOver = decidesWhoIsThere ? undefined : (options.opts?.isOver ?? watchPerson());
  return goOn(0)({
    effect,
    request,
    options: { ...options, opts: { ...options.opts, isOver } },
    // What the library's own actions call is not known before. They all go to the mobile API.
    isOfSession: isFunction(request) || request.service(request.data ?? {}).origin === CONFIG.TOVO_ORIGIN_URL,
    decidesWhoIsThere,
  });
}

/**
 * Calls that only read go out at once, side by side, unless they need a record to stay open. Those that people have asked
 * for have a turn all the same: it ends when they wait no longer.
 */
async function takeTurn(call: Call, next: Parameters<Step>[1]): Promise<unknown> {
  const { effect, options } = call;
  const matter = matters[effect] ?? (options.of && 'booking');
  // Nobody is left half signed in or out.
  const isUnasked = call.decidesWhoIsThere || options.skipShowNetworkErrorModal;
  const hasTurn = matter ? !options.signOut : !isUnasked;
  const inOwnTurn = ({ turn }: CallOptions) => next({ ...call, options: { ...options, turn } });
  // Who signs in may find the session of somebody else, which has to end first.
  const manner = { goesOn: effect === 'ends session' };
  try {
    return await (hasTurn ? inTurn(matter, inOwnTurn, options, manner) : next(call));
  } catch (failure) {
    if (!isHeldBack(failure)) throw failure;
    if (options.silent) return asAnswer(failure);
    if (!options.skipShowNetworkErrorModal) tellLater(failure);
    throw failure;
  }
}

async function signOutSilently(signOut: AbortSignal): Promise<unknown> {
  const options = { silent: true, signOut } as const;
  const { profile, session } = services.tovo;
  const cancelServiceKey = CancelServicesKey.logout;
  await performAppRequest('signs out', { service: profile.logout }, { ...options, cancelServiceKey });
  return performAppRequest('ends session', { service: session.invalidate }, options);
}

/** Not connected when the phone does not answer. */
export async function getNetworkState(): Promise<NetworkState> {
  try {
    return await readNetworkState();
  } catch {
    return { isConnected: false, isInternetReachable: false, type: 'UNKNOWN' };
  }
}

export const isFunction = (value: unknown): value is (...args: never[]) => unknown =>
  typeof value === 'function';
/** Null is one too. */
export const isObject = (value: unknown): value is object | null => typeof value === 'object';
