/*
 * Shows its children as pages of a horizontal strip with a row of dots below. The measured width
 * of the container goes to `useCarousel`, which divides the scroll offset by it to find the page;
 * until layout has run, scrolling changes nothing.
 */
import { Children, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { CarouselContainerTestIds, styles } from './styles';
import { useCarousel } from './useCarousel';

export interface CarouselContainerProps {
  /** The cards, in their order. */
  children: ReactNode;
  /** Gets the page in view, on every move of the strip. */
  onChangeIndex?: (index: number) => void;
}

/**
 * `Children.map` also counts `null` and `false`, so a card that is left out conditionally would
 * still get a dot.
 */
export function CarouselContainer({ children, onChangeIndex }: CarouselContainerProps) {
  const { currentIndex, handleScroll, setWidth } = useCarousel(onChangeIndex);
  return (
    <View
      style={styles.container}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      testID={CarouselContainerTestIds.container}
    >
      <ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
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
