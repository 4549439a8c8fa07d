// Filled next.
import type { SessionAnswer } from '../records';
import type { ServiceArgs } from '../request/types';
import { plain, post, postBody } from './entry';
import { pending, pendingWith } from './pending';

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
  retrieveTicketNumber: pendingWith<{ ticketNumber: string }, SessionAnswer>(),
  retrieveAndCheckEligibility: pending<{ ticketNumber?: string }, SessionAnswer>(),
  modifyDetails: plain<SessionAnswer>('GET', 'rentalTicket/modifyDetails'),
  modifyInitiate: post<SessionAnswer>('rentalTicket/initiate'),
  retrieveAndConfirm: pending<ServiceArgs<{ ticketNumber?: string }>, SessionAnswer>(),
  commit: plain<SessionAnswer>('POST', 'rentalTicket/commit'),
  confirm: plain<SessionAnswer>('POST', 'rentalTicket/confirm'),
  abortModify: plain<SessionAnswer>('POST', 'rentalTicket/modify/abort'),
  clearSession: plain<SessionAnswer>('POST', 'rentalTicket/session/clear'),
  loyaltyRetrieveAndCheckEligibility: pendingWith<{ ticketNumber: string }, SessionAnswer>(),
  loyaltyRetrieveAndConfirm: pending<ServiceArgs<{ ticketNumber?: string }>, SessionAnswer>(),
  loyaltyTicketNumber: pendingWith<{ ticketNumber: string }, SessionAnswer>(),
  lookUpRentalRetrieveAndCheckEligibility: pendingWith<{ ticketNumber: string }, SessionAnswer>(),
  lookUpRentalRetrieveAndConfirm: pending<ServiceArgs<{ ticketNumber?: string }>, SessionAnswer>(),
  lookUpRentalTicketNumber: pendingWith<{ ticketNumber: string }, SessionAnswer>(),
};
