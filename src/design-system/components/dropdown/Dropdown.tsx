import { memo } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type DimensionValue,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { nameWithValue } from '@/foundation/texts';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';

import { Colors, IconSize, Spacing, Strokes, useAppTheme, type TextVariant } from '../../theme';
import { Icon } from '../icon';
import { ShortButton } from '../short-button';
import { FirstLine, Text } from '../text';
import { DropDownTestIds } from './test-ids';
import { TurningChevron } from './TurningChevron';
import { WheelPickerModal } from './WheelPickerModal';

export interface DropdownProps {
  /** Whether the picker is open: turns the chevron. */
  open?: boolean;
  /** The field was pressed. */
  setOpen?: (event: GestureResponderEvent) => void;
  /** The current choice. */
  label?: string;
  /** Stands there in grey while there is none. */
  placeholder?: string;
  /** What is chosen here. Screen readers say the choice too. */
  accessibilityLabel?: string;
  /** Above the field. */
  title?: string;
  /** "bodySmBold" when absent. */
  titleVariant?: TextVariant;
  /** Puts " *" behind the title. */
  required?: boolean;
  /** The line under the field, and red borders. */
  errorMessage?: string;
  /** "98%" when absent. */
  width?: DimensionValue;
  dropdownContainerStyle?: StyleProp<ViewStyle>;
  /** The caller draws the container: no grey, and no `dropdownContainerStyle`. */
  useExternalContainer?: boolean;
  /** "Dropdown" when absent. */
  testID?: string;
}

function ClosedField({
  open = false,
  setOpen,
  label,
  placeholder,
  accessibilityLabel,
  title,
  titleVariant = 'bodySmBold',
  required = false,
  errorMessage,
  width = '98%',
  dropdownContainerStyle,
  useExternalContainer = false,
  testID = DropDownTestIds.Dropdown,
}: DropdownProps) {
  const { component } = useAppTheme();
  const errorBorder = errorMessage ? styles.errorBorder : undefined;
  return (
    <View testID={testID}>
      {title ? (
        <Text importantForAccessibility="no" variant={titleVariant} flexStyle={styles.title}>
          {required ? `${title} *` : title}
        </Text>
      ) : null}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={nameWithValue(accessibilityLabel, label)}
        accessibilityState={{ expanded: open }}
        onPress={withLayoutAnimation(setOpen)}
        style={useExternalContainer ? undefined : [styles.container, dropdownContainerStyle]}
      >
        <View style={[styles.row, { width }]}>
          <View style={[styles.labelBox, errorBorder]}>
            <Text color={label ? undefined : Colors.secondary5}>{label || placeholder}</Text>
          </View>
          <View style={[styles.chevronBox, errorBorder]}>
            <TurningChevron isUp={open} />
          </View>
        </View>
      </TouchableOpacity>
      {errorMessage ? (
        <View style={[component.container.rowStart, styles.error]}>
          <FirstLine variant="bodySm">
            <Icon name="caution2" size={IconSize.small} color={Colors.utilityError} />
          </FirstLine>
          <Text variant="bodySm" color={Colors.utilityError} flexStyle={styles.errorText}>
            {errorMessage}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/** The closed field. The caller wires it to a `Dropdown.WheelPickerModal`. */
export const Dropdown = Object.assign(memo(ClosedField), { WheelPickerModal, ShortButton });

const styles = StyleSheet.create({
  title: { width: '100%', marginBottom: Spacing.nano },
  container: { padding: '2.5%', backgroundColor: Colors.secondary3 },
  // At least: text may be set larger.
  row: { minHeight: 44, flexDirection: 'row', alignSelf: 'center' },
  labelBox: {
    flex: 0.87,
    justifyContent: 'center',
    padding: 7,
    borderWidth: Strokes.hairline,
    borderRightWidth: 0,
    borderColor: Colors.secondary6,
  },
  chevronBox: {
    flex: 0.13,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: Strokes.hairline,
    borderColor: Colors.primary1,
  },
  errorBorder: { borderColor: Colors.utilityError },
  error: { marginTop: Spacing.nano },
  errorText: { flexShrink: 1, marginLeft: Spacing.quark },
});
