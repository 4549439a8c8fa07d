import type { CheckInTicket } from '@/client-library/records';
import { globalState } from '@/state/global-store';
import { selectConfirmationNumber } from '@/state/selectors/check-in-session';
import { selectStandingBooking } from '@/state/selectors/commit-state';
import { fetchCheckin, retrieveReservation } from '../calls/booking';
import type { OwnRecord } from '../own-record';
import type { CallOptions } from '../request';

/** A booking as everybody can find it. */
export interface KnownBooking {
  confirmationNumber: string;
  firstName: string;
  lastName: string;
}

/** The booking that a check-in is of. */
export const bookingOfTicket = (ticket?: CheckInTicket): KnownBooking => ({
  confirmationNumber: ticket?.confirmation_number ?? '',
  firstName: ticket?.driver_info?.first_name ?? '',
  lastName: ticket?.driver_info?.last_name ?? '',
});

/** For calls about a booking that stands. With its ticket, once it is checked in. */
export const ofBooking = (booking: KnownBooking): OwnRecord => ({
  isOpen: () => isNumber(selectStandingBooking(globalState()), booking),
  open: options => retrieveReservation(booking, options),
});

/** For calls about its check-in. */
export const ofCheckIn = (booking: KnownBooking): OwnRecord => ({
  isOpen: () => isNumber(selectConfirmationNumber(globalState()), booking),
  open: options => openTicket(booking, options),
});

export const openTicket = (
  { confirmationNumber, firstName, lastName }: KnownBooking,
  options?: CallOptions,
) =>
  fetchCheckin(
    { confirmation_number: confirmationNumber, first_name: firstName, last_name: lastName },
    options,
  );

const isNumber = (open: string, { confirmationNumber }: KnownBooking): boolean =>
  open !== '' && open === confirmationNumber;
