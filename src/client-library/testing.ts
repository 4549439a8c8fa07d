import { AxiosError, getAdapter } from 'axios';

import { createSandbox } from '../../sandbox';
import { waiting } from '../../sandbox/core/api';
import type { ApiEntry } from '../../sandbox/core/log';
import type { Plan } from '../../sandbox/core/plans';
import { serve } from '../../sandbox/testing';
import type { Config } from './config/config';
import { CONFIG } from './config/config';
import { httpClient } from './request/http-client';
import { Timeout } from './request/session-timer';

// A running countdown would keep the test's process alive.
const { _stopTimer: stopTimer } = Timeout;

/**
 * A sandbox for tests of calls. Such a test begins with the line "@jest-environment node" in a comment, because jest's
 * phone has no network.
 */
export async function startSandbox() {
  const { origin, close } = await serve(createSandbox());
  const atStart = { ...CONFIG };
  const cookies = keepCookies();
  const limits = keepLimits();

  const control = async <Answer>(method: string, path: string, data?: object): Promise<Answer> =>
    (await httpClient.request<Answer>({ method, url: `${origin}/sandbox/${path}`, data })).data;

  const stop = () => {
    stopTimer();
    Object.assign(CONFIG, { SERVICE_REQUEST_TIMEOUT: undefined }, atStart);
  };

  return {
    origin,
    /** Points the library to a fresh world. */
    reset(config: Partial<Config> = {}) {
      stop();
      cookies.clear();
      limits.clear();
      Object.assign(CONFIG, {
        TOVO_ORIGIN_URL: `${origin}/kovara-kwt/`,
        SOLR_ORIGIN_URL: `${origin}/kovara-sls/search/location/`,
        SOLR_API_KEY: 'key',
        BRAND: 'KOVARA',
        CHANNEL: 'MOBILE',
        COUNTRY: 'GB',
        LOCALE: 'en_GB',
        TOVO_HEADERS: { APP_VERSION: '8.1.0', PLATFORM: 'ANDROID' },
        ...config,
      });
    },
    /** What the server got. */
    log: () => control<ApiEntry[]>('GET', 'log'),
    /** Plans the next answer of a call. */
    plan: ({ patienceMs, ...plan }: PlannedAnswer) => {
      if (patienceMs) limits.set(plan.path, patienceMs);
      return control('POST', 'next', patienceMs ? { ...plan, delayMs: undefined } : plan);
    },
    cutLine: () => control('PUT', 'phone', { network: { isConnected: false } }),
    close() {
      stop();
      close();
    },
  };
}

export interface PlannedAnswer extends Omit<Plan, 'times'> {
  times?: number;
  /** How long this one call is waited for in vain, once the server has done what it asks. */
  patienceMs?: number;
}

/** By path, when the next call runs out of time. On a busy machine a real limit could end it before the server has it. */
function keepLimits(): Map<string, number> {
  const limits = new Map<string, number>();
  wrapTransport(async (request, send) => {
    const answer = await send();
    for (const [path, limit] of limits) {
      if (!request.url?.endsWith(`/${path}`)) continue;
      limits.delete(path);
      await new Promise(resolve => setTimeout(resolve, limit));
      throw new AxiosError('timeout', AxiosError.ECONNABORTED, request);
    }
    return answer;
  });
  return limits;
}

type Transport = ReturnType<typeof getAdapter>;

/** Comes between the HTTP client and the network. */
function wrapTransport(
  wrap: (request: Parameters<Transport>[0], send: () => ReturnType<Transport>) => ReturnType<Transport>,
): void {
  const { defaults } = httpClient;
  const transport = getAdapter(defaults.adapter);
  defaults.adapter = request => wrap(request, () => transport(request));
}

/** So often the process looks for something to do before time goes on. */
const QUIET_TURNS = 5;

/**
 * A clock for tests of calls that wait for each other, in place of the real one. It stands still while the app or the
 * sandbox works, and jumps when both only wait. So it doesn't matter how long anything takes on a busy machine. Gives what
 * stops it.
 */
export function startClock(): () => void {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'performance', 'hrtime'] });
  const underWay = new Set<string>();
  let calls = 0;
  wrapTransport(async (request, send) => {
    const number = `${(calls += 1)}`;
    request.headers.set('number', number);
    underWay.add(number);
    return send().finally(() => underWay.delete(number));
  });

  const isAnybodyBusy = () => {
    const held = new Set(Array.from(waiting, ({ headers }) => headers.number));
    return Array.from(underWay).some(number => !held.has(number));
  };
  let quietTurns = 0;
  let next: NodeJS.Immediate;
  const turn = () => {
    quietTurns = isAnybodyBusy() ? 0 : quietTurns + 1;
    if (quietTurns > QUIET_TURNS) {
      quietTurns = 0;
      jest.advanceTimersToNextTimer();
    }
    next = setImmediate(turn);
  };
  turn();
  return () => clearImmediate(next);
}

/** What a browser does by itself. */
function keepCookies(): Map<string, string> {
  const cookies = new Map<string, string>();
  httpClient.interceptors.request.use(request => {
    request.headers.set('Cookie', Array.from(cookies, pair => pair.join('=')).join('; '));
    return request;
  });
  httpClient.interceptors.response.use(response => {
    for (const cookie of response.headers['set-cookie'] ?? []) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
      cookies.set(name, value);
    }
    return response;
  });
  return cookies;
}
