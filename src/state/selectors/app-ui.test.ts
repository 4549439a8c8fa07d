/*
 * Pins down what the UI selectors give for a fresh app state, for a state without any app data,
 * and after single values were written. Most of it is about the kinds of nothing: undefined, null,
 * an empty text and an empty record are told apart. The last cases check how dates are split and
 * worded.
 */
import { Map } from 'immutable';
import type { State } from '@/client-library';
import { casteImmutable } from '@/client-library/store/caste-immutable';
import { write } from '../create-slice';
import { initialAppState } from '../initial-app-state';
import { key } from '../selecting';
import * as selectors from './app-ui';

/**
 * `start` carries the initial values, while `nothing` has no `app` key, so reading from it shows
 * the defaults of the selectors themselves.
 */
const start: State = casteImmutable({ app: initialAppState });
const nothing: State = Map();

test('The app starts with nothing under way', () => {
  // Calls whatever the module exports with a state, so a new flag is covered without a change
  // here. An export that is not a selector would break this test.
  const read = (state: State) =>
    Object.entries(selectors).map(([name, select]) => [name, select(state)] as const);
  // Strict, so that values such as 1 and 'ROUND_TRIP' do not count as something being on.
  const isOn = ([, value]: readonly [string, unknown]) => value === true;
  expect(read(start).filter(isOn)).toEqual([]);
  expect(read(nothing).filter(isOn)).toEqual([]);
  expect(
    [selectors.selectCheckInLastStep, selectors.selectReservationTripType].map(select => select(start)),
  ).toEqual([1, 'ROUND_TRIP']);
  expect(selectors.selectCheckInLastStep(nothing)).toBe(1);
  expect(selectors.selectModalVisible(nothing)).toBeUndefined();
});

test('A modal is active while its id is stored', () => {
  const modal = key('app.modal');
  const isActive = [start, nothing, write(start, modal, 'signOut')].map(selectors.selectModalIsActive);
  expect(isActive).toEqual([false, false, true]);
});

test('Some texts are empty also when null is stored, others stay null', () => {
  const state = casteImmutable({
    app: { notification: { notificationType: null }, modal: null, analytics: { searchValue: null } },
  }) as State;
  expect(selectors.selectNotificationType(state)).toBe('');
  expect(selectors.selectSearchValue(state)).toBe('');
  expect(selectors.selectModalVisible(state)).toBeNull();
});

test('A deal that was discarded is nothing, one that was never chosen is empty', () => {
  const deal = key('app.dealSelected');
  expect(selectors.selectDealSelected(start)).toEqual({});
  // `toBe` asks for the same object and not just an equal one, so the empty record has to be
  // shared between calls.
  expect(selectors.selectDealSelected(start)).toBe(selectors.selectDealSelected(nothing));
  expect(selectors.selectDealSelected(write(start, deal, null as never))).toBeUndefined();
  const chosen = write(start, deal, { contract_number: 'PROMO1' } as never);
  expect(selectors.selectDealSelected(chosen)).toEqual({ contract_number: 'PROMO1' });
});

// 5 January 2025 is a Sunday, hence "Sun, ". The first row shows that the separator "T" remains
// when both parts are empty.
test.each([
  ['', '', { formattedDate: '', time: '', date: '', rawTime: 'T' }],
  [
    '2025-01-05',
    '',
    { formattedDate: expect.stringMatching(/^Sun, /), date: '2025-01-05', rawTime: '2025-01-05T' },
  ],
  ['2025-01-05', '10:30', { time: '10:30', rawTime: '2025-01-05T10:30' }],
])('A new return on "%s" at "%s" is told in parts', (newReturnDate, newReturnTime, expected) => {
  const path = key('app.confirmModify');
  const state = write(start, path, { ...initialAppState.confirmModify, newReturnDate, newReturnTime });
  // `toMatchObject` compares just the parts that a row names, so the last row says nothing about
  // the formatted date.
  expect(selectors.selectModifyReturnDateTimeStrings(state)).toMatchObject(expected);
});

test('The dates of the location filter are written for the user', () => {
  expect(selectors.selectFilterReturnDateFormatted(start)).toBe('');
  const state = write(start, key('app.locationFilter.returnDate'), '2025-01-05');
  expect(selectors.selectFilterReturnDateFormatted(state)).toMatch(/^Sun, .*5/);
});
