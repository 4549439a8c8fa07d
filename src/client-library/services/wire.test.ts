/** @jest-environment node */
import { sendRequest } from '../request/send-request';
import { startSandbox } from '../testing';
import { services } from './index';
import { entriesOf } from './testing';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

test('every call of the mobile API reaches the server as it is described', async () => {
  sandbox.reset({ DYNAMIC_CONTENT_ORIGIN_URL: `${sandbox.origin}/kovara-kwt/` });
  await sandbox.log(); // Gives the client its world.
  // Both methods get an answer for any path, so the loop below needs no plan for single calls.
  for (const method of ['GET', 'POST']) await sandbox.plan({ method, path: '*', body: {}, times: 1000 });

  // Calls are awaited one by one, because the comparison at the end depends on order. A call that
  // rejects is still noted: what counts is what reached the server.
  const sent: unknown[] = [];
  for (const entry of entriesOf(services.tovo)) {
    const call = entry(args);
    await sendRequest(call).catch(() => undefined);
    sent.push({
      method: call.method,
      path: call.endpoint.split('?')[0],
      body: call.method === 'GET' ? {} : asJson(call.data ?? {}),
    });
  }

  const received = (await sandbox.log()).map(({ method, path, body }) => ({ method, path, body }));
  expect(received).toEqual(sent);
});

const parts = { id: 'A&B/1', ticketNumber: 'T 1', countryCode: 'GB' };
/**
 * The ampersand, slash and space show whether values are escaped on their way into a path.
 */
const args = { endpoint: parts, payload: parts, params: {}, ticketNumber: 'T 1', carClassCode: 'ECAR' };

/**
 * Drops undefined members, as sending the body as JSON does.
 */
const asJson = (value: unknown): unknown => JSON.parse(JSON.stringify(value));
