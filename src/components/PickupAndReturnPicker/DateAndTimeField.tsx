import { Pressable, View } from 'react-native';

import { Text } from '@/design-system';
import { ArrowView } from '@/design-system/components/arrow-view';
import { Colors } from '@/design-system/theme';
import { nameWithValue } from '@/foundation/texts';
import { styles } from './styles';

interface DateAndTimeFieldProps {
  /** Whose date or time it is, for screen readers. */
  name: string;
  /** What is chosen, or that it has to be. */
  label: string;
  /** Takes no presses, unless it is selected. */
  disabled?: boolean;
  /** Its value is being chosen. */
  isSelected: boolean;
  /** What is disabled shows its label all the same. */
  isModifyReturn: boolean;
  /** Sets it apart from the field above, while neither has a colour of its own. */
  topBorder?: boolean;
  onPress: () => void;
}

export function DateAndTimeField({
  name,
  label,
  disabled = false,
  isSelected,
  isModifyReturn,
  topBorder = false,
  onPress,
}: DateAndTimeFieldProps) {
  const isDisabled = disabled && !isSelected;
  const field = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={nameWithValue(name, label)}
      accessibilityState={{ disabled: isDisabled, selected: isSelected }}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.field, isSelected ? styles.selected : topBorder && styles.topBorder]}
    >
      {(!isDisabled || isModifyReturn) && (
        <Text
          variant={isSelected ? 'bodySmBold' : 'bodySm'}
          textAlign="center"
          color={isSelected ? Colors.primaryWhite : Colors.primaryBlack}
        >
          {label}
        </Text>
      )}
    </Pressable>
  );
  if (!isSelected) return field;
  return (
    // The arrow reaches into what stands below.
    <View style={styles.onTop}>
      <ArrowView borderColor={Colors.primary1} backgroundColor={Colors.primary1}>
        {field}
      </ArrowView>
    </View>
  );
}
