import { createSandbox } from '..';
import type { ServiceMessage, SessionAnswer } from '../../src/client-library/records';
import { createClient, serve } from '../testing';

export type Answer = SessionAnswer & { messages?: ServiceMessage[] };

/** The mobile API as the tests of a file call it: each test begins in a fresh world, at the time given. */
export function mobileApi({ now }: { now?: string } = {}) {
  let server: Awaited<ReturnType<typeof serve>>;
  let client: ReturnType<typeof createClient>;

  beforeAll(async () => {
    server = await serve(createSandbox());
  });
  beforeEach(async () => {
    client = createClient(server.origin);
    if (now) await travelTo(now);
  });
  afterAll(() => server.close());

  const ask = async <Body>(method: 'GET' | 'POST', endpoint: string, body?: unknown) =>
    (await client.ask<Body>(method, `/kovara-kwt/${endpoint}`, body)).body;
  const post = <Body = Answer>(endpoint: string, body: unknown = {}) => ask<Body>('POST', endpoint, body);
  const travelTo = (time: string) => client.ask('PUT', '/sandbox/phone', { now: time });

  return {
    get: <Body = Answer>(endpoint: string) => ask<Body>('GET', endpoint),
    post,
    logIn: (username: string, more: object = {}) =>
      post('profile/login', { username, password: 'Secret123', ...more }),
    travelTo,
    /** For what is not the mobile API's. */
    client: () => client,
    origin: () => server.origin,
  };
}
