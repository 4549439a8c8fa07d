import { openShownReturn } from '@/components/ActiveRental/confirm-return';
import { findTripWithToken, openByKeptLink, openByToken } from '@/components/ActiveRental/guest-token';
import { isMembersRental, isTicketOpen, type RentalCard } from '@/components/ActiveRental/rental-card';
import { getCurrentTripTicket } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import { selectHasMember } from '@/state/session-gate';

/** Loads the ticket of the rental. False when the renter has to say first who they are. */
export async function openForConfirmation(card: RentalCard): Promise<boolean> {
  const { ticketNumber } = card.rental;
  if (isTicketOpen(card.rental)) return true;
  if (selectHasMember(globalState())) {
    return openShownReturn(card, async () => {
      await getCurrentTripTicket(ticketNumber, isMembersRental(card), false);
      return true;
    });
  }
  const trip = findTripWithToken(ticketNumber);
  return trip !== undefined && openShownReturn(card, () => openByToken(trip));
}

/** The same for a change, which loads the ticket itself. Whatever is wrong with a guest's link, they can get a new one. */
export const openForChange = async (card: RentalCard): Promise<boolean> =>
  isTicketOpen(card.rental) || openByKeptLink(card).catch(() => false);
