/*
 * Changes the open check-in step by step. The changing steps take the progress from openCheckIn,
 * check the request and then write, with the reservation as the measure of what is offered.
 * Protections are gathered over several requests and can be submitted once each optional one is
 * decided, while equipment is replaced as a whole. A card goes its own way: payment/initiate opens
 * the hosted page, recordPaymentTransaction fetches what was accepted there by session id, and
 * payment/confirm compares the id that was handed out.
 */
import type { CardDetailsAnswer, TicketTermsAnswer } from '../../src/client-library/records';
import { count, list, optional, read, record, text, time } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import { branchValidity, knownBranch } from '../data/branches';
import type { CheckInCard } from '../data/reservations';
import { dayOf, instantOf } from '../data/time';
import type { ExtraFacts } from '../data/vehicles';
import { extras } from '../data/vehicles';
import { paymentDetail } from '../session/check-in';
import { acceptedCard, cardData, openCardPage } from './cards';
import { extraStatus } from './extra-rules';
import { openCheckIn, shownCheckIn } from './open-check-in';

/** What the renter decides while checking in: arrival, car, protections, extras and card. */
export const checkInDetailsCalls: CallTable = {
  'POST ticket/details/confirm': { session: 'member', answer: confirmArrival },
  'POST ticket/upgradeCarClass': { session: 'member', answer: takeUpgrade },
  'POST ticket/undoUpgradeCarClass': { session: 'member', answer: undoUpgrade },
  'POST ticket/extras/protections': { session: 'member', answer: chooseProtections },
  'POST ticket/extras/protections/submit': { session: 'member', answer: submitProtections },
  'POST ticket/extras/equipment': { session: 'member', answer: chooseEquipment },
  'POST ticket/extras/equipment/submit': {
    session: 'member',
    // The choice itself was stored by ticket/extras/equipment, so this step just needs a check-in
    // that is open.
    answer: context => {
      openCheckIn(context);
      return {};
    },
  },
  'POST ticket/payment/initiate': {
    // openCheckIn is called for its refusal alone. The page isn't tied to the ticket until
    // recordCard brings its session id back.
    answer: context => {
      openCheckIn(context);
      return openCardPage(context);
    },
  },
  'POST ticket/payment/recordPaymentTransaction': { answer: recordCard },
  'POST ticket/payment/confirm': { session: 'member', answer: confirmCard },
  'GET ticket/termsAndConditions': {
    answer: (context): TicketTermsAnswer => {
      shownCheckIn(context);
      return {
        rental_terms_and_conditions:
          '<h1>Rental terms</h1><p>Return the car on time, with a full tank, and drive carefully.</p>',
      };
    },
  },
};

/**
 * The limits for moving the arrival, in milliseconds: steps of half an hour, up to four hours
 * either way.
 */
const MINUTE = 60_000;
const SLOT = 30 * MINUTE;
const LARGEST_CHANGE = 240 * MINUTE;

function confirmArrival(context: CallContext) {
  const { reservation, progress } = openCheckIn(context);
  const { pickup_time: arrival } = read(context.body, { pickup_time: optional(time) });
  if (!arrival) return {};

  const { pickupBranch, pickupTime: booked } = reservation.booking;
  const { timeZone } = knownBranch(pickupBranch).place;
  // Measured from the booking of the reservation, so moves made one after the other don't add up.
  // With 10:00 booked, 11:30 is 90 minutes or three slots away; 10:15 leaves a remainder and 14:30
  // is 270 minutes away, so both are refused. An earlier time leaves -0, which equals 0.
  const change = instantOf(arrival, timeZone).getTime() - instantOf(booked, timeZone).getTime();
  if (change % SLOT !== 0 || Math.abs(change) > LARGEST_CHANGE) {
    throw refusal('SANDBOX_REFUSED', 'pickup_time is not offered');
  }
  // An arrival at this very moment is refused as well.
  if (instantOf(arrival, timeZone) <= context.now) throw refusal('SANDBOX_REFUSED', 'pickup_time is over');
  if (branchValidity(pickupBranch, 'pickup', arrival, context) !== 'VALID') {
    throw refusal('SANDBOX_REFUSED', 'The branch is closed at pickup_time.');
  }
  // Written after all checks, so a refused time leaves the one before it in place.
  progress.booking.pickupTime = arrival;
  return {};
}

