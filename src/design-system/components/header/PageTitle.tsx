import { use } from 'react';

import { Colors } from '../../theme';
import { TitleOfLayout } from '../modal/ScreensWithHeader';
import { useReaderFocus } from '../modal/useReaderFocus';
import { Text, type TextProps } from '../text';

interface PageTitleProps extends Omit<TextProps, 'variant' | 'color' | 'textAlign' | 'accessibilityRole'> {
  /** False for a page that is drawn before anybody opens it, or that was left. */
  isOpen?: boolean;
}

/** The title in a header. A screen reader goes there once its page has opened, and stays where it is after a return. */
export function PageTitle({ isOpen = true, ...text }: PageTitleProps) {
  const title = useReaderFocus(isOpen && Boolean(text.children), use(TitleOfLayout));
  return (
    <Text
      ref={title}
      accessible
      accessibilityRole="header"
      variant="bodyLg"
      color={Colors.primaryWhite}
      textAlign="center"
      {...text}
    />
  );
}
