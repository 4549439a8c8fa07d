interface Delivery {
  method: 'POST' | 'PUT';
  path: string;
  /** A list may travel together with the next one for the same path. */
  body: object;
}

const RETRY_MS = 1000;

/** A request that hangs would hold back all that follow. */
const LONGEST_ANSWER_MS = 10_000;

/** The browser lets requests of up to 64 KB outlive their page; a character takes up to three bytes. */
const LASTING_LENGTH = 20_000;

let waiting: Delivery[] = [];
let underWay: Delivery[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

/** Sends something to the sandbox: everything in its order, and later when the sandbox can't be reached now. */
export function send(method: Delivery['method'], path: string, body: object): void {
  waiting.push({ method, path, body });
  // What is sent in one go travels in one request.
  if (underWay.length === 0 && timer === undefined) sendSoon(0);
}

/** What was sent to a path and has not arrived yet, oldest first. */
export function undelivered(path: string): object[] {
  return [...underWay, ...waiting].filter(delivery => delivery.path === path).map(({ body }) => body);
}

/** Does not wait for the next try, because the sandbox answers again. */
export function retryNow(): void {
  if (underWay.length === 0 && waiting.length > 0) sendSoon(0);
}

/** Leaves everything to the browser, for a page that goes away. */
export function sendLast(): void {
  while (waiting.length > 0) post(takeNext()).catch(() => undefined);
}

function sendSoon(delay: number): void {
  clearTimeout(timer);
  timer = setTimeout(() => {
    timer = undefined;
    void sendNext();
  }, delay);
}

async function sendNext(): Promise<void> {
  if (waiting.length === 0) return;
  underWay = takeNext();
  const attempt = new AbortController();
  const patience = setTimeout(() => attempt.abort(), LONGEST_ANSWER_MS);
  const response = await post(underWay, attempt.signal).catch(() => undefined);
  clearTimeout(patience);
  const arrived = response !== undefined && response.status < 500;
  if (!arrived) waiting.unshift(...underWay);
  underWay = [];
  sendSoon(arrived ? 0 : RETRY_MS);
  if (arrived && !response.ok)
    reportError(new Error(`The sandbox refused a report: ${await response.text()}`));
}

/** The oldest delivery, with those after it that fit into the same request. */
function takeNext(): Delivery[] {
  const path = waiting[0]?.path;
  let length = 0;
  const end = waiting.findIndex((delivery, index) => {
    length += JSON.stringify(delivery.body).length;
    return index > 0 && (delivery.path !== path || !Array.isArray(delivery.body) || length > LASTING_LENGTH);
  });
  return waiting.splice(0, end === -1 ? waiting.length : end);
}

async function post(deliveries: Delivery[], signal?: AbortSignal): Promise<Response | undefined> {
  const [first] = deliveries;
  if (first === undefined) return undefined;
  const body = JSON.stringify(
    Array.isArray(first.body) ? deliveries.flatMap(delivery => delivery.body) : first.body,
  );
  return fetch(first.path, {
    method: first.method,
    headers: { 'Content-Type': 'application/json' },
    body,
    keepalive: body.length <= LASTING_LENGTH,
    signal,
  });
}
