import { isRecord } from '@/foundation/json';
import { getStorageString, readStoredJson, removeFromStorage, setStorageString } from '@/foundation/storage';
import { isArray } from '@/foundation/values';
import type { CalendarEvent } from '@/state/formatters/calendar-events';
import type { SavedReservation } from '@/state/formatters/reservation';

const KEY = 'saveReservation';

/** The bookings that a guest keeps on the phone. */
export const getSavedReservations = (): SavedReservation[] => readList().filter(isSavedReservation);

export const isReservationSaved = (confirmationNumber: string): boolean =>
  getSavedReservations().some(isOf(confirmationNumber));

/** A booking that is kept already gets its new details, and stays at its place. */
export function saveReservation(reservation: SavedReservation): void {
  if (!reservation.confirmationNumber) return;
  const stored = readList();
  const isSame = isOf(reservation.confirmationNumber);
  const place = stored.findIndex(entry => isSavedReservation(entry) && isSame(entry));
  write(
    place < 0
      ? [...stored, reservation]
      : stored.map((entry, index) => (index === place ? reservation : entry)),
  );
}

/** Leaves all others as they are, also those that this version can't read. */
export function removeSavedReservations(confirmationNumbers: readonly string[]): void {
  const stored = readList();
  const isGone = confirmationNumbers.map(isOf);
  const kept = stored.filter(entry => !isSavedReservation(entry) || !isGone.some(isSame => isSame(entry)));
  if (kept.length < stored.length) write(kept);
}

export const clearSavedReservations = (): void => removeFromStorage(KEY);

const readList = (): unknown[] => readStoredJson(KEY, getStorageString(KEY), isArray) ?? [];
const write = (list: readonly unknown[]): void => setStorageString(KEY, JSON.stringify(list));

function isSavedReservation(value: unknown): value is SavedReservation {
  if (!isRecord(value)) return false;
  return [value.confirmationNumber, value.firstName, value.lastName].every(
    member => typeof member === 'string',
  );
}

/** People and other lists write the same number with and without zeros in front. */
function isOf(confirmationNumber: string): (saved: SavedReservation) => boolean {
  const wanted = withoutZeros(confirmationNumber);
  return saved => withoutZeros(saved.confirmationNumber) === wanted;
}

const withoutZeros = (confirmationNumber: string): string =>
  /^\d+$/.test(confirmationNumber) ? confirmationNumber.replace(/^0+/, '') : confirmationNumber;

/** The first booking that a guest saw confirmed on this phone. */
export interface FirstUnauthReservation {
  /** False once the user has answered. */
  showModal: boolean;
  /** ISO 8601, as are the dates of the events. */
  pickupDateTime: string;
  returnDateTime: string;
  pickupEventDetails: CalendarEvent;
  returnEventDetails: CalendarEvent;
  confirmationNumber: string;
}

export const FIRST_RESERVATION_KEY = 'firstUnauthReservation';

/** Only one is ever the first. Seen again, it can have changed. */
export function saveFirstReservation(reservation: FirstUnauthReservation): void {
  if (getStorageString(FIRST_RESERVATION_KEY)) updateFirstReservation(reservation);
  else writeFirst(reservation);
}

/** For any booking as it is by now. An answered question stays answered. */
export function updateFirstReservation(reservation: Omit<FirstUnauthReservation, 'showModal'>): void {
  const first = readFirst();
  if (first?.confirmationNumber !== reservation.confirmationNumber) return;
  writeFirst({ ...first, ...reservation, showModal: first.showModal });
}

/** Once it is cancelled there is nothing to find again. An answered question stays answered. */
export function forgetFirstReservation(confirmationNumber: string): void {
  const first = readFirst();
  if (first?.showModal && first.confirmationNumber === confirmationNumber) {
    removeFromStorage(FIRST_RESERVATION_KEY);
  }
}

const readFirst = () =>
  readStoredJson(FIRST_RESERVATION_KEY, getStorageString(FIRST_RESERVATION_KEY), isRecord);
const writeFirst = (reservation: object): void =>
  setStorageString(FIRST_RESERVATION_KEY, JSON.stringify(reservation));
