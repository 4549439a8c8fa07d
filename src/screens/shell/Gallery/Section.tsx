/*
 * Stacks a title and its examples with even gaps. With onColor the background turns green and the
 * title white, but the children are not told: examples that need their own look for green must be
 * given it by the page.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/design-system';
import { Colors, Padding, Spacing } from '@/design-system/theme';

interface SectionProps {
  title: string;
  /** Puts the content on green. */
  onColor?: boolean;
  children: ReactNode;
}

/** A few examples under a title. */
export function Section({ title, onColor = false, children }: SectionProps) {
  return (
    <View
      style={{
        gap: Spacing.xxxSmall,
        padding: Padding.xxSmall,
        backgroundColor: onColor ? Colors.primary1 : undefined,
      }}
    >
      <Text variant="allCaps" color={onColor ? Colors.primaryWhite : Colors.secondary7}>
        {title}
      </Text>
      {children}
    </View>
  );
}
