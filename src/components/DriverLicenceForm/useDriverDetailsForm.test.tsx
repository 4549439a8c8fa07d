/*
 * Runs the hook of the driver's licence form against a real store with three countries, while the
 * calls for countries and states are mocked. The `fill` action puts the countries and states into
 * the store, so a test decides whether they are there before or after the hook first renders.
 * Since the mocked call writes nothing to the store, states count as loaded only where the fixture
 * has them. The tests follow the choice of a country through the options, the shown fields, the
 * requests and the error modal.
 */
import { act, renderHook } from '@testing-library/react-native';
import { fromJS } from 'immutable';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { State } from '@/client-library';
import { makeStore } from '@/client-library/store/make-store';
import { fakeRouter } from '@/navigation/testing';
import { modalsReducer } from '@/state/app-slices';
import { setGlobalStore } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalText, selectModalVisible } from '@/state/selectors/app-ui';

import { useDriverDetailsForm } from './useDriverDetailsForm';

/**
 * The name must begin with "mock", or Jest refuses its use in the hoisted factory below. The arrow
 * function there reads it only when called, after it has been set.
 */
const mockStates = jest.fn();
jest.mock('@/services/calls/content', () => ({
  fetchCountries: () => Promise.resolve(),
  getCountryStatesOrProvinces: (code: string) => mockStates(code),
}));
jest.mock('@/foundation/locale', () => ({
  ...jest.requireActual('@/foundation/locale'),
  getRegionCode: () => 'US',
}));

/**
 * The two-letter code is cut from the longer one, so "USA" gives "US", which the hook can match
 * with a region of two letters.
 */
const country = (code: string, name: string, content: object) => ({
  country_iso3_code: code,
  country_code: code.slice(0, 2),
  country_name: name,
  country_content: content,
});
/**
 * None of them sets `enable_country_sub_division`, so `awaitsStates` stays false and each request
 * comes from a choice.
 */
const countries = [
  country('USA', 'United States', { postal_code_type: 'ZIP', license_expiry_date: 'MANDATORY' }),
  country('FRA', 'France', {
    issuing_authority_type: 'CENTRAL',
    issuing_authority_name: 'Préfecture',
    license_issue_date: 'OPTIONAL',
    license_expiry_date: 'UNSUPPORTED',
    postal_code_type: 'CODE',
  }),
  country('ARE', 'Emirates', {}),
];
/**
 * Only the USA has an entry. For the others the hook finds no loaded states and asks again when
 * they are chosen again.
 */
const states = {
  USA: { region_lists: [{ country_subdivision_code: 'IL', country_subdivision_name: 'Illinois' }] },
};

const fill = (state: State, { type }: { type: string }) =>
  type === 'fill'
    ? state
        .setIn(key('nuvi.tovo.location.countries.countries'), fromJS(countries))
        .setIn(key('nuvi.tovo.location.states_or_provinces'), fromJS(states))
    : state;
let store: ReturnType<typeof makeStore>;
beforeEach(() => {
  mockStates.mockReset().mockResolvedValue({});
  store = makeStore({ modal: '' }, [fill, modalsReducer]);
  setGlobalStore(store);
  store.dispatch({ type: 'fill' });
});
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

const clearZipcodeValue = jest.fn();
const start = (driversCountry?: string) => {
  clearZipcodeValue.mockClear();
  return renderHook(() => useDriverDetailsForm({ driversCountry, clearZipcodeValue }), {
    wrapper,
  }).result;
};

it("begins with the region's country, and follows each choice", async () => {
  const form = start();
  // Gives the labels of the authorities and three digits for issue date, expiry date and postal
  // code: "011" means no issue date, but the other two.
  const seen = () => {
    const { issuingAuthorityOptions, shouldShowIssueDate, shouldShowExpirationDate, shouldShowPostalCode } =
      form.current;
    return [
      issuingAuthorityOptions.map(({ label }) => label).join(),
      [shouldShowIssueDate, shouldShowExpirationDate, shouldShowPostalCode].map(Number).join(''),
    ];
  };
  expect(form.current.defaultIssueCountry?.value).toBe('USA');
  expect(seen()).toEqual(['Illinois', '011']);
  // The 1 is the place in the ordered list, where the hook looks up France and its central
  // authority, which then replaces the list of states.
  await act(() => form.current.onIssueCountrySelected('FRA', 1));
  expect(seen()).toEqual(['Préfecture', '101']);
  expect(clearZipcodeValue).not.toHaveBeenCalled();
  // The country chosen now has no postal codes; the one before had.
  await act(() => form.current.onIssueCountrySelected('ARE', 0));
  expect(seen()).toEqual(['', '000']);
  expect(clearZipcodeValue).toHaveBeenCalledTimes(1);
  // Their states did not come, so they are asked for once more; those of the other country are there.
  await act(() => form.current.onIssueCountrySelected('ARE', 0));
  await act(() => form.current.onIssueCountrySelected('USA', 2));
  await act(() => form.current.onIssueCountrySelected('USA', 2));
  // Five choices make four requests. The first choice of USA asks although its states are there,
  // because the country changes; the second changes nothing and finds them loaded.
  expect(mockStates.mock.calls).toEqual([['FRA'], ['ARE'], ['ARE'], ['USA']]);
});

it('takes countries that come late', () => {
  // Takes the place of the filled store, and must do so before `start`, as the wrapper reads
  // `store` when it renders.
  store = makeStore({ modal: '' }, [fill, modalsReducer]);
  setGlobalStore(store);
  const form = start('FRA');
  expect(form.current.orderedCountriesDropdownList).toEqual([]);
  act(() => void store.dispatch({ type: 'fill' }));
  expect(form.current.defaultIssueCountry?.label).toBe('France');
  expect(form.current.issuingAuthority).toBe('Préfecture');
});

it('knows the one authority of the first country, and tells when the states do not come', async () => {
  const form = start('FRA');
  expect(form.current.issuingAuthority).toBe('Préfecture');
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  mockStates.mockRejectedValue({ code: 'X', message: 'No states' });
  // Who has gone on meanwhile would see an error without words.
  fakeRouter.isFocused = false;
  await act(() => form.current.onIssueCountrySelected('ARE', 0));
  expect(selectModalVisible(store.getState())).toBe('');
  fakeRouter.isFocused = true;
  await act(() => form.current.onIssueCountrySelected('USA', 2));
  // The choice stands although the request failed, since the hook sets it before it asks.
  expect(form.current.selectedCountryCode).toBe('USA');
  expect([selectModalVisible(store.getState()), selectModalText(store.getState())]).toEqual([
    'defaultError',
    'No states',
  ]);
  log.mockRestore();
});
