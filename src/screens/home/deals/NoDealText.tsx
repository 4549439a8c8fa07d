/*
 * Draws a notice as a row with an icon and the given text beside it; the text takes the width that
 * is left, so a long one wraps instead of running out of the row.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';

interface NoDealTextProps {
  text: string;
  testID: string;
}

/** Says that there is no deal where one is expected. */
export const NoDealText = ({ text, testID }: NoDealTextProps) => (
  <View style={styles.row} testID={testID}>
    <Icon name="tagRipped" size={IconSize.xLarge} color={Colors.primary1} />
    <Text flexStyle={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxSmall, padding: Padding.xxSmall },
  text: { flex: 1 },
});
