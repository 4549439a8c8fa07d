/*
 * Renders the section against the real store and checks where its presses lead. The navigation
 * mock and the map callback write into one shared list, so a single comparison proves both the
 * targets and their order. Each test starts with a pick-up in Northport and a return in Chicago.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { RouteDestination } from '@/navigation';
import { i18n } from '@/localization';
import { booking } from '@/localization/dictionaries/en_GB/booking';
import { locations } from '@/localization/dictionaries/en_GB/locations';
import { fakeRouter } from '@/navigation/testing';
import { clearReservationReturnLocation } from '@/services/booking/reservation';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { LDTLocationSection, type LDTLocationSectionProps } from './LDTLocationSection';
import { ErrorBannerTestIDs, InfoBannerTestID } from './styles';

/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only when
 * the name starts with mock.
 */
const mockOpened: unknown[] = [];
// Keeps the params alone, so these tests say nothing about the pathname. The list is read at the
// press, long after it has been set up.
jest.mock('@/navigation', () => ({ navigateTo: (to: RouteDestination) => void mockOpened.push(to.params) }));
jest.mock('@/hooks/useMyCurrentLocation', () => ({ useMyCurrentLocation: () => ({}) }));
// Runs the callback at once, so that a press on the empty field navigates within the same step.
jest.mock('@/hooks/useBeginBooking', () => ({ useBeginBooking: () => (begin: () => unknown) => begin() }));

beforeEach(() => {
  // Text fields show their placeholder a little later.
  jest.useFakeTimers();
  i18n.install('en_GB', { ...booking, ...locations });
  // Emptied in place, because the mock and the callbacks hold on to this very array.
  mockOpened.length = 0;
  fakeRouter.route = 'ldtScreen';
  const branch = (id: string, name: string) => ({ id, name });
  const start = key('nuvi.ui.reservations.initiate');
  const record = { pickup_location: branch('1', 'Northport'), return_location: branch('2', 'Chicago') };
  void globalDispatch(setNuviState(start, record));
});

/**
 * The given props come last and can replace the map callback too.
 */
const show = (props: Partial<LDTLocationSectionProps>) =>
  render(
    <Provider store={store}>
      <LDTLocationSection navigateToMap={() => void mockOpened.push('map')} {...props} />
    </Provider>,
  );
/**
 * Route params are texts: a one-way trip is expected as 'true', not as true.
 */
const search = (isOneWay: boolean) => ({ lastPage: 'ldtScreen', isOneWay: String(isOneWay) });

// With isOneWay false the row must name Northport, with true Chicago; the same flag must then
// reach the search.
test.each([
  ['Northport', false],
  ['Chicago', true],
])('%s is looked for anew on its own side of the trip, or on the map', (name, isOneWay) => {
  show({ isOneWay });
  fireEvent.press(screen.getByRole('button', { name }));
  fireEvent.press(screen.getByRole('button', { name: 'Open map' }));
  expect(mockOpened).toEqual([search(isOneWay), 'map']);
});

// The flags of both banners count only together with isOneWay, so the first render sets them
// without it and expects neither.
test('a one-way trip asks for what it lacks, and leads out of a return that is refused', () => {
  const banners = { showBanner: true, showErrorBanner: true };
  show(banners);
  // A query gives null when it finds nothing, so this chain is null only if both banners are
  // absent.
  expect(
    screen.queryByTestId(InfoBannerTestID) ?? screen.queryByTestId(ErrorBannerTestIDs.container),
  ).toBeNull();

  // From here on, screen looks at this second render.
  show({ ...banners, isOneWay: true });
  expect(screen.getByTestId(InfoBannerTestID)).toBeTruthy();
  fireEvent.press(screen.getByTestId(ErrorBannerTestIDs.container));
  expect(mockOpened).toEqual(['map']);

  // The store changes outside of React, so act is needed to have the row replaced by the empty
  // field before the next query.
  act(clearReservationReturnLocation);
  fireEvent.press(screen.getByRole('button', { name: 'Enter a return location' }));
  // The press on the banner has already put 'map' in the list, so only the last entry is compared.
  expect(mockOpened.at(-1)).toEqual(search(true));
});
