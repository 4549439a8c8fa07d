/*
 * Draws one pressable row with a caution icon, two texts and a chevron. The whole row is the
 * button, so the underlined text only looks like a link and has no press handler of its own. The
 * polite live region has Android read the banner when it appears, without cutting off what is
 * being said.
 */
import { Pressable, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { ErrorBannerTestIDs, styles } from './styles';

interface ErrorBannerProps {
  /**
   * Read out before the link, since both are joined into one label.
   */
  title: string;
  /** What a press anywhere on the banner does. */
  link: string;
  onPress: () => void;
}

/** What is wrong with the row above, and the way out. */
export const ErrorBanner = ({ title, link, onPress }: ErrorBannerProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${title} ${link}`}
    accessibilityLiveRegion="polite"
    onPress={onPress}
    style={styles.error}
    testID={ErrorBannerTestIDs.container}
  >
    <Icon
      name="caution2"
      size={IconSize.medium}
      color={Colors.utilityError}
      testID={ErrorBannerTestIDs.leftIcon}
    />
    <View style={styles.errorTexts}>
      <Text variant="bodySm">{title}</Text>
      <Text variant="bodySmLink" color={Colors.utilityError} textDecorationLine="underline">
        {link}
      </Text>
    </View>
    <Icon
      name="chevronRight"
      size={IconSize.large}
      color={Colors.utilityError}
      testID={ErrorBannerTestIDs.rightIcon}
    />
  </Pressable>
);
