/*
 * Lays out the country screen: a header, a list with one item for each letter, and the index of
 * letters over it. State and handlers come from `useCountrySelector`, and presses, drags and
 * choices go back to it. Whether the screen is about the residence or a phone number decides the
 * header icon and the dialling codes.
 */
import { useDeferredValue } from 'react';
import { FlatList } from 'react-native';

import { Header, Screen } from '@/design-system';
import { tx } from '@/localization';
import { navigateBack } from '@/navigation';
import { tapsOnList } from '@/platform/taps';
import { CountryIndex } from './CountryIndex';
import { SectionView } from './SectionView';
import { CountrySelectorTestID } from './styles';
import { useCountrySelector } from './useCountrySelector';

/** All countries by name, with their dialling codes when it is about a phone number. */
export function CountrySelector() {
  const selector = useCountrySelector();
  const { sections, isUpdatingAppPreference } = selector;
  // The letters can come a frame after the countries.
  const isOpen = useDeferredValue(true, false);
  // Common to both icons. The residence screen shows it as an arrow at the left, the phone number
  // screen as a cross at the right, and either leaves without choosing.
  const back = { onPress: navigateBack, buttonAccessibilityHint: 'Navigates to the previous screen' };

  // The list draws one section at first and keeps few around the visible part. `getItemLayout` is
  // what lets `scrollToIndex` reach a section that has not been drawn.
  return (
    <Screen
      scrolls={false}
      header={
        <Header
          title={tx('select_country_navigation_title')}
          leftIconProps={
            isUpdatingAppPreference
              ? { ...back, name: 'chevronLeft', buttonAccessibilityLabel: 'Go Back Button' }
              : undefined
          }
          rightIconProps={
            isUpdatingAppPreference
              ? undefined
              : { ...back, name: 'x2', buttonAccessibilityLabel: 'Close Button' }
          }
        />
      }
      testID={CountrySelectorTestID}
    >
      <FlatList
        {...tapsOnList}
        ref={selector.flatListRef}
        data={sections}
        keyExtractor={({ title }) => title}
        getItemLayout={selector.getItemLayout}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={3}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => (
          <SectionView
            section={item}
            selectedRegionCode={selector.selectedRegionCode}
            hasDialingCodes={!isUpdatingAppPreference}
            textScale={selector.textScale}
            onSelectCountry={selector.onSelectCountry}
          />
        )}
      />
      {isOpen && (
        <CountryIndex
          sections={sections}
          onSelect={selector.handleAlphabetItemSelect}
          onDrag={selector.onPanGestureEvent}
        />
      )}
    </Screen>
  );
}
