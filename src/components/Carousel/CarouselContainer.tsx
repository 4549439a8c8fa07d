/*
 * Lays the cards side by side in a strip that stops at whole pages, with a row of dots below, one
 * for each child. The caller holds the page in view: a scroll goes out through `onChangeIndex` and
 * comes back as `currentIndex`, which only colours a dot and doesn't move the strip.
 */
import { Children, type ReactNode } from 'react';
import { ScrollView, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { tapsOnList } from '@/platform/taps';

import { CarouselContainerTestIds, styles } from './styles';

interface CarouselContainerProps {
  /** The cards, in their order. */
  children: ReactNode;
  /** The page in view. */
  currentIndex: number;
  /** Gets the page in view on every move of the strip: the next one from half of its way on. */
  onChangeIndex: (index: number) => void;
}

export function CarouselContainer({ children, currentIndex, onChangeIndex }: CarouselContainerProps) {
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // Without a layout the width is 0, and dividing by it would give NaN or Infinity. With pages
    // 400 wide, an offset of 190 rounds to page 0 and one of 200 to page 1.
    if (layoutMeasurement.width > 0) onChangeIndex(Math.round(contentOffset.x / layoutMeasurement.width));
  };
  return (
    <View style={styles.container} testID={CarouselContainerTestIds.container}>
      <ScrollView
        {...tapsOnList}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        contentContainerStyle={styles.cards}
        testID={CarouselContainerTestIds.strip}
      >
        {children}
      </ScrollView>
      <View style={styles.dots}>
        {Children.map(children, (_, index) => (
          <View
            style={[styles.dot, index === currentIndex && styles.currentDot]}
            testID={CarouselContainerTestIds.dot}
          />
        ))}
      </View>
    </View>
  );
}
