/*
 * Tests the control calls by which a test or a developer steers a world: the phone, the flags, the
 * plans, the state and the log. Changes go in by HTTP and are checked in the answers, in the event
 * stream that pages listen to, and in the script that a page loads first. One server serves the
 * whole file, and a new client before each test keeps the worlds apart.
 */
import { runInNewContext } from 'node:vm';
import express from 'express';
import type { PhoneRecord } from '../../src/platform/simulated-phone/record';
import { createClient, serve } from '../testing';
import { control } from './control';
import { Worlds } from './worlds';

let server: Awaited<ReturnType<typeof serve>>;
let client: ReturnType<typeof createClient>;

beforeAll(async () => {
  server = await serve(express().use('/sandbox', control(new Worlds())));
});
beforeEach(() => {
  client = createClient(server.origin);
});
afterAll(() => server.close());

const putPhone = async (change: object) =>
  (await client.ask<PhoneRecord>('PUT', '/sandbox/phone', change)).body;

test('changes of the phone replace lists and single values, and null gives the start value back', async () => {
  // An empty change alters nothing and so returns the start values, to which the last step must
  // lead back.
  const start = await putPhone({});
  const granted = await putPhone({ permissions: { camera: { status: 'granted' } } });
  expect(granted.permissions.camera).toEqual({ status: 'granted', canAskAgain: true, answer: 'granted' });
  expect(granted.permissions.calendar.status).toBe('undetermined');

  const pressed = { id: '1', action: 'call', data: { trip: '70001' } };
  await putPhone({ notifications: { launch: pressed }, biometrics: { kinds: ['face', 'fingerprint'] } });
  // The second launch has no action and empty data. Had it been merged into the first, `call` and
  // the trip would still be there.
  const changed = await putPhone({
    notifications: { launch: { id: '2', data: {} } },
    biometrics: { kinds: ['face'] },
  });
  expect(changed.notifications.launch).toEqual({ id: '2', data: {} });
  expect(changed.biometrics.kinds).toEqual(['face']);

  // A replay service without a session stays silent.
  expect((await putPhone({ replay: { session: null } })).replay.session).toBeNull();
  // Null works at each level: for a whole facility as for the single member `launch`.
  expect(
    await putPhone({ permissions: null, notifications: { launch: null }, biometrics: null, replay: null }),
  ).toEqual(start);
});

// The last column is a part of the error that names the culprit. Misspelt names are refused rather
// than ignored, such as `delay` for `delayMs`, and a time without a zone is no instant. The text
// with the open brace is sent as it stands, to be no JSON.
test.each([
  ['PUT', 'phone', { permisions: {} }, 'phone.permisions'],
  ['PUT', 'phone', { app: { fontScale: '2' } }, 'phone.app.fontScale'],
  ['PUT', 'phone', { permissions: { camera: { status: 'allowed' } } }, 'granted'],
  ['PUT', 'phone', { now: '2025-06-10T09:00' }, 'instant'],
  ['PUT', 'phone', ['now'], 'record'],
  ['PUT', 'flags', '{"broken"', 'JSON'],
  ['POST', 'phone/events', { facility: 'app', event: 'shake' }, 'app.shake'],
  ['POST', 'phone/events', { facility: 'app', event: 'link' }, 'data.url'],
  ['POST', 'next', { path: 'profile', status: 500 }, 'method'],
  ['POST', 'next', { method: 'GET', path: 'profile', delay: 5 }, 'delay'],
  ['POST', 'next', { method: 'GET', path: 'profile', messages: [{}] }, 'messages[0].code'],
  ['PUT', 'state', { bookings: {} }, 'bookings'],
  ['PUT', 'state', { reservations: { 1: { mayChange: false } } }, 'reservations.1'],
  ['POST', 'log', { facility: 'links' }, 'list'],
])('%s %s refuses %j', async (method, path, body, reason) => {
  expect(await client.ask(method, `/sandbox/${path}`, body)).toMatchObject({
    status: 400,
    body: { error: expect.stringContaining(reason) },
  });
});

