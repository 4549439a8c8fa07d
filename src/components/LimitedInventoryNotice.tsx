import { StyleSheet, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { splitContentKey } from '@/foundation/texts';
import { tx, type TextKey } from '@/localization';

/** A part of a sentence, in its own style. */
export type MessageSegment =
  | { variant: 'bodySm' | 'bodySmBold'; text: string }
  | { variant: 'bodySmLink'; text: string; onPress: () => void };

interface LimitedInventoryNoticeProps {
  title?: string;
  messageArray: readonly MessageSegment[];
}

/** Says what of a booking the branch still has to confirm, and how. */
export const LimitedInventoryNotice = ({ title, messageArray }: LimitedInventoryNoticeProps) => (
  <View style={styles.banner}>
    <Icon name="caution2" size={IconSize.large} color={Colors.primaryBlack} />
    <View style={styles.texts}>
      {title !== undefined && <Text variant="bodySmBold">{title}</Text>}
      <Text variant="bodySm">
        {messageArray.map((segment, index) => {
          // Texts can be equal, and the order never changes.
          const key = `${index} ${segment.text}`;
          return segment.variant === 'bodySmLink' ? (
            <TextLink key={key} variant={segment.variant} text={segment.text} onClick={segment.onPress} />
          ) : (
            <Text key={key} variant={segment.variant}>
              {segment.text}
            </Text>
          );
        })}
      </Text>
    </View>
  </View>
);

/** What a text says before and after one of its values. */
export function textAround(textKey: TextKey, valueName: string): [before: string, after: string] {
  const MARK = '<SPLIT>';
  const [before = '', after = ''] = splitContentKey(tx(textKey, null, { [valueName]: MARK }, true), MARK);
  return [before, after];
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    backgroundColor: Colors.secondary2,
  },
  texts: { flex: 1, gap: Spacing.quark },
});
