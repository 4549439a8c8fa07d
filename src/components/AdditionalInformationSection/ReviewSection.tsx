/*
 * Lists names over their values in one area that is pressed as a whole. A single flag governs the
 * press, the button role and the chevron, so a section that only shows answers neither looks like
 * a button nor is announced as one.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';

import type { AdditionalInformationField } from './useAdditionalInformationFields';

interface ReviewSectionProps {
  title: string;
  /**
   * When absent, just the title shows. The names are the keys of the list, so no two fields may
   * share one.
   */
  fields?: AdditionalInformationField[];
  /** Without it the section can't be pressed. */
  enabledButton?: boolean;
  onPress: () => void;
}

/** Names and values under a title, which lead to where they are changed. */
export const ReviewSection = ({ title, fields = [], enabledButton = true, onPress }: ReviewSectionProps) => (
  <TouchableOpacity
    accessibilityRole={enabledButton ? 'button' : undefined}
    disabled={!enabledButton}
    onPress={onPress}
    style={styles.section}
  >
    <Text variant="allCaps">{title}</Text>
    <View style={styles.row}>
      <View style={styles.fields}>
        {fields.map(({ name, value }) => (
          <View key={name}>
            <Text variant="bodyBold">{name}</Text>
            <Text>{value}</Text>
          </View>
        ))}
      </View>
      {enabledButton && <Icon name="chevronRight" size={IconSize.small} color={Colors.primary1} />}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  section: { gap: Spacing.nano, padding: Padding.xxSmall },
  row: { flexDirection: 'row', alignItems: 'center' },
  fields: { flex: 1, gap: Spacing.nano },
});
