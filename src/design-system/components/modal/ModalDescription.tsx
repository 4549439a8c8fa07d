import type { ReactNode } from 'react';
import { View, type ColorValue, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { tx } from '@/localization';
import { selectModalText } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { Icon, type IconName } from '../../icons';
import { IconSize } from '../../theme';
import { Text, type TextProps } from '../text';
import { styles } from './styles';
import { useReaderFocus } from './useReaderFocus';

interface ModalDescriptionProps {
  /** When absent, what `showModal` was given, and without that the text of any error. */
  title?: string;
  /** Below the text. */
  children?: ReactNode;
  /** Makes the text and what stands with it one element for screen readers. */
  noFocus?: boolean;
  /** In a modal without a title: the screen reader goes to this text, as one element. */
  takesFocus?: boolean;
  /** An icon before the text, 20 units unless it says otherwise. */
  leftIconProps?: { name: IconName; size?: number; color?: ColorValue };
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextFlexStyle?: StyleProp<TextStyle>;
  textColor?: ColorValue;
  textAlign?: TextProps['textAlign'];
  testId?: string;
}

export function ModalDescription({
  title,
  children,
  takesFocus = false,
  noFocus = takesFocus,
  leftIconProps,
  customContainerStyle,
  customTextFlexStyle,
  textColor,
  textAlign,
  testId,
}: ModalDescriptionProps) {
  const given = useAppSelector(selectModalText);
  const text = title ?? (given || tx('error_generic_title'));
  const view = useReaderFocus(takesFocus);
  return (
    <View
      ref={view}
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
        accessibilityLabel={text}
        color={textColor}
        textAlign={textAlign}
        flexStyle={[leftIconProps && styles.description, customTextFlexStyle]}
        testID={testId}
      >
        {text}
      </Text>
      {children}
    </View>
  );
}
