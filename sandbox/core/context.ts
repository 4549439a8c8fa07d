import type { Request, Response } from 'express';
import { findCountry } from '../data/countries';
import type { CallContext } from './call';
import type { ApiEntry } from './log';
import type { Target } from './routes';
import type { World } from './world';

/** A request to one of the three families of calls, on its way through the sandbox. */
export interface Exchange {
  request: Request;
  response: Response;
  world: World;
  target: Target;
  query: Record<string, string>;
  /** Nothing when it was no JSON. */
  body: object | undefined;
  entry: ApiEntry;
  /** Who can be signed in again without a password: what the cookie says, or will say after this answer. */
  remembered: string | undefined;
}

export const REMEMBER_ME = 'remember_me';
const REMEMBERED_MS = 30 * 24 * 60 * 60 * 1000;

/**
 * What a call gets to work with, and the effects it wants to have outside the world's state. They wait until the
 * call has succeeded.
 */
export function createContext(
  exchange: Exchange,
  params: Record<string, string> = {},
): { context: CallContext; effects: (() => void)[] } {
  const { request, response, world, target, query, body = {} } = exchange;
  const effects: (() => void)[] = [];
  const country = target.family === 'search' ? query.cor : request.get('domain_country_of_residence');
  const locale = target.family === 'search' ? query.locale : request.get('locale');

  const rememberMe: CallContext['rememberMe'] = {
    value: exchange.remembered,
    set: value => keep(value, REMEMBERED_MS),
    clear: () => keep(undefined, 0),
  };
  const keep = (value: string | undefined, maxAge: number) => {
    rememberMe.value = value;
    effects.push(() => {
      exchange.remembered = value;
      response.cookie(REMEMBER_ME, value ?? '', { path: '/', httpOnly: true, maxAge });
    });
  };

  const context: CallContext = {
    state: structuredClone(world.data.state),
    start: world.data.start,
    now: world.clock.now(),
    origin: `${request.protocol}://${request.get('host')}`,
    country: findCountry(country ?? '')?.country_code ?? country ?? '',
    locale: locale ?? '',
    params,
    query,
    body,
    rememberMe,
    sendLink: (to, link) => effects.push(() => world.note('messages', 'link', { to, link })),
  };
  return { context, effects };
}
