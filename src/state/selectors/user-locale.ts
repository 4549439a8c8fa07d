import type { State } from '@/client-library';
import { getRegionCode } from '@/foundation/locale';
import type { Selector } from '@/foundation/selecting';

// The user's region and language are not in the state. Selectors take them as arguments, so that the first read after a
// change of country gives the new country's values.
export const givenRegion = (_state: State, region: string) => region;
export const givenLanguageTag = (_state: State, _region: string, languageTag: string) => languageTag;

export const forUserRegion =
  <Result>(select: (state: State, region: string) => Result): Selector<Result> =>
  state =>
    select(state, getRegionCode());
