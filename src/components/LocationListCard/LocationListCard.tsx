/*
 * One row of a list of branches: name and address at the left, a square arrow button at the right.
 * It holds no state and passes the press event straight to the caller, who has to know which
 * branch the row stands for.
 */
import { StyleSheet, TouchableOpacity, View, type GestureResponderEvent } from 'react-native';

import { Text } from '@/design-system/components/text';
import { Icon } from '@/design-system/icons';
import { Colors, IconSize, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export interface LocationListCardProps {
  /**
   * Also the accessibility label of the button, which has no text of its own, so names should tell
   * the rows apart.
   */
  name: string;
  address: string;
  /** The square button at the right; the rest of the card does nothing. */
  onPress: (event: GestureResponderEvent) => void;
}

export function LocationListCard({ name, address, onPress }: LocationListCardProps) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text variant="bodyLg" color={Colors.primary1}>
          {name}
        </Text>
        <Text variant="bodySm">{address}</Text>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={onPress}
        style={styles.button}
      >
        <Icon name="chevronRight" size={IconSize.large} color={Colors.primaryWhite} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * `texts` takes the width that the fixed button leaves, so a long name or address wraps and makes
 * the row higher instead of pushing the button out. The hairline below each row divides it from
 * the next.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary4,
    backgroundColor: Colors.primaryWhite,
  },
  texts: { flex: 1, gap: Spacing.quark },
  button: {
    width: Sizes.xxLarge,
    height: Sizes.xxLarge,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary1,
  },
});
