import type { ReactNode } from 'react';
import { View, type ColorValue, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '../../icons';
import { IconSize } from '../../theme';
import { Text, type TextProps } from '../text';
import { styles } from './styles';

interface ModalDescriptionProps {
  title?: string;
  /** Below the text. */
  children?: ReactNode;
  /** Makes the text and what stands with it one element for screen readers. */
  noFocus?: boolean;
  /** An icon before the text, 20 units unless it says otherwise. */
  leftIconProps?: { name: IconName; size?: number; color?: ColorValue };
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextFlexStyle?: StyleProp<TextStyle>;
  textColor?: ColorValue;
  textAlign?: TextProps['textAlign'];
  testId?: string;
}

export function ModalDescription({
  title = '',
  children,
  noFocus = false,
  leftIconProps,
  customContainerStyle,
  customTextFlexStyle,
  textColor,
  textAlign,
  testId,
}: ModalDescriptionProps) {
  return (
    <View
      accessible={noFocus}
      style={[
        styles.descriptionContainer,
        leftIconProps && styles.descriptionContainerIcon,
        customContainerStyle,
      ]}
    >
      {leftIconProps && <Icon size={IconSize.medium} {...leftIconProps} />}
      <Text
        accessible={!noFocus}
        accessibilityLabel={title}
        color={textColor}
        textAlign={textAlign}
        flexStyle={[leftIconProps && styles.description, customTextFlexStyle]}
        testID={testId}
      >
        {title}
      </Text>
      {children}
    </View>
  );
}
