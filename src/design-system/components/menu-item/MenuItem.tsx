/*
 * Draws a pressable row with a title, an optional second text and an optional icon at either end.
 * Size and emphasis together pick the text style, size alone picks the icon size, and `onColor`
 * picks the colour that texts and icons share. Just the title can depart from that colour. The box
 * styles come from the theme, and the caller's are placed after them, so they win where both set
 * the same property.
 */
import {
  TouchableOpacity,
  View,
  type ColorValue,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon, type IconName } from '../../icons';
import { Colors, IconSize, useAppTheme } from '../../theme';
import { Text } from '../text';
import {
  DescriptionTestID,
  MenuItemInnerTextTestID,
  menuItemStyles,
  MenuItemTestID,
  textVariants,
} from './styles';

interface MenuItemProps {
  title?: string;
  /** A second text under the title. */
  description?: string;
  onPress?: (event: GestureResponderEvent) => void;
  leadingIconName?: IconName;
  trailingIconName?: IconName;
  /** Size of texts and icons, "large" when absent. */
  itemSize?: 'large' | 'small';
  /** Bold texts. */
  highlight?: boolean;
  /** White, for rows on green. */
  onColor?: boolean;
  /** Colour of the title alone. */
  textColor?: ColorValue;
  /**
   * For the title alone, placed after the theme's text style.
   */
  titleFlexStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function MenuItem({
  title,
  description,
  onPress,
  leadingIconName,
  trailingIconName,
  itemSize = 'large',
  highlight = false,
  onColor = false,
  textColor,
  titleFlexStyle,
  containerStyle,
}: MenuItemProps) {
  const { component } = useAppTheme();
  const sheet = component.menuItem;
  const color = onColor ? Colors.primaryWhite : Colors.primary1;
  // Builds a key of `textVariants`: "small" with `highlight` gives "smallBold" and so
  // "bodySmBold", without it "bodySm". `as const` keeps the key a union of the four names, so the
  // compiler notices when one is missing.
  const variant = textVariants[`${itemSize}${highlight ? 'Bold' : ''}` as const];
  // Spread into both icons, so that they stay alike in size and colour.
  const icon = { color, size: itemSize === 'small' ? IconSize.small : IconSize.large };

  return (
    <TouchableOpacity
      accessibilityRole="menuitem"
      testID={MenuItemTestID}
      onPress={onPress}
      style={[sheet.container, containerStyle]}
    >
      <View style={sheet.row}>
        {leadingIconName && <Icon name={leadingIconName} {...icon} style={sheet.leftIcon} />}
        <View style={menuItemStyles.titleContainer}>
          <Text
            variant={variant}
            color={textColor ?? color}
            flexStyle={[sheet.text, titleFlexStyle]}
            testID={MenuItemInnerTextTestID}
          >
            {title}
          </Text>
          {description && (
            <Text variant={variant} color={color} testID={DescriptionTestID}>
              {description}
            </Text>
          )}
        </View>
        {trailingIconName && <Icon name={trailingIconName} {...icon} />}
      </View>
    </TouchableOpacity>
  );
}
