/*
 * Drives the phone field through a real store that starts with the region "GB" and gets its
 * countries only when a test calls `loadCountries`. The tests type into the field, then compare
 * what the caller is told, what the field shows and which region the store holds. Analytics,
 * navigation and one caller's callback write to a single list, which makes their order visible.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { fromJS } from 'immutable';
import { useState, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { State } from '@/client-library';
import { makeStore } from '@/client-library/store/make-store';
import { setGlobalStore } from '@/state/global-store';
import { key } from '@/state/selecting';
import { phoneReducer, setSelectedRegionCode } from '@/state/slices/account';
import { PhoneInput, usePhoneInput, type PhoneInputProps } from '.';

/**
 * Jest lifts the mocks below above the imports and lets their factories use outer variables only
 * when the name starts with "mock".
 */
const mockCalls: unknown[] = [];
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  trackActionForAdobe: (options: unknown) => mockCalls.push(options),
}));
jest.mock('@/navigation', () => ({ navigateTo: (destination: unknown) => mockCalls.push(destination) }));

/**
 * Antarctica has no content, and so no dialing code: its flag must show with no number beside it.
 */
const countries = [
  { country_code: 'FR', country_name: 'France', country_content: { dialing_code: '+33' } },
  { country_code: 'GB', country_name: 'United Kingdom', country_content: { dialing_code: '+44' } },
  { country_code: 'AQ', country_name: 'Antarctica', country_content: null },
];
const countriesArrive = (state: State, { type }: { type: string }) =>
  type === 'countries arrive'
    ? state.setIn(key('nuvi.tovo.location.countries.countries'), fromJS(countries))
    : state;

let store: ReturnType<typeof makeStore>;
beforeEach(() => {
  // Emptied in place, because the mocks hold on to this very array.
  mockCalls.length = 0;
  store = makeStore({ phone: { selectedRegionCode: 'GB' } }, [countriesArrive, phoneReducer]);
  // `setSelectedRegionCode` is called without a store, so the global one has to be the one that
  // the wrapper provides.
  setGlobalStore(store);
});

const loadCountries = () => act(() => void store.dispatch({ type: 'countries arrive' }));
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const onChangeText = jest.fn();
const show = (props?: PhoneInputProps) => {
  onChangeText.mockClear();
  return render(<PhoneInput onChangeText={onChangeText} {...props} />, { wrapper });
};

const field = () => screen.getByTestId('TextInput');
/**
 * Reads the country from each flag's label, the part after the comma: its name, or its code while
 * the name is unknown. A hidden flag gives an empty list.
 */
const flags = () =>
  screen.queryAllByTestId('PhoneInput_ToggleIcon').map(flag => flag.props.accessibilityLabel.split(', ')[1]);

it('works before the countries have arrived, and is drawn again when they do', () => {
  show();
  expect(flags()).toEqual(['GB']);
  fireEvent.changeText(field(), '7700');
  expect(onChangeText).toHaveBeenLastCalledWith('7700', 'GB');

  loadCountries();
  expect(screen.getByText('+44')).toBeTruthy();
  act(() => setSelectedRegionCode('FR'));
  expect(screen.getByText('+33')).toBeTruthy();
  act(() => setSelectedRegionCode('AQ'));
  expect(flags()).toEqual(['Antarctica']);
  expect(screen.queryByText(/\+/)).toBeNull();
});

