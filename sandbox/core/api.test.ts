/*
 * Tests the API handler over HTTP, with a small call table next to the sandbox's control calls on
 * one server. Tests prepare a world through /sandbox, knock, and then compare the answer, the log
 * and the number of knocks that took effect. The server and its worlds last for the whole file,
 * while each test gets a new client and with it a new world. Reading the number of knocks is a
 * logged call too, so the log has to be checked first wherever its exact entries matter.
 */
import express from 'express';
import type { Session } from '../../src/client-library/records';
import { createClient, serve } from '../testing';
import { api } from './api';
import type { CallTable } from './call';
import { refusal } from './call';
import { control } from './control';
import type { ApiEntry, LogEntry } from './log';
import { Worlds } from './worlds';

// Counts how often somebody knocked, which is all that can be told from outside about what took effect.
const calls: CallTable = {
  'POST knock': {
    session: 'member',
    // Causes every kind of effect before it may refuse, so that a refusal has a changed state, a
    // cookie and a link to undo. The mere presence of `refuse` in the body counts, whatever its
    // value.
    answer: ({ state, body, rememberMe, sendLink }) => {
      state.linksSent += 1;
      state.session.keepLoggedIn = true;
      rememberMe.set('K1');
      sendLink('ann@example.com', '/knock');
      if ('refuse' in (body as object)) throw refusal('NO', 'Nobody is at home.');
      return { knocks: state.linksSent };
    },
  },
  'GET knocks': { answer: ({ state }) => ({ knocks: state.linksSent }) },
  'GET times': { answer: ({ start, now }) => ({ start, now }) },
  'GET echo/{text}': { answer: ({ params, country }) => ({ ...params, country }) },
  'GET echo/known': { answer: () => ({ known: true }) },
  'GET search:echo/{text}': { answer: ({ params, country }) => ({ ...params, country }) },
  'GET secret': { session: 'whole', memberOnly: true, answer: () => ({}) },
};
const API = '/kovara-kwt/';
const SEARCH = '/kovara-sls/search/location/kovara/mobile/';

let server: Awaited<ReturnType<typeof serve>>;
let client: ReturnType<typeof createClient>;

beforeAll(async () => {
  const worlds = new Worlds();
  server = await serve(
    express()
      .use('/sandbox', control(worlds))
      .use(api(worlds, [calls])),
  );
});
// A new client brings no cookies from earlier tests, so plans, log, clock and counter start
// afresh.
beforeEach(() => {
  client = createClient(server.origin);
});
afterAll(() => server.close());

interface Knocked {
  knocks?: number;
  messages?: { code: string }[];
  go_to?: object;
  session?: Session;
}
const knock = (body: object = {}) => client.ask<Knocked>('POST', `${API}knock`, body);
/**
 * Asks by a GET, which plans for POST don't touch, but which adds an entry to the log.
 */
const knocks = async () => (await client.ask<Knocked>('GET', `${API}knocks`)).body.knocks;
const timeline = async () => (await client.ask<LogEntry[]>('GET', '/sandbox/log')).body;
/**
 * Leaves out notes such as the link that a successful knock sends, so that one knock counts as one
 * entry.
 */
const log = async () => (await timeline()).filter(entry => entry.kind === 'api');
/**
 * Plans for POST knock unless told otherwise: `planned` is spread last and can replace method and
 * path. The status is checked here so that a rejected plan fails at once, not as a puzzling answer
 * later.
 */
const plan = async (planned: object) =>
  expect(
    (await client.ask('POST', '/sandbox/next', { method: 'POST', path: 'knock', ...planned })).status,
  ).toBe(200);

test('a refused call changes nothing, and tells the session all the same', async () => {
  const refused = await knock({ refuse: true });
  expect(refused.body).toMatchObject({
    messages: [{ code: 'NO', priority: 'ERROR', display_as: 'alert' }],
    session: { tovo: { keep_me_logged_in_enabled: false } },
  });
  expect(refused.headers.getSetCookie().join()).not.toContain('remember_me');
  expect(await timeline()).toMatchObject([{ path: 'knock', answer: 'NO' }]);
  expect(await knocks()).toBe(0);

  const answered = await knock();
  // One knock, not two: the refused call counted only in its own copy of the state.
  expect(answered.body).toMatchObject({
    knocks: 1,
    session: { tovo: { keep_me_logged_in_enabled: true, remember_me_eligible: true } },
  });
  // The 30 days of REMEMBERED_MS in seconds: 30 * 24 * 60 * 60 = 2592000.
  expect(answered.headers.getSetCookie().join()).toMatch(/remember_me=K1; Max-Age=2592000;.*HttpOnly/);
  // Only the last two entries, as the refused knock and the count before it are in the log as
  // well. The call comes before its link because it is logged on arrival, and effects wait for
  // success.
  expect((await timeline()).slice(-2)).toMatchObject([
    { path: 'knock', answer: 'ok' },
    { facility: 'messages', call: 'link', args: { to: 'ann@example.com', link: '/knock' } },
  ]);
});

