import { StyleSheet, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { useLimitedInventoryADABanner, type LimitedItems } from './useLimitedInventoryADABanner';

/** Says what of the booking the branch still has to confirm, and how. */
export function LimitedInventoryADABanner(items: LimitedItems) {
  const { messageArray } = useLimitedInventoryADABanner(items);
  return (
    <View style={styles.banner}>
      <Icon name="caution2" size={IconSize.large} color={Colors.primaryBlack} />
      <Text variant="bodySm" flexStyle={styles.text}>
        {messageArray.map(({ variant, text }, index) => (
          // Names can be equal, and the order never changes.
          <Text key={`${index} ${text}`} variant={variant}>
            {text}
          </Text>
        ))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    backgroundColor: Colors.secondary2,
  },
  text: { flex: 1 },
});
