import { getStorageString, removeFromStorage, setStorageString } from '@/foundation/storage';
import {
  FIRST_RESERVATION_KEY,
  forgetFirstReservation,
  getSavedReservations,
  isReservationSaved,
  removeSavedReservations,
  saveFirstReservation,
  saveReservation,
} from './saved-reservations';

const booking = (confirmationNumber: string, firstName = 'Ann') => ({
  confirmationNumber,
  firstName,
  lastName: 'Lee',
});
const store = (...entries: unknown[]) => setStorageString('saveReservation', JSON.stringify(entries));
jest.spyOn(console, 'warn').mockImplementation();
const stored = () => JSON.parse(getStorageString('saveReservation') || '[]');

test.each([
  ['a new booking comes last', '3', ['1 Ann', '2 Ann', '3 Bea']],
  ['a known one gets its new details where it stands', '1', ['1 Bea', '2 Ann']],
  ['zeros in front make no other number', '0002', ['1 Ann', '0002 Bea']],
  ['a number with a letter is a text', '01A', ['1 Ann', '2 Ann', '01A Bea']],
  ['nothing is kept without a number', '', ['1 Ann', '2 Ann']],
])('%s', (_, number, expected) => {
  store(booking('1'), booking('2'));
  saveReservation(booking(number, 'Bea'));
  const seen = getSavedReservations().map(entry => `${entry.confirmationNumber} ${entry.firstName}`);
  expect(seen).toEqual(expected);
});

test('entries of other versions stay, whatever is saved or removed', () => {
  store({ confirmationNumber: 7 }, booking('007'), booking('8'));
  expect([isReservationSaved('7'), isReservationSaved('70')]).toEqual([true, false]);
  removeSavedReservations(['7']);
  expect(stored()).toEqual([{ confirmationNumber: 7 }, booking('8')]);

  setStorageString('saveReservation', '[{"conf');
  saveReservation(booking('9'));
  expect(stored()).toEqual([booking('9')]);
});

test.each([
  ['is forgotten when it is cancelled', { showModal: true }, '1', false],
  ['stays when another one is', { showModal: true }, '2', true],
  ['stays when the user has answered', { showModal: false }, '1', true],
])('the first booking %s', (_, first, cancelled, stays) => {
  setStorageString(FIRST_RESERVATION_KEY, JSON.stringify({ ...first, confirmationNumber: '1' }));
  forgetFirstReservation(cancelled);
  expect(Boolean(getStorageString(FIRST_RESERVATION_KEY))).toBe(stays);
});

test('only one booking is ever the first, and it stands there as it was seen last', () => {
  removeFromStorage(FIRST_RESERVATION_KEY);
  const see = (confirmationNumber: string, day: number) => {
    const event = {
      title: '',
      startDate: new Date(day),
      endDate: new Date(day),
      alarms: [],
      location: '',
      notes: '',
    };
    saveFirstReservation({
      showModal: true,
      pickupDateTime: '',
      returnDateTime: '',
      pickupEventDetails: event,
      returnEventDetails: event,
      confirmationNumber,
    });
  };
  const first = () => JSON.parse(getStorageString(FIRST_RESERVATION_KEY)) as object;
  see('1', 0);
  // The question is answered.
  setStorageString(FIRST_RESERVATION_KEY, JSON.stringify({ ...first(), showModal: false }));
  see('1', 1);
  see('2', 2);
  expect(first()).toMatchObject({
    showModal: false,
    confirmationNumber: '1',
    returnEventDetails: { startDate: '1970-01-01T00:00:00.001Z' },
  });
});
