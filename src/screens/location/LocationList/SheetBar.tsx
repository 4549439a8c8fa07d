import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { Text } from '@/design-system';
import { BorderRadiuses, Colors, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { listHeaderHeight } from './snap-points';

interface SheetBarProps {
  /** Of the branches that fit. Absent while they are searched. */
  count?: number;
  isOpen: boolean;
  /** A branch stands above the bar. A touch takes it away, so that the list can be dragged as a whole. */
  isPinned: boolean;
  onPress: () => void;
  /** With a screen reader, which keeps drags for itself, a double tap opens and closes the sheet. */
  onToggle: () => void;
  testID: string;
}

/** The upper edge of the sheet, by which people drag it. */
export function SheetBar({ count, isOpen, isPinned, onPress, onToggle, testID }: SheetBarProps) {
  const title = tx('locations_list_section_title');
  return (
    <GestureDetector gesture={tapFor(onPress)}>
      <View
        accessible
        accessibilityRole="button"
        aria-expanded={isOpen}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={onToggle}
        onTouchStart={isPinned ? onPress : undefined}
        style={styles.bar}
        testID={testID}
      >
        <View style={styles.grip} />
        <Text variant="allCaps">{(count === undefined ? title : `${title} (${count})`).toUpperCase()}</Text>
      </View>
    </GestureDetector>
  );
}

/** Unlike the press of a button it does not count the end of a drag. It may take its time. */
const tapFor = (onTap: () => void) => Gesture.Tap().maxDuration(5000).runOnJS(true).onEnd(onTap);

const styles = StyleSheet.create({
  bar: {
    minHeight: listHeaderHeight,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
  },
  grip: { width: 40, height: 4, borderRadius: BorderRadiuses.small, backgroundColor: Colors.secondary5 },
});
