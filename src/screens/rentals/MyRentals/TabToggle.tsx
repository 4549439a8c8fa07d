/*
 * Draws a switch with two sides and keeps no state. The parent says which side is selected and is
 * told of each press; the colours change only when it passes another selectedOption. Both sides
 * are the same Tab with different props.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/design-system';
import { Colors, Padding, Strokes } from '@/design-system/theme';

/**
 * Each value equals its key, so the keys can serve as the type of selectedOption while callers
 * compare with the values.
 */
export const TabToggleOptions = { Left: 'Left', Right: 'Right' } as const;

export const TabToggleTestIDs = {
  leftTab: 'leftTab',
  leftTabLabel: 'LeftTabLabel',
  rightTab: 'rightTab',
  rightTabLabel: 'rightTabLabel',
} as const;

interface TabToggleProps {
  selectedOption: keyof typeof TabToggleOptions;
  leftTabLabel: string;
  rightTabLabel: string;
  /**
   * Also called when this tab is the selected one already, so it has to bear being repeated.
   */
  onLeftTabClicked: () => void;
  onRightTabClicked: () => void;
}

/** Two tabs that share the width. */
export function TabToggle({
  selectedOption,
  leftTabLabel,
  rightTabLabel,
  onLeftTabClicked,
  onRightTabClicked,
}: TabToggleProps) {
  return (
    <View accessibilityRole="tablist" style={tabToggleStyles.container}>
      <Tab
        label={leftTabLabel}
        isSelected={selectedOption === TabToggleOptions.Left}
        onPress={onLeftTabClicked}
        testID={TabToggleTestIDs.leftTab}
        labelTestID={TabToggleTestIDs.leftTabLabel}
      />
      <Tab
        label={rightTabLabel}
        isSelected={selectedOption === TabToggleOptions.Right}
        onPress={onRightTabClicked}
        testID={TabToggleTestIDs.rightTab}
        labelTestID={TabToggleTestIDs.rightTabLabel}
      />
    </View>
  );
}

interface TabProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
  labelTestID: string;
}

/**
 * Selection swaps the two colours: white text on primary1, or primary1 text on white. Screen
 * readers learn of it from accessibilityState, not from the colour.
 */
const Tab = ({ label, isSelected, onPress, testID, labelTestID }: TabProps) => (
  <TouchableOpacity
    accessibilityRole="tab"
    accessibilityState={{ selected: isSelected }}
    onPress={onPress}
    testID={testID}
    style={[tabToggleStyles.cell, isSelected ? tabToggleStyles.selected : tabToggleStyles.default]}
  >
    <Text
      variant="bodyLgBold"
      color={isSelected ? Colors.primaryWhite : Colors.primary1}
      textAlign="center"
      testID={labelTestID}
    >
      {label}
    </Text>
  </TouchableOpacity>
);

/**
 * With flex 1 in both cells, a long label does not take width from the other one. The height of 48
 * is a minimum, so larger text can make the cell grow.
 */
export const tabToggleStyles = StyleSheet.create({
  container: { flexDirection: 'row', padding: Padding.xxSmall, backgroundColor: Colors.primaryWhite },
  cell: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 48,
    padding: Padding.nano,
    borderWidth: Strokes.thin,
    borderColor: Colors.primary1,
  },
  selected: { backgroundColor: Colors.primary1 },
  default: { backgroundColor: Colors.primaryWhite },
});
