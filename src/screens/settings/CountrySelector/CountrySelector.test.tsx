/*
 * Tests the country selector from grouping and layout to scrolling and the effects of a choice.
 * `show` renders the screen on a store without countries, and `loadCountries` puts them there, so
 * the time before and after their arrival can be checked apart. The mocked service calls end in
 * `mockFetch`, whose argument tells them apart. A spy records `scrollToIndex` in place of real
 * scrolling.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fromJS } from 'immutable';
import { FlatList } from 'react-native';
import { State as GestureState, type PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';

import type { State } from '@/client-library';
import type { Country } from '@/client-library/records';
import { makeStore } from '@/client-library/store/make-store';
import { getRegionCurrencyCode } from '@/foundation/locale';
import { getPreferredLocale, setPreferredLocale } from '@/foundation/preferences';
import { getStorageString, setStorageString } from '@/foundation/storage';
import { setGlobalStore } from '@/state/global-store';
import { key } from '@/state/selecting';
import { phoneReducer } from '@/state/slices/account';
import { groupCountries, sectionLayout } from './country-sections';
import { CountrySelector } from './CountrySelector';

let mockParams: object;
const mockFetch = jest.fn();
const mockBack = jest.fn();
// The inner functions read `mockBack` and `mockParams` when called. `jest.mock` is hoisted, so a
// direct reference in the factory could come before they are set.
jest.mock('@/navigation', () => ({ navigateBack: () => mockBack(), useLocalRouteParams: () => mockParams }));
jest.mock('@/services/calls/content', () => ({
  fetchCountries: async () => mockFetch('countries'),
  fetchSupportContact: async (_: boolean, code: string) => mockFetch(code),
}));
jest.mock('@/services/calls/deals', () => ({ loadDeals: async () => mockFetch('deals') }));

const country = (country_code: string, country_name: string, currency?: string) =>
  ({ country_code, country_name, country_content: currency && { dialing_code: '+1', currency } }) as Country;
/**
 * Among these are a letter beyond Z, a name in lower case, a country without a currency, and one
 * without a name that has to drop out.
 */
const countries = [
  country('AX', 'Åland Islands', 'EUR'),
  country('FR', 'France', 'EUR'),
  country('AQ', 'antarctica'),
  country('AL', 'Albania', 'ALL'),
  country('XX', undefined as never),
];

const arrive = (state: State, { type }: { type: string }) =>
  type === 'arrive' ? state.setIn(key('nuvi.tovo.location.countries.countries'), fromJS(countries)) : state;
let store: ReturnType<typeof makeStore>;
/**
 * The spy sits on the prototype, so it also covers the list that the hook reaches through its ref.
 * `clearAllMocks` forgets its calls but keeps the empty implementation.
 */
const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});

const show = (params: object) => {
  mockParams = params;
  store = makeStore({ phone: { selectedRegionCode: 'FR' } }, [arrive, phoneReducer]);
  setGlobalStore(store);
  render(
    <Provider store={store}>
      <CountrySelector />
    </Provider>,
  );
};
/**
 * `act` flushes the effects too, so the scroll to the selected section has happened when this
 * returns.
 */
const loadCountries = () => act(() => void store.dispatch({ type: 'arrive' }));
beforeEach(() => {
  jest.clearAllMocks();
  // The list draws its other rows a little later.
  jest.useFakeTimers();
});

it('groups the countries by their first letter, and knows where each group stands', () => {
  const sections = groupCountries(countries);
  expect(sections.map(({ title, data }) => [title, ...data.map(({ country_code }) => country_code)])).toEqual(
    [
      ['A', 'AL', 'AQ'],
      ['F', 'FR'],
      ['Å', 'AX'],
    ],
  );
  // Section 0 holds two countries and is 45 + 2 × 50 = 145 high, which is where section 1 begins.
  // With one country that one is 95 high.
  expect(sectionLayout(sections, 1, 1)).toEqual({ length: 95, offset: 145, index: 1 });
  // At double text size the offset is (145 + 95) × 2 = 480.
  expect(sectionLayout(sections, 2, 2)).toEqual({ length: 190, offset: 480, index: 2 });
});

it('asks for missing countries, and goes to the chosen one once they are there', () => {
  show({});
  expect(mockFetch.mock.calls).toEqual([['countries']]);
  expect(scroll).not.toHaveBeenCalled();
  loadCountries();
  // 'FR' stands in the second section, so the list goes to index 1.
  expect(scroll.mock.calls).toEqual([[{ index: 1 }]]);
});

it('follows a finger over the letters, and stays where there is none', async () => {
  show({ countryCode: 'AL' });
  loadCountries();
  // The gesture takes its new handler behind the drawing.
  await act(async () => {});
  const move = (y: number) => ({ state: GestureState.ACTIVE, y });
  fireGestureHandler<PanGesture>(getByGestureTestId('CountryIndex'), [
    { state: GestureState.BEGAN, y: 20 },
    ...[20, 30, 40, 60, -5].map(move),
    { state: GestureState.END, y: -5 },
  ]);
  // At 18 for each letter, 20 and 30 both give index 1, 40 gives 2, 60 gives 3 and -5 gives -1.
  // The repeated 1 is dropped, and 3 and -1 have no section. 'AL' is in section 0, so the arrival
  // of the countries adds no scroll.
  expect(scroll.mock.calls).toEqual([[{ index: 1 }], [{ index: 2 }]]);
});

it.each([
  ['Albania', { currencyCode: 'ALL', regionCode: 'AL', languageTag: 'en_AL' }],
  // It names no currency, so the present one stays.
  ['antarctica', { currencyCode: 'GBP', regionCode: 'AQ', languageTag: 'en_AQ' }],
])('makes %s the country of residence', (name, locale) => {
  setPreferredLocale({ currencyCode: 'GBP', regionCode: 'GB', languageTag: 'en_GB' });
  setStorageString('favorites', JSON.stringify([{ id: '1', location_type: 'TRUCK' }, { id: '2' }]));
  show({ updateAppPreference: 'true' });
  loadCountries();
  // Forgets the request for the missing countries, which leaves the calls caused by the press.
  mockFetch.mockClear();
  fireEvent.press(screen.getByText(name));
  expect(getPreferredLocale()).toEqual(locale);
  expect(getRegionCurrencyCode()).toBe(locale.currencyCode);
  expect(getStorageString('favorites')).toBe('[{"id":"2"}]');
  // The new region code as argument shows that the locale has changed before the support contact
  // is requested.
  expect(mockFetch.mock.calls).toEqual([['deals'], [locale.regionCode]]);
  expect(store.getState().getIn(key('app.phone.selectedRegionCode'))).toBe(locale.regionCode);
  expect(mockBack).toHaveBeenCalledTimes(1);
});

it('leaves the country of residence alone when it is about a phone number', () => {
  setPreferredLocale({ currencyCode: 'GBP', regionCode: 'GB', languageTag: 'en_GB' });
  show({ countryCode: 'FR' });
  loadCountries();
  fireEvent.press(screen.getByText('Albania'));
  expect(getPreferredLocale()?.regionCode).toBe('GB');
  expect(store.getState().getIn(key('app.phone.selectedRegionCode'))).toBe('AL');
});
