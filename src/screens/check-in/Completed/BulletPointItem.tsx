/*
 * Draws one numbered step of a list: a round badge with the number, and beside it the title over
 * its text. The row is a single accessible element, so a screen reader takes number, title and
 * text together.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { BorderRadiuses, Colors, Padding, Spacing, useTextSize } from '@/design-system/theme';

interface BulletPointItemProps {
  number: number;
  title: string;
  text: string;
}

/** One of several steps. */
export function BulletPointItem({ number, title, text }: BulletPointItemProps) {
  const { lineHeightOf } = useTextSize();
  // The larger value wins, so a line of text taller than Spacing.medium still fits. Width and
  // height share it, which keeps the badge round.
  const size = Math.max(Spacing.medium, lineHeightOf('bodyBold'));
  return (
    <View accessible style={styles.row}>
      <View style={[styles.badge, { width: size, height: size }]}>
        <Text variant="bodyBold" color={Colors.primary1}>
          {number}
        </Text>
      </View>
      <View style={styles.texts}>
        <Text variant="bodyBold">{title}</Text>
        <Text>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.xxxSmall },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadiuses.pill,
    backgroundColor: Colors.primary5,
  },
  texts: { flex: 1, gap: Spacing.quark, paddingTop: Padding.quark },
});
