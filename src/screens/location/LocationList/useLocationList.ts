/*
 * Turns the measured parts of the list into the two heights of its sheet and ties the sheet to the
 * screen's focus. Layout callbacks store heights as state, findSnapPoints makes percentages of
 * them, and useSheet gets these as distances from the top. A new measurement therefore moves the
 * sheet through the next render.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { LocationListProps } from './LocationList';
import { approximateCardHeight, findSnapPoints } from './snap-points';
import { useSheet } from './useSheet';

export function useLocationList({
  headerHeight,
  hasSearched,
  hasFailed,
  filteredLocations,
  moreLocations,
  locationSelected,
  clearLocationSelected,
}: LocationListProps) {
  const { height: windowHeight } = useSafeAreaFrame();
  const { bottom: edge } = useSafeAreaInsets();
  const listRef = useRef<FlatList>(null);
  const [cardHeight, setCardHeight] = useState(0);
  const [pinnedHeight, setPinnedHeight] = useState(0);
  const [moreHeaderHeight, setMoreHeaderHeight] = useState(0);

  const count = filteredLocations.length + moreLocations.length;
  // While no search has ended or failed, a count of zero does not mean that nothing was found.
  const isEmpty = (hasSearched || hasFailed) && count === 0;
  const startsWithMore = filteredLocations.length === 0 && count > 0;
  // A pinned branch counts before the header of the further locations, which matters when they
  // supply the first row.
  const above = locationSelected ? pinnedHeight : startsWithMore ? moreHeaderHeight : 0;
  const height = cardHeight || approximateCardHeight;
  const [low, open] = findSnapPoints({
    windowHeight,
    edge,
    titleHeight: headerHeight,
    cardHeight: height,
    above,
    isEmpty,
  });
  // Percentages count from the bottom, positions from the top: 14 percent of 900 gives y = 774.
  const fromTop = (percent: number) => windowHeight * (1 - percent / 100);
  const sheet = useSheet({ lowY: fromTop(low), openY: fromTop(open) });
  useEffect(() => {
    if (sheet.isOpen) trackActionForAdobe({ action: AnalyticsAction.locResultsLocList });
  }, [sheet.isOpen]);

  const close = () => {
    clearLocationSelected();
    sheet.settle(false);
  };
  const isFocused = useIsFocused();
  // Calls the latest close without making it a dependency, which would run the cleanup below after
  // renders that change no focus.
  const leave = useEffectEvent(close);
  // The cleanup of a focused run closes the sheet and drops the selection, on loss of focus and on
  // unmounting.
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused]);

  return {
    sheet,
    openHeight: (windowHeight * open) / 100,
    close,
    listRef,
    isEmpty,
    isLong: count * height > windowHeight,
    scrollToTop: () => listRef.current?.scrollToOffset({ offset: 0 }),
    /** The first row stands for all. */
    measureCard: (event: LayoutChangeEvent) => setCardHeight(known => known || heightOf(event)),
    measurePinned: (event: LayoutChangeEvent) => setPinnedHeight(heightOf(event)),
    measureMoreHeader: (event: LayoutChangeEvent) => setMoreHeaderHeight(heightOf(event)),
  };
}

/**
 * Rounding keeps fractions from counting as a new height: 80.2 and 80.4 both give 80.
 */
const heightOf = ({ nativeEvent }: LayoutChangeEvent) => Math.round(nativeEvent.layout.height);
