/*
 * Takes a request through the sandbox: it is matched to a family of calls, logged, checked for
 * faults, answered by a call or a plan, perhaps delayed, and then sent or dropped. The Exchange
 * carries the request, its world and its log entry through these steps. The order matters: the
 * call takes effect before the pause, while the session is added after it.
 */
import type { Request, RequestHandler, Response } from 'express';
import type { CallTable } from './call';
import { HttpError } from './call';
import type { Exchange } from './context';
import { REMEMBER_ME } from './context';
import type { ApiEntry } from './log';
import { outcomeOf } from './log';
import type { Answer } from './perform';
import { failure, perform, withSession } from './perform';
import type { Plan } from './plans';
import { addWarnings, plannedAnswer, takePlan } from './plans';
import { parseJson, readCookie, readQuery, readText } from './request';
import type { FoundCall, Target } from './routes';
import { router, targetOf } from './routes';
import type { Worlds } from './worlds';

/** Answers the mobile API, the location search and the content files. */
export function api(worlds: Worlds, calls: CallTable[]): RequestHandler {
  const findCall = router(calls);

  return async (request, response, next) => {
    const target = targetOf(request.path);
    if (!target) return next();

    const exchange = await receive(request, response, target, worlds);
    const { world, entry } = exchange;
    // A function and not a value, since the phone's network can change during the pause and is
    // asked about again afterwards.
    const isCut = () => !world.phone.network.isConnected;
    if (isCut()) return drop(exchange);

    // Broken requests leave before a plan is taken, so they don't use one up.
    const fault = findFault(exchange);
    if (fault) return send(failure(new HttpError(400, fault)), exchange);

    const found = findCall(entry.method, target);
    const plan = takePlan(world.plans, entry.method, target.path);
    const answer = decide(found, plan, exchange);
    if (plan?.delayMs) await pause(plan.delayMs, response);
    if (plan?.drop || isCut()) return drop(exchange);
    return send(answer, exchange, found);
  };
}

async function receive(
  request: Request,
  response: Response,
  target: Target,
  worlds: Worlds,
): Promise<Exchange> {
  const { method, headers } = request;
  const query = readQuery(request);
  const text = await readText(request);
  const body = method === 'GET' ? {} : parseJson(text);

  const world = worlds.of(request, response);
  const entry: ApiEntry = {
    kind: 'api',
    at: world.clock.now().toISOString(),
    method,
    path: target.path,
    query,
    headers,
    body: body ?? text,
  };
  // Logged before there is an answer, so that the log shows calls that are still waiting.
  world.log.push(entry);
  // The event also comes after an ordinary answer; `??=` then leaves the outcome that was written
  // before.
  response.once('close', () => (entry.answer ??= 'cancelled'));
  // Clearing the cookie writes an empty value, which has to count as nobody.
  const remembered = readCookie(request, REMEMBER_ME) || undefined;
  return { request, response, world, target, query, body, entry, remembered };
}

const API_HEADERS = ['locale', 'domain_country_of_residence', 'BRAND', 'CHANNEL', 'APP_VERSION', 'PLATFORM'];

/** What no client of the real server would get an answer to. */
function findFault({ request, target: { family, path }, query, body }: Exchange): string | undefined {
  if (family === 'api') {
    const header = API_HEADERS.find(name => !request.get(name));
    if (header) return `The header ${header} is missing.`;
  }
  if (family === 'search') {
    // Any key will do, even an empty one: developers have none.
    if (request.get('x-api-key') === undefined) return 'The header x-api-key is missing.';
    const member = ['cor', 'locale'].find(name => !query[name]);
    if (member) return `The query has no ${member}.`;
  }
  if (!body) return 'The body is neither a JSON record nor a list.';
  return isEncoded(path) ? undefined : 'The path is not encoded properly.';
}

function isEncoded(path: string): boolean {
  try {
    decodeURIComponent(path);
    return true;
  } catch {
    return false;
  }
}

const unknownPath: Answer = {
  status: 404,
  body: { error: 'The server has no such call.' },
  outcome: 'unknown path',
};

/** Lets the call take effect, unless a plan puts another answer in its place. */
function decide(found: FoundCall | undefined, plan: Plan | undefined, exchange: Exchange): Answer {
  // A plan may hold no answer of its own, only a delay or warnings, say. Then the call is
  // performed and the warnings are added. With `apply` the call is performed too, but the planned
  // answer hides its result.
  const planned = plan && plannedAnswer(plan);
  if (planned && !plan.apply) return planned;
  const answer = found ? perform(found.call, found.params, exchange) : unknownPath;
  return planned ?? (plan ? addWarnings(answer, plan) : answer);
}

/** Whose answers wait for their planned time. */
export const waiting = new Set<Request>();

/** A pause that ends early when the app gives up waiting. */
async function pause(milliseconds: number, response: Response): Promise<void> {
  const { req: request } = response;
  waiting.add(request);
  await new Promise<void>(resolve => {
    const timer = setTimeout(resolve, milliseconds);
    // Resolves instead of rejecting, so that the request leaves `waiting` and the handler runs to
    // its end, where send finds the response destroyed.
    response.once('close', () => {
      clearTimeout(timer);
      resolve();
    });
  });
  waiting.delete(request);
}

function drop({ response, entry }: Exchange): void {
  // Written before the connection is destroyed, or the close handler would call it cancelled. An
  // outcome that is already there stays.
  entry.answer ??= 'dropped';
  response.destroy();
}

function send(answer: Answer, exchange: Exchange, found?: FoundCall): void {
  const { response, entry } = exchange;
  // The app has gone; the outcome is left to the close handler.
  if (response.destroyed) return;
  // Without a found call, as for faults and unknown paths, there is no rule for the session and
  // the answer goes out as it is.
  const { status, body, outcome } = found ? withSession(answer, found.call, exchange) : answer;
  entry.answer = outcome ?? outcomeOf(status, body);
  response.status(status).json(body);
}
