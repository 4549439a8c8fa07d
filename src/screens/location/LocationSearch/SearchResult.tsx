/*
 * Turns the found sections into list rows and the countries into a footer. Empty sections are
 * dropped first, and the trucks are cut short unless the caller wants them all. `row` and
 * `heading` then choose by section title: cities open the map, the rest are branches to select.
 * The footer also holds the message for an empty result, and the loader floats above the list.
 */
import { SectionList, View } from 'react-native';

import {
  getLocationSearchIconName,
  LocationSearchKey,
  maxLocationShown,
} from '@/components/LocationSearch/location-search';
import { Loader, TextButton } from '@/design-system';
import type { RecentLocation } from '@/hooks/search-activity';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
import { getLocationFullAddress } from '@/state/formatters/addresses';
import type { FoundPlace, FoundPlaces, FoundSection } from './found-places';
import { LocationSearchCard } from './LocationSearchCard';
import { LocationSearchSection } from './LocationSearchSection';
import { NoLocationsFound } from './NoLocationsFound';
import { listStyles as styles, SearchResultListTestId, SearchResultLoadingTestId } from './styles';
import type { PlaceOnMap } from './useChoosePlace';

/**
 * The sum is left out because `emptySearchResult` already answers the only question asked of it
 * here.
 */
interface SearchResultProps extends Omit<FoundPlaces, 'totalSum'> {
  search: string;
  isFetching: boolean;
  /** Of the branches for vans. */
  showMoreLocations: boolean;
  /**
   * The caller keeps the folded state; this only reports the press.
   */
  handleToggleMoreSection: () => void;
  /** A city or a country. */
  handleCardPress: (brand?: FoundPlace['brand'], name?: string, place?: PlaceOnMap) => void;
  handleSelectPress: (branch: RecentLocation, sectionTitle: string) => unknown;
  onLocationDetailsPress: (id: string) => () => void;
}

/** What the search has found. */
export function SearchResult({
  search,
  isFetching,
  searchSectionList,
  formattedCountries,
  emptySearchResult,
  showMoreLocations,
  handleToggleMoreSection,
  handleCardPress,
  handleSelectPress,
  onLocationDetailsPress,
}: SearchResultProps) {
  const isFolded = ({ title }: FoundSection) => title === LocationSearchKey.trucks && !showMoreLocations;
  // Counts before it cuts: if `maxLocationShown` were 3, 8 trucks would give 3 rows and a
  // `numberOfLocations` of 8. Each section is copied, so the lists passed in stay whole.
  const sections = searchSectionList
    .filter(({ data }) => data.length > 0)
    .map(section => ({
      ...section,
      numberOfLocations: section.data.length,
      data: isFolded(section) ? section.data.slice(0, maxLocationShown) : section.data,
    }));

  // The section decides, not the kind of place: a branch from a list that was filed under the
  // cities also becomes a card for the map.
  const row = (place: FoundPlace, sectionTitle: FoundSection['title']) => {
    const { id, name, brand, gps, airport_code, address, location_type } = place;
    const texts = {
      name,
      airportCode: airport_code,
      address: getLocationFullAddress(address),
      iconName: getLocationSearchIconName(sectionTitle, brand, location_type),
    };
    // A city passes its coordinates and no country code; the countries in the footer do the
    // reverse.
    return sectionTitle === LocationSearchKey.cities ? (
      <LocationSearchCard {...texts} onCardPress={() => handleCardPress(brand, name, { gps })} />
    ) : (
      <LocationSearchCard
        {...texts}
        onSelectPress={() => handleSelectPress(place, sectionTitle)}
        onLocationDetailsPress={onLocationDetailsPress(id)}
      />
    );
  };

  // Empty sections are gone by now and the branches come last, so a length above 1 means that
  // something stands above them. The list's own separator isn't drawn between sections, so the
  // heading draws it.
  const heading = ({ title, numberOfLocations }: (typeof sections)[number]) => {
    // The branches go on below the cities.
    if (title === LocationSearchKey.branches) return sections.length > 1 ? <Separator /> : null;
    // With 8 trucks and a limit of 3 the link reads "(5)"; with 3 or fewer there is no link. The
    // full count keeps the link in place after unfolding, so the list can be folded again.
    const folded = title === LocationSearchKey.trucks ? numberOfLocations - maxLocationShown : 0;
    return (
      <LocationSearchSection title={tx(title)}>
        {folded > 0 && (
          <TextButton
            title={
              showMoreLocations
                ? tx('truck_locations_section_show_less')
                : `${tx('truck_locations_section_show_more')} (${folded})`
            }
            textSize="small"
            onPress={handleToggleMoreSection}
          />
        )}
      </LocationSearchSection>
    );
  };

  // Cities have an empty id, so the index is part of the key: two of them give " 0" and " 1".
  // Countries are another kind of record and have no section; they pass no brand, which sends them
  // straight to the map.
  return (
    <View style={styles.fill}>
      <SectionList
        {...tapsOnList}
        sections={sections}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        renderItem={({ item, section }) => row(item, section.title)}
        renderSectionHeader={({ section }) => heading(section)}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={
          <>
            {formattedCountries.data.length > 0 && (
              <LocationSearchSection title={tx(formattedCountries.title)} />
            )}
            {formattedCountries.data.map(({ countryCode, countryNameTranslation: name }) => (
              <View key={countryCode} style={styles.country}>
                <LocationSearchCard
                  name={`${name} (country)`}
                  onCardPress={() => handleCardPress(undefined, name, { countryCode })}
                />
              </View>
            ))}
            {emptySearchResult && <NoLocationsFound query={search} />}
          </>
        }
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        testID={SearchResultListTestId}
      />
      {isFetching && (
        <View style={styles.loader} testID={SearchResultLoadingTestId}>
          <Loader loaderSize="xSmall" />
        </View>
      )}
    </View>
  );
}

/**
 * Used between rows and by `heading` above the branches, so both gaps look alike.
 */
const Separator = () => <View style={styles.separator} />;
