/*
 * Draws a text button with an optional icon on either side of its label. The touchable row and the
 * `TextButton` inside it get the same title, `onPress` and `disabled`, so a press has the same
 * effect wherever it lands. Icon sizes and the gap follow `textSize`, and colours come from
 * `buttonTextColor` unless the caller gives one for the right icon.
 */
import { TouchableOpacity, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '../../icons';
import { Spacing } from '../../theme';
import { buttonTextColor, iconSize, styles, textHitSlop, TextButtonTestIds } from './styles';
import { TextButton, type TextButtonProps } from './TextButton';

interface TextButtonWithIconProps extends Omit<TextButtonProps, 'multiline' | 'contentStyle' | 'accessible'> {
  /**
   * Without a name neither the icon nor its gap is drawn, so the label stands alone at that end.
   */
  leftIconName?: IconName;
  rightIconName?: IconName;
  /** By `textSize` when absent. */
  leftIconSize?: number;
  /** By `textSize` when absent. */
  rightIconSize?: number;
  /** The label's colour when absent. */
  rightIconColor?: ColorValue;
  /** Added to the icon's margin. */
  leftIconStyle?: StyleProp<ViewStyle>;
  /** Added to the icon's margin. */
  rightIconStyle?: StyleProp<ViewStyle>;
  /** "TextButtonWithIcon_container" when absent. */
  testID?: string;
}

/**
 * `textSize` has to stand before the icon sizes, since their defaults read it: "body" gives both
 * icons `IconSize.xSmall`.
 */
export function TextButtonWithIcon({
  title,
  onPress,
  disabled = false,
  onColor = false,
  textSize = 'large',
  underlined = false,
  leftIconName,
  rightIconName,
  leftIconSize = iconSize[textSize],
  rightIconSize = iconSize[textSize],
  rightIconColor,
  leftIconStyle,
  rightIconStyle,
  style,
  labelStyle,
  testID = TextButtonTestIds.TextButtonWithIcon,
}: TextButtonWithIconProps) {
  // A given `rightIconColor` takes precedence even while the button is disabled; the left icon
  // always has this colour.
  const color = buttonTextColor(onColor, disabled);
  // The caller's icon style comes after this margin, so a `marginRight` in `leftIconStyle`
  // replaces the gap.
  const gap = textSize === 'small' ? Spacing.nano : Spacing.quark;
  return (
    <TouchableOpacity
      accessibilityLabel={title}
      accessibilityState={{ disabled }}
      testID={testID}
      hitSlop={textHitSlop}
      disabled={disabled}
      onPress={onPress}
      style={[styles.container, style]}
    >
      {leftIconName && (
        <Icon
          name={leftIconName}
          color={color}
          size={leftIconSize}
          style={[{ marginRight: gap }, leftIconStyle]}
          testID={TextButtonTestIds.TextButtonLeftIcon}
        />
      )}
      {/* In the browser the label is a button of its own and takes the presses on it. */}
      <TextButton
        accessible={false}
        title={title}
        onPress={onPress}
        disabled={disabled}
        onColor={onColor}
        textSize={textSize}
        underlined={underlined}
        style={styles.shrinking}
        labelStyle={labelStyle}
      />
      {rightIconName && (
        <Icon
          name={rightIconName}
          color={rightIconColor ?? color}
          size={rightIconSize}
          style={[{ marginLeft: gap }, rightIconStyle]}
          testID={TextButtonTestIds.TextButtonRightIcon}
        />
      )}
    </TouchableOpacity>
  );
}
