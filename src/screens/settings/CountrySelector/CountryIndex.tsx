/*
 * Draws the column of letters over the side of the list and turns touches into calls. A press
 * reports the index of a section, while a drag reports a position that the parent converts into an
 * index. Both rely on `sections` having the same order as the list.
 */
import { Pressable, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import type { CountrySection } from './country-sections';
import { styles } from './styles';

interface CountryIndexProps {
  sections: readonly CountrySection[];
  onSelect: (index: number) => void;
  onDrag: (position: { y: number }) => void;
}

/** The first letters, at the side of the list. They can be pressed, and dragged over. */
export function CountryIndex({ sections, onSelect, onDrag }: CountryIndexProps) {
  // `box-none` lets touches above and below the letters through to the list underneath.
  return (
    <View pointerEvents="box-none" style={styles.index}>
      <GestureDetector gesture={dragGesture(onDrag)}>
        <View style={styles.letters}>
          {sections.map(({ title }, index) => (
            <Pressable
              key={title}
              accessibilityRole="button"
              accessibilityLabel={title}
              onPress={() => onSelect(index)}
              style={styles.letter}
            >
              {/* All letters together have to fit on the screen. */}
              <Text maxFontSizeMultiplier={1} variant="bodySmBold" color={Colors.primary2}>
                {title}
              </Text>
            </Pressable>
          ))}
        </View>
      </GestureDetector>
    </View>
  );
}

/**
 * `runOnJS(true)` runs the callback on the JS thread, where the parent's refs and the list can be
 * reached.
 */
const dragGesture = (onDrag: CountryIndexProps['onDrag']) =>
  Gesture.Pan().runOnJS(true).withTestId('CountryIndex').onUpdate(onDrag);
