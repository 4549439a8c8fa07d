/*
 * Draws the top bar of a screen: a centred title with an optional icon and text button on each
 * side. The sides normally float over the row, so the title stays in the middle whatever they
 * hold. With large text and a label they join the row instead, and the title takes the width that
 * is left. Text size and labels together therefore decide the styles, the title's width and how
 * far its font may grow.
 */
import {
  TouchableOpacity,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, IconSize, Spacing, useTextSize } from '../../theme';
import { IconButton, type IconButtonProps } from '../icon-button';
import { Text } from '../text';
import { PageTitle } from './PageTitle';
import {
  headerStyles,
  HeaderTestID,
  iconColor,
  LARGEST_IN_ROW,
  LeftIconTestID,
  RightIconTestID,
  TitleTestID,
} from './styles';

interface HeaderProps {
  title?: string;
  /** The left icon button, 24 units and white unless it says otherwise. */
  leftIconProps?: IconButtonProps;
  /** The right icon button, 24 units and white unless it says otherwise. */
  rightIconProps?: IconButtonProps;
  /** A text button right of the left icon. */
  leftIconLabel?: string;
  /** A text button left of the right icon. */
  rightIconLabel?: string;
  /**
   * The two label handlers matter only together with their label, because without it no text
   * button is drawn.
   */
  onPressLeftLabel?: (event: GestureResponderEvent) => void;
  onPressRightLabel?: (event: GestureResponderEvent) => void;
  /**
   * Applies to the row below the status bar inset, so a background set here doesn't reach the area
   * above it.
   */
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** "Header" when absent. */
  testID?: string;
}

/**
 * An empty title still draws its text element, but PageTitle then tells useReaderFocus not to move
 * the screen reader there.
 */
export function Header({
  title = '',
  leftIconProps,
  rightIconProps,
  leftIconLabel,
  rightIconLabel,
  onPressLeftLabel,
  onPressRightLabel,
  headerStyle,
  titleStyle,
  testID = HeaderTestID,
}: HeaderProps) {
  const insets = useSafeAreaInsets();
  const { isTextLarge, lineHeightOf } = useTextSize();
  const hasLabel = Boolean(leftIconLabel || rightIconLabel);
  // A large title in the middle would run into a label.
  const sharesRow = isTextLarge && hasLabel;
  // A label on either side caps the title at 1.5 times its size, the same cap the labels have.
  // Without labels it stays undefined and the header sets no cap. The line height below is worked
  // out with the same value, so that the controls stay level with the title.
  const largestTitle = hasLabel ? LARGEST_IN_ROW : undefined;
  // The controls stand beside the first line of the title.
  const besideTitle = { minHeight: Math.max(IconSize.large, lineHeightOf('bodyLg', largestTitle)) };
  // Only a side with an icon gets the narrow padding, and only above 30 characters: a title of 30
  // keeps the wide one, a title of 31 doesn't.
  const sidePadding = (icon?: IconButtonProps) =>
    icon && title.length > LONG_TITLE ? Spacing.nano : Spacing.xxxSmall;

  return (
    <View style={[headerStyles.insetArea, { paddingTop: insets.top + Spacing.nano }]}>
      <View testID={testID} style={[headerStyles.container, headerStyle]}>
        {(leftIconProps || leftIconLabel) && (
          <View style={[headerStyles.leftElement, sharesRow && headerStyles.leftInRow, besideTitle]}>
            {leftIconProps && <HeaderIcon testID={LeftIconTestID} {...leftIconProps} />}
            {leftIconLabel && (
              <HeaderLabel
                label={leftIconLabel}
                onPress={onPressLeftLabel}
                style={headerStyles.leftIconLabel}
              />
            )}
          </View>
        )}
        <View
          style={[
            headerStyles.titleContainer,
            isTextLarge && (hasLabel ? headerStyles.titleInRow : headerStyles.wideTitle),
            { paddingLeft: sidePadding(leftIconProps), paddingRight: sidePadding(rightIconProps) },
          ]}
        >
          <PageTitle maxFontSizeMultiplier={largestTitle} testID={TitleTestID} flexStyle={titleStyle}>
            {title}
          </PageTitle>
        </View>
        {(rightIconProps || rightIconLabel) && (
          <View style={[headerStyles.rightElement, sharesRow && headerStyles.rightInRow, besideTitle]}>
            {rightIconLabel && (
              <HeaderLabel
                label={rightIconLabel}
                onPress={onPressRightLabel}
                style={headerStyles.rightIconLabel}
              />
            )}
            {rightIconProps && <HeaderIcon testID={RightIconTestID} {...rightIconProps} />}
          </View>
        )}
      </View>
    </View>
  );
}

/** Characters from which the title comes closer to the icons. */
const LONG_TITLE = 30;

/**
 * The fallbacks use ||, so a size of 0 also becomes the large size. The default testID is passed
 * before the caller's props, which therefore win.
 */
function HeaderIcon({ size, color, ...icon }: IconButtonProps) {
  return <IconButton {...icon} size={size || IconSize.large} color={color || iconColor} />;
}

interface HeaderLabelProps {
  label: string;
  onPress: HeaderProps['onPressLeftLabel'];
  style: StyleProp<TextStyle>;
}

function HeaderLabel({ label, onPress, style }: HeaderLabelProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={labelHitSlop}
      onPress={onPress}
    >
      <Text
        variant="bodySmBold"
        color={Colors.primaryWhite}
        maxFontSizeMultiplier={LARGEST_IN_ROW}
        flexStyle={style}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Adds 16 units above and below the label but none sideways, where the icon button may stand right
 * next to it.
 */
const labelHitSlop = { top: 16, bottom: 16 };
