import type { RequestListener, Server } from 'node:http';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

/** Serves a request handler on a free port. */
export async function serve(handler: RequestListener): Promise<{ origin: string; close: () => void }> {
  const server: Server = createServer(handler);
  await new Promise<void>(resolve => server.listen(0, resolve));
  return {
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.close();
      server.closeAllConnections();
    },
  };
}

interface Reply<Body> {
  status: number;
  headers: Headers;
  /** The JSON answer, or the text of any other. */
  body: Body;
}

/** What the app sends with every call of the mobile API. */
export const usualHeaders = {
  locale: 'en_GB',
  domain_country_of_residence: 'GB',
  BRAND: 'KOVARA',
  CHANNEL: 'APP',
  APP_VERSION: '8.1.0',
  PLATFORM: 'ANDROID',
};

/** Talks to the sandbox as one browser context does: it keeps its cookies, and so its world. */
export function createClient(origin: string) {
  const cookies = new Map<string, string>();

  const send = async (method: string, path: string, body?: unknown, more: RequestInit = {}) => {
    const response = await fetch(origin + path, {
      method,
      body: typeof body === 'string' ? body : JSON.stringify(body),
      ...more,
      headers: {
        ...usualHeaders,
        cookie: Array.from(cookies, ([name, value]) => `${name}=${value}`).join('; '),
        ...more.headers,
      },
    });
    for (const cookie of response.headers.getSetCookie()) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
      cookies.set(name, value);
    }
    return response;
  };

  return {
    send,
    async ask<Body = unknown>(...request: Parameters<typeof send>): Promise<Reply<Body>> {
      const response = await send(...request);
      const text = await response.text();
      const isJson = response.headers.get('content-type')?.includes('json');
      return {
        status: response.status,
        headers: response.headers,
        body: (isJson ? JSON.parse(text) : text) as Body,
      };
    },
  };
}
