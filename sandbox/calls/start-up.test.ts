/*
 * Checks calls that need no signing in, each with one GET request and the part of the answer that
 * matters. The server is shared, and nothing here changes its state.
 */
import { createSandbox } from '..';
import { createClient, serve } from '../testing';

let server: Awaited<ReturnType<typeof serve>>;

beforeAll(async () => {
  server = await serve(createSandbox());
});
afterAll(() => server.close());

// The address is also the name of the test. An object with a length stands for a list of which
// just the size matters, such as the 51 regions found under "USA". A known country without regions
// gives an empty list, an unknown one a refusal.
test.each([
  ['/kovara-kwt/location/countries/USA/stateAndProvince', { region_lists: { length: 51 } }],
  ['/kovara-kwt/location/countries/FR/stateAndProvince', { region_lists: [] }],
  ['/kovara-kwt/location/countries/ZZ/stateAndProvince', { messages: [{ code: 'SANDBOX_REFUSED' }] }],
  ['/kovara-kwt/reservations/support/contact/AE', { support_phone_numbers: [] }],
  ['/kovara-kwt/contract/details/CORP1', { contract_details: { contract_name: 'Acme Ltd' } }],
  ['/kovara-kwt/contract/details/DEAL2', { messages: [{ code: 'PROMO_UNAVAILABLE' }] }],
  ['/kovara-kwt/contract/details/NOPE', { messages: [{ code: 'TARQ_ACCOUNT_INVALID_CONTRACT' }] }],
  ['/bin/ecom/deals.IE.json', { dealsEnabled: true }],
  [
    '/bin/ecom/deals.IE.en.json',
    { messages: [{ code: 'KAPP_NO_LOCAL_DEALS' }], promotions: [{ dealsType: 'international' }] },
  ],
  [
    '/bin/ecom/deals.GB.en.json',
    { messages: [], promotions: [{ deals: { length: 2 } }, { deals: { length: 1 } }] },
  ],
  ['/bin/ecom/deals.FR.json', { dealsEnabled: false }],
  [
    '/en/car-rental/deals/mail/DEAL3.data.json?x=1',
    { promotion: { cid: 'DEAL3', long_title: 'Alpine week' } },
  ],
])('%s', async (address, answer) => {
  // Members that a row does not name are ignored, and each row gets a new client.
  expect((await createClient(server.origin).ask('GET', address)).body).toMatchObject(answer);
});
