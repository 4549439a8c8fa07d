import { TouchableOpacity } from 'react-native';

import { Colors } from '../../theme';
import { Text } from '../text';
import { TextInputTestIds } from '../text-input';
import type { DropdownInputOption } from './DropdownInput';
import { dropdownInputStyles as styles } from './styles';

interface OptionProps<Value> {
  option: DropdownInputOption<Value>;
  isSelected: boolean;
  onSelect: (option: DropdownInputOption<Value>) => void;
}

/** A component of its own, so that it stays as it is while the list adds further rows in the midst of a fling. */
export function Option<Value>({ option, isSelected, onSelect }: OptionProps<Value>) {
  const { label } = option;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      onPress={() => onSelect(option)}
      testID={`${TextInputTestIds.DropdownInput_ListItem}${label}`}
      style={[styles.item, isSelected && styles.selectedItem]}
    >
      <Text
        color={isSelected ? Colors.primaryWhite : Colors.primaryBlack}
        testID={`${TextInputTestIds.DropdownInput_ListItemLabel}${label}`}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
}
