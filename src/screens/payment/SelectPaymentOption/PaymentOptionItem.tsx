/*
 * Draws one way to pay as a pressable row with a title on one side and the price on the other. A
 * disabledMessage turns the row grey, takes the place of the price and sends presses to
 * onDisabledPress. With large text the two sides are stacked instead of set side by side.
 */
import { Pressable, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { styles } from './styles';

interface PaymentOptionItemProps {
  title: string;
  subtitle: string;
  /**
   * Shown as it comes, so the caller formats it.
   */
  amount: string;
  /** What the amount stands for. */
  amountSubtitle: string;
  /** What this way saves. */
  saveAmount?: string;
  /** Why the option can't be had. Takes the place of the amount. */
  disabledMessage?: string;
  onPress: () => void;
  /**
   * Can be reached because the row only announces itself as disabled and still takes presses.
   * Without this handler such a press does nothing.
   */
  onDisabledPress?: () => void;
  /** A line below the option. */
  border?: boolean;
  testID?: string;
}

/** A way to pay, which is taken at once. */
export function PaymentOptionItem({
  title,
  subtitle,
  amount,
  amountSubtitle,
  saveAmount,
  disabledMessage,
  onPress,
  onDisabledPress,
  border = false,
  testID,
}: PaymentOptionItemProps) {
  // Large text also drops the width limit of the reason and the right alignment of the price,
  // which fit only the side-by-side layout.
  const { isTextLarge } = useTextSize();
  // The message alone decides: undefined and an empty text both leave the option enabled.
  const isDisabled = Boolean(disabledMessage);
  const color = isDisabled ? Colors.secondary7 : Colors.primaryBlack;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled: isDisabled }}
      onPress={isDisabled ? onDisabledPress : onPress}
      style={({ pressed }) => [styles.option, border && styles.border, pressed && styles.pressed]}
      testID={testID}
    >
      <View style={[styles.texts, isTextLarge && styles.stacked]}>
        <View style={styles.name}>
          <Text variant="bodyLgBold" color={color}>
            {title}
          </Text>
          <Text variant="bodySm" color={color}>
            {subtitle}
          </Text>
        </View>
        {isDisabled ? (
          <Text
            variant="bodySm"
            color={color}
            textAlign={isTextLarge ? 'left' : 'right'}
            flexStyle={!isTextLarge && styles.reason}
          >
            {disabledMessage}
          </Text>
        ) : (
          <View style={!isTextLarge && styles.price}>
            <Text variant="bodyLgBold">{amount}</Text>
            <Text variant="bodySm">{amountSubtitle}</Text>
            {Boolean(saveAmount) && (
              <Text variant="bodySm" color={Colors.secondary7}>
                {tx('reservation_pay_now_savings', null, { amount: saveAmount }, true)}
              </Text>
            )}
          </View>
        )}
      </View>
      <Icon
        name="chevronRight"
        size={IconSize.small}
        color={isDisabled ? Colors.secondary5 : Colors.primary1}
      />
    </Pressable>
  );
}
