/*
 * Picks the steps that tell the renter how to get the car and translates them. The lists hold key
 * stems, and getInstructions adds an ending for the title and one for the text.
 */
import type { CheckInTicket } from '@/client-library/records';
import { reservationMethodOfPickup } from '@/foundation/constants/app';
import { tx } from '@/localization';

/**
 * A stem such as check_in_confirm_delivery_instructions1 needs two translations, one ending in
 * _title and one in _text.
 */
const delivery = [
  'check_in_confirm_delivery_instructions1',
  'check_in_confirm_delivery_instructions2',
] as const;
const collection = [
  'check_in_confirm_collection_instructions1',
  'check_in_confirm_collection_instructions2',
] as const;
/** The cars stand behind a barrier, where the renter need not pass the counter. */
const securedLot = [
  'check_in_confirm_secure_instructions1',
  'check_in_confirm_secure_instructions2',
  'check_in_confirm_secure_instructions3',
] as const;
const counter = [
  'check_in_confirm_unsecure_instructions1',
  'check_in_confirm_unsecure_instructions2',
] as const;

type Pickup = Pick<CheckInTicket, 'method_of_pickup'> & {
  pickup_location: Pick<CheckInTicket['pickup_location'], 'secured_lot_indicator'>;
};

/** How the renter gets the car, in order. */
export const getInstructions = (pickup: Pickup): { title: string; text: string }[] =>
  stepsOf(pickup).map(step => ({ title: tx(`${step}_title`), text: tx(`${step}_text`) }));

function stepsOf({ method_of_pickup: method, pickup_location: branch }: Pickup) {
  // The method is asked before the branch: a delivery from a branch with a secured lot still gets
  // the delivery steps.
  if (method?.type === reservationMethodOfPickup.DELIVER) return delivery;
  if (method?.type === reservationMethodOfPickup.PICKUP) return collection;
  return branch.secured_lot_indicator ? securedLot : counter;
}
