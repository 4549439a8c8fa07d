/*
 * Lists which parts of the open booked reservation can be reused, and turns the chosen parts into
 * a new open reservation. Both calls take the reservation from shownBooked and the field ids from
 * reusableFields, so a selection is checked against the same list that was offered. The result
 * lives in three places of the session: the reservation itself, the request that it would have
 * started with, and the values that later steps show filled in. The answer then names the step to
 * go on with.
 */
import type { AnotherReservationField, GoTo, ServiceMessage } from '../../src/client-library/records';
import { list, oneOf } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { HttpError, refusal } from '../core/call';
import { findContract } from '../data/contracts';
import type { BookedReservation, Booking } from '../data/reservations';
import { mask } from '../session/masks';
import { initiateRequestOf, shownBooked } from './open-booking';
import { checkRental } from './rental-rules';

/** Starting another reservation with parts of a booked one. */
export const bookingAgainCalls: CallTable = {
  'GET startAnotherReservation/fields': {
    // This id stands apart from reusableFields, so it is not among the ids that startAnother
    // passes to its reader.
    answer: context => [
      { id: 'all_reservation_information' },
      ...reusableFields(shownBooked(context).booked),
    ],
  },
  'POST startAnotherReservation/selections': { session: 'member', answer: startAnother },
};

/**
 * The fields depend on the contract type. A CORPORATE booking with a billing number and a delivery
 * gets corporate_account with the items billing_number and delivery; entries that don't apply are
 * false or undefined and fall out in flatMap. With any other type these items are not offered,
 * even if the booking has them.
 */
function reusableFields({ booking, delivery, collection }: BookedReservation): AnotherReservationField[] {
  const type = findContract(booking.contractNumber)?.details.contract_type;
  const ofAccount = [
    booking.contractAnswers.length > 0 && 'additional_information',
    booking.billingNumber && 'billing_number',
    collection && 'collection',
    delivery && 'delivery',
  ];
  return [
    { id: 'contact_details' },
    { id: 'pickup_return_location', items: [{ id: 'vehicle_filter' }] },
    { id: 'dates_times' },
    { id: 'vehicle_class' },
    ...(type === 'PROMOTION' ? [{ id: 'promotion_code' }] : []),
    ...(type === 'CORPORATE'
      ? [{ id: 'corporate_account', items: ofAccount.flatMap(id => (id ? [{ id }] : [])) }]
      : []),
  ];
}

function startAnother(context: CallContext): { go_to: GoTo } {
  const { state, body } = context;
  const { number, booked } = shownBooked(context);
  if (!Array.isArray(body)) throw new HttpError(400, 'The body is no list.');
  // Nested items are flattened beside their parents, so vehicle_filter can be chosen just like
  // pickup_return_location.
  const offered = reusableFields(booked).flatMap(({ id, items = [] }) => [id, ...items.map(item => item.id)]);
  const chosen = new Set(list(oneOf(...offered))(body, 'selections'));

  const gone = goneSince[number];
  // Set.delete is true only if the field was chosen, so the message appears only when something
  // was really taken away. This must come before the first use of takes: for 70023 the class is
  // then missing from the new booking, and nextStep leads to CAR_SELECT.
  const messages = gone && chosen.delete(gone.field) ? gone.messages : [];
  const takes = (field: string) => chosen.has(field);
  // Place and dates only count together; with just one of them the user begins at START.
  const hasRental = takes('pickup_return_location') && takes('dates_times');
  const booking = reusedBooking(booked.booking, takes);
  // Comes before the session is written, so if the check throws, the reservation that was open
  // stays open.
  if (hasRental) checkRental(booking, context);

  // There is no confirmationNumber and modifying is false, which makes the commit book under a new
  // number instead of replacing the first reservation. A class chosen without a complete rental is
  // dropped.
  state.session.reservation = {
    booking: hasRental ? booking : { ...booking, vehicleClass: undefined },
    modifying: false,
    upgradesShown: false,
    delivery: takes('delivery') ? booked.delivery : undefined,
    collection: takes('collection') ? booked.collection : undefined,
  };
  state.session.initiateRequest = hasRental ? initiateRequestOf(booking) : undefined;
  // Only the masked billing number goes in here; the full one stays in the booking of the session.
  // The commit clears all of this.
  state.session.preSelected = {
    messages: [],
    reservation: {
      messages,
      driver_info: takes('contact_details')
        ? { first_name: booked.driver.firstName, last_name: booked.driver.lastName }
        : undefined,
      billing_account: booking.billingNumber
        ? { billing_account_number: mask(booking.billingNumber), billing_account_type: 'EXISTING' }
        : undefined,
      additional_information: booking.contractAnswers,
    },
  };
  return { go_to: { children: [nextStep(hasRental, takes)] } };
}

/** A booking always has places and times; those that weren't chosen are asked again before it is priced. */
function reusedBooking(before: Booking, takes: (field: string) => boolean): Booking {
  // Either field brings the contract back, whichever type it has. Payment, redeemed days and
  // extras start afresh whatever was chosen, so a prepaid booking with points becomes PAYLATER
  // with 0 days.
  const withContract = takes('promotion_code') || takes('corporate_account');
  return {
    pickupBranch: before.pickupBranch,
    returnBranch: before.returnBranch,
    pickupTime: before.pickupTime,
    returnTime: before.returnTime,
    renterAge: before.renterAge,
    vehicleClass: takes('vehicle_class') ? before.vehicleClass : undefined,
    chargeType: 'PAYLATER',
    redeemedDays: 0,
    extras: {},
    contractNumber: withContract ? before.contractNumber : undefined,
    travelPurpose: withContract ? before.travelPurpose : undefined,
    contractAnswers: takes('additional_information') ? before.contractAnswers : [],
    billingNumber: takes('billing_number') ? before.billingNumber : undefined,
  };
}

/** The first thing that the user still has to choose. */
function nextStep(hasRental: boolean, takes: (field: string) => boolean): string {
  // The order counts: a missing rental hides a missing class, and a missing class hides missing
  // contact details. With rental and class but no contact details, the user goes to EXTRAS.
  if (!hasRental) return 'START';
  if (!takes('vehicle_class')) return 'CAR_SELECT';
  return takes('contact_details') ? 'REVIEW' : 'EXTRAS';
}

/** What can't be had a second time, by the number of the first reservation. */
const goneSince: Record<string, { field: string; messages: ServiceMessage[] }> = {
  70023: {
    field: 'vehicle_class',
    messages: refusal('TARQ_RES_CAR_CLASS_UN_AVAILABLE', 'This vehicle class is not available any more.')
      .messages,
  },
  70025: {
    field: 'promotion_code',
    messages: refusal('KAPP_PROMOTION_EXPIRED', 'This promotion is over.').messages,
  },
};
