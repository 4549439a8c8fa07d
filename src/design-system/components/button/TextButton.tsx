import {
  Pressable,
  Text,
  TouchableHighlight,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { nameWithValue } from '@/foundation/texts';
import { Colors, useAppTheme } from '../../theme';
import { buttonTextColor, styles, textHitSlop, TextButtonTestIds, textVariants } from './styles';

export type TextButtonSize = 'small' | 'medium' | 'large' | 'body' | 'bodySmBold';

export interface TextButtonProps {
  /** The label, also for screen readers. */
  title?: string;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** The colours for green surfaces. */
  onColor?: boolean;
  /** "large" when absent. */
  textSize?: TextButtonSize;
  underlined?: boolean;
  /** The form for sentences, with room at its sides. */
  multiline?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Layout of the label. Its type and colour come from the inputs above. */
  labelStyle?: StyleProp<TextStyle>;
  /** Style of the box inside the button; not for `multiline`. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Off inside a row that is a button itself. */
  accessible?: boolean;
  /** What the title belongs to. Screen readers say both. */
  accessibilityName?: string;
  accessibilityHint?: string;
  /** "TextButton_container" when absent. */
  testID?: string;
}

export function TextButton({
  title = '',
  onPress,
  disabled = false,
  onColor = false,
  textSize = 'large',
  underlined = false,
  multiline = false,
  style,
  labelStyle,
  contentStyle,
  accessible = true,
  accessibilityName,
  accessibilityHint,
  testID = TextButtonTestIds.TextButton,
}: TextButtonProps) {
  const { component } = useAppTheme();
  const color = buttonTextColor(onColor, disabled);
  const label = [
    styles.noLabelMargin,
    labelStyle,
    component.text[textVariants[textSize]],
    { color, textDecorationLine: underlined ? 'underline' : 'none' } as const,
  ];
  const button = {
    accessible,
    accessibilityRole: 'button',
    accessibilityLabel: nameWithValue(accessibilityName, title),
    accessibilityHint,
    testID,
    disabled,
    onPress,
    hitSlop: textHitSlop,
  } as const;

  if (multiline) {
    return (
      <TouchableHighlight
        {...button}
        activeOpacity={1}
        underlayColor={Colors.greenTransparentShadow}
        style={[styles.innerContainer, style, styles.touchableStyle]}
      >
        <Text style={label}>{title}</Text>
      </TouchableHighlight>
    );
  }
  return (
    <Pressable
      {...button}
      disabled={disabled || !onPress}
      android_ripple={ripple}
      style={[styles.innerContainer, styles.clipped, style]}
    >
      <View style={[styles.container, contentStyle]}>
        <Text style={[styles.wrapping, label]}>{title}</Text>
      </View>
    </Pressable>
  );
}

/** In front, where the clipping of the button holds it in. */
const ripple = { color: Colors.greenTransparentShadow, borderless: true, foreground: true };