test('every browser context has a world of its own', async () => {
  await knock();
  await knock();
  expect(await knocks()).toBe(2);
  client = createClient(server.origin);
  expect(await knocks()).toBe(0);
});

test('a world that nobody used for a day is gone', async () => {
  await knock();
  // 25 hours, just over the day. The server runs in this process, so the mocked Date.now holds for
  // it too.
  const tomorrow = Date.now() + 25 * 60 * 60 * 1000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  expect(await knocks()).toBe(0);
  clock.mockRestore();
});

describe('a planned answer', () => {
  const error = { code: 'PLANNED', message: 'Planned.', priority: 'ERROR' };
  const warning = { code: 'CARE', message: 'Take care.', priority: 'WARN' };
  const session = expect.objectContaining({ tovo: expect.anything() });

  // The columns after the plan are the status, the body, the knocks that took effect, and the
  // outcome in the log. Warnings let the call happen and join its answer; the other plans replace
  // the answer, and the call happens only with `apply`.
  test.each([
    ['refuses', { messages: [error] }, 200, { messages: [error], session }, 0, 'PLANNED'],
    ['warns', { messages: [warning] }, 200, { messages: [warning], knocks: 1, session }, 1, 'CARE'],
    [
      'leads on',
      { goTo: { children: ['TIMEDOUT'] } },
      200,
      { go_to: { children: ['TIMEDOUT'] }, session },
      0,
      'TIMEDOUT',
    ],
    ['fails', { status: 503 }, 503, {}, 0, 'status 503'],
    ['fails in words', { status: 500, body: { why: 1 } }, 500, { why: 1 }, 0, 'status 500'],
    ['says anything', { body: { knocks: 7 } }, 200, { knocks: 7 }, 0, 'ok'],
    ['hides what happened', { status: 500, apply: true }, 500, {}, 1, 'status 500'],
  ])('%s', async (_does, planned, status, body, effect, outcome) => {
    await plan(planned);
    expect(await knock()).toMatchObject({ status, body });
    expect(await log()).toMatchObject([{ answer: outcome }]);
    expect(await knocks()).toBe(effect);
  });

  // With `apply` the knock counts although the client sees only a broken connection, just as when
  // an answer is lost on its way back.
  test.each([
    [{ drop: true }, 0],
    [{ drop: true, apply: true }, 1],
  ])('breaks the line: %j', async (planned, effect) => {
    await plan(planned);
    await expect(knock()).rejects.toThrow('fetch failed');
    expect(await log()).toMatchObject([{ answer: 'dropped' }]);
    expect(await knocks()).toBe(effect);
  });

  // The first plan serves two knocks and the second plan the third. The other two fit neither by
  // method nor by path, so the fourth knock gets its ordinary answer without messages.
  test('is used in its turn, as often as it says, and only for its path', async () => {
    await plan({ path: 'kn*', messages: [{ code: 'FIRST' }], times: 2 });
    await plan({ messages: [{ code: 'SECOND' }] });
    await plan({ method: 'GET', messages: [{ code: 'OTHER METHOD' }] });
    await plan({ path: 'knock/twice', messages: [{ code: 'OTHER PATH' }] });
    const codes = [];
    // One after the other, since knocks sent together could take the plans in any order.
    for (let index = 0; index < 4; index += 1) codes.push((await knock()).body.messages?.[0]?.code);
    expect(codes).toEqual(['FIRST', 'FIRST', 'SECOND', undefined]);
  });
});

/** Asks until the log shows what is expected. */
async function logged(isThere: (entries: ApiEntry[]) => boolean): Promise<ApiEntry[]> {
  // Each round is a request of its own, which gives the server time to go on. If the entry doesn't
  // come, only the test's timeout ends this.
  const entries = await log();
  return isThere(entries) ? entries : logged(isThere);
}

