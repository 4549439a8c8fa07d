import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Text, type IconName } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { nameWithValue } from '@/foundation/texts';
import { ButtonTestIds, styles } from './styles';

interface DateButtonProps {
  /** Whose date or time it is, for screen readers. */
  name: string;
  /** What is chosen, or that it has to be. */
  title: string;
  /** Stands with a title that asks for a choice. */
  missingIcon?: IconName;
  /** Takes no presses. What is chosen looks as usual. */
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function DateButton({ name, title, missingIcon, disabled = false, onPress, style }: DateButtonProps) {
  const color = disabled ? Colors.secondary5 : Colors.primaryWhite;
  const missing = disabled ? styles.waiting : styles.wanted;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={nameWithValue(name, title)}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, missingIcon && missing, style]}
      testID={ButtonTestIds.DateButton}
    >
      {missingIcon && <Icon name={missingIcon} size={IconSize.large} color={color} />}
      <Text
        variant={missingIcon ? 'bodyLgBold' : 'headingMd'}
        color={missingIcon ? color : Colors.primary1}
        flexStyle={styles.title}
      >
        {title}
      </Text>
    </Pressable>
  );
}
