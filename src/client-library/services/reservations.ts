// Filled next.
import { STATE } from '../constants';
import type {
  AnotherReservationField,
  CardSessionAnswer,
  ClassDetailsAnswer,
  RentalChangeAnswer,
  RentalTermsAnswer,
  SessionAnswer,
  WholeSessionAnswer,
} from '../records';
import type { ServiceArgs } from '../request/types';
import type { KeyPath } from '../store/key-path';
import { get, plain, post, postQuery } from './entry';
import { pending, pendingWith } from './pending';

/** How most of their paths begin. */
export const RESERVATIONS = 'reservations/';

/** Booking, from the first prices to the last change. */
export const tovoReservationsServices = {
  addAdditionalDriver: post<SessionAnswer>('reservations/addAdditionalDriver'),
  addAdditionalDrivers: pending<ServiceArgs, SessionAnswer>(),
  addAdditionalDriverByName: postQuery<SessionAnswer>('reservations/addAdditionalDriverByName'),
  associate: postQuery<SessionAnswer>('reservations/associate'),
  associateAll: pending<ServiceArgs, SessionAnswer>(),
  associateModify: postQuery<SessionAnswer>('reservations/associate/modify'),
  cancel: post<SessionAnswer>('reservations/cancel'),
  carClassDetails: pending<ServiceArgs, ClassDetailsAnswer>(),
  cardSubmissionSession: post<CardSessionAnswer>('reservations/cardSubmissionSession', {
    statePath: STATE.TOVO.RESERVATION.CARD_SUBMISSION_SESSION,
    trimRespProp: 'submission_context_data',
  }),
  checkinStart: postQuery<SessionAnswer>('reservations/oci/start'),
  checkinAbort: postQuery<SessionAnswer>('reservations/oci/abort'),
  clearProfile: postQuery<SessionAnswer>('reservations/oci/clearProfile'),
  skipTheCounterStart: postQuery<SessionAnswer>('reservations/stc/start'),
  skipTheCounterAbort: postQuery<SessionAnswer>('reservations/stc/abort'),
  skipTheCounterConfirmSelections: post<SessionAnswer>('reservations/stc/confirmSelections'),
  initiatePaymentSession: pending<ServiceArgs & { statePath?: KeyPath }, unknown>(),
  getPaymentDetailsByPaymentId: pending<ServiceArgs & { paymentId?: string }, unknown>(),
  recordPaymentTransaction: pending<object, unknown>(),
  commit: pending<ServiceArgs<{ online_check_in?: boolean; skip_the_counter?: boolean }>, SessionAnswer>(),
  extrasComplete: postQuery<SessionAnswer>('reservations/extras/complete'),
  extrasUpdate: post<SessionAnswer>('reservations/extras/update'),
  initiate: post<SessionAnswer>('reservations/initiate'),
  reInitiate: plain<SessionAnswer>('POST', 'reservations/reInitiate'),
  levelOfService: post<SessionAnswer>('reservations/levelOfService'),
  modifyAbort: postQuery<SessionAnswer>('reservations/modify/abort'),
  modifyStart: postQuery<SessionAnswer>('reservations/modify/start'),
  oneClickModify: pendingWith<ServiceArgs & { payload: { stepToModify: string } }, SessionAnswer>(),
  prepayFlop: get<SessionAnswer>('reservations/prepay/flop'),
  refreshProfile: pending<ServiceArgs, SessionAnswer>(),
  removeAdditionalDriver: post<SessionAnswer>('reservations/removeAdditionalDriver'),
  rentalTermsAndConditions: get<RentalTermsAnswer>('reservations/rentalTermsAndConditions', {
    statePath: STATE.TOVO.RESERVATION.RENTAL_TERMS,
  }),
  retrieve: get<SessionAnswer>('reservations/retrieve'),
  searchProfileByDriverLicense: post<SessionAnswer>('reservations/oci/searchProfileByDriverLicense'),
  selectCarClass: post<SessionAnswer>('reservations/selectCarClass'),
  updateProfile: post<SessionAnswer>('reservations/oci/updateProfile'),
  upgradeRates: get<SessionAnswer>('reservations/upgrade/rates'),
  upgradeSelect: post<WholeSessionAnswer>('reservations/upgrade/select'),
  checkRentalExtendEligibility: pendingWith<
    ServiceArgs & { payload: { ticketId: string } },
    RentalChangeAnswer
  >(),
  initiateRentalExtend: pendingWith<
    ServiceArgs & { payload: { ticketSessionId: string; return_time: string } },
    RentalChangeAnswer
  >(),
  commitRentalExtend: pendingWith<
    ServiceArgs & { payload: { ticketSessionId: string; return_time: string } },
    RentalChangeAnswer
  >(),
  initiateSolvaneCheckout: pendingWith<
    ServiceArgs & { payload: { confirmationNumber: string } },
    RentalChangeAnswer
  >(),
  selectSolvaneCheckoutVehicle: pendingWith<
    ServiceArgs & { payload: { ticketSessionId: string; vin: string } },
    RentalChangeAnswer
  >(),
  updateSolvaneCheckoutProducts: pendingWith<
    ServiceArgs & { payload: { ticketSessionId: string; products: unknown } },
    RentalChangeAnswer
  >(),
  updateSolvaneCheckoutPaymentMethod: pendingWith<
    ServiceArgs & { payload: { ticketSessionId: string; payment_ids: unknown } },
    RentalChangeAnswer
  >(),
  commitSolvaneCheckout: pendingWith<
    ServiceArgs & { payload: { ticketSessionId: string; additional_infos?: unknown; payment_ids?: unknown } },
    RentalChangeAnswer
  >(),
  listSolvaneCheckoutVehicle: pendingWith<
    ServiceArgs & { payload: { ticketSessionId: string } },
    { vehicles?: unknown[] }
  >(),
  cancelSolvaneCheckoutVehicle: pendingWith<ServiceArgs & { payload: { ticket_number: string } }, unknown>(),
  details: pending<ServiceArgs<{ confirmationNumber?: string }>, unknown>(),
  fetchAnotherReservationFields: plain<AnotherReservationField[]>('GET', 'startAnotherReservation/fields', {
    statePath: STATE.TOVO.RESERVATION.START_ANOTHER_RESERVATION.FIELDS,
  }),
  startAnotherReservation: pending<ServiceArgs, SessionAnswer>(),
  getReservationICSFile: pending<ServiceArgs, unknown>(),
  getRentalICSFile: pending<ServiceArgs, unknown>(),
};
