import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { tapsOnList } from '@/platform/taps';

import { TextInput, TextInputTestIds, type TextInputProps } from '../text-input';
import { ExpandButton } from './ExpandButton';
import { keepFocus } from './keepFocus';
import { Option } from './Option';
import { dropdownInputStyles as styles } from './styles';
import { useDropdownInput } from './useDropdownInput';

export interface DropdownInputOption<Value> {
  /** Shown in the list, and in the field once chosen. */
  label: string;
  value: Value;
}

/** All other inputs go to the `TextInput`, and win over the dropdown's own. */
export interface DropdownInputProps<Value> extends TextInputProps {
  items: readonly DropdownInputOption<Value>[];
  /** The chosen option's value, or null as soon as somebody types. */
  onSelectItem: (value: Value | null) => void;
  /** The highlighted option. */
  selectedValue?: Value;
  /** Chosen once, when the input first shows. */
  preselectedValue?: DropdownInputOption<Value>;
  /** Beside the chevron. */
  expandLabel?: string;
  listContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * A field with a list of what can stand in it. Scroll views around it need `keyboardShouldPersistTaps="handled"`;
 * otherwise the press on an option only closes the keyboard.
 */
export function DropdownInput<Value>({
  items,
  onSelectItem,
  selectedValue,
  preselectedValue,
  expandLabel,
  listContainerStyle,
  ...input
}: DropdownInputProps<Value>) {
  const { inputValue, showList, toggleList, onChangeInputText, handleSelectItem, handleFocus, handleBlur } =
    useDropdownInput({ onSelectItem, preselectedValue });
  const typed = inputValue.toLowerCase();

  return (
    <>
      <TextInput
        value={inputValue}
        onChangeText={onChangeInputText}
        onFocus={handleFocus}
        onBlur={handleBlur}
        rightIcon={
          <ExpandButton
            label={expandLabel}
            accessibilityLabel={input.accessibilityLabel ?? input.label}
            isExpanded={showList}
            onPress={toggleList}
          />
        }
        {...input}
      />
      {showList && (
        <FlatList
          {...tapsOnList}
          data={items.filter(({ label }) => label.toLowerCase().includes(typed))}
          keyExtractor={({ value }) => String(value)}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          testID={TextInputTestIds.DropdownInput_List}
          style={[styles.list, listContainerStyle]}
          {...keepFocus}
          renderItem={({ item }) => (
            <Option option={item} isSelected={item.value === selectedValue} onSelect={handleSelectItem} />
          )}
        />
      )}
    </>
  );
}
