/*
 * Draws a pill with a minus button, the current quantity and a plus button. It holds no count of
 * its own: a press only calls back, and the number changes when the parent passes a new quantity.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton, Text } from '@/design-system';
import { BorderRadiuses, Colors, IconSize, Sizes } from '@/design-system/theme';

export interface AddAndRemoveButtonProps {
  /** What is counted, for screen readers. */
  name: string;
  /**
   * Owned by the parent, which has to raise or lower it in answer to the two callbacks.
   */
  quantity: number;
  /** No upper stop when absent. */
  maxQuantity?: number;
  /**
   * The left button is the minus, the right one the plus.
   */
  onLeftPress: () => void;
  onRightPress: () => void;
  testID?: string;
}

/** One more, or one less. */
export function AddAndRemoveButton({
  name,
  quantity,
  maxQuantity = 0,
  onLeftPress,
  onRightPress,
  testID,
}: AddAndRemoveButtonProps) {
  // With a maxQuantity of 3, a quantity of 2 leaves the plus active, while 3 greys it and disables
  // it. Screen readers hear the number a press would lead to, so at 2 the buttons end in 1 and 3.
  const isFull = quantity === maxQuantity;
  return (
    <View style={styles.frame} testID={testID}>
      <IconButton
        name="minus1"
        size={IconSize.large}
        color={Colors.primary1}
        buttonAccessibilityLabel={`${name}: ${quantity - 1}`}
        onPress={onLeftPress}
        viewStyle={styles.step}
      />
      <Text variant="bodyLgBold" textAlign="center" flexStyle={styles.quantity}>
        {quantity}
      </Text>
      <IconButton
        name="plus4"
        size={IconSize.large}
        color={isFull ? Colors.secondary5 : Colors.primary1}
        disabledWithNoStyle={isFull}
        buttonAccessibilityLabel={`${name}: ${quantity + 1}`}
        buttonAccessibilityState={{ disabled: isFull }}
        onPress={onRightPress}
        viewStyle={styles.step}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: BorderRadiuses.pill,
    backgroundColor: Colors.primaryWhite,
  },
  step: { width: Sizes.xxLarge, height: Sizes.xxLarge, alignItems: 'center', justifyContent: 'center' },
  quantity: { minWidth: Sizes.xLarge },
});
