import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTextSize, type TextVariant } from '../../theme';

interface FirstLineProps {
  /** A box, an icon or a bullet. */
  children: ReactNode;
  /** That of the text beside it. */
  variant: TextVariant;
  /** Above the text. */
  paddingTop?: number;
  style?: StyleProp<ViewStyle>;
}

/** Holds what belongs to a text beside its first line, however large the text is and however many lines it has. */
export function FirstLine({ children, variant, paddingTop = 0, style }: FirstLineProps) {
  const { lineHeightOf } = useTextSize();
  return (
    <View style={[styles.box, { minHeight: lineHeightOf(variant) + 2 * paddingTop }, style]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start', justifyContent: 'center' },
});