// Each row holds the props, the text typed, the number and country told to the caller, and the
// region in the store afterwards. "+44 (0)7700-900 123" loses its code, the bracketed zero and the
// punctuation, which leaves "7700900123"; without a code the zero stays. A French number keeps
// "+33" beside the British flag, unless `autoUpdateCountry` moves the region to "FR" and takes the
// code off.
it.each<[PhoneInputProps, string, [string, string], string]>([
  [{}, '(0)7700-900 123', ['07700900123', 'GB'], 'GB'],
  [{}, '+447700900123', ['7700900123', 'GB'], 'GB'],
  [{}, '+44 (0)7700-900 123', ['7700900123', 'GB'], 'GB'],
  [{}, '0044 7700 900123', ['7700900123', 'GB'], 'GB'],
  [{}, '+33 6 12 34 56 78', ['+33612345678', 'GB'], 'GB'],
  [{}, '0033 6 12 34 56 78', ['+33612345678', 'GB'], 'GB'],
  [{}, '0000000000', ['0000000000', 'GB'], 'GB'],
  [{ countryCode: 'CA' }, '+1 415 555 2671', ['4155552671', 'CA'], 'GB'],
  [{ countryCode: 'FR' }, '06 12', ['0612', 'FR'], 'GB'],
  [{ value: '•••4567' }, '•••45678', ['8', 'GB'], 'GB'],
  [{ autoUpdateCountry: true }, '+33 6 12 34 56 78', ['612345678', 'FR'], 'FR'],
  [{ autoUpdateCountry: true }, '33612', ['33612', 'GB'], 'GB'],
  [{ autoUpdateCountry: true, value: '•••4567' }, '•••456', ['', 'GB'], 'GB'],
])('with %j takes from "%s" %j', (props, text, told, region) => {
  loadCountries();
  show(props);
  fireEvent.changeText(field(), text);
  // The whole list of calls is compared, so the caller must be told exactly once.
  expect(onChangeText.mock.calls).toEqual([told]);
  expect(field().props.value).toBe(told[0]);
  expect(store.getState().getIn(key('app.phone.selectedRegionCode'))).toBe(region);
});

/** A caller that keeps what it is told. */
function Form({ start }: { start: string }) {
  const [number, setNumber] = useState(start);
  return <PhoneInput value={number} onChangeText={setNumber} />;
}

it.each([
  ['+447700900123', '7700900123', '7700900123'],
  ['00447700900123', '7700900123', '7700900123'],
  ['+33612345678', '+33612345678', '612345678'],
  ['0033612345678', '+33612345678', '612345678'],
  ['0612345678', '0612345678', '0612345678'],
])(
  'holds %s typed by hand as %s beside the British flag, and as %s beside the French one',
  (typed, gb, fr) => {
    loadCountries();
    render(<Form start="" />, { wrapper });
    // Each digit is added to what the field shows by then, since an earlier one may have made it
    // drop a dialing code.
    for (const digit of typed) fireEvent.changeText(field(), field().props.value + digit);
    expect(field().props.value).toBe(gb);
    // A number with a code of its own needs none beside it.
    expect(screen.queryAllByText('+44')).toHaveLength(gb.startsWith('+') ? 0 : 1);
    // Changing the flag alone rewrites the number: "+33612345678" loses its code once the flag is
    // French, while "7700900123" stays as it is.
    act(() => setSelectedRegionCode('FR'));
    expect(field().props.value).toBe(fr);
  },
);

it('leaves a masked number alone until digits are typed behind it, however fast', () => {
  render(<Form start="+••••5678" />, { wrapper });
  act(() => setSelectedRegionCode('FR'));
  expect(field().props.value).toBe('+••••5678');
  // The second text still carries the mask, as if typed before the field was drawn again. The "7"
  // from the first must survive, which gives "79".
  for (const text of ['+••••56787', '+••••567879']) fireEvent.changeText(field(), text);
  expect(field().props.value).toBe('79');
});

it('shows what its caller holds, and never takes more than 25 characters', () => {
  // The caller's limit of 5 is passed to show that the field's own 25 wins.
  const { rerender } = show({ value: '•••4567', maxLength: 5 });
  expect(field().props).toMatchObject({
    value: '•••4567',
    selectTextOnFocus: true,
    maxLength: 25,
    autoComplete: 'tel',
  });
  rerender(<PhoneInput value="12" hideFlag />);
  expect(field().props.value).toBe('12');
  expect(flags()).toEqual([]);
  // With no value from the caller the field goes empty and does not keep the "12".
  rerender(<PhoneInput hideFlag />);
  expect(field().props.value).toBe('');
});

it('opens the country selector from the flag, after reporting that and telling the caller', () => {
  // The country given as a prop wins over the store's "GB", and is the one that the selector
  // receives.
  show({ countryCode: 'FR', onStartCountrySelection: () => mockCalls.push('start') });
  fireEvent.press(screen.getByTestId('PhoneInput_ToggleIcon'));
  const action = 'phone number select country:open';
  expect(mockCalls).toEqual([
    { action, value: { template: action } },
    'start',
    { pathname: 'countrySelector', params: { countryCode: 'FR' } },
  ]);
});

it('tells other screens the country in use', () => {
  loadCountries();
  const { result } = renderHook(() => usePhoneInput(), { wrapper });
  expect(result.current.currentCountry).toMatchObject({ country_code: 'GB' });
});
