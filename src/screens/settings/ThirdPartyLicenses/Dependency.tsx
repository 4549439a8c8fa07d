/*
 * Shows one package as a pressable row and hands its licence address to the caller, which decides
 * how to open it. The name is only dressed up for display: each lower-case letter at the start of
 * a word is raised, so 'react-native 1.0.0' reads 'React-Native 1.0.0'.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Text } from '@/design-system';
import { Colors, Padding, Sizes } from '@/design-system/theme';

export const DependencyTestID = 'Dependency';

interface DependencyProps {
  /** With its version. */
  packageName: string;
  licenseUrl: string;
  onDependencyPress: (licenseUrl: string) => void;
}

export const Dependency = ({ packageName, licenseUrl, onDependencyPress }: DependencyProps) => (
  <TouchableOpacity
    accessibilityRole="link"
    onPress={() => onDependencyPress(licenseUrl)}
    style={styles.row}
    testID={DependencyTestID}
  >
    <Text variant="bodyBold" numberOfLines={1}>
      {packageName.replaceAll(/\b[a-z]/g, letter => letter.toUpperCase())}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: Sizes.xxLarge,
    justifyContent: 'center',
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
    borderBottomWidth: 1,
    borderBottomColor: Colors.secondary4,
  },
});
