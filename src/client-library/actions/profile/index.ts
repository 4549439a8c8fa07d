import { cleanNonSessionProfileState } from '../clean';
import {
  communicationPreferences,
  communicationPreferencesState,
  hydrateUiProfileCommunicationPreferencesState,
  updateSubscriptions,
} from './communication-preferences';
import {
  hydrateUIProfileModifyState,
  profileModify,
  profileModifyState,
  setProfileAddressState,
  setProfileContactState,
  setProfileLicenseState,
  setProfileLoyaltyState,
} from './modify';
import { history } from './rewards-history';

/** A member's account. */
export const nuviProfileActions = {
  cleanNonSessionProfileState,
  profileModify,
  history,
  hydrateUiProfileCommunicationPreferencesState,
  communicationPreferencesState,
  communicationPreferences,
  updateSubscriptions,
  profileModifyState,
  setProfileLoyaltyState,
  setProfileContactState,
  setProfileAddressState,
  setProfileLicenseState,
  hydrateUIProfileModifyState,
};
