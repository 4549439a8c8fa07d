import {
  Pressable,
  StyleSheet,
  View,
  type ColorValue,
  type DimensionValue,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type { IconName } from '../../icons';
import { Colors, IconSize, useAppTheme, useTextSize } from '../../theme';
import { Icon } from '../icon';
import { Loader, loadingAnimations, type LoadingAnimation } from '../loader';
import { Text } from '../text';
import { ButtonIDs } from './styles';

export interface ButtonProps {
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  /** Takes the presses of a disabled button, which keeps its disabled look. */
  onDisabledPress?: (event: GestureResponderEvent) => void;
  /** Filled ("primary", when absent) or outlined. */
  variant?: 'primary' | 'secondary';
  /** The form for green surfaces. */
  onColor?: boolean;
  disabled?: boolean;
  /** "large" when absent. */
  size?: 'small' | 'medium' | 'large';
  leftIconName?: IconName;
  rightIconName?: IconName;
  /** Added to the left icon's margin. */
  leftIconStyle?: StyleProp<ViewStyle>;
  /** Shows a loader in the label's place. Presses go on; set `disabled` too where they must not. */
  loading?: boolean;
  /** What the loader plays; by the button's look when absent. */
  loadingAnimation?: LoadingAnimation;
  loaderStyle?: StyleProp<ViewStyle>;
  /** Colours the label alone, not the icons. */
  labelColor?: ColorValue;
  labelStyle?: StyleProp<TextStyle>;
  labelDecorationLine?: 'none' | 'underline';
  width?: DimensionValue;
  borderRadius?: number;
  paddingBottom?: DimensionValue;
  /** Style of the view around the button. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The last word on the button's own box. */
  touchableContainerStyle?: StyleProp<ViewStyle>;
  /** The label when absent. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** "Button" when absent. */
  testID?: string;
}

export function Button({
  label,
  onPress,
  onDisabledPress,
  variant = 'primary',
  onColor = false,
  disabled = false,
  size = 'large',
  leftIconName,
  rightIconName,
  leftIconStyle,
  loading = false,
  loadingAnimation,
  loaderStyle,
  labelColor,
  labelStyle,
  labelDecorationLine = 'none',
  width,
  borderRadius,
  paddingBottom,
  containerStyle,
  touchableContainerStyle,
  accessibilityLabel,
  accessibilityHint,
  testID = ButtonIDs.Button,
}: ButtonProps) {
  const { component } = useAppTheme();
  const { lineHeightOf } = useTextSize();
  const sheet = component.button;

  const look = `${variant}${onColor ? 'OnColor' : ''}${disabled ? 'Disabled' : ''}` as const;
  const padding = size === 'medium' && (leftIconName || rightIconName) ? 'mediumWithIcon' : size;
  const textVariant = size === 'small' ? 'bodySmBold' : 'bodyLgBold';
  const icon = { color: colors[look], size: size === 'small' ? IconSize.small : IconSize.large };
  // The loader takes the height of the label's line, so that the button keeps its own.
  const loaderMargin = (lineHeightOf(textVariant) - component.loader.xSmall.height) / 2;
  const circle = look === 'primary' || disabled ? 'whiteCircle' : 'greenCircle';

  return (
    <View testID={ButtonIDs.Container} style={[sheet.wrapper, containerStyle]}>
      {/* An opacity touchable would take no presses while it tells screen readers that it is disabled. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel || label}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ disabled }}
        aria-busy={loading}
        testID={testID}
        hitSlop={hitSlop[size]}
        disabled={(disabled && !onDisabledPress) || undefined}
        onPress={disabled ? onDisabledPress : onPress}
        style={({ pressed }) => [
          sheet.container,
          sheet[look],
          sheet[padding],
          { borderRadius, width, paddingBottom },
          touchableContainerStyle,
          pressed && styles.pressed,
        ]}
      >
        {leftIconName && (
          <Icon
            name={leftIconName}
            {...icon}
            style={[sheet.iconLeft, leftIconStyle]}
            testID={ButtonIDs.LeftIcon}
          />
        )}
        {loading ? (
          <Loader
            loaderSize="xSmall"
            animation={loadingAnimation ?? loadingAnimations[circle]}
            style={[{ marginVertical: loaderMargin }, loaderStyle]}
            testID={ButtonIDs.Loading}
          />
        ) : (
          <Text
            variant={textVariant}
            color={labelColor || colors[look]}
            textAlign="center"
            textDecorationLine={labelDecorationLine}
            flexStyle={[component.buttonLabel.default, styles.label, labelStyle]}
          >
            {label}
          </Text>
        )}
        {rightIconName && (
          <Icon name={rightIconName} {...icon} style={sheet.iconRight} testID={ButtonIDs.RightIcon} />
        )}
      </Pressable>
    </View>
  );
}

/** Of the label and the icons. */
const colors = {
  primary: Colors.primaryWhite,
  primaryDisabled: Colors.secondary6,
  primaryOnColor: Colors.primary1,
  primaryOnColorDisabled: Colors.secondary4,
  secondary: Colors.primary1,
  secondaryDisabled: Colors.secondary5,
  secondaryOnColor: Colors.primary1,
  secondaryOnColorDisabled: Colors.secondary5,
} as const;

/** What the lower buttons lack to a target of 48. */
const hitSlop = {
  small: { top: 8, bottom: 8 },
  medium: { top: 5, bottom: 5 },
  large: undefined,
};

const styles = StyleSheet.create({
  // A long label wraps within the button.
  label: { flexShrink: 1 },
  // As the touchables of the framework do it.
  pressed: { opacity: 0.2 },
});
