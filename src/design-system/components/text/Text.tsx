import type { ReactNode, Ref } from 'react';
import {
  Text as NativeText,
  type ColorValue,
  type StyleProp,
  type TextProps as NativeTextProps,
  type TextStyle,
} from 'react-native';

import { Colors, useAppTheme, type TextVariant } from '../../theme';
import { limitType } from './limitType';

export const TextID = 'Text';

export interface TextProps extends Omit<NativeTextProps, 'style'> {
  ref?: Ref<NativeText>;
  /** The words. A `Text` among them styles its own run. */
  children?: ReactNode;
  /** Font, size, line height and weight. "body" when absent. */
  variant?: TextVariant;
  /** Near-black when absent. */
  color?: ColorValue;
  textAlign?: 'left' | 'center' | 'right';
  opacity?: number;
  /** Takes the place of the variant's weight. */
  fontWeight?: TextStyle['fontWeight'];
  /** No variant is underlined by itself, the link variants neither. */
  textDecorationLine?: 'none' | 'underline' | 'line-through';
  /** The most lines shown. */
  maxLines?: number;
  /** Where the text stands: margins, padding, flex. Type and colour come from the inputs above. */
  flexStyle?: StyleProp<TextStyle>;
  /** "Text" when absent. */
  testID?: string;
}

export function Text({
  variant = 'body',
  color = Colors.primaryBlack,
  textAlign,
  opacity,
  fontWeight,
  textDecorationLine = 'none',
  maxLines,
  flexStyle,
  maxFontSizeMultiplier,
  testID = TextID,
  ...rest
}: TextProps) {
  const { component, hyphenation } = useAppTheme();
  return (
    <NativeText
      accessibilityRole="text"
      numberOfLines={maxLines}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      android_hyphenationFrequency={hyphenation}
      testID={testID}
      style={[
        flexStyle,
        textAlign && { textAlign },
        component.text[variant],
        limitType(component.text[variant], maxFontSizeMultiplier),
        { color, textDecorationLine },
        opacity !== undefined && { opacity },
        fontWeight !== undefined && { fontWeight },
      ]}
      {...rest}
    />
  );
}
