/*
 * Draws the banner over the real store with English texts and reads what appears. The dates come
 * from the store, while the hours and the closed flags come from the props, so the expected lines
 * show both put together.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { i18n } from '@/localization';
import { locations } from '@/localization/dictionaries/en_GB/locations';
import { setFilterLocations } from '@/state/slices/location';
import { store } from '@/state/store';
import { LocationIndicator, type LocationIndicatorProps } from './LocationIndicator';

/**
 * Hours come as four digits: '0800' has to show as '08:00 am' and '1800' as '06:00 pm'.
 */
const open = { STANDARD: { hours: [{ open: '0800', close: '1800' }] } };
/**
 * Has hours on purpose: the word for closed must win over them, as in 'Sun, 16 Jun: CLOSED'.
 */
const closedAllDay = { validityType: 'INVALID_ALL_DAY', locationHours: open };
const closedThen = { validityType: 'INVALID_AT_THAT_TIME', locationHours: open };

beforeAll(() => i18n.install('en_GB', locations));
beforeEach(() => setFilterLocations({ pickupDate: '2030-06-15', returnDate: '2030-06-16' }));

const draw = (props: LocationIndicatorProps) =>
  render(
    <Provider store={store}>
      <LocationIndicator {...props} />
    </Provider>,
  );

// The first row has hours but no closed flag, so nothing may be drawn. In the last one the empty
// `dropoff_validity` gives no line, though the headline still names the return.
test.each<[what: string, location: LocationIndicatorProps['location'], lines: string[]]>([
  ['nowhere', { additional_data: { pickup_validity: closedThen } }, []],
  [
    'on both days',
    {
      isClosedAtPickup: true,
      isClosedAtReturn: true,
      additional_data: { pickup_validity: closedThen, dropoff_validity: closedAllDay },
    },
    ['Closed On Your Pickup & Return', 'Sat, 15 Jun: 08:00 am - 06:00 pm', 'Sun, 16 Jun: CLOSED'],
  ],
  [
    'at the return, without its hours',
    {
      isClosedAtReturn: true,
      additional_data: { pickup_validity: { ...closedThen, validityType: 'VALID' }, dropoff_validity: {} },
    },
    ['Closed On Your Return', 'Sat, 15 Jun: 08:00 am - 06:00 pm'],
  ],
])('a branch that is closed %s', (_, location, lines) => {
  draw({ location, shouldShowAsDisclaimer: true });
  // The pattern matches any text that isn't empty. Comparing the whole list makes an extra,
  // missing or misplaced line fail.
  expect(screen.queryAllByText(/./).map(text => text.props.children)).toEqual(lines);
});

test('in a list the hours show on a press', () => {
  draw({ location: { isClosedAtPickup: true, additional_data: { pickup_validity: closedAllDay } } });
  // The pattern minds upper case, so the headline with 'Closed' doesn't match.
  expect(screen.queryByText(/CLOSED/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Closed On Your Pickup - VIEW HOURS' }));
  expect(screen.getByText('Sat, 15 Jun: CLOSED')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Closed On Your Pickup - HIDE HOURS' }));
  expect(screen.queryByText(/CLOSED/)).toBeNull();
});
