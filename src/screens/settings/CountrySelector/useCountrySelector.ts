/*
 * Prepares the data, layout and handlers of the country screen. The countries are grouped into
 * sections, and the list moves once to the selected one when they arrive; later moves come from
 * the letters. With `updateAppPreference` in the route a choice also changes the country of
 * residence, otherwise it sets the phone region alone.
 */
import { useEffect, useRef } from 'react';
import { useWindowDimensions, type FlatList } from 'react-native';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import type { Country } from '@/client-library/records';
import { useCountries } from '@/hooks/useCountries';
import { navigateBack, useLocalRouteParams } from '@/navigation';
import { selectSelectedRegionCode } from '@/state/selectors/app-ui';
import { setSelectedRegionCode } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { changeCountryOfResidence } from './change-country';
import { groupCountries, INDEX_HEIGHT, sectionLayout, type CountrySection } from './country-sections';

/** Chooses the country of a phone number, or the one where the user lives. */
export function useCountrySelector() {
  const { countryCode, updateAppPreference } = useLocalRouteParams<'countrySelector'>();
  const isUpdatingAppPreference = Boolean(updateAppPreference);
  const phoneRegion = useAppSelector(selectSelectedRegionCode);
  // The country from the route wins; an absent or empty one falls back to the region in the store.
  const selectedRegionCode = countryCode || phoneRegion;

  const sections = groupCountries(useCountries());
  const hasCountries = sections.length > 0;

  const flatListRef = useRef<FlatList<CountrySection>>(null);
  const scrollToSection = (index: number) => flatListRef.current?.scrollToIndex({ index });

  const selectedSection = sections.findIndex(({ data }) =>
    data.some(({ country_code }) => country_code === selectedRegionCode),
  );
  // Keeps later changes of the sections or the selection from pulling the list away from where the
  // user has scrolled.
  const hasScrolled = useRef(false);
  useEffect(() => {
    if (!hasCountries || hasScrolled.current) return;
    hasScrolled.current = true;
    // Section 0 is at the top already, and -1 means that no country matches.
    if (selectedSection > 0) flatListRef.current?.scrollToIndex({ index: selectedSection });
  }, [hasCountries, selectedSection]);

  const draggedTo = useRef(-1);
  // Small text does not shrink the rows: 0.85 counts as 1, while 1.3 stays 1.3.
  const textScale = Math.max(1, useWindowDimensions().fontScale);

  return {
    sections,
    isUpdatingAppPreference,
    flatListRef,
    selectedRegionCode,
    textScale,
    // Needs the same `textScale` as the drawn sections, or offsets and rows drift apart.
    getItemLayout: (_: unknown, index: number) => sectionLayout(sections, index, textScale),
    handleAlphabetItemSelect: scrollToSection,
    /** A finger moves over the letters, `y` below the top of the first one. */
    onPanGestureEvent: ({ y }: { y: number }) => {
      // With letters 18 high, a `y` of 40 gives index 2, the third section.
      const index = Math.floor(y / INDEX_HEIGHT);
      if (index === draggedTo.current || !sections[index]) return;
      draggedTo.current = index;
      scrollToSection(index);
    },
    onSelectCountry: (country: Country) => {
      const params = { countryCode: country.country_code };
      trackActionForAdobe({
        action: { template: AnalyticsAction.lookUpRentalCountrySelect, params },
        value: { template: AnalyticsActionValues.lookUpRentalCountrySelect, params },
      });
      if (isUpdatingAppPreference) changeCountryOfResidence(country);
      // Set in both modes, so a new residence also becomes the region for phone numbers.
      setSelectedRegionCode(country.country_code);
      navigateBack();
    },
  };
}
