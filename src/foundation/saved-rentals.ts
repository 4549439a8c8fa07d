import { isApiError } from './api-errors';
import { TOVOErrorCode } from './constants/error-codes';
import { isRecord } from './json';
import { getStoredCredentials, readStoredJson, setStoredCredentials } from './storage';
import { isArray } from './values';

/** The rental that a guest keeps on the phone. With the members of its link it opens without asking for names. */
export interface SavedRentalDetail {
  confirmationNumber: string;
  firstName: string;
  lastName: string;
  token?: string;
  path?: string;
  p1?: string;
}

/** After these answers of the server a saved rental is forgotten. */
export const savedRentalsToRemove: readonly string[] = [
  TOVOErrorCode.RENTAL_NOT_FOUND_OR_INVALID,
  TOVOErrorCode.TARQ_REDEMPTION_RES_LOOKUP_LOGIN_REQUIRED,
  TOVOErrorCode.TARQ_RES_RESERVATION_ONLY_VIEWABLE_IN_MYTRIPS_AFTER_LOGIN,
  TOVOErrorCode.PRAX_NO_SHOW,
];

/** The token of its link opens the rental, so it is encrypted. */
const ENTRY = 'savedRentalDetails';

/** At most one. */
export function getSavedRentalDetails(): SavedRentalDetail[] {
  return (readStoredJson(ENTRY, getStoredCredentials(ENTRY), isArray) ?? []).filter(isSavedRental);
}

export const getSavedRentalDetail = (): SavedRentalDetail | undefined => getSavedRentalDetails()[0];

/** To be asked like a selector: the encrypted storage tells nobody of a change, but the state changes soon after it. */
export const readSavedRentalNumber = (): string => getSavedRentalDetail()?.confirmationNumber ?? '';

export const setSavedRentalDetails = (rentals: readonly SavedRentalDetail[]): void =>
  setStoredCredentials(rentals, ENTRY);

export const isRentalSavedLocally = (confirmationNumber: string): boolean =>
  getSavedRentalDetails().some(rental => rental.confirmationNumber === confirmationNumber);

/** Takes the place of another rental, but leaves the same one as it is. */
export function saveRentalLocally(rental: SavedRentalDetail): void {
  if (!isRentalSavedLocally(rental.confirmationNumber)) setSavedRentalDetails([rental]);
}

export const removeRentalLocally = (confirmationNumber: string): void =>
  setSavedRentalDetails(
    getSavedRentalDetails().filter(rental => rental.confirmationNumber !== confirmationNumber),
  );

export function addTokenAndPathToSavedRental(token: string, path: string, p1: string): void {
  const { confirmationNumber = '', firstName = '', lastName = '' } = getSavedRentalDetail() ?? {};
  setSavedRentalDetails([{ confirmationNumber, firstName, lastName, token, path, p1 }]);
}

/** From now on the renter has to give names again. */
export const removeTokenAndPathFromSavedRental = (): void => addTokenAndPathToSavedRental('', '', '');

export const shouldRemoveRentalSavedLocally = (code: string): boolean => savedRentalsToRemove.includes(code);

/** Whether one of the errors says that the server finds no such rental. */
export const isRentalGone = (errors: unknown): boolean =>
  [errors]
    .flat()
    .some(error => isApiError(error) && error.code === TOVOErrorCode.TOVO_SEARCH_TRIPS_NO_RESULTS_FOUND);

/** Forgets the rental then. */
export function removeInvalidRental(errors: unknown): void {
  if (isRentalGone(errors)) setSavedRentalDetails([]);
}

function isSavedRental(value: unknown): value is SavedRentalDetail {
  if (!isRecord(value)) return false;
  const { confirmationNumber, firstName, lastName, token = '', path = '', p1 = '' } = value;
  return [confirmationNumber, firstName, lastName, token, path, p1].every(
    member => typeof member === 'string',
  );
}
