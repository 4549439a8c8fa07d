import { post } from './entry';

/** Joining the loyalty programme in three steps. */
export const tovoEnrollmentServices = {
  profileSearch: post('enrollment/profileSearch'),
  submitPersonalInformation: post('enrollment/submitPersonalInformation'),
  createLoyaltyAccount: post('enrollment/createLoyaltyAccount'),
};
