import type { SessionAnswer, WholeSessionAnswer } from '../records';
import { get, plain, postQuery } from './entry';

/** Their answers reach the state tree as the session. */
export const tovoSessionServices = {
  current: get<WholeSessionAnswer>('session/current'),
  /** The sign-on token of the loyalty club. */
  token: get<{ sc?: string }>('session/sc/token'),
  clear: plain<SessionAnswer>('POST', 'session/clear'),
  invalidate: postQuery<SessionAnswer>('session/invalidate'),
  extendReservationSession: plain<SessionAnswer>('POST', 'session/reservation/extend'),
};
