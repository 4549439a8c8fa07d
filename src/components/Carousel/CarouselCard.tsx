import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';

import { tapsOnList } from '@/platform/taps';

import { styles } from './styles';

/** One page, as wide as the window. It scrolls only where large text needs it. */
export function CarouselCard({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  return (
    <ScrollView
      {...tapsOnList}
      nestedScrollEnabled
      bounces={false}
      style={{ width }}
      contentContainerStyle={styles.card}
    >
      {children}
    </ScrollView>
  );
}
