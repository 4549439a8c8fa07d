import { isDeepStrictEqual } from 'node:util';

import type { APIRequestContext, Page } from 'playwright-core';

import type { ApiEntry, LogEntry, PlatformEntry } from '../../sandbox/core/log';
import type { Plan } from '../../sandbox/core/plans';
import { SAMPLE_PASSWORD } from '../../sandbox/data/people';
import type { StateChange } from '../../sandbox/data/change-state';
import type { WorldState } from '../../sandbox/data/state';
import { usualHeaders } from '../../sandbox/testing';
import type {
  FlagRecord,
  PhoneCalls,
  PhoneEvents,
  PhoneFacility,
  PhoneRecord,
} from '../../src/platform/simulated-phone/record';
import { readUntil } from './patience';

/** What changes in the phone: single answers of single facilities. */
type PhoneChange = { now?: string | null } & { [F in PhoneFacility]?: Partial<PhoneRecord[F]> };

type PlannedAnswer = Partial<Plan> & Pick<Plan, 'path'>;

/** Everything outside the app, as one journey has it: the back end, the phone, and a log of what they heard. */
export interface World {
  /** What the app sent and what it asked of the phone, oldest first. */
  log(): Promise<LogEntry[]>;
  /** What the back end holds now. */
  state(): Promise<WorldState>;
  /** Changes what the back end holds, as the counter or the website does: the app hears of it when it asks. */
  changesElsewhere(change: StateChange): Promise<void>;
  /** Waits until the app has had an answer to a call, such as "profile/login", the newest one if there are several. */
  sent(path: string): Promise<ApiEntry>;
  /** Waits until the app has asked this of the phone or of an outside service, and gives the newest one. */
  asked<F extends keyof PhoneCalls>(
    facility: F,
    call: keyof PhoneCalls[F] & string,
    /** Some of the values it was asked with. */
    args?: PlatformEntry['args'],
  ): Promise<PlatformEntry>;
  /** Plans the next answer to a call; a POST unless `method` says otherwise. */
  plan(answer: PlannedAnswer): Promise<void>;
  /** From now on the back end answers in its usual way. */
  dropPlans(): Promise<void>;
  /** Changes what the phone answers. */
  phone(change: PhoneChange): Promise<void>;
  /** Lets the phone report something by itself. */
  happens<F extends keyof PhoneEvents, E extends keyof PhoneEvents[F] & string>(
    facility: F,
    event: E,
    data: PhoneEvents[F][E],
  ): Promise<void>;
  flags(change: FlagRecord): Promise<void>;
  /** Calls the mobile API as the app would, in the same session. */
  call<Answer = unknown>(method: 'GET' | 'POST', path: string, body?: object): Promise<Answer>;
  /** Signs in a sample member, who stays signed in. The app finds it when it starts next. */
  signIn(email: string): Promise<void>;
}

const API = '/kovara-kwt/';

export function worldOf(page: Page): World {
  const client = page.context().request;
  const control = (method: string, path: string, data?: unknown) =>
    ask(client, method, `/sandbox/${path}`, data);
  const log = () => control('GET', 'log') as Promise<LogEntry[]>;
  const call = <Answer>(method: 'GET' | 'POST', path: string, body?: object) =>
    ask(client, method, API + path, body) as Promise<Answer>;

  /** Waits for the newest of the entries that fit. When one is not over yet, nobody reads an older one in its place. */
  async function waitFor<E extends LogEntry>(
    what: string,
    fits: (entry: LogEntry) => entry is E,
    isOver: (entry: E) => boolean = () => true,
  ): Promise<E> {
    const entries = await readUntil(log, seen => {
      const newest = seen.findLast(fits);
      return newest !== undefined && isOver(newest);
    });
    const found = entries.findLast(fits);
    if (found && isOver(found)) return found;
    throw new Error(`The app did not ${what}. The log:\n${entries.map(inShort).join('\n')}`);
  }

  return {
    log,
    state: () => control('GET', 'state') as Promise<WorldState>,
    changesElsewhere: async change => void (await control('PUT', 'state', change)),
    sent: path =>
      waitFor(
        `call ${path}`,
        (entry): entry is ApiEntry => entry.kind === 'api' && entry.path === path,
        ({ answer }) => !!answer,
      ),
    asked: (facility, call, args = {}) =>
      waitFor(
        `ask ${facility} to ${call} ${JSON.stringify(args)}`,
        (entry): entry is PlatformEntry =>
          entry.kind === 'platform' &&
          entry.facility === facility &&
          entry.call === call &&
          isDeepStrictEqual({ ...entry.args, ...args }, entry.args),
      ),
    plan: async answer => void (await control('POST', 'next', { method: 'POST', ...answer })),
    dropPlans: async () => void (await control('DELETE', 'next')),
    phone: async change => void (await control('PUT', 'phone', change)),
    happens: async (facility, event, data) => {
      // Nobody is so quick that a page is drawn, but does not hear of the phone yet.
      await page
        .evaluate(() => new Promise(resolve => requestIdleCallback(resolve, { timeout: 2000 })))
        .catch(() => undefined);
      await control('POST', 'phone/events', { facility, event, data });
    },
    flags: async change => void (await control('PUT', 'flags', change)),
    call,
    signIn: async username => {
      const credentials = { username, password: SAMPLE_PASSWORD, remember_credentials: true };
      await call('POST', 'profile/login', credentials);
    },
  };
}

function inShort(entry: LogEntry): string {
  return entry.kind === 'api'
    ? `  ${entry.method} ${entry.path}: ${entry.answer ?? 'under way'}`
    : `  ${entry.facility} ${entry.call}`;
}

async function ask(
  client: APIRequestContext,
  method: string,
  path: string,
  data?: unknown,
): Promise<unknown> {
  const response = await client.fetch(path, {
    method,
    data,
    headers: path.startsWith(API) ? usualHeaders : {},
  });
  if (!response.ok()) throw new Error(`${method} ${path}: ${response.status()} ${await response.text()}`);
  return response.json();
}
