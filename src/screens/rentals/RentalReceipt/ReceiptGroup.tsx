/*
 * Puts a title above the rows it is given; the title has the header role, by which the tests tell
 * it from the rows.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/design-system';
import { styles } from './styles';

interface ReceiptGroupProps {
  title: string;
  /** Rows. */
  children?: ReactNode;
}

export const ReceiptGroup = ({ title, children }: ReceiptGroupProps) => (
  <View>
    <Text variant="bodyBold" accessibilityRole="header" flexStyle={styles.groupTitle}>
      {title}
    </Text>
    {children}
  </View>
);
