import { memo } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { nameWithValue } from '@/foundation/texts';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';

import { Colors, Padding, Spacing, Strokes } from '../../theme';
import { DropDownTestIds } from '../dropdown/test-ids';
import { TurningChevron } from '../dropdown/TurningChevron';
import { Text } from '../text';

interface ShortButtonProps {
  /** Whether the picker is open: turns the chevron. */
  open?: boolean;
  /** The button was pressed. */
  setOpen?: (event: GestureResponderEvent) => void;
  /** Right of the chevron. */
  label?: string;
  /** What is chosen here. Screen readers say the label too. */
  accessibilityLabel?: string;
  dropdownContainerStyle?: StyleProp<ViewStyle>;
  /** "Dropdown" when absent. */
  testID?: string;
}

/** A compact trigger of a picker, for the right end of an input. */
export const ShortButton = memo(function ShortButton({
  open = false,
  setOpen,
  label,
  accessibilityLabel,
  dropdownContainerStyle,
  testID = DropDownTestIds.Dropdown,
}: ShortButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={nameWithValue(accessibilityLabel, label)}
      accessibilityState={{ expanded: open }}
      testID={testID}
      onPress={withLayoutAnimation(setOpen)}
      style={[styles.box, dropdownContainerStyle]}
    >
      <TurningChevron isUp={open} testID={DropDownTestIds.AnimatedChevronContainer} />
      {label ? (
        <Text
          variant="bodyBold"
          color={Colors.primary1}
          flexStyle={styles.label}
          testID={DropDownTestIds.ExpandLabel}
        >
          {label}
        </Text>
      ) : null}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: Padding.xxxSmall,
    borderWidth: Strokes.hairline,
    borderColor: Colors.primary1,
  },
  label: { flexShrink: 1, marginLeft: Spacing.nano },
});
