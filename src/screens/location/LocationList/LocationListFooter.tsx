/*
 * Closes the list with a message when no branch was found and with a button back to the top when
 * the list is long. The sold-out flag from the store chooses between the two messages, so they
 * never show together. The button depends on isLong alone.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { selectIsSoldOutArea } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';

interface LocationListFooterProps {
  /** No branch was found. */
  isEmpty: boolean;
  /** The list is longer than the screen. */
  isLong: boolean;
  /**
   * Called by the button that shows while isLong is true.
   */
  onTopPress: () => void;
}

/** What follows the last branch. */
export function LocationListFooter({ isEmpty, isLong, onTopPress }: LocationListFooterProps) {
  // Added to the padding below, so that the footer's content stays clear of the phone's lower
  // edge. It replaces the bottom part of the padding in styles.footer.
  const { bottom } = useSafeAreaInsets();
  // Matters for an empty list alone; with branches in the list neither message shows.
  const isSoldOutArea = useAppSelector(selectIsSoldOutArea);
  return (
    <View style={[styles.footer, { paddingBottom: bottom + Padding.small }]}>
      {isEmpty && isSoldOutArea && (
        <>
          <Text variant="headingMdBold">{tx('sold_out_area_message_title')}</Text>
          <Text>{tx('sold_out_area_message_body')}</Text>
        </>
      )}
      {isEmpty && !isSoldOutArea && (
        <View style={styles.nothing}>
          <Icon name="caution2" size={IconSize.large} color={Colors.utilityError} />
          <Text flexStyle={styles.text}>{tx('locations_map_fallback_title')}</Text>
        </View>
      )}
      {isLong && <Button label={tx('locations_scrolls_title')} width="100%" onPress={onTopPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: Spacing.nano, padding: Padding.xxSmall },
  nothing: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxSmall },
  text: { flex: 1 },
});
