import type { CheckIn, Session, SessionAnswer } from '@/client-library/records';
import { isSuccess } from '@/client-library/request/is-success';
import { globalState } from '@/state/global-store';
import {
  selectAvailablePaymentMethod,
  selectCheckInDriverInfo,
  selectCheckInTicketObject,
  selectConfirmationNumber,
  selectPriceSummary,
} from '@/state/selectors/check-in-session';
import { postCheckInModifyStart, readTicket } from '../calls/booking';
import { paymentConfirm, termsAndConditionsCommit } from '../calls/check-in';
import { getCurrentSession } from '../calls/session';
import { isSessionTimeoutError } from '../errors';
import { forgetTries } from '../in-doubt';
import { sendOnce } from '../lost-answer';
import { sessionExpired } from '../send';
import { countCheckIns } from '../own-record';
import type { CallOptions } from '../request';
import { settleCarAndArrival } from './check-in-changes';
import { hearUnread, offerChanged } from './offer';
import { ofCheckIn, type KnownBooking } from './own-records';

// A second commit would be told that the check-in has ended. So after a lost answer the server is asked first.

/** Checks in, and pays with this card where one is to be confirmed. */
export async function commitCheckIn(cardId?: string): Promise<void> {
  const send = commitShown(cardId);
  await settleCarAndArrival();
  await sendOnce({
    name: `check-in ${selectCheckInTicketObject(globalState())?.confirmation_number ?? ''}`,
    matter: 'booking',
    send,
    ask: options => getCurrentSession(true, options),
    isDone: isCheckedIn,
  });
}

/** A choice that was given up can have come late, such as a protection. Nobody pays for what they have not seen. */
function commitShown(cardId?: string) {
  const shown = describePrice();
  const number = selectConfirmationNumber(globalState());
  return async (options: CallOptions) => {
    await hearUnread(options);
    // Another check-in was opened late, by a link.
    if (selectConfirmationNumber(globalState()) !== number) throw sessionExpired;
    const total = selectPriceSummary(globalState())?.estimated_total_view.format;
    if (total && describePrice() !== shown) throw offerChanged(total);
    if (cardId) await paymentConfirm(cardId, options);
    return termsAndConditionsCommit(options);
  };
}

/** Of the car that is in sight, and when it is picked up. */
const describePrice = (): string => describe({ ticket: selectCheckInTicketObject(globalState()) });

/**
 * Whether a step was refused because all that was agreed counts by now: the check-in, or the change of it. Fails when
 * nobody can tell.
 */
export async function isCommittedAlready(refusal: unknown, isModify: boolean): Promise<boolean> {
  if (!isSessionTimeoutError(refusal)) return false;
  const options = { skipShowNetworkErrorModal: true };
  if (!isModify) {
    const session = await getCurrentSession(false, options);
    return isSuccess(session) && isCheckedIn(session);
  }
  if (unheard?.name !== nameOfChange(selectConfirmationNumber(globalState()))) return false;
  return unheard.isDone(await unheard.ask(options));
}

const isCheckedIn = ({ tovo }: Pick<Session, 'tovo'>) => tovo.check_in?.flags.checked_in === true;

/** Begins to change what is checked in. An earlier change of which nobody has heard must not drop this one. */
export async function startCheckInChange(booking: KnownBooking): Promise<void> {
  await postCheckInModifyStart({ of: ofCheckIn(booking) });
  unheard = undefined;
  changeBegan = countCheckIns();
  forgetTries(nameOfChange(booking.confirmationNumber));
}

/** How many check-ins had been opened when the change under way began. */
let changeBegan: number | undefined;

/** Whether a change is under way, which is lost as soon as a check-in is opened. */
export const isChangingCheckIn = (): boolean =>
  changeBegan === countCheckIns() && selectConfirmationNumber(globalState()) !== '';

/** The change that people agreed to lose. */
let givenUp: number | undefined;

export const giveUpChange = (): void => void (givenUp = changeBegan);

/** Whether that is the one which began after so many check-ins. */
export const isGivenUp = (beginning: number): boolean => beginning === givenUp;

const nameOfChange = (number: string) => `change of check-in ${number}`;

/**
 * Makes the change of a check-in hold. The question after a lost answer gives the change up: when that fails with "not
 * done", it has to be made anew.
 */
export async function commitChangedCheckIn(): Promise<void> {
  unheard = presentChange();
  await sendOnce({ ...unheard, matter: 'booking', send: commitShown(), dropsDraft: true });
  unheard = undefined;
  changeBegan = undefined;
}

/** The change that was sent last, until it is known to hold. A refusal can bring a ticket that no longer shows it. */
let unheard: ReturnType<typeof presentChange> | undefined;

/** The change as the renter sees it now, and the question whether the server has the same. */
function presentChange() {
  const state = globalState();
  const ticket = selectCheckInTicketObject(state);
  const { confirmation_number = '', driver_info } = ticket ?? {};
  const { first_name = '', last_name = '' } = driver_info ?? {};
  const agreed = describe({
    ticket,
    driver_info: selectCheckInDriverInfo(state),
    available_payment_method: selectAvailablePaymentMethod(state),
  });
  return {
    name: nameOfChange(confirmation_number),
    ask: (options: CallOptions) => readTicket({ confirmation_number, first_name, last_name }, options),
    isDone: ({ session }: SessionAnswer) => isCheckedIn(session) && describe(session.check_in) === agreed,
  };
}

/** What the renter agrees to: when, which car, each line of the price, the card that pays, and what is on file of the driver. */
function describe({ ticket, driver_info, available_payment_method: card }: Partial<CheckIn> = {}): string {
  const { code, vehicle_rates: [rate] = [] } = ticket?.car_class_details ?? {};
  const lines = Object.entries(rate?.price_summary.payment_line_items ?? {}).flatMap(([category, items]) =>
    items.map(item => [category, item.code, item.rate_quantity, item.total_amount_view?.amount].join()),
  );
  // The server's order is its own.
  lines.sort();
  const { email, phones = [] } = driver_info?.contact_profile ?? {};
  const licenceExpiry = driver_info?.license_profile?.license_expiration_date;
  const numbers = phones.map(({ phone_number }) => phone_number);
  const cardId = card?.payment_detail.payment_reference_id;
  return [ticket?.pickup_time, code, ...lines, cardId, licenceExpiry, email, ...numbers].join(' ');
}
