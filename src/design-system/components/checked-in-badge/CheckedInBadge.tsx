/*
 * Draws a fixed badge, an icon beside a translated text, in white on a coloured ground. It takes
 * no props, so whoever renders it decides when it shows.
 */
import { StyleSheet, View } from 'react-native';

import { tx } from '@/localization';
import { Icon } from '../../icons';
import { BorderRadiuses, Colors, IconSize, Padding, Spacing } from '../../theme';
import { Text } from '../text';

export function CheckedInBadge() {
  return (
    <View style={styles.badge}>
      <Icon name="check2" size={IconSize.small} color={Colors.primaryWhite} />
      <Text variant="allCaps" color={Colors.primaryWhite} flexStyle={styles.label}>
        {tx('check_in_checked_in_badge')}
      </Text>
    </View>
  );
}

/**
 * `alignSelf` keeps the badge from stretching across a column; it is as wide as its content, but
 * no narrower than `minWidth`.
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // At least: text may be set larger.
    minWidth: 109,
    minHeight: Spacing.small,
    paddingHorizontal: Padding.nano,
    paddingVertical: Padding.quark,
    borderRadius: BorderRadiuses.small,
    backgroundColor: Colors.secondary8,
  },
  label: { paddingLeft: Padding.quark },
});
