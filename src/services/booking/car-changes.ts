import { carClassState } from '@/client-library/actions/reservations/car-class';
import { extrasState, getBookedExtras } from '@/client-library/actions/reservations/extras';
import { cancelService, CancelServicesKey } from '@/foundation/cancel-registry';
import { globalDispatch, globalState } from '@/state/global-store';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { selectChargeType, selectExtras } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { prepayFlop } from '../calls/booking';
import { getCurrentSession } from '../calls/session';
import { isSilentFailure } from '../errors';
import { isLostAnswer, sendOnce } from '../lost-answer';
import { bookedIn, classCodeOf, type Booked } from './choose-class';
import { updateReservation, upgradeCarClass } from './reservation';

// Changes of the chosen car. When an answer is lost, the server is asked what it has.

/**
 * Sends the chosen extras, which prices the booking anew, and cancels an earlier call that still runs. After a failure the
 * choice is what the server has, as far as it could be asked, unless somebody has chosen on meanwhile.
 */
export async function priceChosenExtras(): Promise<void> {
  cancelService(CancelServicesKey.updateReservation);
  const chosen = selectExtras(globalState());
  let standing = chosen;
  let answer: unknown;
  let isLeft = false;
  try {
    answer = await sendOnce({
      name: `extras ${JSON.stringify(chosen)}`,
      matter: 'booking',
      send: updateReservation,
      ask: options => {
        // The failed call has put back the extras of the last known booking.
        standing = selectExtras(globalState());
        return getCurrentSession(true, options);
      },
      isDone: session => {
        const booked = new Map(
          getBookedExtras(bookedIn(session)).map(({ code, quantity }) => [code, quantity]),
        );
        return Object.entries(chosen).every(([code, quantity]) => (booked.get(code) ?? 0) === quantity);
      },
    });
  } catch (failure) {
    // People hear before they book what is missing of their choice.
    isLeft = isSilentFailure(failure);
    throw failure;
  } finally {
    if (!answer && !isLeft && selectExtras(globalState()) === standing) {
      const { carClassDetails } = selectReservationSession(globalState());
      globalDispatch(extrasState.set(null, getBookedExtras({ car_class_details: carClassDetails })));
    }
  }
}

/** Whether nobody knows which extras the server has. */
export const isOutcomeUnknown = (failure: unknown): boolean =>
  isLostAnswer(failure) && failure.outcome === 'unknown';

/** Takes an offered class in place of the chosen one. */
export async function takeUpgrade(code: string): Promise<void> {
  let found: Booked;
  const answer = await sendOnce({
    name: `upgrade ${code}`,
    matter: 'booking',
    send: options => upgradeCarClass(code, false, options),
    ask: options => getCurrentSession(true, options),
    isDone: session => {
      found = bookedIn(session);
      return classCodeOf(found) === code;
    },
  });
  // Else the call itself has kept the class.
  if (!answer && found?.car_class_details) globalDispatch(carClassState.set(null, found.car_class_details));
}

/** Leads from paying now to paying later, and back. */
export const switchPayment = (): Promise<void> =>
  payWith(
    selectChargeType(globalState()) === ChargeTypeConsts.PREPAY
      ? ChargeTypeConsts.PAYLATER
      : ChargeTypeConsts.PREPAY,
  );

/**
 * The call only turns to the other way to pay: sent once too often, it turns back. A phone on a bad line may do that by
 * itself, because the call looks like one that only reads. Then it takes another turn.
 */
export async function payWith(chargeType: 'PREPAY' | 'PAYLATER'): Promise<void> {
  for (let turns = 0; turns < 2 && selectChargeType(globalState()) !== chargeType; turns += 1) {
    await sendOnce({
      name: `pay ${chargeType}`,
      matter: 'booking',
      send: prepayFlop,
      ask: options => getCurrentSession(true, options),
      isDone: session => bookedIn(session)?.charge_type === chargeType,
    });
  }
}
