/*
 * Converts between the driver of a booking and the text fields of the form. startValues fills the
 * form, and saveDriverData writes it back through the reservation services, with special treatment
 * for masked phone numbers.
 */
import { FormFieldNames } from '@/foundation/error-fields';
import { ProfilePhoneType } from '@/foundation/constants/profile-phone-types';
import { isStringMasked } from '@/foundation/texts';
import {
  clearDriverPhone,
  commitDriverPhoneInformation,
  setDriverEmail,
  setDriverFirstName,
  setDriverLastName,
} from '@/services/booking/reservation';
import { globalState } from '@/state/global-store';
import { selectSelectedRegionCode } from '@/state/selectors/app-ui';
import type { BookingDriver } from '@/state/selectors/booking-driver';
import { selectModifyReservation } from '@/state/selectors/initiate';

/** As they stand on the screen. */
export const orderedFormNames = [
  FormFieldNames.firstName,
  FormFieldNames.lastName,
  FormFieldNames.phoneNumber,
  FormFieldNames.emailAddress,
] as const;

/**
 * The keys come from the ordered list, so a name added there becomes a required field here and in
 * startValues.
 */
export type DriverForm = Record<(typeof orderedFormNames)[number], string>;

export const startValues = ({ firstName, lastName, phoneNumber, email }: BookingDriver): DriverForm => ({
  firstName,
  lastName,
  phoneNumber,
  emailAddress: email,
});

/** Makes them the driver of the booking. */
export function saveDriverData({ firstName, lastName, phoneNumber, emailAddress }: DriverForm): void {
  // Read before the setters run, so the modify flag and the region below both come from the state
  // as it was before this save. With '•••••0123' in a new booking the phone is cleared; in a
  // changed one it is committed with the selected region.
  const state = globalState();
  setDriverFirstName(firstName.trim());
  setDriverLastName(lastName.trim());
  // The profile has the whole number. A changed booking has it only here.
  if (isStringMasked(phoneNumber) && !selectModifyReservation(state)) clearDriverPhone();
  else commitDriverPhoneInformation(phoneNumber, selectSelectedRegionCode(state), ProfilePhoneType.HOME);
  setDriverEmail(emailAddress);
}
