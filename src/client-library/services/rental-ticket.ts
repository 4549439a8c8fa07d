import type { SessionAnswer } from '../records';
import type { ServiceArgs } from '../request/types';
import { plain, post, postBody, segment } from './entry';

interface Ticket {
  ticketNumber: string;
}

/** Rentals under way: finding one, confirming or changing its return. */
export const tovoRentalTicketServices = {
  upcomingRental: postBody<SessionAnswer>('rentalTicket/navigate/upcoming'),
  lookupRental: postBody<SessionAnswer>('rentalTicket/navigate/lookupRental'),
  rentalByPhone: plain<SessionAnswer>('POST', 'rentalTicket/navigate/rentalByPhone'),
  rentalByEmail: postBody<SessionAnswer>('rentalTicket/navigate/rentalByEmail'),
  rentalByConfNumber: postBody<SessionAnswer>('rentalTicket/navigate/rentalByConfNumber'),
  searchByPhone: postBody<SessionAnswer>('rentalTicket/sendDeepLink/phone'),
  searchByEmail: postBody<SessionAnswer>('rentalTicket/sendDeepLink/email'),
  searchByConfNumber: postBody<SessionAnswer>('rentalTicket/searchTrips'),
  verifyByConfNumber: postBody<SessionAnswer>('rentalTicket/sendDeepLink/confNumber'),
  bookRental: plain<SessionAnswer>('POST', 'rentalTicket/navigate/book'),
  retrieveTicketNumber: getTicket('rentalTicket/retrieve'),
  retrieveAndCheckEligibility: ({ ticketNumber }: Partial<Ticket> = {}) =>
    plain<SessionAnswer>('GET', 'rentalTicket/retrieveAndCheckEligibility' + segment(ticketNumber))(),
  modifyDetails: plain<SessionAnswer>('GET', 'rentalTicket/modifyDetails'),
  modifyInitiate: post<SessionAnswer>('rentalTicket/initiate'),
  retrieveAndConfirm: confirmTicket('rentalTicket/retrieveAndConfirm'),
  commit: plain<SessionAnswer>('POST', 'rentalTicket/commit'),
  confirm: plain<SessionAnswer>('POST', 'rentalTicket/confirm'),
  abortModify: plain<SessionAnswer>('POST', 'rentalTicket/modify/abort'),
  clearSession: plain<SessionAnswer>('POST', 'rentalTicket/session/clear'),
  loyaltyRetrieveAndCheckEligibility: getTicket('rentalTicket/currentRental/retrieveAndCheckEligibility'),
  loyaltyRetrieveAndConfirm: confirmTicket('rentalTicket/currentRental/retrieveAndConfirm'),
  loyaltyTicketNumber: getTicket('rentalTicket/currentRental/retrieve'),
  lookUpRentalRetrieveAndCheckEligibility: getTicket('rentalTicket/lookUpRental/retrieveAndCheckEligibility'),
  lookUpRentalRetrieveAndConfirm: confirmTicket('rentalTicket/lookUpRental/retrieveAndConfirm'),
  lookUpRentalTicketNumber: getTicket('rentalTicket/lookUpRental/retrieve'),
};

function getTicket(endpoint: string) {
  return ({ ticketNumber }: Ticket) => plain<SessionAnswer>('GET', endpoint + segment(ticketNumber))();
}

/** Unlike the others it takes the number from the parts of the path. */
function confirmTicket(endpoint: string) {
  return (args: ServiceArgs<Partial<Ticket>> = {}) =>
    plain<SessionAnswer>('POST', endpoint + segment(args.endpoint?.ticketNumber))();
}
