/*
 * Checks that the rental terms hook ends with something readable for a full answer, an empty one
 * and a refusal. Each case puts three languages into the real store, replaces the call with a
 * mock, renders the hook and then picks the third language. The mock has to store its answer as
 * well as return it, because the hook reads the texts from the store.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { fetchRentalTermsAndConditions } from '@/services/calls/booking';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { useVehicleClassRentalTerms } from './useVehicleClassRentalTerms';

// Jest lifts this above the imports, so the hook gets the mock too.
jest.mock('@/services/calls/booking', () => ({ fetchRentalTermsAndConditions: jest.fn() }));

/**
 * Called without languages, it gives an answer with an empty list.
 */
const termsIn = (...languages: string[]) => ({
  rental_terms_and_conditions: languages.map(language => ({
    locale: language,
    locale_label: language,
    rental_terms_and_conditions_text: `<p>${language}</p>`,
  })),
});
const keep = (terms: ReturnType<typeof termsIn>) =>
  globalDispatch(setNuviState(key('nuvi.tovo.reservation.rental_terms'), terms));

const three = termsIn('English', 'Deutsch', 'Français');

// The columns are the answer, the label shown first, the labels on the wheel and the label after
// picking position 2. An undefined answer makes the mock throw.
test.each<[string, typeof three | undefined, first: string, wheel: string, last: string]>([
  ['three languages', three, 'English', 'English Deutsch Français', 'Français'],
  ['no terms', termsIn(), 'Error', 'Error', 'Error'],
  ['a refusal after an earlier answer', undefined, 'Error', 'English Deutsch Français', 'Français'],
])('with %s the page can be read', async (_, answer, first, wheel, last) => {
  jest.spyOn(console, 'error').mockImplementation();
  // Stored before the hook renders, so the refusal case has older terms to fall back on: it starts
  // with "Error", yet the wheel offers three languages.
  keep(three);
  jest.mocked(fetchRentalTermsAndConditions).mockImplementation(async () => {
    if (!answer) throw { code: 'NO', message: 'Not today.' };
    keep(answer);
    return answer as never;
  });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useVehicleClassRentalTerms, { wrapper });
  expect(result.current.loading).toBe(true);
  // Lets the pending promises settle, so the call and its state updates are done.
  await act(async () => {});
  // An empty string means that no modal was opened, after a refusal as well.
  expect(selectModalVisible(globalState())).toBe('');
  expect(result.current).toMatchObject({ loading: false, selectedTerms: { locale_label: first } });

  const { rental_terms_and_conditions: languages = [] } = result.current.termsAndConditions;
  const options = result.current.termsToDropDownList(languages);
  expect(options.map(({ label }) => label).join(' ')).toBe(wheel);
  // Position 2 exists only where three languages are stored; with no terms the choice is ignored
  // and the label stays "Error".
  act(() => result.current.handleOnSelectRentalTerms(2));
  expect(result.current.selectedTerms.locale_label).toBe(last);
});
