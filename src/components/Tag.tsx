/*
 * Draws a small label with an icon, coloured by its type. The type picks one entry of schemes,
 * which colours background, text and icon together.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';

import { Icon, Text } from '@/design-system';
import type { IconName } from '@/design-system/icons';
import { BorderRadiuses, Colors, IconSize, Padding, Spacing } from '@/design-system/theme';

/**
 * Each value equals its key, so a constant can be passed as the type and used to look up its
 * scheme.
 */
export const TagTypeConstants = { warn: 'warn', dark: 'dark', highlight: 'highlight' } as const;

interface TagProps {
  text: string;
  iconName: IconName;
  /** The colours, "warn" when absent. */
  type?: keyof typeof TagTypeConstants;
}

/** A word about what stands below it. */
export function Tag({ text, iconName, type = TagTypeConstants.warn }: TagProps) {
  const { background, color, icon } = schemes[type];
  return (
    <View style={[styles.tag, { backgroundColor: background }]}>
      <Icon name={iconName} size={IconSize.xSmall} color={icon} />
      <Text variant="bodyDisclaimer" color={color} flexStyle={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The Record demands an entry for each key of TagTypeConstants, so a new type without colours does
 * not compile.
 */
const schemes: Record<
  keyof typeof TagTypeConstants,
  { background: ColorValue; color: ColorValue; icon: ColorValue }
> = {
  warn: { background: Colors.secondary2, color: Colors.primaryBlack, icon: Colors.secondary1 },
  dark: { background: Colors.primaryBlack, color: Colors.primaryWhite, icon: Colors.primaryWhite },
  highlight: { background: Colors.primary5, color: Colors.primaryBlack, icon: Colors.primary1 },
};

/**
 * flex-start keeps the tag as wide as its content instead of stretching it, and flexShrink lets a
 * long text wrap beside the icon.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.quark,
    paddingHorizontal: Padding.nano,
    paddingVertical: Padding.quark,
    borderRadius: BorderRadiuses.medium,
  },
  text: { flexShrink: 1 },
});
