/*
 * Lays out a band with a title, announced as a header, and an optional link that moves to a line
 * of its own when the title is too long.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/design-system';
import { listStyles as styles } from './styles';

interface LocationSearchSectionProps {
  title: string;
  /** A link at the right. */
  children?: ReactNode;
}

/** The title of a section. */
export const LocationSearchSection = ({ title, children }: LocationSearchSectionProps) => (
  <View style={styles.band}>
    <Text variant="bodySmBold" accessibilityRole="header" flexStyle={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);
