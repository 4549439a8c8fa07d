/*
 * Sends a request for any host to one origin instead: only path and query survive from its
 * address, and the answer comes back as status, plain header object and text.
 */
import { createClient } from '../sandbox/testing';
import type { Answer, Request } from './launch';

/** A network in which every server is the sandbox. */
export function connectTo(origin: string): (request: Request) => Promise<Answer> {
  const client = createClient(origin);
  return async ({ method, url, headers, body }) => {
    const { pathname, search } = new URL(url);
    const answer = await client.send(method, pathname + search, body, {
      headers: Object.fromEntries(headers),
    });
    return {
      status: answer.status,
      headers: Object.fromEntries(answer.headers),
      text: await answer.text(),
    };
  };
}