function takeUpgrade(context: CallContext) {
  const { reservation, progress } = openCheckIn(context);
  const { upgradeTo } = reservation.checkIn;
  // A second upgrade would put the upgraded class into upgradedFrom and lose the one to go back
  // to.
  if (!upgradeTo || progress.upgradedFrom) throw refusal('SANDBOX_REFUSED', 'No upgrade is offered.');
  progress.upgradedFrom = progress.booking.vehicleClass;
  progress.booking.vehicleClass = upgradeTo;
  return {};
}

function undoUpgrade(context: CallContext) {
  const { progress } = openCheckIn(context);
  if (!progress.upgradedFrom) throw refusal('SANDBOX_REFUSED', 'No upgrade was taken.');
  progress.booking.vehicleClass = progress.upgradedFrom;
  // Cleared so that a second undo is refused and the upgrade can be taken again.
  progress.upgradedFrom = undefined;
  return {};
}

/** Each decision comes by itself; those before it stay. */
function chooseProtections(context: CallContext) {
  const { progress } = openCheckIn(context);
  // chosenExtras checks the whole list before the loop starts, so one refused code leaves every
  // protection as it was.
  for (const { code, quantity } of chosenExtras(['insurance'], context)) {
    progress.booking.extras[code] = quantity;
    // Taken out first in either case: accepting ends an earlier refusal, and declining twice still
    // leaves one entry.
    progress.declinedProtections = progress.declinedProtections.filter(declined => declined !== code);
    if (quantity === 0) progress.declinedProtections.push(code);
  }
  return {};
}

function submitProtections(context: CallContext) {
  const { progress } = openCheckIn(context);
  // A quantity of 0 doesn't count as accepted, so the code must also be among the declined. The
  // first open one is named, even if more are.
  const open = extras.find(
    ({ code, kind, status }) =>
      kind === 'insurance' &&
      status['check-in'] === 'OPTIONAL' &&
      !progress.booking.extras[code] &&
      !progress.declinedProtections.includes(code),
  );
  if (open) throw refusal('SANDBOX_REFUSED', `${open.code} is neither accepted nor declined`);
  progress.protectionsSubmitted = true;
  return {};
}

/** The list is always the whole one. */
function chooseEquipment(context: CallContext) {
  const { progress } = openCheckIn(context);
  const chosen = chosenExtras(['equipment', 'fuel'], context);
  const offered = extras.filter(({ kind, status }) => kind !== 'insurance' && status['check-in']);
  // An offered extra that wasn't sent goes back to 0: GPS 1 after GPS 1 and CST 2 removes CST. Of
  // a code sent twice, the first quantity counts. Insurance isn't in the list and keeps its
  // quantities.
  for (const { code } of offered) {
    progress.booking.extras[code] = chosen.find(extra => extra.code === code)?.quantity ?? 0;
  }
  return {};
}

/** The optional extras that were sent, with their quantities. */
function chosenExtras(kinds: ExtraFacts['kind'][], { body }: CallContext) {
  const given = read(body, { extras: list(record({ code: text, quantity: count })) });
  // A code of another kind refuses the whole request, while one that isn't optional at check-in is
  // dropped without a word.
  return given.extras.filter(({ code, quantity }) => {
    const status = extraStatus(code, quantity, 'check-in');
    if (!extras.some(extra => extra.code === code && kinds.includes(extra.kind))) {
      throw refusal('SANDBOX_REFUSED', `${code} is chosen in another step`);
    }
    return status === 'OPTIONAL';
  });
}

function recordCard(context: CallContext): CardDetailsAnswer {
  const { progress } = openCheckIn(context);
  const { state, now } = context;
  const { session_id: sessionId } = read(context.body, { session_id: text });
  // Fetched before the counter moves, so a session without an accepted card uses up no number.
  const accepted = acceptedCard(sessionId, state);
  state.lastNumbers.paymentMethod += 1;
  const card: CheckInCard = {
    id: `ticket-card-${state.lastNumbers.paymentMethod}`,
    sessionId,
    ...cardData(accepted, dayOf(now)),
    paymentType: accepted.paymentType,
    fromProfile: false,
  };
  progress.card = card;
  return { payment_detail: paymentDetail(card), vri_failed: accepted.vriFailed ?? false };
}

function confirmCard(context: CallContext) {
  const { progress } = openCheckIn(context);
  const { payment_reference_id: id } = read(context.body, { payment_reference_id: optional(text) });
  // Without a recorded card any id is refused. A request without an id passes.
  if (id && id !== progress.card?.id) {
    throw refusal('SANDBOX_REFUSED', 'payment_reference_id is not the card of this check-in');
  }
  return {};
}
