/** @jest-environment node */
import {
  getCurrentTripTicket,
  modifyReturnInitiate,
  searchByRentalAgreementNumber,
} from '@/services/calls/booking';
import { isTicketOpen } from '@/components/ActiveRental/rental-card';
import { loginService } from '@/services/calls/session';
import { getCurrentTrips } from '@/services/calls/trips';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { selectNamedRental } from './named-rental';

/**
 * Both tests share this sandbox and the one store, and nothing is reset between them: the second
 * starts with the look-up and the open ticket that the first left behind.
 */
let sandbox: AppSandbox;

beforeAll(async () => {
  sandbox = await startAppSandbox();
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
  await getCurrentTrips();
});
afterAll(() => sandbox.close());

/** "RA5, looked up, with its ticket"; "none". */
function shown(number: string, fromLookup?: boolean): string {
  // Reads the store at the moment of the call, so the same number can give another text after a
  // further service call.
  const { rental, isLookedUp } = selectNamedRental(number, fromLookup)(globalState());
  if (!rental) return 'none';
  return [rental.ticketNumber, isLookedUp && 'looked up', rental.hasTicket && 'ticket']
    .filter(Boolean)
    .join(', ');
}

// RA1 and RA2 are the member's own rentals, RA5 is known only through the look-up, and RA9 is not
// known at all.
test('A number shows its own rental or none, whatever else the member has', async () => {
  await searchByRentalAgreementNumber({ trip_identifier: 'RA5', first_name: 'Ann', last_name: 'Lee' });
  // The arrow function matters: map would otherwise pass its index on as fromLookup. For RA9
  // neither selection carries that number, so isNamed refuses both.
  expect(['RA2', 'RA5', 'RA9', ''].map(number => shown(number))).toEqual([
    'RA2',
    'RA5, looked up',
    'none',
    'RA1',
  ]);
  // With fromLookup the member's own rentals do not count, so RA1 is not found.
  expect([shown('RA5', true), shown('RA1', true)]).toEqual(['RA5, looked up', 'none']);

  // An open ticket marks its own rental only. Asking without a number still gives RA1, not the
  // rental whose ticket is open.
  await getCurrentTripTicket('RA2', true);
  expect(['RA1', 'RA2', ''].map(number => shown(number))).toEqual(['RA1', 'RA2, ticket', 'RA1']);
});

test('A new return counts once it is agreed to', async () => {
  const returnTime = () => selectNamedRental('RA1')(globalState()).rental?.returnTime;
  const before = returnTime() ?? '';
  await getCurrentTripTicket('RA1', true);
  // The Z makes the time count as UTC, as toISOString does, so the day moves by exactly 24 hours
  // in any time zone: from 2030-05-31T10:00 to 2030-06-01.
  const day = new Date(Date.parse(`${before}Z`) + 86_400_000).toISOString().slice(0, 10);
  await modifyReturnInitiate({ return_location: { id: '1001', date_time: `${day}T10:00` } });
  // The ticket already has the new time while the rental in the list keeps the old one.
  expect(selectRentalTicket(globalState())?.return_time).toBe(`${day}T10:00`);
  expect(returnTime()).toBe(before);
  // A rental that is not found would give undefined here, which also fails the comparison with
  // false.
  const { rental } = selectNamedRental('RA1')(globalState());
  expect(rental && isTicketOpen(rental)).toBe(false);
});
