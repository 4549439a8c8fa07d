/*
 * Runs the sandbox behind a real server and checks over HTTP what it answers for pages, scripts,
 * pictures and calls. One server, started on a small temporary web build, serves the whole run,
 * while each test gets a client of its own. The last test starts a second server, where the
 * sandbox has no build and another handler follows it.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import express from 'express';
import { createSandbox } from '.';
import { createClient, serve } from './testing';

const folder = mkdtempSync(path.join(tmpdir(), 'web-build-'));
let server: Awaited<ReturnType<typeof serve>>;
let client: ReturnType<typeof createClient>;

beforeAll(async () => {
  writeFileSync(path.join(folder, 'index.html'), 'The app');
  writeFileSync(path.join(folder, 'app.js'), 'A script');
  server = await serve(createSandbox({ webBuild: folder }));
});
beforeEach(() => {
  client = createClient(server.origin);
});
afterAll(() => {
  server.close();
  rmSync(folder, { recursive: true });
});

// The third value need only occur somewhere in the body, so 'PNG' matches the signature inside the
// binary picture. An unknown script must give 404, not the app's page as the deep link does.
test.each([
  ['/', 200, 'The app'],
  ['/en/universal-deeplink.html?path=checkin', 200, 'The app'],
  ['/app.js', 200, 'A script'],
  ['/app-of-last-week.js', 404, 'Cannot GET'],
  ['/web/gb/en/help/faqs.html', 200, '/web/gb/en/help/faqs.html'],
  ['/images/cars/384/high/ECAR.png', 200, 'PNG'],
  ['/bin/ecom/deals.GB.json', 200, '{"dealsEnabled":true}'],
  ['/en/car-rental/deals/kovara/NONE.data.json', 404, 'error'],
  ['/kovara-kwt/session/current', 200, '"logged_in":false'],
  ['/kovara-kwt/session/past', 404, 'no such call'],
])('GET %s: %i', async (address, status, part) => {
  const response = await client.send('GET', address);
  expect(response.status).toBe(status);
  expect(await response.text()).toContain(part);
});

test('a page starts a world, before its scripts ask for anything', async () => {
  const cookiesOf = async (address: string) => (await client.send('GET', address)).headers.getSetCookie();
  expect(await cookiesOf('/app.js')).toEqual([]);
  // The order counts: the page sets the cookie first, and the session call after it must set none.
  expect(await cookiesOf('/trips')).toEqual([
    expect.stringMatching(/^sandbox_world=[^;]+; Path=\/; HttpOnly$/),
  ]);
  expect(await cookiesOf('/kovara-kwt/session/current')).toEqual([]);
});

test('without a network there are no pictures either', async () => {
  await client.ask('PUT', '/sandbox/phone', { network: { isConnected: false } });
  // The request itself must fail, as without a connection; an error status would still resolve.
  await expect(client.send('GET', '/images/flags/png/GB.png')).rejects.toThrow('fetch failed');
});

test('beside the bundler it leaves the pages of the app alone', async () => {
  const bundler = await serve(
    express()
      .use(createSandbox())
      .use((request, response) => void response.send(`Bundled ${request.url}`)),
  );
  const { body, headers } = await createClient(bundler.origin).ask('GET', '/trips?tab=past');
  // Closed before the checks, so that a failing one leaves no server open.
  bundler.close();
  expect(body).toBe('Bundled /trips?tab=past');
  expect(headers.getSetCookie()).toEqual([]);
});
