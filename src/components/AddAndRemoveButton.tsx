/*
 * Draws a number between a minus and a plus button. It keeps no count of its own: a press only
 * calls the parent, and the number changes when a new `quantity` comes in. The limits just decide
 * which step can be pressed, so a quantity outside them still shows as it is.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton, Text } from '@/design-system';
import { Colors, IconSize, Sizes } from '@/design-system/theme';
import { asCounter } from '@/platform/taps';

interface AddAndRemoveButtonProps {
  /** What is counted, for screen readers. */
  name: string;
  quantity: number;
  /** 0 when absent. */
  minQuantity?: number;
  /** No upper stop when absent. */
  maxQuantity?: number;
  onLeftPress: () => void;
  onRightPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the number. */
  testID?: string;
}

/** One more, or one less. */
export const AddAndRemoveButton = ({
  name,
  quantity,
  minQuantity = 0,
  maxQuantity = 0,
  onLeftPress,
  onRightPress,
  style,
  testID,
}: AddAndRemoveButtonProps) => (
  <View style={[styles.row, style]}>
    <Step
      icon="minus1"
      label={`${name}: ${quantity - 1}`}
      isPossible={quantity > minQuantity}
      onPress={onLeftPress}
    />
    <Text variant="bodyLgBold" textAlign="center" flexStyle={styles.quantity} testID={testID}>
      {quantity}
    </Text>
    <Step
      icon="plus4"
      label={`${name}: ${quantity + 1}`}
      isPossible={!maxQuantity || quantity < maxQuantity}
      onPress={onRightPress}
    />
  </View>
);

interface StepProps {
  icon: 'minus1' | 'plus4';
  /**
   * The number that a press would lead to: with 'Seats' at 2, the minus reads 'Seats: 1' and the
   * plus 'Seats: 3'.
   */
  label: string;
  /**
   * At 0 without limits the minus is blocked and the plus is not, since a maximum of 0 counts as
   * none.
   */
  isPossible: boolean;
  onPress: () => void;
}

const Step = ({ icon, label, isPossible, onPress }: StepProps) => (
  <IconButton
    ref={asCounter}
    name={icon}
    size={IconSize.large}
    color={isPossible ? Colors.primary1 : Colors.secondary5}
    disabledWithNoStyle={!isPossible}
    buttonAccessibilityLabel={label}
    buttonAccessibilityState={{ disabled: !isPossible }}
    onPress={onPress}
    viewStyle={styles.step}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  step: { width: Sizes.xxLarge, height: Sizes.xxLarge, alignItems: 'center', justifyContent: 'center' },
  quantity: { minWidth: Sizes.xLarge },
});
