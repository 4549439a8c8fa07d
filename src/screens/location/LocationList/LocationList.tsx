import type BottomSheet from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';

import { LocationListCard } from '@/components/LocationListCard';
import type { FoundBranch } from '@/state/selectors/filtered-locations';

export const LocationListTestId = {
  header: 'Header',
  list: 'FlatList',
} as const;

export interface LocationListProps {
  /** Moves the sheet: 0 shows a row, 1 opens it up to the title bar. */
  sheetRef: RefObject<BottomSheet | null>;
  /** Height of the title bar that the open sheet leaves free. */
  headerHeight: number;
  /** False until the first search of the map has ended: neither branches nor their absence show before. */
  hasSearched: boolean;
  filteredLocations: FoundBranch[];
  /** Branches that can't be booked as things stand. */
  moreLocations: FoundBranch[];
  /** The map looks for the return branch of a one-way trip. */
  isOneWayReturn: boolean;
  /** The branch of the pressed pin. It stands above the list. */
  locationSelected?: FoundBranch;
  clearLocationSelected: () => void;
  /** Takes the branch for the booking. */
  onPress: (branch: FoundBranch) => void;
  handleOnLocationDetailsPress: (branch: FoundBranch) => void;
  /** Explains returns to a closed branch. */
  onPressAfterHoursAbout: () => void;
  /** Takes the name of the row whose returns are to be explained, before `onPressAfterHoursAbout`. */
  setLocationFromList: (name: string) => void;
}

/** The branches of the map, in a sheet over its lower end. For now only the one of the pressed pin. */
export function LocationList({ locationSelected, onPress }: LocationListProps) {
  return (
    locationSelected && (
      <LocationListCard
        name={locationSelected.name}
        address={locationSelected.address.street_addresses[0] ?? ''}
        onPress={() => onPress(locationSelected)}
      />
    )
  );
}
