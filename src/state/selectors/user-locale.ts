import type { State } from '@/client-library';
import { getLanguageTag, getRegionCode } from '@/foundation/locale';
import { getPreferredLocale } from '@/foundation/preferred-locale';
import type { Selector } from '../selecting';

/**
 * A selector whose result depends on the user's region and language too. They are not in the state but come as
 * arguments, so the first read after a change of country gives the new country's values.
 */
export function forUser<Result>(
  select: (state: State, region: string, languageTag: string) => Result,
): Selector<Result> {
  return state => {
    const { region, languageTag } = userLocale(state);
    return select(state, region, languageTag);
  };
}

/**
 * The user's region, for what is drawn. A component that calls `getRegionCode()` itself keeps its first answer: the
 * compiler sees nothing that could change it.
 */
export const selectUserRegion: Selector<string> = forUser((_state, region) => region);

// For selectors made of several: how they get those arguments.
export const givenRegion = (_state: State, region: string) => region;
export const givenLanguageTag = (_state: State, _region: string, languageTag: string) => languageTag;

let last: { state: State; preferred: unknown; region: string; languageTag: string } | undefined;

/**
 * Asking the phone takes longer than many reads of the state. It is asked once for each state, which changes whenever
 * the user comes back from the phone's settings, and when the user chooses another country in the app.
 */
function userLocale(state: State) {
  const preferred = getPreferredLocale();
  if (last?.state !== state || last.preferred !== preferred) {
    last = { state, preferred, region: getRegionCode(), languageTag: getLanguageTag() };
  }
  return last;
}
