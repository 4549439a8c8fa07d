import { useEffect, useState } from 'react';

import { useTryAgain } from '@/hooks/useTryAgain';
import { fetchAgeRange, fetchBranchAgeRange } from '@/services/calls/booking';
import { setRenterAge } from '@/services/booking/reservation';
import { selectRenterAgeRange } from '@/state/selectors/content';
import { selectInitiateRenterAge } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';

/** The ages of a country, and the one that the booking starts with. */
export function useLDTScreenAgeDropdown(countryCode: string, locationId: string) {
  const [open, setOpen] = useState(false);
  const [askedCountries, setAskedCountries] = useState<string[]>([]);
  const offered = useAppSelector(selectRenterAgeRange(countryCode));
  const chosen = useAppSelector(selectInitiateRenterAge);

  useTryAgain(countryCode, async (country, options) => {
    try {
      await fetchAgeRange(country, options);
      await fetchBranchAgeRange(locationId, options);
    } finally {
      // Without an answer people choose from the list that there is.
      setAskedCountries(countries => [...countries, country]);
    }
  });

  const usual = offered.findLast(({ selected }) => selected)?.value;
  const isChoiceOffered = offered.some(({ value }) => isSameAge(value, chosen));
  useEffect(() => {
    if (usual !== undefined && !isChoiceOffered) setRenterAge(Number(usual));
  }, [usual, isChoiceOffered]);

  const items = offered.length > 0 ? offered : commonAges;
  const age = chosen ?? usual ?? OLDEST;
  const index = items.findIndex(({ value }) => isSameAge(value, age));
  return {
    isAgeDropDownReady: offered.length > 0 || askedCountries.includes(countryCode),
    open,
    toggle: () => setOpen(!open),
    items,
    index,
    label: items[index]?.label ?? String(age),
    handleSetValue: (value: string) => setRenterAge(Number(value)),
  };
}

const OLDEST = '30';

/** What every country offers. The server takes an age only by the value of its entry. */
const commonAges = [
  { label: '25-29', value: '25' },
  { label: '30+', value: OLDEST },
];

/** Ages come as numbers and as texts. */
const isSameAge = (one: number | string, other: number | string | undefined) => Number(one) === Number(other);
