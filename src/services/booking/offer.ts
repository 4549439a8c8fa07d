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
import { inTurn } from '../turns';
import { describeLostExtras, listLostExtras } from './lost-extras';
import { presentTerms } from './terms';

// What people agree to when they press the button: the terms of the booking with their total.

const presentOffer = (): string =>
  [presentTerms(), selectReservationSession(globalState()).reservationTotalAmount].join();

let shownOffer: string | undefined;

/** For whatever tells the total. Whoever goes on from there to pay agrees to what was shown last. */
export const keepShownOffer = (): void => void (shownOffer = presentOffer());

export const getShownOffer = (): string => shownOffer ?? presentOffer();

/** Whether something could be booked that people have not read, or without what they have chosen. */
export const isOfferOpen = (): boolean =>
  isBookingUnread() || presentOffer() !== getShownOffer() || listLostExtras().length > 0;

/** For who is about to enter a card. After that they should not have to come back. */
export function checkOffer(): Promise<void> {
  const shown = getShownOffer();
  return inTurn('booking', async options => {
    await hearUnread(options);
    assertOffer(shown);
  });
}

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

/**
 * Fails when something else would be booked than was shown, or without an extra that was chosen: a car comes without them,
 * and whoever leaves the wait for it hears nothing of that. Without any booking the server refuses by itself.
 */
export function assertOffer(shown: string): void {
  const { carClassDetails } = selectReservationSession(globalState());
  const lost = listLostExtras();
  const isShown = presentOffer() === shown;
  if (!carClassDetails || (isShown && lost.length === 0)) return;
  // People choose anew from what stands.
  globalDispatch(extrasState.set(null, getBookedExtras({ car_class_details: carClassDetails })));
  const changed = offerChanged();
  const news = [!isShown && changed.message, lost.length > 0 && describeLostExtras(lost)];
  throw { ...changed, message: news.filter(Boolean).join(' ') };
}

/** Of the booking, unless there is another total to tell. */
export const offerChanged = (
  total = selectReservationSession(globalState()).reservationTotalAmount,
): ApiError => ({
  code: ErrorCode.APP.OFFER_CHANGED,
  message: tx('offer_changed_text', null, { total }, true),
});
