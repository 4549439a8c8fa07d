import type { ClockText } from '@/client-library/records';
import type { NetworkFailure } from '@/foundation/api-errors';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { hearUnread } from '@/services/booking/offer';
import { getCurrentTripTicket, modifyReturnCommit } from '@/services/calls/booking';
import { sendOnce } from '@/services/lost-answer';
import { globalState } from '@/state/global-store';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { isOwnRental } from '../shared/named-rental';

/** Moves the return once to the time that the open ticket has been priced for. */
export async function commitNewReturn(ticketNumber: string, newReturn: ClockText): Promise<void> {
  await sendOnce({
    name: `return ${ticketNumber}`,
    matter: 'rental',
    send: async options => {
      // Another price or rental can have come late. It would be saved in place of this one, so it counts as not sent.
      if ((await hearUnread(options)) && !isPriced(ticketNumber, newReturn)) {
        throw { alternativeError: TOVOErrorCode.ERR_NETWORK } satisfies NetworkFailure;
      }
      return modifyReturnCommit(options);
    },
    ask: options => getCurrentTripTicket(ticketNumber, isOwnRental(ticketNumber), true, options),
    isDone: ({ session }) => session.rental?.ticket?.return_time === newReturn,
    // It opens the ticket anew, without a price that was to be agreed to.
    dropsDraft: true,
  });
}

function isPriced(ticketNumber: string, newReturn: ClockText): boolean {
  const ticket = selectRentalTicket(globalState());
  return ticket?.ticket_number === ticketNumber && ticket.return_time === newReturn;
}
