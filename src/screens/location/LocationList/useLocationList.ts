import type { BottomSheetFlatListMethods } from '@gorhom/bottom-sheet';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { LocationListProps } from './LocationList';
import { approximateCardHeight, findSnapPoints } from './snap-points';

const OPEN = 1;

export function useLocationList({
  sheetRef,
  headerHeight,
  hasSearched,
  filteredLocations,
  moreLocations,
  locationSelected,
  clearLocationSelected,
}: LocationListProps) {
  const { height: windowHeight } = useSafeAreaFrame();
  const { bottom: edge } = useSafeAreaInsets();
  const listRef = useRef<BottomSheetFlatListMethods>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [cardHeight, setCardHeight] = useState(0);
  const [pinnedHeight, setPinnedHeight] = useState(0);
  const [moreHeaderHeight, setMoreHeaderHeight] = useState(0);

  const count = filteredLocations.length + moreLocations.length;
  const isEmpty = hasSearched && count === 0;
  const startsWithMore = filteredLocations.length === 0 && count > 0;
  const above = locationSelected ? pinnedHeight : startsWithMore ? moreHeaderHeight : 0;
  const height = cardHeight || approximateCardHeight;
  // The sheet moves whenever it gets another list.
  const snapPoints = useMemo(
    () =>
      findSnapPoints({ windowHeight, edge, titleHeight: headerHeight, cardHeight: height, above, isEmpty }),
    [windowHeight, edge, headerHeight, height, above, isEmpty],
  );

  const isFocused = useIsFocused();
  const leave = useEffectEvent(clearLocationSelected);
  const [visit, setVisit] = useState(0);
  useEffect(() => {
    if (isFocused) return () => leave();
    return () => setVisit(count => count + 1);
  }, [isFocused]);

  return {
    listRef,
    /** Changes whenever the user comes back. */
    visit,
    isOpen,
    isEmpty,
    isLong: count * height > windowHeight,
    snapPoints,
    noteIndex: (index: number) => {
      if (index === OPEN && !isOpen) trackActionForAdobe({ action: AnalyticsAction.locResultsLocList });
      setIsOpen(index === OPEN);
    },
    toggle: () => (isOpen ? sheetRef.current?.collapse() : sheetRef.current?.expand()),
    scrollToTop: () => listRef.current?.scrollToOffset({ offset: 0 }),
    /** The first row stands for all. */
    measureCard: (event: LayoutChangeEvent) => setCardHeight(known => known || heightOf(event)),
    measurePinned: (event: LayoutChangeEvent) => setPinnedHeight(known => heightOf(event) || known),
    measureMoreHeader: (event: LayoutChangeEvent) => setMoreHeaderHeight(known => heightOf(event) || known),
  };
}

// Of full units: measuring and drawing would chase each other over fractions. In the browser it is 0 while another screen
// lies above.
const heightOf = ({ nativeEvent }: LayoutChangeEvent) => Math.round(nativeEvent.layout.height);
