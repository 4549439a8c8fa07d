/*
 * Draws a small icon with the translated word for "preferred" beside it, its first letter made a
 * capital here, so the translation itself needn't have one.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { IconSize, Spacing } from '@/design-system/theme';
import { capitalize } from '@/foundation/texts';
import { tx } from '@/localization';

export const PreferredPaymentTagTestIDs = {
  container: 'PreferredPaymentTag',
  icon: 'PreferredPaymentTag_Icon',
  label: 'PreferredPaymentTag_Label',
} as const;

/** Marks the payment method that a member's bookings begin with. */
export function PreferredPaymentTag({ testID = PreferredPaymentTagTestIDs.container }: { testID?: string }) {
  // The prop renames the container alone, while the icon and the label keep their fixed IDs.
  return (
    <View style={styles.row} testID={testID}>
      <Icon name="preferred" size={IconSize.small} testID={PreferredPaymentTagTestIDs.icon} />
      <Text variant="bodySm" flexStyle={styles.label} testID={PreferredPaymentTagTestIDs.label}>
        {capitalize(tx('profile_preferred_label'))}
      </Text>
    </View>
  );
}

/**
 * The label may shrink, so that a long translation wraps beside the icon instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.quark },
  label: { flexShrink: 1 },
});
