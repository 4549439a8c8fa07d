import { FlatList, StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { Loader, Text } from '@/design-system';
import { BorderRadiuses, Colors, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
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
  /** Height of the title bar that the open sheet leaves free. */
  headerHeight: number;
  /** False until the first search of the map has ended: neither branches nor their absence show before. */
  hasSearched: boolean;
  /** The search was in vain. In place of the loader the list then says that nothing was found. */
  hasFailed: boolean;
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
  const { hasSearched, hasFailed, filteredLocations, moreLocations, locationSelected, isOneWayReturn } =
    props;
  const { sheet, ...list } = useLocationList(props);

  const card = {
    isOneWayReturn,
    onPress: props.onPress,
    onLocationDetailsPress: props.handleOnLocationDetailsPress,
  };
  return (
    <View style={styles.area}>
      <Animated.View style={[styles.sheet, { height: list.openHeight }, sheet.style]}>
        <GestureDetector gesture={sheet.dragTop}>
          <View>
            {locationSelected && (
              <View onLayout={list.measurePinned}>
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
              onPress={list.close}
              onToggle={() => sheet.settle(!sheet.isOpen)}
              testID={LocationListTestId.header}
            />
          </View>
        </GestureDetector>
        <GestureDetector gesture={sheet.dragRows}>
          <View style={styles.rows}>
            <GestureDetector gesture={sheet.scroll}>
              <FlatList
                {...tapsOnList}
                ref={list.listRef}
                data={hasSearched ? [...filteredLocations, MORE, ...moreLocations] : []}
                keyExtractor={row => (row === MORE ? row : row.id)}
                scrollEnabled={sheet.canScroll}
                onScroll={({ nativeEvent }) => sheet.noteScroll(nativeEvent.contentOffset.y)}
                scrollEventThrottle={16}
                bounces={false}
                overScrollMode="never"
                // Rows come one by one, so that each frame of a fling is drawn in time.
                maxToRenderPerBatch={1}
                updateCellsBatchingPeriod={16}
                windowSize={5}
                renderItem={({ item }) => {
                  if (item === MORE)
                    return <MoreHeader count={moreLocations.length} onLayout={list.measureMoreHeader} />;
                  if (item.id === locationSelected?.id) return null;
                  return (
                    <FoundBranchCard
                      {...card}
                      branch={item}
                      onPressAfterHoursAbout={({ name }) => {
                        props.setLocationFromList(name);
                        props.onPressAfterHoursAbout();
                      }}
                      onLayout={list.measureCard}
                    />
                  );
                }}
                ListFooterComponent={
                  hasSearched || hasFailed ? (
                    <LocationListFooter
                      isEmpty={list.isEmpty}
                      isLong={list.isLong}
                      onTopPress={list.scrollToTop}
                    />
                  ) : (
                    <Loader style={styles.loader} />
                  )
                }
                testID={LocationListTestId.list}
              />
            </GestureDetector>
          </View>
        </GestureDetector>
      </Animated.View>
    </View>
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

const styles = StyleSheet.create({
  // The map behind takes the touches above the sheet.
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  sheet: {
    borderTopLeftRadius: BorderRadiuses.medium,
    borderTopRightRadius: BorderRadiuses.medium,
    backgroundColor: Colors.primaryWhite,
    boxShadow: `0 -2px 8px ${Colors.primaryBlackTransparent3}`,
  },
  rows: { flex: 1 },
  more: {
    gap: Spacing.quark,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
    backgroundColor: Colors.secondary3,
  },
  loader: { alignSelf: 'center', marginTop: Spacing.xxSmall },
});
