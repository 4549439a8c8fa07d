import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type ViewStyle } from 'react-native';

import { Colors, Spacing, Strokes } from '@/design-system/theme';

interface ArrowUpViewProps {
  borderColor: ColorValue;
  backgroundColor: ColorValue;
  children: ReactNode;
}

/** A box that points up at what it belongs to. */
export function ArrowUpView({ borderColor, backgroundColor, children }: ArrowUpViewProps) {
  return (
    <View style={[styles.box, { borderColor, backgroundColor }]}>
      {children}
      <View style={[styles.triangle, triangle(Spacing.xxxSmall, borderColor)]} />
      <View style={[styles.triangle, triangle(Spacing.xxxxSmall, backgroundColor)]} />
    </View>
  );
}

/** Its foot lies on the border of the box, so that the inner one opens it. */
const triangle = (size: number, borderBottomColor: ColorValue): ViewStyle => ({
  top: -size,
  borderWidth: size,
  borderTopWidth: 0,
  borderBottomColor,
});

const styles = StyleSheet.create({
  box: { marginTop: Spacing.xxxSmall, borderWidth: Strokes.hairline },
  triangle: {
    position: 'absolute',
    alignSelf: 'center',
    borderLeftColor: Colors.transparent,
    borderRightColor: Colors.transparent,
  },
});
