import type { GoTo, ServiceMessage } from '../../src/client-library/records';
import type { Reader } from './body';
import { anyRecord, count, flag, list, oneOf, optional, read, record, text } from './body';
import { HttpError } from './call';
import type { Answer } from './perform';

/** How the next calls of a path are answered instead of the usual way. */
export interface Plan {
  method: string;
  /** The endpoint. A `*` at its end stands for any rest. */
  path: string;
  times: number;
  messages?: ServiceMessage[];
  goTo?: GoTo;
  status?: number;
  /** The whole answer. */
  body?: object;
  drop?: boolean;
  delayMs?: number;
  apply?: boolean;
}

export function readPlan(body: unknown): Plan {
  const plan = read(body, members);
  const unknown = Object.keys(body as object).filter(name => !Object.hasOwn(members, name));
  if (unknown.length > 0) throw new HttpError(400, `A plan has no ${unknown.join(', ')}.`);
  return { ...plan, times: plan.times ?? 1 };
}

/** The oldest plan for a call, which is then used once. */
export function takePlan(plans: Plan[], method: string, path: string): Plan | undefined {
  const plan = plans.find(plan => plan.times > 0 && plan.method === method && fits(plan.path, path));
  if (plan) plan.times -= 1;
  return plan;
}

/** What a plan puts in the place of the call's own answer, if anything. */
export function plannedAnswer({ drop, status, body, messages, goTo }: Plan): Answer | undefined {
  if (drop || status !== undefined || body !== undefined) return { status: status ?? 200, body: body ?? {} };
  const refuses = messages !== undefined && !messages.every(isWarning);
  if (!refuses && !goTo) return undefined;
  return { status: 200, body: { messages, go_to: goTo }, hasSession: true };
}

/** Warnings stand beside a complete answer. A refusal stays what it is. */
export function addWarnings(answer: Answer, { messages }: Plan): Answer {
  const { messages: own = [] } = answer.body as { messages?: ServiceMessage[] };
  return messages && own.length === 0 ? { ...answer, body: { ...answer.body, messages } } : answer;
}

function isWarning({ priority }: ServiceMessage): boolean {
  return priority === 'WARN';
}

function fits(planned: string, path: string): boolean {
  return planned.endsWith('*') ? path.startsWith(planned.slice(0, -1)) : path === planned;
}

const status: Reader<number> = (value, name) => {
  const code = count(value, name);
  if (code < 200 || code > 599) throw new HttpError(400, `${name} is not an HTTP status.`);
  return code;
};

const answerBody: Reader<object> = (value, name) => {
  if (typeof value !== 'object' || value === null) throw new HttpError(400, `${name} is no answer.`);
  return value;
};

// Messages and steps are sent as they are given, so that odd ones can be tried too.

const message: Reader<ServiceMessage> = (value, name) => {
  record({ code: text })(value, name);
  return value as ServiceMessage;
};

const goTo: Reader<GoTo> = (value, name) => anyRecord(value, name) as unknown as GoTo;

const members = {
  method: oneOf('GET', 'POST'),
  path: text,
  times: optional(count),
  messages: optional(list(message)),
  goTo: optional(goTo),
  status: optional(status),
  body: optional(answerBody),
  drop: optional(flag),
  delayMs: optional(count),
  apply: optional(flag),
};
