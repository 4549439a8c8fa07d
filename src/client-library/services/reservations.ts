import { STATE } from '../constants';
import type {
  AnotherReservationField,
  CardSessionAnswer,
  ClassDetailsAnswer,
  ClockText,
  RentalChangeAnswer,
  RentalTermsAnswer,
  SessionAnswer,
  WholeSessionAnswer,
} from '../records';
import type { ServiceArgs, ServiceDescriptor } from '../request/types';
import { below, type KeyPath } from '../store/key-path';
import { get, path, plain, post, postBody, postQuery, segment } from './entry';

/** How most of their paths begin. */
export const RESERVATIONS = 'reservations/';

/** For calls that take parts of their path from the payload. Only what the server reads of it is sent. */
type PayloadOf<Payload> = ServiceArgs & { payload: Payload };

/** Booking, from the first prices to the last change. */
export const tovoReservationsServices = {
  addAdditionalDriver: post<SessionAnswer>('reservations/addAdditionalDriver'),
  addAdditionalDrivers: ({ payload }: { payload?: object } = {}) =>
    postBody<SessionAnswer>('reservations/addAdditionalDrivers')(payload),
  addAdditionalDriverByName: postQuery<SessionAnswer>('reservations/addAdditionalDriverByName'),
  associate: postQuery<SessionAnswer>('reservations/associate'),
  associateAll: ({ params }: ServiceArgs & { params?: { confirmationNumbers?: string[] } } = {}) =>
    get<SessionAnswer>('reservations/associate/all')({
      params: { ...params, confirmationNumbers: (params?.confirmationNumbers ?? []).join(',') },
    }),
  associateModify: postQuery<SessionAnswer>('reservations/associate/modify'),
  cancel: post<SessionAnswer>('reservations/cancel'),
  carClassDetails: (
    args: ServiceArgs & { params: { carClassCode: string; redemptionDayCount?: number | false } },
  ) => {
    const { carClassCode, redemptionDayCount } = args.params;
    const key = redemptionDayCount ? `${carClassCode}-${redemptionDayCount}` : carClassCode;
    return postQuery<ClassDetailsAnswer>('reservations/carClassDetails', {
      statePath: below(STATE.TOVO.RESERVATION.CAR_CLASS_DETAILS, key),
    })(args);
  },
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
  /** Who asks decides where the answer is kept. */
  initiatePaymentSession: ({ statePath, ...args }: ServiceArgs & { statePath?: KeyPath } = {}) =>
    post('reservations/payment/initiate', { statePath })(args),
  getPaymentDetailsByPaymentId: ({ paymentId, ...args }: ServiceArgs & { paymentId?: string } = {}) =>
    get(`reservations/payment${segment(paymentId)}`, {
      statePath: STATE.TOVO.RESERVATION.PAYMENT,
      trimRespProp: 'payment_detail',
    })(args),
  recordPaymentTransaction: postBody('reservations/payment/recordPaymentTransaction', {
    statePath: STATE.TOVO.RESERVATION.PAYMENT,
  }),
  commit: (args: ServiceArgs<{ online_check_in?: boolean; skip_the_counter?: boolean }> = {}) => {
    const { online_check_in, skip_the_counter } = args.endpoint ?? {};
    const step = skip_the_counter ? 'stc/' : online_check_in ? 'oci/' : '';
    return post<SessionAnswer>(`reservations/${step}commit`)(args);
  },
  extrasComplete: postQuery<SessionAnswer>('reservations/extras/complete'),
  extrasUpdate: post<SessionAnswer>('reservations/extras/update'),
  initiate: post<SessionAnswer>('reservations/initiate'),
  reInitiate: plain<SessionAnswer>('POST', 'reservations/reInitiate'),
  levelOfService: post<SessionAnswer>('reservations/levelOfService'),
  modifyAbort: postQuery<SessionAnswer>('reservations/modify/abort'),
  modifyStart: postQuery<SessionAnswer>('reservations/modify/start'),
  oneClickModify: (args: PayloadOf<{ stepToModify: string }>) => ({
    ...get<SessionAnswer>(path`reservations/oneClick/modify/${args.payload.stepToModify}`)(args),
    withCredentials: true,
  }),
  prepayFlop: get<SessionAnswer>('reservations/prepay/flop'),
  refreshProfile: ({ params = { redirect: false } }: ServiceArgs = {}) =>
    postQuery<SessionAnswer>('reservations/refreshProfile')({ params }),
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
  checkRentalExtendEligibility: (args: PayloadOf<{ ticketId: string }>) =>
    get<RentalChangeAnswer>(path`reservations/extend/eligibility/${args.payload.ticketId}`)(args),
  initiateRentalExtend: ({
    params,
    payload,
  }: PayloadOf<{ ticketSessionId: string; return_time: ClockText }>) =>
    post<RentalChangeAnswer>(path`reservations/extend/initiate/${payload.ticketSessionId}`)({
      params,
      payload: { return_time: payload.return_time },
    }),
  commitRentalExtend: ({ params, payload }: PayloadOf<{ ticketSessionId: string; return_time: ClockText }>) =>
    post<RentalChangeAnswer>(path`reservations/extend/commit/${payload.ticketSessionId}`)({
      params,
      payload: { return_time: payload.return_time },
    }),
  initiateSolvaneCheckout: (args: PayloadOf<{ confirmationNumber: string }>) =>
    get<RentalChangeAnswer>(path`reservations/checkout/${args.payload.confirmationNumber}/initiate`)(args),
  selectSolvaneCheckoutVehicle: ({ params, payload }: PayloadOf<{ ticketSessionId: string; vin: string }>) =>
    post<RentalChangeAnswer>(path`reservations/checkout/${payload.ticketSessionId}/selectVehicle`)({
      params,
      payload: { vin: payload.vin },
    }),
  updateSolvaneCheckoutProducts: ({
    params,
    payload,
  }: PayloadOf<{ ticketSessionId: string; products: unknown }>) =>
    post<RentalChangeAnswer>(path`reservations/checkout/${payload.ticketSessionId}/updateProducts`)({
      params,
      payload: payload.products,
    }),
  updateSolvaneCheckoutPaymentMethod: ({
    params,
    payload,
  }: PayloadOf<{ ticketSessionId: string; payment_ids: unknown }>) =>
    post<RentalChangeAnswer>(path`reservations/checkout/${payload.ticketSessionId}/updatePayment`)({
      params,
      payload: { payment_ids: payload.payment_ids },
    }),
  commitSolvaneCheckout: ({
    params,
    payload: { ticketSessionId, additional_infos, payment_ids },
  }: PayloadOf<{ ticketSessionId: string; additional_infos?: unknown; payment_ids?: unknown }>) =>
    post<RentalChangeAnswer>(path`reservations/checkout/${ticketSessionId}/commit`)({
      params,
      payload: { additional_infos, payment_ids },
    }),
  listSolvaneCheckoutVehicle: (args: PayloadOf<{ ticketSessionId: string }>) =>
    get<{ vehicles?: unknown[] }>(
      path`reservations/checkout/${args.payload.ticketSessionId}/getAvailableVehicles`,
    )(args),
  cancelSolvaneCheckoutVehicle: ({ params, payload }: PayloadOf<{ ticket_number: string }>) =>
    post('reservations/checkout/cancelVehicle')({
      params,
      payload: { ticket_number: payload.ticket_number },
    }),
  details: (args: ServiceArgs<{ confirmationNumber?: string }> = {}) =>
    get(path`reservations/${args.endpoint?.confirmationNumber}/details`)(args),
  fetchAnotherReservationFields: plain<AnotherReservationField[]>('GET', 'startAnotherReservation/fields', {
    statePath: STATE.TOVO.RESERVATION.START_ANOTHER_RESERVATION.FIELDS,
    answers: 'list',
  }),
  startAnotherReservation: ({ payload }: { payload?: object } = {}) =>
    postBody<SessionAnswer>('startAnotherReservation/selections')(payload),
  getReservationICSFile: calendarFile('reservations/ics'),
  getRentalICSFile: calendarFile('reservations/rental/ics'),
};

/** Without a query of its own the call has none at all. */
function calendarFile(endpoint: string) {
  return ({ params }: ServiceArgs = {}): ServiceDescriptor => ({
    ...plain('GET', endpoint, { answers: 'text' })(),
    ...(params && { params: { ...params } }),
  });
}