test('pages hear what is so, what changes, and what they missed', async () => {
  const page = await listen();
  expect(await page.next()).toMatchObject({ name: 'phone', data: { phone: { now: null } } });
  expect(await page.next()).toMatchObject({ name: 'flags', data: { changed: [] } });

  await client.ask('PUT', '/sandbox/flags', { 'kma-messaging-banner': [1], mine: true });
  const heard = await page.next();
  expect(heard).toMatchObject({
    name: 'flags',
    data: { flags: { mine: true }, changed: ['kma-messaging-banner', 'mine'] },
  });
  page.close();

  // Nobody listens now: these two changes have to be kept for the page that comes back.
  await client.ask('POST', '/sandbox/phone/events', { facility: 'app', event: 'link', data: { url: '/x' } });
  await client.ask('PUT', '/sandbox/flags', { mine: null });
  // The id of the last event heard tells the server where to resume. The phone and the flags come
  // first again, and are skipped, before the missed events follow.
  const back = await listen({ 'Last-Event-ID': heard.id });
  await back.next();
  await back.next();
  expect(await back.next()).toMatchObject({
    name: 'event',
    data: { facility: 'app', event: 'link', data: { url: '/x' } },
  });
  expect((await back.next()).data).toMatchObject({ changed: ['mine'] });

  // `mine` was removed earlier, so the reset changes only the banner's flag.
  await client.ask('POST', '/sandbox/reset');
  expect(await back.next()).toMatchObject({ name: 'phone' });
  expect((await back.next()).data).toMatchObject({
    flags: { 'kma-messaging-banner': [] },
    changed: ['kma-messaging-banner'],
  });
  back.close();
});

test("the camera can read the sample licence: its header points to the licence's data", async () => {
  const page = await listen();
  // Skips the phone and the flags, which open every stream.
  await page.next();
  await page.next();
  await client.ask('POST', '/sandbox/phone/events', {
    facility: 'camera',
    event: 'scan',
    data: { sample: 'ON' },
  });
  const { data } = (await page.next()).data as { data: { codes: { type: string; data: string }[] } };
  page.close();
  const barcode = data.codes[0]?.data ?? '';
  // The two groups of four digits after DL are the start and the length of the licence's data,
  // counted from the beginning of the barcode.
  const [, start = '', length = ''] = /ANSI \d{12}DL(\d{4})(\d{4})/.exec(barcode) ?? [];
  const elements = barcode.slice(Number(start), Number(start) + Number(length));
  // Has to fit from the first character to the closing carriage return, so that a start or length
  // that is off by one fails.
  expect(elements).toMatch(/^DLDAQPAT1NL\n[^]*\nDCGCAN\r$/);
});

test("the page's first script sets the clock before anything else reads it", async () => {
  await putPhone({ now: '2031-06-10T09:00:00Z' });
  const { body, headers } = await client.ask<string>('GET', '/sandbox/page.js');
  // The script carries the present time, so a stored copy would start a page with an old one.
  expect(headers.get('Cache-Control')).toBe('no-store');
  // Runs in a context of its own, where the script can replace Date without touching the test's.
  // The stub takes the place of the page's head.
  const page = runInNewContext(
    `${body}; ({ ...__SANDBOX__, made: new Date().toISOString(), now: Date.now(), past: new Date(0).getTime(), isDate: new Date() instanceof Date })`,
    { document: { head: { insertAdjacentHTML: () => {} } } },
  );
  expect(page).toMatchObject({ phone: { now: '2031-06-10T09:00:00Z' }, past: 0, isDate: true });
  expect(page.made).toMatch('2031-06-10T09:00');
  // The faked clock must run on from the time in the script; five seconds allow for a slow
  // machine.
  expect(page.now - Date.parse(page.time)).toBeLessThan(5000);
});

/** Opens the world's event stream. */
async function listen(headers: Record<string, string> = {}) {
  const stop = new AbortController();
  const { body } = await client.send('GET', '/sandbox/events', undefined, { headers, signal: stop.signal });
  const reader = (body as ReadableStream<Uint8Array>).getReader();
  const decoder = new TextDecoder();
  let text = '';
  return {
    close: () => stop.abort(),
    async next(): Promise<{ id: string; name: string; data: unknown }> {
      // A chunk may hold a part of an event or several. Reading goes on until a blank line ends
      // one, and `stream` keeps characters that are split between chunks whole.
      while (!text.includes('\n\n')) text += decoder.decode((await reader.read()).value, { stream: true });
      const [event = ''] = text.split('\n\n', 1);
      // Drops the event and its blank line; what follows stays for the next call.
      text = text.slice(event.length + 2);
      // Relies on the order id, event, data with one line each: "id: 7", "event: flags", "data:
      // {}" gives the id "7", the name "flags" and an empty record.
      const [, id = '', name = '', data = ''] = /^id: (.*)\nevent: (.*)\ndata: (.*)$/.exec(event) ?? [];
      return { id, name, data: JSON.parse(data) };
    },
  };
}
