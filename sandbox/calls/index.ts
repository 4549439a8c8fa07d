import type { CallTable } from '../core/call';
import { accountCalls } from './account';
import { bookingCalls } from './booking';
import { checkInCalls } from './check-in';
import { linkCalls } from './links';
import { rentalLookUpCalls } from './rental-look-up';
import { rentalReturnCalls } from './rental-return';
import { searchCalls } from './search';
import { startUpCalls } from './start-up';
import { tripsCalls } from './trips';

/** Every call that the app can make. What stands in two tables is answered by the first. */
export const calls: CallTable[] = [
  startUpCalls,
  searchCalls,
  accountCalls,
  bookingCalls,
  tripsCalls,
  rentalLookUpCalls,
  rentalReturnCalls,
  checkInCalls,
  linkCalls,
];
