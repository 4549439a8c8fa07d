import { View } from 'react-native';

import { Text } from '@/design-system';
import { EnrollmentSectionHeaderTestID, styles } from './styles';

/** Stands above each part of the one long page. */
export const EnrollmentSectionHeader = ({ step }: { step: string }) => (
  <View style={styles.sectionHeader} testID={EnrollmentSectionHeaderTestID}>
    <Text variant="allCaps" accessibilityRole="header">
      {step}
    </Text>
  </View>
);
