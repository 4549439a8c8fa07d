/*
 * Builds an Express router through which a caller reads and alters its own world, the one that its
 * cookie names. Most routes go through `act`, which reads the body, finds the world and hands both
 * to a small function below; what that returns becomes the JSON answer. Changes of phone and
 * flags, and reported events, also go out on the world's event stream, which GET /events holds
 * open. Errors end in `explain`.
 */
import type { ErrorRequestHandler, Request, RequestHandler } from 'express';
import { Router } from 'express';
import { changeState } from '../data/change-state';
import { readPhoneEvent } from '../phone/events';
import { anyRecord, list, record, text } from './body';
import { HttpError, Refusal } from './call';
import { pageScript } from './page-script';
import { readPlan } from './plans';
import { parseJson, readText } from './request';
import type { World } from './world';
import type { Worlds } from './worlds';

/** What tests, developers and open pages ask of a world. None of it stands in the world's log. */
export function control(worlds: Worlds): Router {
  const router = Router();

  /** Answers with what an action gives back, or an empty record. */
  const act =
    (action: (world: World, body: unknown) => unknown): RequestHandler =>
    async (request, response) => {
      const body = await readBody(request);
      response.json(action(worlds.of(request, response), body) ?? {});
    };

  router.post('/reset', act(reset));
  router.get('/state', act(readState));
  router.put('/state', act(changeRecords));
  router.get('/log', act(readLog));
  router.post('/log', act(addToLog));
  router.delete('/log', act(clearLog));
  router.post('/next', act(plan));
  router.delete('/next', act(dropPlans));
  router.put('/flags', act(changeFlags));
  router.get('/phone', act(readPhone));
  router.put('/phone', act(changePhone));
  router.post('/phone/events', act(reportEvent));

  router.get('/events', (request, response) => {
    const world = worlds.of(request, response);
    const lastSeen = request.get('Last-Event-ID');
    // The greeting brings the present phone and flags first, then come the events that the page
    // missed. With a last ID of 7 and 9 sent so far, 8 and 9 follow; without the header nothing is
    // repeated.
    world.events.open(
      response,
      [world.phoneEvent(), world.flagsEvent()],
      lastSeen ? Number(lastSeen) : undefined,
    );
  });
  router.get('/page.js', (request, response) => {
    const { phone, flags, clock } = worlds.of(request, response);
    response.type('js').set('Cache-Control', 'no-store');
    response.send(pageScript({ phone, flags, time: clock.now().toISOString() }));
  });

  router.use(request => {
    throw new HttpError(404, `The sandbox has no ${request.method} ${request.originalUrl}.`);
  });
  // Has to stand last, since Express hands errors only to handlers registered after the place
  // where they arose.
  router.use(explain);
  return router;
}

const reset = (world: World) => world.reset();

/**
 * The first read of `data` makes the state from the world's clock, so even this GET fixes its
 * dates until the next reset.
 */
const readState = (world: World) => world.data.state;

/** As the counter, the website or somebody else's phone does. The app hears of it when it asks. */
const changeRecords = ({ data }: World, body: unknown) => {
  data.state = changeState(data.state, anyRecord(body, 'The body'));
};

const readLog = (world: World) => world.log;

const clearLog = (world: World) => {
  world.log = [];
};

const reports = list(record({ facility: text, call: text, args: anyRecord }));

const addToLog = (world: World, body: unknown) => {
  for (const { facility, call, args } of reports(body, 'The body')) world.note(facility, call, args);
};

const plan = (world: World, body: unknown) => {
  // Goes to the end, because `takePlan` uses the first fitting plan that has times left.
  world.plans.push(readPlan(body));
};

const dropPlans = (world: World) => {
  world.plans = [];
};

const changeFlags = (world: World, body: unknown) => {
  world.changeFlags(anyRecord(body, 'The body'));
  return world.flags;
};

const readPhone = (world: World) => world.phone;

const changePhone = (world: World, body: unknown) => {
  world.changePhone(anyRecord(body, 'The body'));
  return world.phone;
};

const reportEvent = (world: World, body: unknown) => {
  const event = readPhoneEvent(body);
  // `data` gives the same event at every sending, so a page that comes back gets the original, not
  // a present value.
  world.events.send({ name: 'event', data: () => event });
};

async function readBody(request: Request): Promise<unknown> {
  const text = await readText(request);
  const body = text === '' ? undefined : parseJson(text);
  // An empty body is fine here and reaches the action as undefined. `5`, `null` and broken JSON
  // are refused, while `{}` and `[]` pass.
  if (text !== '' && !body) throw new HttpError(400, 'The body is neither a JSON record nor a list.');
  return body;
}

const explain: ErrorRequestHandler = (error, _request, response, next) => {
  if (error instanceof HttpError) response.status(error.status).json({ error: error.message });
  else if (error instanceof Refusal)
    response.status(400).json({ error: error.messages.map(({ message }) => message).join('; ') });
  else next(error);
};
