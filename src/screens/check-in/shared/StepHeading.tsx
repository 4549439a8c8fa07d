import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { Spacing } from '@/design-system/theme';

interface StepHeadingProps {
  title: string;
  /** What there is to know before the step. */
  children: ReactNode;
}

/** What a step begins with. */
export const StepHeading = ({ title, children }: StepHeadingProps) => (
  <View style={styles.heading}>
    <Text variant="headingXl" accessibilityRole="header">
      {title}
    </Text>
    <Text>{children}</Text>
  </View>
);

const styles = StyleSheet.create({ heading: { gap: Spacing.nano } });
