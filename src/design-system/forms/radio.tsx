/*
 * Draws a radio button with its title, alone or as one of a group. The status picks an entry from
 * the table of looks, which sets the icon, its accessibility state and the colours; the caller's
 * colours count only where the look leaves room for them. A group passes the settings of its
 * buttons on, but wraps their handlers so that presses are ignored while it is disabled. Nothing
 * here holds the selection: the caller has to pass new statuses after a press.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton, type IconButtonProps } from '../components/icon-button';
import { FirstLine, Text } from '../components/text';
import { Colors, IconSize, Padding, Spacing, useAppTheme, type TextVariant } from '../theme';

export const RadioGroupTestIds = { container: 'RadioGroup_container' } as const;

export const RadioButtonTestID = {
  Selected_Icon: 'Selected_Icon',
  Unselected_Icon: 'Unselected_Icon',
  Disabled_Icon: 'Disabled_Icon',
  Error_Icon: 'Error_Icon',
  Label: 'Radio_Label',
  Error_Message: 'Error_Message',
} as const;

type RadioStatus = 'selected' | 'unselected' | 'disabled' | 'error';

interface RadioButtonProps {
  title: string;
  /** "unselected" when absent. */
  status?: RadioStatus;
  onPress?: () => void;
  /** Under the row while the status is "error". */
  errorMessage?: string;
  /**
   * Used for "selected" and "unselected" only: "disabled" has a colour of its own, and "error"
   * leaves it to the text.
   */
  textColor?: ColorValue;
  /**
   * Dropped for "disabled" and "error", whose looks have no default colour to replace.
   */
  iconColor?: ColorValue;
  /** "bodySm" when absent. */
  textVariant?: TextVariant;
  style?: StyleProp<ViewStyle>;
  /** The title when absent. */
  accessibilityLabel?: string;
}

export function RadioButton({
  title,
  status = 'unselected',
  onPress,
  errorMessage,
  textColor,
  iconColor,
  textVariant = 'bodySm',
  style,
  accessibilityLabel = title,
}: RadioButtonProps) {
  const { component } = useAppTheme();
  // A status that is none of the four at run time falls back to "unselected".
  const look = looks[status] ?? looks.unselected;
  // Icon and title share this handler, so a disabled button must lose it here for both.
  const press = status === 'disabled' ? undefined : onPress;
  return (
    <View style={style}>
      <View style={component.radioButton.container}>
        <FirstLine variant={textVariant} paddingTop={Padding.quark}>
          <IconButton
            {...look.icon}
            color={look.defaultColor && (iconColor ?? look.defaultColor)}
            size={IconSize.large}
            viewStyle={component.radioButton.buttonMargin}
            buttonAccessibilityLabel={
              status === 'error' ? `${accessibilityLabel} error needs attention` : accessibilityLabel
            }
            disabledWithNoStyle={status === 'disabled'}
            onPress={press}
          />
        </FirstLine>
        {/* Screen readers hear the title from the icon. */}
        <Text
          importantForAccessibility="no"
          variant={textVariant}
          color={look.textColor ?? (status === 'error' ? undefined : textColor)}
          flexStyle={styles.label}
          onPress={press}
          testID={RadioButtonTestID.Label}
        >
          {title}
        </Text>
      </View>
      {status === 'error' && errorMessage ? (
        <Text
          variant="bodySm"
          color={Colors.utilityError}
          flexStyle={styles.error}
          testID={RadioButtonTestID.Error_Message}
        >
          {errorMessage}
        </Text>
      ) : null}
    </View>
  );
}

/** The `id` is the button's own in its group. */
export interface RadioGroupButton extends Omit<RadioButtonProps, 'style' | 'textVariant'> {
  /**
   * Serves as the key of the row, and isn't passed on to the button.
   */
  id: string;
}

interface RadioGroupProps {
  buttons: readonly RadioGroupButton[];
  /** Takes no presses, and shows it. */
  disableSelections?: boolean;
  testID?: string;
}

export function RadioGroup({
  buttons,
  disableSelections = false,
  testID = RadioGroupTestIds.container,
}: RadioGroupProps) {
  // A button without a handler gets it back a moment after it looks ready, and would lose a quick press.
  const isResting = useRef(disableSelections);
  // Runs in the same commit that enables or disables the group, so the next press already meets
  // the new state. Writing the ref here, and not while rendering, keeps a render that is thrown
  // away from changing it.
  useLayoutEffect(() => {
    isResting.current = disableSelections;
  }, [disableSelections]);
  return (
    <View
      pointerEvents={disableSelections ? 'none' : 'auto'}
      style={disableSelections && styles.disabledGroup}
      testID={testID}
    >
      {buttons.map(({ id, onPress, ...button }) => (
        // Screen readers press without touching.
        <View key={id} style={styles.row}>
          <RadioButton
            {...button}
            onPress={() => {
              // The button gets this wrapper whether or not the group is disabled, and the ref is
              // read at the press itself. Without a handler of its own the button takes the press
              // and does nothing.
              if (!isResting.current) onPress?.();
            }}
          />
        </View>
      ))}
    </View>
  );
}

interface RadioLook {
  icon: Pick<IconButtonProps, 'name' | 'testID' | 'buttonAccessibilityRole' | 'buttonAccessibilityState'>;
  /** Icons without one keep their own colours. */
  defaultColor?: ColorValue;
  /**
   * Wins over the textColor of the caller.
   */
  textColor?: ColorValue;
}

/**
 * The Record type makes a new status fail to compile until it has a look. The table may stand
 * below the components because they read it only when rendering.
 */
const looks: Record<RadioStatus, RadioLook> = {
  selected: {
    icon: {
      name: 'radioSelected',
      testID: RadioButtonTestID.Selected_Icon,
      buttonAccessibilityState: { selected: true },
    },
    defaultColor: Colors.primary1,
  },
  unselected: {
    icon: {
      name: 'radioUnselected',
      testID: RadioButtonTestID.Unselected_Icon,
      buttonAccessibilityState: { selected: false },
    },
    defaultColor: Colors.secondary6,
  },
  disabled: {
    icon: {
      name: 'radioDisabled',
      testID: RadioButtonTestID.Disabled_Icon,
      buttonAccessibilityRole: 'radio',
      buttonAccessibilityState: { selected: false, disabled: true },
    },
    textColor: Colors.secondary5,
  },
  error: {
    icon: {
      name: 'radioError',
      testID: RadioButtonTestID.Error_Icon,
      buttonAccessibilityRole: 'radio',
      buttonAccessibilityState: { selected: false },
    },
  },
};

/**
 * The fade covers the group as a whole, so its buttons keep the icons of their own status while it
 * is disabled.
 */
const styles = StyleSheet.create({
  label: { flexShrink: 1, flexWrap: 'wrap', paddingTop: Padding.quark },
  error: { marginTop: Spacing.quark },
  row: { marginBottom: Spacing.xxxSmall },
  disabledGroup: { opacity: 0.5 },
});
