import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Knows the page in view: the next one from half of its way on. */
export function useCarousel(onChangeIndex?: (index: number) => void) {
  const [currentIndex, setCurrentIndex] = useState(0);
  const [width, setWidth] = useState(0);

  return {
    currentIndex,
    setWidth,
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (width === 0) return;
      const index = Math.round(nativeEvent.contentOffset.x / width);
      setCurrentIndex(index);
      onChangeIndex?.(index);
    },
  };
}
