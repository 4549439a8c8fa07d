/*
 * Draws a titled block: a band of colour with the title, announced as a header, and the children
 * below it, outside the band and its padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Spacing } from '../../theme';
import { Text, type TextProps } from '../text';

export const sectionContainerTestIds = {
  sectionContainer: 'sectionContainer',
  sectionContainerTitle: 'sectionContainerTitle',
} as const;

export interface SectionContainerProps {
  title: string;
  children?: ReactNode;
  /**
   * Spread after the header role, which it can therefore replace, but before the test id, which
   * stays the same whatever is passed.
   */
  titleTextProps?: Omit<TextProps, 'children'>;
  /** Of the title's band. */
  customContainerStyle?: StyleProp<ViewStyle>;
  /** "sectionContainer" when absent. */
  testId?: string;
}

/**
 * `testId` names the outer view only; the title keeps its own id, so several sections on one
 * screen share that one.
 */
export function SectionContainer({
  title,
  children,
  titleTextProps,
  customContainerStyle,
  testId = sectionContainerTestIds.sectionContainer,
}: SectionContainerProps) {
  return (
    <View testID={testId}>
      <View style={[styles.band, customContainerStyle]}>
        <Text
          accessibilityRole="header"
          {...titleTextProps}
          testID={sectionContainerTestIds.sectionContainerTitle}
        >
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { padding: Spacing.xxSmall, backgroundColor: Colors.secondary4 },
});
