/*
 * Runs the simulated phone against a sandbox that exists only in globals. The faked `fetch` writes
 * each request into `requests` and then behaves as the current `answer` does, the faked
 * `EventSource` keeps its listeners in `stream` for `tell` to call, and `leavePage` holds the
 * page's last listener. Tests act through `phone`, move the fake clock so that the outbox's timers
 * fire, and compare what was requested or heard.
 */
import type * as SimulatedPhone from './index';
import type { PhoneRecord } from './record';

type Phone = typeof SimulatedPhone;

/**
 * Holds just the facilities that these tests touch; a test that reads another one has to add it
 * here.
 */
const START = {
  position: { latitude: 51.5, longitude: -0.1, fails: false },
  links: { cannotOpen: [] as string[] },
};

let phone: Phone;
let requests: { method: string; path: string; body: unknown }[];
let answer: (signal?: AbortSignal) => Promise<Partial<Response>>;
let stream: Record<string, (event: { data: string }) => void>;
let leavePage: () => void;

const isOk = async () => ({ ok: true, status: 200 });
const isUnreachable = async () => {
  throw new TypeError('Failed to fetch');
};
/**
 * Settles only through an abort. The outbox aborts its regular requests after 10 seconds, but
 * passes no signal for those it sends as the page goes away, so these stay open.
 */
const neverAnswers = (signal?: AbortSignal) =>
  new Promise<never>((_, reject) => signal?.addEventListener('abort', () => reject(new Error('aborted'))));

beforeEach(() => {
  jest.useFakeTimers();
  // The outbox keeps its queues and its timer in module variables. Without a fresh load, reports
  // left over from one test would go out in the next.
  jest.resetModules();
  requests = [];
  answer = isOk;
  stream = {};
  // Has to come before the `require` below, because some of these values are read while modules
  // load.
  Object.assign(globalThis, {
    __SANDBOX__: { phone: START, flags: {}, time: new Date().toISOString() },
    fetch: (
      path: string,
      { method, body, signal }: { method: string; body: string; signal?: AbortSignal },
    ) => {
      requests.push({ method, path, body: JSON.parse(body) });
      return answer(signal);
    },
    EventSource: class {
      addEventListener(name: string, listener: (event: { data: string }) => void) {
        stream[name] = listener;
      }
    },
    addEventListener: (_name: 'pagehide', listener: () => void) => {
      leavePage = listener;
    },
  });
  phone = require('./index') as Phone;
});

afterEach(() => jest.useRealTimers());

/**
 * Plays a message from the sandbox. One that nobody listens to is dropped silently, so a missing
 * listener shows up in the expectations rather than here.
 */
function tell(event: string, data: object) {
  stream[event]?.({ data: JSON.stringify(data) });
}

const open = (url: string) => phone.reportCall('links', 'open', { url });
const opened = (url: string) => ({ facility: 'links', call: 'open', args: { url } });

// The first two reports are lists for the same path and share a request. The change in between has
// another path and ends that request, and the third report may not overtake it to join them.
test('sends what the app asked for in its order, together where it can', async () => {
  open('a');
  open('b');
  phone.updatePhone('position', { fails: true });
  open('c');
  await jest.runAllTimersAsync();

  expect(requests).toEqual([
    { method: 'POST', path: '/sandbox/log', body: [opened('a'), opened('b')] },
    { method: 'PUT', path: '/sandbox/phone', body: { position: { fails: true } } },
    { method: 'POST', path: '/sandbox/log', body: [opened('c')] },
  ]);
});

// An unreachable sandbox is tried again every second. With a silent one, the first request is
// aborted at 10,000 ms, "a" goes back in front of "b", and both leave at 11,000 ms.
test.each([
  ['is away', isUnreachable],
  ['keeps silent', neverAnswers],
])('keeps reports while the sandbox %s, and sends each once it is back', async (_how, trouble) => {
  answer = trouble;
  open('a');
  await jest.advanceTimersByTimeAsync(5000);
  open('b');
  answer = isOk;
  // Forgets the failed attempts, so that the expectation sees what is sent from here on and would
  // notice a report that arrives twice.
  requests = [];
  await jest.runAllTimersAsync();

  expect(requests.flatMap(({ body }) => body)).toEqual([opened('a'), opened('b')]);
});

test('hands over the rest when the page goes away, without what is on its way already', async () => {
  answer = neverAnswers;
  open('on its way');
  // Lets the timer of 0 ms fire, which moves the first report from the waiting ones to those under
  // way. Without this step both would leave together in one request.
  await jest.advanceTimersByTimeAsync(0);
  open('last');
  leavePage();

  expect(requests.map(({ body }) => body)).toEqual([[opened('on its way')], [opened('last')]]);
});

test("keeps the app's own changes when the sandbox tells of an older state", async () => {
  const heard: PhoneRecord['position'][] = [];
  phone.onPhoneChange('position', position => heard.push(position));

  // This change still waits in the outbox when the older state comes in, so latitude 48 outlasts
  // the 51.5 told by the sandbox, while `fails` is taken over. Once it has been delivered, the
  // next state counts as it is.
  phone.updatePhone('position', { latitude: 48 });
  tell('phone', { phone: { ...START, position: { ...START.position, fails: true } }, time: new Date() });
  expect(phone.readPhone('position')).toEqual({ latitude: 48, longitude: -0.1, fails: true });

  await jest.runAllTimersAsync();
  tell('phone', { phone: START, time: new Date() });
  expect(phone.readPhone('position')).toEqual(START.position);
  expect(heard).toHaveLength(3);
});

test('passes events and changed flags on to those who listen', () => {
  const heard: unknown[] = [];
  const stop = phone.onPhoneEvent('app', 'link', data => heard.push(data));
  phone.onPhoneEvent('app', 'back', data => heard.push(data));
  phone.onFlagChange(keys => heard.push(keys, phone.readFlags()));

  tell('event', { facility: 'app', event: 'link', data: { url: 'kovara://x' } });
  stop();
  tell('event', { facility: 'app', event: 'link', data: { url: 'kovara://y' } });
  // Carries no data, yet the listener is expected to get an empty object.
  tell('event', { facility: 'app', event: 'back' });
  tell('flags', { flags: { banner: [1] }, changed: ['banner'] });
  expect(heard).toEqual([{ url: 'kovara://x' }, {}, ['banner'], { banner: [1] }]);
});
