import BottomSheet, { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { createContext, useContext, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Loader, Text } from '@/design-system';
import { BorderRadiuses, Colors, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import type { FoundBranch } from '@/state/selectors/filtered-locations';
import { FoundBranchCard } from './FoundBranchCard';
import { LocationListFooter } from './LocationListFooter';
import { SheetBar } from './SheetBar';
import { useLocationList } from './useLocationList';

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

/** The branches of the map, in a sheet over its lower end. */
export function LocationList(props: LocationListProps) {
  const { sheetRef, hasSearched, filteredLocations, moreLocations, locationSelected, isOneWayReturn } = props;
  const sheet = useLocationList(props);

  const card = {
    isOneWayReturn,
    onPress: props.onPress,
    onLocationDetailsPress: props.handleOnLocationDetailsPress,
  };
  const top = (
    <>
      {locationSelected && (
        <View onLayout={sheet.measurePinned}>
          <FoundBranchCard
            {...card}
            branch={locationSelected}
            isSelected
            onPressAfterHoursAbout={props.onPressAfterHoursAbout}
          />
        </View>
      )}
      <SheetBar
        count={hasSearched ? filteredLocations.length : undefined}
        isOpen={sheet.isOpen}
        isPinned={Boolean(locationSelected)}
        onPress={props.clearLocationSelected}
        onToggle={sheet.toggle}
        testID={LocationListTestId.header}
      />
    </>
  );

  return (
    <SheetTop value={top}>
      <BottomSheet
        // A sheet that was hidden meanwhile can stand anywhere: in the browser it has lost its height.
        key={sheet.visit}
        ref={sheetRef}
        snapPoints={sheet.snapPoints}
        enableDynamicSizing={false}
        animateOnMount={false}
        accessible={false}
        handleComponent={Handle}
        backgroundStyle={styles.sheet}
        onChange={sheet.noteIndex}
      >
        <BottomSheetFlatList
          ref={sheet.listRef}
          data={hasSearched ? [...filteredLocations, MORE, ...moreLocations] : []}
          keyExtractor={row => (row === MORE ? row : row.id)}
          bounces={false}
          // Rows come one by one, so that each frame of a fling is drawn in time.
          maxToRenderPerBatch={1}
          updateCellsBatchingPeriod={16}
          windowSize={5}
          renderItem={({ item }) => {
            if (item === MORE)
              return <MoreHeader count={moreLocations.length} onLayout={sheet.measureMoreHeader} />;
            if (item.id === locationSelected?.id) return null;
            return (
              <FoundBranchCard
                {...card}
                branch={item}
                onPressAfterHoursAbout={({ name }) => {
                  props.setLocationFromList(name);
                  props.onPressAfterHoursAbout();
                }}
                onLayout={sheet.measureCard}
              />
            );
          }}
          ListFooterComponent={
            hasSearched ? (
              <LocationListFooter
                isEmpty={sheet.isEmpty}
                isLong={sheet.isLong}
                onTopPress={sheet.scrollToTop}
              />
            ) : (
              <Loader style={styles.loader} />
            )
          }
          testID={LocationListTestId.list}
        />
      </BottomSheet>
    </SheetTop>
  );
}

/** Stands in the list between the branches that fit and the others. */
const MORE = 'more' as const;

const MoreHeader = ({ count, onLayout }: { count: number; onLayout: ViewProps['onLayout'] }) => (
  <View style={styles.more} onLayout={onLayout}>
    <Text variant="allCaps" accessibilityRole="header">
      {`${tx('more_list_section_title')} (${count})`.toUpperCase()}
    </Text>
    <Text variant="bodySm">{tx('more_list_section_message')}</Text>
  </View>
);

const SheetTop = createContext<ReactNode>(null);

/** The sheet would draw another function as another handle, so the same one shows whatever stands in the context. */
const Handle = () => useContext(SheetTop);

const styles = StyleSheet.create({
  sheet: {
    borderRadius: 0,
    borderTopLeftRadius: BorderRadiuses.medium,
    borderTopRightRadius: BorderRadiuses.medium,
    boxShadow: `0 -2px 8px ${Colors.primaryBlackTransparent3}`,
  },
  more: {
    gap: Spacing.quark,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
    backgroundColor: Colors.secondary3,
  },
  loader: { alignSelf: 'center', marginTop: Spacing.xxSmall },
});
