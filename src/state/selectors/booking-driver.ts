import type { CommitDriver } from '@/client-library/records';
import type { Selector } from '../selecting';
import { createSelector } from '../selecting';
import { selectShouldIncludeContactDetails } from './app-ui';
import { selectDriverProfileInfo, selectModifyReservation } from './initiate';
import type { ProfileContactInformation } from './profile-session';
import { selectContactInformation } from './profile-session';
import { tovoLoginStatus } from './reservation-session';

/** Who drives, as every screen of the booking shows it. What nobody knows yet is an empty text. */
export interface BookingDriver {
  firstName: string;
  lastName: string;
  /** Masked while it is the one of the profile, as the phone number. */
  email: string;
  phoneNumber: string;
  /** The country whose dialling code belongs to the number. */
  phoneRegion?: string;
}

const nobody: Partial<ProfileContactInformation> = {};

/** The member who may stand in for what was not entered: in a new booking, never in a changed one. */
const selectStandIn: Selector<Partial<ProfileContactInformation>> = state =>
  tovoLoginStatus(state) && !selectModifyReservation(state) ? selectContactInformation(state) : nobody;

/** Members book in their own name, unless they repeat a booking with its driver. */
const selectNamedDriver: Selector<CommitDriver> = createSelector(
  [selectDriverProfileInfo, selectStandIn, selectShouldIncludeContactDetails],
  ({ first_name, last_name }, { firstName, lastName }, isTakenOver) =>
    firstName && !(isTakenOver && first_name)
      ? { first_name: firstName, last_name: lastName }
      : { first_name, last_name },
);

export const selectBookingDriver: Selector<BookingDriver> = createSelector(
  [selectNamedDriver, selectDriverProfileInfo, selectStandIn],
  ({ first_name, last_name }, { email_address, phone }, { maskedEmail, phones }) => {
    const [ofProfile] = phones ?? [];
    return {
      firstName: first_name ?? '',
      lastName: last_name ?? '',
      email: email_address || maskedEmail || '',
      phoneNumber: phone?.phone_number || ofProfile?.mask_phone_number || '',
      phoneRegion: phone?.phone_number ? phone.country_code : ofProfile?.country_code,
    };
  },
);
