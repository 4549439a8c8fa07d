// Filled next.
import { TOVOErrorCode } from './constants/error-codes';
import { unfilled } from './unfilled';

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

/** At most one. */
export const getSavedRentalDetails: () => SavedRentalDetail[] = unfilled();
export const getSavedRentalDetail: () => SavedRentalDetail | undefined = unfilled();
export const setSavedRentalDetails: (rentals: readonly SavedRentalDetail[]) => void = unfilled();
export const isRentalSavedLocally: (confirmationNumber: string) => boolean = unfilled();
/** Takes the place of another rental, but leaves the same one as it is. */
export const saveRentalLocally: (rental: SavedRentalDetail) => void = unfilled();
export const removeRentalLocally: (confirmationNumber: string) => void = unfilled();
export const addTokenAndPathToSavedRental: (token: string, path: string, p1: string) => void = unfilled();
export const removeTokenAndPathFromSavedRental: () => void = unfilled();
export const shouldRemoveRentalSavedLocally = (code: string): boolean => savedRentalsToRemove.includes(code);
/** Forgets the rental when one of the errors says that the server finds none. */
export const removeInvalidRental: (errors: unknown) => void = unfilled();
