import { createSandbox } from '../../sandbox';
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
      return control('POST', 'next', plan);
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
  /** How long this one call is waited for. On a busy machine a limit for all calls also ends some that should work. */
  patienceMs?: number;
}

/** By path, the time limit of the next call. */
function keepLimits(): Map<string, number> {
  const limits = new Map<string, number>();
  httpClient.interceptors.request.use(request => {
    for (const [path, limit] of limits) {
      if (!request.url?.endsWith(`/${path}`)) continue;
      request.timeout = limit;
      limits.delete(path);
    }
    return request;
  });
  return limits;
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
