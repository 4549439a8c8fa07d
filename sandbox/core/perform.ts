import { isDeepStrictEqual } from 'node:util';
import type { WorldState } from '../data/state';
import { sessionRecord } from '../session';
import type { Call } from './call';
import { HttpError, Refusal, refusal, TimedOut } from './call';
import type { Exchange } from './context';
import { createContext } from './context';

export interface Answer {
  status: number;
  body: object;
  /** Comes from the call, or from a refusal in its place, and so has the session that the call's answers have. */
  hasSession?: boolean;
  /** What the log tells, when status and body don't. */
  outcome?: string;
}

/** Lets a call take effect as a whole, or not at all. */
export function perform(call: Call, params: Record<string, string>, exchange: Exchange): Answer {
  const { world } = exchange;
  const { context, effects } = createContext(exchange, params);
  try {
    if (call.memberOnly && !context.state.session.memberNumber) throw refusal('401', 'Please sign in.');
    const body = call.answer(context);
    exchange.entry.changed = changesBetween(world.data.state, context.state);
    world.data.state = context.state;
    for (const effect of effects) effect();
    return { status: 200, body, hasSession: true };
  } catch (error) {
    if (error instanceof Refusal) error.remember?.(world.data.state);
    return failure(error);
  }
}

/** The parts of the state that differ; of the session each record by itself. */
function changesBetween(before: WorldState, after: WorldState): string[] {
  const partsOf = ({ session, ...others }: WorldState): Record<string, unknown> => ({
    ...others,
    ...Object.fromEntries(Object.entries(session).map(([name, part]) => [`session.${name}`, part])),
  });
  const [old, fresh] = [partsOf(before), partsOf(after)];
  return Object.keys({ ...old, ...fresh }).filter(name => !isDeepStrictEqual(old[name], fresh[name]));
}

export function failure(error: unknown): Answer {
  if (error instanceof Refusal) return { status: 200, body: { messages: error.messages }, hasSession: true };
  if (error instanceof TimedOut)
    return { status: 200, body: { go_to: { children: ['TIMEDOUT'] } }, hasSession: true };
  if (error instanceof HttpError) return { status: error.status, body: { error: error.message } };
  console.error(error);
  return { status: 500, body: { error: String(error) } };
}

/** The answer as it is sent, with the session as it is at that moment unless the call has brought another. */
export function withSession(answer: Answer, call: Call, exchange: Exchange): Answer {
  if (!answer.hasSession || !call.session) return answer;
  try {
    const session = sessionRecord(createContext(exchange).context);
    const body = call.session === 'whole' ? { ...session, ...answer.body } : { session, ...answer.body };
    return { ...answer, body };
  } catch (error) {
    return failure(error);
  }
}
