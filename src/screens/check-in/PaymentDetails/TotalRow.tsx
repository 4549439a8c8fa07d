import { View } from 'react-native';

import { Amount } from '@/components/Amount';
import type { Money } from '@/client-library/records';
import { Text } from '@/design-system';
import { cardStyles } from './styles';

interface TotalRowProps {
  label: string;
  total: Money | undefined;
  testID?: string;
}

/** The last row of a list of charges. The amount goes below a long label. */
export const TotalRow = ({ label, total, testID }: TotalRowProps) => (
  <View accessible style={cardStyles.total} testID={testID}>
    <Text variant="bodyLgBold" flexStyle={cardStyles.totalText}>
      {label}
    </Text>
    <View style={cardStyles.totalAmount}>
      <Amount price={total} variant="headingDisplay" isSymbolSmall mark="*" />
    </View>
  </View>
);
