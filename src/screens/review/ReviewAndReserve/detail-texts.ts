/*
 * Turns booking state into the texts shown for the driver, the flight, and a stop where the car is
 * delivered or collected. The two hooks read the store through selectors, so their texts follow
 * it, while the texts of a stop come from a plain function of the entry handed in. All three
 * answer in the same shape, so a row can show any of them without knowing which it has.
 */
import { labelled } from '@/foundation/texts';
import { tx } from '@/localization';
import { getNumberToCall } from '@/services/booking/number-to-call';
import type { DeliveryCollectionEntry } from '@/state/app-ui-state';
import { AirlineCode } from '@/state/constants/booking';
import { selectBookingDriver } from '@/state/selectors/booking-driver';
import { selectCommitState } from '@/state/selectors/commit-state';
import { selectPickupAirlines } from '@/state/selectors/initiate';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/** What a row of the details says. */
export interface DetailTexts {
  title?: string;
  helperText?: string;
  helperTextTwo?: string;
  helperTextThree?: string;
  /** Nothing is chosen yet: the title invites to it. */
  isInvitation?: boolean;
}

export function useDriverTexts(): DetailTexts {
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const { firstName, lastName, email, phoneNumber } = useAppSelector(selectBookingDriver);
  // An email is what marks a guest as named. A signed-in member skips the invitation even when the
  // email is empty.
  if (!isSignedIn && !email) return { title: tx('review_add_driver_details_link'), isInvitation: true };
  return {
    title: `${firstName} ${lastName}`.trim(),
    helperText: labelled(tx('enroll_email_title'), email),
    helperTextTwo: labelled(tx('enroll_phone_number_title'), phoneNumber),
  };
}

export function useFlightTexts(): DetailTexts {
  // The commit state or its airline part may be missing. The empty object then leaves both values
  // undefined, which leads into the invitation below.
  const { code, flight_number: flightNumber } = useAppSelector(selectCommitState)?.airline_information ?? {};
  const airlines = useAppSelector(selectPickupAirlines);
  // A flight number without an airline still counts as an invitation, but the number takes the
  // place of the subtitle.
  if (!code) {
    const optional = tx('form_title_optional_field', '(Optional)');
    return {
      title: `${tx('reservation_flight_details_add_button_title')} ${optional}`,
      helperText: flightNumber || tx('flight_info_subtitle'),
      isInvitation: true,
    };
  }
  // Walk-in is a code of its own, so it has to be caught before the lookup in the airline list. It
  // yields no title.
  if (code === AirlineCode.WALK_IN) {
    return { helperText: tx('flight_details_no_flight') };
  }
  // A code that the pick-up airlines do not list gives an empty title instead of failing.
  return {
    title: airlines.find(airline => airline.code === code)?.description ?? '',
    helperText: flightNumber ?? '',
  };
}

/** Of a place where the car is brought to or fetched from. */
export const textsOfStop = ({ address, phone, comments }: DeliveryCollectionEntry): DetailTexts => ({
  helperText: `${address.street_addresses?.[0] ?? ''}\n${address.city ?? ''}, ${address.postal ?? ''}`,
  helperTextTwo: phone && getNumberToCall(phone),
  helperTextThree: comments,
});
