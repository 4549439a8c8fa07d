/*
 * Draws one row of the review that can be pressed: a header in capitals, then a title and up to
 * three helper lines beside a chevron. The whole row is a single button, so a press on any of its
 * texts calls onPress. A missing or empty title or helper line leaves no element behind, while the
 * header and the chevron are drawn regardless.
 */
import {
  TouchableOpacity,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Spacing, type TextVariant } from '@/design-system/theme';
import { rowStyles } from './styles';

/**
 * Shared by all rows, so a test with several on screen has to tell them apart by their texts.
 */
export const SectionMenuItemTestID = 'SectionMenuItem';
/**
 * All three helper lines carry this id. A query for a single match fails once two of them are
 * shown.
 */
export const HelperTextTestID = 'HelperText';

export interface SectionMenuItemProps {
  header: string;
  /** What is chosen, or an invitation to choose. */
  title?: string;
  /**
   * Without a value, the choice of colour is left to Text. The second and third helper lines
   * differ: they fall back to black here.
   */
  titleColor?: ColorValue;
  titleVariant?: TextVariant;
  titleFlexStyle?: StyleProp<TextStyle>;
  helperText?: string;
  helperTextTwo?: string;
  helperTextTwoVariant?: TextVariant;
  helperTextTwoColor?: ColorValue;
  helperTextThree?: string;
  helperTextThreeVariant?: TextVariant;
  helperTextThreeColor?: ColorValue;
  onPress: () => void;
  /**
   * Laid over the row's own style, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** One detail of the booking, which leads to where it is changed. */
export function SectionMenuItem({
  header,
  title,
  titleColor,
  titleVariant,
  titleFlexStyle,
  helperText,
  helperTextTwo,
  helperTextTwoVariant,
  helperTextTwoColor = Colors.primaryBlack,
  helperTextThree,
  helperTextThreeVariant,
  helperTextThreeColor = Colors.primaryBlack,
  onPress,
  containerStyle,
  iconStyle,
}: SectionMenuItemProps) {
  // Boolean matters for empty strings: '' && element gives back the string itself, and React
  // Native doesn't allow bare text inside a View.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[rowStyles.row, containerStyle]}
      testID={SectionMenuItemTestID}
    >
      <Text variant="allCaps" color={Colors.primaryBlack}>
        {header}
      </Text>
      <View style={rowStyles.beside}>
        <View style={rowStyles.texts}>
          {Boolean(title) && (
            <Text variant={titleVariant} color={titleColor} flexStyle={titleFlexStyle}>
              {title}
            </Text>
          )}
          {Boolean(helperText) && (
            <Text color={Colors.primaryBlack} testID={HelperTextTestID}>
              {helperText}
            </Text>
          )}
          {Boolean(helperTextTwo) && (
            <Text variant={helperTextTwoVariant} color={helperTextTwoColor} testID={HelperTextTestID}>
              {helperTextTwo}
            </Text>
          )}
          {Boolean(helperTextThree) && (
            <Text
              variant={helperTextThreeVariant}
              color={helperTextThreeColor}
              flexStyle={{ marginTop: Spacing.nano }}
              testID={HelperTextTestID}
            >
              {helperTextThree}
            </Text>
          )}
        </View>
        <Icon name="chevronRight" size={IconSize.small} color={Colors.primary1} style={iconStyle} />
      </View>
    </TouchableOpacity>
  );
}
