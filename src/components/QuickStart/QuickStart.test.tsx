/*
 * Drives the whole `QuickStart` component with simulated swipes and fake timers, and checks which
 * branches remain in storage. `keep` seeds two lists before each test, and `kept` reads them back
 * as strings of digits, so '123' and '4' mean three recent reservations and one favourite.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { State, type PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { fakeRouter } from '@/navigation/testing';
import { clearKAPPStore, getStorageString, setStorageBoolean, setStorageString } from '@/foundation/storage';
import { toSearchActivityItem, type SearchActivityKind } from '@/hooks/search-activity';
import { QuickStart } from './QuickStart';
import { QuickStartTestIDs } from './styles';

// Texts appear as their keys, so buttons are found by key.
jest.mock('@/localization', () => ({ tx: (key: string) => key }));

/**
 * Stores one JSON list in the order of the ids. The digit in each name is what `kept` finds again.
 */
const keep = (key: string, kind: SearchActivityKind, ...ids: string[]) =>
  setStorageString(
    key,
    JSON.stringify(ids.map(id => toSearchActivityItem({ id, name: `Branch ${id}` }, kind))),
  );
/** What the phone still remembers. */
const kept = () =>
  ['recentReservations', 'favorites'].map(
    key =>
      getStorageString(key)
        .match(/(?<=Branch )\d/g)
        ?.join('') ?? '',
  );

/** Drags the row of this branch to the right, or back. */
const swipe = (id: string, translationX = 600) =>
  act(() =>
    fireGestureHandler<PanGesture>(getByGestureTestId(id), [
      { state: State.BEGAN },
      { state: State.ACTIVE, translationX },
      { state: State.END, translationX },
    ]),
  );
const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
/**
 * Sets the flag before the rerender, so that this render already meets the new focus.
 */
const setFocus = (isFocused: boolean) => {
  fakeRouter.isFocused = isFocused;
  screen.rerender(<QuickStart />);
};

beforeEach(() => {
  jest.useFakeTimers();
  clearKAPPStore();
  keep('recentReservations', 'reservation', '1', '2', '3');
  keep('favorites', 'favorite', '4');
});

test('forgets a branch some seconds after it was swiped away, unless that is taken back', () => {
  render(<QuickStart />);
  swipe('1');
  wait(7900);
  // Untouched at 7.9 seconds and shorter at 8.3, so the delay lies between the two.
  expect(kept()).toEqual(['123', '4']);
  wait(400);
  expect(kept()).toEqual(['23', '4']);

  // Two ways to take it back, the undo button and a swipe to the left. After each one 20 seconds
  // pass, well beyond the delay, and branch 2 must still be stored.
  swipe('2');
  fireEvent.press(screen.getByText('standard_undo_button'));
  wait(20_000);
  swipe('2');
  wait(1000);
  swipe('2', -600);
  wait(20_000);
  expect(kept()).toEqual(['23', '4']);

  swipe('4');
  expect(screen.getByText('delete_quickstart_favorite_title')).toBeTruthy();
  // This icon does not wait for the delay: 300 ms later the favourite is gone.
  fireEvent.press(screen.getByTestId('clear_icon'));
  wait(300);
  expect(kept()).toEqual(['23', '']);
});

test('leaving the screen forgets at once what still stands open, and nothing else', () => {
  render(<QuickStart />);
  swipe('1');
  wait(4000);
  // Branch 2 follows 4 seconds after branch 1. After 8.3 seconds in all the first has run out,
  // while the second has waited only 4.3.
  swipe('2');
  // The rows below the first move up, and are closed again.
  wait(4300);
  expect(kept()).toEqual(['23', '4']);
  swipe('3');
  // Losing focus deletes branch 3 without a wait. Branch 2 stays, even 20 seconds later, because
  // the shift of the rows had closed it.
  setFocus(false);
  expect(kept()).toEqual(['2', '4']);
  wait(20_000);
  expect(kept()).toEqual(['2', '4']);
});

test('shows what it remembers only while the user wants it to', () => {
  setStorageBoolean('saveSearchHistory', false);
  render(<QuickStart />);
  expect(screen.queryByText('Branch 1')).toBeNull();
  expect(screen.getByTestId(QuickStartTestIDs.historyTrackingDisabled)).toBeTruthy();

  // The setting changes while the screen is out of focus; regaining focus makes the component read
  // it again.
  setFocus(false);
  setStorageBoolean('saveSearchHistory', true);
  setFocus(true);
  expect(screen.getByText('Branch 1')).toBeTruthy();
});
