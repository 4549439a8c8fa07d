/*
 * Runs the hook against the real store and checks which kinds of ID it reports for a series of
 * chosen countries, and how often it empties a field. Each case first writes its own check-in
 * session, then renders the hook and selects the countries one by one.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { CheckIn } from '@/client-library/records';
import type { CountryItem } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { useNationalIdOrPassportForm } from './useNationalIdOrPassportForm';

jest.mock('@/localization', () => ({ tx: (key: string) => key }));

/**
 * Both codes are needed, because the cases name the branch as 'GB' as well as 'GBR'.
 */
const countries = ['GBR', 'FRA', 'DEU'].map(
  (value): CountryItem => ({
    value,
    label: value,
    nonIso3Code: { GBR: 'GB', FRA: 'FR', DEU: 'DE' }[value] ?? '',
  }),
);
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

interface Case {
  /**
   * The kind is a plain string here so that a case can store one that the app does not know, such
   * as 'VISA'.
   */
  onFile?: { id_type: string; issuing_country: string };
  branch?: string;
  starts?: string;
  choices: string[];
  /**
   * The reported kinds in order, one for each choice, joined by spaces.
   */
  decided: string;
  /**
   * Counts single fields, and a change of kind empties two. GBR, FRA, DEU, GBR changes the kind
   * twice, which makes 4.
   */
  resets: number;
}

// With a passport on file the first selection keeps PASSPORT although GBR is the branch's own
// country. The second goes by the country, turns to ID_CARD and empties both fields.
it.each<[string, Case]>([
  [
    'a driver of the country',
    { branch: 'GB', starts: 'GBR', choices: ['GBR', 'GBR'], decided: 'ID_CARD ID_CARD', resets: 0 },
  ],
  [
    'a change of mind, twice',
    {
      branch: 'GBR',
      starts: 'GBR',
      choices: ['GBR', 'FRA', 'DEU', 'GBR'],
      decided: 'ID_CARD PASSPORT PASSPORT ID_CARD',
      resets: 4,
    },
  ],
  [
    'a passport on file',
    {
      branch: 'GB',
      onFile: { id_type: 'PASSPORT', issuing_country: 'GB' },
      starts: 'GBR',
      choices: ['GBR', 'GBR'],
      decided: 'PASSPORT ID_CARD',
      resets: 2,
    },
  ],
  [
    'an unknown paper on file',
    {
      branch: 'GB',
      onFile: { id_type: 'VISA', issuing_country: 'FRA' },
      starts: 'FRA',
      choices: ['FRA'],
      decided: 'PASSPORT',
      resets: 0,
    },
  ],
  ['no branch', { choices: ['GBR'], decided: 'PASSPORT', resets: 0 }],
])('decides what to show for %s', (_, { onFile, branch, starts, choices, decided, resets }) => {
  store.dispatch(
    setNuviState(key('nuvi.session.check_in'), {
      ticket: {
        ...(branch && { pickup_location: { address: { country_code: branch } } }),
        ...(onFile && { driver_info: { national_ids: [onFile] } }),
      },
    } as CheckIn),
  );
  const resetField = jest.fn();
  const onIdTypeChange = jest.fn();
  const { result } = renderHook(
    () =>
      useNationalIdOrPassportForm({ orderedCountriesDropdownList: countries, resetField, onIdTypeChange }),
    { wrapper },
  );
  if (starts) expect(result.current.defaultIssueCountryItem?.value).toBe(starts);
  // Each choice has its own act, so that the hook renders in between and result.current knows the
  // kind decided before.
  for (const country of choices) act(() => result.current.onNationalPassportCountrySelect(country));
  expect(onIdTypeChange.mock.calls.join(' ')).toBe(decided);
  expect(resetField).toHaveBeenCalledTimes(resets);
  expect(result.current.isPassport).toBe(decided.endsWith('PASSPORT'));
});
