import { STATE } from '../constants';
import type { CardDetailsAnswer, CardSessionAnswer, SessionAnswer, TicketTermsAnswer } from '../records';
import { get, plain, post, postQuery } from './entry';

/** The online check-in, and changes after it. */
export const tovoTicketServices = {
  clearCurrentTicketSession: post<SessionAnswer>('ticket/session/clear'),
  checkInInitiate: get<SessionAnswer>('ticket/initiate'),
  driverLookup: post<SessionAnswer>('ticket/driver/searchByDriverLicense'),
  driverDetailsCommit: post<SessionAnswer>('ticket/driver/confirm'),
  reservationDetailsCommit: post<SessionAnswer>('ticket/details/confirm'),
  protectionAddonsCommit: post<SessionAnswer>('ticket/extras/protections'),
  protectionAddonsSubmit: postQuery<SessionAnswer>('ticket/extras/protections/submit'),
  extrasAddonsCommit: post<SessionAnswer>('ticket/extras/equipment'),
  extrasAddonsSubmit: postQuery<SessionAnswer>('ticket/extras/equipment/submit'),
  retrieveReservation: get<SessionAnswer>('ticket/retrieve'),
  getTermsAndConditions: get<TicketTermsAnswer>('ticket/termsAndConditions', {
    statePath: STATE.TOVO.TICKET.TICKET_TERMS_AND_CONDITIONS,
  }),
  paymentInitiate: post<CardSessionAnswer>('ticket/payment/initiate', {
    statePath: STATE.TOVO.TICKET.TICKET_PAYMENT_INITIATE,
  }),
  getPaymentCardDetails: post<CardDetailsAnswer>('ticket/payment/recordPaymentTransaction', {
    statePath: STATE.TOVO.TICKET.TICKET_PAYMENT_CARD_DETAILS,
  }),
  paymentConfirm: post<SessionAnswer>('ticket/payment/confirm'),
  paymentClear: plain<SessionAnswer>('POST', 'ticket/payment/clear'),
  termsConditionsCommit: postQuery<SessionAnswer>('ticket/commit'),
  ackYoungFee: postQuery<SessionAnswer>('ticket/driver/ackYoungFee'),
  driverAssociate: post<SessionAnswer>('ticket/associate'),
  checkInStart: get<SessionAnswer>('ticket/start'),
  driverUpdate: plain<SessionAnswer>('POST', 'ticket/driver/update'),
  modifyAbort: plain<SessionAnswer>('POST', 'ticket/modify/abort'),
  modifyStart: plain<SessionAnswer>('POST', 'ticket/modify/start'),
  details: get<SessionAnswer>('ticket/details'),
  cancel: plain<SessionAnswer>('POST', 'ticket/cancel'),
  upgradeCarClass: plain<SessionAnswer>('POST', 'ticket/upgradeCarClass'),
  undoUpgradeCarClass: plain<SessionAnswer>('POST', 'ticket/undoUpgradeCarClass'),
};
