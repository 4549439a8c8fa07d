// Filled next.
import { List } from 'immutable';
import type { State } from '../store/state';

type Selector<Value> = (state: State) => Value;

/** What a page has loaded. */
export const selectors: {
  googleMaps: { apiLoaded: Selector<boolean>; libraries: Selector<List<string>> };
  idVerify: { sdkLoading: Selector<boolean>; sdkInitialized: Selector<boolean> };
} = {
  googleMaps: { apiLoaded: () => false, libraries: () => List() },
  idVerify: { sdkLoading: () => false, sdkInitialized: () => false },
};
