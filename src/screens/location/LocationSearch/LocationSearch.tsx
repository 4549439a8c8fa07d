/*
 * Puts the search screen together: one hook holds the text, the found places and the handlers, and
 * this component hands them out. The header writes the text, and `isSearchable` decides whether
 * the body lists results or remembered branches. The modal is mounted beside either body and
 * follows `selectedBrand`.
 */
import { View } from 'react-native';

import { Screen } from '@/design-system';
import { ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { OffBrandModal } from '../OffBrandModal/OffBrandModal';
import { LocationSearchHeader } from './LocationSearchHeader';
import { RecentActivity } from './RecentActivity';
import { SearchResult } from './SearchResult';
import { listStyles, RecentActivityId, SearchResultTestId } from './styles';
import { useLocationSearch } from './useLocationSearch';

/** Finds the branch where a trip starts or, one-way, ends: by its name, or among those chosen before. */
export function LocationSearch() {
  const search = useLocationSearch();
  // Spread into both lists, so that selecting a branch or opening its details takes the same path
  // from either.
  const branchHandlers = {
    handleSelectPress: search.handleOnSelectPress,
    onLocationDetailsPress: search.handleNavigateToLocationDetails,
  };
  // The two bodies replace each other, so a switch unmounts the one shown and loses its local
  // state; what must outlive typing belongs in the hook. The clear icon writes an empty text
  // through the same setter as typing.
  return (
    <Screen
      scrolls={false}
      header={
        <LocationSearchHeader
          value={search.search}
          onChangeText={search.setSearch}
          onSubmit={search.searchNow}
          onClearIconPress={() => search.setSearch('')}
          onIconPress={search.handleNavigateBack}
          isOneWayReturn={search.isOneWayReturn}
        />
      }
      toasts={{ [ToastIds.dealsApplied]: tx('deals_toast') }}
      modals={<OffBrandModal brandType={search.selectedBrand} />}
    >
      {search.isSearchable ? (
        <View style={listStyles.fill} testID={SearchResultTestId}>
          <SearchResult
            {...branchHandlers}
            search={search.search}
            isFetching={search.isFetching}
            searchSectionList={search.searchSectionList}
            formattedCountries={search.formattedCountries}
            emptySearchResult={search.emptySearchResult}
            showMoreLocations={search.showMoreLocations}
            handleToggleMoreSection={search.handleToggleMoreSection}
            handleCardPress={search.handleCardPress}
          />
        </View>
      ) : (
        <View style={listStyles.fill} testID={RecentActivityId}>
          <RecentActivity {...branchHandlers} isOneWayReturn={search.isOneWayReturn} />
        </View>
      )}
    </Screen>
  );
}
