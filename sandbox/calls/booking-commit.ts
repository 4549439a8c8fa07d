/*
 * Turns the open reservation and the posted details into a booked one. Everything is read and
 * checked first by bookedFrom, and only then are points moved, a number taken and the entry stored
 * in the trips. A change runs the same path as a new booking, but keeps its number and owner and
 * falls back on what was booked before. Afterwards the session shows the booked reservation, no
 * longer as a change.
 */
import { flag, optional, read } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import { branchRecord } from '../data/branches';
import { findContract } from '../data/contracts';
import type { Member } from '../data/people';
import type { BookedReservation, CheckInTerms, Driver } from '../data/reservations';
import type { OpenReservation } from '../data/state';
import { findVehicle } from '../data/vehicles';
import { spendablePoints, spendPoints } from '../session/points';
import { POINTS_PER_DAY } from '../session/pricing';
import { driverReader } from './booking-driver';
import { airlineOf, airlineReader, asAgreed, stopAt, stopReader } from './booking-logistics';
import { billingNumber, cardAtPickup, cardThatPays, paymentMembers } from './booking-payment';
import { answersReader, missingAnswer, withAnswers } from './contract-rules';
import { isNamed, knownReservation } from './look-up';
import { shownReservation } from './open-booking';

export const bookingCommitCalls: CallTable = {
  'POST reservations/commit': { session: 'member', answer: commit },
};

/** Books, or ends a modification. Sent twice it books twice, as no request is ever taken for a repetition. */
function commit(context: CallContext) {
  const { state } = context;
  const open = shownReservation(context);
  if (!open.booking.vehicleClass) throw refusal('SANDBOX_REFUSED', 'No vehicle class is chosen.');
  // It can have been cancelled, or picked up, since the change began.
  const booked = open.modifying ? knownReservation(open.confirmationNumber ?? '', context) : undefined;
  // A changed reservation stays with the member it was booked for; a new one goes to whoever is
  // signed in, or to nobody for a guest.
  const memberNumber = booked?.memberNumber ?? state.session.memberNumber;

  // Must come before the points and the number, as it throws on bad input and nothing may be spent
  // by then.
  const reservation = bookedFrom(open, booked, context);
  const { redeemedDays } = reservation.booking;
  if (redeemedDays * POINTS_PER_DAY > spendablePoints(open, context)) {
    throw refusal('SANDBOX_REFUSED', 'You do not have enough points for so many days.');
  }
  // Only the difference to the earlier booking is spent. A change from 3 redeemed days to 1 spends
  // -2, which gives two days back; a new booking spends them all.
  spendPoints(memberNumber, redeemedDays - (booked?.booking.redeemedDays ?? 0), context);

  let number = open.confirmationNumber;
  if (!booked || !number) {
    // The counter holds the last number given out, so it is raised before use: after 80000 comes
    // "80001". A change skips this and overwrites its own entry.
    state.lastNumbers.reservation += 1;
    number = String(state.lastNumbers.reservation);
  }
  // The whole entry is replaced, so a field that should outlive a change has to be carried over in
  // bookedFrom.
  state.reservations[number] = { ...reservation, memberNumber };
  state.session.reservation = {
    booking: reservation.booking,
    confirmationNumber: number,
    modifying: false,
    upgradesShown: false,
    upgradedFrom: open.upgradedFrom,
  };
  state.session.preSelected = undefined;
  return {};
}

function bookedFrom(
  { booking }: OpenReservation,
  booked: BookedReservation | undefined,
  { state, body, start }: CallContext,
): BookedReservation {
  // This is the signed-in member, whose profile fills gaps in the driver's data; for a guest there
  // is none.
  const member = state.members[state.session.memberNumber ?? ''];
  const { driver_info: driver, ...given } = read(body, {
    ...paymentMembers,
    driver_info: driverReader(booked?.driver, member),
    auto_comms_consent_opt_in: optional(flag),
    airline_information: optional(airlineReader),
    additional_information: optional(answersReader),
    delivery: optional(stopReader),
    collection: optional(stopReader),
  });

  const contract = findContract(booking.contractNumber);
  const contractAnswers = withAnswers(given.additional_information ?? [], booking.contractAnswers, contract);
  // Checked after merging, so an answer that is already in the booking needn't be sent again.
  const missing = missingAnswer(contract?.details.additional_information ?? [], contractAnswers);
  if (missing) throw refusal('SANDBOX_REFUSED', `additional_information has no "${missing.name}"`);

  // The company's share is kept below only while this number equals the one in the booking;
  // another payer, or none, drops it.
  const billedTo = billingNumber(given, { booking, contract, member, booked }, state);
  // The order of the members matters. Airline and stops are checked before cardThatPays, which
  // uses up a card's one planned failure when it throws; a wrong delivery is thus refused first
  // and leaves that failure for the next try. PREPAY sets paidWith and may keep an earlier
  // cancelFee, while any other charge type sets cardAtPickup and drops the fee.
  return {
    booking: {
      ...booking,
      contractAnswers,
      billingNumber: billedTo,
      companyShare: billedTo === booking.billingNumber ? booking.companyShare : undefined,
    },
    driver,
    pendingConfirmation: findVehicle(booking.vehicleClass)?.status === 'ON_REQUEST',
    airline: airlineOf(given.airline_information, branchRecord(booking.pickupBranch, { start })),
    delivery: stopAt(given.delivery, 'delivery', contract?.delivery ?? asAgreed(booked?.delivery)),
    collection: stopAt(given.collection, 'collection', contract?.collection ?? asAgreed(booked?.collection)),
    renterPickup: booked?.renterPickup,
    paidWith: booking.chargeType === 'PREPAY' ? cardThatPays(given, state) : undefined,
    cardAtPickup: booking.chargeType === 'PREPAY' ? undefined : cardAtPickup(given, member),
    cancelFee: booking.chargeType === 'PREPAY' ? booked?.cancelFee : undefined,
    mayChange: true,
    checkIn: booked?.checkIn ?? checkInTerms(driver, member),
  };
}

/** Members who booked for themselves find their data and their card when they check in. */
function checkInTerms(driver: Driver, member: Member | undefined): CheckInTerms {
  // A booking for somebody else gets empty terms, so nothing of the member's data shows up in that
  // person's check-in.
  if (!member || !isNamed(driver, { first: member.firstName, last: member.lastName })) return {};
  const card = member.paymentMethods.find(({ id }) => id === member.preferredPaymentId);
  // The clone detaches the terms from the member, so later edits of the profile don't reach a
  // reservation that is already booked.
  return structuredClone({
    driver: member,
    card:
      card?.kind === 'card'
        ? {
            id: card.id,
            type: card.type,
            lastFour: card.lastFour,
            expirationDate: card.expirationDate,
            paymentType: 'CREDIT_CARD' as const,
            fromProfile: true,
          }
        : undefined,
  });
}
