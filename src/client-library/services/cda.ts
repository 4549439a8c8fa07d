/*
 * Describes the calls for booking a car with a driver and for the session of that back end. The
 * entries come from the same builders as those of the mobile API, and a wrapper then points each
 * one at another origin. Nothing is sent here: an entry only returns the description of its call.
 */
import { CONFIG } from '../config/config';
import { STATE } from '../constants';
import type { CdaSession } from '../records';
import type { ServiceArgs, ServiceDescriptor } from '../request/types';
import { get, post, postQuery } from './entry';

/** A car with a driver. */
export const cdaReservationsServices = {
  citySelect: chauffeured(post('reservations/citySelect')),
  getAirlineList: chauffeured(
    get('getAirlineList', {
      statePath: STATE.CDA.RESERVATION.AIRLINE_LIST,
      trimRespProp: 'airlines',
    }),
  ),
  saveBookingType: chauffeured(post('saveBookingType')),
  initiate: chauffeured(post('reservations/initiate')),
  carSelect: chauffeured(post('reservations/carSelect')),
  travelerInformation: chauffeured(post('reservations/travelerInformation')),
  getPaymentUrl: chauffeured(post('getPaymentUrl')),
  savePaymentData: chauffeured(post('savePaymentData')),
  create: chauffeured(postQuery('reservations/create')),
  cancel: chauffeured(post('reservations/cancel')),
  retrieve: chauffeured(post('reservations/retrieve')),
  restart: chauffeured(postQuery('reservations/restart')),
};

export const cdaSessionServices = {
  current: chauffeured(get<CdaSession>('session/current')),
};

export const cdaServices = { reservations: cdaReservationsServices, session: cdaSessionServices };

/** The same call to the back end of cars with a driver. */
function chauffeured<Answer>(entry: (args?: ServiceArgs) => ServiceDescriptor<Answer>) {
  // The origin has to come after the spread, or the one set by the builder would win. It is read
  // when the entry is called, so a later change of `CONFIG` still counts.
  return (args?: ServiceArgs): ServiceDescriptor<Answer> => ({
    ...entry(args),
    origin: CONFIG.CDA_ORIGIN_URL,
  });
}
