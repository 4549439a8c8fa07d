import { useFocusEffect, useNavigation } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { cleanSolrStateByType } from '@/client-library/actions/clean';
import { debounce } from '@/client-library/utils/debounce';
import { cancelService, CancelServicesKey } from '@/foundation/cancel-registry';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { noteFailure, useNextChance } from '@/hooks/useTryAgain';
import { quietly } from '@/services/request';
import { searchLocation } from '@/services/calls/booking';
import { isCancelFunctionError } from '@/services/errors';
import type { CallOptions } from '@/services/request';
import { globalDispatch, globalState } from '@/state/global-store';
import { selectFetchingSolr } from '@/state/selectors/fetching-status';
import { setLocDisplayedLength, setSearchValue } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import { LocationIndex, selectLocationSearch } from './found-places';

/** The shortest text that is searched for. */
const searchMinChars = 3;
/** How long the user has to pause before anything is searched for or forgotten. */
const PAUSE = 400;

/** Finds branches, cities and countries while the user types. */
export function usePlaceSearch() {
  const navigation = useNavigation();
  const [{ text, isAnswered }, setField] = useState(emptyField);
  const setSearch = (typed: string) => setField({ text: typed, isAnswered: false });

  const [find] = useState(() => async (query: string, options?: CallOptions) => {
    if (!navigation.isFocused()) return;
    if (await isFound(query, options))
      setField(field => (field.text === query ? { ...field, isAnswered: true } : field));
  });
  const [findSoon] = useState(() => debounce(find, PAUSE));

  const isSearchable = text.length >= searchMinChars;
  useEffect(() => {
    if (text.length >= searchMinChars) {
      findSoon(text);
      return undefined;
    }
    const timer = setTimeout(cancelAndClear, PAUSE);
    return () => clearTimeout(timer);
  }, [text, findSoon]);

  const isFetching = useAppSelector(selectFetchingSolr);
  useNextChance(() => {
    if (isSearchable && !isAnswered && !isFetching) find(text, quietly).catch(noteFailure);
  });

  // On leaving, the list stays while the next screen slides over it.
  useFocusEffect(
    useCallback(() => {
      setField(emptyField);
      clearSolrState('TEXT');
      return () => {
        cancelService(CancelServicesKey.searchLocation);
        Keyboard.dismiss();
      };
    }, []),
  );

  const { emptySearchResult, totalSum, ...found } = useAppSelector(selectLocationSearch);
  useEffect(() => {
    if (totalSum > 0) setLocDisplayedLength(totalSum);
  }, [totalSum]);

  return {
    ...found,
    search: text,
    setSearch,
    /** Whether the results show, in place of what the phone remembers. */
    isSearchable,
    isFetching,
    /** The answer to the text in the field was empty. */
    emptySearchResult: isAnswered && emptySearchResult,
    /** Asks again after a failure, without a pause. */
    searchNow: () => isSearchable && !isAnswered && find(text),
  };
}

const emptyField = { text: '', isAnswered: false };

/** The newest search wins: the one before it is given up. */
async function isFound(query: string, options?: CallOptions): Promise<boolean> {
  cancelService(CancelServicesKey.searchLocation);
  setSearchValue(query);
  try {
    await searchLocation(query, options);
    const { searchSectionList, totalSum } = selectLocationSearch(globalState());
    // Branches for vans don't count.
    if (totalSum === searchSectionList[LocationIndex.trucks]?.data.length)
      trackActionForAdobe({ action: AnalyticsAction.locationNoResults });
    return true;
  } catch (failure) {
    kmLogError(LogType.Service, 'Error while searching a location', reasonOf(failure));
    if (isCancelFunctionError(failure)) return false;
    throw failure;
  }
}

function cancelAndClear(): void {
  cancelService(CancelServicesKey.searchLocation);
  clearSolrState('TEXT');
}

const clearSolrState = (type: 'TEXT'): void => void globalDispatch(cleanSolrStateByType([{ key: type }]));
