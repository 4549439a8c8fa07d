import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { textStyles } from '../../theme';
import { Text } from '../text';
import { usePickerItem } from './usePickerItem';

interface WheelPickerItemProps {
  item: { label: string };
  index: number;
  /** How far the wheel is scrolled. */
  offsetY: SharedValue<number>;
  itemHeight: number;
  /** Gets the index. */
  onPress: (index: number) => void;
}

/** Kept as it is while the list adds further rows, which it does in the midst of a fling. */
export const WheelPickerItem = memo(function WheelPickerItem({
  item,
  index,
  offsetY,
  itemHeight,
  onPress,
}: WheelPickerItemProps) {
  const { animatedViewStyles } = usePickerItem({ offsetY, index, itemHeight });
  return (
    <Animated.View
      style={[styles.row, { height: itemHeight }, animatedViewStyles]}
      // Lighter than a button, of which a long list would have many. A drag takes the touch over to the list.
      onStartShouldSetResponder={() => true}
      onResponderRelease={() => onPress(index)}
    >
      {/* All rows have one height, so a long label gets smaller instead of a second line. */}
      <Text
        variant="bodyLgBold"
        maxLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={itemHeight / textStyles.bodyLgBold.lineHeight}
      >
        {item.label}
      </Text>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { justifyContent: 'center', alignItems: 'center', paddingHorizontal: '6%', zIndex: 100 },
});
