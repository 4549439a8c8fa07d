import { AnalyticsAction } from '@/analytics';
import type { SessionAnswer } from '@/client-library/records';
import type { ApiError } from '@/foundation/api-errors';
import { ErrorCode } from '@/foundation/constants/error-codes';
import type { LoaderOptions } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { keepAgreedReturn } from '@/services/booking/agreed-return';
import { confirmReturn, searchByRentalAgreementNumber } from '@/services/calls/booking';
import { getCurrentSession } from '@/services/calls/session';
import { getCurrentTrips } from '@/services/calls/trips';
import { sendOnce } from '@/services/lost-answer';
import type { AppAnswer, CallOptions } from '@/services/request';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectLookUpRental } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import type { ActiveRentalSummary } from '@/state/selectors/trips';
import { findTripWithToken, mustConfirmIdentity, openByToken } from './guest-token';
import {
  isMembersRental,
  isTicketOpen,
  navigateToConfirmIdentity,
  trackReturn,
  type RentalCard,
  type TicketSteps,
} from './rental-card';

/** The renter will be back as agreed. Ends with a word on how it went, or with the question who they are. */
export async function handleConfirmReturnClicked(card: RentalCard): Promise<void> {
  trackReturn(AnalyticsAction.dynamicConfirmReturn, 'frictionless.confirm_start', card);
  await confirmUnderLoader(card, {
    open: openGuestsReturn,
    confirmIdentity: () => navigateToConfirmIdentity(card, false),
  });
}

/** A member's rental is opened by the confirmation itself. */
async function openGuestsReturn(card: RentalCard): Promise<boolean> {
  const trip = findTripWithToken(card.rental.ticketNumber);
  return !trip || openShownReturn(card, () => openByToken(trip));
}

/**
 * Opens a rental for its confirmation. The return can have been changed at the counter: nobody confirms what the card has
 * not shown. It shows the new one then, and the next press confirms that.
 */
export async function openShownReturn(card: RentalCard, open: TicketSteps['open']): Promise<boolean> {
  if (!(await open(card))) return false;
  if (isTicketOpen(card.rental) || isLookedUpAsShown(card.rental)) return true;
  if (isMembersRental(card)) await getCurrentTrips(false);
  throw { code: ErrorCode.APP.OFFER_CHANGED, message: tx('return_changed_text') } satisfies ApiError;
}

/** Some links open no ticket. They only find the rental. */
function isLookedUpAsShown({ ticketNumber, returnTime, returnLocationId }: ActiveRentalSummary): boolean {
  const found = selectLookUpRental(ticketNumber)(globalState())?.length_of_rental;
  return (
    found?.estimated_return_date_time === returnTime && found.receiving_location.branch === returnLocationId
  );
}

interface Confirming extends TicketSteps {
  onConfirmed?: () => void;
  onFailure?: LoaderOptions['onFailure'];
}

/** Confirms the return of a rental, from wherever somebody asks for it. */
export async function confirmUnderLoader(
  card: RentalCard,
  { open, confirmIdentity, onConfirmed, onFailure }: Confirming,
): Promise<void> {
  if (mustConfirmIdentity(card.rental)) return confirmIdentity();
  await card.underLoader(
    async () => {
      if (!(await open(card))) return confirmIdentity;
      const outcome = await confirm(card);
      if (outcome === 'unknownRenter') return confirmIdentity;
      keepAgreedReturn();
      // What was confirmed is not what the member's trips say.
      if (isMembersRental(card) && !isTicketOpen(card.rental)) await getCurrentTrips();
      return () => {
        showModal(card.returnConfirmedModal);
        onConfirmed?.();
      };
    },
    { log: 'Error on return confirmed', onFailure },
  );
}

/** Confirms it once, also when an answer is lost. Fails with what the server says against it. */
async function confirm(card: RentalCard): Promise<'confirmed' | 'unknownRenter'> {
  const { ticketNumber } = card.rental;
  const answer = await sendOnce({
    name: `confirm the return of ${ticketNumber}`,
    matter: 'rental',
    send: options => sendConfirmation(card, options),
    ask: options => getCurrentSession(true, options),
    isDone: ({ rental }) =>
      rental?.ticket?.ticket_number === ticketNumber && Boolean(rental.ticket.return_confirmed),
  });
  if (!answer || answer.session.rental?.ticket) return 'confirmed';
  await findAddresses(card.rental);
  return 'unknownRenter';
}

/** A link can go to the addresses of a rental that was looked up. One that a link opened was not. */
async function findAddresses({ ticketNumber, userFirstName, userLastName }: ActiveRentalSummary) {
  if (selectLookUpRental(ticketNumber)(globalState())) return;
  await searchByRentalAgreementNumber({
    trip_identifier: ticketNumber,
    first_name: userFirstName,
    last_name: userLastName,
  });
}

async function sendConfirmation(
  card: RentalCard,
  options: CallOptions,
): Promise<AppAnswer<SessionAnswer, false>> {
  const { ticketNumber } = card.rental;
  const hasTicket = isTicketOpen(card.rental);
  const answer = await confirmReturn(ticketNumber, isMembersRental(card), hasTicket, true, options);

  // The call never fails by itself: a refusal is an answer without a confirmed ticket.
  if ('session' in answer && answer.session) {
    const ticket = answer.session.rental?.ticket;
    if (ticket ? ticket.return_confirmed : !tovoLoginStatus(globalState())) return answer;
  }
  throw answer.messages?.[0];
}
