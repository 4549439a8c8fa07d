/*
 * Joins the tables of the single booking stages into one and adds the call for the rental terms.
 * The tables are spread in order, so if two had the same key, the later would silently win; a new
 * call needs a key of its own.
 */
import type { RentalTermsAnswer } from '../../src/client-library/records';
import type { CallContext, CallTable } from '../core/call';
import { bookingAgainCalls } from './booking-again';
import { bookingChangeCalls } from './booking-changes';
import { bookingCommitCalls } from './booking-commit';
import { bookingStartCalls } from './booking-start';
import { bookingVehicleCalls } from './booking-vehicle';
import { shownReservation } from './open-booking';

/** A booking from its first prices to its last change. */
export const bookingCalls: CallTable = {
  ...bookingStartCalls,
  ...bookingVehicleCalls,
  ...bookingCommitCalls,
  ...bookingChangeCalls,
  ...bookingAgainCalls,
  'GET reservations/rentalTermsAndConditions': { answer: rentalTerms },
};

function rentalTerms(context: CallContext): RentalTermsAnswer {
  // The result is dropped, as the texts below are the same for any reservation.
  shownReservation(context);
  // Gives both languages the same shape.
  const terms = (locale: string, label: string, text: string) => ({
    locale,
    locale_label: label,
    rental_terms_and_conditions_text: text,
  });
  return {
    rental_terms_and_conditions: [
      terms('en_GB', 'English', '<h1>Rental terms</h1><p>Bring the car back in time, and in one piece.</p>'),
      terms(
        'fr_FR',
        'Français',
        '<h1>Conditions de location</h1><p>Rendez la voiture à l’heure et en bon état.</p>',
      ),
    ],
  };
}
