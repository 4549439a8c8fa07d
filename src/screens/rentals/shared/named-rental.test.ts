/** @jest-environment node */
import { getCurrentTripTicket, searchByRentalAgreementNumber } from '@/services/calls/booking';
import { loginService } from '@/services/calls/session';
import { getCurrentTrips } from '@/services/calls/trips';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { discardOtherTicket, selectNamedRental } from './named-rental';

let sandbox: AppSandbox;

beforeAll(async () => {
  sandbox = await startAppSandbox();
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
  await getCurrentTrips();
});
afterAll(() => sandbox.close());

/** "RA5, looked up, with its ticket"; "none". */
function shown(number: string, fromLookup?: boolean): string {
  const { rental, isLookedUp } = selectNamedRental(number, fromLookup)(globalState());
  if (!rental) return 'none';
  return [rental.ticketNumber, isLookedUp && 'looked up', rental.hasTicket && 'ticket']
    .filter(Boolean)
    .join(', ');
}

test('A number shows its own rental or none, whatever else the member has', async () => {
  await searchByRentalAgreementNumber({ trip_identifier: 'RA5', first_name: 'Ann', last_name: 'Lee' });
  expect(['RA2', 'RA5', 'RA9', ''].map(number => shown(number))).toEqual([
    'RA2',
    'RA5, looked up',
    'none',
    'RA1',
  ]);
  expect([shown('RA5', true), shown('RA1', true)]).toEqual(['RA5, looked up', 'none']);

  await getCurrentTripTicket('RA1', true);
  expect(['RA1', 'RA2', ''].map(number => shown(number))).toEqual(['RA1, ticket', 'none', 'RA1, ticket']);
});

test.each([
  ['with', async () => {}],
  ['without', () => sandbox.plan({ method: 'POST', path: 'rentalTicket/session/clear', drop: true })],
])('The open ticket of another rental is given up, %s a network', async (_, prepare) => {
  await getCurrentTripTicket('RA1', true);
  await discardOtherTicket('RA1');
  await discardOtherTicket('');
  expect(shown('RA1')).toBe('RA1, ticket');

  await prepare();
  await discardOtherTicket('RA2');
  expect([shown('RA1'), shown('RA2')]).toEqual(['RA1', 'RA2']);
});
