/*
 * Draws a notice of one or two rows inside a single touchable: the message with what goes on after
 * it, and below that the row about e-mail to an account. `onPress` decides what the whole is: with
 * it a button, without it an alert that can't be pressed. The component keeps no state, so what
 * shows follows from the props alone.
 */
import { StyleSheet, TouchableOpacity, View, type ColorValue } from 'react-native';

import { Icon, Text } from '@/design-system';
import type { IconName } from '@/design-system/icons';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

interface BannerProps {
  message: string;
  /** Goes on after the message, in bold. */
  boldMessage?: string;
  /** A second line. */
  subText?: string;
  /**
   * Without a name no icon is drawn, and the texts take the whole row.
   */
  iconName?: IconName;
  /** Brand green when absent. */
  iconColor?: ColorValue;
  /** Cream when absent. */
  color?: ColorValue;
  /** A link under the texts, which runs `onPress`. */
  onPressText?: string;
  /** "externalLink" when absent. */
  onPressIcon?: IconName;
  /**
   * Runs on a press anywhere in the banner, not just on the link. The link's text alone makes
   * nothing pressable.
   */
  onPress?: () => void;
  /** With it a row tells that `boldMessage`, an account, hears of the rental by e-mail. */
  iconName2?: IconName;
  testId?: string;
}

/** A notice across the page. */
export function Banner({
  message,
  boldMessage,
  subText,
  iconName,
  iconColor = Colors.primary1,
  color = Colors.secondary2,
  onPressText,
  onPressIcon = 'externalLink',
  onPress,
  iconName2,
  testId,
}: BannerProps) {
  // `accessible` makes the banner one element for screen readers, so its label joins the texts
  // that are there: "A", no bold message and "C" are read as "A C". The `Boolean` around the
  // optional texts matters: an empty string would itself become a child of a `View`, and React
  // Native allows strings only inside `Text`.
  return (
    <TouchableOpacity
      accessible
      accessibilityRole={onPress ? 'button' : 'alert'}
      accessibilityLabel={[message, boldMessage, subText].filter(Boolean).join(' ')}
      activeOpacity={1}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.banner, { backgroundColor: color }]}
      testID={testId}
    >
      <View style={styles.row}>
        {iconName && <Icon name={iconName} size={IconSize.large} color={iconColor} />}
        <View style={styles.texts}>
          <Text variant="bodySm">
            {message} {Boolean(boldMessage) && <Text variant="bodyBold">{boldMessage}</Text>}
          </Text>
          {Boolean(subText) && <Text variant="bodySm">{subText}</Text>}
          {Boolean(onPressText) && (
            <Text variant="bodySmLink" color={Colors.primary1} textAlign="center">
              {onPressText} <Icon name={onPressIcon} size={IconSize.xSmall} color={Colors.primary1} />
            </Text>
          )}
        </View>
      </View>
      {iconName2 && Boolean(boldMessage) && (
        <View style={styles.row}>
          <Icon name={iconName2} size={IconSize.large} color={Colors.primary1} />
          <Text variant="bodySm" flexStyle={styles.texts}>
            {tx(
              'review_contract_email_notification_banner_title',
              null,
              { contract_name: boldMessage ?? '' },
              true,
            )}
          </Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * `flex: 1` gives the texts the width that the icon leaves, so long ones wrap inside the row.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', gap: Spacing.nano, padding: Padding.xxSmall },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  texts: { flex: 1, gap: Spacing.quark },
});
