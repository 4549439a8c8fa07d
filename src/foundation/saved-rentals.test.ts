/*
 * Checks the single rental kept for a guest: saving, replacing, renewing its link, and forgetting
 * it after certain server errors. Each test starts from an empty list and reads back through the
 * getters, which drop entries of the wrong shape.
 */
import {
  addTokenAndPathToSavedRental,
  getSavedRentalDetail,
  getSavedRentalDetails,
  isRentalSavedLocally,
  removeInvalidRental,
  removeRentalLocally,
  removeTokenAndPathFromSavedRental,
  saveRentalLocally,
  setSavedRentalDetails,
  shouldRemoveRentalSavedLocally,
} from './saved-rentals';
import { setStoredCredentials } from './storage';

const rental = {
  confirmationNumber: '123',
  firstName: 'Ana',
  lastName: 'Diaz',
  token: 't',
  path: 'p',
  p1: '1',
};

beforeEach(() => setSavedRentalDetails([]));

test('keeps one rental: another takes its place, the same one stays as it is', () => {
  saveRentalLocally(rental);
  // The number is already saved, so this call writes nothing and the old token `t` stays.
  saveRentalLocally({ ...rental, token: 'new' });
  expect(getSavedRentalDetails()).toEqual([rental]);
  // Numbers are compared strictly as text, so a numeric 123 doesn't match '123'.
  expect([isRentalSavedLocally('123'), isRentalSavedLocally(123 as never)]).toEqual([true, false]);

  const other = { confirmationNumber: '456', firstName: 'Bo', lastName: 'Li' };
  saveRentalLocally(other);
  expect(getSavedRentalDetails()).toEqual([other]);
  // '123' was replaced by '456', so there is nothing to remove and the other rental must survive.
  removeRentalLocally('123');
  expect(getSavedRentalDetail()).toEqual(other);
  removeRentalLocally('456');
  expect(getSavedRentalDetail()).toBeUndefined();
});

test('renews and forgets the link of the rental', () => {
  saveRentalLocally(rental);
  addTokenAndPathToSavedRental('t2', 'p2', '2');
  expect(getSavedRentalDetails()).toEqual([{ ...rental, token: 't2', path: 'p2', p1: '2' }]);
  removeTokenAndPathFromSavedRental();
  expect(getSavedRentalDetails()).toEqual([{ ...rental, token: '', path: '', p1: '' }]);

  // With no rental saved, the link is still stored, beside an empty number and empty names.
  setSavedRentalDetails([]);
  addTokenAndPathToSavedRental('t', 'p', '1');
  expect(getSavedRentalDetails()).toEqual([
    { ...rental, confirmationNumber: '', firstName: '', lastName: '' },
  ]);
});

test('forgets a rental only when the server finds none', () => {
  const message = (code: string) => ({ code, message: 'Sorry' });
  const notFound = message('TOVO_SEARCH_TRIPS_NO_RESULTS_FOUND');
  saveRentalLocally(rental);
  // None of these may remove the rental. The last has the right code but no message, so it must
  // not pass as an API error.
  for (const errors of [null, message('OTHER'), [message('OTHER')], { code: notFound.code }]) {
    removeInvalidRental(errors);
  }
  expect(getSavedRentalDetails()).toHaveLength(1);
  // One match anywhere in a list is enough.
  removeInvalidRental([message('OTHER'), notFound]);
  expect(getSavedRentalDetails()).toEqual([]);

  // These codes are looked up in `savedRentalsToRemove`, a separate check from the one in
  // `removeInvalidRental`.
  expect(['RENTAL60040', 'PRAX_NO_SHOW', 'OTHER'].map(shouldRemoveRentalSavedLocally)).toEqual([
    true,
    true,
    false,
  ]);
});

test('takes nothing from storage that is no rental', () => {
  setStoredCredentials([null, { confirmationNumber: 5 }, rental], 'savedRentalDetails');
  expect(getSavedRentalDetails()).toEqual([rental]);
});