test('a late answer tells the session as it is when it leaves', async () => {
  await plan({ delayMs: 500, messages: [{ code: 'LATE' }] });
  const late = knock();
  // The first knock must have arrived before the second is sent, or the second could take the plan
  // and the delay.
  await logged(entries => entries.length === 1);
  await knock();
  // The planned answer replaced the first knock, so only the second can have set this flag. It
  // shows up because the session is added after the pause.
  expect((await late).body).toMatchObject({
    messages: [{ code: 'LATE' }],
    session: { tovo: { keep_me_logged_in_enabled: true } },
  });
});

test('a call that the app cancels has taken effect', async () => {
  // Far longer than the test should run, so that only the cancelling can end the pause.
  await plan({ delayMs: 60_000 });
  const cancel = new AbortController();
  const cancelled = client.send('POST', `${API}knock`, {}, { signal: cancel.signal });
  await logged(entries => entries.length === 1);
  cancel.abort();
  await expect(cancelled).rejects.toThrow('aborted');
  await logged(([entry]) => entry?.answer === 'cancelled');
  // The call was performed before the pause, so cancelling comes too late to undo it.
  expect(await knocks()).toBe(1);
});

test('without a network no call gets through', async () => {
  await plan({ messages: [{ code: 'KEPT' }] });
  await client.ask('PUT', '/sandbox/phone', { network: { isConnected: false } });
  await expect(knock()).rejects.toThrow('fetch failed');
  await client.ask('PUT', '/sandbox/phone', { network: null });
  // The plan is still there because a cut network ends a request before any plan is taken.
  expect((await knock()).body.messages).toEqual([{ code: 'KEPT' }]);
});

test('the clock moves the data along until they are made, and lets time pass afterwards', async () => {
  // Cut to the minute, so that the seconds passing between two requests don't matter.
  const times = async () => {
    const { start, now } = (await client.ask<{ start: string; now: string }>('GET', `${API}times`)).body;
    return [start.slice(0, 16), now.slice(0, 16)];
  };
  const setClock = (now: string | null) => client.ask('PUT', '/sandbox/phone', { now });

  await setClock('2031-06-10T09:00:00Z');
  // This first call makes the data, which fixes `start`. The next change of the clock moves only
  // `now`.
  expect(await times()).toEqual(['2031-06-10T09:00', '2031-06-10T09:00']);
  await setClock('2031-06-13T09:00:00Z');
  expect(await times()).toEqual(['2031-06-10T09:00', '2031-06-13T09:00']);
  await client.ask('POST', '/sandbox/reset');
  const [start = ''] = await times();
  // Cutting the seconds off can put `start` up to a minute back; two minutes leave room for that.
  expect(Math.abs(Date.parse(`${start}Z`) - Date.now())).toBeLessThan(120_000);
});

// Paths are decoded once, so %2520 becomes %20 and not a space. A literal path wins over one with
// a part in braces, three-letter countries become two-letter ones, and an empty header counts as
// missing. A guest's call for members is answered with status 200 and the code 401 in its
// messages.
test.each([
  ['GET', `${API}echo/a%2Fb%2520`, {}, 200, { text: 'a/b%20', country: 'GB' }],
  ['GET', `${API}echo/known`, {}, 200, { known: true }],
  ['GET', `${API}echo/x`, { domain_country_of_residence: 'USA' }, 200, { country: 'US' }],
  ['GET', `${API}echo/%`, {}, 400, { error: 'The path is not encoded properly.' }],
  ['GET', `${API}echo/x`, { BRAND: '' }, 400, { error: 'The header BRAND is missing.' }],
  ['GET', `${SEARCH}echo/x?cor=CAN&locale=en_GB`, { 'x-api-key': 'any' }, 200, { country: 'CA' }],
  ['GET', `${SEARCH}echo/x?cor=CA&locale=en_GB`, {}, 400, { error: 'The header x-api-key is missing.' }],
  ['GET', `${SEARCH}echo/x?cor=CA`, { 'x-api-key': 'any' }, 400, { error: 'The query has no locale.' }],
  ['GET', `${API}knock`, {}, 404, { error: expect.anything() }],
  ['GET', `${API}secret`, {}, 200, { messages: [{ code: '401' }], prax: {} }],
])('%s %s with %j: %i', async (method, path, headers, status, body) => {
  expect(await client.ask(method, path, undefined, { headers })).toMatchObject({ status, body });
});

// The first two don't parse; the last two are valid JSON but neither a record nor a list. The log
// keeps the raw text in place of a body.
test.each(['', '{', '1', 'null'])('the body %j is no body', async body => {
  expect((await client.ask('POST', `${API}knock`, body)).status).toBe(400);
  expect(await log()).toMatchObject([{ body, answer: 'status 400' }]);
});
