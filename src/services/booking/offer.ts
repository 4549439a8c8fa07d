import { carClassState } from '@/client-library/actions/reservations/car-class';
import { extrasState, getBookedExtras } from '@/client-library/actions/reservations/extras';
import type { ApiError } from '@/foundation/api-errors';
import { ErrorCode } from '@/foundation/constants/error-codes';
import { tx } from '@/localization';
import { globalDispatch, globalState } from '@/state/global-store';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { areChangesStray, isBookingUnread } from '@/state/session-gate';
import { getCurrentSession } from '../calls/session';
import { hasRequestError } from '../errors';
import { heldBack } from '../in-doubt';
import { inTime } from '../in-time';
import type { CallOptions } from '../request';
import { presentTerms } from './terms';

// What people agree to when they press the button: the terms of the booking with their total.

const presentOffer = (): string =>
  [presentTerms(), selectReservationSession(globalState()).reservationTotalAmount].join();

let shownOffer: string | undefined;

/** For whatever tells the total. Whoever goes on from there to pay agrees to what was shown last. */
export const keepShownOffer = (): void => void (shownOffer = presentOffer());

export const getShownOffer = (): string => shownOffer ?? presentOffer();

/**
 * The answer to a change can be lost, and the server has it all the same. Then nobody knows what would be saved before the
 * server has said so. Else this asks nothing. Tells whether it has.
 */
export async function hearUnread(options: CallOptions): Promise<boolean> {
  if (!isBookingUnread() && !areChangesStray()) return false;
  const session = await inTime(getCurrentSession(true, options), undefined);
  if (!session || hasRequestError(session)) throw heldBack();
  return true;
}

/** The same for a booking, which is filled in with what was found. */
export async function settleOffer(options: CallOptions): Promise<void> {
  if (!(await hearUnread(options))) return;
  const { carClassDetails } = selectReservationSession(globalState());
  if (!carClassDetails) return;
  globalDispatch(carClassState.set(null, carClassDetails));
  globalDispatch(extrasState.set(null, getBookedExtras({ car_class_details: carClassDetails })));
}

/** Fails when something else would be booked than was shown. Without any booking the server refuses by itself. */
export function assertOffer(shown: string): void {
  const { carClassDetails } = selectReservationSession(globalState());
  if (carClassDetails && presentOffer() !== shown) throw offerChanged();
}

/** Of the booking, unless there is another total to tell. */
export const offerChanged = (
  total = selectReservationSession(globalState()).reservationTotalAmount,
): ApiError => ({
  code: ErrorCode.APP.OFFER_CHANGED,
  message: tx('offer_changed_text', null, { total }, true),
});
