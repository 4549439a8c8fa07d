/*
 * Draws the chevron button at the end of the dropdown's field, with an optional text beside it. It
 * keeps no state: `DropdownInput` passes in whether the list is open, and `onPress` asks it to
 * toggle. In the browser `keepFocus` stops a press from blurring the field, which would close the
 * list first and let the toggle open it again.
 */
import { TouchableOpacity } from 'react-native';

import { Colors, IconSize, useAppTheme } from '../../theme';
import { Icon } from '../icon';
import { Text } from '../text';
import { TextInputTestIds } from '../text-input';
import { keepFocus } from './keepFocus';
import { dropdownInputStyles as styles } from './styles';

interface ExpandButtonProps {
  /** Beside the chevron. */
  label?: string;
  onPress: () => void;
  isExpanded: boolean;
  /** What screen readers say when there is no label. */
  accessibilityLabel?: string;
}

/**
 * An empty `label` counts as none: no text is drawn and `accessibilityLabel` is read out instead.
 */
export function ExpandButton({ label, onPress, isExpanded, accessibilityLabel }: ExpandButtonProps) {
  const { component } = useAppTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label || accessibilityLabel}
      accessibilityState={{ expanded: isExpanded }}
      hitSlop={3}
      onPress={onPress}
      testID={TextInputTestIds.DropdownInput_ToggleIcon}
      style={[component.container.row, styles.expandButton]}
      {...keepFocus}
    >
      <Icon name={isExpanded ? 'chevronUp' : 'chevronDown'} size={IconSize.small} color={Colors.primary1} />
      {label ? (
        <Text
          variant="bodyBold"
          color={Colors.primary1}
          flexStyle={styles.expandLabel}
          testID={TextInputTestIds.DropdownInput_ToggleLabel}
        >
          {label}
        </Text>
      ) : null}
    </TouchableOpacity>
  );
}
