/*
 * Checks that the age field and the age stored for the booking agree, whichever way the age came
 * about. The fetches are replaced: the fake one writes a country's ages to the real store, from
 * which the field gets its options. Each test renders the field for a country, lets the answer
 * arrive, and compares the label on the button with the stored age.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { deleteNuviState, setNuviState } from '@/client-library/actions/nuvi-state';
import type { AgeOption } from '@/client-library/records';
import { ThemeProvider } from '@/design-system/theme';
import { i18n } from '@/localization';
import { setRenterAge } from '@/services/booking/reservation';
import { fetchAgeRange, fetchBranchAgeRange } from '@/services/calls/booking';
import { globalDispatch, globalState } from '@/state/global-store';
import { below, key } from '@/state/selecting';
import { selectInitiateRenterAge } from '@/state/selectors/initiate';
import { store } from '@/state/store';
import { LDTAgeDropdown } from './LDTAgeDropdown';

jest.mock('@/services/calls/booking', () => ({ fetchAgeRange: jest.fn(), fetchBranchAgeRange: jest.fn() }));

/**
 * The server marks 25 as its default, the value expected wherever a booking has no usable age.
 */
const ages = ['21', '25', '30'].map(value => ({ label: `${value} years`, value, selected: value === '25' }));

/** What the server knows. */
let known: Record<string, AgeOption[]>;

// The store is shared by all tests, so the age and the countries' lists are removed before each
// one.
beforeEach(() => {
  i18n.install('en_GB', { reservation_age_field_title: "RENTER'S AGE", done_button_title_key: 'Done' });
  void globalDispatch(deleteNuviState(key('nuvi.ui.reservations.initiate.renter_age')));
  for (const country of ['GB', 'US']) {
    void globalDispatch(deleteNuviState(below(key('nuvi.solr.renter_age'), country)));
  }
  known = { GB: ages };
  jest.mocked(fetchAgeRange).mockImplementation(async country => {
    // A country without known ages gets an empty list, which is still an answer, unlike having no
    // entry.
    void globalDispatch(setNuviState(below(key('nuvi.solr.renter_age'), country), known[country] ?? []));
    return undefined as never;
  });
  jest.mocked(fetchBranchAgeRange).mockResolvedValue(undefined as never);
});

const section = (countryCode: string, locationId = '1001') => (
  <Provider store={store}>
    <ThemeProvider>
      <LDTAgeDropdown countryCode={countryCode} locationId={locationId} />
    </ThemeProvider>
  </Provider>
);
async function open(countryCode: string): Promise<void> {
  render(section(countryCode));
  // The empty async act lets the resolved fetch and the updates that follow it finish before a
  // test looks.
  await act(async () => undefined);
}
const shownAge = () => screen.queryByRole('button')?.props.accessibilityLabel;
/**
 * Without a stored age this is NaN, which toEqual treats as equal to NaN.
 */
const sentAge = () => Number(selectInitiateRenterAge(globalState()));

// The list offers 21, 25 and 30. An age of 18 is not among them and gives way to the default 25,
// while 30 is kept even when stored as a text.
test.each([
  ['none', undefined, 25],
  ['one that the country has', 21, 21],
  ['one that the country has, as a text', '30', 30],
  ['one that it lacks', 18, 25],
])('a booking with this age: %s', async (_, before, expected) => {
  if (before !== undefined) setRenterAge(before);
  await open('GB');
  expect([shownAge(), sentAge()]).toEqual([`RENTER'S AGE, ${expected} years`, expected]);
});

test('a chosen age stays when the branch changes, and gives way where it is not offered', async () => {
  known.US = [{ label: 'Adult', value: '30', selected: true }];
  await open('GB');
  act(() => setRenterAge(21));
  // Only the branch differs here, so 21 must survive; the next rerender changes the country, whose
  // single age is 30.
  await act(async () => screen.rerender(section('GB', '1003')));
  expect([shownAge(), sentAge()]).toEqual(["RENTER'S AGE, 21 years", 21]);
  await act(async () => screen.rerender(section('US', '2001')));
  expect([shownAge(), sentAge()]).toEqual(["RENTER'S AGE, Adult", 30]);
});

test('nobody sees the field before the server has answered, but everybody when it knows no ages', async () => {
  let answer = () => {};
  // Holds the answer back until the test calls answer(), and writes no ages to the store even
  // then.
  jest
    .mocked(fetchAgeRange)
    .mockReturnValue(new Promise(resolve => (answer = () => resolve(undefined as never))));
  await open('FR');
  expect(shownAge()).toBeUndefined();
  await act(async () => answer());
  // The field shows 30+ although no age is stored yet; only a change by the user stores one.
  expect([shownAge(), sentAge()]).toEqual(["RENTER'S AGE, 30+", NaN]);

  fireEvent.press(screen.getByRole('button'));
  // One step down from 30+ must store 25.
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  expect(sentAge()).toBe(25);
});
