import type { ClockText } from '@/client-library/records';
import { getCurrentTripTicket, modifyReturnCommit } from '@/services/calls/booking';
import { sendOnce } from '@/services/lost-answer';
import { isOwnRental } from '../shared/named-rental';

/** Moves the return once to the time that the open ticket has been priced for. */
export async function commitNewReturn(ticketNumber: string, newReturn: ClockText): Promise<void> {
  await sendOnce({
    name: `return ${ticketNumber}`,
    matter: 'rental',
    send: modifyReturnCommit,
    ask: options => getCurrentTripTicket(ticketNumber, isOwnRental(ticketNumber), true, options),
    isDone: ({ session }) => session.rental?.ticket?.return_time === newReturn,
    // It opens the ticket anew, without a price that was to be agreed to.
    dropsDraft: true,
  });
}
