/*
 * Checks the heights that findSnapPoints gives and what FoundBranchCard shows and allows for a
 * branch in various states. The height cases each change a common sheet. The card cases build a
 * branch from a few obstacles, render it with the real store, compare the notices on screen with
 * the expected ones and then press the button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { LocationValidity, TimeValidity } from '@/client-library/records';
import { i18n } from '@/localization';
import { texts } from '@/localization/testing';
import type { FoundBranch } from '@/state/selectors/filtered-locations';
import type { TripType } from '@/state/constants/action-keys';
import { setReservationTripType } from '@/state/slices/booking';
import { store } from '@/state/store';
import { FoundBranchCard } from './FoundBranchCard';
import { findSnapPoints } from './snap-points';

/**
 * Unchanged, the row and the bar of 46 take 126 of 900, which rounds to 14 percent, and the title
 * bar leaves 810 of 900, which is 90 percent.
 */
const sheet = { windowHeight: 900, edge: 0, titleHeight: 90, cardHeight: 80, above: 0, isEmpty: false };

// 90 above the row adds 10 percent to the 14, and an edge of 45 adds 5. Huge letters would give 56
// + 61 = 117 percent, so the open height of 90 caps the low one.
test.each([
  ['a row and its bar show', {}, [14, 90]],
  ['there is room for what stands above the row', { above: 90 }, [24, 90]],
  ['the row stands clear of the edge of the phone', { edge: 45 }, [19, 90]],
  ['nothing is found', { isEmpty: true }, [30, 30]],
  ['the letters are huge', { cardHeight: 500, above: 500 }, [90, 90]],
])('The sheet is as high as it must be when %s', (_, change, expected) => {
  expect(findSnapPoints({ ...sheet, ...change })).toEqual(expected);
});

/**
 * The hours are the same for all types, so the cases differ by the type alone.
 */
const validity = (validityType: TimeValidity): LocationValidity => ({
  validityType,
  locationHours: { STANDARD: { hours: [{ open: '0800', close: '1800' }] } },
});

const closedNotice = /^Closed On Your Pickup/;
const soldOutNotice = 'Sold Out—Select Another Location';
const oneWayNotice = /does not allow returns/;
const flexible = 'Flexible Travel?';
const afterHours = /^After-Hours Return/;
/**
 * The filter in the test keeps this order, so the shows of a case must follow it. A notice missing
 * here goes unchecked.
 */
const notices = [closedNotice, soldOutNotice, oneWayNotice, flexible, afterHours];

interface Case {
  is: string;
  obstacles?: Partial<FoundBranch>;
  /**
   * Without it the branch carries no additional_data at all.
   */
  atReturn?: TimeValidity;
  tripType?: TripType;
  isSelected?: boolean;
  /**
   * Whether a press on the button must reach onPress; true when absent.
   */
  canTake?: boolean;
  shows: (string | RegExp)[];
}

/**
 * Closing outranks the other two obstacles: their notices are gone in both cases that use this.
 * Without validity data the closed notice is missing too, and just the flexible offer remains.
 */
const all = { isClosedAtPickup: true, isSoldOut: true, isInvalidOneWay: true };

test.each<Case>([
  { is: 'free', shows: [] },
  { is: 'sold out', obstacles: { isSoldOut: true }, shows: [soldOutNotice, flexible] },
  {
    is: 'sold out and not for one-way trips',
    obstacles: { isSoldOut: true, isInvalidOneWay: true },
    canTake: false,
    shows: [soldOutNotice, oneWayNotice, flexible],
  },
  {
    is: 'closed above all',
    obstacles: all,
    atReturn: 'INVALID_ALL_DAY',
    canTake: false,
    shows: [closedNotice, flexible],
  },
  { is: 'closed, nobody knows until when', obstacles: all, canTake: false, shows: [flexible] },
  { is: 'open for returns after hours', atReturn: 'VALID_AFTER_HOURS', shows: [afterHours] },
  { is: 'where a one-way trip only starts', atReturn: 'VALID_AFTER_HOURS', tripType: 'ONE_WAY', shows: [] },
  {
    is: 'pinned',
    isSelected: true,
    atReturn: 'VALID',
    obstacles: { isInvalidOneWay: true },
    shows: [flexible],
  },
])('A branch that is $is says so', ({ obstacles, atReturn, tripType, isSelected, canTake = true, shows }) => {
  i18n.install('en_GB', texts);
  // The cases share one store, so the trip type is set each time; otherwise ONE_WAY would carry
  // over to the pinned branch after it.
  setReservationTripType(tripType ?? 'ROUND_TRIP');
  const take = jest.fn();
  const branch = {
    name: 'Northport',
    additional_data: atReturn && { dropoff_validity: validity(atReturn) },
    ...obstacles,
  } as FoundBranch;
  render(
    <Provider store={store}>
      <FoundBranchCard
        branch={branch}
        isSelected={isSelected}
        isOneWayReturn={false}
        onPress={take}
        onLocationDetailsPress={jest.fn()}
        onPressAfterHoursAbout={jest.fn()}
      />
    </Provider>,
  );
  expect(notices.filter(text => screen.queryByText(text))).toEqual(shows);
  fireEvent.press(screen.getByRole('button', { name: 'Select location, Northport' }));
  expect(take).toHaveBeenCalledTimes(canTake ? 1 : 0);
});
